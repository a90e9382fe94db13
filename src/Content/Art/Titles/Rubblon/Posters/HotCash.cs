/*
 * Builds a card whose ten cells form a pyramid inside a bonfire, and also holds several signs.
 * Poster calls Picture, Pattern and Emblem, while RubblonArt calls LoneStar, Dice, Note and
 * BurningNote directly, each drawn around the origin. Flame is the shape that foil, coin and
 * burning note share; they differ in the inks and the size they give it.
 */
using SkiaSharp;

namespace Content.Art.Titles.Rubblon;

/// <summary>A bonfire of ten cells. Notes in it pay; one that burns pays twice.</summary>
sealed class HotCash : Poster
{
    public override string Main => "#3B3F8F";
    public override string Tint => "#4A50A8";
    public override string Dark => "#23265E";
    public override CardCell[] Cells { get; } = [.. Enumerable.Range(0, 10).Select(Cell)];

    static CardCell Cell(int index)
    {
        // Rows hold 1, 2, 3 and 4 cells, so a row begins at index row × (row + 1) / 2. Index 4
        // falls in row 2, which begins at 3: x is 464 - 294 + 7 + 196 = 373 and y is 290 + 388 =
        // 678. The cell is 182 wide, so its middle is at 464, the axis of the pyramid. The 7 is
        // half the gap of 14 between cells.
        var row = index < 1 ? 0 : index < 3 ? 1 : index < 6 ? 2 : 3;
        return new(464 - (row + 1) * 98 + 7 + (index - row * (row + 1) / 2) * 196, 290 + row * 194, 182, 180, 30, 30);
    }

    protected override void Picture(bool hasWon)
    {
        Draw(Box(0, 0, Width, Height), Main);
        Rays(464, 760, 20, Tint, 9);
        var fire = Trace("M470 16 C500 130 600 170 604 300 C640 290 648 250 644 214 C730 300 712 420 742 480 C776 470 792 440 796 400 C880 520 846 640 872 690 C900 690 910 670 916 650 C960 800 960 1000 900 1130 H28 C-32 1000 -32 800 12 640 C26 690 44 700 62 690 C70 610 60 540 128 440 C134 480 150 500 180 500 C206 430 190 330 280 240 C282 290 296 320 326 320 C340 190 450 150 470 16 Z");
        Draw(fire, Red, Dark, 8);
        Inside(fire, () => Dots(0, Width, 520, 1120, Gold, 34));
        Name("Hot", 196, 122, 140, Gold, Dark);
        Name("Cash", 728, 122, 140, Gold, Dark);
    }

    protected override void Pattern(SKRect cell, int index)
    {
        // Whole numbers throughout: k % 5 is the column and k / 5 the row, and odd rows move right
        // by 18, about half the step of 37.
        for (var k = 0; k < 25; k++)
            At(cell.Left + 18 + k % 5 * 37 + k / 5 % 2 * 18 - 9, cell.Top + 18 + k / 5 * 37, 0, .2f, () => Flame(Raised, Raised));
        At(cell.MidX, cell.MidY, 0, .92f, () => Emblem(Pressed, Raised));
    }

    protected override void Emblem(string ink, string back) => Flame(ink, back);

    /// <summary>
    /// The second colour fills a smaller flame inside the first. With the same colour twice, as in
    /// the small flames of Pattern, a plain silhouette is left.
    /// </summary>
    void Flame(string ink, string back)
    {
        Draw(Trace("M4 -74 C14 -34 54 -22 50 26 C48 58 24 72 0 72 C-26 72 -50 56 -50 22 C-50 0 -38 -12 -32 -32 C-24 -20 -20 -14 -12 -14 C-4 -30 -8 -52 4 -74 Z"), ink);
        Draw(Trace("M2 0 C8 18 26 24 24 44 C22 58 12 64 0 64 C-14 64 -24 56 -24 40 C-24 24 -4 18 2 0 Z"), back);
    }

    public void Note()
    {
        Draw(Box(-56, -30, 112, 60, 8), Main);
        Line(Box(-47, -21, 94, 42, 4), White, 4);
        Draw(Star(0, 0, 17, 8, 5), White);
    }

    public void BurningNote()
    {
        // The side flames come first, so the larger one stands in front of them. Their feet end at
        // about -3 and 6, hidden by the note, which is painted last and reaches from -30 to 30.
        foreach (var (x, size) in new[] { (-34, .46f), (34, .46f), (0, .66f) })
            At(x, -22 - size * 30, 0, size, () => Flame(Red, White));
        Draw(Box(-56, -30, 112, 60, 8), Red);
        Line(Box(-47, -21, 94, 42, 4), White, 4);
        Draw(Star(0, 0, 17, 8, 5), White);
    }

    public void LoneStar() => Draw(Star(0, 4, 60, 27, 5), Main);

    public void Dice() => At(0, 0, -9, 1, () =>
    {
        Draw(Box(-46, -46, 92, 92, 18), Main);
        foreach (var (x, y) in new[] { (-23, -23), (23, 23), (0, 0), (23, -23), (-23, 23) })
            Draw(Disc(x, y, 9), White);
    });

    /// <summary>
    /// The picture of the sum is 610 points wide, and whatever these places and words need beyond
    /// that is cut off.
    /// </summary>
    protected override void Places()
    {
        Put(96, () => At(0, 0, 0, .85f, Note));
        Place(92);
        Say("+ 2 ×");
        Put(96, () => At(0, 12, 0, .68f, BurningNote));
        Place(92);
    }
}
