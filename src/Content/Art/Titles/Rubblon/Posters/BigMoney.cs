/*
 * Supplies the artwork of one card to Poster, which calls Picture for the ground, then outlines
 * the cells over it, and calls Pattern once per cell for the foil. Picture paints from back to
 * front, with Elephant between the ground and the cloth. Places writes the rule through the cursor
 * that Sum resets, and Cross is painted both there and by RubblonArt as a sign.
 */
using SkiaSharp;

namespace Content.Art.Titles.Rubblon;

/// <summary>An elephant carries nine cells on its cloth and lifts a tenth: the bonus.</summary>
sealed class BigMoney : Poster
{
    public override string Main => "#7B2A68";
    public override string Tint => "#8E3A7A";
    /// <summary>
    /// The disc must stay last, because Pattern knows the bonus by its index. The grid is 3 × 174 +
    /// 2 × 12 = 546 wide and so runs from 56 to 602, within the cloth that Picture lays from 34 to
    /// 628.
    /// </summary>
    public override CardCell[] Cells { get; } = [.. CardCell.Grid(56, 430, 3, 3, 174, 166, 12, 22), CardCell.Disc(796, 196, 98)];

    protected override void Picture(bool hasWon)
    {
        Draw(Box(0, 0, Width, Height), Main);
        Rays(796, 196, 20, Tint, 9);
        Dots(0, Width, 760, 1104, "#B62B1520", 28);
        Draw(Box(0, 1062, Width, 60), Gold, Black, 7);
        Elephant();
        var cloth = Box(34, 404, 594, 566, 26);
        Draw(cloth, Gold, Black, 8);
        Draw(Box(46, 418, 570, 538, 22), Main);
        for (var i = 0; i < 14; i++)
            Draw(Trace($"M{38 + i * 42} 966 h40 l-20 34 Z"), Gold, Black, 5);
        Draw(Trace("M636 440 C690 430 716 500 710 590 C704 680 676 730 648 716 C634 708 632 690 632 660 V440 Z"), "#F3DDB8", Black, 8);
        Name("Big", 40, 126, 228, Gold, Black, 15, 0);
        Name("Money", 50, 300, 150, Paper, Black, 12, 0);
    }

    void Elephant()
    {
        // The far legs come first, so that the body covers their upper ends.
        var farLegs = Box(170, 900, 120, 164, 20).Op(Box(560, 900, 110, 164, 20), SKPathOp.Union);
        Draw(farLegs, "#E8D3AE", Black, 8);
        var body = Trace("M22 1062 V620 C22 440 130 376 300 376 H640 C740 376 790 450 790 560 C790 660 770 740 700 780 V1062 H556 V960 H176 V1062 Z");
        // Trunk and body become one path before they are drawn; drawn apart, an outline would run
        // across the place where they meet.
        var whole = body.Op(Limb("M716 640 C790 770 900 700 876 540 C862 440 800 430 797 322", 150, 56), SKPathOp.Union);
        Draw(Moved(whole, 12, 14), Black);
        Draw(whole, Paper, Black, 8);
        foreach (var (x, y, turn) in new[] { (858, 655, 35), (878, 600, 8), (876, 545, -8), (856, 485, -26), (825, 432, -30), (806, 384, -14) })
            At(x, y, turn, 1, () => Line(Trace("M-12 0 q14 8 28 0"), Black, 5));
        Line(Trace("M24 640 C-6 700 30 760 8 820"), Black, 12);
        foreach (var x in new[] { 34, 76, 118, 574, 614, 654 })
            Draw(Trace($"M{x} 1062 a18 18 0 0 1 36 0 Z"), White, Black, 5);
        Draw(Trace("M742 664 C770 730 810 756 866 750 C820 806 730 786 700 712 Z"), White, Black, 6);
        Draw(Disc(748, 540, 14), Black);
        Line(Trace("M724 502 q24 -18 48 0"), Black, 7);
    }

    protected override void Pattern(SKRect cell, int index)
    {
        // The rings grow to a radius of 132 and would leave the cell, but Cover clips this
        // painting to the cell's outline.
        for (var k = 6; k > 0; k--)
            Line(Disc(cell.MidX, cell.MidY, k * 22), Raised, 7);
        At(cell.MidX, cell.MidY, 0, .82f, () =>
        {
            if (index == Cells.Length - 1)
                Small("BONUS", 0, 0, 52, Dark);
            else
                Emblem(Pressed, Raised);
        });
    }

    /// <summary>
    /// Eye and ear are laid over the body in the second colour, so they show only where it differs
    /// from the ink.
    /// </summary>
    protected override void Emblem(string ink, string back)
    {
        Draw(Trace("M-58 52 V-4 C-58 -40 -34 -52 0 -52 H8 C44 -52 58 -34 58 -6 C58 18 54 26 66 30 C58 46 34 42 36 10 C34 14 26 18 20 18 V52 H-4 V26 H-32 V52 Z"), ink);
        Draw(Disc(34, -18, 6), back);
        Line(Trace("M10 -42 C-8 -30 -8 -2 8 4"), back, 6);
    }

    public void Cross() => Line(Trace("M-34 -34 L34 34 M34 -34 L-34 34"), Main, 28);

    protected override void Places()
    {
        for (var i = 0; i < 3; i++)
            Place(68);
        Say("×");
        Put(56, () => At(0, 0, 0, .62f, Cross));
        Say("+");
        Put(70, () => Line(Disc(0, 0, 31), Dark, 5));
    }
}
