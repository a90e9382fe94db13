/*
 * Each method here takes no arguments and appends its outlines to the cutter's shared list through
 * Add, so Make can run any of them the same way. Fold 0 takes the foot, folds 1 to 3 the sheets in
 * the order of tones, and Hanging the ornaments. None of them draws from random, so the shapes
 * depend on nothing but the numbers written here.
 */
using SkiaSharp;
using static Zentivo.Scissors;

namespace Zentivo;

/// <summary>Trees that grow nowhere else.</summary>
sealed partial class TreeCutter
{
    void Toadstool()
    {
        Add(Trace($"M-7 1Q-3 -30 -5 -62H5Q3 -30 8 1Q0 4 -7 1Z"), land.Light, 0);
        Add(Trace($"M-10 -44Q0 -38 10 -44L6 -52H-6Z"), land.Light.Toward(tones[0], .3f), 0);
        // The left rim moves in from -29 to -15 and the right from 29 to 11, so each lighter cap
        // is narrower and sits further left.
        for (var i = 0; i < Sheets; i++)
            Add(Trace($"M{-29 + i * 7} {-56 - i * 7}Q{-26 + i * 6} {-98 + i * 2} {-i * 2} {-98 + i * 2}Q{26 - i * 8} {-98 + i * 2} {29 - i * 9} {-56 - i * 7}Q0 {-64 - i * 5} {-29 + i * 7} {-56 - i * 7}Z"), tones[i], i + 1);
        foreach (var (x, y, radius) in new[] { (-14f, -74f, 4.2f), (2, -86, 4.6f), (14, -72, 3.6f), (-1, -70, 2.6f), (-20, -63, 2.2f), (21, -62, 2) })
            Add(Oval(x, y, radius, radius * .84f), land.Light, Hanging);
    }

    void Lollipop()
    {
        Stem(2.6f, -60, 0, SKColors.White);
        for (var i = 0; i < Sheets; i++)
            Add(Disc(-i * 1.6f, -68 - i * 1.6f, 28 - i * 8.4f), tones[i], i + 1);
        Add(Trace($"M-3 -72C6 -84 20 -74 16 -60C12 -46 -10 -44 -18 -58C-14 -50 4 -46 10 -60C13 -70 4 -76 -3 -72Z"), SKColors.White, Hanging);
    }

    void Crystal()
    {
        Add(Trace($"M-5 1L-2 -34H2L5 1Z"), tones[0], 0);
        // Sheet 0 is a shard's whole outline, sheet 1 its left side and sheet 2 a thin glint. The
        // outline's lowest point is at x 0 for each shard, so the side ones run into the middle
        // one.
        foreach (var sheet in new[] { 0, 1, 2 })
            foreach (var (x, w, top, foot) in new[] { (-13f, 8f, -66f, -24f), (14, 8, -74, -22), (0, 12, -100, -16) })
                Add(sheet switch
                {
                    0 => Trace($"M{x} {top}L{x + w} {top * .7f}L{x + w * .7f} {foot}L0 {foot + 12}L{x - w * .7f} {foot}L{x - w} {top * .7f}Z"),
                    1 => Trace($"M{x} {top}L{x - w} {top * .7f}L{x - w * .7f} {foot}L{x} {foot + 4}Z"),
                    _ => Trace($"M{x} {top}L{x + w * .3f} {top * .72f}L{x} {foot}L{x - w * .36f} {top * .68f}Z"),
                }, tones[sheet], sheet + 1);
    }

    void Fan()
    {
        Stem(3.4f, -46);
        for (var i = 0; i < Sheets; i++)
        {
            // On the first sheet the middle leaf is 70 long and the outermost, turned by 51
            // degrees, 70 - 3 * 7 = 49.
            var (sheet, length) = (i, new[] { 70, 55, 38 }[i]);
            Add(Join(Enumerable.Range(-3, 7).Select(k => Leaf(0, -28 - sheet * 4, k * 17, length - MathF.Abs(k) * 7, 9 - sheet * 2))), tones[i], i + 1);
        }
        Add(Disc(0, -30, 5), land.Flower, Hanging);
    }
}
