/*
 * Paints the hand upright from simple shapes and lets the canvas tilt it. Rounded supplies fist,
 * finger and sleeve, and the fist, finger and thumb are merged so that no outline runs between
 * them.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>The gloved hand that shows where to tap. It points to the upper left.</summary>
static class Hand
{
    public static void Paint(SKCanvas canvas)
    {
        // Turns the drawing by 24 degrees to the left around its centre. There is no Save, so a
        // caller that draws on afterwards must restore the canvas itself.
        canvas.Translate(50, 52);
        canvas.RotateDegrees(-24);
        canvas.Translate(-50, -50);

        using var fist = Rounded(27, 40, 50, 42, 19);
        using var finger = Rounded(27, 3, 17, 60, 8.5f);
        using var thumb = SKPath.ParseSvgPathData("M33 74 C24 70 16 60 14 53 C11.5 45 20 41 25 47 L34 57 Z");
        using var glove = fist.Op(finger, SKPathOp.Union).Op(thumb, SKPathOp.Union);
        using var sleeve = Rounded(32, 80, 41, 17, 6);

        // Both outlines come before both fills, so the fills cover the dark line where glove and
        // sleeve meet.
        foreach (var part in new[] { sleeve, glove })
            canvas.DrawPath(part, Brush.Line("#1F2A52", 7));
        canvas.DrawPath(sleeve, Brush.Down(80, 97, "#FFA83F", "#F57C10"));
        canvas.DrawPath(glove, Brush.Along(new(24, 10), new(76, 84), "#FFFFFF", "#F7F8FF", "#C9D3F0"));

        foreach (var x in new[] { 45.5f, 57, 68 })
            canvas.DrawLine(x, 43, x, 59, Brush.Line("#8E9CC8", 2.6f));
        canvas.DrawLine(32.5f, 10.5f, 32.5f, 36, Brush.Line("#FFFFFF", 3));
    }

    static SKPath Rounded(float x, float y, float width, float height, float radius)
    {
        using var path = new SKPathBuilder();
        path.AddRoundRect(new SKRoundRect(SKRect.Create(x, y, width, height), radius));
        // Detach hands the finished path to the caller, who disposes of it.
        return path.Detach();
    }
}
