/*
 * Paints a cottage among firs, with a path towards the viewer and hearts rising from its chimney.
 */
namespace Content.Art.Titles.Ravelle;

sealed partial class Wool
{
    public void Cottage()
    {
        small.Clear(Yarn['p']); Seeds('w', 12, 7);
        Hill(-12, 50, 0, 'a'); Hill(-4, 60, 30, 't'); Seeds('a', 10, 5, 4, 40);
        foreach (var x in new[] { -22, 22, 29 }) Motif(x, -1, Fir); Beyond(22, (x, i) => { Motif(x, -1 - i % 3, Fir); Motif(x + 9, 1, Fir); });
        // The chimney comes before the roof, which covers its foot.
        Box(7, -36, 4, 10, 'k'); Shape('b', (-18, -17), (-10, -33), (10, -33), (18, -17)); Box(-14, -17, 28, 17, 'w');
        // The limit follows the slope of the roof one stitch inside its edge: at y = -31 it allows
        // x from -8 to 8.
        for (var y = -31; y < -17; y += 4) for (var x = -16 + (y & 2); x < 17; x += 4) if (MathF.Abs(x) < 9 + (y + 33) * .5f) Box(x, y, 2, 1, 'p');
        Box(-3, -11, 6, 11, 'r'); Box(1, -6, 1, 1, 'y');
        foreach (var x in new[] { -11, 6 }) { Box(x, -12, 6, 6, 'c'); Box(x + 1, -11, 4, 4, 'y'); Box(x + 1, -5, 4, 2, 'g'); Box(x + 2, -6, 2, 1, 'r'); }
        // Starts as wide as the door, 6 stitches, and widens to 20 at the front.
        Shape('e', (-3, 0), (3, 0), (11, 36), (-9, 36));
        Motif(13, -37, Heart, "rw"); Motif(18, -46, Heart, "rw"); Motif(12, -55, Heart, "rw");
        Bands('r', 'w', Heart, 5, "rw");
    }
}
