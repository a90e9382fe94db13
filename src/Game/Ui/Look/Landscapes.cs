using SkiaSharp;

namespace Game;

/// <summary>What is known of a ground besides its picture: of a painted landscape its colours, of a title's own the veil that lies over it behind letters.</summary>
sealed record LandscapeTones(string? skyTop, string? skyBottom, string? accent, string? shade, bool dark, string drift, string? veil);

/// <summary>The grounds of a title in the order of its chapters: its own, or some of the landscapes that are painted for all.</summary>
static class Landscapes
{
    const string Folder = "backgrounds/";

    static Dictionary<GameNames, List<string>>? shared;
    static readonly Dictionary<GameNames, List<string>?> own = [];
    static readonly Dictionary<string, LandscapeTones?> tones = [];

    static readonly Dictionary<string, ParticleEffect> drifts = new()
    {
        ["Petals"] = ParticleEffects.Petals, ["Leaves"] = ParticleEffects.Leaves, ["Snow"] = ParticleEffects.Snow, ["Fireflies"] = ParticleEffects.Fireflies,
        ["Rain"] = ParticleEffects.Rain,
    };

    /// <summary>What stands before the sky must be light.</summary>
    public static bool HasDarkSky(string landscape)
    {
        return Find(landscape) is { } found && (found.skyBottom == null ? found.dark : Brightness(Palette.Hex(found.skyBottom)) < 0.45f);

        static float Brightness(SKColor color) => (0.3f * color.Red + 0.59f * color.Green + 0.11f * color.Blue) / 255;
    }

    /// <summary>What moves through the air there.</summary>
    public static ParticleEffect? DriftOf(string landscape) => drifts.GetValueOrDefault(Find(landscape)?.drift ?? "");

    /// <summary>What calms it behind letters.</summary>
    public static SKColor VeilOf(string landscape) => Find(landscape)?.veil is { } veil ? Palette.Hex(veil) : Skin.Current.Veil;

    /// <summary>What players call the place; empty where it has no name.</summary>
    public static string NameOf(string landscape) => $"place_{landscape}" is var key && Localization.Localize(key) is var name && name != key ? name : "";

    /// <summary>Its resource: in wide windows the picture that was drawn for these, if there is one.</summary>
    public static string PathOf(string landscape) => Screen.WindowPixels.X > Screen.WindowPixels.Y && Resources.Exists($"{Folder}{landscape}-wide") ? $"{Folder}{landscape}-wide" : Folder + landscape;

    static LandscapeTones? Find(string landscape)
    {
        if (!tones.TryGetValue(landscape, out var found))
            tones[landscape] = found = BuiltInData.Read<LandscapeTones>(Folder + landscape);
        return found;
    }

    public static IReadOnlyList<string> Of(GameNames title)
    {
        shared ??= BuiltInData.Read<Dictionary<GameNames, List<string>>>(Folder + "chapters");
        if (shared == null)
            return [""];
        if (!own.TryGetValue(title, out var grounds))
            own[title] = grounds = BuiltInData.Read<List<string>>($"game/{title}/grounds");
        return grounds ?? shared.GetValueOrDefault(title) ?? shared.Values.First();
    }
}
