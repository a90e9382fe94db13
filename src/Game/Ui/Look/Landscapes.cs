using SkiaSharp;

namespace Game;

/// <summary>The landscapes of a title in the order of its chapters.</summary>
static class Landscapes
{
    sealed record Tones(string skyTop, string skyBottom, string accent, string shade, bool dark);

    static Dictionary<GameNames, List<string>>? byTitle;
    static readonly Dictionary<string, bool> darkSkies = [];

    /// <summary>What stands before the sky must be light.</summary>
    public static bool HasDarkSky(string landscape)
    {
        if (!darkSkies.TryGetValue(landscape, out var isDark))
            darkSkies[landscape] = isDark = BuiltInData.Read<Tones>("backgrounds/" + landscape) is { } tones && Brightness(Palette.Hex(tones.skyBottom)) < 0.45f;
        return isDark;

        static float Brightness(SKColor color) => (0.3f * color.Red + 0.59f * color.Green + 0.11f * color.Blue) / 255;
    }

    public static IReadOnlyList<string> Of(GameNames title)
    {
        byTitle ??= BuiltInData.Read<Dictionary<GameNames, List<string>>>("backgrounds/chapters") ?? [];
        return byTitle.GetValueOrDefault(title) ?? byTitle[GameNames.Tandrel];
    }
}
