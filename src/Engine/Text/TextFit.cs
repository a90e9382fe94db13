namespace Engine;

/// <summary>Finds the size at which a text fills a rectangle without leaving it.</summary>
static class TextFit
{
    /// <summary>The largest whole size that fits, or the smallest allowed. The text was shaped at <paramref name="max"/>.</summary>
    public static float Find(ShapedText text, float width, float height, float min, float max, int mostLines, float spacing, bool wraps, List<TextLine> lines)
    {
        var (low, high) = ((int)MathF.Ceiling(min), (int)MathF.Floor(max));
        if (Fits(max))
            return max;
        while (low < high)
        {
            var middle = (low + high + 1) / 2;
            if (Fits(middle))
                low = middle;
            else
                high = middle - 1;
        }
        return low;

        bool Fits(float size)
        {
            var scale = size / max;
            TextLines.Break(text, wraps ? width / scale : float.PositiveInfinity, 0, lines);
            if (mostLines > 0 && lines.Count > mostLines)
                return false;
            var used = 0f;
            foreach (var line in lines)
            {
                used += line.Size * spacing * scale;
                if (line.Width * scale > width + .01f)
                    return false;
            }
            return used <= height + .01f;
        }
    }
}
