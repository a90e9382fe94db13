/*
 * Draws a bunch of balloons above a row of clouds. One list of places and tones serves two passes,
 * first the strings and then the balloons, so no string crosses a balloon. A small knot goes on
 * last, where the strings meet.
 */
using SkiaSharp;

namespace Content.Art.Titles.Icons;

static partial class TitleIcons
{
    static void Balloons(SKCanvas canvas)
    {
        canvas.Ground("#F58FBE", "#FFB9C8", "#FFE9D2");
        foreach (var (x, y, r) in new[] { (8, 92, 16), (30, 98, 15), (70, 99, 16), (92, 90, 18), (50, 104, 16) })
            canvas.DrawCircle(x, y, r, Brush.Down(y - r, y + r, "#FFFFFF", "#FFDCE4"));
        string[] cherry = ["#FF8298", "#D11A48", "#940B38"], sun = ["#FFF0A0", "#FFB81C", "#C9720A"], mint = ["#8CEBC2", "#107C5A", "#07503A"], violet = ["#D5B2FF", "#7E48CC", "#4A2090"];
        (float X, float Y, string[] Tones)[] bunch = [(50, 24, cherry), (25, 32, sun), (75, 32, mint), (37, 52, violet), (63, 52, cherry), (50, 40, sun)];
        // Starts in the balloon's middle, which the balloon later hides, and ends at 50, 88.
        foreach (var (x, y, _) in bunch)
            canvas.Stroke("#A05B2382", 1.1f, $"M{x} {y}Q{(x + 100) / 3} 76 50 88");
        // Lifted wraps one balloon at a time, so each throws its shadow on those before it in the
        // list; the order there decides who is in front.
        foreach (var (x, y, tones) in bunch)
            canvas.Lifted("#70702050", () => canvas.At(x, y, () =>
            {
                canvas.Shape(tones[2], "M-3 17.500L0 13L3 17.500Z");
                canvas.Shape(Brush.Glow(-6, -8, 26, tones[0], tones[1], tones[1], tones[2]), "M0-15C18-15 17 8 0 15C-17 8-18-15 0-15Z");
                canvas.At(-6, -7, () => canvas.Oval(0, 0, 3.8f, 2, "#D0FFFFFF"), -38);
            }, 0, 1.3f), 1.4f, 1.2f);
        canvas.Disc(50, 88, 2.2f, "#F0A020");
    }
}
