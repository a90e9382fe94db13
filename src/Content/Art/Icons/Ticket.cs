/*
 * Paints a tilted ticket in the four colours the record holds: edge, metal, inner frame and
 * perforation, then the star on top. The tilt stays on the canvas after Paint, while the clip is
 * undone before the star is drawn.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>An admission ticket of shining metal, with a star on it.</summary>
sealed record Ticket(string Light, string Middle, string Dark, string Edge)
{
    /// <summary>With a half round bite out of each end.</summary>
    const string Outline = "M8 26 H92 Q97 26 97 31 V41 A9 9 0 0 0 97 59 V69 Q97 74 92 74 H8 Q3 74 3 69 V59 A9 9 0 0 0 3 41 V31 Q3 26 8 26 Z";

    const string StarShape = "M43 34 L47.4 44.4 L58.6 45.3 L50.1 52.6 L52.7 63.5 L43 57.7 L33.3 63.5 L35.9 52.6 L27.4 45.3 L38.6 44.4 Z";

    public void Paint(SKCanvas canvas)
    {
        using var paper = SKPath.ParseSvgPathData(Outline);
        using var star = SKPath.ParseSvgPathData(StarShape);
        canvas.RotateDegrees(-14, 50, 50);
        canvas.DrawPath(paper, Brush.Line(Edge, 5));
        canvas.DrawPath(paper, Brush.Along(new(3, 26), new(97, 74), Light, Middle, Light, Dark));
        canvas.Save();
        // The bites reach in to x 12 and x 88 while the frame runs at 11 and 89, so the clip has
        // to cut the frame there. It also trims the last perforation mark, which spans 70 to 74.5,
        // at the lower edge of 74.
        canvas.ClipPath(paper, antialias: true);
        canvas.DrawRoundRect(11, 33, 78, 34, 3, 3, Brush.Line("#90FFFFFF", 2));
        for (var y = 30; y < 74; y += 8)
            canvas.DrawRoundRect(70, y, 3, 4.5f, 1.5f, 1.5f, Brush.Fill(Edge));
        canvas.Restore();
        canvas.DrawPath(star, Brush.Line(Edge, 3));
        canvas.DrawPath(star, Brush.Down(34, 64, "#FFFFFF", Light));
    }
}
