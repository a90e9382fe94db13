/*
 * Supplies the looks of the letter wheel: the disc, its letters, the mark of a chosen letter and
 * the line between them. The shapes leave their details to a Finish, which paints onto the canvas
 * within the bounds it is given. Wheel hands its letter count on to Rose, which draws the whole
 * window from that number and the disc's radius.
 */
using SkiaSharp;

namespace Game;

/// <summary>A rose window with as many petals as letters. A chosen one turns ruby, and light runs on through the lead.</summary>
public sealed partial class CaskelSkin
{
    const float PetalLight = 76;

    public override Shape Wheel(int letters) => new()
    {
        IsOval = true, Fill = lead, Shadow = new(10, 16, shadow), Finish = new((canvas, bounds) => Rose(canvas, bounds.MidX, bounds.MidY, bounds.Width / 2, letters)),
    };

    public override Shape WheelLetter() => new()
    {
        IsOval = true, Fill = lead,
        Finish = new((canvas, bounds) =>
        {
            var radius = bounds.Width / 2;
            canvas.DrawCircle(bounds.MidX, bounds.MidY, radius * 0.93f, Brush.Glow(bounds.MidX - radius * 0.1f, bounds.MidY - radius * 0.2f, radius * 1.3f, "#FFFFFF", "#F2F6FF", "#C9DAFF"));
        }),
    };

    /// <summary>Its light shines on through the petal.</summary>
    public override Shape Picked() => new()
    {
        IsOval = true, Fill = new(SKColors.White, Palette.Hex("#D0A0B0")), Outline = new(8, lead), Gloss = 0.25f,
        Finish = new((canvas, bounds) =>
        {
            // The glow ends PetalLight beyond the disc's edge, and the Finish declares the same
            // Reach; change both together.
            var reach = bounds.Width / 2 + PetalLight;
            canvas.DrawCircle(bounds.MidX, bounds.MidY, reach, Brush.Glow(bounds.MidX, bounds.MidY, reach, "#00FFFFFF", "#00FFFFFF", "#00FFFFFF", "#84FFE0E8", "#30FFE0E8", "#00FFFFFF"));
        }, Reach: PetalLight),
    };

    public override Polyline Line() => new() { Width = 26, Edge = new(6, Palette.Hex("#60FFD0D8")) };

    static void Rose(SKCanvas canvas, float x, float y, float radius, int letters)
    {
        const float rim = 10;
        // There are two petals to a letter, in alternating ambers. The letter count seeds the
        // random tones, so a repaint gives the same window instead of a flickering one.
        var (inside, petals, random) = (radius - rim, 2 * letters, new Random(letters));
        var circle = SKRect.Create(x - inside, y - inside, 2 * inside, 2 * inside);
        for (var i = 0; i < petals; i++)
        {
            using var petal = new SKPathBuilder();
            petal.MoveTo(x, y);
            // Half a petal is taken off so that petal 0 is centred at the top. With 6 letters, 12
            // petals of 30 degrees result, and the first runs from -105 to -75.
            petal.ArcTo(circle, -90 + (i - 0.5f) * 360f / petals, 360f / petals, false);
            petal.Close();
            using var pane = petal.Detach();
            var (bounds, tone) = (pane.Bounds, Palette.Hex(i % 2 == 0 ? "#DE9524" : "#EEB044").Toward(Palette.Hex("#C87A14"), random.NextSingle() * 0.25f));
            canvas.DrawPath(pane, Brush.Along(new(bounds.Left, bounds.Top), new(bounds.Right, bounds.Bottom), tone.Toward(SKColors.White, 0.2f), tone));
            canvas.DrawPath(pane, Brush.Line(lead, 8));
        }
        canvas.DrawCircle(x, y, radius * 0.3f, Brush.Fill(lead));
        canvas.DrawCircle(x, y, radius * 0.27f, Brush.Glow(x, y, radius * 0.27f, "#FFF6D0", "#FFC65A"));
        // Drawn last, 16 wide around radius - 5, the rim covers the petals' outer ends at radius -
        // 10.
        canvas.DrawCircle(x, y, radius - rim / 2, Brush.Line(lead, 16));
    }
}
