namespace Engine;

/// <summary>One line of glyphs, from <see cref="First"/> up to but not including <see cref="End"/>; spaces at its end take no room.</summary>
readonly record struct TextLine(int First, int End, float Width, float Size, Glyph? Ellipsis = null);

/// <summary>Breaks a text into lines that are no longer than a limit. A single word that is longer stays whole.</summary>
static class TextLines
{
    /// <summary>Keeps a text that was measured to fit from breaking by rounding.</summary>
    const float Tolerance = .01f;

    /// <param name="most">How many lines at most; 0 for any number. What is cut off ends in "…".</param>
    public static void Break(ShapedText text, float limit, int most, List<TextLine> lines)
    {
        lines.Clear();
        limit += Tolerance;
        var (first, allowed, width) = (0, 0, 0f);
        var glyphs = text.Glyphs;
        for (var i = 0; i < glyphs.Count; i++)
        {
            var glyph = glyphs[i];
            if (text.IsNewLine(glyph))
            {
                lines.Add(Line(text, first, i));
                (first, allowed, width) = (i + 1, i + 1, 0);
                continue;
            }
            if (width + glyph.Advance > limit && allowed > first && !text.IsSpace(glyph))
            {
                lines.Add(Line(text, first, allowed));
                (first, i, width) = (allowed, allowed - 1, 0);
                continue;
            }
            width += glyph.Advance;
            if (text.AllowsBreakAfter(glyph))
                allowed = i + 1;
        }
        lines.Add(Line(text, first, glyphs.Count));

        if (most > 0 && (lines.Count > most || lines[^1].Width > limit))
        {
            var last = Math.Min(most, lines.Count) - 1;
            lines.RemoveRange(last + 1, lines.Count - last - 1);
            lines[last] = Shorten(text, lines[last].First, limit);
        }
    }

    static TextLine Line(ShapedText text, int first, int end)
    {
        var (width, upToLastLetter, size) = (0f, 0f, 0f);
        for (var i = first; i < end; i++)
        {
            var glyph = text.Glyphs[i];
            width += glyph.Advance;
            size = MathF.Max(size, text.StyleOf(glyph).Size);
            if (!text.IsSpace(glyph))
                upToLastLetter = width;
        }
        return new(first, end, upToLastLetter, size > 0 ? size : text.StyleAt(first).Size);
    }

    static TextLine Shorten(ShapedText text, int first, float limit)
    {
        if (first == text.Glyphs.Count)
            return Line(text, first, first);
        var ellipsis = text.EllipsisAfter(text.Glyphs[first]);
        var (end, width) = (first, ellipsis.Advance);
        while (end < text.Glyphs.Count && !text.IsNewLine(text.Glyphs[end]) && width + text.Glyphs[end].Advance <= limit)
            width += text.Glyphs[end++].Advance;
        while (end > first && text.IsSpace(text.Glyphs[end - 1]))
            end--;
        var line = Line(text, first, end);
        return line with { Width = line.Width + ellipsis.Advance, Ellipsis = ellipsis };
    }
}
