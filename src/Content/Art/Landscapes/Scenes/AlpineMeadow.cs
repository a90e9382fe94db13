/*
 * Composes a mountain view in layers: sky and clouds first, then a stage of terrain, trees, houses
 * and animals, and last the tufts in the corners. Height is the common ground for the scene: the
 * terrain takes it as a delegate, and the planting rules and placed objects call it too, so a
 * change there moves them together. Colour shades the same ground by light, height and steepness.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>A flowering alp with a chalet and its cows, below bright glaciers.</summary>
sealed class AlpineMeadow : Scene
{
    static readonly View View = new(Eye: 22, Horizon: 1230, Zoom: 1500);
    static readonly Air Air = new("#B4D4EE", 5200);
    static readonly Vector3 Sun = new(.62f, .62f, -.1f);

    static readonly Vector3 GrassShade = Tone.Of("#2E7A4A");
    static readonly Vector3 GrassLight = Tone.Of("#B4DC5E");
    static readonly Vector3 RockShade = Tone.Of("#46608F");
    static readonly Vector3 RockLight = Tone.Of("#D2CCC8");
    static readonly Vector3 SnowShade = Tone.Of("#9DBCE8");
    static readonly Vector3 SnowLight = Tone.Of("#FFFFFF");

    public override string Accent => "#FFC53D";
    public override string Drift => "Petals";

    public override void Paint(Painting painting, IconPackage figures)
    {
        var canvas = painting.Canvas;
        Sky.Paint(canvas, 1230, "#1F6FD0", "#4296E6", "#82C2F4", "#C2E4F8", "#E8F4F4");
        Sky.Shine(canvas, 1420, 160, 1000, "#FFF3CC", .65f);
        var clouds = new Clouds("#9DBBE2", "#F2F7FD", "#FFFFFF", .6f, .6f);
        clouds.Heap(canvas, 310, 380, 620, 151, .96f);
        clouds.Heap(canvas, 1230, 540, 560, 152, .92f);
        clouds.Veil(canvas, SKRect.Create(0, 40, 1600, 300), 110, 153, .5f);

        var stage = new Stage(View, new Terrain(View, 20, 9000, Sun, Height, Colour), Air);
        var spruce = new Foliage("#164A4A", "#37806A", "#CFE08A", "#4A382E", .6f, .7f);
        using var forest = new Grove(12, 2, (tree, random) => Spruce.Paint(tree, spruce, random));
        // Nearer than 270, trees stay out of a wedge around the line of sight: at z 190 they need
        // an x beyond 76, at 235 beyond 94. That leaves both houses in the open.
        stage.Plant(forest, 9000, 150, 2600, 20, 7, (x, z) => Height(x, z) < 330 && (z > 270 || MathF.Abs(x) > z * .4f) ? Tone.Step(.04f, .2f, Noise.Rough(x / 170, z / 170, 3, 14) + Tone.Step(500, 1200, z) * .12f) : 0);
        var chalet = new House("#C98A54", "#8E5836", "#6A4A44", "#FFE9A8", "#4A2E28");
        // Sinking the foot by .4 hides the gap that sloping ground would leave under the house.
        stage.Add(190, _ => canvas.Stand(View.Left(26, 190), View.Top(Height(26, 190) - .4f, 190), 112, house => chalet.Paint(house)));
        stage.Add(235, _ => canvas.Stand(View.Left(-38, 235), View.Top(Height(-38, 235) - .4f, 235), 64, house => chalet.Paint(house, chimney: false)));
        foreach (var (icon, x, z, height) in new[] { ("cow", 10f, 96f, 3.6f), ("cow", -4, 118, 3.6f), ("cow", -17, 102, 3.6f), ("goat", 20, 92, 2.6f) })
        {
            var animal = figures.Load(icon);
            // Size follows from distance: 3.6 units at z 96 come to 1500 * 3.6 / 96, about 56 on
            // the sheet.
            stage.Add(z, _ => canvas.Stand(View.Left(x, z), View.Top(Height(x, z), z), View.Zoom * height / z, cow =>
            {
                cow.Scale(1 / IconBox.Size);
                // Puts the icon's point (50, 92) on the ground spot. It follows the scaling, so
                // the shift is in icon units.
                cow.Translate(-50, -92);
                animal(cow);
            }));
        }
        var meadow = new Foliage("#3C8A4C", "#8CC456", "#EAF58C", "#4A382E", .6f, .7f);
        using var tufts = new Grove(16, 50, (tuft, random) => Grass.Paint(tuft, meadow, random, 26, .9f, random.Next(4) switch { 0 => ["#FFFFFF", "#FFE14A"], 1 => ["#F26AA8"], 2 => ["#7A7CF0", "#FFFFFF"], _ => [] }));
        stage.Plant(tufts, 9000, 20, 160, 1.1f, 5, (x, z) => .35f + Tone.Step(-.2f, .3f, Noise.Rough(x / 14, z / 14, 3, 3)) * .65f);
        stage.Paint(canvas, 20, 9000);

        canvas.Corners(470, (tuft, random) => Grass.Paint(tuft, meadow, random, 64, 1, "#FFFFFF", "#F26AA8", "#FFD43A", "#7A7CF0"));
        painting.Finish(.12f);
    }

    static float Height(float x, float z)
    {
        var alp = Noise.Rough(x / 90, z / 90, 3, 4) * 9 + Tone.Step(160, 900, z) * (Noise.Rough(x / 380, z / 380, 4, 5) + .25f) * 150;
        // With noise within 1 either way, the nearest peak starts beyond 1700, so returning here
        // saves work and leaves no step in the ground.
        if (z < 1300)
            return alp;
        var horn = Peak(x, z, 230, 4300, 1800, 1350, 1);
        var shoulder = MathF.Max(Peak(x, z, -1250, 4700, 1500, 1500, 2), MathF.Max(Peak(x, z, 1800, 5000, 1650, 1500, 3), Peak(x, z, -350, 5600, 1350, 1300, 4)));
        // The higher peak wins where two overlap; adding them would pile up a false summit.
        var peaks = MathF.Max(horn, shoulder);
        return alp + peaks * (.6f + .55f * Noise.Ridged(x / 760, z / 760, 6, 17));
    }

    /// <summary>A pyramid with hollow faces.</summary>
    static float Peak(float x, float z, float middleX, float middleZ, float height, float radius, int seed)
    {
        var (dx, dz) = ((x - middleX) / radius, (z - middleZ) / radius);
        // The larger of two slanted distances gives a four-sided outline, which the noise then
        // frays.
        var far = MathF.Max(MathF.Abs(dx * .8f + dz * .5f), MathF.Abs(dx * .6f - dz * .7f)) + Noise.Rough(x / 400, z / 400, 3, seed) * .16f;
        var part = MathF.Max(0, 1 - far);
        // Halfway down, part is .5 and the height .5 * .81, about .4 of the full one rather than
        // .5, which hollows the faces.
        return height * part * (.62f + .38f * part);
    }

    static Vector3 Colour(Ground ground)
    {
        var patches = Noise.Rough(ground.X / 90, ground.Z / 90, 4, 3);
        var light = Tone.Step(-.1f, .9f, ground.Light + Noise.Rough(ground.X / 12, ground.Z / 12, 3, 5) * .12f);
        var grass = Vector3.Lerp(GrassShade, GrassLight, light);
        var tone = Vector3.Lerp(grass, Vector3.Lerp(RockShade, RockLight, light), Tone.Step(280, 460, ground.Height + patches * 160));
        // Snow needs height and fairly level ground at once, so steep faces stay bare rock even
        // high up.
        var snow = Tone.Step(480, 680, ground.Height + patches * 260) * Tone.Step(.2f, .42f, ground.Level + patches * .14f);
        return Air.Over(Vector3.Lerp(tone, Vector3.Lerp(SnowShade, SnowLight, light), snow), ground.Z);
    }
}
