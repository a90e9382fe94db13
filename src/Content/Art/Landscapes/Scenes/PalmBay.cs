/*
 * Paints sky and clouds, then beach, bay and wooded islands as one terrain, and finally palms,
 * starfish and grass in front. Bed is the shared source: it gives the ground above 0 and the sea
 * floor below it. The terrain gets Bed cut off at 0, so the water is flat, while Colour calls Bed
 * again to learn the depth that the cut has removed. Sea, surf and wet sand are thus pure
 * colouring, without a reflection step, and a change to Bed moves the coast, its foam and the
 * trees together.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>A white beach on a turquoise bay, early in the morning.</summary>
sealed class PalmBay : Scene
{
    static readonly View View = new(Eye: 9, Horizon: 1040, Zoom: 1500);
    static readonly Air Air = new("#A9DDF2", 1900);
    static readonly Vector3 Sun = new(-.55f, .7f, -.1f);

    static readonly Vector3 Foam = Tone.Of("#F6FFFC");
    static readonly Vector3[] Sea = [Tone.Of("#C8F7E4"), Tone.Of("#6FE3D6"), Tone.Of("#2CC0CF"), Tone.Of("#1596C4"), Tone.Of("#2E9FD2")];
    static readonly Vector3 SandShade = Tone.Of("#D9AE83");
    static readonly Vector3 SandLight = Tone.Of("#FFF0D2");
    static readonly Vector3 WetSand = Tone.Of("#D3B48C");
    static readonly Vector3 RockShade = Tone.Of("#2F6B66");
    static readonly Vector3 RockLight = Tone.Of("#A6CF7C");

    public override string Accent => "#FF8A5C";

    public override void Paint(Painting painting, IconPackage figures)
    {
        var canvas = painting.Canvas;
        Sky.Paint(canvas, 1040, "#2E8FDB", "#5DB7EE", "#A5DDF6", "#E4F5EE", "#FFEBC8");
        Sky.Shine(canvas, 250, 640, 1100, "#FFE7B0", .8f);
        var clouds = new Clouds("#9CC3E6", "#F1F4F8", "#FFFFFF", -.6f, .5f);
        clouds.Veil(canvas, SKRect.Create(0, 120, 1600, 420), 110, 21, .6f);
        clouds.Heap(canvas, 1120, 780, 860, 31, .95f);
        clouds.Heap(canvas, 420, 930, 560, 42, .8f);
        clouds.Heap(canvas, 820, 420, 380, 8, .85f);
        Birds.Paint(canvas, 620, 620, 150, 5, "#5E89AA", 9);

        var stage = new Stage(View, new Terrain(View, 7, 6000, Sun, (x, z) => MathF.Max(Bed(x, z), 0), Colour), Air);
        var jungle = new Foliage("#1C5A4E", "#3F9159", "#D5E882", "#5A4636", -.6f, .7f);
        using var trees = new Grove(8, 3, (tree, random) => new LeafTree(1.1f, .1f).Paint(tree, jungle, random));
        // Trees need more than 5 units above the sea and stop at 90, which leaves beaches and high
        // summits bare.
        stage.Plant(trees, 5000, 330, 1700, 13, 4, (x, z) => Bed(x, z) is > 5 and < 90 ? .9f : 0);
        stage.Add(150, _ => canvas.Stand(View.Left(-17, 150), View.Top(0, 150), 110, boat => Sailboat.Paint(boat, "#D9573F", "#FFFFFF", "#DCE9F2")));
        stage.Paint(canvas, 7, 6000);

        var palm = new Foliage("#0F4A44", "#2C8A58", "#D8EC7A", "#6A4C36", -.6f, .7f);
        canvas.Stand(1390, 2320, 1560, tree => Palm.Paint(tree, palm, new Random(4), .05f, 2.4f, .24f));
        canvas.Stand(1530, 2330, 1080, tree => Palm.Paint(tree, palm, new Random(9), -.08f, 2.2f, .26f));
        canvas.Stand(215, 2320, 1800, tree => Palm.Paint(tree, palm, new Random(2), -.03f, 2.4f, .22f));
        canvas.Stand(610, 2215, 64, star => Starfish(star, 14));
        canvas.Stand(1080, 2130, 44, star => Starfish(star, 50));
        var grass = new Foliage("#1C5A4A", "#4C9A58", "#E4EE8C", "#6A4C36", -.6f, .7f);
        canvas.Corners(300, (tuft, random) => Grass.Paint(tuft, grass, random, 60, 1, "#FF8FA8", "#FFD766"));
        painting.Finish(.14f);
    }

    static void Starfish(SKCanvas canvas, float turn)
    {
        using var shadow = Brush.Fill("#60704020").Blurred(.06f);
        canvas.DrawOval(.08f, .08f, .85f, .5f, shadow);
        // Scaling before turning flattens the star along the screen's vertical whatever its turn;
        // the other way round, the squash would turn with the star.
        canvas.Scale(1, .68f);
        canvas.RotateDegrees(turn);
        using var arms = Brush.Shaded(SKShader.CreateRadialGradient(default, 1, [SKColor.Parse("#FFB08A"), SKColor.Parse("#F0704E"), SKColor.Parse("#C84A3C")], SKShaderTileMode.Clamp)).Stroked(.34f);
        using var dots = Brush.Fill("#FFE0C4");
        // Five arms at 72 degrees make the full circle. The canvas turns after each one, so the
        // same upright line serves for all, with dots at .2, .37, .54 and .71.
        for (var arm = 0; arm < 5; arm++)
        {
            canvas.DrawLine(0, 0, 0, -.72f, arms);
            for (var dot = .2f; dot < .75f; dot += .17f)
                canvas.DrawCircle(0, -dot, .045f, dots);
            canvas.RotateDegrees(72);
        }
    }

    /// <summary>The sand and the sea's floor: above 0 is dry.</summary>
    static float Bed(float x, float z)
    {
        // Depth at which the sand meets the sea. It grows with the square of x, so the beach
        // curves away at both sides: without noise it is 15.5 at x = 0 and 23 at x = 10. From z =
        // 30 on the curve is damped.
        var shore = 15.5f + .075f * x * x * MathF.Min(1, 30 / z) + Noise.Rough(x / 9, z / 9, 2, 5) * 2;
        // The sand slopes by .07 per unit of depth down to a floor of -9: at x = 0 without noise,
        // z = 7 lies at about .6 and z = 25.5 at -.7.
        var beach = z < 200 ? MathF.Max((shore - z) * .07f, -9) : -9;
        if (z < 250)
            return beach;
        // Overlapping islands add up. Since 9 is taken off afterwards, only what rises more than 9
        // shows: the smallest, with height 26, reaches at most 17.
        var islands = Island(x, z, -420, 900, 330, 170) + Island(x, z, 560, 1300, 420, 260) + Island(x, z, 150, 2600, 520, 330) + Island(x, z, -1500, 2600, 700, 420) + Island(x, z, 205, 560, 60, 26);
        return islands - 9;
    }

    static float Island(float x, float z, float middleX, float middleZ, float radius, float height)
    {
        // Distance from the middle in radii. Noise moves the coast in and out, and beyond 1.3 the
        // island is skipped to save that noise.
        var far = MathF.Sqrt(MathF.Pow(x - middleX, 2) + MathF.Pow(z - middleZ, 2)) / radius;
        return far > 1.3f ? 0 : height * Tone.Step(1.05f, .1f, far + Noise.Rough(x / radius * 2.2f, z / radius * 2.2f, 5, 14) * .62f);
    }

    static Vector3 Colour(Ground ground)
    {
        var bed = Bed(ground.X, ground.Z);
        // Dry ground beyond 200 can only be island, and nearer dry ground is beach, so depth alone
        // selects the colours.
        if (bed > 0 && ground.Z > 200)
        {
            var bushes = Noise.Rough(ground.X / 12, ground.Z / 12, 3, 3);
            return Air.Over(Vector3.Lerp(RockShade, RockLight, Tone.Step(-.2f, .9f, ground.Light + bushes * .5f)), ground.Z);
        }
        if (bed > 0)
        {
            var sand = Vector3.Lerp(SandShade, SandLight, .68f + Noise.Rough(ground.X / 1.4f, ground.Z / 1.1f, 5, 8) * .44f + Noise.Rough(ground.X / .09f, ground.Z / .12f, 2, 9) * .13f);
            // Going inland, foam gives way to wet sand by a height of .05, and wet sand to dry
            // between .08 and .24. On the beach's slope, .24 is about 3.4 units from the water.
            return Vector3.Lerp(Foam, Vector3.Lerp(WetSand, sand, Tone.Step(.08f, .24f, bed)), Tone.Step(0, .05f, bed));
        }

        // Here bed is 0 or less, so the result stays from 0 up to below 1: 0 at the edge, .34 at
        // -1 and .98 at -9. Shallow water changes colour fastest.
        var depth = 1 - MathF.Exp(bed * .42f);
        // Waves fade with distance, to a tenth at z = 600, where they would otherwise turn into
        // grain.
        var swell = Noise.Rough(ground.X / 5, ground.Z / 2.2f, 4, 6) * MathF.Min(1, 60 / ground.Z);
        var water = Tone.Ramp(depth * .8f + MathF.Min(ground.Z / 4000, .2f) + swell * .16f, Sea);
        water += new Vector3(.3f) * Tone.Step(.2f, .42f, swell);
        var surf = bed + Noise.Rough(ground.X / 2, ground.Z / 2, 4, 12) * .16f;
        // The strongest of three foams wins: a ragged edge, a thin line right at the sand, and a
        // weaker breaker further out where surf is within .055 of -.36.
        var foam = MathF.Max(MathF.Max(Tone.Step(-.13f, -.02f, surf), Tone.Step(-.08f, 0, bed)), .75f * Tone.Step(.055f, 0, MathF.Abs(surf + .36f)));
        // Haze counts only 35% of the distance, which keeps the far sea's colour stronger than
        // that of the islands.
        return Air.Over(Vector3.Lerp(water, Foam, foam), ground.Z * .35f);
    }
}
