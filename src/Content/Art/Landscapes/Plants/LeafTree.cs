/*
 * Paints a tree from back to front: trunk and branches, a dark mass for each clump, then the
 * leaves over all the masses. Paint chooses the clumps once and the three steps share them, so
 * that branches lead to where leaves are. Clumps are places in a circle round 0, which middle and
 * reach stretch to the crown between Foot and 1.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>A tree with a crown of leaf clumps, one unit tall, standing on the origin.</summary>
/// <param name="Width">Of the crown.</param>
/// <param name="Foot">The height at which the crown begins.</param>
/// <param name="Clumps">How many clumps of leaves make the crown.</param>
/// <param name="Size">Of a clump, as a part of the crown.</param>
sealed record LeafTree(float Width, float Foot, int Clumps = 30, float Size = .17f, float Trunk = .036f)
{
    public void Paint(SKCanvas canvas, Foliage foliage, Random random, float fineness = 1)
    {
        var (middle, reach) = ((1 + Foot) / 2, new Vector2(Width, 1 - Foot) / 2);
        // ToArray fixes the places; without it each pass over clumps would draw new ones. They are
        // sorted by height, so upper clumps overlap lower ones.
        var clumps = Enumerable.Range(0, Clumps).Select(_ => random.InCircle() * .8f).OrderBy(place => place.Y).ToArray();
        var size = MathF.Min(Width, 1 - Foot) * Size;

        using var bark = Brush.Line(foliage.Bark.Ink(), Trunk);
        PaintTrunk(canvas, bark, clumps, middle, reach);
        foreach (var clump in clumps)
        {
            var centre = clump * reach + new Vector2(0, middle);
            using var mass = Brush.Fill(foliage.Facing(clump * .4f, -.34f));
            canvas.DrawOval(centre.X, -centre.Y, size * .8f, size * .62f, mass);
        }

        using var brush = Brush.Fill(SKColors.Black);
        // fineness must be above 0. At 4 a clump has 280 leaves, each half as long and half as
        // wide, so together they have the same area as 70 at 1.
        var leaves = (int)(70 * fineness);
        foreach (var clump in clumps)
        {
            var centre = clump * reach + new Vector2(0, middle);
            var grown = size * (.75f + .5f * random.NextSingle());
            for (var leaf = 0; leaf < leaves; leaf++)
            {
                var way = random.InCircle();
                var spot = centre + way * grown * new Vector2(1.15f, .85f);
                var tip = (.008f + .008f * random.NextSingle()) / MathF.Sqrt(fineness);
                // way shades each clump as a ball, and clump the crown as a whole. Later leaves,
                // which lie on top, gain up to .16.
                brush.Color = foliage.Facing(way * .6f + clump * .5f, random.Spread(.15f) - .1f + .16f * leaf / leaves);
                canvas.DrawOval(spot.X, -spot.Y, tip, tip * .72f, brush);
            }
        }
    }

    void PaintTrunk(SKCanvas canvas, SKPaint bark, Vector2[] clumps, float middle, Vector2 reach)
    {
        using var trunk = SKPath.ParseSvgPathData(FormattableString.Invariant(
            $"M{-Trunk * .75f} .01 Q{-Trunk * .4f} {-Foot * .4f} {-Trunk * .3f} {-middle} L{Trunk * .3f} {-middle} Q{Trunk * .4f} {-Foot * .4f} {Trunk * .75f} .01 Z"));
        // Changes the caller's brush: filled for the trunk, then stroked for the branches.
        bark.Style = SKPaintStyle.Fill;
        canvas.DrawPath(trunk, bark);
        bark.Style = SKPaintStyle.Stroke;
        bark.StrokeWidth = Trunk * .33f;
        // Every fourth clump gets a branch, 8 of the default 30.
        foreach (var clump in clumps.Where((_, index) => index % 4 == 0))
            canvas.DrawLine(0, -Foot * .8f, clump.X * reach.X, -middle - clump.Y * reach.Y, bark);
    }
}
