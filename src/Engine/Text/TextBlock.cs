/*
 * Holds laid-out lines as one text blob for each colour, together with underlines and a list of
 * single letters. Build takes the lines from top to bottom, lets Add place their glyphs in
 * builders shared by all lines, and turns these into blobs at the end. Drawing only shifts the
 * result to x and y, so one block can be drawn several times at different places, as for a shadow
 * and the letters above it.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Lines of text ready to be drawn: x from the side that the lines are aligned to, y down from the top of the first line.</summary>
sealed class TextBlock : IDisposable
{
    /// <summary>
    /// No colour means that the text names none and takes the one given to Draw.
    /// </summary>
    readonly record struct Part(SKTextBlob Blob, SKColor? Color);
    readonly record struct Underline(SKRect Line, SKColor? Color);

    readonly List<Part> parts = [];
    readonly List<Underline> underlines = [];
    readonly List<(SKFont Font, ushort Id, SKPoint At)> letters = [];

    public float Width { get; private set; }
    public float Height { get; private set; }

    /// <summary>
    /// Measures of the first line, from which Shade makes its gradient.
    /// </summary>
    float capTop, baseline, lineHeight;

    /// <param name="scale">Everything is drawn this much larger than it was shaped.</param>
    /// <param name="align">0 for lines that begin at x = 0, 1 for lines that end there.</param>
    /// <param name="spacing">Height of a line in font sizes.</param>
    public static TextBlock Build(ShapedText text, List<TextLine> lines, float scale, float align, float spacing)
    {
        var block = new TextBlock();
        var builders = new List<(SKColor? Color, SKTextBlobBuilder Builder)>();
        foreach (var line in lines)
        {
            var height = line.Size * scale * spacing;
            var capHeight = Fonts.Find(text.StyleAt(line.First).Font).CapHeight * line.Size * scale;
            // Centres the capitals in the line: with a height of 48 and capitals of 28 the
            // baseline lies 38 below the top of the line, and the capitals reach from 10 to 38.
            var baseline = block.Height + (height + capHeight) / 2;
            if (block.Height == 0)
                (block.capTop, block.baseline, block.lineHeight) = (baseline - capHeight, baseline, height);
            block.Add(text, line, scale, -align * line.Width * scale, baseline, builders);
            block.Width = MathF.Max(block.Width, line.Width * scale);
            block.Height += height;
        }
        foreach (var (color, builder) in builders)
        {
            if (builder.Build() is { } blob)
                block.parts.Add(new(blob, color));
            builder.Dispose();
        }
        return block;
    }

    void Add(ShapedText text, TextLine line, float scale, float x, float baseline, List<(SKColor? Color, SKTextBlobBuilder Builder)> builders)
    {
        // Room for 64 glyphs at a time. A longer stretch takes several rounds of the loop below,
        // and x carries on between them.
        Span<ushort> ids = stackalloc ushort[64];
        Span<SKPoint> places = stackalloc SKPoint[64];
        var count = line.End - line.First + (line.Ellipsis == null ? 0 : 1);
        for (var i = 0; i < count;)
        {
            var first = At(i);
            var style = text.StyleOf(first);
            var font = first.Face.At(style.Size * scale, style.Font.Italic && !first.Face.IsItalic);
            var (startX, filled) = (x, 0);
            for (; i < count && filled < ids.Length; i++)
            {
                var glyph = At(i);
                // A positioned run has one font, and a text run one style, so either change ends
                // the stretch.
                if (glyph.Face != first.Face || glyph.Run != first.Run)
                    break;
                ids[filled] = glyph.Id;
                places[filled++] = new(x + glyph.X * scale, baseline + glyph.Y * scale);
                letters.Add((font, glyph.Id, places[filled - 1]));
                x += glyph.Advance * scale;
            }
            BuilderFor(style.Color).AddPositionedRun(ids[..filled], font, places[..filled]);
            // At a drawn size of 40 the line begins 4 below the baseline and is 2.8 thick. Each
            // stretch gets its own, as wide as its advances.
            if (style.Underlined)
                underlines.Add(new(SKRect.Create(startX, baseline + style.Size * scale * .1f, x - startX, style.Size * scale * .07f), style.Color));
        }

        // The ellipsis comes after the last glyph of the line. It is reached only if there is one,
        // since count includes it only then.
        Glyph At(int place) => line.First + place < line.End ? text.Glyphs[line.First + place] : line.Ellipsis!.Value;

        SKTextBlobBuilder BuilderFor(SKColor? color)
        {
            foreach (var (known, builder) in builders)
                if (known == color)
                    return builder;
            builders.Add((color, new()));
            return builders[^1].Builder;
        }
    }

    /// <summary>Draws all in the paint's colour, for what lies under the letters.</summary>
    public void DrawPlain(SKCanvas canvas, float x, float y, SKPaint paint)
    {
        foreach (var part in parts)
            canvas.DrawText(part.Blob, x, y, paint);
        foreach (var underline in underlines)
            canvas.DrawRect(Moved(underline.Line, x, y), paint);
    }

    /// <summary>Draws the letters: where the text names no colour in this one, or with the paint's shader.</summary>
    public void Draw(SKCanvas canvas, float x, float y, SKPaint paint, SKColor color)
    {
        // Kept aside, because Take removes it from the paint for parts with their own colour and
        // puts it back for the others. The paint is left without a shader at the end.
        var shader = paint.Shader;
        foreach (var part in parts)
        {
            Take(part.Color);
            canvas.DrawText(part.Blob, x, y, paint);
        }
        foreach (var underline in underlines)
        {
            Take(underline.Color);
            canvas.DrawRect(Moved(underline.Line, x, y), paint);
        }
        paint.Shader = null;

        void Take(SKColor? own)
        {
            paint.Shader = own == null ? shader : null;
            // A colour named in the text fades along with the label: alpha 128 under a label alpha
            // of 128 gives 64.
            paint.Color = own?.WithAlpha((byte)(own.Value.Alpha * color.Alpha / 255)) ?? color;
        }
    }

    /// <summary>Runs from the top of the capitals to the baseline, anew in each line.</summary>
    public SKShader Shade(Gradient gradient)
    {
        var colors = gradient.Colors.ToArray();
        // Gradient stops as parts of the line height: capitals from 10 to 38 in a line of 48 put
        // two colours at about 0.21 and 0.79. Repeating starts it again every line height from y =
        // 0, so the canvas has to be moved to the top of the block first. The lower limit of 1
        // avoids a division by zero for a single colour.
        var places = colors.Select((_, i) => (capTop + (baseline - capTop) * i / MathF.Max(1, colors.Length - 1)) / lineHeight).ToArray();
        return SKShader.CreateLinearGradient(new(0, 0), new(0, lineHeight), colors, places, SKShaderTileMode.Repeat);
    }

    /// <summary>What each letter covers, without blanks.</summary>
    public IEnumerable<SKRect> LetterBounds()
    {
        foreach (var (font, id, at) in letters)
        {
            // The bounds are relative to the glyph's origin, hence the shift by its place.
            font.GetGlyphWidths([id], out var bounds);
            if (!bounds[0].IsEmpty)
                yield return SKRect.Create(at.X + bounds[0].Left, at.Y + bounds[0].Top, bounds[0].Width, bounds[0].Height);
        }
    }

    static SKRect Moved(SKRect rect, float x, float y)
    {
        // The rectangle is a struct, so this moves a copy and not the stored underline.
        rect.Offset(x, y);
        return rect;
    }

    public void Dispose()
    {
        foreach (var part in parts)
            part.Blob.Dispose();
    }
}
