/*
 * Grows a branch joint by joint along a sinking curve and sets a leafy twig at each joint. Paint
 * hands Twig a root and a direction of length one, and Twig repeats the scheme on a smaller scale,
 * with leaves in place of twigs. Vectors have y upwards, so y and angles change sign where they
 * meet the canvas.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>A leafy branch that grows from the origin for one unit and hangs down under its weight.</summary>
static class Bough
{
    /// <summary>Five petals, to be used in place of a leaf.</summary>
    public static readonly SKPath Flower = SKPath.ParseSvgPathData(
        "M.5 0 Q.3 -.55 .55 -.52 Q.8 -.5 .5 0 Q.95 -.3 1 -.08 Q1.02 .15 .5 0 Q.95 .45 .72 .52 Q.5 .58 .5 0 Q.35 .5 .16 .38 Q0 .25 .5 0 Q-.05 -.02 .06 -.24 Q.2 -.42 .5 0 Z");

    /// <summary>
    /// Runs from its stalk at 0 to its tip at 1 along x, as a shape passed to Paint should, since
    /// Twig turns and scales about that origin. All boughs share it, so it must not be disposed
    /// after a painting.
    /// </summary>
    public static readonly SKPath Leaf = SKPath.ParseSvgPathData("M0 0 Q.35 -.36 1 0 Q.35 .36 0 0 Z");

    /// <param name="way">Where it grows: 1 is right, and up.</param>
    /// <param name="droop">How far its end sinks.</param>
    public static void Paint(SKCanvas canvas, Foliage foliage, Random random, Vector2 way, float droop = .35f, int twigs = 15, float leaf = .06f, SKPath? shape = null)
    {
        using var bark = Brush.Line(foliage.Bark.Ink(), .014f);
        var before = Vector2.Zero;
        for (var joint = 1; joint <= twigs; joint++)
        {
            var part = joint / (float)twigs;
            // The sinking grows with the square of part: half way along, a droop of .35 takes off
            // .0875, at the end all .35.
            var spot = way * part - new Vector2(0, droop * part * part);
            bark.StrokeWidth = .016f * (1.1f - part);
            canvas.DrawLine(before.X, -before.Y, spot.X, -spot.Y, bark);
            var along = Vector2.Normalize(spot - before);
            Twig(canvas, foliage, random, spot, Turn(along, (joint % 2 == 0 ? 1 : -1) * random.Between(.35f, 1)), random.Between(.14f, .3f) * (1.15f - part * .6f), leaf, shape ?? Leaf);
            before = spot;
        }
    }

    static void Twig(SKCanvas canvas, Foliage foliage, Random random, Vector2 root, Vector2 way, float length, float leaf, SKPath shape)
    {
        using var bark = Brush.Line(foliage.Bark.Ink(), .005f);
        using var brush = Brush.Fill(SKColors.Black);
        // A twig of .21 with leaves of .06 gets 11 + 2 = 13. The 2 keeps the count above 0 for the
        // division below.
        var leaves = (int)(length / leaf * 3.4f) + 2;
        var before = root;
        for (var count = 1; count <= leaves; count++)
        {
            var part = count / (float)leaves;
            var spot = root + way * length * part - new Vector2(0, length * .5f * part * part);
            canvas.DrawLine(before.X, -before.Y, spot.X, -spot.Y, bark);
            before = spot;

            var pointing = Turn(way - new Vector2(0, .7f), (count % 2 == 0 ? 1 : -1) * random.Between(.2f, 1.1f));
            brush.Color = foliage.Facing(new(pointing.Y * .2f, pointing.X * .3f), random.Spread(.34f));
            canvas.Save();
            canvas.Translate(spot.X, -spot.Y);
            canvas.RotateRadians(-MathF.Atan2(pointing.Y, pointing.X));
            canvas.Scale(leaf * random.Between(.7f, 1.2f));
            canvas.DrawPath(shape, brush);
            canvas.Restore();
        }
    }

    static Vector2 Turn(Vector2 way, float angle)
    {
        // Turns counter-clockwise and keeps the length: (1, 0) turned by a quarter becomes (0, 1).
        var (sin, cos) = MathF.SinCos(angle);
        return new(way.X * cos - way.Y * sin, way.X * sin + way.Y * cos);
    }
}
