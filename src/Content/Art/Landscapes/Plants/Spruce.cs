/*
 * Builds a conifer from a short trunk, a dark triangular core and tiers of sagging strokes laid
 * from the foot to the tip, so upper tiers overlap lower ones. The variation comes from the
 * caller's Random, so adding or moving a draw from it reshapes the tree.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>A conifer, one unit tall, standing on the origin.</summary>
static class Spruce
{
    /// <param name="fineness">1 for distant trees; more strokes, and thinner ones, for large pictures.</param>
    public static void Paint(SKCanvas canvas, Foliage foliage, Random random, float fineness = 1)
    {
        var length = .65f / MathF.Sqrt(fineness);
        var lean = random.Spread(.012f);
        using var brush = Brush.Line(foliage.Bark.Ink(), .02f);
        canvas.DrawLine(0, 0, 0, -.2f, brush);

        var wide = .16f + .06f * random.NextSingle();
        using (var core = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{lean} -.97 L{wide * .62f} -.09 L{-wide * .62f} -.09 Z")))
        using (var shade = Brush.Fill(foliage.Shade.Ink()))
            canvas.DrawPath(core, shade);
        // Tiers crowd towards the tip: the step shrinks from about .027 to .012 at fineness 1.
        // Stopping short of 1 keeps the base of the power below positive.
        for (var height = .05f + .05f * random.NextSingle(); height < .995f; height += (.012f + .016f * (1 - height)) / MathF.Sqrt(fineness))
        {
            var reach = wide * MathF.Pow(1 - height, .8f) * (.7f + .55f * random.NextSingle()) + .004f;
            var strokes = (int)((5 + reach * 130) * fineness);
            for (var stroke = 0; stroke < strokes; stroke++)
            {
                var side = random.Spread(1);
                var sag = reach * (.22f + .34f * MathF.Abs(side)) * (.7f + .6f * random.NextSingle());
                brush.StrokeWidth = (.004f + .007f * (1 - height)) / MathF.Pow(fineness, .8f);
                brush.Color = foliage.Facing(new(side, .25f), random.Spread(.2f) - .12f + .1f * height);
                // At fineness 1 a stroke starts 35% of the way out.
                canvas.DrawLine(lean * height + side * reach * (1 - length), -height + sag * (1 - length), lean * height + side * reach, -height + sag, brush);
            }
        }
    }
}
