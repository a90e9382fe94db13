/*
 * Draws a cushion, or one thing that can lie on it, onto a canvas that the caller provides. Draw,
 * DrawCrate and DrawWeb first move the canvas by the margin and do not move it back, so each
 * expects a fresh or saved canvas. Draw and DrawWeb share the outline from Pillow, which keeps the
 * haze of the web within the cushion's shape. DrawBalloon does not move the canvas and has
 * coordinates of its own.
 */
using SkiaSharp;

namespace Content.Art.Titles.Ferrix;

/// <summary>A plump square with ears and a dashed seam, and what can be on it. The letter comes later and stays readable below each.</summary>
static class Cushion
{
    /// <summary>Of the cushion itself, and the room around it that its shadow needs.</summary>
    public const int Width = 186, Height = 160, Aside = 22, Above = 16, Below = 36;

    public static void Draw(SKCanvas canvas, Cloth cloth)
    {
        canvas.Translate(Aside, Above);
        var pillow = Pillow();
        canvas.Shadow(pillow, 9, 8, "#66703010");
        canvas.DrawPath(pillow, Brush.Glow(Width * 0.4f, Height * 0.3f, Width * 0.95f, cloth.Light, cloth.Plain, cloth.Shade));
        // Puts 70 in front of the six digits as the alpha, so Shade has to be a # with exactly six
        // digits.
        canvas.Hollow(pillow, -12, 12, "#70" + cloth.Shade[1..]);
        canvas.Inside(pillow, () => canvas.DrawOval(Width * 0.36f, Height * 0.17f, Width * 0.26f, Height * 0.075f, Brush.Fill("#66FFFFFF").Blurred(6)));
        var seam = Brush.Line("#90FFFFFF", 4);
        seam.PathEffect = SKPathEffect.CreateDash([11, 9], 0);
        // Drawn at 0.86 about the middle, the same outline runs inside the edge, 13 in from the
        // sides and 11 from top and bottom. The canvas stays scaled, so this has to come last.
        canvas.Scale(0.86f, 0.86f, Width / 2f, Height / 2f);
        canvas.DrawPath(pillow, seam);
    }

    /// <summary>Two slats at its upper and lower edge and one across.</summary>
    public static void DrawCrate(SKCanvas canvas)
    {
        canvas.Translate(Aside, Above);
        var wood = Brush.Down(0, Height, "#F0B468", "#D98B3E", "#B9692A");
        // The slanting board comes first; the uprights then cover its ends, and the level slats
        // cover the ends of the uprights.
        canvas.Solid(Paths.Trace($"M16 {Height - 34} L{Width - 42} 14 L{Width - 16} 34 L42 {Height - 14} Z"), Brush.Fill("#D9E0A050"), "#7A4218", 4);
        foreach (var x in new[] { -2f, Width - 28 })
            canvas.Solid(Paths.Round(x, 4, 30, Height - 8, 8), wood, "#8E4E1E", 5);
        foreach (var y in new[] { -2f, Height - 30 })
        {
            canvas.Solid(Paths.Round(-5, y, Width + 10, 32, 8), wood, "#8E4E1E", 5);
            // The nails sit where an upright and a level slat cross, halfway down the 32 of the
            // slat.
            foreach (var x in new[] { 12f, Width - 12 })
                canvas.DrawCircle(x, y + 16, 5, Brush.Fill("#FF7A4A2A"));
            canvas.DrawLine(30, y + 12, Width - 40, y + 10, Brush.Line("#408E4E1E", 2.5f));
            canvas.DrawLine(50, y + 22, Width - 26, y + 21, Brush.Line("#408E4E1E", 2.5f));
        }
    }

    /// <summary>Spun from two corners, with its small maker.</summary>
    public static void DrawWeb(SKCanvas canvas)
    {
        canvas.Translate(Aside, Above);
        var thread = Brush.Line("#F2FFFFFF", 3.6f);
        canvas.Inside(Pillow(), () => canvas.DrawRect(0, 0, Width, Height, Brush.Fill("#24E6EEF6")));
        Corner(thread);
        canvas.Save();
        // The half turn carries the corner at 2, 2 over to the opposite one. It is undone before
        // the spider is drawn, which would otherwise hang upside down.
        canvas.RotateDegrees(180, Width / 2f, Height / 2f);
        Corner(thread);
        canvas.Restore();
        // The thread ends at 30, the top of the body: its middle is at 42 and its half height is
        // 12.
        canvas.DrawLine(Width - 34, 2, Width - 34, 30, thread);
        // Three legs on each side, drawn before the body so that it covers where they start.
        foreach (var side in new[] { -1f, 1 })
            foreach (var leg in new[] { -7f, 0, 7 })
                canvas.DrawPath(Paths.Trace($"M{Width - 34} {42 + leg * 0.6f} q{side * 11} {-6 + leg} {side * 17} {4 + leg}"), Brush.Line("#3A2A40", 3));
        canvas.DrawOval(Width - 34, 42, 11, 12, Brush.Glow(Width - 37, 38, 16, "#8A6A9C", "#4A3458"));
        foreach (var x in new[] { -4f, 4 })
        {
            canvas.DrawCircle(Width - 34 + x, 43, 3.6f, Brush.Fill("#FFFFFF"));
            canvas.DrawCircle(Width - 34 + x, 44, 1.8f, Brush.Fill("#2A1A30"));
        }

        void Corner(SKPaint line)
        {
            foreach (var (x, y) in new[] { (96f, 4f), (88, 40), (58, 74), (4, 92) })
                canvas.DrawLine(2, 2, x, y, line);
            // The cross threads use the ends of the four spokes, drawn in towards the corner: 96,
            // 4 becomes 38.4, 1.6 at 0.4. A spoke that moves has to be changed in both places. The
            // control points lie nearer the corner, so the threads sag inwards.
            foreach (var reach in new[] { 0.4f, 0.68f, 0.94f })
                canvas.DrawPath(Paths.Trace($"M{96 * reach} {4 * reach} Q{84 * reach} {18 * reach} {88 * reach} {40 * reach} Q{66 * reach} {48 * reach} {58 * reach} {74 * reach} Q{26 * reach} {72 * reach} {4 * reach} {92 * reach}"), line);
        }
    }

    /// <summary>On its string, which ends at the lower edge.</summary>
    public static void DrawBalloon(SKCanvas canvas)
    {
        // Comes first, so that the knot at 108 to 122 covers its upper end at 118. It runs down to
        // 188.
        canvas.DrawPath(Paths.Trace($"M60 118 q-10 18 0 34 q10 18 0 36"), Brush.Line("#FFF6D8", 4));
        var rubber = Paths.Trace($"M60 112 C18 94 10 58 18 38 C28 12 92 12 102 38 C110 58 102 94 60 112 Z");
        canvas.Shadow(rubber, 5, 5, "#50703010");
        canvas.DrawPath(rubber, Brush.Glow(44, 40, 78, "#FFD56A", "#FFB22E", "#E8821E"));
        canvas.DrawPath(Paths.Trace($"M60 108 L50 122 L70 122 Z"), Brush.Fill("#E8821E"));
        canvas.DrawOval(40, 42, 10, 15, Brush.Fill("#B0FFFFFF").Blurred(2));
    }

    static SKPath Pillow()
    {
        // An edge starts one bulge inside and its control point lies one bulge outside, so the
        // curve touches 0 halfway along the top. The ears are the corners, where the control
        // points stand out by "small".
        var (ear, bulge) = (Width * 0.17f, Width * 0.035f);
        var (inner, small) = (bulge * 0.4f, bulge * 0.6f);
        return Paths.Trace($@"M{ear} {bulge} Q{Width / 2f} {-bulge} {Width - ear} {bulge} Q{Width} {-small} {Width - inner} {ear} Q{Width + bulge} {Height / 2f} {Width - inner} {Height - ear}
            Q{Width} {Height + small} {Width - ear} {Height - bulge} Q{Width / 2f} {Height + bulge} {ear} {Height - bulge} Q0 {Height + small} {inner} {Height - ear} Q{-bulge} {Height / 2f} {inner} {ear} Q0 {-small} {ear} {bulge} Z");
    }
}
