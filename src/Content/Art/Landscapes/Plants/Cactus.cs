/*
 * Strokes a column and one arm on each side, all through Limb, which lays narrow ribs of
 * alternating tone over one broad stroke.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>A branched column cactus, one unit tall, standing on the origin.</summary>
static class Cactus
{
    public static void Paint(SKCanvas canvas, Foliage foliage, Random random)
    {
        Limb(canvas, foliage, FormattableString.Invariant($"M0 .02 L0 -.93"), .13f);
        foreach (var side in new[] { -1, 1 })
        {
            var (root, top) = (random.Between(.28f, .5f), random.Between(.62f, .84f));
            var reach = side * random.Between(.18f, .24f);
            // The bend ends at .6 at the highest and the tip is at .62 at the lowest, so the last
            // stretch runs upwards. Invariant formatting keeps decimal commas out of the path
            // data.
            Limb(canvas, foliage, FormattableString.Invariant($"M0 {-root} L{reach * .5f} {-root} Q{reach} {-root} {reach} {-root - .1f} L{reach} {-top}"), .09f);
        }
    }

    static void Limb(SKCanvas canvas, Foliage foliage, string data, float width)
    {
        using var path = SKPath.ParseSvgPathData(data);
        const int ribs = 9;
        for (var rib = 0; rib < ribs; rib++)
        {
            // Runs from -1 to 1. Rib 0 is the broad ground and stays in place; rib 8 moves right
            // by .43 of the width, so its edge, at .51, just covers the limb's.
            var side = rib * 2f / (ribs - 1) - 1;
            using var brush = Brush.Line(foliage.Facing(new(side * .9f, .2f), rib % 2 == 0 ? -.1f : .05f), rib == 0 ? width : width * .16f);
            canvas.Save();
            if (rib > 0)
                canvas.Translate(side * width * .43f, 0);
            canvas.DrawPath(path, brush);
            canvas.Restore();
        }
    }
}
