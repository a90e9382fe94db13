/*
 * Builds a night scene in which the aurora is added to the finished sky pixels, before land and
 * trees are painted over it. Height and Colour shape the fjord and its mountains for the Stage,
 * and Height also decides where firs may grow and where the cabin stands. Water is ground below 0,
 * left open by Colour and covered by the reflection at Shore. The snow bank and the large firs
 * come after Mirror, so they stand in front of the ice and are not reflected in it.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>Green and violet lights over a frozen fjord with one lit cabin.</summary>
sealed class NorthernLights : Scene
{
    const float Shore = 1322;

    static readonly View View = new(Eye: 16, Horizon: 1250, Zoom: 1500);
    static readonly Air Air = new("#2E5C84", 5200);
    static readonly Vector3 Glow = new(-.2f, .75f, -.1f);

    /// <summary>
    /// Runs from dark to bright, because Colour uses the light as the position along this array.
    /// </summary>
    static readonly Vector3[] Snow = [Tone.Of("#0B1B3C"), Tone.Of("#1E4468"), Tone.Of("#4F8FA6"), Tone.Of("#C4F2E2")];
    static readonly Vector3 Rock = Tone.Of("#12203F");
    static readonly Vector3[] Light = [Tone.Of("#B8FFC4"), Tone.Of("#3CF08C"), Tone.Of("#1FC49A"), Tone.Of("#4C6CE0"), Tone.Of("#A04CD8")];

    public override string Accent => "#5CF2B0";
    public override string Drift => "Snow";

    public override void Paint(Painting painting, IconPackage figures)
    {
        var canvas = painting.Canvas;
        Sky.Paint(canvas, 1290, "#050A28", "#0A1840", "#0E2C54", "#16506A", "#3E8C8C");
        Sky.Stars(canvas, 1100, 1300, 21);
        // Curtain light is added to the colour already there, so sky and stars must be painted
        // first. Three sheets with their own hem, reach, seed and strength overlap.
        painting.Rework(0, (int)Shore, (x, y, colour) => colour + Curtain(x, y, 820, 230, 1, 1) + Curtain(x, y, 560, 190, 2, .7f) + Curtain(x, y, 1010, 120, 3, .5f));

        var stage = new Stage(View, new Terrain(View, 260, 9000, Glow, Height, Colour), Air);
        var fir = new Foliage("#071630", "#173A58", "#9ADFD0", "#0C1226", -.2f, .9f);
        using var forest = new Grove(12, 5, (tree, random) => Spruce.Paint(tree, fir, random));
        // Leaves a diamond of 34 units around the cabin at (58, 330) free: a tree at (70, 340)
        // gives 12 + 10 = 22 and is refused. Moving the cabin means changing this test together
        // with the depth and position below.
        stage.Plant(forest, 9000, 270, 1800, 17, 8, (x, z) => Height(x, z) > .4f && MathF.Abs(x - 58) + MathF.Abs(z - 330) > 34 ? z < 600 ? .9f : Tone.Step(-.3f, .05f, Noise.Rough(x / 300, z / 160, 3, 9)) : 0);
        var cabin = new House("#6A3A34", "#4A2A30", "#BFE6E6", "#FFC766", "#1E1826");
        stage.Add(330, _ =>
        {
            // The foot is set .4 below the ground, so that no gap shows under the cabin on uneven
            // snow.
            var (x, foot) = (View.Left(58, 330), View.Top(Height(58, 330) - .4f, 330));
            canvas.Stand(x, foot, 62, house => cabin.Paint(house));
            Sky.Shine(canvas, x, foot - 12, 150, "#FFA94E", .5f);
        });
        stage.Paint(canvas, 260, 9000);
        painting.Mirror(Shore, "#0E2C4C", .92f, .45f);

        var near = new Foliage("#050F26", "#12304E", "#A6EEDC", "#0C1226", -.2f, .9f);
        Bank(canvas);
        foreach (var (x, foot, height, seed) in new[] { (150f, 2310f, 900f, 31), (345, 2360, 560, 32), (-30, 2350, 640, 36), (1450, 2310, 1060, 33), (1270, 2360, 620, 34), (1640, 2350, 760, 35) })
            canvas.Stand(x, foot, height, tree => Spruce.Paint(tree, near, new Random(seed), 3));
        painting.Finish();
    }

    /// <summary>A hanging sheet of light: sharp below, fading upwards in rays.</summary>
    static Vector4 Curtain(float x, float y, float hem, float reach, int seed, float strength)
    {
        var bend = x + Noise.Rough(x / 420, seed, 3, seed) * 420;
        // The bent x also drives the rays and the fullness below, so that brightness follows the
        // folds of the hem.
        var foot = hem + MathF.Sin(bend / 300 + seed * 2) * 130 + Noise.At(bend / 420, seed * 3, seed + 5) * 130;
        // Height over the hem in units of reach, positive upwards because y grows downwards. With
        // foot 820 and reach 230, row 590 gives 1 and row 1000 gives -.78.
        var above = (foot - y) / reach;
        // Below -.6 the light has faded out, so the remaining noise need not be computed.
        if (above < -.6f)
            return default;
        var rays = .55f + .75f * Noise.Rough(bend / 26, y / 1500, 3, seed + 9);
        var fullness = Tone.Step(-.45f, .5f, Noise.At(bend / 380, 7, seed + 2));
        // Brightness comes in quickly at the hem and then decays upwards, to 43% at one reach
        // above it. Strong negative noise can push rays below 0; the clamp in the next step stops
        // that from darkening the sky.
        var power = Tone.Step(-.6f, .12f, above) * MathF.Exp(-MathF.Max(above, 0) * .85f) * rays * fullness * strength;
        return new Vector4(Tone.Ramp(above * .34f, Light) * MathF.Max(power, 0) * .95f, 0);
    }

    /// <summary>The snow that the viewer stands on.</summary>
    static void Bank(SKCanvas canvas)
    {
        using var bank = SKPath.ParseSvgPathData("M0 2110 C260 2150 420 2270 800 2275 C1180 2270 1340 2150 1600 2090 L1600 2340 L0 2340 Z");
        using var snow = Brush.Down(2090, 2340, "#6FB4B8", "#2C5F80", "#153256");
        canvas.DrawPath(bank, snow);
        using var edge = Brush.Line("#90CFFFF0", 5).Blurred(3);
        canvas.DrawPath(bank, edge);
    }

    static float Height(float x, float z)
    {
        var bank = 300 + Noise.Rough(x / 120, 2, 3, 4) * 45 - .1f * MathF.Abs(x);
        if (z < bank)
            return -1;
        // Distance from the valley's middle line, which drifts left with depth, from x = -120 at z
        // = 1000 to -180 at z = 3000. Near that line the mountains keep only .22 of their factor,
        // which leaves a view through.
        var valley = Tone.Step(60, 1500, MathF.Abs(x + 90 + z * .03f));
        return Tone.Step(bank, bank + 260, z) * (5 + Noise.Rough(x / 110, z / 110, 3, 6) * 10)
            + Tone.Step(800, 2800, z) * (.22f + valley) * Noise.Ridged(x / 1500 + .2f, z / 1500 + 3.1f, 6, 44) * 1150;
    }

    static Vector3 Colour(Ground ground)
    {
        if (ground.Height < 0)
            return Terrain.Open;
        var snow = Tone.Ramp(.05f + ground.Light * .92f, Snow);
        // The bounds are reversed: rock increases as Level falls from .66 to .45, so snow stays on
        // the flatter ground.
        var cliff = Tone.Step(.66f, .45f, ground.Level + Noise.Rough(ground.X / 70, ground.Z / 70, 3) * .25f);
        return Air.Over(Vector3.Lerp(snow, Rock, cliff * .8f), ground.Z);
    }
}
