using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A line through points in the object's own coordinates, with round ends and corners.</summary>
public sealed class Polyline : Graphic
{
    readonly List<Vector2> points = [];
    float width = 8;
    SKPath? path;

    public float Width { get => width; set => Set(ref width, value); }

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
        canvas.DrawPath(path ??= Trace(), Ink.Line(Color, width));
    }

    protected internal override SKRect? Reach(SKRect bounds)
    {
        var reach = SKRect.Empty;
        foreach (var point in points)
            reach.Union(new(point.X - width, -point.Y - width, point.X + width, -point.Y + width));
        return reach;
    }

    SKPath Trace()
    {
        using var line = new SKPathBuilder();
        line.MoveTo(points[0].X, -points[0].Y);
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
