/*
 * Paints a road that passes under nine cells and climbs to the sun, for Poster to print. Here
 * hasWon changes the picture: it paves the road in gold instead of paper, and RubblonArt makes an
 * extra print of this card with it. No cell is a bonus, so Pattern treats them all alike.
 */
using SkiaSharp;

namespace Content.Art.Titles.Rubblon;

/// <summary>A road winds past nine stones to the sun. Three equal stones pave it with gold.</summary>
sealed class PathToRiches : Poster
{
    public override string Main => "#127C80";
    public override string Tint => "#1B9290";
    public override CardCell[] Cells { get; } = CardCell.Grid(74, 356, 3, 3, 232, 204, 42, 46);

    protected override void Picture(bool hasWon)
    {
        const string up = "M738 458 C890 462 912 384 850 348 C812 328 786 322 780 270";
        var paving = hasWon ? Gold : Paper;
        Draw(Box(0, 0, Width, Height), Tint);
        Rays(780, 200, 18, Main);
        Draw(Star(780, 200, 166, 132, 22), Gold);
        Draw(Disc(780, 200, 114), Gold, Main, 8);
        var hill = Trace("M0 336 C240 300 420 318 600 322 S860 270 928 300 V1104 H0 Z");
        Draw(hill, Main, Black, 7);
        Dots(0, Width, 560, 1180, "#902B1520", 30);
        // The road is tied to the grid, whose cells have their middles at x 190, 464 and 738 and
        // at y 458, 704 and 950. Cells that move need a new road, and the climb must begin where
        // it ends, at 738, 458.
        var road = Trace("M-40 1080 C40 1010 90 950 190 950 H738 C905 950 905 704 738 704 H190 C25 704 25 458 190 458 H738");
        Inside(hill, () =>
        {
            // Both black shapes come before both pavings, or the black of the climb would cut
            // across the paved road. Widths of 104 and 90 leave 7 of black on each side, and the
            // climb keeps this down to its thin end, 34 against 20.
            Line(road, Black, 104);
            Draw(Limb(up, 104, 34), Black);
            Line(road, paving, 90);
            Draw(Limb(up, 90, 20), paving);
        });
        Sheet.DrawPath(road, Brush.Line(Black, 6).Dashed(22, 20));
        Name("Path to", 52, 92, 92, Paper, Black, 9, 0);
        Name("Riches", 52, 208, 158, Gold, Black, 13, 0);
    }

    protected override void Pattern(SKRect cell, int index)
    {
        for (var y = cell.Top - 20; y < cell.Bottom + 40; y += 34)
            for (var x = cell.Left - 10; x < cell.Right + 30; x += 40)
                Line(Trace($"M{x} {y} l14 -13 l14 13"), Raised, 7);
        At(cell.MidX, cell.MidY, 0, 1.15f, () => Emblem(Pressed, Raised));
    }

    /// <summary>A flag.</summary>
    protected override void Emblem(string ink, string back)
    {
        Draw(Trace("M-30 50 L-30 -52 L42 -26 L-16 0 L-16 50 Z"), ink);
        Draw(Trace("M-52 50 H34 V62 H-52 Z"), ink);
    }

    protected override void Places()
    {
        Place(104);
        Say("=");
        Place(104);
        Say("=");
        Place(104);
    }
}
