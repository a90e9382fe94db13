/*
 * Paints the yard from far to near: sky, sun or stars, clouds, hills, fence and ground, each over
 * the one before. Draw fits it to the component's bounds and Picture paints it into a bitmap; both
 * end in Paint, where y runs down from the top and floor is the line on which things stand. Places
 * are mostly shares of the width or of the floor's height, so other proportions are filled too.
 * The scattered stars and specks come from fixed arithmetic, so each redraw puts them in the same
 * places.
 */
using Game;
using SkiaSharp;

namespace Ferrix;

/// <summary>The shelter's sunny yard behind everything, or the same yard in the evening. It fills any window; its floor lies where the game stands on it.</summary>
/// <param name="floor">From the lower edge, in a tall window.</param>
/// <param name="wideFloor">The same in a wide one, in its stage's measure.</param>
sealed class Yard(float floor, float wideFloor = Yard.WideFloor, bool isDusk = false) : Graphic
{
    public const float WideFloor = 142;

    const float Specks = 40, PaleEdge = 24;

    /// <summary>What stands on the floor is raised by so much of the screen's height.</summary>
    public float Lift
    {
        get;
        set
        {
            // The floor line is worked out from it while drawing, so a new value shows only after
            // a redraw.
            field = value;
            Redraw();
        }
    }

    protected override bool IsCostly => true;

    protected override SKRect? Reach(SKRect bounds) => bounds;

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        var saved = canvas.Save();
        canvas.ClipRect(bounds);
        canvas.Translate(bounds.Left, bounds.Top);
        // A wide window is painted in the stage's measure and enlarged: at twice Stage.WideHeight
        // everything is twice as large. A tall one is painted in its own points.
        var scale = Screen.IsWide ? bounds.Height / Stage.WideHeight : 1;
        canvas.Scale(scale);
        var (width, height) = (bounds.Width / scale, bounds.Height / scale);
        // Lift comes in unscaled points and is divided to match the rest. With a height of 1000, a
        // floor of 142, a lift of 50 and a scale of 2 the line lies at 833.
        Paint(canvas, width, height, height - (Screen.IsWide ? wideFloor : floor) - Lift / scale);
        canvas.RestoreToCount(saved);
    }

    /// <summary>The same yard for screens that know only pictures.</summary>
    public static Sprite Picture(Vector2 size, float pixelsPerPoint)
    {
        const float floor = FerrixMainScreen.FloorHeight;
        // Rounded up, so that a broken last pixel is still covered: 50.1 becomes 51.
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(size.X * pixelsPerPoint), (int)MathF.Ceiling(size.Y * pixelsPerPoint)));
        surface.Canvas.Scale(pixelsPerPoint);
        new Yard(floor).Paint(surface.Canvas, size.X, size.Y, size.Y - floor);
        return new(surface.Snapshot());
    }

    void Paint(SKCanvas canvas, float width, float height, float floor)
    {
        canvas.DrawRect(0, 0, width, height, isDusk ? Brush.Down(0, floor, "#6E4A9E", "#B4659E", "#F08A86", "#FFC08A") : Brush.Down(0, height * 0.78f, "#FFBE2E", "#FFD04F", "#FFE58A", "#FFF1B4"));
        if (isDusk)
            DrawStars(canvas, width, floor);
        else
            DrawSun(canvas, width, height);
        foreach (var (x, y, size) in new[] { (0.17f, 0.36f, 1.1f), (0.86f, 0.51f, 0.9f), (0.4f, 0.19f, 0.6f), (0.64f, 0.33f, 0.5f) })
            DrawCloud(canvas, x * width, y * floor, size);
        DrawHills(canvas, width, floor);
        DrawFence(canvas, width, floor);
        // Begins 24 above the line and so covers the feet of the fence, which end 20 above it. The
        // rectangle reaches past the lower edge, where it is cut off.
        canvas.DrawRect(0, floor - PaleEdge, width, height, isDusk ? Brush.Down(floor, height, "#9A4468", "#6E2C58", "#4E1E4C") : Brush.Down(floor, height, "#F58B4A", "#E56A3C", "#CE5234"));
        // The number grows with the width, so the specks lie equally dense. The maximum keeps the
        // divisor above zero even where the floor is at the lower edge.
        for (var i = 0; i < Specks * width / Screen.DesignWidth; i++)
            canvas.DrawOval(i * 163 % width, floor + 30 + i * 71 % MathF.Max(80, height - floor), 34, 9, Brush.Fill("#22FFE0A0"));
    }

    static void DrawSun(SKCanvas canvas, float width, float height)
    {
        var (x, y) = width > height ? (width / 2, height * 0.3f) : (width * 0.79f, height * 0.245f);
        // The largest and faintest disc comes first, so the glow grows stronger towards the
        // middle.
        foreach (var (radius, colour) in new[] { (420f, "#22FFFFFF"), (300, "#33FFFFFF"), (190, "#FFFFF4C6") })
            canvas.DrawCircle(x, y, radius, Brush.Fill(colour));
    }

    static void DrawStars(SKCanvas canvas, float width, float floor)
    {
        // The remainders keep the stars in the upper two fifths above the floor. At a width of
        // 1080 star 3 has x 111 and radius 2.
        for (var i = 0; i < 60; i++)
            canvas.DrawCircle(i * 397 % width, i * 211 % (floor * 0.4f), 2 + i % 3, Brush.Fill("#C0FFF0D0"));
    }

    void DrawCloud(SKCanvas canvas, float x, float y, float size)
    {
        // The parts overlap in one path, and with this fill they become one shape. Drawn singly,
        // the half-clear colour would be denser where they meet.
        using var cloud = new SKPathBuilder { FillType = SKPathFillType.Winding };
        cloud.AddRoundRect(SKRect.Create(x - 170 * size, y, 340 * size, 70 * size), 35 * size, 35 * size);
        foreach (var (right, down, radius) in new[] { (-70f, 0f, 62f), (20, -22, 84), (98, 6, 50) })
            cloud.AddCircle(x + right * size, y + down * size, radius * size);
        using var shape = cloud.Detach();
        canvas.DrawPath(shape, Brush.Fill(isDusk ? "#40FFD0C0" : "#A0FFF6D2"));
    }

    void DrawHills(SKCanvas canvas, float width, float floor)
    {
        var saved = canvas.Save();
        // The outlines are drawn for a floor at 1560, which is moved to the real one. They run on
        // to 1940, and the ground hides what lies below. Only the width is stretched, so the hills
        // keep their height.
        canvas.Translate(0, floor - 1560);
        canvas.Scale(width / Screen.DesignWidth, 1);
        Draw("M0 1190 Q260 1080 560 1170 T1080 1110 V1940 H0 Z", isDusk ? Brush.Down(1080, 1500, "#D0688A", "#B85478") : Brush.Down(1080, 1500, "#FFCB4E", "#FFB93C"));
        Draw("M0 1330 Q330 1230 660 1310 T1080 1270 V1940 H0 Z", isDusk ? Brush.Down(1230, 1600, "#A84A74", "#8E3C6C") : Brush.Down(1230, 1600, "#FDB13C", "#F79A35"));
        canvas.RestoreToCount(saved);

        void Draw(string outline, SKPaint paint)
        {
            using var hill = SKPath.ParseSvgPathData(outline);
            canvas.DrawPath(hill, paint);
        }
    }

    void DrawFence(SKCanvas canvas, float width, float floor)
    {
        var pale = Brush.Fill(isDusk ? "#F0C8889C" : "#C0FFF3CC");
        // Each board is 70 wide with a gap of 22. The first begins at -2, so the fence has no gap
        // at the left edge.
        for (var x = -10f; x < width; x += 92)
        {
            // Invariant writes a decimal point in every language; a decimal comma would split one
            // number into two in the path.
            using var board = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{x + 8} {floor - 20} V{floor - 190} L{x + 43} {floor - 226} L{x + 78} {floor - 190} V{floor - 20} Z"));
            canvas.DrawPath(board, pale);
        }
        foreach (var rail in new[] { 156f, 82 })
            canvas.DrawRect(0, floor - rail, width, 26, Brush.Fill(isDusk ? "#F0B8748E" : "#D0FFE9AE"));
    }
}
