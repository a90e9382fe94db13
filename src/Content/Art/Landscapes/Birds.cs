/*
 * Lays a flock out as a wedge that opens to the right, with the first bird at its point. Paint
 * places and sizes the birds, Bird sets the transform and Wings draws the shape. All chance comes
 * from one seeded Random, so changing the number or order of its draws changes the flock.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>A far flock on its way.</summary>
static class Birds
{
    public static void Paint(SKCanvas canvas, float x, float y, float width, int count, string colour, int seed)
    {
        var random = new Random(seed);
        for (var bird = 0; bird < count; bird++)
        {
            // Birds 1 and 2 share place 1, 3 and 4 place 2. Even ones go below the leader, odd
            // ones above and less steeply: with width 100 and count 5, bird 4 is about 60 right
            // and 24.8 down, bird 3 60 right and 18.6 up.
            var place = (bird + 1) / 2;
            var side = bird % 2 == 0 ? 1 : -.75f;
            var size = width / count * (.55f + .25f * random.NextSingle());
            Bird(canvas, x + place * width / count * 1.5f + random.Spread(size * .3f), y + side * place * width / count * .62f + random.Spread(size * .3f), size, random, colour);
        }
    }

    static void Bird(SKCanvas canvas, float x, float y, float size, Random random, string colour)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        Wings(canvas, random.Between(.1f, .65f), random.Between(.1f, .65f), colour);
        canvas.Restore();
    }

    /// <summary>One bird, two units wide, its body on the origin, with its wing tips raised or lowered.</summary>
    static void Wings(SKCanvas canvas, float left, float right, string colour) => canvas.Shape(colour, FormattableString.Invariant(
        $"M-1 {-left} Q-.5 {-left - .35f} 0 0 Q.5 {-right - .35f} 1 {-right} Q.5 {-right - .12f} .06 .16 Q0 .24 -.06 .16 Q-.5 {-left - .12f} -1 {-left} Z"));
}
