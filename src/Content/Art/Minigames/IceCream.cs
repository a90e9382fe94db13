/*
 * Paints a ball of ice cream and a cone around the canvas's origin, each as an outline that gets a
 * shadow, a fill and details drawn through Inside, so the caller must first move the origin to the
 * picture's middle.
 */
using SkiaSharp;
using static Content.Art.Solid;

namespace Content.Art.Minigames;

/// <summary>Scoops and the cone that catches them.</summary>
static class IceCream
{
    public const int Width = 400, Height = 360;
    const float Radius = 150;

    /// <summary>None tells whether a word is right.</summary>
    public static readonly string[] Flavours = ["#FFE7A0", "#C4EFDA", "#FFF8EC", "#FF9FB8", "#CDB8FF"];

    public static void DrawScoop(SKCanvas canvas, string flavour)
    {
        var scoop = Disc(0, 0, Radius);
        // Seven discs of radius 36 stand 46.5 apart, from -139.5 to 139.5, at heights 93 and 102
        // in turn; the outer ones jut out of the ball as a frill and reach 175.5 of the 200 on
        // each side.
        for (var i = 0; i < 7; i++)
            scoop = scoop.Op(Disc((i - 3) * Radius * 0.31f, Radius * (0.62f + i % 2 * 0.06f), Radius * 0.24f), SKPathOp.Union);
        canvas.DropShadow(scoop, 12, 10, "#40802850");
        canvas.DrawPath(scoop, Brush.Fill(flavour));
        canvas.Inside(scoop, () =>
        {
            canvas.DrawPath(scoop.Moved(0, Radius * 1.42f), Brush.Fill("#22802850"));
            canvas.DrawOval(-Radius * 0.36f, -Radius * 0.52f, Radius * 0.34f, Radius * 0.2f, Brush.Fill("#A0FFFFFF").Blurred(9));
        });
    }

    public static void DrawCone(SKCanvas canvas)
    {
        canvas.Translate(0, -160);
        var cone = Trace($"M-112 0H112L18 300Q0 324 -18 300Z");
        canvas.DropShadow(cone, 14, 12, "#50802850");
        canvas.DrawPath(cone, Brush.Down(0, 300, "#F9C172", "#D88A3A"));
        canvas.Inside(cone, () =>
        {
            // The lines start far beyond the cone's 112 because each drifts 220 sideways on its
            // way down.
            for (var i = -8; i < 9; i++)
                foreach (var side in new[] { -1, 1 })
                    canvas.DrawLine(i * 54, -20, i * 54 + side * 220, 360, Brush.Line("#80A85A1C", 7));
        });
    }

    static SKPath Disc(float x, float y, float radius) => Box(SKRect.Create(x - radius, y - radius, 2 * radius, 2 * radius), radius);
}
