/*
 * Each method cuts one kind of tree and leaves its shapes in the shared list through Add. Trunks
 * go on fold 0; a crown's sheet takes tones[sheet] and fold sheet + 1, and these two have to stay
 * in step; what hangs on the crown takes Hanging. Palm, Cactus and Bamboo draw from random
 * themselves, Acacia and Baobab through Clouds, so adding or moving a draw changes what the later
 * ones give. The other kinds have fixed shapes.
 */
using SkiaSharp;
using static Zentivo.Scissors;

namespace Zentivo;

/// <summary>Trees of warm and dry lands.</summary>
sealed partial class TreeCutter
{
    void Palm()
    {
        // The second factor is -1 or 1, so the trunk bends by 5 to 11 to either side and never
        // stands straight.
        var lean = Some(5, 11) * (random.Next(2) * 2 - 1);
        Add(Trace($"M-4.5 1Q{-lean * .5f - 1} -34 {lean - 1.8f} -74H{lean + 1.8f}Q{-lean * .5f + 4} -34 4 1Z"), land.Bark, 0);
        for (var i = 1; i < 7; i++)
        {
            var up = i / 7f;
            // This is a point on the trunk's own curve, whose control point lies near -lean / 2,
            // so the rings stay on the bent trunk. With lean 10 and i 4, up is .57 and the ring
            // lies at about 0.8, -42. If the trunk's outline changes, this has to change with it.
            var (x, y) = (-lean * up * (1 - up) + lean * up * up, -74 * up);
            Add(Trace($"M{x - 3} {y}Q{x} {y + 2} {x + 3} {y}Q{x} {y + 3.6f} {x - 3} {y}Z"), land.Bark.Toward(land.Shade, .4f), 0);
        }
        foreach (var (sheet, ways) in new (int, (float X, float Y)[])[] { (0, [(-29, 24), (29, 23), (-22, -5), (23, -6)]), (1, [(-31, 10), (31, 9), (-13, 29), (14, 28)]), (2, [(-15, -14), (17, -13), (3, 25)]) })
            Add(Join(ways.Select(way => Frond(lean, -74, way.X, way.Y, 9 - sheet))), tones[sheet], sheet + 1);
        Add(Join(Disc(lean - 3, -71, 2.8f), Disc(lean + 2.6f, -70, 2.8f)), land.Shade.Toward(land.Bark, .5f), Hanging);
    }

    void Cactus()
    {
        // Drawn once and shared by both bodies and the flowers, so that the arms on the two sheets
        // and their blossoms stay together.
        var (left, right) = (Some(-46, -30), Some(-54, -36));
        Add(Trace($"M-9 1V-30H9V1Z"), tones[0], 0);
        Add(Body(9.5f, 0), tones[0], 1);
        Add(Body(6.4f, 1), tones[1], 2);
        // The outer ribs end 3 lower than the middle one, because the top of the trunk is round.
        for (var i = -1; i < 2; i++)
            Add(Trace($"M{i * 3.6f - .6f} -6V{-84 + MathF.Abs(i) * 3}H{i * 3.6f + .6f}V-6Z"), tones[2], 3);
        // The flowers sit on the tips of the larger body: its left arm ends at left - 18 - 6.65,
        // hence left - 25.
        foreach (var (x, y) in new[] { (0f, -97f), (-19, left - 25), (20, right - 27) })
        {
            Add(Cloud(x, y, 4.4f, 3.6f, 5, .05f, .5f), land.Flower, Hanging);
            Add(Disc(x, y, 1.5f), land.Light, Hanging);
        }

        // Here w is half the trunk's width, and the arms are .7 of that. The inner body gets a
        // smaller w and a down of 1, which lowers its round tops further inside the outer one.
        SKPath Body(float w, float down)
        {
            var arm = w * .7f;
            return Join(
                Trace($"M{-w} 1V{-88 + down}A{w} {w} 0 0 1 {w} {-88 + down}V1Z"),
                Trace($"M-5 {left + arm}H{-19 - arm}V{left - 18 + down}A{arm} {arm} 0 0 1 {-19 + arm} {left - 18 + down}V{left - arm}H-5Z"),
                Trace($"M5 {right + arm}H{20 + arm}V{right - 20 + down}A{arm} {arm} 0 0 0 {20 - arm} {right - 20 + down}V{right - arm}H5Z"));
        }
    }

    void PricklyPear()
    {
        // The pads are added one by one and not joined, so those that share a sheet remain
        // separate cuts.
        foreach (var (x, y, width, length, turn, sheet) in new[]
        {
            (0f, 1f, 15f, 42f, 0f, 0), (-8, -32, 12, 34, -30, 0), (9, -30, 13, 36, 26, 0), (1, -38, 12, 38, 2, 1), (-22, -58, 10, 28, -12, 1), (20, -60, 10, 27, 14, 1), (2, -72, 9, 25, -6, 2),
        })
            Add(Leaf(x, y, turn, length, width), tones[sheet], sheet + 1);
        foreach (var (x, y) in new[] { (-28f, -84f), (26, -85), (-1, -96), (-14, -62) })
            Add(Cloud(x, y, 4, 3.6f, 5, 0, .4f), land.Flower, Hanging);
    }

    void Acacia()
    {
        Bark("M-4 1Q-1 -24 -3 -38Q-12 -54 -22 -64L-18 -65Q-8 -56 -1 -48Q4 -60 14 -74L18 -72Q8 -56 4 -40Q2 -24 4.5 1Z");
        // With .36 as the height the clouds become flat layers: a width of 19 goes with a height
        // of 6.84.
        Clouds(.36f, 12, .04f, 0, (-13, -66, 19, 0), (12, -78, 22, 0), (-14, -69, 14, 1), (11, -81, 16, 1), (9, -84, 10, 2), (-15, -71.5f, 8, 2));
    }

    void Baobab()
    {
        Bark("M-14 2Q-9 -20 -11 -46Q-18 -60 -27 -66L-24 -69Q-12 -64 -7 -58Q-8 -70 -10 -80L-6 -80Q-2 -68 0 -60Q4 -70 10 -78L13 -76Q8 -64 7 -57Q16 -62 25 -68L27 -65Q17 -56 11 -46Q9 -20 14 2Q0 5 -14 2Z");
        Clouds(.66f, 8, .03f, 0, (-22, -70, 12, 0), (-6, -84, 15, 0), (13, -82, 14, 0), (24, -70, 11, 0), (-7, -87, 10, 1), (14, -84, 9, 1), (-23, -72, 7, 1), (24, -72, 6, 1), (-8, -89, 6, 2), (14, -86, 5, 2));
    }

    void Gum()
    {
        Bark("M-4.5 1Q-1 -20 -5 -36Q-12 -52 -20 -62L-17 -64Q-9 -56 -3 -46Q0 -60 7 -78L10 -77Q6 -60 4 -44Q10 -50 18 -56L20 -53Q9 -42 3 -30Q1 -14 5 1Z");
        // Nine leaves 40 degrees apart close the circle, and the disc fills the middle between
        // them.
        foreach (var (x, y, width, sheet) in new[] { (-17f, -66f, 13f, 0), (8, -82, 16, 0), (19, -60, 11, 0), (-18, -69, 9, 1), (7, -85, 11, 1), (19, -63, 7, 1), (5, -88, 6, 2), (-19, -71, 4.5f, 2) })
            Add(Join(Enumerable.Range(0, 9).Select(k => Leaf(x, y, k * 40 + 10, width, width * .3f)).Append(Disc(x, y, width * .55f))), tones[sheet], sheet + 1);
    }

    void Mangrove()
    {
        // The roots end at 7, 14 and 21 on both sides. 0 is left out, since that one would run
        // straight down under the trunk.
        for (var i = -3; i <= 3; i++)
            if (i != 0)
                Add(Trace($"M{i * 1.1f - 1} -34Q{i * 6.4f} -28 {i * 7f} 2H{i * 7f + 2}Q{i * 6f + 2} -24 {i * .8f + 1.4f} -31Z"), land.Bark.Toward(land.Shade, i % 2 == 0 ? .3f : 0), 0);
        Bark("M-4 -26Q-2 -46 -10 -62L-7 -63Q0 -52 1 -46Q4 -56 11 -64L13 -62Q5 -46 4 -26Z");
        for (var i = 0; i < Sheets; i++)
        {
            // With 13 leaves, part runs from -.5 to .5 and the turns from -118 to 118 degrees. The
            // count must stay above 1, or leaves - 1 divides by zero.
            var (sheet, leaves) = (i, 13 - i * 2);
            Add(Join(Enumerable.Range(0, leaves).Select(k => k / (leaves - 1f) - .5f).Select(part => MangroveLeaf(sheet, part * 236)).Append(Oval(0, -64 - i * 4, 15 - i * 4, 12 - i * 3))), tones[i], i + 1);
        }
    }

    /// <summary>
    /// The sine shifts a leaf's base by up to 7 towards the side it points to. At 118 degrees on
    /// sheet 1 the length is (30 - 3.54) * .76, about 20.
    /// </summary>
    static SKPath MangroveLeaf(int sheet, float turn) =>
        Leaf(MathF.Sin(turn * Turn / 360) * 7, -62 - sheet * 4, turn, (30 - MathF.Abs(turn) * .03f) * (1 - sheet * .24f), 6.4f - sheet);

    void Bamboo()
    {
        foreach (var (x, top, w, tone) in new[] { (-13f, -82f, 2.1f, 1), (11, -90, 2.3f, 1), (-2, -99, 2.6f, 2), (19, -64, 1.7f, 2) })
        {
            Add(Trace($"M{x * .7f - w} 1L{x - w} {top}H{x + w}L{x * .7f + w} 1Z"), tones[tone], 0);
            for (var k = 1; k < 7; k++)
            {
                // A stalk leans from x * .7 at the ground to x at its top, and the joints have to
                // follow: for x -13 and top -82, joint 3 lies at about -10.8, -35.
                var (at, y) = (x * (.7f + .3f * k / 7), top * k / 7);
                Add(Trace($"M{at - w - .7f} {y}H{at + w + .7f}V{y + 1.2f}H{at - w - .7f}Z"), tones[0], 0);
            }
        }
        // Turn 0 points up. Even with the random 12 degrees no leaf comes nearer to that than 54,
        // so they all spread sideways or down.
        foreach (var (x, y, sheet) in new[] { (-13f, -78f, 0), (11, -88, 0), (-12, -52, 0), (18, -60, 1), (-2, -96, 1), (11, -56, 1), (-13, -66, 2), (4, -78, 2), (14, -40, 2) })
            Add(Join(new[] { -112, -74, 66, 106, 142 }.Select(turn => Leaf(x, y, turn + Some(-12, 12), Some(13, 19), 2.7f))), tones[sheet], sheet + 1);
    }

    void Jungle()
    {
        Bark("M-11 2Q-3 -8 -3 -30L-3 -70H3L3 -30Q4 -8 12 2Q5 -2 2 2Q0 -4 -3 2Q-6 -1 -11 2Z");
        for (var i = 0; i < Sheets; i++)
        {
            // The sheets have 7, 6 and 5 leaves. An even count has none at 0, so the middle
            // sheet's nearest leaves stand at -19.8 and 19.8, beside the upright ones of the other
            // two.
            var (sheet, leaves, reach) = (i, 7 - i, 228 - i * 30);
            Add(Join(Enumerable.Range(0, leaves).Select(k => (k / (leaves - 1f) - .5f) * reach).Select(turn => Leaf(0, -58 - sheet * 5, turn, (34 - MathF.Abs(turn) * .05f) * (1 - sheet * .22f), 11 - sheet * 2.2f))), tones[i], i + 1);
        }
        // The lower end depends on x: the strand at -17 ends at about -31, the one at 22 at about
        // -19.
        foreach (var x in new[] { -17f, 15, 22 })
            Add(Trace($"M{x} -50Q{x + 2} -38 {x - .5f} {-26 + x * .3f}H{x + .7f}Q{x + 3.4f} -38 {x + 1.2f} -50Z"), tones[0], Hanging);
        Add(Cloud(-9, -60, 4.6f, 4.6f, 5, .1f, .5f), land.Flower, Hanging);
        Add(Cloud(12, -72, 4, 4, 5, 0, .5f), land.Flower, Hanging);
    }
}
