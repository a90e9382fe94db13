using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>A village in deep snow with lit windows, under the full moon.</summary>
sealed class SnowVillage : Scene
{
    static readonly View View = new(Eye: 62, Horizon: 1040, Zoom: 1500);
    static readonly Air Air = new("#5C78B8", 4200);
    static readonly Vector3 Moon = new(.62f, .5f, .25f);

    static readonly Vector3[] Snow = [Tone.Of("#16265C"), Tone.Of("#30498C"), Tone.Of("#6688C6"), Tone.Of("#D3E4FF")];
    static readonly Vector3 LampLight = Tone.Of("#FFB765");

    static readonly House[] Houses =
    [
        new("#7A5148", "#56393E", "#DCE8FA", "#FFD27A", "#33242F"),
        new("#8C4A42", "#63333A", "#D3E1F7", "#FFC861", "#33242F"),
        new("#5D5A72", "#434259", "#E3EDFC", "#FFDB8F", "#2A2536"),
    ];

    static readonly (float X, float Z, float Size)[] Places =
    [
        (-44, 214, 12), (-24, 240, 12), (2, 222, 13), (29, 246, 12), (55, 220, 13), (-60, 268, 12), (-8, 276, 12), (20, 296, 13), (66, 282, 12),
        (-30, 176, 12), (36, 180, 12.5f), (-72, 236, 12), (84, 250, 12),
    ];

    public override string Accent => "#FFC062";
    public override string Drift => "Snow";

    public override void Paint(Painting painting, IconPackage figures)
    {
        var canvas = painting.Canvas;
        Sky.Paint(canvas, 1040, "#0A1440", "#142766", "#2C4A96", "#5877BE", "#8BA2D6");
        Sky.Stars(canvas, 900, 1050, 12);
        Sky.Shine(canvas, 1090, 400, 760, "#A9C6FF", .75f);
        var clouds = new Clouds("#2B4284", "#7C97D2", "#E6F0FF", .5f, .5f);
        clouds.Veil(canvas, SKRect.Create(0, 420, 1600, 420), 130, 26, .7f);
        Sky.Disc(canvas, 1090, 400, 78, "#FFFFFF", "#E4ECFF");
        Sky.Shine(canvas, 1090, 400, 250, "#DCE8FF", .7f);

        var stage = new Stage(View, new Terrain(View, 45, 8000, Moon, Height, Colour), Air);
        var fir = new Foliage("#0F2148", "#2C4A7C", "#DCE9FF", "#1C1B33", .45f, .9f);
        using var forest = new Grove(12, 5, (tree, random) => Spruce.Paint(tree, fir, random));
        stage.Plant(forest, 7000, 60, 2600, 17, 8, (x, z) => Clearing(x, z) ? .004f : Tone.Step(-.02f, .2f, Noise.Rough(x / 200, z / 200, 3, 40) + Tone.Step(420, 700, z) * .2f));
        foreach (var (place, index) in Places.Select((place, index) => (place, index)))
            stage.Add(place.Z, _ => PaintHouse(canvas, place, Houses[index % Houses.Length], index % 2 == 0));
        stage.Add(262, _ => PaintChurch(canvas, -33, 262));
        stage.Paint(canvas, 45, 8000);

        var near = new Foliage("#0A1636", "#223E70", "#E3EEFF", "#1C1B33", .45f, .9f);
        canvas.Stand(120, 2330, 960, tree => Spruce.Paint(tree, near, new Random(21), 3));
        canvas.Stand(335, 2440, 620, tree => Spruce.Paint(tree, near, new Random(22), 3));
        canvas.Stand(1480, 2340, 1080, tree => Spruce.Paint(tree, near, new Random(23), 3));
        canvas.Stand(1275, 2440, 600, tree => Spruce.Paint(tree, near, new Random(24), 3));
        painting.Finish();
    }

    static void PaintHouse(SKCanvas canvas, (float X, float Z, float Size) place, House house, bool chimney)
    {
        var (x, foot, size) = (View.Left(place.X, place.Z), View.Top(Height(place.X, place.Z) - .6f, place.Z), View.Zoom * place.Size / place.Z);
        canvas.Stand(x, foot, size, paint => house.Paint(paint, chimney));
        Sky.Shine(canvas, x, foot - size * .25f, size * 1.7f, "#FFAE55", .36f);
        if (chimney)
            new Clouds("#4A5F9C", "#8FA6D8", "#D5E2FA", .5f, .6f).Veil(canvas, SKRect.Create(x - size * .1f, foot - size * 2.6f, size * 1.5f, size * 1.5f), size * .35f, (int)x, .4f, 1.6f, .8f);
    }

    static void PaintChurch(SKCanvas canvas, float x, float z)
    {
        var (left, foot) = (View.Left(x, z), View.Top(Height(x, z) - 1, z));
        canvas.Stand(left, foot, 185, church =>
        {
            church.Shape("#5F6285", "M-.12 0 L-.12 -.62 L.12 -.62 L.12 0 Z");
            church.Shape("#474A6C", "M.03 0 L.03 -.62 L.12 -.62 L.12 0 Z");
            church.Shape("#DCE8FA", "M-.15 -.6 L0 -1 L.15 -.6 Z");
            church.Shape("#A9BEE6", "M.02 -.6 L0 -1 L.15 -.6 Z");
            church.Shape("#FFD27A", "M-.03 -.5 L-.03 -.42 L.03 -.42 L.03 -.5 Q0 -.55 -.03 -.5 Z");
            church.Shape("#FFD27A", "M-.03 -.3 L-.03 -.18 L.03 -.18 L.03 -.3 Q0 -.35 -.03 -.3 Z");
            church.Shape("#F4F8FF", "M-.008 -1 L-.008 -1.08 L.008 -1.08 L.008 -1 Z");
        });
    }

    static bool Clearing(float x, float z) => z < 320 + Noise.At(x / 50, 0, 3) * 40 && MathF.Abs(x) < z * .43f + Noise.At(x / 30, z / 30, 4) * 14;

    /// <summary>How strongly the windows light the snow.</summary>
    static float Glow(float x, float z)
    {
        var glow = 0f;
        foreach (var place in Places)
            glow = MathF.Max(glow, MathF.Exp(-(MathF.Abs(x - place.X) + MathF.Abs(z - place.Z + 8)) / 9));
        return glow;
    }

    static float Height(float x, float z)
    {
        var hills = Noise.Rough(x / 300, z / 300, 4, 5) * 46 * Tone.Step(380, 900, z) + Noise.Rough(x / 70, z / 70, 2, 6) * 5;
        var mountains = z < 1500 ? 0 : Tone.Step(1500, 4200, z) * Noise.Ridged(x / 1700 + 1.3f, z / 1700, 5, 14) * 1050;
        return hills + mountains;
    }

    static Vector3 Colour(Ground ground)
    {
        var drift = Noise.Rough(ground.X / 14, ground.Z / 9, 3, 7) * .1f;
        var snow = Tone.Ramp(.12f + ground.Light * .8f + drift, Snow);
        var rock = Tone.Step(.62f, .42f, ground.Level + Noise.Rough(ground.X / 60, ground.Z / 60, 3) * .2f) * Tone.Step(1200, 2000, ground.Z);
        snow = Vector3.Lerp(snow, Snow[0], rock * .7f);
        if (ground.Z is > 140 and < 330)
            snow = Vector3.Lerp(snow, LampLight, .6f * Glow(ground.X, ground.Z));
        return Air.Over(snow, ground.Z);
    }
}
