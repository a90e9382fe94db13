/*
 * Paints a desert evening from back to front. Paint draws the sky, stars, clouds and moon, then a
 * Stage with the dune terrain and five camels, and last the palms and corner grass, which stand at
 * fixed canvas positions in front of it. The terrain gets its shape from Height, which adds two
 * trains of Dune waves, and its tint from Colour. Stars come before the clouds so that the veils
 * lie over them.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>Sharp-crested dunes after sunset; a caravan goes home under a young moon.</summary>
sealed class DuskDunes : Scene
{
    static readonly View View = new(Eye: 46, Horizon: 1120, Zoom: 1500);
    static readonly Air Air = new("#D98A8C", 2600);
    static readonly Vector3 Sun = new(-.8f, .3f, .34f);

    static readonly Vector3[] Sand = [Tone.Of("#3B2A63"), Tone.Of("#7C3F72"), Tone.Of("#D2705C"), Tone.Of("#FFB26B"), Tone.Of("#FFDC9C")];

    public override string Accent => "#FFB05E";

    public override void Paint(Painting painting, IconPackage figures)
    {
        var canvas = painting.Canvas;
        Sky.Paint(canvas, 1120, "#171B4E", "#2F2F7C", "#5E448F", "#A9578C", "#EE8576", "#FFB976");
        Sky.Stars(canvas, 420, 800, 5);
        Sky.Shine(canvas, 330, 1090, 1000, "#FF9E62", .9f);
        var clouds = new Clouds("#5B3F86", "#C2648C", "#FFC08A", -.7f, -.5f);
        clouds.Veil(canvas, SKRect.Create(0, 660, 1600, 330), 95, 17, .85f, 7);
        clouds.Veil(canvas, SKRect.Create(0, 330, 1600, 260), 70, 4, .35f, 7);
        Crescent(canvas, 1110, 420, 62);

        var stage = new Stage(View, new Terrain(View, 24, 7000, Sun, Height, Colour), Air);
        var camel = figures.Load("camel");
        for (var place = 0; place < 5; place++)
        {
            var left = 900 + place * 84f;
            // The camels follow the skyline: Crest looks at this canvas column between distances
            // 100 and 420, and its answer gives both the depth and the row for the feet.
            var (distance, top) = stage.Crest(left, 100, 420);
            stage.Add(distance, _ => canvas.Silhouette(camel, left, top + 3, 74 - place * 2, "#43254F"));
        }
        stage.Paint(canvas, 24, 7000);

        var palm = new Foliage("#1A1238", "#3C2252", "#E58A62", "#2A1838", -.8f, .3f);
        canvas.Stand(1385, 2310, 1150, tree => Palm.Paint(tree, palm, new Random(3), -.02f, 2, .24f));
        canvas.Stand(1520, 2330, 860, tree => Palm.Paint(tree, palm, new Random(6), .04f, 2, .26f));
        canvas.Stand(240, 2350, 760, tree => Palm.Paint(tree, palm, new Random(8), -.06f, 2, .26f));
        canvas.Corners(260, (tuft, random) => Grass.Paint(tuft, palm, random, 50, 1.1f));
        painting.Finish();
    }

    static void Crescent(SKCanvas canvas, float x, float y, float radius)
    {
        using var whole = new SKPathBuilder();
        whole.AddCircle(x, y, radius);
        using var bite = new SKPathBuilder();
        // The cut-out circle sits up and to the right, so the lit edge faces the sunset glow at
        // the lower left. At its thickest the crescent measures about .61 of the radius, or 38
        // pixels for 62.
        bite.AddCircle(x + radius * .46f, y - radius * .26f, radius * .92f);
        using var disc = whole.Detach();
        using var shadow = bite.Detach();
        using var moon = disc.Op(shadow, SKPathOp.Difference);
        using var brush = Brush.Fill("#FFF3D6");
        canvas.DrawPath(moon, brush);
        Sky.Shine(canvas, x - radius * .3f, y + radius * .2f, radius * 4.5f, "#FFD9B0", .35f);
    }

    static float Height(float x, float z)
    {
        // Both wave trains share this bend, so their crests wind together. The last term of the
        // sum lowers the ground by 16 up to distance 60 and fades out by 260.
        var bend = Noise.Rough(x / 520, z / 520, 3, 3) * 330;
        return Dune(x * .55f + z * .5f + bend, 260, 27) + Dune(x * .9f - z * .28f + bend * .6f, 104, 8) + Noise.Rough(x / 260, z / 260, 2, 8) * 22 - 16 * Tone.Step(260, 60, z);
    }

    /// <summary>Slow rise, a crest that is only just rounded, steep fall.</summary>
    static float Dune(float place, float length, float height)
    {
        // Floor keeps part within 0 to 1 for negative places too: -.1 becomes .9. The crest lies
        // at .68, where fall is 0.
        var part = place / length - MathF.Floor(place / length);
        const float roundness = .035f;
        var fall = 1 - (part < .68f ? part / .68f : (1 - part) / .32f);
        // The root rounds off the kink that a plain 1 - fall would have at the crest. rise is
        // exactly 1 there and about .03 in the trough, so a dune of height 27 spans roughly .5 to
        // 27.
        var rise = 1 + roundness - MathF.Sqrt(fall * fall + roundness * roundness);
        return height * (rise * rise * .45f + rise * .55f);
    }

    static Vector3 Colour(Ground ground)
    {
        // Ripples weaken beyond distance 90; at 900 a tenth of their strength is left.
        var ripples = MathF.Sin(ground.Z * 2.2f + ground.X * .9f + Noise.Rough(ground.X / 9, ground.Z / 9, 2, 4) * 9) * .028f * MathF.Min(1, 90 / ground.Z);
        var grain = Noise.Rough(ground.X / 3, ground.Z / 3, 3, 6) * .05f;
        return Air.Over(Tone.Ramp(.16f + ground.Light * .86f + ripples + grain, Sand), ground.Z);
    }
}
