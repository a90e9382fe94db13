/*
 * Paints a bright sky, then a plain with mesas and a river through a Stage, and cacti and agaves
 * in front. Height carves the river and stacks the mesas in steps; Colour chooses sand, scrub or
 * rock by height and slope, and Layer supplies the bands by height. Scrub is planted where Height
 * reports low, dry ground. The river is open ground below 0, filled by a Mirror at depth 2600, the
 * same limit that Colour uses, so these two values have to change together.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>Banded red mesas on a plain with a slow green river, in the clear light of the forenoon.</summary>
sealed class RedCanyon : Scene
{
    static readonly View View = new(Eye: 95, Horizon: 1060, Zoom: 1500);
    static readonly Air Air = new("#E3C3B4", 5200);
    static readonly Vector3 Sun = new(-.62f, .6f, -.2f);

    static readonly Vector3 Rock = Tone.Of("#D9683F");
    static readonly Vector3 Plain = Tone.Of("#E39A62");
    static readonly Vector3 Scrub = Tone.Of("#8E9A52");
    static readonly Vector3 Shadow = Tone.Of("#5A2A4C");

    public override string Accent => "#FF9248";

    public override void Paint(Painting painting, IconPackage figures)
    {
        var canvas = painting.Canvas;
        Sky.Paint(canvas, 1060, "#2677C9", "#4E9FE0", "#8FC8EC", "#D5E6E4", "#FBE3C6");
        Sky.Shine(canvas, 180, 380, 900, "#FFE9B8", .55f);
        var clouds = new Clouds("#9FB2D2", "#F4F0EE", "#FFFFFF", -.6f, .6f);
        clouds.Heap(canvas, 1180, 470, 760, 51, .95f);
        clouds.Heap(canvas, 470, 720, 520, 63, .85f);
        clouds.Heap(canvas, 880, 860, 420, 72, .7f);
        clouds.Veil(canvas, SKRect.Create(0, 60, 1600, 320), 100, 19, .5f);
        Birds.Paint(canvas, 560, 430, 120, 3, "#6B4A52", 2);

        var stage = new Stage(View, new Terrain(View, 60, 9000, Sun, Height, Colour) { Layers = Layer }, Air);
        var bush = new Foliage("#4A4B3A", "#7F8A4A", "#D9D083", "#5C3B30", -.6f, .6f);
        using var scrub = new Grove(8, 4, (plant, random) => new LeafTree(1.3f, -.05f, 14).Paint(plant, bush, random));
        // The lower bound keeps bushes out of the river and the upper one off the mesas. Between
        // them, noise varies the value from .35 to .95.
        stage.Plant(scrub, 5200, 70, 2400, 3.4f, 5, (x, z) => Height(x, z) is > 1.2f and < 26 ? .35f + Tone.Step(0, .2f, Noise.Rough(x / 100, z / 100, 3, 8)) * .6f : 0);
        stage.Add(2600, _ => painting.Mirror(View.Top(0, 2600), "#4E8C86", .62f, .5f));
        stage.Paint(canvas, 60, 9000);

        var cactus = new Foliage("#2B4A3A", "#57803F", "#D8DB86", "#2B4A3A", -.6f, .6f);
        canvas.Stand(345, 2340, 640, plant => Cactus.Paint(plant, cactus, new Random(3)));
        canvas.Stand(1300, 2350, 800, plant => Cactus.Paint(plant, cactus, new Random(8)));
        var agave = new Foliage("#34503F", "#7C9A52", "#EEE79C", "#5C3B30", -.6f, .6f);
        canvas.Corners(260, (tuft, random) => Grass.Paint(tuft, agave, random, 34, 1.3f, "#FFC24A"));
        painting.Finish(.15f);
    }

    static float Height(float x, float z)
    {
        // Distance to the river's edge, negative in the water. Two sines make it wind, and its
        // half width grows with depth, from 30 to 42 at z = 1000.
        var river = MathF.Abs(x - 60 * MathF.Sin(z / 260) - 130 * MathF.Sin(z / 830 + 1)) - 30 - z * .012f;
        // Far enough inside the edge the ground is -3, and from there it climbs to the plain
        // within 60 units of the bank.
        var plain = Tone.Step(0, 60, river) * (4 + Noise.Rough(x / 120, z / 120, 3, 5) * 5) - 3 * Tone.Step(8, -8, river);
        if (z < 900)
            return plain;
        // Decides where mesas stand. The last two terms press it down beside the river and just
        // behind z = 900, where the early return ends, so that no cliff starts there abruptly.
        var mesa = Noise.Rough(x / 900 + 4.6f, z / 1100 + 1.4f, 5, 23) + .2f * Tone.Step(300, 1500, MathF.Abs(x - 100)) - .5f * Tone.Step(420, 60, river) - .5f * Tone.Step(1900, 900, z);
        var slope = Noise.Rough(x / 130, z / 130, 4, 3) * .05f;
        // The first step is wide and forms a sloping foot; the other three are narrow and become
        // cliffs with flat ledges. With mesa at .15 and slope at 0, the first two are complete and
        // add 60 + 190 = 250.
        return plain + 60 * Tone.Step(-.05f, .1f, mesa) + 190 * Tone.Step(.08f, .13f, mesa + slope) + 130 * Tone.Step(.2f, .24f, mesa + slope) + 110 * Tone.Step(.33f, .37f, mesa + slope);
    }

    /// <summary>Bright and dark layers of uneven thickness.</summary>
    static Vector3 Layer(float height)
    {
        // One is the neutral factor, so the plain stays without bands.
        if (height < 12)
            return Vector3.One;
        // Only height enters, so the bands run level and meet around corners. A band of .5 gives
        // about (1.13, 1.25, 1.32), lighter and paler; -.5 gives (.87, .77, .72), darker and
        // redder.
        var band = Noise.Rough(height / 34, 1, 3, 6) + .5f * Noise.At(height / 9, 2, 7);
        return new Vector3(1, 1 + band * .22f, 1 + band * .34f) * (1 + band * .26f);
    }

    static Vector3 Colour(Ground ground)
    {
        if (ground.Height < 0 && ground.Z < 2600)
            return Terrain.Open;
        var light = Tone.Step(-.15f, .75f, ground.Light);
        var patches = Noise.Rough(ground.X / 60, ground.Z / 60, 4, 9);
        var flat = Vector3.Lerp(Plain, Scrub, Tone.Step(-.05f, .3f, patches) * .75f * Tone.Step(60, 10, ground.Height));
        flat *= 1 + Noise.Rough(ground.X / 4, ground.Z / 4, 3, 2) * .14f;
        // Rock replaces sand as Level falls from .96 to .75, so cliffs turn red while ledges keep
        // the plain's colour.
        var rock = Vector3.Lerp(flat, Rock, Tone.Step(.96f, .75f, ground.Level));
        // Shade is the same rock moved 68% towards Shadow, so the bands of grass and stone still
        // differ in the dark parts.
        return Air.Over(Vector3.Lerp(Vector3.Lerp(rock, Shadow, .68f), rock * 1.06f, light), ground.Z);
    }
}
