/*
 * Paints what lies on the glass, over a street that is already there. Lights adds soft circles of
 * light, and Mist lays a veil with cleared runs and then sets drops on it with Drop, which Finger
 * uses as well. Places in Lights are shares of the room, while radii are plain canvas units.
 */
using SkiaSharp;
using static Content.Art.Solid;

namespace Content.Art.Titles.Ombrel;

/// <summary>The window glass between the street and the player.</summary>
static class Pane
{
    /// <summary>Lamps far out of focus.</summary>
    public static void Lights(SKCanvas canvas, SKRect room)
    {
        foreach (var (x, y, radius, colour) in new[] { (.11f, .17f, 84f, "#30FFC860"), (.31f, .125f, 50, "#26FFE0A0"), (.89f, .22f, 96, "#30FFAE50"), (.71f, .135f, 58, "#2290D8E0"), (.06f, .46f, 66, "#2290D8E0"), (.94f, .49f, 74, "#2CFFC860") })
        {
            using var glow = Brush.Fill(colour).Blurred(4);
            // Plus adds the lamp's colour to what lies below, so a lamp can only brighten the
            // street.
            glow.BlendMode = SKBlendMode.Plus;
            canvas.DrawCircle(room.Left + room.Width * x, room.Top + room.Height * y, radius, glow);
        }
    }

    /// <summary>Mist, with clear lines where drops ran down.</summary>
    public static void Mist(SKCanvas canvas, SKRect room, string colour, int drops)
    {
        const int runs = 9;
        // DstOut erases whatever its layer holds. With a layer of its own, only the mist becomes
        // thinner, by 40 percent along a run, and not the street.
        canvas.SaveLayer();
        canvas.DrawRect(room, Brush.Fill(colour));
        canvas.Grain(60, .16f);
        using var clear = Brush.Line("#66000000", 10);
        clear.BlendMode = SKBlendMode.DstOut;
        // The fixed seed gives the same pane each time; one more or one fewer draw from it shifts
        // all that follows.
        var random = new Random(5);
        var ends = new List<(float X, float Y, float Radius)>();
        for (var i = 0; i < runs; i++)
        {
            var (x, y, length) = (room.Left + random.NextSingle() * room.Width, room.Top + random.NextSingle() * room.Height * .78f, 120 + random.NextSingle() * room.Height * .22f);
            clear.StrokeWidth = 5 + random.Next(6);
            // The curve bends sideways but ends under its start, so the drop kept in ends sits
            // exactly at its foot.
            canvas.DrawPath(Trace($"M{x} {y} q{random.Next(-9, 9)} {length / 2} 0 {length}"), clear);
            ends.Add((x, y + length, 7 + random.Next(6)));
        }
        canvas.Restore();
        // The drops wait until the mist's layer is closed, so that no later run erases them.
        foreach (var (x, y, radius) in ends)
            Drop(canvas, x, y, radius);
        for (var i = 0; i < drops; i++)
            Drop(canvas, room.Left + random.NextSingle() * room.Width, room.Top + random.NextSingle() * room.Height, 2.5f + random.Next(7));
    }

    public static void Drop(SKCanvas canvas, float x, float y, float radius)
    {
        canvas.DrawCircle(x, y, radius, Brush.Down(y - radius, y + radius, "#50081C26", "#70E8F8FA"));
        canvas.DrawCircle(x, y, radius, Brush.Line("#40FFFFFF", 1.5f));
        canvas.DrawCircle(x - radius * .34f, y - radius * .36f, radius * .26f, Brush.Fill("#D0FFFFFF"));
    }
}
