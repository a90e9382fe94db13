using SkiaSharp;

namespace Game;

public static partial class Look
{
    /// <summary>Titles, numbers and words of the game itself. They shrink where another language needs longer ones.</summary>
    public static Label Heading(string text = "", float size = 84, SKColor? color = null, string name = "heading")
    {
        var heading = Text(name, text, Display, size, color ?? Palette.Ink);
        (heading.Size, heading.MaxSize, heading.MinSize) = (0, size, size * 0.4f);
        return heading;
    }

    public static Label Paragraph(string text = "", float size = 46, SKColor? color = null, string name = "text") =>
        Text(name, text, Body, size, color ?? Palette.SoftInk);

    /// <summary>Light letters on something dark or coloured.</summary>
    public static Label Caption(string text = "", float size = 46, string name = "caption") => Text(name, text, Display, size, Palette.Light);

    /// <summary>On one line, as large as there is room for.</summary>
    public static void FitLine(this Label label, float largest, float smallest) =>
        (label.Size, label.MaxSize, label.MinSize, label.Wraps) = (0, largest, smallest, false);

    /// <summary>Gives the label a text that follows the player's language.</summary>
    /// <param name="isTitle">In the title's own format for headings.</param>
    /// <param name="fillings">For the places {0}, {1}, … of the text.</param>
    public static Label Localize(this Label label, string key, string text, bool isTitle = false, params string[] fillings)
    {
        label.Text = text;
        label.Object.Add(new LocalizeText { key = key, isTitle = isTitle, keyParams = [.. fillings] });
        return label;
    }

    static Label Text(string name, string text, Font font, float size, SKColor color)
    {
        var label = new Label(text) { Font = font, Size = size, Color = color, Balances = true, Touchable = false };
        _ = new SceneObject(name) { label };
        return label;
    }
}
