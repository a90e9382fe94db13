/*
 * Paints a wood from back to front: a glowing sky, a stage with the ground, saplings, trunks,
 * ferns and leaves, then light rays, and boughs that frame it. Way gives the middle of the path
 * for each distance; the ground, its colouring, the trunks and the planting rules measure from it,
 * so they bend together. Fixed seeds make the random parts repeat from one painting to the next.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>A path through an old beech wood in October, with the sun low behind the trunks.</summary>
sealed class AutumnWood : Scene
{
    static readonly View View = new(Eye: 5, Horizon: 1130, Zoom: 1500);
    static readonly Air Air = new("#FFD68E", 95);
    static readonly Vector3 Sun = new(.2f, .7f, .5f);

    static readonly Vector3[] Litter = [Tone.Of("#6B2B1E"), Tone.Of("#B4521F"), Tone.Of("#E58A2C"), Tone.Of("#FFC65C")];
    static readonly Vector3 Path = Tone.Of("#D8A064");

    public override string Accent => "#FF9A2E";
    public override string Drift => "Leaves";

    public override void Paint(Painting painting, IconPackage figures)
    {
        var canvas = painting.Canvas;
        Sky.Paint(canvas, 1200, "#F2A83E", "#FFC45A", "#FFDD8C", "#FFF0BE", "#FFF6D4");
        Sky.Shine(canvas, 860, 900, 1100, "#FFF3C0", 1);

        var stage = new Stage(View, new Terrain(View, 3.6f, 400, Sun, Height, Colour), Air);
        var leaves = new Foliage("#8A2F16", "#E07A1E", "#FFD65A", "#4E3128", .2f, .8f);
        using var saplings = new Grove(10, 7, (tree, random) => new LeafTree(.9f, .12f, 34, .17f, .02f).Paint(tree, leaves, random, 3));
        // The clearing widens with distance: at z 100 saplings keep 21 units from the middle of
        // the path.
        stage.Plant(saplings, 260, 70, 330, 44, 4, (x, z) => MathF.Abs(x - Way(z)) > 16 + z * .05f ? .8f : 0);
        // Each trunk carries its own seed, so its shape does not depend on when its callback runs
        // or on the other trunks.
        foreach (var (x, z, seed) in Trunks())
            stage.Add(z, _ =>
            {
                var (left, metre) = (View.Left(x, z), View.Zoom / z);
                using var haze = new SKPaint { ColorFilter = Air.Filter(z) };
                // Drawing into a layer lets the haze filter act once on the finished trunk, when
                // Restore merges it. The layer reaches 2.5 metres to each side, enough for a lean
                // of up to 1.6 and the trunk's half width.
                canvas.SaveLayer(SKRect.Create(left - metre * 2.5f, 0, metre * 5, Landscape.Height), haze);
                Trunk(canvas, left, View.Top(Height(x, z), z), metre, new Random(seed));
                canvas.Restore();
            });
        var fern = new Foliage("#6B2F1A", "#C06A22", "#FFD06A", "#4E3128", .2f, .8f);
        using var ferns = new Grove(8, 27, (tuft, random) => Grass.Paint(tuft, fern, random, 34, 1.2f));
        stage.Plant(ferns, 1300, 5, 90, .8f, 12, (x, z) => MathF.Abs(x - Way(z)) > 2.4f ? Tone.Step(0, .25f, Noise.Rough(x / 5, z / 5, 2, 7)) : 0);
        using var litter = new Grove(10, 60, (patch, random) => FallenLeaves(patch, leaves, random));
        // Leaves lie thinly on the path itself, at .2 against .8 beside it, so it stays readable.
        stage.Plant(litter, 5200, 3.8f, 46, .9f, 15, (x, z) => MathF.Abs(x - Way(z)) > 1.2f ? .8f : .2f);
        stage.Paint(canvas, 3.6f, 400);

        // The rays come after the stage so that they fall across the trunks, and before the boughs
        // so that those stay dark against them.
        Rays(canvas);
        foreach (var (x, y, side, size, seed) in new[]
        {
            (-60f, 60f, .9f, 760f, 1), (-80, 330, .85f, 560, 2), (180, -60, .5f, 620, 3), (480, -90, .2f, 480, 4), (1660, 40, -.9f, 800, 5),
            (1690, 330, -.85f, 600, 6), (1420, -70, -.5f, 640, 7), (1130, -100, -.25f, 470, 8), (800, -120, .1f, 420, 9), (-90, 620, .8f, 400, 10), (1700, 640, -.8f, 430, 11),
        })
            canvas.Stand(x, y, size, bough => Bough.Paint(bough, leaves, new Random(seed), new(side, -.15f), .4f, 18, .075f));
        painting.Finish(.26f);
    }

    /// <summary>Beeches on both sides of the path, close ones and ever more distant ones.</summary>
    static IEnumerable<(float X, float Z, int Seed)> Trunks()
    {
        var random = new Random(5);
        // Each trunk stands 4.5% farther off than the last, at 9.5, 9.93, 10.37 and so on, which
        // makes 76 of them. Even steps would crowd the distance or leave the front bare.
        for (var z = 9.5f; z < 260; z *= 1.045f)
        {
            // Gives -1 or 1. At z 100 the trunk then stands 13.4 to 45.4 units from the middle of
            // the path, so the path stays free.
            var side = random.Next(2) * 2 - 1;
            yield return (Way(z) + side * (3.4f + z * random.Between(.1f, .42f)), z, random.Next());
        }
    }

    /// <summary>The middle of the path.</summary>
    static float Way(float z) => 6 * MathF.Sin(z / 24) * MathF.Min(1, z / 40);

    /// <summary>
    /// The ground rises gently away from the path, making a shallow trough; beyond z 30 that rise
    /// weakens, to half at 60.
    /// </summary>
    static float Height(float x, float z) => Noise.Rough(x / 22, z / 22, 3, 4) * 2.2f + .035f * MathF.Abs(x - Way(z)) * MathF.Min(1, 30 / z);

    static Vector3 Colour(Ground ground)
    {
        // The leaf grain is very fine, so it fades beyond z 20, to half at 40, before it can turn
        // into speckle.
        var leaf = Noise.Rough(ground.X / .16f, ground.Z / .2f, 4, 5) * MathF.Min(1, 20 / ground.Z);
        var shadows = Noise.Rough(ground.X / 2.4f, ground.Z / 9, 3, 9);
        var litter = Tone.Ramp(.5f + leaf * .8f + shadows * .6f + (ground.Light - .8f), Litter);
        // Noise shifts the distance from the middle, so the border between path and litter wanders
        // instead of running parallel to the path.
        var off = MathF.Abs(ground.X - Way(ground.Z)) + Noise.Rough(ground.X, ground.Z, 3, 3) * .8f;
        return Air.Over(Vector3.Lerp(Path * (1 + shadows * .35f + leaf * .2f), litter, Tone.Step(.9f, 1.9f, off)), ground.Z * .8f);
    }

    /// <summary>A tall smooth trunk whose crown is out of sight.</summary>
    static void Trunk(SKCanvas canvas, float x, float foot, float metre, Random random)
    {
        var (half, lean) = (random.Between(.2f, .42f) * metre, random.Spread(1.6f) * metre);
        using var bark = Brush.Along(new(x - half, 0), new(x + half, 0), "#2E1C1C", "#6E4433", "#C98A56", "#E8B070", "#6B4232");
        // The sides run 2400 above the foot, past the upper edge of the sheet, so no cut top
        // shows. The foot flares to twice the half width.
        using var path = SKPath.ParseSvgPathData(FormattableString.Invariant(
            $"M{x - half * 2} {foot + metre * .06f} Q{x - half} {foot - metre * .2f} {x - half} {foot - metre} L{x + lean - half * .6f} {foot - 2400} L{x + lean + half * .6f} {foot - 2400} L{x + half} {foot - metre} Q{x + half} {foot - metre * .2f} {x + half * 2} {foot + metre * .06f} Z"));
        canvas.DrawPath(path, bark);

        using var furrow = Brush.Line("#50301C1A", half * .08f);
        for (var line = 0; line < 34; line++)
        {
            var (side, top) = (random.Spread(.8f) * half, foot - metre * random.Between(.3f, 14));
            canvas.DrawLine(x + side, top, x + side + random.Spread(half * .1f), top - metre * random.Between(.3f, 1.4f), furrow);
        }
    }

    /// <summary>Fallen leaves, flat on the ground.</summary>
    static void FallenLeaves(SKCanvas canvas, Foliage foliage, Random random)
    {
        using var brush = Brush.Fill(SKColors.Black);
        using var shadow = Brush.Fill("#503A140E");
        for (var leaf = 0; leaf < 11; leaf++)
        {
            canvas.Save();
            canvas.Translate(random.Spread(.5f), random.Spread(.16f));
            // Scaling comes before turning, so the turned leaf is squashed vertically and looks
            // flat on the ground. The other way round, each leaf would be squashed along its own
            // axis.
            canvas.Scale(.16f, .075f);
            canvas.RotateDegrees(random.Next(360));
            canvas.DrawPath(Bough.Leaf, shadow);
            // Moves the leaf off its shadow, in the leaf's own turned space, so the shadow peeps
            // out on a different side for each leaf.
            canvas.Translate(0, -.16f);
            brush.Color = foliage.Facing(default, random.Spread(.5f) + .12f);
            canvas.DrawPath(Bough.Leaf, brush);
            canvas.Restore();
        }
    }

    static void Rays(SKCanvas canvas)
    {
        var random = new Random(6);
        for (var ray = 0; ray < 9; ray++)
        {
            var (angle, width) = (random.Between(-.75f, .75f), random.Between(.02f, .06f));
            using var path = new SKPathBuilder();
            path.MoveTo(860, 640);
            // The angle is measured from straight down: 0 leads to (860, 2540). Width is half the
            // opening, in radians, so .05 spreads to about 190 at the far end.
            path.LineTo(860 + 1900 * MathF.Sin(angle - width), 640 + 1900 * MathF.Cos(angle - width));
            path.LineTo(860 + 1900 * MathF.Sin(angle + width), 640 + 1900 * MathF.Cos(angle + width));
            using var shape = path.Detach();
            using var light = Brush.Glow(860, 640, 1700, "#58FFF2C4", "#30FFE9A8", "#00FFE9A8").Blurred(22);
            // Screen can only lighten, so the rays never dull what lies below them.
            light.BlendMode = SKBlendMode.Screen;
            canvas.DrawPath(shape, light);
        }
    }
}
