/*
 * Paints a badge from back to front: wings, frame, face and stone. The colours, the stone and the
 * number of feathers come from the record, so one set of shapes serves all ranks. Paint leaves the
 * canvas moved and scaled, so a caller that draws on must save and restore it.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>The rank badges of the minigames: a stone in a winged metal frame.</summary>
sealed record Medal(string Light, string Metal, string Dark, Gem Stone, int Feathers)
{
    public void Paint(SKCanvas canvas)
    {
        // The last move applies first: the point (50, 52) goes to the origin, shrinks with the
        // rest to 68 % and lands at (50, 50).
        canvas.Translate(50, 50);
        canvas.Scale(.68f);
        canvas.Translate(-50, -52);
        for (var side = -1; side <= 1; side += 2)
        {
            canvas.Save();
            canvas.Translate(50, 50);
            // A side of -1 mirrors the same feathers to the left; their roots, 24 from the middle,
            // vanish under the frame painted later.
            canvas.Scale(side, 1);
            for (var feather = 0; feather < Feathers; feather++)
                Feather(canvas, feather);
            canvas.Restore();
        }

        using var frame = SKPath.ParseSvgPathData("M50 6 L82 22 L82 60 C82 78 66 90 50 97 C34 90 18 78 18 60 L18 22 Z");
        canvas.DrawPath(frame, Brush.Line(Dark, 8));
        canvas.DrawPath(frame, Brush.Down(6, 97, Light, Metal, Dark));
        using var face = SKPath.ParseSvgPathData("M50 16 L73 28 L73 60 C73 72 62 81 50 87 C38 81 27 72 27 60 L27 28 Z");
        canvas.DrawPath(face, Brush.Down(16, 87, Dark, Metal));
        canvas.Translate(28, 29);
        canvas.Scale(.44f);
        Stone.Paint(canvas);
    }

    void Feather(SKCanvas canvas, int place)
    {
        canvas.Save();
        // Each further feather sits 13 higher and turns 9 degrees more: the third starts at -14,
        // turned by -26.
        canvas.Translate(24, 12 - place * 13);
        canvas.RotateDegrees(-8 - place * 9);
        using var path = SKPath.ParseSvgPathData("M0 -8 Q20 -13 40 -6 Q30 8 0 8 Z");
        canvas.DrawPath(path, Brush.Line(Dark, 5));
        canvas.DrawPath(path, Brush.Down(-10, 8, Light, Metal));
        canvas.Restore();
    }
}
