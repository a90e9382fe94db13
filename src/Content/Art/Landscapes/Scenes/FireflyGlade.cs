/*
 * Paints a moonlit glade around a pool. Paint draws the sky and moon, then fills a Stage with
 * trees, ferns, mushrooms and the water's mirror, and finally sets trunks, boughs and fireflies in
 * front. The pool ties three places together: Height sinks the ground below 0, Colour leaves that
 * ground open, and the mirror is placed at PoolEnd to fill it. The groves live until Paint
 * returns, since the stage needs them while it draws.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>A moonlit clearing with a pool, glowing mushrooms and fireflies.</summary>
sealed class FireflyGlade : Scene
{
    /// <summary>
    /// Lies just past the far shore: if the noise in Height drops to -1, the shore reaches 20 + 12
    /// * 1.41, or about 36.9. Colour and the mirror must use the same value.
    /// </summary>
    const float PoolEnd = 37;

    static readonly View View = new(Eye: 6, Horizon: 1150, Zoom: 1500);
    static readonly Air Air = new("#2A7C88", 95);
    static readonly Vector3 Moon = new(.15f, .8f, .4f);

    static readonly Vector3 MossShade = Tone.Of("#0C2E3A");
    static readonly Vector3 MossLight = Tone.Of("#4FA08A");

    public override string Accent => "#D8F26A";
    public override string Drift => "Fireflies";

    public override void Paint(Painting painting, IconPackage figures)
    {
        var canvas = painting.Canvas;
        Sky.Paint(canvas, 1200, "#07203E", "#0E4058", "#1C6C7C", "#4CA8A4", "#A4E0C8");
        Sky.Stars(canvas, 260, 700, 41);
        Sky.Shine(canvas, 840, 620, 1000, "#CFF6DC", .95f);
        Sky.Disc(canvas, 840, 560, 96, "#FFFFF4", "#E4F8E4");

        var stage = new Stage(View, new Terrain(View, 4.5f, 400, Moon, Height, Colour), Air);
        var leaves = new Foliage("#072A38", "#17565C", "#8FE0B4", "#0A2030", .15f, .85f);
        using var trees = new Grove(10, 7, (tree, random) => new LeafTree(.9f, .22f, 34, .17f, .03f).Paint(tree, leaves, random, 3));
        // The last argument gives 0 in a lane around the middle, which keeps the view to the moon
        // clear; at z = 100 the lane reaches 18 to either side.
        stage.Plant(trees, 420, 52, 330, 26, 4, (x, z) => MathF.Abs(x) > 12 + z * .06f ? .8f : 0);
        using var ferns = new Grove(10, 27, (tuft, random) => Grass.Paint(tuft, leaves, random, 34, 1.2f));
        // Ferns stay out of the pool and off its wet rim, and the noise thickens them in patches
        // from .3 up to 1.
        stage.Plant(ferns, 2600, 5.5f, 80, .9f, 12, (x, z) => Height(x, z) > .1f ? .3f + Tone.Step(-.1f, .3f, Noise.Rough(x / 5, z / 5, 2, 7)) * .7f : 0);
        var random = new Random(8);
        for (var z = 44f; z > 7.5f; z *= .93f)
        {
            // distance copies z because the loop has a single z that goes on changing, while the
            // callback needs the value of this round. The random numbers are drawn before the
            // height test, so a rejected mushroom does not shift the ones after it.
            var (x, distance, height, seed) = ((random.Next(2) * 2 - 1) * (3.4f + z * random.Between(.12f, .34f)), z, random.Between(.5f, 1.2f), random.Next());
            if (Height(x, z) > .12f)
                stage.Add(distance, _ => Mushroom(canvas, View.Left(x, distance), View.Top(Height(x, distance) - .04f, distance), View.Zoom * height / distance, new Random(seed)));
        }
        // The mirror reflects what is already on the canvas, so it belongs behind the near ground
        // and in front of the far trees.
        stage.Add(PoolEnd, _ => painting.Mirror(View.Top(0, PoolEnd), "#0C3A4C", .85f, .35f));
        stage.Paint(canvas, 4.5f, 400);

        foreach (var (x, half, lean, seed) in new[] { (40f, 105f, 50f, 1), (1545f, 125f, -70f, 2), (330f, 44f, -20f, 3), (1290f, 52f, 26f, 4) })
            Trunk(canvas, x, half, lean, new Random(seed));
        foreach (var (x, y, side, size, seed) in new[]
        {
            (-60f, 40f, .9f, 780f, 1), (-70, 330, .85f, 560, 2), (260, -80, .4f, 560, 3), (1660, 20, -.9f, 800, 4), (1680, 330, -.85f, 580, 5), (1330, -90, -.4f, 560, 6), (800, -140, .1f, 420, 7),
        })
            canvas.Stand(x, y, size, bough => Bough.Paint(bough, leaves, new Random(seed), new(side, -.15f), .42f, 18, .07f));
        Fireflies(canvas);
        painting.Finish(.3f);
    }

    static float Height(float x, float z)
    {
        // pool is a distorted elliptical distance, 0 at z = 20 and 1 on an ellipse that is 12 deep
        // and 4.8 wide to either side there. The ground starts to sink at 1.15 and is lowest from
        // .75 inwards, about .75 - 2.2 = -1.45 before noise.
        var pool = MathF.Sqrt(MathF.Pow(x / (3.2f + z * .08f), 2) + MathF.Pow((z - 20) / 12, 2)) + Noise.Rough(x / 3, z / 3, 3, 6) * .26f;
        return Noise.Rough(x / 14, z / 14, 3, 4) * 1.1f + .75f - 2.2f * Tone.Step(1.15f, .75f, pool);
    }

    static Vector3 Colour(Ground ground)
    {
        // Hollows beyond PoolEnd are painted as moss, because no mirror fills them.
        if (ground.Height < 0 && ground.Z < PoolEnd)
            return Terrain.Open;
        var moss = Noise.Rough(ground.X / .3f, ground.Z / .4f, 4, 5) * MathF.Min(1, 20 / ground.Z);
        var shadows = Noise.Rough(ground.X / 3, ground.Z / 8, 3, 9);
        // Vector3.Lerp does not limit its factor, so without the clamp strong noise would push the
        // colour past both tones.
        return Air.Over(Vector3.Lerp(MossShade, MossLight, Math.Clamp(.36f + moss * .5f + shadows * .8f + (ground.Light - .8f), 0, 1)), ground.Z);
    }

    static void Trunk(SKCanvas canvas, float x, float half, float lean, Random random)
    {
        using var bark = Brush.Along(new(x - half, 0), new(x + half, 0), "#04141F", "#0E3340", "#1E5A60", "#0A2834");
        canvas.Shape(bark, FormattableString.Invariant(
            $"M{x - half * 2.1f} 2400 Q{x - half} 2150 {x - half * .9f} 1800 L{x + lean - half * .6f} -40 L{x + lean + half * .6f} -40 L{x + half * .9f} 1800 Q{x + half} 2150 {x + half * 2.1f} 2400 Z"));
        using var furrow = Brush.Line("#70031018", half * .05f);
        for (var line = 0; line < 70; line++)
        {
            var (side, top) = (random.Spread(.75f) * half, random.Between(0, 2200));
            // Furrows follow the leaning axis, which is at x + lean in row 0 and at x in row 1900.
            var middle = x + lean * (1 - top / 1900);
            canvas.DrawLine(middle + side, top, middle + side - lean * .05f + random.Spread(5), top + random.Between(40, 170), furrow);
        }
    }

    static void Mushroom(SKCanvas canvas, float x, float foot, float height, Random random)
    {
        // The glow is drawn first so that it lies behind the stalks.
        Sky.Shine(canvas, x, foot - height * .6f, height * 1.9f, "#7CF0D8", .5f);
        canvas.Stand(x, foot, height, mushroom =>
        {
            for (var count = 0; count < 3; count++)
            {
                // These are fractions of the given height, with the ground at 0 and up being
                // negative.
                var (side, tall, cap) = (random.Spread(.34f), random.Between(.5f, 1), random.Between(.16f, .26f));
                using var stalk = Brush.Down(-tall, 0, "#E9FFF4", "#5CB4A8");
                mushroom.Shape(stalk, FormattableString.Invariant($"M{side - .035f} 0 Q{side - .02f} {-tall * .5f} {side - .03f} {-tall} H{side + .03f} Q{side + .02f} {-tall * .5f} {side + .04f} 0 Z"));
                // The hat reaches .03 below the stalk's top and is drawn after it, which hides the
                // joint.
                using var hat = Brush.Down(-tall - cap, -tall + .03f, "#F4FFE4", "#7CF0D0", "#2F9CA4");
                mushroom.Shape(hat, FormattableString.Invariant($"M{side - cap} {-tall + .03f} Q{side - cap} {-tall - cap * 1.1f} {side} {-tall - cap * 1.1f} Q{side + cap} {-tall - cap * 1.1f} {side + cap} {-tall + .03f} Q{side} {-tall - .04f} {side - cap} {-tall + .03f} Z"));
            }
        });
    }

    static void Fireflies(SKCanvas canvas)
    {
        var random = new Random(23);
        for (var fly = 0; fly < 70; fly++)
        {
            var (x, y, size) = (random.Between(40, 1560), random.Between(760, 2280), random.Between(2, 5.5f));
            // The halo is 11 times the size, so the largest fly glows over a radius of about 60
            // pixels around a core of less than 4.
            Sky.Shine(canvas, x, y, size * 11, "#D8F26A", random.Between(.3f, .9f));
            using var core = Brush.Fill("#FFFFE0");
            canvas.DrawCircle(x, y, size * .7f, core);
        }
    }
}
