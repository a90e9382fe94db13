/*
 * Paints one large balloon with a passenger, smaller ones around it, and clouds and hills below.
 */
namespace Content.Art.Titles.Ravelle;

sealed partial class Wool
{
    public void Balloons()
    {
        small.Clear(Yarn['s']); Seeds('w');
        void Big(float x, float y, float r, char a, char b)
        {
            // Three ovals of equal height and shrinking width, in a, b and a again, make upright
            // stripes; the tapered shapes carry the outer two down to the ropes.
            Oval(x, y, r, r * 1.08f, a);
            Shape(a, (x - r * .86f, y + r * .6f), (x + r * .86f, y + r * .6f), (x + r * .25f, y + r * 1.6f), (x - r * .25f, y + r * 1.6f));
            Oval(x, y, r * .62f, r * 1.08f, b);
            Shape(b, (x - r * .5f, y + r * .7f), (x + r * .5f, y + r * .7f), (x + r * .1f, y + r * 1.6f), (x - r * .1f, y + r * 1.6f));
            Oval(x, y, r * .24f, r * 1.08f, a);
            // Rounding w keeps both ropes flush with the basket: r = 14 gives 4, so they stand at
            // x - 4 and x + 3.
            var w = MathF.Round(r * .3f); Box(x - w, y + r * 1.55f, 1, r * .5f, 'k'); Box(x + w - 1, y + r * 1.55f, 1, r * .5f, 'k');
            Box(x - w, y + r * 2, w * 2, r * .4f, 'u');
        }
        // The large basket's rim is at -36 + 2 * 14 = -8, which is the passenger's foot.
        Big(0, -36, 14, 'r', 'w'); Motif(0, -8, Passenger); Big(-25, -54, 6, 'y', 'o'); Big(25, -26, 7, 'b', 'p');
        Beyond(36, (x, i) => Big(x, -54 + i * 19 % 30, 6 + i % 3 * 2, "ycb"[i % 3], "rwp"[i % 3]));
        Cloud(-22, -16); Beyond(50, (x, i) => Cloud(x + 10, -12)); Hill(0, 36, 0, 'w'); Hill(10, 44, 20, 'a');
        Bands('c', 'y', Balloon, 5);
    }
}
