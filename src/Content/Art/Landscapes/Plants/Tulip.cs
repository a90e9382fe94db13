/*
 * Paints eleven flowers one after another, so later ones cover earlier ones. For each, a leaf and
 * a stalk are drawn in the plant's own units, then the canvas is moved to the stalk's tip, where
 * the petals are drawn in a space of their own.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>A handful of tulips, one unit tall, growing from the origin.</summary>
static class Tulip
{
    static readonly (string Light, string Dark)[] Colours = [("#FF8A80", "#D81E3C"), ("#FFE08A", "#F59A1E"), ("#FFC4DC", "#E85A94"), ("#FFFFFF", "#E4D6DC"), ("#D7A4F2", "#7E3CB4")];

    public static void Paint(SKCanvas canvas, Random random)
    {
        for (var flower = 0; flower < 11; flower++)
        {
            var (root, height) = (random.Spread(.34f), random.Between(.56f, .9f));
            var top = root * 1.25f + random.Spread(.05f);
            Leaf(canvas, root, random.Spread(.3f), height * random.Between(.55f, .8f));
            using var stalk = Brush.Along(new(root - .01f, 0), new(root + .01f, 0), "#86C25C", "#3C7A3C").Stroked(.017f);
            canvas.DrawLine(root, 0, top, -height, stalk);
            canvas.Save();
            canvas.Translate(top, -height);
            // Tilts the bloom along with its stalk: a tip .1 to the right of the root gives 9
            // degrees clockwise.
            canvas.RotateDegrees((top - root) * 90);
            // The petals are about 1.4 units tall, so this makes them some .13 to .17 of the
            // plant's unit.
            canvas.Scale(random.Between(.09f, .12f));
            Bloom(canvas, Colours[random.Next(Colours.Length)]);
            canvas.Restore();
        }
    }

    static void Leaf(SKCanvas canvas, float root, float bend, float height)
    {
        using var brush = Brush.Down(-height, 0, "#A4D070", "#4E8F4C", "#2A5F3C");
        // Invariant formatting keeps the decimal point that path data needs, even where the
        // culture writes a comma.
        canvas.Shape(brush, FormattableString.Invariant($"M{root - .02f} 0 Q{root - .05f} {-height * .6f} {root + bend} {-height} Q{root + .06f} {-height * .5f} {root + .02f} 0 Z"));
    }

    static void Bloom(SKCanvas canvas, (string Light, string Dark) colour)
    {
        using var back = Brush.Down(-1.5f, .2f, colour.Dark, colour.Dark);
        canvas.Shape(back, "M-.5 -.3 Q-.4 -1.2 -.1 -1.4 Q0 -1.1 .1 -1.4 Q.4 -1.2 .5 -.3 Z");
        using var side = Brush.Down(-1.5f, .2f, colour.Light, colour.Dark);
        canvas.Shape(side, "M0 .1 C-.7 .1 -.8 -.7 -.56 -1.36 Q-.1 -.9 0 .1 Z M0 .1 C.7 .1 .8 -.7 .56 -1.36 Q.1 -.9 0 .1 Z");
        using var front = Brush.Down(-1.2f, .1f, colour.Light, colour.Light, colour.Dark);
        canvas.Shape(front, "M0 .12 C-.5 .06 -.5 -.7 0 -1.22 C.5 -.7 .5 .06 0 .12 Z");
    }
}
