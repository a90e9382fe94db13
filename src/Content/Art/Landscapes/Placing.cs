using SkiaSharp;

namespace Content.Art;

/// <summary>Ways to put things into a picture.</summary>
static class Placing
{
    /// <summary>Draws a thing that is one unit tall and stands on its origin.</summary>
    public static void Stand(this SKCanvas canvas, float x, float foot, float height, Action<SKCanvas> paint)
    {
        canvas.Save();
        canvas.Translate(x, foot);
        canvas.Scale(height);
        paint(canvas);
        canvas.Restore();
    }

    /// <summary>Fills an outline written as path data.</summary>
    public static void Shape(this SKCanvas canvas, string colour, string outline)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        using var brush = Brush.Fill(colour);
        canvas.DrawPath(path, brush);
    }

    /// <summary>Draws an icon in one colour, as a dark shape against the light.</summary>
    public static void Silhouette(this SKCanvas canvas, Action<SKCanvas> icon, float x, float foot, float height, string colour)
    {
        using var dark = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(SKColor.Parse(colour), SKBlendMode.SrcIn) };
        canvas.SaveLayer(dark);
        canvas.Translate(x - height / 2, foot - height * .95f);
        canvas.Scale(height / IconBox.Size);
        icon(canvas);
        canvas.Restore();
    }
}
