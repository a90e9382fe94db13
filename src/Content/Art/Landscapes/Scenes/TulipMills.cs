using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>Striped tulip fields and windmills on a canal, under a wide spring sky.</summary>
sealed class TulipMills : Scene
{
    const float Bed = 3.4f;

    static readonly View View = new(Eye: 12, Horizon: 1200, Zoom: 1500);
    static readonly Air Air = new("#CFE4EE", 2600);
    static readonly Vector3 Sun = new(.6f, .65f, -.1f);

    static readonly Vector3[] Tulips = [Tone.Of("#E8384A"), Tone.Of("#FFB52E"), Tone.Of("#F26AA0"), Tone.Of("#FFF2E4"), Tone.Of("#8C4CC0"), Tone.Of("#FF7A3C")];
    static readonly Vector3 Leaf = Tone.Of("#4E8F4C");
    static readonly Vector3 Soil = Tone.Of("#7A6048");
    static readonly Vector3 Pasture = Tone.Of("#8CC060");

    public override string Accent => "#F04E5E";
    public override string Drift => "Petals";

    public override void Paint(Painting painting, IconPackage figures)
    {
        var canvas = painting.Canvas;
        Sky.Paint(canvas, 1200, "#3C8CD8", "#6FB4EA", "#AFDAF4", "#E2F1F2", "#FFF2DC");
        Sky.Shine(canvas, 1380, 250, 1000, "#FFF2CC", .6f);
        var clouds = new Clouds("#A9C0DC", "#F5F8FB", "#FFFFFF", .6f, .6f);
        clouds.Heap(canvas, 380, 520, 760, 141, .96f);
        clouds.Heap(canvas, 1240, 800, 820, 142, .92f);
        clouds.Heap(canvas, 300, 960, 520, 143, .75f);
        clouds.Heap(canvas, 1060, 380, 400, 144, .88f);
        Birds.Paint(canvas, 700, 620, 150, 5, "#5C7C98", 7);

        var stage = new Stage(View, new Terrain(View, 12, 5000, Sun, Height, Colour), Air);
        var willow = new Foliage("#2F6A50", "#6FAA58", "#E4F09A", "#5E4A3C", .6f, .7f);
        using var trees = new Grove(10, 5, (tree, random) => new LeafTree(.9f, .18f).Paint(tree, willow, random));
        stage.Plant(trees, 1500, 330, 2600, 11, 6, (x, z) => Height(x, z) > 0 ? Tone.Step(.05f, .2f, Noise.Rough(x / 130, z / 90, 3, 12)) : 0);
        foreach (var (x, z, height, turn) in new[] { (-62f, 330f, 30f, 20f), (-128, 430, 30, 62), (58, 250, 30, 35), (150, 520, 30, 8), (20, 760, 30, 50) })
            stage.Add(z, _ => canvas.Stand(View.Left(x, z), View.Top(0, z), View.Zoom * height / z, Air, z * .7f, mill => Windmill.Paint(mill, turn, "#F5E6D0", "#B99C8C", "#7A4034", "#FFF9EC")));
        stage.Add(700, _ => painting.Mirror(View.Top(-1, 700), "#6AA6C8", .85f, .5f));
        stage.Paint(canvas, 12, 5000);

        canvas.Corners(440, (tuft, random) => Tulip.Paint(tuft, random));
        painting.Finish(.12f);
    }

    /// <summary>Distance from the banks of the canal, below 0 in the water.</summary>
    static float Bank(float x, float z) => MathF.Abs(x - 2 - z * .055f) - 4.6f - z * .006f;

    static float Height(float x, float z)
    {
        var bank = Bank(x, z);
        return bank < 0 && z < 700 ? -1 : .25f + Noise.Rough(x / 200, z / 200, 2, 3) * 2 * Tone.Step(300, 900, z) + (z < 230 ? Row(x, z) * .55f * Tone.Step(1, 2.4f, bank) : 0);
    }

    /// <summary>1 in the middle of a bed of flowers, 0 on the ways between the beds.</summary>
    static float Row(float x, float z)
    {
        var part = MathF.Abs(Lane(x, z) / Bed - MathF.Round(Lane(x, z) / Bed)) * 2;
        return Tone.Step(.94f, .66f, part);
    }

    static float Lane(float x, float z) => x - z * .055f + Noise.At(x / 3, z / 3, 2) * .12f;

    static Vector3 Colour(Ground ground)
    {
        if (ground.Height < 0)
            return Terrain.Open;
        var light = .62f + .5f * Tone.Step(.1f, .95f, ground.Light);
        var bank = Bank(ground.X, ground.Z);
        var grass = Pasture * (1 + Noise.Rough(ground.X / 3, ground.Z / 3, 3, 4) * .3f) * light;
        if (ground.Z > 230 || bank < 1.2f)
            return Air.Over(Vector3.Lerp(grass, Tulips[(int)(Noise.Pick((int)MathF.Floor(ground.X / 90), (int)MathF.Floor(ground.Z / 60), 5) * 6)], ground.Z is > 300 and < 900 ? .55f : 0), ground.Z);

        var lane = (int)MathF.Round(Lane(ground.X, ground.Z) / Bed);
        var tulip = Tulips[(lane % 6 + 6) % 6];
        var petals = Noise.Rough(ground.X / .3f, ground.Z / .42f, 2, 9) * MathF.Min(1, 45 / ground.Z);
        var flowers = Vector3.Lerp(Leaf, tulip * (1 + petals * .35f), .82f + petals * .9f) * light;
        return Air.Over(Vector3.Lerp(Soil * light, flowers, Row(ground.X, ground.Z)), ground.Z);
    }
}
