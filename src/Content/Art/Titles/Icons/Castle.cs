/*
 * Draws a castle as a stained glass window. Rings of blue and violet glass come first, then the
 * castle's panes from back to front, and a soft light over everything. The local Pane fills an
 * outline and then lines it with lead, so a later pane covers the lead of those behind it.
 */
using SkiaSharp;

namespace Content.Art.Titles.Icons;

static partial class TitleIcons
{
    static void Castle(SKCanvas canvas)
    {
        const string lead = "#10163A";
        void Pane(string colour, string outline)
        {
            canvas.Shape(colour, outline);
            canvas.Stroke(lead, 2.4f, outline);
        }
        string[] rings = ["#162C70", "#1C3F9C", "#2450BC", "#2A46A8", "#4A3A9C", "#6E3590"];
        // From large to small, with radii of 92, 79, 66, 53, 40 and 27, since each disc covers the
        // middle of the one before.
        for (var ring = 0; ring < rings.Length; ring++)
        {
            var radius = 92 - ring * 13;
            canvas.Disc(50, 58, radius, rings[ring]);
            for (var i = 0; i < 16; i++)
                canvas.At(50, 58, () =>
                {
                    // Sixteen wedges of 22.5 degrees fill the ring: the tangent of half that is
                    // about 0.199, hence 0.2 of the radius to each side. Every next ring turns by
                    // half a wedge, so the joints alternate.
                    canvas.Shape(i % 2 == 0 ? "#20FFFFFF" : "#18000030", $"M0 0L{-radius * .2f} {-radius}L{radius * .2f} {-radius}Z");
                    canvas.DrawLine(0, 0, -radius * .195f, -radius * .98f, Brush.Line(lead, 1.1f));
                }, i * 22.5f + ring * 11.25f);
            canvas.DrawCircle(50, 58, radius, Brush.Line(lead, 1.5f));
        }
        Pane("#2A9C74", "M-4 84Q22 72 50 82T104 80V104H-4Z");
        Pane("#FFDF9E", "M29 60H35V66H65V60H71V90H29Z");
        foreach (var x in new[] { 21, 79 })
        {
            Pane("#FFE9B8", $"M{x - 8} 50H{x + 8}V90H{x - 8}Z");
            Pane("#D62C50", $"M{x - 2.5f} 70V62Q{x} 58 {x + 2.5f} 62V70Z");
            Pane("#FFC64A", $"M{x - 13} 51L{x} 25V51Z");
            Pane("#F09A2C", $"M{x + 13} 51L{x} 25V51Z");
        }
        Pane("#FFF6DC", "M38 40H62V90H38Z");
        Pane("#FFD466", "M32 41L50 9V41Z");
        Pane("#F5A436", "M68 41L50 9V41Z");
        Pane("#D62C50", "M45 60V53Q50 46 55 53V60Z");
        Pane("#C4244A", "M42 90V77Q50 66 58 77V90Z");
        canvas.DrawCircle(36, 22, 60, Brush.Glow(36, 22, 60, "#40FFFFFF", "#00FFFFFF"));
    }
}
