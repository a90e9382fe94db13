/*
 * Strokes a list of points as one connected line, over a wider stroke when there is an edge.
 * SetPoints, Add and Clear end in Changed, which drops the traced path, and Draw traces it again
 * when next needed. Width and Edge leave the path alone, since it holds only the middle of the
 * line. Points have y up, so y is negated wherever they become Skia coordinates.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A line through points in the object's own coordinates, with round ends and corners.</summary>
public sealed class Polyline : Graphic
{
    readonly List<Vector2> points = [];
    float width = 8;
    Outline? edge;
    SKPath? path;

    public float Width { get => width; set => Set(ref width, value); }

    /// <summary>A line on each side of it.</summary>
    public Outline? Edge { get => edge; set => Set(ref edge, value); }

    public IReadOnlyList<Vector2> Points => points;

    public Polyline() => Touchable = false;

    public void SetPoints(ReadOnlySpan<Vector2> through)
    {
        points.Clear();
        points.AddRange(through);
        Changed();
    }

    public void Add(Vector2 point)
    {
        points.Add(point);
        Changed();
    }

    public void Clear()
    {
        points.Clear();
        Changed();
    }

    protected internal override void Draw(SKCanvas canvas, SKRect bounds)
    {
        if (points.Count == 0)
            return;
        path ??= Trace();
        // Drawn first and wider on both sides, so that the line covers its middle: width 8 with an
        // edge of 2 is a stroke of 12 under one of 8.
        if (edge is { } around)
            canvas.DrawPath(path, Ink.Line(around.Color.Times(SKColors.White.WithAlpha(Color.Alpha)), width + 2 * around.Width));
        canvas.DrawPath(path, Ink.Line(Color, width));
    }

    protected internal override SKRect? Reach(SKRect bounds)
    {
        if (points.Count == 0)
            return SKRect.Empty;
        var reach = Around(points[0], points[0]);
        foreach (var point in points)
            reach.Union(Around(point, point));
        return reach;
    }

    protected internal override void AddParts(SKRect bounds, List<SKRect> parts)
    {
        // The first part is the first point alone, as index -1 becomes 0, so a single point has a
        // part too.
        for (var i = 0; i < points.Count; i++)
            parts.Add(Around(points[Math.Max(i - 1, 0)], points[i]));
    }

    protected internal override bool IsCostly => true;

    SKRect Around(Vector2 from, Vector2 to)
    {
        var (low, high) = (Vector2.Min(from, to), Vector2.Max(from, to));
        var reach = width / 2 + (edge?.Width ?? 0);
        return SKRect.Inflate(new(low.X, -high.Y, high.X, -low.Y), reach, reach);
    }

    SKPath Trace()
    {
        using var line = new SKPathBuilder();
        line.MoveTo(points[0].X, -points[0].Y);
        // Starts with the first point again: a single one becomes a line without length, which
        // round ends show as a dot.
        foreach (var point in points)
            line.LineTo(point.X, -point.Y);
        return line.Detach();
    }

    void Changed()
    {
        path?.Dispose();
        path = null;
        Redraw();
    }
}
