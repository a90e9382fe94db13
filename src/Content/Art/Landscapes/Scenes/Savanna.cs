/*
 * Paints a sunset sky, then the plain with trees, animals and grass through a Stage, and a large
 * acacia and tufts in front. Height gives gentle ground nearby and a flat-topped mountain far off,
 * and it also sets the animals' feet on the ground. Colour maps light and noise to a ramp of straw
 * tones. The animals are icons loaded from the package passed to Paint and drawn as dark
 * silhouettes, sized by their distance.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>Acacias and a herd of elephants before a huge red sun.</summary>
sealed class Savanna : Scene
{
    static readonly View View = new(Eye: 13, Horizon: 1180, Zoom: 1500);
    static readonly Air Air = new("#F79A55", 1500);
    /// <summary>
    /// Points mainly along z, away from the viewer, so the scene is lit from behind like the sky.
    /// </summary>
    static readonly Vector3 Sun = new(.1f, .35f, .9f);

    static readonly Vector3[] Straw = [Tone.Of("#5A2A1E"), Tone.Of("#A8562A"), Tone.Of("#E39A3C"), Tone.Of("#FFD77A")];

    public override string Accent => "#FFB238";
    public override string Drift => "Fireflies";

    public override void Paint(Painting painting, IconPackage figures)
    {
        var canvas = painting.Canvas;
        Sky.Paint(canvas, 1180, "#5E2348", "#A33450", "#E2604A", "#FF9A4A", "#FFC76A", "#FFE29A");
        Sky.Shine(canvas, 820, 900, 1250, "#FFB65A", .8f);
        Sky.Disc(canvas, 820, 900, 250, "#FFF3B0", "#FFD25E", "#FF9E3E");
        Sky.Shine(canvas, 820, 900, 560, "#FFD98A", .45f);
        // These clouds follow the sun, so their bands cross its disc.
        var clouds = new Clouds("#8C2F50", "#E8664E", "#FFC878", .1f, -.8f);
        clouds.Veil(canvas, SKRect.Create(0, 700, 1600, 300), 80, 61, .9f, 8);
        clouds.Veil(canvas, SKRect.Create(0, 260, 1600, 380), 110, 62, .75f, 6);
        Birds.Paint(canvas, 420, 560, 230, 9, "#4A1B32", 11);

        var stage = new Stage(View, new Terrain(View, 13, 7000, Sun, Height, Colour), Air);
        var acacia = new Foliage("#2B1420", "#5A2C22", "#E08A3A", "#2A141C", .1f, .35f);
        using var trees = new Grove(10, 31, (tree, random) => new LeafTree(1.2f, .66f, 34, .34f, .026f).Paint(tree, acacia, random));
        // Up to z = 500 the middle stays clear, so that trees do not hide the sun and the herd: at
        // z = 300 nothing grows within 60 units of x = 0.
        stage.Plant(trees, 360, 150, 2600, 15, 7, (x, z) => z > 500 ? .55f : MathF.Abs(x) > z * .2f ? .35f : 0);
        foreach (var (icon, x, z, height) in new[] { ("elephant", -8f, 92f, 5.6f), ("elephant", 0f, 95, 4.7f), ("elephant", 6f, 92, 2.8f), ("giraffe", -30f, 104, 8.8f), ("giraffe", -23f, 112, 7.2f) })
        {
            var figure = figures.Load(icon);
            // Zoom / z is the number of pixels per unit at that depth, so the first elephant, 5.6
            // high at z = 92, becomes about 91 pixels tall.
            stage.Add(z, _ => canvas.Silhouette(figure, View.Left(x, z), View.Top(Height(x, z), z), View.Zoom * height / z, "#3A1826"));
        }
        var straw = new Foliage("#4A2020", "#B0602C", "#FFD26E", "#4A2020", .1f, .8f);
        using var tufts = new Grove(12, 3, (tuft, random) => Grass.Paint(tuft, straw, random, 30, .9f));
        stage.Plant(tufts, 6500, 14, 170, 1.1f, 5, (x, z) => .3f + Tone.Step(-.2f, .3f, Noise.Rough(x / 12, z / 12, 3, 3)) * .7f);
        stage.Paint(canvas, 13, 7000);

        canvas.Stand(1420, 2290, 1500, tree => new LeafTree(1.06f, .79f, 60, .36f, .028f).Paint(tree, acacia, new Random(5), 14));
        var near = new Foliage("#2E1420", "#7A3A24", "#FFC05E", "#2A141C", .1f, .8f);
        canvas.Corners(420, (tuft, random) => Grass.Paint(tuft, near, random, 60, 1));
        painting.Finish();
    }

    static float Height(float x, float z)
    {
        var plain = Noise.Rough(x / 90, z / 90, 3, 4) * 3;
        if (z < 1500)
            return plain;
        // Distance from the mountain's middle in radii, with depth counted less, so it is longer
        // from front to back. At z = 1500 it is already above 1, so the mountain adds nothing
        // where the early return ends.
        var cone = MathF.Sqrt(MathF.Pow(x + 1300, 2) + MathF.Pow(z - 5200, 2) * .4f) / 2300;
        // The cone would reach 780, but is cut at 560 for a flat top, about 485 units to each
        // side. The inner Max is needed because a negative base with the power 1.4 gives NaN.
        return plain + MathF.Min(780 * MathF.Pow(MathF.Max(0, 1 - cone), 1.4f), 560) + Noise.Rough(x / 700, z / 700, 4, 6) * 110 * Tone.Step(1500, 3600, z);
    }

    static Vector3 Colour(Ground ground)
    {
        var patches = Noise.Rough(ground.X / 20, ground.Z / 20, 4, 8);
        // Light of .35 is neutral, and .55 moves the tone up the ramp by .18. The finest noise
        // fades beyond z = 50, to a tenth at 500, so distant grass does not turn grainy.
        var grass = Tone.Ramp(.42f + patches * .5f + (ground.Light - .35f) * .9f + Noise.Rough(ground.X, ground.Z, 2, 2) * .16f * MathF.Min(1, 50 / ground.Z), Straw);
        return Air.Over(Vector3.Lerp(grass, Straw[0], Tone.Step(1500, 2400, ground.Z) * .6f), ground.Z * .8f);
    }
}
