using SkiaSharp;

namespace Content.Art.Titles.Icons;

/// <summary>What the icons are drawn with, in a box of 100 units. Outlines are in SVG's notation.</summary>
static class Drawing
{
    public static void Stroke(this SKCanvas canvas, string colour, float width, string line) => canvas.Shape(Brush.Line(colour, width), line);

    public static void Disc(this SKCanvas canvas, float x, float y, float radius, string colour) => canvas.DrawCircle(x, y, radius, Brush.Fill(colour));

    public static void Oval(this SKCanvas canvas, float x, float y, float wide, float high, string colour) => canvas.DrawOval(x, y, wide, high, Brush.Fill(colour));

    public static void Box(this SKCanvas canvas, float x, float y, float wide, float high, float round, SKPaint brush) => canvas.DrawRoundRect(x, y, wide, high, round, round, brush);

    public static void Box(this SKCanvas canvas, float x, float y, float wide, float high, float round, string colour) => canvas.Box(x, y, wide, high, round, Brush.Fill(colour));

    /// <summary>Draws around another point, turned and stretched.</summary>
    public static void At(this SKCanvas canvas, float x, float y, Action draw, float turn = 0, float wide = 1, float? high = null)
    {
        var saved = canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        canvas.Scale(wide, high ?? MathF.Abs(wide));
        draw();
        canvas.RestoreToCount(saved);
    }

    public static void Inside(this SKCanvas canvas, string outline, Action draw)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        var saved = canvas.Save();
        canvas.ClipPath(path, antialias: true);
        draw();
        canvas.RestoreToCount(saved);
    }

    /// <summary>With one soft shadow under all of it.</summary>
    public static void Lifted(this SKCanvas canvas, string shadow, Action draw, float drop = 2.4f, float blur = 2) =>
        Filtered(canvas, SKImageFilter.CreateDropShadow(0, drop, blur, blur, SKColor.Parse(shadow)), draw);

    /// <summary>With one line around all of it and none inside, and a hard shadow below.</summary>
    public static void Outlined(this SKCanvas canvas, string colour, float width, Action draw, float drop = 0, float aside = 0)
    {
        // The edge of a blur, made hard again, runs at the same distance everywhere.
        var (ink, sigma) = (SKColor.Parse(colour), width / .84f);
        var steep = 40 * sigma / 3;
        using var hard = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, ink.Red / 255f, 0, 0, 0, 0, ink.Green / 255f, 0, 0, 0, 0, ink.Blue / 255f, 0, 0, 0, steep, -.2f * steep + .5f]);
        var line = SKImageFilter.CreateColorFilter(hard, SKImageFilter.CreateBlur(sigma, sigma));
        var filter = drop == 0 && aside == 0 ? SKImageFilter.CreateMerge([line, null!]) : SKImageFilter.CreateMerge([SKImageFilter.CreateOffset(aside, drop, line), line, null!]);
        Filtered(canvas, filter, draw);
    }

    static void Filtered(SKCanvas canvas, SKImageFilter filter, Action draw)
    {
        using var paint = new SKPaint { ImageFilter = filter };
        var saved = canvas.SaveLayer(paint);
        draw();
        canvas.RestoreToCount(saved);
    }

    /// <summary>The eyes that all animals here have: big, and lit from above.</summary>
    public static void Eyes(this SKCanvas canvas, float x, float y, float apart, float size)
    {
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Oval(x + side * apart, y, size, size * 1.14f, "#2A0F1C");
            canvas.Disc(x + side * apart - size * .28f, y - size * .4f, size * .42f, "#FFFFFF");
            canvas.Disc(x + side * apart + size * .36f, y + size * .5f, size * .18f, "#E6FFFFFF");
        }
    }

    /// <summary>A ring of points, in and out by turns.</summary>
    public static string Star(float x, float y, float outer, float inner, int points) => "M" + string.Join("L", Enumerable.Range(0, points * 2).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(MathF.PI * i / points);
        var reach = i % 2 == 0 ? outer : inner;
        return $"{x + reach * sin} {y - reach * cos}";
    })) + "Z";

    public static string Mix(string from, string to, float part)
    {
        var (a, b) = (SKColor.Parse(from), SKColor.Parse(to));
        byte Between(byte x, byte y) => (byte)(x + (y - x) * part);
        return new SKColor(Between(a.Red, b.Red), Between(a.Green, b.Green), Between(a.Blue, b.Blue)).ToString();
    }
}
