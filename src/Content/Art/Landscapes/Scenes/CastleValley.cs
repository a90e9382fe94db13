/*
 * Paints a river valley from sky to foreground, with the castle, trees, water and mist added to a
 * stage by distance and the corner plants and boughs drawn over it. River is the basis of the
 * land: Height carves the bed and raises the hills from it, and Colour keeps the fields off the
 * banks. Ground below zero counts as water, which Colour leaves open for the mirror.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>A fairy-tale castle on its crag above a river valley, in the first sun.</summary>
sealed class CastleValley : Scene
{
    static readonly View View = new(Eye: 120, Horizon: 980, Zoom: 1500);
    static readonly Air Air = new("#F0D3B8", 3000);
    static readonly Vector3 Sun = new(-.72f, .42f, .1f);

    static readonly Vector3 GrassShade = Tone.Of("#1F5A5A");
    static readonly Vector3 GrassLight = Tone.Of("#A9C060");
    static readonly Vector3 RockShade = Tone.Of("#5A5478");
    static readonly Vector3 RockLight = Tone.Of("#E3B48C");
    static readonly Vector3 FarShade = Tone.Of("#4E6C92");
    static readonly Vector3[] Fields = [Tone.Of("#D9C463"), Tone.Of("#8FB35A"), Tone.Of("#C7A552"), Tone.Of("#6FA262")];

    public override string Accent => "#F2784B";

    public override void Paint(Painting painting, IconPackage figures)
    {
        var canvas = painting.Canvas;
        Sky.Paint(canvas, 980, "#2F78B8", "#63A5D4", "#AED3E0", "#F5E2C4", "#FFD29C");
        Sky.Shine(canvas, 200, 850, 1100, "#FFDCA0", 1);
        var clouds = new Clouds("#98A8CC", "#F7DCCB", "#FFFAEA", -.65f, .25f);
        clouds.Veil(canvas, SKRect.Create(0, 90, 1600, 360), 120, 91, .7f);
        clouds.Heap(canvas, 420, 470, 640, 92, .92f);
        clouds.Heap(canvas, 1260, 300, 430, 93, .85f);
        clouds.Heap(canvas, 130, 800, 460, 94, .7f);
        Sky.Disc(canvas, 200, 850, 60, "#FFFEF4", "#FFF4D2");
        Birds.Paint(canvas, 760, 520, 170, 6, "#5C6C8C", 5);

        var stage = new Stage(View, new Terrain(View, 80, 9000, Sun, Height, Colour), Air);
        var oak = new Foliage("#173F46", "#4A7A4E", "#E6D27A", "#4A3830", -.7f, .5f);
        using var oaks = new Grove(12, 7, (tree, random) => new LeafTree(.95f, .14f).Paint(tree, oak, random));
        // The lower bound keeps oaks out of the river and off its edge, the upper one off the high
        // ground.
        stage.Plant(oaks, 9000, 130, 2600, 14, 9, (x, z) => Height(x, z) is > 3 and < 95 ? Tone.Step(.02f, .16f, Noise.Rough(x / 130, z / 130, 3, 18)) : 0);
        var pine = new Foliage("#123640", "#39665A", "#D9C07A", "#3A2E2C", -.7f, .5f);
        using var pines = new Grove(12, 8, (tree, random) => Spruce.Paint(tree, pine, random));
        // Keeps a diamond around the castle's spot at (130, 640) free: a pine 40 to the side must
        // also be more than 30 nearer or farther.
        stage.Plant(pines, 7000, 240, 3000, 18, 10, (x, z) => Height(x, z) > 18 && MathF.Abs(x - 130) + MathF.Abs(z - 640) > 70 ? Tone.Step(.02f, .2f, Noise.Rough(x / 150, z / 150, 3, 28)) : 0);
        var castle = new Castle("#FFF0D0", "#E3C2A4", "#9A86A0", "#3E7FA8", "#2C5A86", "#5A4A6A", "#F2603C");
        // Sunk by 7 so that the walls meet the uneven crag without a gap.
        stage.Add(640, _ => canvas.Stand(View.Left(130, 640), View.Top(Height(130, 640) - 7, 640), 470, castle.Paint));
        // The distance 2200 matches the limit in Colour up to which water is left open; change
        // both together.
        stage.Add(2200, _ => painting.Mirror(View.Top(0, 2200), "#5C9CB4", .75f, .5f));
        stage.Add(900, _ => new Clouds("#E4D8D4", "#FBEBD8", "#FFF8EA", -.5f, .5f).Veil(canvas, SKRect.Create(0, 1060, 1600, 130), 70, 6, .75f, 7, .9f));
        stage.Paint(canvas, 80, 9000);

        var bush = new Foliage("#12383C", "#3F7A4C", "#EAE58A", "#4A3830", -.7f, .5f);
        canvas.Corners(430, (tuft, random) => Grass.Paint(tuft, bush, random, 60, 1, "#FF7E6A", "#FFD45E", "#FFFFFF", "#F2A0D0"));
        foreach (var (x, y, side, size, seed) in new[] { (1670f, -10f, -.9f, 700f, 1), (1680, 300, -.85f, 520, 2), (1400, -120, -.45f, 440, 3) })
            canvas.Stand(x, y, size, bough => Bough.Paint(bough, bush, new Random(seed), new(side, -.1f), .4f, 17, .07f));
        painting.Finish(.16f);
    }

    /// <summary>
    /// Distance to the bank, negative in the water. The half width grows with z, from 17 to 29 at z
    /// 1000, so the river does not shrink to a thread too soon.
    /// </summary>
    static float River(float x, float z) => MathF.Abs(x + 70 - 90 * MathF.Sin(z / 210 + .6f) - 140 * MathF.Sin(z / 700)) - 17 - z * .012f;

    static float Height(float x, float z)
    {
        var river = River(x, z);
        var hills = Tone.Step(10, 330, river) * (26 + 80 * (Noise.Rough(x / 330, z / 330, 3, 5) + .3f)) * (1 + Tone.Step(900, 2600, z) * 2);
        // The bed lies at -3 where River is -8 or less, and the bank reaches 4 at 14. The sign of
        // the result decides what is water.
        var ground = Tone.Step(-2, 14, river) * 4 - 3 * Tone.Step(8, -8, river) + MathF.Max(hills, 0);
        // At these limits the crag's measure is still at least 1.6 - .4, so the band holds the
        // whole crag and saves the noise elsewhere.
        if (z is > 440 and < 860)
        {
            var crag = MathF.Sqrt(MathF.Pow((x - 130) / 1.25f, 2) + MathF.Pow(z - 640, 2)) / 125 + Noise.Rough(x / 50, z / 50, 4, 7) * .4f;
            if (crag < 1)
                ground = MathF.Max(ground, 128 * Tone.Step(1, .42f, crag));
        }
        return z < 2400 ? ground : ground + Tone.Step(2400, 4800, z) * Noise.Ridged(x / 1500 + 2.2f, z / 1500, 6, 64) * 1150;
    }

    static Vector3 Colour(Ground ground)
    {
        if (ground.Height < 0 && ground.Z < 2200)
            return Terrain.Open;
        var light = Tone.Step(-.15f, .75f, ground.Light + Noise.Rough(ground.X / 30, ground.Z / 30, 3, 5) * .16f);
        // One pick for each cell of a slanted grid, so a whole plot shares one crop colour.
        var field = Noise.Pick((int)MathF.Floor((ground.X + ground.Z * .2f) / 62), (int)MathF.Floor((ground.Z - ground.X * .3f) / 88), 5);
        var furrows = 1 + .05f * MathF.Sin((ground.X + ground.Z * .2f) * 1.4f) * MathF.Min(1, 200 / ground.Z);
        // A pick of .6 gives index 2; the picks must stay below 1 to remain inside the array.
        var plot = Fields[(int)(field * 4)] * furrows;
        // Three factors are multiplied, so a slope, a height above 26 or a place close to the
        // river is enough to rule out tilled land.
        var tilled = Tone.Step(26, 12, ground.Height) * Tone.Step(10, 22, River(ground.X, ground.Z)) * Tone.Step(.94f, .98f, ground.Level);
        var tone = Vector3.Lerp(Vector3.Lerp(GrassShade, GrassLight, light), plot * (.5f + .55f * light), tilled * .85f);
        // Rock comes after the fields so that steep ground covers whatever tint was chosen before.
        tone = Vector3.Lerp(tone, Vector3.Lerp(RockShade, RockLight, light), Tone.Step(.78f, .6f, ground.Level));
        return Air.Over(Vector3.Lerp(tone, Vector3.Lerp(FarShade, RockLight, light * .8f), Tone.Step(2600, 3600, ground.Z)), ground.Z);
    }
}
