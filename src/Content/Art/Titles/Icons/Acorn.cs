/*
 * Draws an acorn as a pile of cut sheets over a glowing ground, from back to front. The local
 * Sheet gives each one its shadow, its colour and a light edge. Two holed sheets frame the
 * picture, then leaves, nut, stalk and cap follow, turned together by 14 degrees.
 */
using SkiaSharp;

namespace Content.Art.Titles.Icons;

static partial class TitleIcons
{
    static void Acorn(SKCanvas canvas)
    {
        void Sheet(string colour, string outline, float drop = 1.6f)
        {
            canvas.At(0, drop, () => canvas.Shape(Brush.Fill("#80082A18").Blurred(1.4f), outline));
            canvas.Shape(colour, outline);
            // Half of the line falls outside the outline and is clipped off, so 0.8 of its 1.6
            // remains.
            canvas.Inside(outline, () => canvas.Stroke(Drawing.Mix(colour, "#FFFBD0", .5f), 1.6f, outline));
        }
        canvas.DrawRect(0, 0, 100, 100, Brush.Glow(50, 50, 60, "#FFFDE0", "#FBF8C4", "#C4DF84"));
        // The hole runs against the direction of the rectangle, which is what keeps it open under
        // the winding rule.
        Sheet("#8CBB55", "M-5-5H105V105H-5ZM50 12C28 10 12 26 12 50C12 74 28 90 50 88C74 90 89 72 88 50C88 26 72 10 50 12Z");
        Sheet("#3F8A48", "M-5-5H105V105H-5ZM50 4C22 2 6 20 5 50C5 80 22 98 50 96C78 98 96 78 95 50C95 20 78 2 50 4Z");
        canvas.At(49, 55, () =>
        {
            foreach (var side in new[] { -1, 1 })
                canvas.At(0, -26, () => Sheet("#1F6244", "M0 0C4-14 18-22 38-16C36-2 20 8 0 0Z"), 0, side);
            Sheet("#DE8428", "M-25-6C-27 16-14 30-4 35Q0 44 4 35C14 30 27 16 25-6Z", 2.4f);
            Sheet("#F5AE4E", "M-17-4C-19 12-12 22-6 26C-9 14-9 6-7-4Z", .4f);
            Sheet("#6A3C1C", "M-3-24C-4-32-1-37 4-39L8-35C4-33 4-28 4-24Z");
            Sheet("#8A522A", "M-31-2C-33-18-18-28 0-28C18-28 33-18 31-2Q24 4 20-1Q14 5 9-1Q4 5 0-1Q-4 5-9-1Q-14 5-20-1Q-24 4-31-2Z", 2);
        }, 14, .98f);
    }
}
