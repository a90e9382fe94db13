/*
 * Paints what isn't a plain glaze, in the box of 100 that TessimArt scales to a picture. Rainbow
 * repeats the layers of GlazedTile.Paint with a face of its own, CrackedStone works on top of
 * Stone, and Column is Row turned. Dot and Column leave the canvas moved or turned, so each needs
 * a canvas that isn't used further without a restore.
 */
using SkiaSharp;
using static Content.Art.Titles.Tessim.GlazedTile;

namespace Content.Art.Titles.Tessim;

/// <summary>What lies on the board beside the coloured tiles, in the same box.</summary>
static class TileOddities
{
    static readonly string[] colours = ["#DB3F36", "#F2AE16", "#1F9A52", "#149BA8", "#1F5FD6", "#7B45C6"];

    /// <summary>All six glazes run together round a white star.</summary>
    public static void Rainbow(SKCanvas canvas)
    {
        var face = Rounded(3, 3, 94, 88.5f, 13);
        canvas.DrawPath(Rounded(3, 8, 94, 94, 13), Brush.Fill("#60203050").Blurred(4));
        canvas.DrawPath(Rounded(3, 3, 94, 94, 13), Brush.Fill("#3C2A78"));
        // The first colour is added again at the end, so that the sweep closes without a seam
        // where it meets its start.
        canvas.DrawPath(face, Brush.Shaded(SKShader.CreateSweepGradient(new(50, 47), [.. colours.Append(colours[0]).Select(SKColor.Parse)])));
        canvas.Save();
        canvas.Translate(50, 48);
        canvas.DrawPath(Star(30, 13, 5), Brush.Fill("#F0FFFFFF"));
        canvas.Restore();
        Gloss(canvas, face);
    }

    /// <summary>Grey beach stone, thicker than the tiles.</summary>
    public static void Stone(SKCanvas canvas)
    {
        var face = Path($"M14 6 L52 3 L88 7 L97 30 L95 70 L86 88 L48 91 L12 87 L4 62 L5 26 Z");
        canvas.DrawPath(Moved(face, 0, 9), Brush.Fill("#70203050").Blurred(4));
        // Shows 7 of its side below the face, where a tile shows 5.5.
        canvas.DrawPath(Moved(face, 0, 7), Brush.Fill("#5D6678"));
        canvas.DrawPath(face, Brush.Along(new(10, 0), new(90, 95), "#DDE2EA", "#A9B2C2", "#8B95A8"));
        canvas.Save();
        canvas.ClipPath(face, antialias: true);
        // This facet and the three after it share the inner corners 28 22, 74 24, 78 68 and 22 66;
        // moving one in a single path opens a gap or an overlap.
        canvas.DrawPath(Path($"M14 6 L52 3 L88 7 L74 24 L28 22 Z"), Brush.Fill("#60FFFFFF"));
        canvas.DrawPath(Path($"M4 62 L5 26 L14 6 L28 22 L22 66 L12 87 Z"), Brush.Fill("#28FFFFFF"));
        canvas.DrawPath(Path($"M95 70 L97 30 L88 7 L74 24 L78 68 L86 88 Z"), Brush.Fill("#24304060"));
        canvas.DrawPath(Path($"M86 88 L48 91 L12 87 L22 66 L78 68 Z"), Brush.Fill("#30304060"));
        foreach (var (x, y, size) in new[] { (40f, 36f, 2.4f), (62, 44, 3), (48, 56, 2), (34, 50, 1.6f), (66, 32, 1.8f) })
            canvas.DrawCircle(x, y, size, Brush.Fill("#606A7890"));
        canvas.Restore();
    }

    public static void CrackedStone(SKCanvas canvas)
    {
        Stone(canvas);
        // The light line goes first, shifted by 1.6, and the dark one covers most of it, which
        // leaves a bright lower edge along the crack.
        foreach (var (dx, colour, width) in new[] { (1.6f, "#90FFFFFF", 3f), (0, "#FF39425A", 5) })
            canvas.DrawPath(Moved(Path($"M46 3 L52 20 L42 36 L56 50 L46 66 L54 90 M42 36 L24 42 L8 40 M56 50 L74 46 L95 54 M46 66 L30 76"), dx, dx), Brush.Line(colour, width));
        // A corner is gone.
        var gap = Path($"M97 30 L88 7 L70 5 L78 20 L90 24 Z");
        using var eraser = Brush.Fill("#FFFFFFFF");
        // Takes away what is already drawn, by the alpha of the eraser and whatever its colour. It
        // must come last, and it clears the stone's side and shadow in the gap as well.
        eraser.BlendMode = SKBlendMode.DstOut;
        canvas.DrawPath(gap, eraser);
    }

    /// <summary>A lemon blossom painted on the plaster: clear of every glaze by its white rim.</summary>
    public static void Dot(SKCanvas canvas)
    {
        canvas.Translate(50, 52);
        canvas.Scale(.92f);
        // All outlines come before all fills, or the line of one petal would cross the next. Five
        // turns of 72 degrees bring the second pass back to the same places.
        for (var pass = 0; pass < 2; pass++)
            for (var petal = 0; petal < 5; petal++)
            {
                canvas.RotateDegrees(72);
                // The petals with their line reach 51.5 from the middle, 47.4 after scaling, and
                // so fit the box without a margin.
                canvas.DrawOval(0, -26, 17, 20, pass == 0 ? Brush.Line("#FF1B46A8", 11) : Brush.Along(new(0, -46), new(0, 0), "#FFFFFF", "#FFF3C4"));
            }
        canvas.DrawCircle(0, 0, 15, Brush.Fill("#F5B51E"));
        canvas.DrawCircle(-3, -4, 6, Brush.Fill("#90FFFFFF"));
    }

    /// <summary>For a level that asks for whole lines.</summary>
    public static void Row(SKCanvas canvas)
    {
        // Squares of 27 start at 5, 36 and 67 and end at 94, with gaps of 4.
        for (var tile = 0; tile < 3; tile++)
            canvas.DrawPath(Rounded(5 + tile * 31, 36, 27, 27, 6), Brush.Fill("#1B46A8"));
        foreach (var height in new[] { 20f, 80 })
            canvas.DrawLine(6, height, 94, height, Brush.Line("#F2AE16", 9));
    }

    public static void Column(SKCanvas canvas)
    {
        // A quarter turn about the middle maps the box onto itself, so Column follows any change
        // to Row.
        canvas.RotateDegrees(90, 50, 50);
        Row(canvas);
    }
}
