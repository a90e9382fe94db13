/*
 * Draws a palm on a small island before a low sun. Sky, sun, sea and sand are laid from back to
 * front, then trunk, leaves and nuts under one shared shadow. Frond builds a single leaf that
 * grows from 0, 0 to the right, and Palm turns and mirrors it into a crown.
 */
using SkiaSharp;

namespace Content.Art.Titles.Icons;

static partial class TitleIcons
{
    static void Palm(SKCanvas canvas)
    {
        canvas.Ground("#4FB8EE", "#A6E2F4", "#FFF0CC");
        canvas.DrawCircle(52, 42, 33, Brush.Down(9, 75, "#FFF3B8", "#FFB648", "#FF8A2A"));
        canvas.DrawRect(0, 68, 100, 40, Brush.Down(68, 100, "#2FB4D4", "#1478B8"));
        canvas.Stroke("#B0FFFFFF", 1.6f, "M30 74H44M58 78H72M16 81H30M74 72H84");
        canvas.Shape(Brush.Down(80, 100, "#FFE9B4", "#E8B468"), "M8 104C20 82 76 78 96 104Z");
        canvas.Lifted("#70103A50", () =>
        {
            canvas.Shape(Brush.Along(new(36, 60), new(52, 62), "#A8703C", "#6A3C1C"), "M36 91C44 78 47 60 46 38L53 38C56 60 54 78 50 91Z");
            canvas.Stroke("#80401C08", 1.5f, "M40 83L52 84M43.500 73L53.500 73.500M46 63L54.500 63M46.500 53L54 52.500");
            // At mirrors before it turns, so the left leaves need the opposite angle to rise as
            // the right ones do. The nuts come afterwards and cover the place where the leaves
            // meet.
            foreach (var (turn, length, side, colour) in new[] { (-8f, 40f, 1, "#14663C"), (-8, 40, -1, "#14663C"), (34, 36, 1, "#1E8048"), (34, 36, -1, "#1E8048"), (-46, 32, 1, "#2F9C50"), (-50, 32, -1, "#2F9C50") })
                canvas.At(50, 37, () => Frond(canvas, length, colour), turn * side, side);
            canvas.Disc(46, 41, 4.4f, "#8A4A22");
            canvas.Disc(54, 42, 4.4f, "#A65E2C");
        });
    }

    /// <summary>A palm's leaf that hangs over to the right.</summary>
    static void Frond(SKCanvas canvas, float length, string colour)
    {
        const int teeth = 7;
        // The same curve as the leaf's upper edge below: halfway along, both lie at -0.075 of the
        // length, and at the end both at 0.4.
        SKPoint Rib(float at) => new(length * at, length * (1.1f * at * at - .7f * at));
        using var leaf = new SKPathBuilder();
        leaf.MoveTo(0, 0);
        leaf.QuadTo(length * .5f, -length * .35f, length, length * .4f);
        // Goes back from the tip to the stem to close the outline. Even steps hang down by up to
        // 0.34 of the length and odd ones by 0.14, which cuts the teeth; the sine makes them
        // shorter towards both ends.
        for (var i = teeth * 2 - 1; i > 0; i--)
        {
            var (at, rib) = (i / (teeth * 2f), Rib(i / (teeth * 2f)));
            leaf.LineTo(rib.X - length * .04f, rib.Y + length * (i % 2 == 0 ? .34f : .14f) * MathF.Sin(MathF.PI * (.12f + at * .8f)));
        }
        leaf.Close();
        using var outline = leaf.Detach();
        canvas.DrawPath(outline, Brush.Down(-length * .2f, length * .5f, Drawing.Mix(colour, "#B8EC6A", .45f), colour));
    }
}
