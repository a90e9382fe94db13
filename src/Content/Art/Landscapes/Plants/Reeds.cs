/*
 * Draws a clump of grass and, over it, six stalks that lean from a scattered root, each with a
 * rounded head near the tip. Heights are negated because y grows downwards.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>Reeds with brown heads, one unit tall, growing from the origin.</summary>
static class Reeds
{
    public static void Paint(SKCanvas canvas, Foliage foliage, Random random)
    {
        Grass.Paint(canvas, foliage, random, 26, .5f);
        for (var reed = 0; reed < 6; reed++)
        {
            var (root, height) = (random.Spread(.16f), random.Between(.66f, .98f));
            var top = root + random.Spread(.08f);
            using var stalk = Brush.Line(foliage.Facing(new(0, .2f), 0), .009f);
            canvas.DrawLine(root, 0, top, -height, stalk);
            using var head = Brush.Along(new(top - .014f, 0), new(top + .014f, 0), "#4A2E28", "#B07A4E");
            // For a height of .9 the head runs from -.87 to -.74, leaving .03 of bare tip.
            canvas.DrawRoundRect(top - .014f, -height + .03f, .028f, .13f, .014f, .014f, head);
        }
    }
}
