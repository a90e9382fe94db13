using SkiaSharp;

namespace Engine;

/// <summary>The font files that ship with the program, and which of them draws a character.</summary>
public static class Fonts
{
    static readonly List<Face> faces = LoadShipped();
    static readonly Dictionary<Font, Face> chosen = [];
    static readonly Dictionary<(Face, int), Face> substitutes = [];

    /// <summary>Reads them on another thread, so that the frame with the first text needn't.</summary>
    public static void Preload() => Task.Run(() => faces.Count);

    static List<Face> LoadShipped()
    {
        var loaded = new List<Face>();
        foreach (var path in Resources.List("fonts"))
            if (Resources.Mapped(path) is { } file && SKTypeface.FromData(file) is { } typeface)
                loaded.Add(new(typeface));
            else
                Log.Error($"{path} can't be read as a font");
        return loaded;
    }

    /// <summary>The nearest weight of the family, or of any family when it isn't loaded.</summary>
    internal static Face Find(Font font)
    {
        if (chosen.TryGetValue(font, out var face))
            return face;
        face = faces.Where(candidate => candidate.Family == font.Family).OrderBy(Distance).FirstOrDefault();
        if (face == null)
        {
            Log.Warning($"The font {font.Family} isn't loaded");
            face = faces.OrderBy(Distance).FirstOrDefault() ?? new(SKTypeface.Default);
        }
        return chosen[font] = face;

        int Distance(Face candidate) => Math.Abs(candidate.Weight - font.Weight) + (candidate.IsItalic == font.Italic ? 0 : 1000);
    }

    /// <summary>The face itself if it has the character, else the most similar one that does, also among the system's.</summary>
    internal static Face For(int character, Face wanted)
    {
        if (wanted.Has(character))
            return wanted;
        if (substitutes.TryGetValue((wanted, character), out var face))
            return face;
        face = faces.Where(candidate => candidate.Has(character)).MinBy(candidate => Math.Abs(candidate.Weight - wanted.Weight));
        if (face == null && SKFontManager.Default.MatchCharacter(character) is { } typeface)
            face = substitutes.Values.FirstOrDefault(known => known.Family == typeface.FamilyName && known.Weight == typeface.FontWeight) ?? new(typeface);
        return substitutes[(wanted, character)] = face ?? wanted;
    }
}
