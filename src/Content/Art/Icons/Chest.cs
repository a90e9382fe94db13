/*
 * Paints a chest closed or open from six colours, three for the box and three for its bands.
 * PaintClosed and PaintOpen layer the same PaintBody with either the lid or a glowing inside full
 * of coins, and Strap draws the bands for both halves. The halves share fixed coordinates, so the
 * lid's rim at 45 to 53 must keep overlapping the body's top at 48.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>A treasure chest in the colours of its rarity. Lid and body are also made apart, for its opening.</summary>
sealed record Chest(string Light, string Middle, string Dark, string BandLight, string Band, string BandDark)
{
    public void PaintClosed(SKCanvas canvas)
    {
        // The lid comes second because its clasp hangs down to 66, over the front of the body.
        PaintBody(canvas);
        PaintLid(canvas);
    }

    public void PaintOpen(SKCanvas canvas)
    {
        using var inside = SKPath.ParseSvgPathData("M10 50 L16 22 C17 17 20 15 24 15 L76 15 C80 15 83 17 84 22 L90 50 Z");
        canvas.DrawPath(inside, Brush.Line(Dark, 6));
        canvas.DrawPath(inside, Brush.Down(14, 52, Dark, Middle));
        canvas.DrawOval(50, 46, 44, 27, Brush.Glow(50, 46, 42, "#FFFFFBD0", "#C0FFE27A", "#00FFD24D"));
        foreach (var (x, y, size) in new[] { (25f, 47f, .21f), (41, 43, .24f), (60, 44, .23f), (76, 48, .2f), (50, 50, .25f), (33, 52, .22f), (67, 52, .22f) })
        {
            canvas.Save();
            // Puts the coin's centre on (x, y): for x = 25 and size .21 the shift is 14.5, and
            // 14.5 + 50 * .21 is 25 again.
            canvas.Translate(x - 50 * size, y - 50 * size);
            canvas.Scale(size);
            Coin.Paint(canvas);
            canvas.Restore();
        }
        // Drawn after the coins, so that the front hides their lower parts and they seem to lie
        // inside.
        PaintBody(canvas);
        Sparkle.Paint(canvas, 26, 33, 8);
        Sparkle.Paint(canvas, 72, 28, 10);
    }

    public void PaintBody(SKCanvas canvas)
    {
        var body = SKRect.Create(8, 48, 84, 44);
        canvas.DrawRoundRect(body, 7, 7, Brush.Line(Dark, 6));
        canvas.DrawRoundRect(body, 7, 7, Brush.Down(48, 92, Light, Middle, Middle));
        foreach (var y in new[] { 63f, 77 })
            canvas.DrawLine(10, y, 90, y, Brush.Line(SKColor.Parse(Dark).WithAlpha(110), 1.8f));
        foreach (var x in new[] { 20f, 70 })
            Strap(canvas, SKRect.Create(x, 46.5f, 10, 47));
        // A shadow below the upper edge. The rim strap of a closed lid covers it, so it shows on
        // an open chest.
        canvas.DrawRect(8, 48, 84, 5, Brush.Down(48, 53, "#60000000", "#00000000"));
    }

    public void PaintLid(SKCanvas canvas)
    {
        using var lid = SKPath.ParseSvgPathData("M7 51 L7 36 C7 18 19 10 32 10 L68 10 C81 10 93 18 93 36 L93 51 Z");
        canvas.DrawPath(lid, Brush.Line(Dark, 6));
        canvas.DrawPath(lid, Brush.Down(10, 51, Light, Middle));
        canvas.Save();
        // The straps are plain rectangles from 9 down to 52; the clip trims them to the curve of
        // the lid.
        canvas.ClipPath(lid, antialias: true);
        canvas.DrawLine(7, 31, 93, 31, Brush.Line(SKColor.Parse(Dark).WithAlpha(110), 1.8f));
        foreach (var x in new[] { 20f, 70 })
            Strap(canvas, SKRect.Create(x, 9, 10, 43));
        canvas.DrawLine(24, 15.5f, 76, 15.5f, Brush.Line("#A0FFFFFF", 4).Blurred(1));
        canvas.Restore();
        // The clip must be gone by here, since this rim and the clasp reach below the lid's own
        // edge at 51.
        Strap(canvas, SKRect.Create(7, 45, 86, 8));

        var clasp = SKRect.Create(39, 41, 22, 25);
        canvas.DrawRoundRect(clasp, 6, 6, Brush.Line(Dark, 5));
        canvas.DrawRoundRect(clasp, 6, 6, Brush.Down(41, 66, BandLight, Band));
        canvas.DrawCircle(50, 51, 4, Brush.Fill(Dark));
        canvas.DrawLine(50, 52, 50, 59, Brush.Line(Dark, 3.6f));
    }

    void Strap(SKCanvas canvas, SKRect place)
    {
        canvas.DrawRect(place, Brush.Down(place.Top, place.Bottom, BandLight, Band, BandDark));
        canvas.DrawRect(place, Brush.Line(SKColor.Parse(BandDark).WithAlpha(150), 1.2f));
    }
}
