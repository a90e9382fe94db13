/*
 * Paints a grass tuft for the leaves and then sets 46 outward-leaning stalks over it, each with 16
 * buds.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>A bush of lavender in bloom, one unit tall, growing from the origin.</summary>
static class Lavender
{
    public static void Paint(SKCanvas canvas, Foliage foliage, Random random)
    {
        Grass.Paint(canvas, foliage with { Lit = foliage.Body }, random, 50, .8f);
        using var brush = Brush.Fill(SKColors.Black);
        for (var stalk = 0; stalk < 46; stalk++)
        {
            var root = random.Spread(.34f);
            var height = random.Between(.62f, 1) - MathF.Abs(root) * .5f;
            var lean = root * .9f + random.Spread(.06f);
            using var stem = Brush.Line(foliage.Facing(new(0, .2f), -.1f), .007f);
            canvas.DrawLine(root, -.1f, root + lean, -height, stem);
            for (var bud = 0; bud < 16; bud++)
            {
                var part = bud / 16f;
                // part runs from 0 at the tip to 15/16, so the buds fill the top .24 of the stalk,
                // and x draws back towards the root with them.
                var x = root + lean * (1 - part * .26f) + random.Spread(.012f);
                // Buds on the sun's side of the tip get a higher value: .01 to the right with
                // Sun.X at .5 adds .06.
                brush.Color = Tone.Ramp(.55f + random.Spread(.3f) + (x - root - lean) * foliage.Sun.X * 12, Violet).Ink();
                canvas.DrawOval(x, -height + part * .26f, .014f, .011f, brush);
            }
        }
    }

    static readonly System.Numerics.Vector3[] Violet = [Tone.Of("#4B2E8C"), Tone.Of("#8558C8"), Tone.Of("#C79AF0"), Tone.Of("#F2D4FF")];
}
