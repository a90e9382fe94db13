/*
 * Paints the coin as stacked circles and then a leaf in relief, turned by 38 degrees. Paint sets
 * up the turned canvas, Leaf builds the outline and Raised draws it with shade and highlight.
 * Heap, Chest and PiggyBank reuse Paint at smaller scales, so a change here shows in their
 * pictures too.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>The family's coin: a thick gold piece with a raised leaf.</summary>
static class Coin
{
    public static void Paint(SKCanvas canvas)
    {
        // Lies 4 units lower than the face, so a crescent of it stays visible as the coin's
        // thickness.
        canvas.DrawCircle(50, 52.5f, 46, Brush.Down(8, 98, "#E08A14", "#A8520A"));
        canvas.DrawCircle(50, 48.5f, 46, Brush.Down(3, 94, "#FFF0A6", "#FFC93C", "#EE9A1A"));
        // Runs from dark to light, against the face's gradient, which makes the inner field look
        // sunken.
        canvas.DrawCircle(50, 48.5f, 38, Brush.Down(10, 87, "#C8700C", "#E8961C", "#FFE48A"));
        canvas.DrawCircle(50, 49.2f, 35.6f, Brush.Down(13, 85, "#F39A17", "#FBB32A", "#FFC63C"));

        canvas.Save();
        canvas.Translate(48.5f, 50);
        canvas.RotateDegrees(38);
        using var leaf = Leaf(31);
        using var vein = SKPath.ParseSvgPathData("M0 35 L0 -16 M0 13 L11 2 M0 13 L-11 2 M0 -1 L8 -9 M0 -1 L-8 -9");
        Raised(canvas, leaf, vein);
        canvas.Restore();

        canvas.DrawArc(SKRect.Create(8.5f, 7, 83, 83), 190, 76, false, Brush.Line("#D0FFFFFF", 3.2f).Blurred(.6f));
        canvas.DrawArc(SKRect.Create(8.5f, 7, 83, 83), 276, 9, false, Brush.Line("#D0FFFFFF", 3.2f).Blurred(.6f));
    }

    static void Raised(SKCanvas canvas, SKPath leaf, SKPath vein)
    {
        canvas.Save();
        canvas.Translate(2.2f, 2.6f);
        canvas.DrawPath(leaf, Brush.Fill("#B45F08"));
        // Shifts add up, so the highlight sits at (-.8, -1). After the turn by 38 degrees the
        // shade falls about 3.4 straight down and the highlight about 1.3 straight up.
        canvas.Translate(-3, -3.6f);
        canvas.DrawPath(leaf, Brush.Fill("#FFFBE0"));
        canvas.Restore();
        canvas.DrawPath(leaf, Brush.Along(new(-16, -16), new(14, 22), "#FFF0A0", "#FFD94F", "#FFC12E"));
        canvas.DrawPath(vein, Brush.Line("#C4700C", 3.4f));
    }

    /// <summary>
    /// For half = 31 the leaf runs from -31 to 26.35; the vein goes on to 35 and so forms the
    /// stalk.
    /// </summary>
    static SKPath Leaf(float half) =>
        SKPath.ParseSvgPathData($"M0 {-half} C{half * .95f} {-half * .45f} {half * .8f} {half * .6f} 0 {half * .85f} C{-half * .8f} {half * .6f} {-half * .95f} {-half * .45f} 0 {-half} Z");
}
