using SkiaSharp;

namespace Engine;

/// <summary>A text in the object's rectangle. Lines sit by their capitals, so that these are centred in a button or tile.</summary>
public sealed partial class Label(string text = "") : Graphic, ISized, IReadable
{
    string text = text;
    Font? font;
    float size = 40, minSize = 12, maxSize = 40, lineSpacing = 1.2f;
    Align align = Align.Center;
    Margins padding;
    bool isRich = true, wraps = true, balances;
    int maxLines;
    Outline? outline;
    Lip? lip;
    Shadow? shadow;
    Gradient? gradient;

    public string Text { get => text; set => Change(ref text, value ?? ""); }

    public Font Font { get => font ?? Font.Default; set => Change(ref font, value); }

    /// <summary>In points. 0 for the largest size from <see cref="MinSize"/> to <see cref="MaxSize"/> at which the text fits the rectangle.</summary>
    public float Size { get => size; set => Change(ref size, value); }
    public float MinSize { get => minSize; set => Change(ref minSize, value); }
    public float MaxSize { get => maxSize; set => Change(ref maxSize, value); }

    public Align Align { get => align; set => Change(ref align, value); }

    /// <summary>Room between the rectangle and the text.</summary>
    public Margins Padding { get => padding; set => Change(ref padding, value); }

    /// <summary>Reads tags, see <see cref="RichText"/>.</summary>
    public bool IsRich { get => isRich; set => Change(ref isRich, value); }

    /// <summary>Breaks lines that are longer than the rectangle is wide.</summary>
    public bool Wraps { get => wraps; set => Change(ref wraps, value); }

    /// <summary>Makes wrapped lines about equally long, so that no single word is left for the last one.</summary>
    public bool Balances { get => balances; set => Change(ref balances, value); }

    /// <summary>0 for any number. A text that is too long then ends in "…".</summary>
    public int MaxLines { get => maxLines; set => Change(ref maxLines, value); }

    /// <summary>Belongs to a picture, such as the title on a book: nobody has to read it.</summary>
    public bool IsOrnament { get; set; }

    /// <summary>Height of a line, in font sizes.</summary>
    public float LineSpacing { get => lineSpacing; set => Change(ref lineSpacing, value); }

    public Outline? Outline { get => outline; set => Set(ref outline, value); }
    public Lip? Lip { get => lip; set => Set(ref lip, value); }
    public Shadow? Shadow { get => shadow; set => Set(ref shadow, value); }

    /// <summary>Colours each line from top to bottom, in place of <see cref="Graphic.Color"/>.</summary>
    public Gradient? Gradient { get => gradient; set => Set(ref gradient, value); }

    protected internal override void OnEnabled() => Object.LayoutChanged();

    protected internal override void Draw(SKCanvas canvas, SKRect bounds)
    {
        if (text.Length == 0 || Color.Alpha == 0)
            return;
        var (block, x, y) = Place(bounds);
        DrawBelow(canvas, block, x, y);
        if (gradient == null)
            block.Draw(canvas, x, y, Ink.Fill(Color), Color);
        else
        {
            canvas.Translate(0, y);
            var paint = Ink.Fill(Color);
            paint.Shader = shader ??= block.Shade(gradient);
            block.Draw(canvas, x, 0, paint, Color);
            canvas.Translate(0, -y);
        }
    }

    protected internal override bool IsCostly => shadow != null;

    protected internal override SKRect? Reach(SKRect bounds)
    {
        if (text.Length == 0)
            return bounds;
        var (block, x, y) = Place(bounds);
        var beyond = (shadow?.Reach ?? 0) + (lip?.Height ?? 0) + (outline?.Width ?? 0);
        // Letters may lean out of their room by a part of their size.
        var aside = beyond + (size > 0 ? size : maxSize);
        return new(x - block.Width * align.X - aside, y - beyond, x + block.Width * (1 - align.X) + aside, y + block.Height + beyond);
    }

    /// <summary>A quad for each letter.</summary>
    protected override void FillMesh(Mesh filled)
    {
        var box = Object.Box;
        var (block, x, y) = Place(new(box.Min.X, -box.Max.Y, box.Max.X, -box.Min.Y));
        foreach (var letter in block.LetterBounds())
            filled.AddBox(new(new(x + letter.Left, -y - letter.Bottom), new(x + letter.Right, -y - letter.Top)), SKColors.White);
    }

    /// <summary>The lines, and where to draw them.</summary>
    (TextBlock Block, float X, float Y) Place(SKRect bounds)
    {
        var (width, height) = (bounds.Width - padding.Sum(0), bounds.Height - padding.Sum(1));
        var block = BlockFor(width, height);
        return (block, bounds.Left + padding.Left + width * align.X, bounds.Top + padding.Top + (height - block.Height) * (1 - align.Y));
    }

    void DrawBelow(SKCanvas canvas, TextBlock block, float x, float y)
    {
        if (shadow is { } soft)
        {
            var paint = Ink.Fill(soft.Color.Times(SKColors.White.WithAlpha(Color.Alpha)));
            paint.MaskFilter = Ink.Blur(soft.Blur);
            block.DrawPlain(canvas, x, y + soft.Down, paint);
            paint.MaskFilter = null;
        }
        if (lip is { } edge)
        {
            var color = edge.Color.Times(SKColors.White.WithAlpha(Color.Alpha));
            if (outline is { } around)
                block.DrawPlain(canvas, x, y + edge.Height, Ink.Line(color, around.Width * 2));
            block.DrawPlain(canvas, x, y + edge.Height, Ink.Fill(color));
        }
        if (outline is { } line)
            block.DrawPlain(canvas, x, y, Ink.Line(line.Color.Times(SKColors.White.WithAlpha(Color.Alpha)), line.Width * 2));
    }
}
