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

    /// <summary>The same for a thing that stands some way off in the haze.</summary>
    public static void Stand(this SKCanvas canvas, float x, float foot, float height, Air air, float distance, Action<SKCanvas> paint) =>
        canvas.Stand(x, foot, height, thing =>
        {
            using var filter = air.Filter(distance);
            using var haze = new SKPaint { ColorFilter = filter };
            thing.SaveLayer(SKRect.Create(-1.2f, -1.3f, 2.4f, 1.6f), haze);
            paint(thing);
            thing.Restore();
        });

    /// <summary>
    /// Plants both lower corners, the tallest outside. Those farther in still show where the game cuts off the sides.
    /// </summary>
    public static void Corners(this SKCanvas canvas, float height, Action<SKCanvas, Random> paint)
    {
        for (var place = 0; place < 5; place++)
        {
            var (inset, tall) = (10 + place * 122, height * (1 - place * .15f));
            canvas.Stand(inset, Landscape.Height + 25, tall, plant => paint(plant, new Random(place)));
            canvas.Stand(Landscape.Width - inset - 20, Landscape.Height + 25, tall * 1.07f, plant => paint(plant, new Random(place + 10)));
        }
    }

    /// <summary>Fills an outline written as path data.</summary>
    public static void Shape(this SKCanvas canvas, string colour, string outline)
    {
        using var brush = Brush.Fill(colour);
        canvas.Shape(brush, outline);
    }

    public static void Shape(this SKCanvas canvas, SKPaint brush, string outline)
    {
        using var path = SKPath.ParseSvgPathData(outline);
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
