using SkiaSharp;

namespace Content.Art;

/// <summary>The square that icons are drawn in.</summary>
static class IconBox
{
    public const float Size = 100;
    /// <summary>Drawings may reach this far beyond the box: fitting brings them back in.</summary>
    const float Margin = 30;
    const float Unit = .5f;
    const int Samples = (int)((Size + 2 * Margin) / Unit);

    /// <summary>
    /// Moves and scales a drawing so that icons of different shapes look equally large:
    /// full shapes such as a calendar stay a little smaller than open ones such as a star.
    /// </summary>
    public static Action<SKCanvas> Fit(string name, Action<SKCanvas> paint)
    {
        var (bounds, ink) = Measure(paint);
        if (ink == 0)
            throw new ContentException($"icon \"{name}\" is empty");

        var side = Math.Max(bounds.Width, bounds.Height);
        var fullness = ink / (side * side);
        var scale = Size * (.98f - .1f * Math.Clamp((fullness - .6f) / .4f, 0, 1)) / side;
        return canvas =>
        {
            canvas.Translate(Size / 2, Size / 2);
            canvas.Scale(scale);
            canvas.Translate(-bounds.MidX, -bounds.MidY);
            paint(canvas);
        };
    }

    /// <summary>What the drawing covers, leaving out faint edges, and the area of its ink.</summary>
    static (SKRect Bounds, float Ink) Measure(Action<SKCanvas> paint)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Samples, Samples, SKColorType.Alpha8));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Scale(1 / Unit);
            canvas.Translate(Margin, Margin);
            paint(canvas);
        }

        var (left, top, right, bottom, ink) = (Samples, Samples, 0, 0, 0f);
        var pixels = bitmap.GetPixelSpan();
        for (var y = 0; y < Samples; y++)
        {
            for (var x = 0; x < Samples; x++)
            {
                var alpha = pixels[y * bitmap.RowBytes + x];
                ink += alpha / 255f;
                if (alpha < 60)
                    continue;
                (left, right) = (Math.Min(left, x), Math.Max(right, x + 1));
                (top, bottom) = (Math.Min(top, y), Math.Max(bottom, y + 1));
            }
        }

        return (new SKRect(left * Unit - Margin, top * Unit - Margin, right * Unit - Margin, bottom * Unit - Margin), ink * Unit * Unit);
    }
}
