using SkiaSharp;

namespace Game;

/// <summary>One way in which texts of a theme look.</summary>
public sealed class ThemeTextSettings
{
    public Font font = Font.Default;
    public SKColor color = SKColors.White;
    public float size;
    public Outline? outline;
    public Shadow? shadow;

    /// <summary>What the style is for: its key in a theme.</summary>
    public string useCaseName = "";

    /// <summary>Where the texts stood that it was taken from.</summary>
    public List<string> usedBy = [];

    /// <summary>Takes over how a text looks.</summary>
    public void Populate(Label text)
    {
        usedBy.Add(text.Object.Path);
        (font, color, size, outline, shadow) = (text.Font, text.Color, text.Size, text.Outline, text.Shadow);
    }

    /// <summary>Whether one can stand for the other: sizes, and how exactly outline and shadow look, don't count.</summary>
    public bool Matches(ThemeTextSettings other) =>
        font == other.font && color == other.color && outline.HasValue == other.outline.HasValue && shadow.HasValue == other.shadow.HasValue;

    public string GetDescriptiveName(string colorHex) => $"{font.Family}_{colorHex}{(outline.HasValue ? "_O" : "")}{(shadow.HasValue ? "_S" : "")}";
}
