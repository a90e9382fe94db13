using SkiaSharp;

namespace Game;

sealed record LandscapeTones(string skyTop, string skyBottom, string accent, string shade, bool dark, string drift);

/// <summary>The landscapes of a title in the order of its chapters.</summary>
static class Landscapes
{
    static Dictionary<GameNames, List<string>>? byTitle;
    static readonly Dictionary<string, LandscapeTones?> tones = [];

    static readonly Dictionary<string, ParticleEffect> drifts = new()
    {
        ["Petals"] = ParticleEffects.Petals, ["Leaves"] = ParticleEffects.Leaves, ["Snow"] = ParticleEffects.Snow, ["Fireflies"] = ParticleEffects.Fireflies,
    };

    /// <summary>What stands before the sky must be light.</summary>
    public static bool HasDarkSky(string landscape)
    {
        return Find(landscape) is { } found && Brightness(Palette.Hex(found.skyBottom)) < 0.45f;

        static float Brightness(SKColor color) => (0.3f * color.Red + 0.59f * color.Green + 0.11f * color.Blue) / 255;
    }

    /// <summary>What moves through the air there.</summary>
    public static ParticleEffect? DriftOf(string landscape) => drifts.GetValueOrDefault(Find(landscape)?.drift ?? "");

    static LandscapeTones? Find(string landscape)
    {
        if (!tones.TryGetValue(landscape, out var found))
            tones[landscape] = found = BuiltInData.Read<LandscapeTones>("backgrounds/" + landscape);
        return found;
    }

    public static IReadOnlyList<string> Of(GameNames title)
    {
        byTitle ??= BuiltInData.Read<Dictionary<GameNames, List<string>>>("backgrounds/chapters") ?? [];
        return byTitle.GetValueOrDefault(title) ?? byTitle[GameNames.Tandrel];
    }
}
