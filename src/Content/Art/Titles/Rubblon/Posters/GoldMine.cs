/*
 * Gives Poster a card of twelve cells in dark ground below a row of carts. Picture paints the sky
 * and the name first, then the ground, the rail and the carts, each by Cart around its own middle.
 * Pattern draws in the card's coordinates, not the cell's, and leaves it to the clip in Cover to
 * show the right piece. Gem serves both the rule and a sign in RubblonArt.
 */
using SkiaSharp;

namespace Content.Art.Titles.Rubblon;

/// <summary>A cut through the hill: numbers ride on top in their carts, and below one digs for the same.</summary>
sealed class GoldMine : Poster
{
    const int Carts = 4;

    public override string Main => "#D98A12";
    public override string Tint => "#E59E30";
    public override CardCell[] Cells { get; } = CardCell.Grid(40, 446, 4, 3, 203, 203, 12, 20);

    protected override void Picture(bool hasWon)
    {
        Draw(Box(0, 0, Width, Height), Main);
        Rays(464, 420, 22, Tint, 8);
        Name("Gold Mine", 464, 106, 156, Paper, Black, 13);
        Draw(Trace("M0 396 L928 396 V1104 H0 Z"), Black);
        Draw(Box(0, 392, Width, 14), Paper);
        for (var i = 0; i < 24; i++)
            Draw(Box(i * 40 + 4, 406, 20, 14), Main);
        // The first column has its middle at 40 + 203 / 2 = 141.5, and columns are 203 + 12 = 215
        // apart, so each cart stands over a column of cells. A change to the grid must be carried
        // over here.
        for (var i = 0; i < Carts; i++)
            Cart(141.5f + i * 215);
    }

    void Cart(float x)
    {
        Draw(Disc(x, 262, 64), Paper, Black, 6);
        Draw(Trace($"M{x - 84} 302 H{x + 84} L{x + 62} 368 H{x - 62} Z"), Black);
        Line(Trace($"M{x - 68} 318 H{x + 68}"), Main, 6);
        foreach (var side in new[] { -36, 36 })
            Draw(Disc(x + side, 372, 19), Paper, Black, 8);
    }

    /// <summary>One large picture runs over all the cells.</summary>
    protected override void Pattern(SKRect cell, int index)
    {
        // The same seed for each cell yields the same 90 stones, so a stone cut by a gap goes on
        // in the next cell. A generator shared by the cells would break the picture at their
        // edges.
        var random = new Random(5);
        for (var k = 0; k < 90; k++)
        {
            // Sizes run from 24 to 73 and are halved in whole numbers: a stone of 25 rises by 12.
            var (x, y, size) = (random.Next(30, 900), random.Next(440, 1100), 24 + random.Next(50));
            Draw(Trace($"M{x} {y} l{size} {-size / 2} l{size / 2} {size} Z"), k % 2 == 0 ? Raised : "#AAB3C0");
        }
        // 464 is the middle of the grid: 40 + (4 × 203 + 3 × 12) / 2.
        At(464, 768, 0, 4.5f, () => Emblem("#76808F", Raised));
    }

    /// <summary>A pick.</summary>
    protected override void Emblem(string ink, string back) => At(0, 0, 45, 1, () =>
    {
        Draw(Box(-8, -50, 16, 124, 5), ink);
        Draw(Trace("M-74 -20 C-50 -64 50 -64 74 -20 C40 -42 -40 -42 -74 -20 Z"), ink);
        Draw(Box(-14, -60, 28, 26, 5), ink);
    });

    public void Gem()
    {
        Draw(Trace("M-58 -14 L-32 -46 H32 L58 -14 L0 54 Z"), Black);
        Line(Trace("M-56 -14 H56 M-20 -14 L0 50 L20 -14 L0 -44 L-20 -14"), White, 5);
    }

    protected override void Places()
    {
        Put(66, () => Line(Disc(0, 0, 31), Dark, 5));
        Say("=");
        Place(72);
        Say("   × 3");
        Put(70, () => At(0, -2, 0, .6f, Gem));
    }
}
