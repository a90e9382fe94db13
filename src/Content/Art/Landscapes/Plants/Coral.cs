/*
 * Paints five kinds of reef growth, each by a method that stands alone, except that Fingers grows
 * its stems through the recursive Branch. They work in units of the plant's height with the foot
 * at the origin, and take their tones from the foliage they are given. Shapes are drawn from
 * random while painting goes on, so an added or moved draw changes whatever is painted after it,
 * even with the same seed.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>What grows on a reef, one unit tall, standing on the origin.</summary>
static class Coral
{
    /// <summary>A bush of thick round-tipped fingers.</summary>
    public static void Fingers(SKCanvas canvas, Foliage foliage, Random random)
    {
        // Each of the 9 stems forks three times, which makes 1 + 2 + 4 + 8 = 15 strokes, or 135 in
        // all. The longest chain is .42 + .26 + .16 + .1 = .94, which keeps the bush within its
        // unit.
        for (var finger = 0; finger < 9; finger++)
            Branch(canvas, foliage, random, new(random.Spread(.1f), 0), random.Spread(.75f), .42f, .06f, 3);
    }

    static void Branch(SKCanvas canvas, Foliage foliage, Random random, Vector2 root, float angle, float length, float width, int forks)
    {
        // The angle is measured from upright, so the sine goes sideways and the cosine up: 0 is
        // straight up, and above 0 leans right.
        var (sin, cos) = MathF.SinCos(angle);
        var tip = root + new Vector2(sin, cos) * length * random.Between(.7f, 1);
        using var brush = Brush.Along(new(root.X, -root.Y), new(tip.X, -tip.Y), foliage.Facing(new(sin, .1f), -.25f), foliage.Facing(new(sin, .6f), random.Spread(.12f) + .08f)).Stroked(width);
        canvas.DrawLine(root.X, -root.Y, tip.X, -tip.Y, brush);
        using var gleam = Brush.Line(foliage.Lit.Ink(.35f), width * .22f);
        canvas.DrawLine(root.X - width * .2f, -root.Y - length * .3f, tip.X - width * .2f, -tip.Y, gleam);
        // forks falls by one at each level and ends the recursion at 0. Fork 0 turns left, fork 1
        // right.
        for (var fork = 0; fork < 2 && forks > 0; fork++)
            Branch(canvas, foliage, random, tip, angle + (fork * 2 - 1) * random.Between(.25f, .55f), length * .62f, width * .8f, forks - 1);
    }

    /// <summary>A furrowed dome.</summary>
    public static void Dome(SKCanvas canvas, Foliage foliage, Random random)
    {
        using var outline = SKPath.ParseSvgPathData("M-.9 .05 C-.95 -.6 -.5 -1 0 -1 C.5 -1 .95 -.6 .9 .05 Z");
        canvas.Save();
        // Cuts off the furrows that wander past the dome, and holds until Restore.
        canvas.ClipPath(outline, antialias: true);
        using (var body = Brush.Shaded(SKShader.CreateRadialGradient(new(-.25f, -.75f), 1.3f, [foliage.Lit.Ink(), foliage.Body.Ink(), foliage.Shade.Ink()], SKShaderTileMode.Clamp)))
            canvas.DrawPath(outline, body);
        using var furrow = Brush.Line(foliage.Shade.Ink(.5f), .028f);
        for (var line = 0; line < 60; line++)
        {
            var spot = random.InCircle();
            using var path = new SKPathBuilder();
            path.MoveTo(spot.X, spot.Y * .9f - .1f);
            for (var bend = 0; bend < 4; bend++)
            {
                var way = random.InCircle() * .16f;
                // The control point is way turned by a quarter, so the four bends of a furrow curl
                // to the same side.
                path.QuadTo(spot.X + way.Y, spot.Y * .9f - .1f - way.X, spot.X + way.X, spot.Y * .9f - .1f + way.Y);
                spot += way;
            }
            using var shape = path.Detach();
            canvas.DrawPath(shape, furrow);
        }
        canvas.Restore();
    }

    /// <summary>A fan of fine veins.</summary>
    public static void Fan(SKCanvas canvas, Foliage foliage, Random random)
    {
        using var brush = Brush.Line(SKColors.Black, .01f);
        for (var vein = 0; vein < 64; vein++)
        {
            var angle = random.Spread(1.05f);
            var spot = Vector2.Zero;
            var length = random.Between(.6f, 1) * (1 - MathF.Abs(angle) * .25f);
            for (var joint = 0; joint < 12; joint++)
            {
                // Each joint strays from the vein's own angle, not from that of the joint before,
                // so the vein trembles but keeps its course.
                var (sin, cos) = MathF.SinCos(angle + random.Spread(.3f));
                var next = spot + new Vector2(sin, cos) * length / 12;
                brush.StrokeWidth = .026f * (1.15f - joint / 12f);
                brush.Color = foliage.Facing(new(sin, joint / 14f), random.Spread(.15f));
                canvas.DrawLine(spot.X, -spot.Y, next.X, -next.Y, brush);
                spot = next;
            }
        }
    }

    /// <summary>Open tubes of different lengths.</summary>
    public static void Tubes(SKCanvas canvas, Foliage foliage, Random random)
    {
        // Tallest first, so that shorter tubes stand in front. Sorting draws all seven heights
        // before the loop makes its first draw.
        foreach (var height in Enumerable.Range(0, 7).Select(_ => random.Between(.45f, 1)).OrderDescending())
        {
            var (x, half) = (random.Spread(.3f), random.Between(.07f, .11f));
            using var body = Brush.Along(new(x - half, 0), new(x + half, 0), foliage.Lit.Ink(), foliage.Body.Ink(), foliage.Shade.Ink());
            using var tube = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{x - half * .7f} 0 L{x - half} {-height} L{x + half} {-height} L{x + half * .7f} 0 Z"));
            canvas.DrawPath(tube, body);
            using var rim = Brush.Fill(foliage.Lit.Ink());
            canvas.DrawOval(x, -height, half * 1.1f, half * .45f, rim);
            using var mouth = Brush.Fill((foliage.Shade * .6f).Ink());
            canvas.DrawOval(x, -height, half * .75f, half * .28f, mouth);
        }
    }

    /// <summary>Long ribbons that sway in the current.</summary>
    public static void Weed(SKCanvas canvas, Foliage foliage, Random random)
    {
        for (var ribbon = 0; ribbon < 11; ribbon++)
        {
            var (x, height, phase) = (random.Spread(.16f), random.Between(.5f, 1), random.NextSingle() * 6);
            using var path = new SKPathBuilder();
            path.MoveTo(x, 0);
            // Up the left edge, and below down the right one, with the same sway. The sway grows
            // from 0 at the foot, which stays rooted, while the width shrinks from .032 there to
            // .006 at the tip.
            for (var up = 0f; up <= 1; up += .05f)
                path.LineTo(x + MathF.Sin(up * 7 + phase) * .045f * up - .012f * (1 - up), -height * up);
            for (var down = 1f; down >= 0; down -= .05f)
                path.LineTo(x + MathF.Sin(down * 7 + phase) * .045f * down + .02f * (1 - down * .7f), -height * down);
            using var shape = path.Detach();
            using var brush = Brush.Along(new(0, 0), new(0, -height), foliage.Shade.Ink(), foliage.Facing(new(0, .5f), random.Spread(.25f)));
            canvas.DrawPath(shape, brush);
        }
    }
}
