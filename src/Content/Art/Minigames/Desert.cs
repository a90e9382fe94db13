using SkiaSharp;
using static Content.Art.Solid;

namespace Content.Art.Minigames;

/// <summary>What the boa wears, and what lies on her way.</summary>
static class Desert
{
    const float Lane = 261.75f;

    public static void DrawPearl(SKCanvas canvas)
    {
        canvas.DrawOval(4, 52, 64, 26, Brush.Fill("#70061830").Blurred(8));
        canvas.DrawCircle(0, 0, 71, Brush.Fill("#4A2030"));
        canvas.DrawCircle(0, 0, 65, Brush.Glow(-18, -24, 96, "#BE94F0", "#A274D8", "#7E52B4"));
        canvas.DrawPath(Trace($"M-28 0L0-30L28 0L0 30Z"), Brush.Fill("#FFC93C"));
    }

    public static void DrawRuff(SKCanvas canvas)
    {
        using var fur = Star(0, 0, 60, 51, 15);
        canvas.Scale(1.4f, 0.9f);
        canvas.DrawPath(fur, Brush.Line("#4A2030", 10));
        canvas.DrawPath(fur, Brush.Fill("#FF7FB4"));
    }

    public static void DrawGlow(SKCanvas canvas) => canvas.DrawCircle(0, 0, 128, Brush.Glow(0, 0, 128, "#A0FFE9A0", "#00FFE9A0"));

    /// <summary>On the lines between the lanes.</summary>
    public static void DrawPebbles(SKCanvas canvas)
    {
        for (var line = -2; line <= 2; line++)
        {
            canvas.DrawOval(line * Lane, 5, 15, 9, Brush.Fill("#50061830"));
            canvas.DrawOval(line * Lane, 0, 14, 9, Brush.Fill("#8FB6C8"));
        }
    }

    /// <summary>One lane of it.</summary>
    public static void DrawFinish(SKCanvas canvas)
    {
        const int across = 6, down = 4;
        const float square = Lane / across;
        for (var i = 0; i < across * down; i++)
            canvas.DrawRect((i % across - across / 2f) * square, (i / across - down / 2f) * square, square, square, Brush.Fill((i % across + i / across) % 2 == 0 ? "#D0FFFDF7" : "#90262B4F"));
    }
}
