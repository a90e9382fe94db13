/*
 * Paints a sheep on a crescent moon, with stars above and houses on the hills below.
 */
namespace Content.Art.Titles.Ravelle;

sealed partial class Wool
{
    public void Night()
    {
        small.Clear(Yarn['n']); Seeds('f');
        foreach (var (x, y) in new[] { (-25, -60), (22, -66), (-6, -68), (26, -46), (-27, -36), (25, -26) }) Motif(x, y, Star);
        // The remainder scatters the heights between -60 and -23: -60, -43, -26, -47 and on.
        Beyond(24, (x, i) => Motif(x, -60 + i * 17 % 38, Star));
        // The second circle cuts the crescent with the colour of the sky, so it must match the
        // yarn used in Clear. The sheep's foot at -29 rests on the moon's top at -29.5.
        Oval(0, -17, 12.5f, 12.5f, 'y'); Oval(5, -21, 10, 10, 'n'); Motif(-2, -29, Sheep);
        Hill(-6, 46, 10, 'c'); foreach (var x in new[] { -22, 18 }) Motif(x, 1, House); Beyond(30, (x, i) => Motif(x, 1, House)); Hill(2, 60, 30, 'v');
        Seeds('i', 10, 5, 12, 40);
        Bands('c', 'w', Star, 5);
    }
}
