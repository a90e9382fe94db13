/*
 * Paints a farm landscape in evening light. Paint draws the sky, clouds and sun, then a Stage with
 * oaks, cypresses and two houses on the terrain, and lavender tufts in the near corners last. Row
 * is the shared rule for the planted field: Height raises the ground with it and Colour uses it to
 * choose between soil and blossom, so shape and tint stay aligned. Trees and houses ask Height for
 * their footing and follow when the land changes.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>Rows of lavender that run to a farmhouse among cypresses, in late golden light.</summary>
sealed class LavenderHills : Scene
{
    const float RowWidth = 2.6f;

    static readonly View View = new(Eye: 15, Horizon: 1090, Zoom: 1500);
    static readonly Air Air = new("#E8B9A6", 2300);
    static readonly Vector3 Sun = new(-.7f, .42f, .2f);

    static readonly Vector3[] Blossom = [Tone.Of("#35235F"), Tone.Of("#6A46A6"), Tone.Of("#9C74D6"), Tone.Of("#E6B8EE")];
    static readonly Vector3 Soil = Tone.Of("#6E4A56");
    static readonly Vector3 Wheat = Tone.Of("#EBC06A");
    static readonly Vector3 Wood = Tone.Of("#4E6B52");
    static readonly Vector3 HillShade = Tone.Of("#4C5A86");
    static readonly Vector3 HillLight = Tone.Of("#C7A98C");

    public override string Accent => "#B07BEA";

    public override void Paint(Painting painting, IconPackage figures)
    {
        var canvas = painting.Canvas;
        Sky.Paint(canvas, 1090, "#4A78C8", "#7FA6DE", "#BFC6E4", "#F4CDB8", "#FFD9A0");
        Sky.Shine(canvas, 300, 960, 1050, "#FFD493", .95f);
        var clouds = new Clouds("#8C86BE", "#F3BFB4", "#FFF0CE", -.6f, .1f);
        clouds.Veil(canvas, SKRect.Create(0, 130, 1600, 420), 120, 33, .7f);
        clouds.Heap(canvas, 1150, 640, 720, 14, .92f);
        clouds.Heap(canvas, 380, 470, 460, 25, .85f);
        clouds.Heap(canvas, 740, 830, 380, 2, .6f);
        Sky.Disc(canvas, 300, 960, 62, "#FFFDF0", "#FFF3CF");

        var stage = new Stage(View, new Terrain(View, 16, 7000, Sun, Height, Colour), Air);
        var oak = new Foliage("#2A3F4C", "#5C7350", "#E8C878", "#4A3836", -.7f, .5f);
        using var oaks = new Grove(8, 2, (tree, random) => new LeafTree(.95f, .16f).Paint(tree, oak, random));
        // Oaks start beyond 520, and the noise gathers them into woods with open land between.
        stage.Plant(oaks, 3600, 330, 2800, 11, 6, (x, z) => z > 520 ? Tone.Step(.06f, .22f, Noise.Rough(x / 160, z / 160, 3, 12)) : 0);
        var cypress = new Foliage("#1D3340", "#3C5B4C", "#D9B56E", "#4A3836", -.7f, .5f);
        foreach (var (x, z, height, seed) in new[] { (-32f, 268f, 19f, 1), (-24f, 274f, 22, 2), (-17f, 270f, 17, 3), (37f, 280f, 21, 4), (44f, 276f, 18, 5), (52f, 285f, 22, 6), (-95f, 330f, 20, 7), (-104f, 336f, 17, 8) })
            stage.Add(z, _ => canvas.Stand(View.Left(x, z), View.Top(Height(x, z), z), View.Zoom * height / z, tree => new LeafTree(.17f, .03f, 44, .42f).Paint(tree, cypress, new Random(seed))));
        var farm = new House("#FFE6B8", "#D8A982", "#C96F4E", "#5E4A5C", "#7A4A3E");
        // Here the size is already in pixels, so it must be changed by hand if the house moves
        // nearer or farther. The base sits .3 deep in the slope.
        stage.Add(279, _ => canvas.Stand(View.Left(8, 279), View.Top(Height(8, 279) - .3f, 279), 84, house => farm.Paint(house)));
        stage.Add(281, _ => canvas.Stand(View.Left(22, 281), View.Top(Height(22, 281) - .3f, 281), 62, house => farm.Paint(house, chimney: false)));
        stage.Paint(canvas, 16, 7000);

        var lavender = new Foliage("#3C2A5E", "#6C6A6C", "#D9B0E8", "#4A3836", -.7f, .5f);
        canvas.Corners(470, (tuft, random) => Lavender.Paint(tuft, lavender, random));
        painting.Finish(.16f);
    }

    static float Height(float x, float z)
    {
        // The ground dips by 7 up to z = 170, then climbs 15 by 330, which lifts the farm into
        // view. Rolling hills fade in from 350.
        var hill = -7 * Tone.Step(40, 170, z) + 15 * Tone.Step(170, 330, z) + Noise.Rough(x / 300, z / 300, 3, 5) * 60 * Tone.Step(350, 1200, z);
        // The distant range starts from 0 at 1800, so it joins the hills without a step.
        var far = z < 1800 ? 0 : Tone.Step(1800, 4500, z) * (Noise.Rough(x / 1300, z / 1300, 5, 21) + .42f) * 560;
        return hill + far + Row(x, z) * 1.1f;
    }

    /// <summary>1 on the crest of a row of bushes, 0 between them.</summary>
    static float Row(float x, float z)
    {
        if (z > 240)
            return 0;
        // part is 0 on a row's centre line and about 1 halfway to the next: without the noise, x =
        // 2.6 gives 0 and x = 3.25 gives .5. The noise makes the rows waver slightly.
        var part = MathF.Abs((x + Noise.At(x / 3, z / 3, 2) * .25f) / RowWidth - MathF.Round(x / RowWidth)) * 2;
        // Rows flatten out between 215 and 240, so the early return above leaves no ridge at its
        // border.
        return Tone.Step(.78f, .2f, part) * Tone.Step(240, 215, z);
    }

    static Vector3 Colour(Ground ground)
    {
        var light = Tone.Step(-.25f, .8f, ground.Light);
        // The same limit as in Row; at this distance its result has faded to 0 and bare soil is
        // left.
        if (ground.Z < 240)
        {
            var row = Row(ground.X, ground.Z);
            var speckle = Noise.Rough(ground.X / .28f, ground.Z / .5f, 2, 9) * MathF.Min(1, 60 / ground.Z);
            return Air.Over(Vector3.Lerp(Soil, Tone.Ramp(.2f + light * .6f + speckle * .55f, Blossom), row), ground.Z);
        }

        var field = Noise.At(ground.X / 190, ground.Z / 230, 31);
        // One noise value picks the crop: lavender below about -.2, wood in the middle, wheat
        // above about .12. The narrow Steps keep the field borders crisp.
        var plot = Vector3.Lerp(Vector3.Lerp(Wood, Wheat, Tone.Step(.1f, .14f, field)), Tone.Ramp(.5f, Blossom), Tone.Step(-.18f, -.22f, field));
        var tone = Vector3.Lerp(plot * .55f, plot * 1.08f, light);
        // Between 1500 and 2600 the fields give way to plain hill tones, and the haze goes over
        // the result.
        return Air.Over(Vector3.Lerp(tone, Vector3.Lerp(HillShade, HillLight, light), Tone.Step(1500, 2600, ground.Z)), ground.Z);
    }
}
