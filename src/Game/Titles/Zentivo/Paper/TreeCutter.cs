/*
 * Turns the name of a kind of tree into a list of coloured paper shapes. Make builds a cutter for
 * one tree, runs the method for that kind, adds lights if the land has them, and hands out the
 * cutter's list. The methods reach that list through Add, either directly or by way of Stem,
 * Branch, Bark and Clouds, and take their colours from tones and the land. Chance comes from the
 * Random that the caller gives, so an equally seeded one repeats a tree as long as the order of
 * draws is kept.
 */
using SkiaSharp;
using static Zentivo.Scissors;

namespace Zentivo;

/// <summary>
/// Cuts trees. Each stands on 0,0 and is 100 high and about 60 wide; the crown is three sheets, dark behind, light in front. A new kind is one method and
/// one line in <see cref="Make"/>.
/// </summary>
sealed partial class TreeCutter(Land land, SKColor color, Random random)
{
    /// <summary>The folds of a crown, and of what hangs on it.</summary>
    const int Sheets = 3, Hanging = 4;

    /// <summary>
    /// Make returns this very list. As each call has its own cutter, trees don't share it.
    /// </summary>
    readonly List<Cut> cuts = [];
    /// <summary>
    /// Indexed by sheet: 0 is shaded, 1 the plain colour, 2 lightened. Its length has to match
    /// Sheets, as the loops over the sheets index it.
    /// </summary>
    readonly SKColor[] tones = [color.Toward(land.Shade, .38f), color, color.Toward(land.Light, .34f)];

    public static List<Cut> Make(string kind, SKColor color, Land land, Random random)
    {
        var cutter = new TreeCutter(land, color, random);
        // An unknown name throws before anything is cut. Some names differ from their methods,
        // such as "leaf" for Poplar and "sweet" for Lollipop.
        Action cut = kind switch
        {
            "round" => cutter.Round, "pine" => cutter.Pine, "leaf" => cutter.Poplar, "birch" => cutter.Birch, "maple" => cutter.Maple, "gum" => cutter.Gum,
            "palm" => cutter.Palm, "cactus" => cutter.Cactus, "pear" => cutter.PricklyPear, "acacia" => cutter.Acacia, "baobab" => cutter.Baobab, "cherry" => cutter.Cherry,
            "mangrove" => cutter.Mangrove, "bamboo" => cutter.Bamboo, "willow" => cutter.Willow, "jungle" => cutter.Jungle,
            "toadstool" => cutter.Toadstool, "sweet" => cutter.Lollipop, "crystal" => cutter.Crystal, "fan" => cutter.Fan,
            _ => throw new ArgumentException($"No tree is called {kind}"),
        };
        cut();
        // The lights come after the tree, so their draws from random don't alter its shape.
        if (land.Lights)
            cutter.Lights();
        return cutter.cuts;
    }

    /// <summary>
    /// Each call uses up one number of random, so the order of calls is part of how a tree looks.
    /// </summary>
    float Some(float from, float to) => from + (to - from) * random.NextSingle();

    /// <summary>
    /// The fold is 0 for trunk and branches, sheet + 1 for the crown, and Hanging for what lies on
    /// it.
    /// </summary>
    void Add(SKPath path, SKColor paper, int fold) => cuts.Add(new(path, paper, fold));

    /// <summary>
    /// Up is negative, so top is below zero. The width is half of that at the foot and shrinks to
    /// .28 of it: 4.5 gives a foot 9 wide and a top of 2.52. Lean moves the top only, and without a
    /// paper the land's bark is used.
    /// </summary>
    void Stem(float width, float top, float lean = 0, SKColor? paper = null) => Add(
        Trace($"M{-width} 1Q{-width * .35f} {top * .3f} {lean - width * .28f} {top}H{lean + width * .28f}Q{width * .35f} {top * .3f} {width} 1Q0 4 {-width} 1Z"), paper ?? land.Bark, 0);

    /// <summary>
    /// Both sides run to the single point x + dx, y + dy, so a branch ends sharp. It is a cut of
    /// its own, on the same fold as the stem.
    /// </summary>
    void Branch(float x, float y, float dx, float dy, float width) => Add(
        Trace($"M{x - width} {y}Q{x + dx * .3f} {y + dy * .6f} {x + dx} {y + dy}Q{x + dx * .5f} {y + dy * .4f} {x + width} {y + width}Z"), land.Bark, 0);

    void Bark(string outline) => Add(SKPath.ParseSvgPathData(outline), land.Bark, 0);

    /// <summary>Clouds of leaves: where, how wide, and on which sheet.</summary>
    void Clouds(float high, int bumps, float turn, float point, params ReadOnlySpan<(float X, float Y, float Width, int Sheet)> clouds)
    {
        foreach (var (x, y, width, sheet) in clouds)
            Add(Cloud(x, y, width, width * high, bumps, Some(0, turn), point), tones[sheet], sheet + 1);
    }

    void Lights()
    {
        for (var i = 0; i < 8; i++)
        {
            // The two radii are drawn apart, so a light isn't on a true circle, but it stays
            // between 6 and 19 from the crown's middle at 0, -66.
            var (sin, cos) = MathF.SinCos(Some(0, Turn));
            Add(Disc(cos * Some(6, 19), -66 + sin * Some(6, 19), 1.9f), Land.Glow, Hanging);
        }
    }

    void Round()
    {
        Stem(4.5f, -60);
        Branch(0, -34, 13, -16, 1.6f);
        Branch(0, -40, -12, -14, 1.4f);
        // One draw serves all three sheets, which then have one bump fewer each: 9 gives 9, 8 and
        // 7.
        var bumps = random.Next(8, 11);
        for (var i = 0; i < Sheets; i++)
            Add(Cloud(-3.2f * i, -66 - 4f * i, 25 * (1 - i * .27f), 27 * (1 - i * .27f), bumps - i, Some(0, .2f)), tones[i], i + 1);
    }

    void Pine()
    {
        Stem(4, -40);
        // The sheets have 4, 3 and 2 tiers counted from the top, so the lowest branches show just
        // the dark paper.
        for (var i = 0; i < Sheets; i++)
        {
            var sheet = i;
            Add(Join(Enumerable.Range(0, 4 - i).Select(tier => PineTier(sheet, tier))), tones[i], i + 1);
        }
        // Snow uses the tiers' step of 19 and start of -100, and has to move with PineTier. Its
        // half widths of 5 to 17 stay within the tiers' 11 to 27.8.
        for (var tier = 0; tier < 4 && land.Snow; tier++)
        {
            var (w, y) = (5 + tier * 4f, -100 + tier * 19f);
            Add(Trace($"M0 {y - .5f}Q{w * .5f} {y + 9} {w} {y + 15}Q{w * .6f} {y + 13} {w * .35f} {y + 17}Q0 {y + 12} {-w * .4f} {y + 16}Q{-w * .7f} {y + 12} {-w} {y + 15}Q{-w * .5f} {y + 9} 0 {y - .5f}Z"), SKColors.White, Hanging);
        }
    }

    static SKPath PineTier(int sheet, int tier)
    {
        // A tier is 30 high but the next starts 19 lower, so they overlap by 11. On sheet 0, tier
        // 3 reaches from -43 to -13.
        var (w, top, foot) = ((11 + tier * 5.6f) * (1 - sheet * .16f), -100 + tier * 19 + sheet * 2.5f, -70 + tier * 19 + sheet * 2.5f);
        return Trace($"M{-sheet * 1.4f} {top}Q{w * .4f} {top + 18} {w} {foot}L{w * .55f} {foot - 3}L{w * .3f} {foot + 2}L0 {foot - 2}L{-w * .35f} {foot + 2}L{-w * .6f} {foot - 3}L{-w} {foot}Q{-w * .4f} {top + 18} {-sheet * 1.4f} {top}Z");
    }

    void Poplar()
    {
        Stem(3.4f, -50);
        // Each sheet starts 7 higher and is 20 shorter, so the tips lie at -101, -88 and -75.
        for (var i = 0; i < Sheets; i++)
            Add(Leaf(-i * 1.6f, -21 - i * 7, 0, 80 - i * 20, 25 - i * 7), tones[i], i + 1);
        Add(Trace($"M-3.6 -28Q-2.4 -50 -3 -72Q-1.6 -50 -2.4 -28Z"), tones[0], Hanging);
    }

    void Birch()
    {
        var white = new SKColor(0xFF, 0xFB, 0xF0);
        Stem(3.6f, -92, Some(-3, 3), white);
        Add(Trace($"M0 -40Q8 -52 15 -60Q7 -56 0 -46ZM0 -52Q-8 -62 -14 -74Q-4 -66 0 -58Z"), white, 0);
        for (var i = 0; i < 7; i++)
        {
            // The side alternates between -1 and 1, which puts the bark marks on the left and
            // right edge in turn, from -6 up to -60.
            var (y, side) = (-6 - i * 9f, i % 2 * 2 - 1);
            Add(Trace($"M{side * 2.4f} {y}Q{side * .4f} {y - 1.4f} {-side * .3f} {y - .4f}Q{side * .6f} {y + .9f} {side * 2.4f} {y + 1.2f}Z"), land.Shade, 0);
        }
        Clouds(.94f, 9, .2f, .2f, (9, -54, 14, 0), (-10, -64, 15, 0), (5, -80, 17, 0), (-8, -68, 10, 1), (8, -58, 9, 1), (3, -84, 12, 1), (1, -87, 7, 2), (-10, -71, 5.5f, 2), (7, -61, 5, 2));
    }

    void Maple()
    {
        Stem(4.5f, -66, 1);
        Branch(0, -34, 14, -16, 1.6f);
        Branch(0, -40, -13, -15, 1.5f);
        Clouds(.96f, 9, .2f, .42f, (-12, -58, 15, 0), (13, -60, 15, 0), (1, -76, 20, 0), (-13, -61, 10, 1), (13, -64, 9.5f, 1), (0, -80, 14, 1), (-2, -84, 8, 2), (-14, -64, 5, 2), (12, -67, 5, 2));
    }

    void Cherry()
    {
        Bark("M-5 1Q-1 -16 -6 -32Q-14 -48 -24 -56L-22 -59Q-10 -52 -3 -42Q2 -56 2 -72L6 -72Q6 -56 4 -46Q12 -52 20 -64L23 -62Q14 -44 4 -32Q1 -16 5 1Z");
        Clouds(.86f, 8, .1f, 0, (-18, -62, 14, 0), (2, -78, 18, 0), (19, -66, 13, 0), (-19, -65, 9.5f, 1), (0, -81, 13, 1), (19, -69, 8.5f, 1), (-3, -85, 7.5f, 2), (-20, -68, 5, 2), (18, -71, 4.5f, 2));
        // The blossoms are scattered over a rectangle and not tied to the clouds, so the range has
        // to be kept near the crown.
        for (var i = 0; i < 9; i++)
            Add(Cloud(Some(-26, 26), Some(-92, -54), 1.9f, 1.9f, 5, Some(0, 1), .35f), land.Light, Hanging);
    }

    void Willow()
    {
        Bark("M-5 1Q-1 -24 -6 -52L0 -72L6 -52Q1 -24 5.5 1Z");
        for (var i = 0; i < Sheets; i++)
        {
            // The lambda takes a copy, since a for loop has one variable for all its passes. The
            // strands run from -4 to 4, then -3 to 3, then -2 to 2.
            var sheet = i;
            Add(Join(Enumerable.Range(-4 + i, 9 - 2 * i).Select(strand => WillowStrand(sheet, strand)).Append(Oval(0, -80 + i * 2, 22 - i * 5, 15 - i * 3))), tones[i], i + 1);
        }
    }

    /// <summary>
    /// The square of k lets the outer strands hang lower: on sheet 0 the tip's right corner is at
    /// -30 for k 0 and at -22 for k 4 or -4. Each further sheet ends 13 higher.
    /// </summary>
    static SKPath WillowStrand(int i, int k) => Trace(
        $"M{k * 2} {-94 + i * 4}Q{k * 7.6f} {-88 + i * 3} {k * 6.9f + 3} {-30 - i * 13 + k * k * .5f}Q{k * 6.6f} {-24 - i * 13 + k * k * .5f} {k * 6.9f - 3} {-32 - i * 13 + k * k * .5f}Q{k * 4} {-80} {k * 2 - 5} {-92 + i * 4}Z");
}
