/*
 * Paints over a whole room or around the origin with the drawing helpers of Press, from back to
 * front, so a later call covers an earlier one. Ticket, Bank, Out and Film hand Inked a list of
 * path data with colours, from which it builds shadow, outline and fill; the other methods call
 * the helpers directly.
 */
using SkiaSharp;

namespace Content.Art.Titles.Rubblon;

/// <summary>The printer's counter, the sign over it, and his own icons: flat inks with a thick outline and its hard shadow.</summary>
sealed class Shop : Press
{
    const string Teal = "#1FA0A0";

    public void Counter(SKRect room)
    {
        // room.Top isn't added, so y is 47 percent of the way down only where the room starts at
        // 0: a height of 1000 gives 470.
        var (x, y) = (room.MidX, room.Height * .47f);
        Draw(Box(room.Left, room.Top, room.Width, room.Height), Red);
        Rays(x, y, 16, "#EE5434");
        Dots(room.Left, room.Right, room.Height * .6f, room.Height * 1.02f, "#70A81E18", 44);
        Dots(room.Left, room.Right, room.Height * .2f, -30, "#60A81E18", 44);
    }

    public void Logo() => At(515, 200, -5, 1, () => Name("Rubblon", 0, 0, 218, Paper, Black, 20, edge: 20));

    /// <summary>What the winnings are printed on.</summary>
    public void Ribbon()
    {
        var ribbon = Trace("M24 34 L974 14 L1000 184 L980 344 L34 360 L4 194 Z");
        Draw(Moved(ribbon, 14, 18), Black);
        Draw(ribbon, "#0E666A");
        Inside(ribbon, () => Rays(502, 186, 20, "#12FFFFFF"));
        Line(ribbon, Black, 9);
    }

    /// <summary>Comes down on each cell that pays.</summary>
    public void Stamp()
    {
        // The same star 5 to the right and 6 down, drawn first so that the gold one leaves only a
        // rim of it in sight.
        Draw(Star(5, 6, 92, 79, 16), Black);
        Draw(Star(0, 0, 92, 79, 16), Gold);
        Line(Disc(0, 0, 64), Black, 5);
        Draw(Star(0, 0, 48, 21, 5), Red);
    }

    /// <summary>Buys cards.</summary>
    public void Ticket() => Inked(("M-46 -22 H46 V-9 A9 9 0 0 0 46 9 V22 H-46 V9 A9 9 0 0 0 -46 -9 Z", Gold), (Icons.Drawing.Star(-8, 0, 16, 7, 5), Red), ("M22 -14 H27 V-6 H22 Z M22 0 H27 V8 H22 Z M22 13 H27 V18 H22 Z", Black));

    /// <summary>Keeps the winnings.</summary>
    public void Bank() => Inked(("M-44 -16 L0 -44 L44 -16 V-8 H-44 Z", Red), ("M-36 -8 H-20 V26 H-36 Z M-8 -8 H8 V26 H-8 Z M20 -8 H36 V26 H20 Z", White), ("M-46 26 H46 V42 H-46 Z", Gold), (Icons.Drawing.Star(0, -22, 8, 5, 8), Gold));

    /// <summary>
    /// The arrow comes last because its foot at 14 ends within the black slot, which runs from 10
    /// to 18.
    /// </summary>
    public void Out() => Inked(("M-44 -4 H44 V42 H-44 Z", Teal), ("M-30 10 H30 V18 H-30 Z", Black), ("M-12 14 V-20 H-28 L0 -48 L28 -20 H12 V14 Z", Gold));

    public void Film() => Inked(("M-44 -14 H44 V40 H-44 Z", White), ("M-46 -20 L40 -44 L45 -26 L-41 -2 Z", Gold), ("M-28 -25 L-14 -29 L-16 -9 L-30 -5 Z M0 -33 L14 -37 L12 -17 L-2 -13 Z", Black), ("M-10 0 L18 14 L-10 28 Z", Red));

    public void Gear()
    {
        // Mirrored in both axes: a point such as 37 -34 has three counterparts that must move with
        // it.
        Draw(Trace("M-9 -46H9L12 -32L24 -26L37 -34L48 -18L38 -8V8L48 18L37 34L24 26L12 32L9 46H-9L-12 32L-24 26L-37 34L-48 18L-38 8V-8L-48 -18L-37 -34L-24 -26L-12 -32Z"), Red, Red, 5);
        Draw(Disc(0, 0, 15), White);
    }

    /// <summary>Forward, or turned round back.</summary>
    public void Arrow(bool isBack) => At(0, 0, isBack ? 180 : 0, 1, () => Line(Trace("M-13 -30L17 0L-13 30"), Red, 17));

    public void Letter() => Name("i", -2, 2, 96, Red, Red, 0);

    void Inked(params (string Outline, string Colour)[] layers)
    {
        // The shadows of the whole icon come first; drawn layer by layer, a shadow would fall on
        // the colours of the layers before it.
        foreach (var (outline, _) in layers)
            Draw(Moved(Trace(outline), 3.5f, 4.5f), Black, Black, 7);
        foreach (var (outline, _) in layers)
            Line(Trace(outline), Black, 7);
        // The fills cover the inner part of the thick lines, so the layers are parted by less
        // black than the rim of the icon has.
        foreach (var (outline, colour) in layers)
            Draw(Trace(outline), colour, Black, 3);
    }
}
