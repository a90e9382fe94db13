/*
 * Stacks the storeys from the ground up, so that each wall stands in front of the roof below it.
 * Within a storey the wall comes first, then its shaded right part, three windows, the rim and the
 * roof. The spire closes the tower at one unit.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>A tower of five curved roofs, one unit tall, standing on the origin.</summary>
static class Pagoda
{
    const int Floors = 5;

    public static void Paint(SKCanvas canvas, string wall, string shade, string roof, string rim, string window)
    {
        canvas.Shape(shade, "M-.3 0 L-.27 -.05 L.27 -.05 L.3 0 Z");
        for (var floor = 0; floor < Floors; floor++)
        {
            // A storey rises .158: .1 of wall and .062 of roof, less an overlap of .004. The first
            // foot is at -.05 and the last at -.682, while the half width shrinks from .19 to .09.
            var (half, foot) = (.19f - floor * .025f, -.05f - floor * .158f);
            canvas.Shape(wall, FormattableString.Invariant($"M{-half} {foot} L{-half} {foot - .1f} L{half} {foot - .1f} L{half} {foot} Z"));
            canvas.Shape(shade, FormattableString.Invariant($"M{half * .35f} {foot} L{half * .35f} {foot - .1f} L{half} {foot - .1f} L{half} {foot} Z"));
            for (var pane = -1; pane <= 1; pane++)
                canvas.Shape(window, FormattableString.Invariant($"M{pane * half * .58f - .018f} {foot - .02f} v-.05 h.036 v.05 Z"));
            var (eaves, top) = (half + .12f, foot - .1f);
            // Sags lower than the roof drawn over it, so a thin line stays visible under the
            // eaves.
            canvas.Shape(rim, FormattableString.Invariant($"M{-eaves} {top - .022f} Q{-half} {top + .03f} 0 {top + .02f} Q{half} {top + .03f} {eaves} {top - .022f} L{eaves * .9f} {top - .02f} L{-eaves * .9f} {top - .02f} Z"));
            canvas.Shape(roof, FormattableString.Invariant($"M{-eaves} {top - .022f} Q{-half} {top + .012f} 0 {top + .008f} Q{half} {top + .012f} {eaves} {top - .022f} Q{half * .9f} {top - .03f} {half * .7f} {top - .062f} L{-half * .7f} {top - .062f} Q{-half * .9f} {top - .03f} {-eaves} {top - .022f} Z"));
        }
        canvas.Shape(rim, "M-.01 -.85 L-.005 -1 L.005 -1 L.01 -.85 Z M-.02 -.9 h.04 v.012 h-.04 Z M-.016 -.94 h.032 v.012 h-.032 Z");
    }
}
