/*
 * Builds the castle from a few kinds of part, which Paint calls from back to front, so the order
 * of its calls decides what hides what. The parts take heights as positive numbers upwards and
 * negate them for the canvas, where y grows downwards. Walls run .02 below the origin to sink into
 * the ground. Path texts are formatted with the invariant culture, because a decimal comma would
 * break the path data.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>A castle of round towers with pointed roofs, one unit tall, standing on the origin.</summary>
sealed record Castle(string Lit, string Wall, string Shade, string Roof, string RoofShade, string Window, string Flag)
{
    public void Paint(SKCanvas canvas)
    {
        Tower(canvas, .04f, .86f, .075f, flag: true);
        Tower(canvas, -.2f, .66f, .06f);
        Tower(canvas, .27f, .7f, .062f, flag: true);
        Rampart(canvas, -.26f, .34f, .4f);
        Gable(canvas, .1f, .4f, .14f);
        Tower(canvas, -.36f, .5f, .07f, flag: true);
        Tower(canvas, .42f, .46f, .066f);
        Rampart(canvas, -.42f, .48f, .2f);
        Tower(canvas, -.09f, .36f, .05f);
        Tower(canvas, .13f, .36f, .05f);
        Gate(canvas, .02f);
    }

    /// <summary>
    /// The tallest tower, with height .86 and half .075, has its peak at .86 + .2175, about 1.08.
    /// </summary>
    void Tower(SKCanvas canvas, float x, float height, float half, bool flag = false)
    {
        using var stone = Brush.Along(new(x - half, 0), new(x + half, 0), Lit, Wall, Shade);
        canvas.DrawRect(SKRect.Create(x - half, -height, half * 2, height + .02f), stone);
        canvas.DrawRect(SKRect.Create(x - half * 1.18f, -height - .015f, half * 2.36f, .04f), stone);
        // Windows go down from just under the roof and stop above .2: a height of .86 gives five,
        // from .74 to .22, and a height of .36 gives a single one at .28.
        for (var top = height - half * 1.6f; top > .2f; top -= .13f)
            Slit(canvas, x - half * .1f, top);
        var peak = height + half * 2.9f;
        canvas.Shape(Roof, FormattableString.Invariant($"M{x - half * 1.35f} {-height - .012f} Q{x - half * .4f} {-height - half} {x} {-peak} Q{x + half * .4f} {-height - half} {x + half * 1.35f} {-height - .012f} Z"));
        // Shares the peak and the right edge with the roof beneath, so the left part keeps the
        // lighter colour, in line with the stone's gradient.
        canvas.Shape(RoofShade, FormattableString.Invariant($"M{x + half * .2f} {-height - .012f} Q{x + half * .12f} {-height - half} {x} {-peak} Q{x + half * .4f} {-height - half} {x + half * 1.35f} {-height - .012f} Z"));
        if (flag)
            canvas.Shape(Flag, FormattableString.Invariant($"M{x - .003f} {-peak + .01f} v-.075 h.006 l.075 .018 l-.075 .02 v.037 Z"));
    }

    void Rampart(SKCanvas canvas, float left, float right, float height)
    {
        using var stone = Brush.Along(new(left, 0), new(right, 0), Lit, Wall, Wall);
        canvas.DrawRect(SKRect.Create(left, -height, right - left, height + .02f), stone);
        // Battlements are .02 wide with gaps of .016, and reach .002 into the wall so that no seam
        // shows. Stopping .01 before the right end keeps a last one from sticking out by more than
        // that.
        for (var x = left; x < right - .01f; x += .036f)
            canvas.DrawRect(SKRect.Create(x, -height - .02f, .02f, .022f), stone);
        for (var x = left + .09f; x < right - .05f; x += .11f)
            Slit(canvas, x, height - .06f);
    }

    /// <summary>
    /// The walls rise to height + .04 and the roof starts at height + .03, so the two overlap.
    /// </summary>
    void Gable(SKCanvas canvas, float x, float height, float half)
    {
        canvas.Shape(Wall, FormattableString.Invariant($"M{x - half} 0 V{-height - .04f} H{x + half} V0 Z"));
        canvas.Shape(Roof, FormattableString.Invariant($"M{x - half * 1.1f} {-height - .03f} L{x - half * .7f} {-height - .17f} H{x + half * .7f} L{x + half * 1.1f} {-height - .03f} Z"));
        for (var pane = -1; pane <= 1; pane++)
            Slit(canvas, x + pane * half * .5f, height - .02f);
    }

    /// <summary>
    /// The height is where the arch begins; the sill lies .03 below it and the tip of the curve a
    /// little above.
    /// </summary>
    void Slit(SKCanvas canvas, float x, float height) =>
        canvas.Shape(Window, FormattableString.Invariant($"M{x - .009f} {-height + .03f} V{-height} Q{x} {-height - .016f} {x + .009f} {-height} V{-height + .03f} Z"));

    void Gate(SKCanvas canvas, float x)
    {
        canvas.Shape(Shade, FormattableString.Invariant($"M{x - .045f} .02 V-.09 Q{x} -.16 {x + .045f} -.09 V.02 Z"));
        // Smaller than the shape before it, which leaves a frame .013 wide at the sides.
        canvas.Shape(Window, FormattableString.Invariant($"M{x - .032f} .02 V-.085 Q{x} -.135 {x + .032f} -.085 V.02 Z"));
    }
}
