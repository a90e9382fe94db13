using SkiaSharp;

namespace Pets;

/// <summary>Paints rounded, furry things. All paths are in SVG's notation, y down.</summary>
static class Fur
{
    /// <param name="markings">Drawn on it, and only there.</param>
    public static void Round(this SKCanvas canvas, string path, Coat coat, Action? markings = null)
    {
        using var area = SKPath.ParseSvgPathData(path);
        canvas.Round(area, coat, markings);
    }

    /// <inheritdoc cref="Round(SKCanvas, string, Coat, Action?)"/>
    public static void Round(this SKCanvas canvas, SKPath area, Coat coat, Action? markings = null)
    {
        var bounds = area.Bounds;
        using var light = SKShader.CreateRadialGradient(new(bounds.MidX - bounds.Width * 0.14f, bounds.Top + bounds.Height * 0.3f), MathF.Max(bounds.Width, bounds.Height) * 0.72f,
            [coat.Light, coat.Mid, coat.Dark], [0, 0.52f, 1], SKShaderTileMode.Clamp);
        canvas.Round(area, light, markings);
    }

    public static void Round(this SKCanvas canvas, SKPath area, SKShader light, Action? markings)
    {
        using var paint = new SKPaint { IsAntialias = true, Shader = light };
        canvas.DrawPath(area, paint);
        if (markings == null)
            return;
        var saved = canvas.Save();
        canvas.ClipPath(area, antialias: true);
        markings();
        canvas.RestoreToCount(saved);
    }

    public static void RoundOval(this SKCanvas canvas, float x, float y, float rx, float ry, Coat coat)
    {
        using var outline = new SKPathBuilder();
        outline.AddOval(new(x - rx, y - ry, x + rx, y + ry));
        using var area = outline.Detach();
        canvas.Round(area, coat);
    }

    /// <summary>Fades out towards its edge: shadows, blushes, markings that run into the fur.</summary>
    /// <param name="core">The share of it that has the full colour.</param>
    public static void Soft(this SKCanvas canvas, float x, float y, float rx, float ry, SKColor color, float core = 0)
    {
        var saved = canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(rx, ry);
        using var fade = SKShader.CreateRadialGradient(default, 1, [color, color, color.WithAlpha(0)], [0, core, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = fade };
        canvas.DrawCircle(0, 0, 1, paint);
        canvas.RestoreToCount(saved);
    }

    public static void Fill(this SKCanvas canvas, string path, SKColor color)
    {
        using var area = SKPath.ParseSvgPathData(path);
        using var paint = Brush.Fill(color);
        canvas.DrawPath(area, paint);
    }

    public static void Dot(this SKCanvas canvas, float x, float y, float rx, float ry, SKColor color)
    {
        using var paint = Brush.Fill(color);
        canvas.DrawOval(x, y, rx, ry, paint);
    }

    public static void Line(this SKCanvas canvas, string path, SKColor color, float width)
    {
        using var line = SKPath.ParseSvgPathData(path);
        using var paint = Brush.Line(color, width);
        canvas.DrawPath(line, paint);
    }

    /// <summary>An oval whose edge is made of locks.</summary>
    /// <param name="depth">Of the gaps between them, as a share of its size.</param>
    public static SKPath Fluff(float x, float y, float rx, float ry, int locks, float depth = 0.09f)
    {
        using var path = new SKPathBuilder();
        for (var i = 0; i <= locks; i++)
        {
            // Each lock leans a little downwards from the top of the oval.
            var (angle, half) = (MathF.Tau * i / locks - MathF.PI / 2, MathF.PI / locks);
            var gap = On(angle, 1 - depth);
            if (i == 0)
                path.MoveTo(gap);
            else
                path.QuadTo(On(angle - half * (MathF.Cos(angle - half) > 0 ? 0.55f : 1.45f), 1 + depth), gap);
        }
        path.Close();
        return path.Detach();

        SKPoint On(float angle, float share) => new(x + MathF.Cos(angle) * rx * share, y + MathF.Sin(angle) * ry * share);
    }
}
