/*
 * Paints a palm in three layers: the steepest fronds, then the trunk with its nuts, then the lower
 * fronds in front. Paint chooses the top of the trunk, which PaintTrunk bends towards and from
 * which PaintFrond grows each frond. Places have y upwards and are negated for the canvas. The
 * angles are drawn before any frond is painted, and each frond then draws its own length, leaflets
 * and tones.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>A leaning coconut palm, one unit tall, standing on the origin.</summary>
static class Palm
{
    const int Fronds = 11;

    /// <summary>
    /// A leaflet from its stalk at 0 to its tip at 1 along x, which PaintFrond turns and scales
    /// about the stalk. All palms share it, so it must not be disposed after a painting.
    /// </summary>
    static readonly SKPath Blade = SKPath.ParseSvgPathData("M0 -.035 Q.5 -.07 1 0 Q.5 .05 0 .035 Z");

    /// <param name="lean">How far the crown stands to the right of the foot.</param>
    /// <param name="fineness">1 for distant palms; more leaflets, and thinner ones, for large pictures.</param>
    /// <param name="length">Of a frond.</param>
    public static void Paint(SKCanvas canvas, Foliage foliage, Random random, float lean, float fineness = 1, float length = .3f)
    {
        var top = new Vector2(lean, .74f + .06f * random.NextSingle());
        // Without the spread, the angles run from about -20 to 200 degrees, with frond 5 upright.
        // ToArray keeps the draws from being repeated when the fronds are split in two below.
        var fronds = Enumerable.Range(0, Fronds)
            .Select(frond => MathF.PI * ((frond + .5f + random.Spread(.35f)) / Fronds * 1.34f - .17f))
            .OrderByDescending(angle => MathF.Sin(angle)).ToArray();
        // 11 / 2 is 5, so five fronds go behind the trunk and six in front of it.
        foreach (var angle in fronds[..(Fronds / 2)])
            PaintFrond(canvas, foliage, random, top, angle, length, fineness);
        PaintTrunk(canvas, foliage, top);
        foreach (var angle in fronds[(Fronds / 2)..])
            PaintFrond(canvas, foliage, random, top, angle, length, fineness);
    }

    static void PaintTrunk(SKCanvas canvas, Foliage foliage, Vector2 top)
    {
        const int rings = 34;
        var lit = Vector3.Lerp(foliage.Bark, foliage.Lit, .42f);
        using var ring = Brush.Line((foliage.Bark * .62f).Ink(.8f), .0028f);
        for (var count = 0; count < rings; count++)
        {
            // Each ring reaches .3 into the next, which is painted over it, so no gap shows. The
            // last ends at 34.3 / 34, above 1, hence the Min in Half.
            var (part, next) = (count / (float)rings, (count + 1.3f) / rings);
            // Half falls from .0235 at the foot to .0065 at the top. The 1.08 lets each ring jut
            // out a little where the next begins.
            var (low, high) = (Half(part), Half(next) * 1.08f);
            // The square makes the trunk leave the foot upright and bend more and more until it
            // meets top.
            var (x, y) = (top.X * part * part, top.Y * part);
            var (nextX, nextY) = (top.X * next * next, top.Y * next);
            SKColor[] round = foliage.Sun.X > 0 ? [foliage.Bark.Ink(), foliage.Bark.Ink(), lit.Ink()] : [lit.Ink(), foliage.Bark.Ink(), foliage.Bark.Ink()];
            using var bark = Brush.Along(new(x - low, 0), new(x + low, 0), round);
            canvas.Shape(bark, FormattableString.Invariant($"M{x - low} {-y} L{nextX - high} {-nextY} L{nextX + high} {-nextY} L{x + low} {-y} Z"));
            canvas.Shape(ring, FormattableString.Invariant($"M{x - low} {-y} Q{x} {-y + low * .5f} {x + low} {-y}"));
        }

        using var nut = Brush.Shaded(SKShader.CreateRadialGradient(new(top.X - .006f, -top.Y + .006f), .034f, [lit.Ink(), foliage.Bark.Ink(), (foliage.Bark * .5f).Ink()], SKShaderTileMode.Clamp));
        // The nuts share one gradient fixed round the top, so they are shaded as one cluster. The
        // outer two hang about .005 lower.
        foreach (var side in new[] { -.017f, .016f, .001f })
            canvas.DrawCircle(top.X + side, -top.Y + .014f + MathF.Abs(side) * .3f, .0135f, nut);
    }

    /// <summary>Half the width of the trunk at a part of its height.</summary>
    static float Half(float part) => .0125f - .006f * part + .011f * MathF.Pow(1 - MathF.Min(part, 1), 9);

    static void PaintFrond(SKCanvas canvas, Foliage foliage, Random random, Vector2 root, float angle, float length, float fineness)
    {
        var way = new Vector2(MathF.Cos(angle), MathF.Sin(angle));
        length *= random.Between(.85f, 1.15f);
        using var brush = Brush.Fill(SKColors.Black);
        using var rib = Brush.Line(foliage.Facing(way * .5f, .12f), .004f);
        var leaflets = (int)(26 * fineness);
        var before = root;
        for (var leaflet = 1; leaflet <= leaflets; leaflet++)
        {
            var part = leaflet / (float)leaflets;
            var spine = root + way * length * part - new Vector2(0, length * part * part * .58f);
            var along = Vector2.Normalize(spine - before);
            // The sine grows from about .48 at the root to 1 at .44 of the way and falls to .19 at
            // the tip, so the frond tapers without its last leaflets vanishing.
            var blade = length * .32f * MathF.Sin(MathF.PI * (.16f + .78f * part)) * random.Between(.85f, 1.15f);
            for (var side = -1; side <= 1; side += 2)
            {
                var across = new Vector2(-along.Y, along.X) * side;
                // Forward, outwards and down: the pair mirror each other about the rib until the
                // .34 makes both hang.
                var pointing = along * .8f + across * .62f - new Vector2(0, .34f);
                brush.Color = foliage.Facing(new Vector2(way.X * .45f, way.Y * .45f) + across * .4f, random.Spread(.14f));
                canvas.Save();
                canvas.Translate(spine.X, -spine.Y);
                canvas.RotateRadians(-MathF.Atan2(pointing.Y, pointing.X));
                // fineness must be above 0. At 4 there are four times the leaflets, each as long
                // as before but half as thick.
                canvas.Scale(blade, blade * 1.9f / MathF.Sqrt(fineness));
                canvas.DrawPath(Blade, brush);
                canvas.Restore();
            }
            canvas.DrawLine(before.X, -before.Y, spine.X, -spine.Y, rib);
            before = spine;
        }
    }
}
