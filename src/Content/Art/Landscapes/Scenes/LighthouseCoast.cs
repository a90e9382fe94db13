/*
 * Paints an evening coast with a lighthouse. Paint draws the sky, then a Stage with the terrain,
 * grass, lighthouse and a sailboat, and adds the light beam and corner flowers on top. Land is the
 * base for the rest: the terrain uses it cut off at sea level, planting uses it to find the
 * clifftop, and Colour uses its sign to tell land from water. The lighthouse takes its place from
 * the terrain's crest, and the beam starts from that same point.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>A lighthouse on a grassy cliff sweeps its beam over the evening sea.</summary>
sealed class LighthouseCoast : Scene
{
    const float LighthouseLeft = 1165;
    const float LighthouseHeight = 620;

    static readonly View View = new(Eye: 26, Horizon: 1080, Zoom: 1500);
    static readonly Air Air = new("#A884B4", 3200);
    static readonly Vector3 Sun = new(-.75f, .34f, .3f);

    static readonly Vector3[] Sea = [Tone.Of("#1C2F66"), Tone.Of("#3A559A"), Tone.Of("#8A78B8"), Tone.Of("#FFB79A")];
    static readonly Vector3 Foam = Tone.Of("#EAD9EC");
    static readonly Vector3 RockShade = Tone.Of("#2C2650");
    static readonly Vector3 RockLight = Tone.Of("#D98F86");
    static readonly Vector3 GrassShade = Tone.Of("#1F3F52");
    static readonly Vector3 GrassLight = Tone.Of("#9FA062");

    public override string Accent => "#FFC46A";

    public override void Paint(Painting painting, IconPackage figures)
    {
        var canvas = painting.Canvas;
        Sky.Paint(canvas, 1080, "#1D2460", "#40408E", "#7A5AA4", "#C9749E", "#F79A86", "#FFC896");
        Sky.Stars(canvas, 260, 620, 31);
        Sky.Shine(canvas, 360, 1060, 1100, "#FFB07C", .95f);
        var clouds = new Clouds("#5A4A90", "#C878A0", "#FFC9A0", -.7f, -.4f);
        clouds.Veil(canvas, SKRect.Create(0, 640, 1600, 360), 110, 171, .9f, 6);
        clouds.Heap(canvas, 330, 560, 680, 172, .85f);
        clouds.Veil(canvas, SKRect.Create(0, 130, 1600, 360), 120, 173, .5f);
        Sky.Disc(canvas, 360, 1050, 74, "#FFF3D4", "#FFCF9A");
        Birds.Paint(canvas, 560, 760, 170, 6, "#3A2F66", 8);

        // Cutting off at 0 makes the sea flat. The depth is lost that way, so Colour calls Land
        // again to find shallow water.
        var stage = new Stage(View, new Terrain(View, 18, 7000, Sun, (x, z) => MathF.Max(Land(x, z), 0), Colour), Air);
        var tuft = new Foliage("#1E3A50", "#5C7458", "#F2B97A", "#2C2240", -.75f, .5f);
        using var tufts = new Grove(12, 4, (grass, random) => Grass.Paint(grass, tuft, random, 30, .9f, random.Next(3) == 0 ? ["#F2A0C4", "#FFE0B0"] : []));
        // Land above 9 means the top of the cliff, which keeps grass off the rocks and the steep
        // edge.
        stage.Plant(tufts, 9000, 18, 170, 1.3f, 5, (x, z) => Land(x, z) > 9 ? .7f : 0);
        var (cliff, top) = stage.Crest(LighthouseLeft, 60, 200);
        // The tower stands 4 pixels below the crest line so that its base meets the ground.
        stage.Add(cliff, _ => canvas.Stand(LighthouseLeft, top + 4, LighthouseHeight, Lighthouse.Paint));
        stage.Add(420, _ => canvas.Stand(View.Left(-62, 420), View.Top(0, 420), 74, boat => Sailboat.Paint(boat, "#4A2C50", "#FFE3CC", "#C79AB0")));
        stage.Paint(canvas, 18, 7000);

        // The lamp sits at .86 of the tower's height, about 533 pixels above the crest.
        Beam(canvas, LighthouseLeft, top - LighthouseHeight * .86f);
        canvas.Corners(430, (grass, random) => Grass.Paint(grass, tuft, random, 64, 1, "#F58AB4", "#FFE0B0", "#C9A0F0"));
        painting.Finish();
    }

    static void Beam(SKCanvas canvas, float x, float y)
    {
        Sky.Shine(canvas, x, y, 260, "#FFE9A8", .9f);
        // The angles differ by 180 degrees, so the two beams form one line through the lamp,
        // dipping slightly to the left.
        foreach (var (angle, reach) in new[] { (172f, 1300f), (-8f, 700f) })
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(angle);
            using var light = Brush.Along(new(0, 0), new(reach, 0), "#B0FFF0B8", "#48FFE9A8", "#00FFE9A8").Blurred(9);
            light.BlendMode = SKBlendMode.Screen;
            // Half the beam's width grows from 7 at the lamp to 8.5 % of its reach, about 110
            // pixels for 1300.
            canvas.Shape(light, FormattableString.Invariant($"M0 -7 L{reach} {-reach * .085f} L{reach} {reach * .085f} L0 7 Z"));
            canvas.Restore();
        }
    }

    /// <summary>The headland to the right with its steep edge, and rocks in the surf.</summary>
    static float Land(float x, float z)
    {
        // At this border both formulas lie under water, at -2 here and -1.2 below, so the change
        // makes no step in the surface.
        if (z > 1500)
            return Tone.Step(1500, 3600, z) * (Noise.Rough(x / 900, z / 900, 5, 9) + .1f) * Tone.Step(-200, 1400, x) * 420 - 2;
        // coast is positive on land and grows inland from the shore. Without noise, the shore at z
        // = 75 lies at x = -5.5; closer than 60 the headland widens to the left, and beyond 90 it
        // draws back to the right.
        var coast = x + 13 - z * .1f - Noise.Rough(x / 30, z / 30, 4, 5) * 16 - 40 * Tone.Step(90, 240, z) + 24 * Tone.Step(60, 18, z);
        var cliff = Tone.Step(0, 9, coast) * (12 + Noise.Rough(x / 40, z / 40, 3, 6) * 5) * Tone.Step(260, 170, z);
        // Rocks stand on the seaward side, fading in between 26 and 4 before the shore, and reach
        // at most 6 - 1.2 = 4.8 above the water.
        var rocks = Tone.Step(.28f, .5f, Noise.Rough(x / 9, z / 9, 4, 15)) * 6 * Tone.Step(-26, -4, coast) * Tone.Step(230, 160, z);
        return MathF.Max(cliff, rocks) - 1.2f;
    }

    static Vector3 Colour(Ground ground)
    {
        var light = Tone.Step(-.2f, .8f, ground.Light);
        var land = Land(ground.X, ground.Z);
        if (land > 0)
        {
            var grass = Vector3.Lerp(GrassShade, GrassLight, light * (.8f + Noise.Rough(ground.X / 6, ground.Z / 6, 3, 2) * .5f));
            // Grass needs ground that is both fairly level and higher than 7 to 10; the rest of
            // the land stays rock.
            return Air.Over(Vector3.Lerp(Vector3.Lerp(RockShade, RockLight, light), grass, Tone.Step(.72f, .9f, ground.Level) * Tone.Step(7, 10, land)), ground.Z);
        }

        var swell = Noise.Rough(ground.X / 14, ground.Z / 6, 4, 6) * MathF.Min(1, 240 / ground.Z);
        // A bell curve around column 360, where the sun stands, lays its reflection on the water.
        // Its width term is 250 at distance 220 and narrows to 160 at 2200.
        var glitter = MathF.Exp(-MathF.Pow((View.Left(ground.X, ground.Z) - 360) / (150 + 22000 / ground.Z), 2));
        var water = Tone.Ramp(.18f + swell * .34f + MathF.Min(ground.Z / 4200, .34f) + glitter * (.26f + swell * .9f), Sea);
        // Foam thickens as the sea bed rises from -1.2 towards the surface, with noise to break up
        // its edge.
        var surf = Tone.Step(-1.2f, -.25f, land + Noise.Rough(ground.X / 4, ground.Z / 4, 3, 8) * .8f);
        // Water gets haze for half its distance, so its colours stay clearer than those of land
        // equally far away.
        return Air.Over(Vector3.Lerp(water, Foam, surf * .85f), ground.Z * .5f);
    }
}
