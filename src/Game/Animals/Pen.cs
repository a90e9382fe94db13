using SkiaSharp;
using Pets;

namespace Animals;

/// <summary>
/// Draws a pet twice: first everything a little larger in ink, then the colours over it. So it has one line around all of it and none inside.
/// </summary>
sealed class Pen(SKCanvas canvas, PetPose pose, SKColor? ink = null)
{
    public static readonly SKColor Ink = SKColor.Parse("#4A2030");
    const float Width = 4;

    public PetPose Pose => pose;

    bool IsInk => ink != null;

    /// <param name="markings">Drawn on it, and only there.</param>
    public void Fill(SKPath area, Coat coat, Action? markings = null)
    {
        using var _ = area;
        if (ink is { } color)
        {
            using var line = new SKPaint { IsAntialias = true, Color = color, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = Width * 2, StrokeJoin = SKStrokeJoin.Round };
            canvas.DrawPath(area, line);
            return;
        }
        var bounds = area.Bounds;
        using var light = SKShader.CreateRadialGradient(new(bounds.MidX, bounds.Top + bounds.Height * 0.16f), MathF.Max(bounds.Width * 0.8f, bounds.Height) * 0.96f,
            [coat.Light, coat.Mid, coat.Dark], [0, 0.5f, 1], SKShaderTileMode.Clamp);
        canvas.Round(area, light, markings);
    }

    public void Fill(string path, Coat coat, Action? markings = null) => Fill(SKPath.ParseSvgPathData(path), coat, markings);

    public void Oval(float x, float y, float rx, float ry, Coat coat, Action? markings = null) => Fill(Outlines.Oval(x, y, rx, ry), coat, markings);

    /// <summary>Flat, and only on what is already there.</summary>
    public void Dot(float x, float y, float rx, float ry, SKColor color)
    {
        if (!IsInk)
            canvas.Dot(x, y, rx, ry, color);
    }

    /// <inheritdoc cref="Dot"/>
    public void Flat(string path, SKColor color)
    {
        if (!IsInk)
            canvas.Fill(path, color);
    }

    /// <summary>Fades out towards its edge: blushes, shadows, markings that run into the fur.</summary>
    /// <param name="core">The share of it that has the full colour.</param>
    public void Soft(float x, float y, float rx, float ry, SKColor color, float core = 0)
    {
        if (!IsInk)
            canvas.Soft(x, y, rx, ry, color, core);
    }

    public void Line(string path, SKColor color, float width)
    {
        if (!IsInk)
            canvas.Line(path, color, width);
    }

    /// <summary>Draws around another point, turned and stretched.</summary>
    public void At(float x, float y, Action draw, float turn = 0, float wide = 1, float high = 1)
    {
        var saved = canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        canvas.Scale(wide, high);
        draw();
        canvas.RestoreToCount(saved);
    }
}
