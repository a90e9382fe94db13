/*
 * Paints a gorge with a waterfall at its end. Height shapes the river bed, its banks and the
 * cliff, Colour tints them and leaves the water open, and Paint puts both into a Stage with the
 * plants. Fall, the mirror and Spray are stage entries as well, and their distances set the order:
 * the falling water is on the canvas before the pool reflects it, and the spray comes after. Light
 * beams, boughs and large leaves go on top once the stage is painted.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>A high waterfall drops into a green pool deep in the rainforest.</summary>
sealed class JungleFalls : Scene
{
    /// <summary>
    /// Distance of the cliff at the middle of the gorge. Planting ranges, the waterfall and Height
    /// are measured from it, so they move together when it changes.
    /// </summary>
    const float Cliff = 120;

    static readonly View View = new(Eye: 11, Horizon: 1240, Zoom: 1500);
    static readonly Air Air = new("#C6EBD0", 270);
    static readonly Vector3 Sun = new(-.35f, .8f, -.2f);

    static readonly Vector3 MossShade = Tone.Of("#134A3C");
    static readonly Vector3 MossLight = Tone.Of("#9CCB4E");
    static readonly Vector3 RockShade = Tone.Of("#274A4C");
    static readonly Vector3 RockLight = Tone.Of("#8FA78C");

    public override string Accent => "#FFB53A";
    public override string Drift => "Fireflies";

    public override void Paint(Painting painting, IconPackage figures)
    {
        var canvas = painting.Canvas;
        Sky.Paint(canvas, 1000, "#7CC8E8", "#B4E4EA", "#E6F7DE", "#FFF6CC");
        Sky.Shine(canvas, 620, 180, 1000, "#FFF8D4", .9f);

        var stage = new Stage(View, new Terrain(View, 9, 420, Sun, Height, Colour), Air);
        var leaves = new Foliage("#0F4434", "#2F8A48", "#D4EE6A", "#4A4030", -.4f, .8f);
        using var trees = new Grove(12, 7, (tree, random) => new LeafTree(1.05f, .14f, 36).Paint(tree, leaves, random, 2));
        // These trees stand on top of the cliff and leave 7 free on either side for the river. The
        // next group lines the gorge and keeps clear of 15 + z * .14, or 29 at z = 100.
        stage.Plant(trees, 900, Cliff + 12, 400, 22, 4, (x, z) => MathF.Abs(x) > 7 ? .75f : 0);
        stage.Plant(trees, 700, 60, Cliff - 8, 12, 9, (x, z) => MathF.Abs(x) > 15 + z * .14f ? .7f : 0);
        using var palms = new Grove(8, 17, (tree, random) => Palm.Paint(tree, leaves, random, random.Spread(.16f), 1.5f));
        stage.Plant(palms, 150, 52, Cliff + 60, 19, 14, (x, z) => MathF.Abs(x) > 14 + z * .12f ? .6f : 0);
        using var ferns = new Grove(10, 27, (tuft, random) => Grass.Paint(tuft, leaves, random, 36, 1.3f));
        // The height limits keep ferns off the waterline and off the cliff face.
        stage.Plant(ferns, 3000, 10, Cliff, 2.4f, 12, (x, z) => Height(x, z) is > .4f and < 7 ? .6f : 0);
        stage.Add(Cliff - 6, _ => Fall(painting));
        // Distance 95 appears again in Colour, where the ground turns open, and in Spray, which
        // takes its foot from it; the three must agree.
        stage.Add(95, _ => painting.Mirror(View.Top(0, 95), "#2C9C94", .62f, .8f));
        stage.Add(94, _ => Spray(canvas));
        stage.Paint(canvas, 9, 420);

        Beams(canvas);
        var near = new Foliage("#06291F", "#17653C", "#A8DC5A", "#2C2A1E", -.4f, .8f);
        foreach (var (x, y, side, size, seed) in new[] { (-60f, 60f, .9f, 720f, 1), (-70, 360, .85f, 500, 2), (1660, 40, -.9f, 760, 4), (1680, 360, -.85f, 520, 5), (1330, -100, -.4f, 460, 6) })
            canvas.Stand(x, y, size, bough => Bough.Paint(bough, near, new Random(seed), new(side, -.15f), .42f, 16, .085f));
        foreach (var (x, y, size, turn, seed) in new[]
        {
            (-30f, 2330f, 620f, 38f, 1), (60, 2390, 560, 8, 2), (230, 2420, 430, 30, 3), (-50, 2080, 460, 62, 7),
            (1630, 2330, 640, -38, 4), (1540, 2390, 580, -8, 5), (1370, 2420, 440, -30, 6), (1650, 2060, 480, -62, 8),
        })
            BroadLeaf(canvas, x, y, size, turn, near, new Random(seed));
        painting.Finish(.24f);
    }

    /// <summary>Half the width of the gap that the river has cut, in metres.</summary>
    static float Gap(float x, float z) => MathF.Abs(x - MathF.Sin(z / 17) * 1.5f) - 12.5f - Noise.Rough(x / 8, z / 8, 3, 3) * 5 - 4 * Tone.Step(40, 14, z);

    static float Height(float x, float z)
    {
        // Gap counts outwards from the river's edge and is negative over the water. From -1
        // inwards the ground is the bed at -.8; from 5 outwards it is a full bank, about 1.8
        // before noise.
        var bank = Tone.Step(-1, 5, Gap(x, z)) * (2.6f + Noise.Rough(x / 9, z / 9, 4, 4) * 2.4f) - .8f;
        if (z < Cliff - 24)
            return bank;
        // The wall comes nearer towards the sides, by 18 at x = 40 and by 40 at the most, so it
        // curves around the pool. It rises over a depth of 10, and the final term cuts a notch 9
        // deep at the middle, where the water goes over.
        var wall = Cliff + Noise.Rough(x / 16, 4, 4, 8) * 9 - MathF.Min(MathF.Abs(x) * .45f, 40);
        return bank + Tone.Step(wall - 3, wall + 7, z) * (52 + Noise.Rough(x / 30, z / 30, 4, 6) * 16 + MathF.Min(MathF.Abs(x) * .3f, 20) - 9 * Tone.Step(9, 3, MathF.Abs(x)));
    }

    static Vector3 Colour(Ground ground)
    {
        if (ground.Height < 0 && ground.Z < 95)
            return Terrain.Open;
        // Height enters the noise because x and z hardly change up a steep face; without it the
        // rock would show plain vertical streaks.
        var light = Tone.Step(-.2f, .95f, ground.Light + Noise.Rough(ground.X / 3, ground.Height / 4 + ground.Z / 5, 4, 2) * .5f);
        var moss = Tone.Step(-.25f, .25f, Noise.Rough(ground.X / 6, ground.Height / 9 + ground.Z / 9, 4, 7) + ground.Level * .5f);
        return Air.Over(Vector3.Lerp(Vector3.Lerp(RockShade, RockLight, light), Vector3.Lerp(MossShade, MossLight, light), moss), ground.Z);
    }

    /// <summary>White water in falling strands, with the dark rock behind it here and there.</summary>
    static void Fall(Painting painting)
    {
        // Spray centres its puffs on the same column, so move both together.
        const float middle = 805;
        var (top, bottom) = (View.Top(47, Cliff), View.Top(0, Cliff - 8));
        painting.Rework((int)top, (int)bottom, (x, y, colour) =>
        {
            var down = (y - top) / (bottom - top);
            // Half the width of the fall grows from 74 at the top to 120 at the foot, before the
            // noise frays it. side is then -1 and 1 at the edges.
            var half = 74 + 46 * down + Noise.Rough(1, y / 90f, 3, 5) * 16;
            var side = (x - middle) / half;
            if (MathF.Abs(side) > 1.25f)
                return colour;
            // Dividing y by far more than x stretches the noise into long vertical strands.
            var strand = Noise.Rough(x / 11f, y / 210f - down * 2, 4, 6) + .6f * Noise.Rough(x / 34f, y / 420f, 2, 16);
            // Three factors multiply: ragged side edges, gaps where strands are thin, and a
            // fade-in over the first 3 % of the drop.
            var cover = Tone.Step(1.2f, .7f, MathF.Abs(side) + strand * .3f) * Tone.Step(-.5f, -.1f, strand + .2f) * Tone.Step(0, .03f, down);
            var white = .84f + strand * .3f - MathF.Max(side, 0) * .1f;
            return Vector4.Lerp(colour, new(white * .93f, white * 1.01f, white, 1), cover * .96f);
        });
    }

    static void Spray(SKCanvas canvas)
    {
        var random = new Random(5);
        var foot = View.Top(0, 95);
        for (var puff = 0; puff < 46; puff++)
        {
            // Puffs range from 24 pixels below the pool's far edge to 90 above it.
            var (x, y, size) = (805 + random.Spread(190), foot - random.Between(-24, 90), random.Between(40, 120));
            using var brush = Brush.Glow(x, y, size, "#48FFFFFF", "#28F4FFFA", "#00F0FFFA");
            canvas.DrawCircle(x, y, size, brush);
        }
    }

    static void Beams(SKCanvas canvas)
    {
        foreach (var (x, width, strength) in new[] { (360f, 70f, "#58"), (560, 110, "#50"), (790, 60, "#48"), (1010, 90, "#38") })
        {
            // strength is the alpha byte put before the colour, as in #58FFF8CC. The light has
            // faded out by row 1700, before the shape ends at 1800.
            using var light = Brush.Down(0, 1700, $"{strength}FFF8CC", "#28FFF4C0", "#00FFF4C0").Blurred(26);
            light.BlendMode = SKBlendMode.Screen;
            canvas.Shape(light, FormattableString.Invariant($"M{x} -60 L{x + width} -60 L{x + width * 2.4f + 420} 1800 L{x + 330} 1800 Z"));
        }
    }

    /// <summary>A leaf as long as an arm, with its ribs.</summary>
    static void BroadLeaf(SKCanvas canvas, float x, float y, float size, float turn, Foliage foliage, Random random)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn + random.Spread(6));
        // From here on the leaf is one unit long and grows upwards from its stem at the origin, so
        // the stroke widths below scale with it too.
        canvas.Scale(size);
        using var blade = Brush.Along(new(-.22f, 0), new(.22f, 0), foliage.Facing(new(-.5f, .4f), .1f), foliage.Body.Ink(), foliage.Shade.Ink());
        using var outline = SKPath.ParseSvgPathData("M0 0 C-.3 -.2 -.34 -.62 0 -1.02 C.34 -.62 .3 -.2 0 0 Z");
        canvas.DrawPath(outline, blade);
        using var rib = Brush.Line(foliage.Lit.Ink(.55f), .007f);
        // The clip cuts the side ribs off at the leaf's edge, since they are drawn out to .3.
        // Restore removes it together with the transforms.
        canvas.ClipPath(outline, antialias: true);
        canvas.DrawLine(0, .02f, 0, -1, rib);
        rib.StrokeWidth = .004f;
        for (var height = .12f; height < .95f; height += .085f)
        {
            canvas.DrawLine(0, -height, -.3f, -height - .17f, rib);
            canvas.DrawLine(0, -height, .3f, -height - .17f, rib);
        }
        canvas.Restore();
    }
}
