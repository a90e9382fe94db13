/*
 * Draws a house with ears and a puppy in its round window. Walls, ears and roof share one Lifted
 * call and so one shadow; the window and the puppy follow on top. Puppy paints around its own 0, 0
 * and is placed by the point it is given.
 */
using SkiaSharp;

namespace Content.Art.Titles.Icons;

static partial class TitleIcons
{
    static void House(SKCanvas canvas)
    {
        canvas.Ground("#FFD958", "#FFC63A", "#F59A3C");
        canvas.Disc(50, 46, 44, "#50FFF6C0");
        canvas.Shape("#E56A3C", "M-4 88Q50 80 104 88V104H-4Z");
        canvas.Lifted("#70702000", () =>
        {
            canvas.Box(18, 40, 64, 52, 8, Brush.Down(40, 92, "#FFFDF0", "#FFE9C0"));
            // A side of -1 flips only x, because At takes the height from the absolute value. The
            // roof comes after the ears to hide their lower ends.
            foreach (var side in new[] { -1, 1 })
                canvas.At(50, 0, () =>
                {
                    canvas.Shape("#D8384A", "M14 26C20 12 28 6 35 5C40 12 42 26 41 42Z");
                    canvas.Shape("#FFA79A", "M22 24C26 16 30 12 33 11C36 17 37 24 37 32Z");
                }, 0, side);
            canvas.Shape(Brush.Down(16, 50, "#FF7A6C", "#D8384A"), "M8 46C12 26 30 17 50 17C70 17 88 26 92 46Q92 52 86 52H14Q8 52 8 46Z");
        });
        canvas.DrawCircle(50, 58, 26, Brush.Down(32, 84, "#FFFFFF", "#F0CF9A"));
        canvas.Disc(50, 58, 22, "#0C6E7B");
        Puppy(canvas, 50, 61);
    }

    /// <summary>
    /// Outlined holds the whole head, so one line runs around it and none between its parts. At
    /// lies outside it and shrinks the line too, from 0.9 to 0.81.
    /// </summary>
    static void Puppy(SKCanvas canvas, float x, float y) => canvas.At(x, y, () => canvas.Outlined("#4A2030", .9f, () =>
    {
        canvas.Shape(Brush.Down(-18, 18, "#FFC66A", "#EE9A34"), "M0-17C12-17 18-8 18 3C18 13 10 17 0 17C-10 17-18 13-18 3C-18-8-12-17 0-17Z");
        // Each ear is drawn at the right and flipped for the left, over the head but under muzzle
        // and eyes.
        foreach (var side in new[] { -1, 1 })
            canvas.At(0, 0, () => canvas.Shape(Brush.Down(-14, 12, "#C87828", "#9A5018"), "M10-15C18-18 26-8 25 4C24 13 16 14 14 5C13-2 12-8 10-15Z"), 0, side);
        canvas.Oval(0, 9, 9, 6.5f, "#FFF1D6");
        canvas.Eyes(0, 0, 8, 4.4f);
        canvas.Oval(0, 6, 3.4f, 2.4f, "#4A2030");
        canvas.Stroke("#4A2030", 1.3f, "M-4 11Q-2 13.500 0 11Q2 13.500 4 11");
    }), 0, .9f);
}
