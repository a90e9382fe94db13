/*
 * Paints sky, a stage of hills, trees, a river and a pagoda, and then a large tree and boughs in
 * front. Height shapes both the near valley and the distant volcano, and the planting rules use it
 * to keep trees out of the water. Colour leaves ground below zero open, where the mirror added to
 * the stage supplies the water. The volcano's centre at (260, 6400) is written into both Height
 * and Colour and must stay the same in each.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>Hills of cherry trees in bloom with a pagoda, below a white-capped volcano.</summary>
sealed class CherryHills : Scene
{
    static readonly View View = new(Eye: 44, Horizon: 1110, Zoom: 1500);
    static readonly Air Air = new("#EBCFDC", 3600);
    static readonly Vector3 Sun = new(-.6f, .6f, -.1f);

    static readonly Vector3 GrassShade = Tone.Of("#3C7A6A");
    static readonly Vector3 GrassLight = Tone.Of("#B9D88A");
    static readonly Vector3 RockShade = Tone.Of("#6276B0");
    static readonly Vector3 RockLight = Tone.Of("#B9B4D2");
    static readonly Vector3 SnowShade = Tone.Of("#D2DBF2");
    static readonly Vector3 SnowLight = Tone.Of("#FFFFFF");

    public override string Accent => "#FF8FB4";
    public override string Drift => "Petals";

    public override void Paint(Painting painting, IconPackage figures)
    {
        var canvas = painting.Canvas;
        Sky.Paint(canvas, 1110, "#6FA8DE", "#9CC6EC", "#CFDDF0", "#F7DDE2", "#FFE6D2");
        Sky.Shine(canvas, 260, 520, 1000, "#FFF0DC", .8f);
        var clouds = new Clouds("#BFC0DE", "#FBEFF2", "#FFFFFF", -.6f, .5f);
        clouds.Veil(canvas, SKRect.Create(0, 90, 1600, 380), 120, 81, .6f);
        clouds.Heap(canvas, 1230, 640, 640, 82, .85f);
        clouds.Heap(canvas, 330, 780, 520, 83, .8f);

        var stage = new Stage(View, new Terrain(View, 34, 9000, Sun, Height, Colour), Air);
        var blossom = new Foliage("#B05A86", "#F3A0BF", "#FFEDF2", "#5A3A40", -.6f, .7f);
        using var cherries = new Grove(12, 6, (tree, random) => new LeafTree(1.05f, .3f, 34).Paint(tree, blossom, random));
        // Asking for more than 2 keeps the trunks off the low bank as well as out of the water.
        stage.Plant(cherries, 2600, 120, 2200, 11, 4, (x, z) => Height(x, z) > 2 ? Tone.Step(.02f, .2f, Noise.Rough(x / 110, z / 110, 3, 50)) : 0);
        var cedar = new Foliage("#2C5F5C", "#5C9472", "#DCE9A4", "#5A3A40", -.6f, .7f);
        using var cedars = new Grove(10, 60, (tree, random) => Spruce.Paint(tree, cedar, random));
        stage.Plant(cedars, 3600, 260, 3000, 16, 14, (x, z) => Height(x, z) > 2 ? Tone.Step(.1f, .25f, Noise.Rough(x / 170, z / 170, 3, 51)) : 0);
        // Same distance as the limit for open water in Colour; the two belong together.
        stage.Add(1500, _ => painting.Mirror(View.Top(0, 1500), "#7FB2C8", .78f, .5f));
        stage.Add(330, _ => canvas.Stand(View.Left(72, 330), View.Top(Height(72, 330) - 1, 330), 250, tower => Pagoda.Paint(tower, "#F6E3D0", "#D9B6AE", "#5A6C94", "#C9484E", "#8A4A4E")));
        var meadow = new Foliage("#6FA874", "#A9D084", "#F0F5B4", "#5A3A40", -.6f, .7f);
        using var tufts = new Grove(12, 70, (tuft, random) => Grass.Paint(tuft, meadow, random, 30, .9f, random.Next(3) == 0 ? ["#FFFFFF", "#FFC2D8"] : []));
        stage.Plant(tufts, 7000, 38, 220, 1.5f, 5, (x, z) => Height(x, z) > 1.5f ? .4f + Tone.Step(-.1f, .3f, Noise.Rough(x / 20, z / 20, 3, 3)) * .6f : 0);
        stage.Paint(canvas, 34, 9000);

        // Drawn straight on the sheet after the stage, so this tree and the boughs cover the
        // landscape whatever its distances.
        canvas.Stand(1400, 2330, 900, tree => new LeafTree(1, .34f, 46).Paint(tree, blossom, new Random(3), 7));
        foreach (var (x, y, side, size, seed) in new[] { (-70f, 120f, .95f, 820f, 1), (-60, 420, .9f, 560, 2), (300, -90, .4f, 480, 3), (1670, 60, -.95f, 760, 4), (1660, 400, -.9f, 520, 5), (1260, -90, -.4f, 430, 6) })
            canvas.Stand(x, y, size, bough => Bough.Paint(bough, blossom, new Random(seed), new(side, -.1f), .26f, 17, .062f, Bough.Flower));
        painting.Finish(.12f);
    }

    static float Height(float x, float z)
    {
        // Distance to the bank, negative in the water. The half width is 15 + .02z, so 25 at z
        // 500, and the course drifts sideways as it recedes.
        var river = MathF.Abs(x + 46 - 40 * MathF.Sin(z / 130) - z * .08f) - 15 - z * .02f;
        var hills = Tone.Step(0, 90, river) * (12 + 26 * (Noise.Rough(x / 190, z / 190, 3, 5) + .4f) + Noise.Rough(x / 420, z / 420, 3, 6) * 90 * Tone.Step(400, 1100, z));
        // The hills can dip below zero where the noise is low; the maximum with the bank keeps
        // such hollows from turning into water. The last term alone digs the bed, down to -3.
        var ground = MathF.Max(hills, Tone.Step(-4, 12, river) * 3) - 3 * Tone.Step(8, -8, river);
        // The volcano's foot ends at 3300 from its centre, so at most at z 3100, and the far hills
        // fade in from 2500. Returning here therefore leaves no step.
        if (z < 2500)
            return ground;
        var slope = MathF.Sqrt(MathF.Pow(x - 260, 2) + MathF.Pow(z - 6400, 2)) / 3300;
        // The power makes the flanks steepen towards the top: halfway out the height is about 469,
        // not 875.
        var volcano = 1750 * MathF.Pow(MathF.Max(0, 1 - slope), 1.9f);
        // The cap at about 1380 cuts the cone off some 390 units around its centre, which leaves a
        // flat, slightly ragged summit.
        return ground + MathF.Min(volcano, 1380 + Noise.Rough(x / 90, z / 90, 2, 4) * 30) + Noise.Rough(x / 900, z / 900, 4, 8) * 160 * Tone.Step(2500, 4000, z);
    }

    static Vector3 Colour(Ground ground)
    {
        if (ground.Height < 0 && ground.Z < 1500)
            return Terrain.Open;
        var light = Tone.Step(-.1f, .85f, ground.Light + Noise.Rough(ground.X / 40, ground.Z / 40, 3, 5) * .22f);
        var tone = Vector3.Lerp(GrassShade, GrassLight, light);
        tone = Vector3.Lerp(tone, Vector3.Lerp(RockShade, RockLight, light), Tone.Step(3000, 4200, ground.Z));
        // The noise changes quickly with the direction around the volcano and slowly with height,
        // so it forms streaks that run down the flanks.
        var gullies = Noise.Rough(MathF.Atan2(ground.X - 260, ground.Z - 6400) * 9, ground.Height / 900, 4, 5);
        // The gullies shift the snow line by up to 420 per unit of noise, giving tongues of snow.
        // Haze counts only .55 of the distance, so the volcano at 6400 is veiled as if at 3520 and
        // stays visible.
        return Air.Over(Vector3.Lerp(tone, Vector3.Lerp(SnowShade, SnowLight, light) * 1.06f, Tone.Step(700, 800, ground.Height + gullies * 420)), ground.Z * .55f);
    }
}
