/*
 * Paints bubbles with a soft shadow, a glow and a coloured rim. Bubble puts the pieces together
 * into a round picture and keeps it for reuse, while Paint takes any outline and DrawLight adds
 * the highlight separately.
 */
using SkiaSharp;

namespace QMB.Minigames.Bubbles;

/// <summary>What bubbles are made of: clear in the middle, with all colours along the edge.</summary>
static class Film
{
    /// <summary>
    /// Shadow is the margin on each side in points, Density the pixels per point: a radius of 50
    /// gives 160 points, or 320 pixels.
    /// </summary>
    const float Shadow = 30, Density = 2;

    /// <summary>
    /// Ends with its first colour, so that the sweep closes without a seam.
    /// </summary>
    static readonly SKColor[] rainbow = Array.ConvertAll(new[] { "#FF9AD0", "#FFE08A", "#8CF0D0", "#7CC8FF", "#C9A2FF", "#FF9AD0" }, SKColor.Parse);
    /// <summary>
    /// The key is the radius without its fraction: 40.2 and 40.9 share whichever picture was drawn
    /// first.
    /// </summary>
    static readonly Dictionary<int, Sprite> bubbles = [];

    /// <summary>How much larger than the bubble its picture is.</summary>
    public static float PictureSize(float radius) => 2 * (radius + Shadow);

    /// <summary>Drawn once for each size.</summary>
    public static Sprite Bubble(float radius)
    {
        if (bubbles.TryGetValue((int)radius, out var known))
            return known;
        var size = PictureSize(radius);
        using var surface = SKSurface.Create(new SKImageInfo((int)(size * Density), (int)(size * Density)));
        surface.Canvas.Scale(Density);
        surface.Canvas.Translate(size / 2, size / 2);
        using var disc = Disc(0, 0, radius);
        Paint(surface.Canvas, disc, SKPoint.Empty, radius);
        DrawLight(surface.Canvas, 0, 0, radius);
        return bubbles[(int)radius] = new(surface.Snapshot()) { PixelsPerPoint = Density };
    }

    /// <summary>
    /// The caller owns the path and disposes of it.
    /// </summary>
    public static SKPath Disc(float x, float y, float radius)
    {
        using var disc = new SKPathBuilder();
        disc.AddCircle(x, y, radius);
        return disc.Detach();
    }

    public static void Paint(SKCanvas canvas, SKPath outline, SKPoint middle, float radius)
    {
        var saved = canvas.Save();
        canvas.Translate(0, 12);
        using (var shade = Brush.Fill("#30064A7A").Blurred(9))
            canvas.DrawPath(outline, shade);
        canvas.Translate(0, -12);
        using (var glow = Brush.Glow(middle.X - radius * 0.2f, middle.Y - radius * 0.25f, radius * 1.25f, "#FFFFFF", "#F4FFFFFF", "#D6E6FBFF"))
            canvas.DrawPath(outline, glow);
        // Keeps the rim inside: of the 24 wide stroke just the inner half shows. The white line is
        // drawn after the clip is lifted, at full width.
        canvas.ClipPath(outline, antialias: true);
        using (var edge = Brush.Shaded(SKShader.CreateSweepGradient(middle, rainbow)).Stroked(24).Blurred(6))
            canvas.DrawPath(outline, edge);
        canvas.RestoreToCount(saved);
        using var line = Brush.Line("#C0FFFFFF", 5);
        canvas.DrawPath(outline, line);
    }

    public static void DrawLight(SKCanvas canvas, float x, float y, float radius)
    {
        using var light = Brush.Line("#FFFFFF", radius * 0.1f);
        // Skia's angles run clockwise from the right, so 196 to 248 degrees is the upper left.
        canvas.DrawArc(SKRect.Create(x - radius * 0.74f, y - radius * 0.74f, radius * 1.48f, radius * 1.48f), 196, 52, false, light);
    }
}
