/*
 * Shapes the text once, at the fixed size or else at the largest, and derives widths, heights and
 * the drawable block from that. Measuring and BlockFor both start with Shape, which also fills
 * naturalWidth and longestWord. Setters pass through Change, which drops the cached results so
 * that the next request computes them again.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Shaping, breaking and fitting, each done again only when something it depends on changed.</summary>
public sealed partial class Label
{
    /// <summary>
    /// Scratch space shared by all labels. Each break overwrites it, so Shape, which breaks too,
    /// must run before the break whose lines are wanted.
    /// </summary>
    static readonly List<TextLine> lines = [];

    ShapedText? shaped;
    TextBlock? block;
    SKShader? shader;
    /// <summary>
    /// NaN equals nothing, so a measuredWidth of NaN forces the next HeightFor to measure.
    /// </summary>
    float blockWidth, blockHeight, naturalWidth, longestWord, measuredWidth = float.NaN, measuredHeight;

    public float PreferredWidth
    {
        get
        {
            Shape();
            return naturalWidth + padding.Sum(0);
        }
    }

    /// <inheritdoc/>
    public float PreferredHeight => HeightFor(Object.Width);

    /// <summary>How high the text is when it has this width.</summary>
    public float HeightFor(float width)
    {
        var shaped = Shape();
        if (measuredWidth == width)
            return measuredHeight;
        TextLines.Break(shaped, wraps ? width - padding.Sum(0) : float.PositiveInfinity, maxLines, lines);
        (measuredWidth, measuredHeight) = (width, padding.Sum(1));
        foreach (var line in lines)
            measuredHeight += line.Size * lineSpacing;
        return measuredHeight;
    }

    /// <summary>The longest word. What may be cut off needs no room, what may be shrunk only that of its smallest size.</summary>
    float ISized.MinimumWidth
    {
        get
        {
            if (maxLines > 0)
                return 0;
            Shape();
            // Widths are known at maxSize: a longest word of 120 with sizes from 10 to 40 needs
            // 120 * 10 / 40 = 30, plus padding.
            return padding.Sum(0) + (wraps ? longestWord : naturalWidth) * (size > 0 ? 1 : minSize / maxSize);
        }
    }

    /// <summary>The size that <see cref="Size"/> = 0 comes to in the present rectangle.</summary>
    public float FittedSize => size > 0 ? size : Fit(Shape(), Object.Width - padding.Sum(0), Object.Height - padding.Sum(1));

    ShapedText Shape()
    {
        if (shaped != null)
            return shaped;
        shaped = new(text, isRich, new(Font, size > 0 ? size : maxSize));
        naturalWidth = Longest(shaped, float.PositiveInfinity);
        longestWord = Longest(shaped, 0);
        return shaped;
    }

    static float Longest(ShapedText shaped, float limit)
    {
        TextLines.Break(shaped, limit, 0, lines);
        var longest = 0f;
        foreach (var line in lines)
            longest = MathF.Max(longest, line.Width);
        return longest;
    }

    float Fit(ShapedText shaped, float width, float height) => TextFit.Find(shaped, width, height, minSize, maxSize, maxLines, lineSpacing, wraps, lines);

    TextBlock BlockFor(float width, float height)
    {
        // At a fixed size height doesn't matter, nor does width while the unbroken text fits both:
        // natural width 80, built for 200, now 120, keeps its block.
        if (block != null && (blockWidth == width && (size > 0 || blockHeight == height) || size > 0 && naturalWidth <= MathF.Min(width, blockWidth)))
            return block;
        var shaped = Shape();
        // Lines are broken in the units of the shaped text: fitted to 20 of at most 40, the scale
        // is .5, and a width of 100 allows 200.
        var scale = size > 0 ? 1 : Fit(shaped, width, height) / maxSize;
        TextLines.Break(shaped, wraps ? width / scale : float.PositiveInfinity, maxLines, lines);
        if (balances && wraps && lines is [_, .., { Ellipsis: null }])
            Balance(shaped, width / scale);
        Forget();
        (blockWidth, blockHeight, IsCut) = (width, height, lines[^1].Ellipsis != null);
        return block = TextBlock.Build(shaped, lines, scale, align.X, lineSpacing);
    }

    /// <summary>Breaks at the smallest width that needs no further line.</summary>
    void Balance(ShapedText shaped, float width)
    {
        const float precise = 4;
        var count = lines.Count;
        // high always keeps the line count without an ellipsis, low is the bound below it; halving
        // stops once they are within 4.
        var (low, high) = (longestWord, width);
        while (high - low > precise)
        {
            var middle = (low + high) / 2;
            TextLines.Break(shaped, middle, maxLines, lines);
            (low, high) = lines.Count > count || lines[^1].Ellipsis != null ? (middle, high) : (low, middle);
        }
        // The last width tried may have failed, so the lines are made again from the one known to
        // work.
        TextLines.Break(shaped, high, maxLines, lines);
    }

    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        shaped = null;
        measuredWidth = float.NaN;
        Forget();
        MeshChanged();
        if (HasObject)
            Object.LayoutChanged();
    }

    void Forget()
    {
        block?.Dispose();
        shader?.Dispose();
        (block, shader) = (null, null);
    }
}
