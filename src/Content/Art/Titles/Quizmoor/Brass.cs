/*
 * Draws brass signs, bulbs and stars straight onto the canvas it was given. Sign is the largest
 * piece: it cuts frame and board with Ticket, raises the frame with Solid and sets Bulb after Bulb
 * along a path inside it. Star stands alone and is used by the house front. Each method leaves the
 * canvas where it found it.
 */
using SkiaSharp;

namespace Content.Art.Titles.Quizmoor;

/// <summary>Signs, lamps and stars of the theatre.</summary>
sealed class Brass(SKCanvas canvas)
{
    public const string Gold = "#FFD47A", Edge = "#7A4516";

    /// <summary>A panel whose corners are bitten out by circles.</summary>
    static SKPath Ticket(SKRect room, float bite)
    {
        // All four circles go into one path, so a single cut takes all corners. The caller owns
        // the path that comes back.
        using var whole = new SKPathBuilder();
        whole.AddRect(room);
        using var corners = new SKPathBuilder();
        foreach (var (x, y) in new[] { (room.Left, room.Top), (room.Right, room.Top), (room.Left, room.Bottom), (room.Right, room.Bottom) })
            corners.AddCircle(x, y, bite);
        using var all = whole.Detach();
        using var bitten = corners.Detach();
        return all.Op(bitten, SKPathOp.Difference);
    }

    /// <summary>A thing with a lip and a soft shadow below it.</summary>
    public void Solid(SKPath path, SKPaint face, float depth, string lip = Edge)
    {
        // The moves add up to zero: at depth 12 the shadow lies 22.8 down, the lip 12, and the
        // face at the path's own place. Sign relies on this when it draws the board next.
        canvas.Translate(0, depth * 1.9f);
        canvas.DrawPath(path, Brush.Fill("#A0100418").Blurred(depth * 1.1f));
        canvas.Translate(0, -depth * .9f);
        canvas.DrawPath(path, Brush.Fill(lip));
        canvas.Translate(0, -depth);
        canvas.DrawPath(path, face);
    }

    /// <summary>A dark board in a brass frame, with bulbs all round of which every so-manieth is out.</summary>
    public void Sign(SKRect room, int litEvery)
    {
        using var frame = Ticket(room, 44);
        using var board = Ticket(SKRect.Inflate(room, -11, -11), 44);
        Solid(frame, Brush.Down(room.Top, room.Bottom, "#FFE9AE", "#F0B650", "#C98230"), 12);
        canvas.DrawPath(board, Brush.Down(room.Top, room.Bottom, "#4A1660", "#2A0C38"));
        using var round = new SKPathBuilder();
        round.AddRoundRect(new SKRoundRect(SKRect.Inflate(room, -34, -34), 36));
        using var way = round.Detach();
        using var measure = new SKPathMeasure(way);
        // Dividing by the whole count spreads the remainder, so the ring closes without a gap. A
        // path of about 2110 gets 34 bulbs, a little over 62 apart.
        var count = (int)(measure.Length / 62);
        for (var i = 0; i < count; i++)
            if (measure.GetPosition(measure.Length * i / count) is var at)
                Bulb(at.X, at.Y, 12, i % litEvery != litEvery - 1);
    }

    public void Bulb(float x, float y, float radius, bool isLit = true)
    {
        // The halo goes below the glass, and a dark bulb has none.
        if (isLit)
            canvas.DrawCircle(x, y, radius * 2.3f, Brush.Glow(x, y, radius * 2.3f, "#B0FFD978", "#00FFC850"));
        canvas.DrawCircle(x, y, radius, isLit ? Brush.Glow(x - radius * .2f, y - radius * .25f, radius * 1.15f, "#FFFFFF", "#FFF0B8", "#FFC24A")
            : Brush.Glow(x - radius * .3f, y - radius * .3f, radius * 1.3f, "#8B6478", "#4E2A48"));
    }

    public void Star(float x, float y, float radius)
    {
        using var path = new SKPathBuilder();
        for (var i = 0; i < 10; i++)
        {
            // A quarter turn is taken off so that point 0 is straight up, since y grows downwards.
            // Even points lie on the radius and odd ones at .42 of it, which gives five tips.
            var (sin, cos) = MathF.SinCos((i / 10f - .25f) * MathF.Tau);
            var at = new SKPoint(x + cos * radius * (i % 2 == 0 ? 1 : .42f), y + sin * radius * (i % 2 == 0 ? 1 : .42f));
            if (i == 0)
                path.MoveTo(at);
            else
                path.LineTo(at);
        }
        path.Close();
        using var star = path.Detach();
        canvas.DrawPath(star, Brush.Fill(Gold));
        canvas.DrawCircle(x, y, radius * 2.3f, Brush.Glow(x, y, radius * 2.3f, "#80FFD978", "#00FFC850"));
    }
}
