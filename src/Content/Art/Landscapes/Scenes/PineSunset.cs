/*
 * Paints an evening sky, then mountains, forest, meadow and lake through a Stage, and five large
 * spruces in front. Height builds the land from peaks, hills and a hollow for the lake; Colour
 * turns height, slope and light into grass, rock and snow. The planting rules read Height as well,
 * so a change to the land also moves the trees and the grass. The lake depends on three places
 * agreeing: the hollow in Height, the open ground in Colour, and the Mirror queued at depth 900.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>Snowy peaks in the last sun above a dark pine valley with a lake.</summary>
sealed class PineSunset : Scene
{
    static readonly View View = new(Eye: 70, Horizon: 1130, Zoom: 1500);
    static readonly Air Air = new("#E9A08E", 3600);
    static readonly Vector3 Sun = new(.75f, .36f, .3f);

    static readonly Vector3 RockShade = Tone.Of("#4B4A88");
    static readonly Vector3 RockLight = Tone.Of("#F7A67C");
    static readonly Vector3 SnowShade = Tone.Of("#8E8FCB");
    static readonly Vector3 SnowLight = Tone.Of("#FFE9D6");
    static readonly Vector3 GrassShade = Tone.Of("#163F4B");
    static readonly Vector3 GrassLight = Tone.Of("#7F8A4E");

    public override string Accent => "#FF9A5A";
    public override string Drift => "Fireflies";

    public override void Paint(Painting painting, IconPackage figures)
    {
        var canvas = painting.Canvas;
        Sky.Paint(canvas, 1100, "#243A86", "#3F62BC", "#7F8ED2", "#E0A2A6", "#FFBE86", "#FFD9A0");
        Sky.Shine(canvas, 1060, 890, 900, "#FFC98A");
        var clouds = new Clouds("#7B73B6", "#EFA79E", "#FFEBC0", .6f, -.35f);
        clouds.Veil(canvas, SKRect.Create(0, 560, 1600, 330), 130, 3, .85f);
        clouds.Veil(canvas, SKRect.Create(0, 60, 1600, 330), 90, 8, .5f);
        clouds.Heap(canvas, 300, 500, 640, 11, .95f);
        clouds.Heap(canvas, 1330, 330, 430, 5, .9f);
        // The disc follows the clouds so that they do not cover it, and a smaller glow over both
        // softens its rim.
        Sky.Disc(canvas, 1060, 890, 74, "#FFFDF0", "#FFF0C4");
        Sky.Shine(canvas, 1060, 890, 330, "#FFE9B8", .8f);
        Birds.Paint(canvas, 640, 640, 190, 7, "#5A4C7C", 4);

        var stage = new Stage(View, new Terrain(View, 50, 9000, Sun, Height, Colour), Air);
        var spruce = new Foliage("#0F2E3C", "#24545A", "#D0A05E", "#33262A", .8f, .5f);
        using var forest = new Grove(12, 1, (grove, random) => Spruce.Paint(grove, spruce, random));
        // Trees grow between 3 and 240 units, above the lake's edge and below the bare rock, and
        // noise breaks them into woods and clearings.
        stage.Plant(forest, 12000, 130, 3000, 21, 3, (x, z) => Height(x, z) is > 3 and < 240 ? Tone.Step(-.12f, .15f, Noise.Rough(x / 240, z / 240, 3, 33)) : 0);
        var straw = new Foliage("#1B4448", "#4F6B4A", "#E0B268", "#33262A", .8f, .5f);
        // About one tuft in three gets flower colours; the others pass an empty list.
        using var meadow = new Grove(12, 40, (grove, random) => Grass.Paint(grove, straw, random, 30, .9f, random.Next(3) == 0 ? ["#F6C8E4", "#FFE9B0"] : []));
        stage.Plant(meadow, 11000, 66, 330, 2.1f, 5, (x, z) => Height(x, z) > 2 ? .35f + .65f * Tone.Step(-.2f, .3f, Noise.Rough(x / 30, z / 30, 3, 34)) : 0);
        // Mirroring is an item of the stage here, not a step after it, so it takes its place among
        // the scenery by depth. The 900 must match the limit in Colour, which leaves ground open
        // only nearer than that.
        stage.Add(900, _ => painting.Mirror(View.Top(0, 900), "#1E4560", .8f, .5f));
        stage.Paint(canvas, 50, 9000);

        var near = new Foliage("#081F2C", "#123A46", "#C98B55", "#1C1820", .8f, .4f);
        canvas.Stand(-70, 2420, 760, tree => Spruce.Paint(tree, near, new Random(7), 3));
        canvas.Stand(130, 2310, 1080, tree => Spruce.Paint(tree, near, new Random(1), 3));
        canvas.Stand(345, 2430, 690, tree => Spruce.Paint(tree, near, new Random(2), 3));
        canvas.Stand(1470, 2340, 1180, tree => Spruce.Paint(tree, near, new Random(3), 3));
        canvas.Stand(1265, 2440, 620, tree => Spruce.Paint(tree, near, new Random(4), 3));
        painting.Finish();
    }

    static float Height(float x, float z)
    {
        // Bends the coordinates by noise, for the peaks only, so that their outlines are not plain
        // cones.
        var (bentX, bentZ) = (x + Noise.Rough(x / 500, z / 500, 3, 71) * 160, z + Noise.Rough(x / 500, z / 500, 3, 72) * 160);
        // Taking the highest peak instead of the sum keeps neighbours from piling up. The nearest
        // foot lies at about z = 2179 before bending, so peaks can be skipped below 2000.
        var peaks = z < 2000 ? 0 : MathF.Max(
            MathF.Max(Peak(bentX, bentZ, -900, 4300, 1150, 1500), Peak(bentX, bentZ, -150, 5200, 760, 1300)),
            MathF.Max(Peak(bentX, bentZ, 1500, 5600, 1000, 1500), Peak(bentX, bentZ, -1900, 4800, 800, 1200)));
        var hills = (Noise.Rough(x / 420, z / 420, 4, 9) * .9f + .3f) * 130 * Tone.Step(700, 1500, z);
        // An ellipse around (20, 480) with a ragged edge: 1 well inside it and 0 outside. It takes
        // 30 from a base of 12, so the middle lies near -18 and the waterline where lake is .4,
        // apart from hills and small bumps.
        var lake = 1 - Tone.Step(.5f, 1.1f, MathF.Sqrt(MathF.Pow((x - 20) / 330, 2) + MathF.Pow((z - 480) / 300, 2)) + Noise.Rough(x / 90, z / 90, 3, 6) * .3f);
        return peaks * (.45f + .85f * (peaks > 0 ? Noise.Ridged(x / 900, z / 900, 5, 4) : 0)) + hills + Noise.Rough(x / 60, z / 60, 3, 2) * 5 + 12 - lake * 30;
    }

    /// <summary>
    /// A cone, stretched in depth because the squared z distance is halved. For height 1150 and
    /// radius 1500, a point 750 to the side gets 575, but one 750 further back gets about 743.
    /// </summary>
    static float Peak(float x, float z, float peakX, float peakZ, float height, float radius) =>
        height * MathF.Max(0, 1 - MathF.Sqrt(MathF.Pow(x - peakX, 2) + MathF.Pow(z - peakZ, 2) / 2) / radius);

    static Vector3 Colour(Ground ground)
    {
        // Hollows below 0 at z = 900 or beyond are coloured as land, since the lake's reflection
        // is not meant for them.
        if (ground.Height < 0 && ground.Z < 900)
            return Terrain.Open;
        var light = Tone.Step(-.1f, .62f, ground.Light);
        var patches = Noise.Rough(ground.X / 80, ground.Z / 80, 3);
        var tone = Vector3.Lerp(GrassShade, GrassLight, light * (.75f + patches * .5f));
        tone = Vector3.Lerp(tone, Vector3.Lerp(RockShade, RockLight, light), Tone.Step(170, 330, ground.Height + patches * 90));
        // Snow needs both height and a fairly level surface, so steep walls stay rock even near
        // the summits. Noise shifts the snow line by patches.
        var snow = Tone.Step(520, 640, ground.Height + patches * 170) * Tone.Step(.4f, .62f, ground.Level);
        return Air.Over(Vector3.Lerp(tone, Vector3.Lerp(SnowShade, SnowLight, light), snow), ground.Z);
    }
}
