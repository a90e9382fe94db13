/*
 * Paints the static scene under the pet and offers it as one ready FigureData. Paint works from
 * the back to the front: a block of earth with stones, a darker fringe, the lit grass, then tufts
 * and flowers from the position tables. Coordinates are centred on x = 0 with y negative upwards.
 */
using Engine;
using SkiaSharp;

namespace Pets;

/// <summary>The piece of ground on which a pet sits.</summary>
static class Meadow
{
    /// <summary>
    /// The fringe's locks reach at most 426 from the centre, so half the width, 430, just holds
    /// them.
    /// </summary>
    const int Width = 860, Height = 330;

    static readonly Coat grass = new("#D3F29A", "#8CD066", "#4E9A48"), rim = new("#7CC25A", "#58A74C", "#35793B"), earth = new("#D9A46E", "#AE7444", "#6C4024");
    static readonly SKColor shade = SKColor.Parse("#123A2A"), stone = SKColor.Parse("#E9D2B0");

    /// <summary>Along the edge, out of the way of paws and bowl.</summary>
    static readonly (float X, float Y, float Size)[] tufts = [(-352, -232, 0.9f), (-300, -176, 1.15f), (-214, -274, 0.7f), (236, -276, 0.7f), (306, -182, 1.2f), (366, -238, 0.85f)];

    static readonly (float X, float Y, string Petals)[] flowers =
        [(-322, -214, "#FFFFFF"), (-254, -170, "#FFC2DC"), (-272, -252, "#FFE27A"), (268, -172, "#FFE27A"), (336, -206, "#FFFFFF"), (286, -256, "#C9B6FF")];

    /// <summary>
    /// Static initialisers run from top to bottom, so the colours and tables above are ready before
    /// this is created.
    /// </summary>
    public static FigureData Figure { get; } = new(new("Meadow", Paint), new(Width, Height));

    static void Paint(SKCanvas canvas)
    {
        canvas.Round("M-414-226C-410-120-300-34-150-14C-60-2 70-4 160-18C310-42 410-124 414-226Z", earth, () =>
        {
            foreach (var (x, y, size) in new[] { (-262, -110, 15), (-176, -62, 10), (-60, -84, 13), (84, -52, 11), (176, -96, 16), (286, -118, 10) })
                canvas.Dot(x, y, size * 1.5f, size, stone.WithAlpha(120));
            // Shadow under the turf: it fades out between y = -130 and -90, around the fringe's
            // lower edge at -208 + 96 = -112.
            canvas.Soft(0, -170, 430, 80, shade.WithAlpha(120), 0.5f);
        });
        using var fringe = Fur.Fluff(0, -208, 426, 96, 44, 0.05f);
        canvas.Round(fringe, rim);
        // Ends at y = -138 in front, which leaves about 26 units of the fringe showing; at the
        // back it covers the fringe.
        canvas.RoundOval(0, -222, 414, 84, grass);
        canvas.Soft(-60, -244, 250, 44, grass.Light.WithAlpha(170), 0.2f);
        foreach (var (x, y, size) in tufts)
            Tuft(canvas, x, y, size);
        foreach (var (x, y, petals) in flowers)
            Flower(canvas, x, y, SKColor.Parse(petals));
    }

    static void Tuft(SKCanvas canvas, float x, float y, float size)
    {
        var saved = canvas.Save();
        canvas.Translate(x, y);
        // Scales around the tuft's root, so its foot stays at (x, y) whatever the size.
        canvas.Scale(size);
        canvas.Soft(0, 2, 34, 9, shade.WithAlpha(70));
        canvas.Fill("M-26 2C-30-16-38-26-46-32C-30-30-20-22-15-10C-16-30-14-44-6-58C-4-42-2-28 1-14C6-30 14-42 28-50C22-36 19-24 18-12C24-20 32-24 42-24C32-16 28-8 26 2Z", rim.Mid);
        canvas.Fill("M-14 2C-14-14-12-28-6-46C-3-30 0-18 2-8C8-22 14-32 24-40C16-24 14-10 14 2Z", grass.Mid);
        canvas.RestoreToCount(saved);
    }

    static void Flower(SKCanvas canvas, float x, float y, SKColor petals)
    {
        canvas.Soft(x, y + 3, 18, 6, shade.WithAlpha(70));
        // SVG paths need a point as decimal separator, whatever the user's culture. For (-322,
        // -214) this gives "M-322 -214L-321 -234".
        canvas.Line(FormattableString.Invariant($"M{x} {y}L{x + 1} {y - 20}"), rim.Mid, 4);
        for (var i = 0; i < 5; i++)
        {
            // Petals stand 72 degrees apart; the first, with sin 0 and cos 1, points straight up.
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 5);
            canvas.Dot(x + 1 + 8.5f * sin, y - 26 - 7 * cos, 6.6f, 5.8f, petals);
        }
        canvas.Dot(x + 1, y - 26, 4.8f, 4.2f, SKColor.Parse("#FFB52E"));
    }
}
