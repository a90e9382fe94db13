/*
 * Draws a thick line with rounded corners through a list of points, with a short arc of shine near
 * the first. Run stores the points and the width of a square, and Draw and Reach both work from
 * them; with no points nothing is drawn. Points count Y upward and the canvas counts it downward,
 * hence the minus signs.
 */
using SkiaSharp;

namespace QMB.Minigames.WordFill;

/// <summary>Jam or honey along a way over the bread.</summary>
sealed class Spread(string dark, string middle, string light) : Graphic
{
    readonly SKColor dark = SKColor.Parse(dark), middle = SKColor.Parse(middle), light = SKColor.Parse(light);
    IReadOnlyList<Vector2> way = [];
    float width;

    public static Spread Jam => new("#7E0C30", "#AE1640", "#70FFD0D8") { Touchable = false };
    public static Spread Honey => new("#C47A00", "#FFC22E", "#D0FFF6C8") { Touchable = false };

    /// <param name="width">Of a square of the bread.</param>
    public void Run(IReadOnlyList<Vector2> way, float width)
    {
        this.width = width;
        // The copy keeps the drawn way apart from a list that the caller may go on changing.
        Set(ref this.way, [.. way]);
    }

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        if (way.Count == 0)
            return;
        using var path = Trace();
        using var round = SKPathEffect.CreateCorner(width * 0.3f);
        // From back to front: at a width of 222 the shade is 184 wide and 12 lower, the dark rim
        // 182, the middle 160 and 4 higher.
        foreach (var (color, share, down) in new[] { (SKColor.Parse("#50802010"), 0.83f, 0.055f), (dark, 0.82f, 0), (middle, 0.72f, -0.018f) })
        {
            using var line = Brush.Line(color, width * share);
            line.PathEffect = round;
            canvas.Save();
            canvas.Translate(0, width * down);
            canvas.DrawPath(path, line);
            canvas.Restore();
        }
        using var shine = Brush.Line(light, width * 0.055f);
        var (x, y, radius) = (way[0].X, -way[0].Y, width * 0.32f);
        canvas.DrawArc(SKRect.Create(x - radius, y - radius, 2 * radius, 2 * radius), 200, 50, false, shine);
    }

    SKPath Trace()
    {
        using var line = new SKPathBuilder();
        line.MoveTo(way[0].X, -way[0].Y);
        foreach (var point in way)
            line.LineTo(point.X, -point.Y);
        return line.Detach();
    }

    protected override bool IsCostly => true;

    /// <summary>
    /// Half a width is enough on each side: the shade, the furthest layer, goes 0.415 + 0.055 =
    /// 0.47 of a width below its points.
    /// </summary>
    protected override SKRect? Reach(SKRect bounds) => way.Count == 0 ? SKRect.Empty
        : SKRect.Inflate(new(way.Min(point => point.X), way.Min(point => -point.Y), way.Max(point => point.X), way.Max(point => -point.Y)), width / 2, width / 2);
}
