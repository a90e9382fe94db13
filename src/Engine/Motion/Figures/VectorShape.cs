using SkiaSharp;

namespace Engine;

/// <summary>A filled area, or a line when it has a width. The path is in SVG's notation, y down.</summary>
public sealed record VectorShape(string Path, Gradient Fill, float Line = 0)
{
    public void Draw(SKCanvas canvas)
    {
        using var path = SKPath.ParseSvgPathData(Path) ?? throw new FormatException($"Not a path: {Path}");
        using var shader = Fill.ToShader(path.Bounds.Top, path.Bounds.Bottom + 0.01f);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        if (Line > 0)
            (paint.Style, paint.StrokeWidth, paint.StrokeCap, paint.StrokeJoin) = (SKPaintStyle.Stroke, Line, SKStrokeCap.Round, SKStrokeJoin.Round);
        canvas.DrawPath(path, paint);
    }
}
