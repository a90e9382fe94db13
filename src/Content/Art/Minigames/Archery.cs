using SkiaSharp;
using static Content.Art.Solid;

namespace Content.Art.Minigames;

/// <summary>A bow without its string, which the game draws, and an arrow with a rubber cap.</summary>
static class Archery
{
    public static void DrawBow(SKCanvas canvas)
    {
        Wood(18, "#50401808", 56);
        Wood(0, "#6E2A14", 56);
        Wood(-4, "#C46A34", 38);
        Wood(-12, "#E89A5C", 9);
        canvas.DrawSolid(Box(SKRect.Create(-46, -66, 92, 74), 26), Brush.Fill("#2FB6C4"), "#15808F", 8, "#40401808");

        void Wood(float down, string colour, float width) =>
            canvas.DrawPath(Trace($"M-344 {76 + down}C-290 {-64 + down} -140 {-114 + down} 0 {-34 + down}C140 {-114 + down} 290 {-64 + down} 344 {76 + down}"), Brush.Line(colour, width));
    }

    /// <summary>Points upwards.</summary>
    public static void DrawArrow(SKCanvas canvas)
    {
        canvas.Translate(0, -126);
        canvas.DrawLine(0, 18, 0, 236, Brush.Line("#80401808", 20));
        canvas.DrawLine(0, 16, 0, 234, Brush.Line("#FFE7B8", 15));
        foreach (var side in new[] { -1, 1 })
            canvas.DrawPath(Trace($"M0 168L{side * 34} 192V248L0 226Z"), Brush.Fill(side < 0 ? "#2FB6C4" : "#1C93A4"));
        canvas.DrawSolid(Trace($"M-34 2C-34 26 -16 30 -12 48H12C16 30 34 26 34 2Z"), Brush.Along(new(-34, 0), new(34, 0), "#FF6A78", "#E23A52"), "#A82444", 4, "#00000000");
        canvas.DrawOval(0, 2, 34, 10, Brush.Fill("#A82444"));
        canvas.DrawOval(0, 0, 34, 9, Brush.Fill("#FF9AA2"));
    }
}
