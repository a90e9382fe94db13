/*
 * Paints an undersea picture in layers on the canvas that the painting holds. Paint lays down the
 * water gradient, brightens its upper rows, then gives a Stage its coral and animals, each with a
 * distance, and lets it draw them with the sea floor. Height and Colour go to the Terrain as
 * callbacks, and Paint also asks Height where a coral's foot belongs. Beams and Bubbles are drawn
 * over the finished stage, so nothing on it hides them. Fixed seeds keep the layout the same from
 * run to run.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>Under water: sunbeams fall on white sand between gardens of coral.</summary>
sealed class CoralReef : Scene
{
    static readonly View View = new(Eye: 5, Horizon: 1050, Zoom: 1500);
    static readonly Air Air = new("#1E9CC9", 42);
    static readonly Vector3 Sun = new(.1f, .9f, .1f);

    static readonly Vector3 SandShade = Tone.Of("#4E9AA8");
    static readonly Vector3 SandLight = Tone.Of("#F3F0C4");
    static readonly Vector3 Rock = Tone.Of("#4C6E90");

    static readonly Foliage[] Colours =
    [
        new("#9C2B5C", "#F0567C", "#FFC2B8", "#000000", .1f, .9f),
        new("#B4481E", "#FF8E3C", "#FFE39A", "#000000", .1f, .9f),
        new("#5A2C9C", "#A566E8", "#EBC9FF", "#000000", .1f, .9f),
        new("#A87A14", "#F5C93C", "#FFF6B0", "#000000", .1f, .9f),
        new("#12706C", "#36C4A0", "#C9FFD2", "#000000", .1f, .9f),
    ];

    /// <summary>
    /// Fingers stands here twice, so an even draw picks it 2 times in 6 and each other kind once in
    /// 6.
    /// </summary>
    static readonly Action<SKCanvas, Foliage, Random>[] Kinds = [Coral.Fingers, Coral.Dome, Coral.Fan, Coral.Tubes, Coral.Fingers, Coral.Weed];

    public override string Accent => "#FF8E6A";

    public override void Paint(Painting painting, IconPackage figures)
    {
        var canvas = painting.Canvas;
        Sky.Paint(canvas, 1150, "#A8F4EC", "#52D6E2", "#1FB0D8", "#128CC4", "#1E9CC9");
        // Bright threads appear where the noise passes through zero: the Step gives 1 at ripple 0
        // and 0 from .12 on. near falls from 1 at row 0 to 0 at row 560, so the light dies out
        // without an edge. Ending at 560 also keeps 700 - y above zero in the division.
        painting.Rework(0, 560, (x, y, colour) =>
        {
            var near = 1 - y / 560f;
            var ripple = MathF.Abs(Noise.Rough((x - 800) / (60 + 260 * near), 900 / (700f - y) * 2.6f, 4, 3));
            return colour + new Vector4(.5f, .5f, .45f, 0) * Tone.Step(.12f, 0, ripple) * near * near;
        });

        var stage = new Stage(View, new Terrain(View, 4, 170, Sun, Height, Colour), Air);
        var random = new Random(12);
        // A fixed ratio sets the rows closer together towards the viewer: 78 steps from 90 down to
        // 5.6, with one coral on either side.
        for (var z = 90f; z > 5.6f; z *= .965f)
        {
            for (var side = -1; side <= 1; side += 2)
            {
                // The minimum offset keeps the middle free: at z = 10 a coral stands 2.7 to 5.6
                // from the centre line.
                var (distance, x) = (z * random.Between(.97f, 1.03f), side * (1.2f + z * random.Between(.15f, .44f)));
                // The seed is drawn here, not in the callback, so a coral's shape does not depend
                // on when it is drawn.
                var (kind, colour, height, seed) = (Kinds[random.Next(Kinds.Length)], Colours[random.Next(Colours.Length)], random.Between(.7f, 1.6f) + z * .012f, random.Next());
                if (kind == Coral.Dome)
                    height *= .5f;
                // Dividing by the distance gives perspective: height 1 at distance 10 becomes 150
                // pixels. The foot sinks .16 into the sand.
                stage.Add(distance, _ => canvas.Stand(View.Left(x, distance), View.Top(Height(x, distance) - .16f, distance), View.Zoom * height / distance, Air, distance,
                    coral =>
                    {
                        using var shadow = Brush.Fill("#70104058").Blurred(.05f);
                        coral.DrawOval(.06f, 0, kind == Coral.Dome ? 1 : .36f, .07f, shadow);
                        kind(coral, colour, new Random(seed));
                    }));
            }
        }
        // Position and size are canvas pixels here, not ground units, so the distance does not
        // scale an animal.
        foreach (var (icon, x, y, size, distance, turned) in new[]
        {
            ("tropical-fish", 380f, 850f, 104f, 9f, true), ("tropical-fish", 500, 950, 78, 12, true), ("tropical-fish", 300, 990, 64, 14, true),
            ("fish", 1190, 740, 100, 9, false), ("fish", 1310, 830, 76, 12, false), ("fish", 1100, 850, 62, 14, false), ("turtle", 1130, 470, 200, 8, false),
            ("blowfish", 230, 1380, 110, 6.5f, true), ("octopus", 1400, 1500, 130, 6.5f, false),
        })
        {
            var figure = figures.Load(icon);
            stage.Add(distance, _ => canvas.Stand(x, y, size, Air, distance, fish =>
            {
                // Skia applies the later call to the points first: the icon's bottom centre moves
                // to the origin, then the icon shrinks to unit size. A negative x factor mirrors
                // it.
                fish.Scale((turned ? -1 : 1) / IconBox.Size, 1 / IconBox.Size);
                fish.Translate(-IconBox.Size / 2, -IconBox.Size);
                figure(fish);
            }));
        }
        stage.Paint(canvas, 4, 170);

        Beams(canvas);
        Bubbles(canvas);
        painting.Finish(.2f);
    }

    static float Height(float x, float z)
    {
        // side is 0 on the winding sand lane, whose half width is 3.9 at z = 10, and grows
        // outwards from its edge. The banks climb .22 per unit and level off at 3, while ridges
        // fade in between side 3 and 12.
        var side = MathF.Max(0, MathF.Abs(x + MathF.Sin(z / 9) * 2) - 3 - z * .09f);
        return Noise.Rough(x / 7, z / 7, 3, 4) * .8f + MathF.Min(side * .22f, 3) + Tone.Step(3, 12, side) * Noise.Ridged(x / 16, z / 16, 4, 8) * 6;
    }

    static Vector3 Colour(Ground ground)
    {
        var ripples = MathF.Sin(ground.Z * 7 + Noise.Rough(ground.X / 2, ground.Z / 2, 3, 6) * 8) * .07f * MathF.Min(1, 9 / ground.Z);
        // net gets close to 0 just where both noise fields do, which leaves a broken web of light.
        var net = MathF.Abs(Noise.Rough(ground.X / 1.7f, ground.Z / 1.7f, 2, 15)) + MathF.Abs(Noise.Rough(ground.X / 1.4f, ground.Z / 1.4f, 2, 25));
        var caustic = Tone.Step(.22f, .04f, net) * .34f * MathF.Min(1, 24 / ground.Z);
        var sand = Vector3.Lerp(SandShade, SandLight, ground.Light * .62f + ripples + caustic);
        return Air.Over(Vector3.Lerp(sand, Rock * (.7f + ground.Light * .6f), Tone.Step(1.8f, 3.4f, ground.Height)), ground.Z);
    }

    static void Beams(SKCanvas canvas)
    {
        var random = new Random(4);
        for (var beam = 0; beam < 12; beam++)
        {
            var (x, width) = (random.Between(100, 1500), random.Between(30, 110));
            // Beams spread from the middle with a lean to the right: x = 100 drifts by -230, x =
            // 1500 by 470.
            var drift = (x - 800) * .5f + 120;
            using var path = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{x - width * .4f} -40 L{x + width * .4f} -40 L{x + drift + width * 1.5f} 1900 L{x + drift - width * 1.5f} 1900 Z"));
            // The gradient is fully transparent at 1800, above the path's foot at 1900, so no
            // lower edge shows.
            using var light = Brush.Down(0, 1800, "#60EFFFF4", "#38D8FFF4", "#00D8FFF4").Blurred(24);
            light.BlendMode = SKBlendMode.Screen;
            canvas.DrawPath(path, light);
        }
    }

    static void Bubbles(SKCanvas canvas)
    {
        var random = new Random(17);
        for (var bubble = 0; bubble < 46; bubble++)
        {
            var column = bubble % 3 == 0 ? 190 : bubble % 3 == 1 ? 1420 : 1010;
            // Cubing the random number favours small bubbles: .5 gives a size of about 4.9, while
            // the limit is 18.
            var (x, y, size) = (column + random.Spread(70), random.Between(300, 2000), 3 + 15 * MathF.Pow(random.NextSingle(), 3));
            using var body = Brush.Glow(x, y, size, "#08FFFFFF", "#18FFFFFF", "#80FFFFFF");
            canvas.DrawCircle(x, y, size, body);
            using var gleam = Brush.Fill("#D8FFFFFF");
            canvas.DrawCircle(x - size * .35f, y - size * .4f, size * .18f, gleam);
        }
    }
}
