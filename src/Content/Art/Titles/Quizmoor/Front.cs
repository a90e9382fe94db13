/*
 * Paints a theatre front at night in two steps. Paint fills the room with sky and stars, fits the
 * canvas to a wide room if need be, and calls House, which builds everything around the middle
 * line x = 540 from back to front: beams, tower, star, lit hall, doors, ground and carpet. The
 * house has fixed measures; only the bands of hall and ground follow the room's width.
 */
using SkiaSharp;

namespace Content.Art.Titles.Quizmoor;

/// <summary>The house front at night: a stepped tower, lit doors, and a carpet that leads to them.</summary>
sealed class Front(SKCanvas canvas, SKRect room)
{
    public void Paint()
    {
        var isWide = room.Width > room.Height;
        canvas.DrawRect(room, Brush.Down(0, room.Height * .73f, "#120630", "#3A1470", "#8E3C9C"));
        var random = new Random(6);
        for (var i = 0; i < 110; i++)
            canvas.DrawCircle(room.Left + random.NextSingle() * room.Width, random.Next((int)(room.Height * .45f)), 1.5f + random.Next(3), Brush.Fill("#B0FFF0D0"));
        if (isWide)
        {
            // The house stands whole in the left half, over what lies along the lower edge.
            canvas.Translate(216, 0);
            // After the move and the scale the middle line stays at 216 + 540 * .6 = 540, and the
            // tower spans 252 to 828.
            canvas.Scale(.6f);
        }
        // These four numbers are edges, not sizes: on the canvas the bands reach from -984 to
        // 2616, past both sides of a room 1920 wide.
        House(isWide ? new(-2000, 0, 4000, 1600) : room);
    }

    void House(SKRect room)
    {
        var brass = new Brass(canvas);
        foreach (var (x, turn) in new[] { (140f, -16f), (940, 16) })
        {
            canvas.Save();
            canvas.Translate(x, 900);
            canvas.RotateDegrees(turn);
            using var beam = SKPath.ParseSvgPathData("M-26 0 L26 0 L150 -1100 L-150 -1100 Z");
            canvas.DrawPath(beam, Brush.Down(-1000, 0, "#00FFE9B8", "#70FFE9B8").Blurred(14));
            canvas.Restore();
        }
        // Steps go from wide and low to narrow and high, each centred on 540 and covering part of
        // the one before. Their lower ends vanish behind the hall and the ground, which therefore
        // come later.
        foreach (var (x, y, width, tone) in new[] { (60f, 620f, 960f, "#3C1768"), (150, 330, 780, "#4B1E80"), (250, 236, 580, "#5A2796"), (400, 170, 280, "#6A31AC") })
        {
            canvas.DrawRect(x, y, width, 1000, Brush.Down(y, y + 900, tone, "#2A0E4C"));
            canvas.DrawRect(x - 12, y, width + 24, 20, Brush.Down(y, y + 20, "#FFDF95", "#B9792A"));
            // Stopping 30 before the width keeps the last strip inside: a width of 280 gets four,
            // at 20, 84, 148 and 212.
            for (var pillar = 0f; pillar < width - 30; pillar += 64)
                canvas.DrawRect(x + 20 + pillar, y + 34, 10, 900, Brush.Fill("#22000000"));
        }
        brass.Star(540, 122, 66);

        canvas.DrawRect(SKRect.Create(room.Left, 900, room.Width, 560), Brush.Glow(540, 1180, 640, "#FFD98A", "#B0487C", "#2C0E46"));
        for (var i = 0; i < 3; i++)
            Door(318 + i * 152);
        canvas.DrawRect(SKRect.Create(room.Left, 1420, room.Width, 700), Brush.Down(1420, 1920, "#3A1448", "#160624"));
        using var carpet = SKPath.ParseSvgPathData("M300 1420 H780 L1060 2020 H20 Z");
        canvas.DrawPath(carpet, Brush.Down(1420, 1920, "#B23AD0", "#6E1C96"));
        // The gold lines run 14 inside the carpet's edge at the doors and 36 at its near end, so
        // the border widens with the view.
        foreach (var side in new[] { -1, 1 })
            canvas.DrawLine(540 + side * 226, 1420, 540 + side * 484, 2020, Brush.Line(Brass.Gold, 9));
    }

    void Door(float x)
    {
        canvas.DrawRoundRect(x, 1010, 140, 420, 16, 16, Brush.Fill("#5A1A50"));
        // The corner radius 54 is half the width, so the pane is fully round above and below.
        canvas.DrawRoundRect(x + 16, 1030, 108, 280, 54, 54, Brush.Glow(x + 70, 1180, 200, "#FFF6D0", "#FFC45A"));
        canvas.DrawRoundRect(x + 104, 1330, 14, 60, 7, 7, Brush.Fill(Brass.Gold));
    }
}
