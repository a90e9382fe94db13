/*
 * Paints the keeper's house first, so that the tower covers its left edge, then the tower and the
 * lamp room on top. Stripes and round shading are plain rectangles, and a clip gives them the
 * tower's taper. The windows and the lamp room come after the clip is lifted, since the lamp room
 * lies above the tower's outline.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>A striped lighthouse with its lamp lit, one unit tall, standing on the origin.</summary>
static class Lighthouse
{
    public static void Paint(SKCanvas canvas)
    {
        using (var house = Brush.Down(-.2f, 0, "#E9DCE4", "#9A8CB0"))
            canvas.Shape(house, "M.1 .02 V-.14 H.36 V.02 Z");
        canvas.Shape("#A6405A", "M.07 -.13 L.13 -.21 H.33 L.39 -.13 Z");
        canvas.Shape("#FFD27A", "M.18 -.03 v-.07 h.05 v.07 Z");

        using var tower = SKPath.ParseSvgPathData("M-.105 .03 L-.066 -.8 L.066 -.8 L.105 .03 Z");
        canvas.Save();
        canvas.ClipPath(tower, antialias: true);
        // Six steps of .139 climb from .03 to -.804, just past the tower's top at -.8. Each stripe
        // is .14 tall, and the extra .001 closes the seam to the next.
        for (var stripe = 0; stripe < 6; stripe++)
        {
            using var paint = Brush.Fill(stripe % 2 == 0 ? "#F7EEF2" : "#D9465A");
            canvas.DrawRect(-.12f, .03f - (stripe + 1) * .139f, .24f, .14f, paint);
        }
        using (var round = Brush.Along(new(-.1f, 0), new(.1f, 0), "#40FFE6C8", "#00000000", "#90281C50"))
            canvas.DrawRect(-.12f, -.85f, .24f, .9f, round);
        canvas.Restore();

        foreach (var height in new[] { -.2f, -.45f, -.68f })
            canvas.Shape("#4A3A62", FormattableString.Invariant($"M-.012 {height} v-.045 h.024 v.045 Z"));
        canvas.Shape("#4A3A62", "M-.094 -.8 h.188 v-.022 h-.188 Z");
        // The light comes before its bars, and the roof last, hiding the upper ends of both.
        canvas.Shape("#FFF3B8", "M-.048 -.82 V-.905 H.048 V-.82 Z");
        canvas.Shape("#4A3A62", "M-.05 -.82 h.012 v-.09 h-.012 Z M-.006 -.82 h.012 v-.09 h-.012 Z M.038 -.82 h.012 v-.09 h-.012 Z");
        canvas.Shape("#C23A54", "M-.066 -.9 Q-.04 -.97 0 -.99 Q.04 -.97 .066 -.9 Z");
    }
}
