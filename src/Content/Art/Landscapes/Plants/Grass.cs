/*
 * Draws a tuft blade by blade and then its flowers in front, each through Bloom. Blades grow
 * shorter and lean further out away from the middle, which rounds the tuft. Lavender uses it
 * without flowers for its leaves.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>A tuft of grass, one unit tall, growing from the origin; flowers stand in it when they have a colour.</summary>
static class Grass
{
    public static void Paint(SKCanvas canvas, Foliage foliage, Random random, int blades = 46, float width = .7f, params string[] flowers)
    {
        for (var blade = 0; blade < blades; blade++)
        {
            var root = random.Spread(width * .4f);
            // width must not be 0, as it divides here. At the default .7, a root .28 from the
            // middle gives at most .45 + .55 * .6 = .78, one in the middle up to 1.
            var height = .45f + .55f * random.NextSingle() * (1 - MathF.Abs(root) / width);
            var bend = root * .8f + random.Spread(.22f);
            using var path = new SKPathBuilder();
            var half = .008f + .009f * random.NextSingle();
            path.MoveTo(root - half, .02f);
            path.QuadTo(root - half, -height * .6f, root + bend, -height);
            path.QuadTo(root + half * 1.5f, -height * .55f, root + half, .02f);
            using var shape = path.Detach();
            using var brush = Brush.Along(new(0, 0), new(0, -height), foliage.Facing(default, -.45f), foliage.Facing(new(MathF.Sign(bend) * .5f, .5f), random.Spread(.25f)));
            canvas.DrawPath(shape, brush);
        }
        // Three blooms of each colour, taken in turn: two colours give six flowers. Without
        // colours the loop does not run, so the remainder is not taken by 0.
        for (var flower = 0; flower < flowers.Length * 3; flower++)
            Bloom(canvas, foliage, random, random.Spread(width * .42f), random.Between(.55f, .98f), flowers[flower % flowers.Length]);
    }

    static void Bloom(SKCanvas canvas, Foliage foliage, Random random, float x, float height, string colour)
    {
        using var stalk = Brush.Line(foliage.Facing(default, 0), .008f);
        canvas.DrawLine(x * .8f, 0, x, -height, stalk);
        var tone = Tone.Of(colour);
        var size = random.Between(.028f, .042f);
        for (var petal = 0; petal < 6; petal++)
        {
            var (sin, cos) = MathF.SinCos(petal * MathF.Tau / 6);
            // The sine is above 0 for upper petals, which get up to 98% of the tone and .07 on
            // top; the lower ones go down to 66%.
            using var brush = Brush.Fill((tone * (.82f + .18f * sin) + new System.Numerics.Vector3(.08f * MathF.Max(sin, 0))).Ink());
            canvas.DrawCircle(x + cos * size * .75f, -height - sin * size * .5f, size * .62f, brush);
        }
        using var heart = Brush.Fill(Tone.Of("#FFE08A").Ink());
        canvas.DrawCircle(x, -height, size * .36f, heart);
    }
}
