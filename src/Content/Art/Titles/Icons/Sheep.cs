/*
 * Draws a sheep with a fruit on its head as knitting. It first paints a tiny picture of 40 by 45
 * pixels, then reads it pixel by pixel and sets a stitch of that colour for each. The small
 * picture therefore has to be finished before the second loop starts.
 */
using SkiaSharp;

namespace Content.Art.Titles.Icons;

static partial class TitleIcons
{
    /// <summary>Knitted: each point of a small picture is one stitch.</summary>
    static void Sheep(SKCanvas canvas)
    {
        const int across = 40, down = 45;
        const float wide = 100f / across, high = 100f / down;
        using var picture = new SKBitmap(across, down);
        using (var wool = new SKCanvas(picture))
        {
            void Oval(float x, float y, float rx, float ry, string colour) => wool.DrawOval(x, y, rx, ry, Brush.Fill(colour));
            // Takes x as the distance from the middle line at 15, half of the 30 units that the
            // scale below sets up.
            void Mirrored(float x, float y, float rx, float ry, string colour) { Oval(15 - x, y, rx, ry, colour); Oval(15 + x, y, rx, ry, colour); }
            wool.Clear(SKColor.Parse("#17747C"));
            // Placed in whole pixels, so it must stay before the scale. Odd rows move by 2: point
            // 10 lies at 2, 8.
            for (var i = 0; i < 60; i++)
                wool.DrawPoint(i % 10 * 4 + i / 10 % 2 * 2, i / 10 * 6 + 2, Brush.Fill("#5CC0BC"));
            wool.Scale(across / 30f);
            Oval(15, 38, 26, 8, "#8FCB62");
            Mirrored(5, 30, 1.7f, 3, "#47142E");
            foreach (var (x, y, r) in new[] { (0f, 21f, 9f), (7.5f, 17, 4), (9, 22, 4), (6.500f, 26.5f, 4), (3, 14, 4), (2.5f, 28.5f, 3) })
                Mirrored(x, y, r, r * 1.1f, "#FFF3DC");
            Mirrored(7, 18.5f, 2.8f, 1.7f, "#7A2E52");
            Oval(15, 22.5f, 6, 6.5f, "#47142E");
            Oval(15, 15.5f, 5, 2.6f, "#FFF3DC");
            Mirrored(3.3f, 21, 1.9f, 2.2f, "#FFFFFF");
            Mirrored(2.8f, 20.4f, 1, 1.2f, "#2A0A1C");
            Mirrored(.9f, 26.5f, .5f, .5f, "#F58A98");
            Oval(15, 8, 4.3f, 4.6f, "#E8961A");
            Oval(14.6f, 7.6f, 3.8f, 4, "#FFC62E");
            Oval(13, 6.4f, 1, 1.2f, "#FFF2B0");
            Oval(17, 3, 2.4f, 1.1f, "#8FD66A");
        }
        for (var i = 0; i < across * down; i++)
        {
            // Counts row by row: stitch 85 is column 5 of row 2.
            var colour = picture.GetPixel(i % across, i / across).ToString();
            canvas.At(i % across * wide, i / across * high, () =>
            {
                // A darker ground for the stitch, 0.1 too large so that no gap shows between
                // neighbours.
                canvas.DrawRect(0, 0, wide + .1f, high + .1f, Brush.Fill(Drawing.Mix(colour, "#30102A", .2f)));
                // The two legs begin 0.7 above their cell and overlap the row before, which works
                // because the rows are drawn downwards.
                canvas.Shape(colour, "M.04-.7Q-.08 1.100 1.230 2.500Q1.240 .8 .04-.7Z");
                canvas.Shape(Drawing.Mix(colour, "#30102A", .07f), "M2.460-.7Q2.580 1.100 1.270 2.500Q1.260 .8 2.460-.7Z");
            });
        }
    }
}
