/*
 * The skin's wheel, its picked mark, the line and the needle are described here as shapes, and two
 * painters add by hand what a shape lacks. PaintHoop and PaintNeedle are given to their shapes as
 * finishes and work from the bounds they receive. Both paint partly outside those bounds, so the
 * clasp and the eye end depend on the reach given with the finish.
 */
using SkiaSharp;

namespace Game;

/// <summary>An embroidery hoop. The finger draws needle and thread from letter to letter.</summary>
public sealed partial class RavelleSkin
{
    public override Shape Wheel(int letters) => new()
    {
        IsOval = true, Fill = new(Palette.Hex("#F6D79C"), Palette.Hex("#D8A25C")), Lip = new(14, Palette.Hex("#8E5C28")), Shadow = new(24, 16, shadow), Finish = new(PaintHoop, Reach: 44),
    };

    public override Shape Picked() => new()
    {
        IsOval = true, Lip = new(7, Palette.Hex("#C06080")), Shadow = new(9, 8, Palette.Hex("#60471A34")),
        Finish = new((canvas, bounds) => canvas.DrawCircle(bounds.MidX, bounds.MidY, bounds.Width * 0.42f, Brush.Line("#FFD9E4", 4).Dashed(12, 10))),
    };

    public override Polyline Line() => new() { Width = 13, Edge = new(6, Palette.Hex("#7E1C40")) };

    public override SceneObject Needle()
    {
        var needle = new SceneObject("needle") { new Shape { Fill = SKColors.Transparent, Touchable = false, Finish = new(PaintNeedle, Reach: 20) } };
        needle.Size = new(150, 20);
        return needle;
    }

    static void PaintHoop(SKCanvas canvas, SKRect bounds)
    {
        var (x, y, radius) = (bounds.MidX, bounds.MidY, bounds.Width / 2);
        var clasp = SKRect.Create(x - 46, bounds.Top - 34, 92, 56);
        // The same clasp in a darker brown, 6 lower, shows below the lighter one as its thickness.
        canvas.DrawRoundRect(SKRect.Create(clasp.Left, clasp.Top + 6, clasp.Width, clasp.Height), 16, 16, Brush.Fill("#7E5020"));
        canvas.DrawRoundRect(clasp, 16, 16, Brush.Down(clasp.Top, clasp.Bottom, "#F4D08E", "#C88E4A"));
        canvas.DrawCircle(x, y, radius - 22, Brush.Line("#A06A32", 5));

        var cloth = radius - 40;
        canvas.DrawCircle(x, y, cloth, Brush.Fill("#FFF6E6"));
        canvas.Save();
        using var edge = new SKPathBuilder();
        edge.AddCircle(x, y, cloth);
        using var round = edge.Detach();
        // The weave is drawn across the whole square, and this clip keeps it on the round cloth.
        // Without the Restore below it would also cut whatever is painted next.
        canvas.ClipPath(round, antialias: true);
        using var thread = Brush.Line("#28C8A070", 2);
        for (var at = -radius; at < radius; at += 9)
        {
            canvas.DrawLine(x + at, bounds.Top, x + at, bounds.Bottom, thread);
            canvas.DrawLine(bounds.Left, y + at, bounds.Right, y + at, thread);
        }
        // Moved down 8 and widened by 8, the ring runs exactly along the cloth's upper edge and
        // clears its lower one, so the hoop's shade falls only from above.
        canvas.DrawCircle(x, y + 8, cloth + 8, Brush.Line("#806A4420", 20).Blurred(8));
        canvas.Restore();
    }

    /// <summary>Its tip is at the finger, the thread comes out of its eye.</summary>
    static void PaintNeedle(SKCanvas canvas, SKRect bounds)
    {
        var y = bounds.MidY;
        // Invariant formatting keeps a decimal point in the numbers: a comma from the player's
        // language would be read as a separator and spoil the path. The blunt end is at the left,
        // the point at the right.
        using var shape = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{bounds.Left} {y - 9} Q{bounds.Left - 14} {y} {bounds.Left} {y + 9} L{bounds.Right} {y} Z"));
        canvas.Save();
        // Only the shadow is moved down; Restore puts the canvas back before the needle itself is
        // drawn.
        canvas.Translate(0, 8);
        canvas.DrawPath(shape, Brush.Fill("#60471A34").Blurred(4));
        canvas.Restore();
        canvas.DrawPath(shape, Brush.Down(y - 9, y + 9, "#FFFFFF", "#9AA6B8"));
        canvas.DrawLine(bounds.Left + 2, y, bounds.Left + 20, y, Brush.Line("#5A6478", 5));
    }
}
