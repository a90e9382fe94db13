/*
 * Paints a grinning face whose teeth are the cells, for Poster to print and cover. Picture lays
 * the horns, the face, the eyes and the black mouth, and Print then draws the cells over them, so
 * the teeth stand in the mouth and the bonus disc in the rim of the monocle. Tooth and Smile place
 * the teeth when the card is made, while the mouth is traced with numbers of its own, so the two
 * must be changed together.
 */
using SkiaSharp;

namespace Content.Art.Titles.Rubblon;

/// <summary>The devil hides his sixes behind a grin. What pays becomes a gold tooth; the bonus is his monocle.</summary>
sealed class DevilDollars : Poster
{
    public override string Main => Black;
    public override string Tint => "#44303A";
    /// <summary>
    /// Indices 0 to 4 are the upper teeth, 5 to 9 the lower ones, and 10 is the bonus, which
    /// Pattern finds as the last. Teeth 140 wide stand 146 apart, which leaves 6 between them.
    /// </summary>
    public override CardCell[] Cells { get; } = [.. Enumerable.Range(0, 10).Select(i => Tooth(102 + i % 5 * 146, (i < 5 ? 596 : 812) + Smile(i % 5), isUpper: i < 5)), CardCell.Disc(652, 424, 92)];

    /// <summary>
    /// A parabola around the middle column: columns 0 to 4 give -48, 0, 16, 0 and -48, so the upper
    /// teeth begin at 548, 596, 612, 596 and 548.
    /// </summary>
    static float Smile(int column) => -16 * (column - 2) * (column - 2) + 16;

    /// <summary>
    /// The rounder corners, 58 against 16, are where the two rows meet.
    /// </summary>
    static CardCell Tooth(float x, float y, bool isUpper) => isUpper ? new(x, y, 140, 206, 16, 58) : new(x, y, 140, 206, 58, 16);

    protected override void Picture(bool hasWon)
    {
        Draw(Box(0, 0, Width, Height), Black);
        Rays(464, 480, 20, Tint, 9);
        foreach (var side in new[] { 1, -1 })
            At(464, 0, 0, 1, () =>
            {
                // The flip happens within At, whose Restore undoes it, so the second horn starts
                // from an unflipped sheet.
                Sheet.Scale(side, 1);
                Draw(Trace("M250 330 C330 270 372 150 352 24 C432 120 470 290 372 420 Z"), Gold, Black, 8);
                Line(Trace("M330 256 L398 296 M362 182 L420 210"), Black, 7);
            });
        Draw(Trace("M464 322 C560 250 700 250 800 312 C900 390 922 560 918 720 C914 900 880 1040 800 1130 H128 C48 1040 14 900 10 720 C6 560 28 390 128 312 C228 250 368 250 464 322 Z"), Red, Black, 8);
        Draw(Trace("M186 430 C240 372 320 380 380 452 C320 480 240 482 186 430 Z"), Paper, Black, 8);
        Draw(Disc(296, 434, 25), Black);
        Line(Trace("M170 356 L390 410"), Black, 26);
        Line(Trace("M540 392 C580 310 690 290 770 330"), Black, 26);
        // The cell that Print lays here has the same middle and a radius of 92, so about 20 of the
        // rim stays visible around it.
        Draw(Disc(652, 424, 112), Gold, Black, 8);
        Line(Trace("M764 430 C820 440 870 470 960 450"), Gold, 9);
        Line(Trace("M438 540 q-14 -18 4 -32 M490 540 q14 -18 -4 -32"), Black, 11);
        Draw(Trace("M56 478 Q464 700 872 478 C896 640 886 860 842 992 Q464 1112 86 992 C42 860 32 640 56 478 Z"), Black);
        Name("Devil", 464, 84, 118, Paper, Red, 9);
        Name("Dollars", 464, 196, 118, Gold, Red, 9);
    }

    protected override void Pattern(SKRect cell, int index)
    {
        // (y - Top) / 24 counts the rows, and every second one is shifted by 20, half the distance
        // between scales. Both loops run up to 30 past the cell to fill its edges, and the clip in
        // Cover cuts off the rest.
        for (var y = cell.Top; y < cell.Bottom + 30; y += 24)
            for (var x = cell.Left + (y - cell.Top) / 24 % 2 * 20 - 10; x < cell.Right + 30; x += 40)
                Line(Trace($"M{x - 18} {y - 14} a18 18 0 0 0 36 0"), Raised, 5);
        var isBonus = index == Cells.Length - 1;
        At(cell.MidX, cell.MidY, 0, isBonus ? .8f : .9f, () =>
        {
            if (isBonus)
                Small("BONUS", 0, 0, 52, Dark);
            else
                Emblem(Pressed, Raised);
        });
    }

    /// <summary>A fork.</summary>
    protected override void Emblem(string ink, string back)
    {
        Line(Trace("M0 70 V-50 M-40 -46 V-22 C-40 12 40 12 40 -22 V-46"), ink, 15);
        foreach (var x in new[] { -40, 0, 40 })
            Draw(Trace($"M{x - 17} -42 L{x} -74 L{x + 17} -42 Z"), ink);
    }

    protected override void Places()
    {
        Say("6");
        Place(68);
        Say("+ 666");
        Place(68);
        Say("× 6 +");
        Put(66, () => Line(Disc(0, 0, 31), Dark, 5));
    }
}
