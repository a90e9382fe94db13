/*
 * Paints snow-laden spruces at dusk colours of blue, with a star on the middle one and a robin
 * before it.
 */
namespace Content.Art.Titles.Ravelle;

sealed partial class Wool
{
    public void Snowfall()
    {
        // The flakes repeat every 3 + 13 = 16 stitches, and odd rows move by 8, half of that.
        small.Clear(Yarn['f']); for (var i = 0; i < 8; i++) Row(-8 - i * 9, ["w.w", ".w.", "w.w"], 13, "", i % 2 * 8);
        void Spruce(float x, float foot, int layers, char yarn)
        {
            Box(x - 2, foot - 6, 4, 6, 'u');
            for (var i = 0; i < layers; i++)
            {
                // Layers go from the bottom up, 9 apart and 15 high, so each covers the tip of the
                // one below. Three layers have half widths of 15.8, 12.2 and 8.6.
                var (y, w) = (foot - 5 - i * 9, 5 + (layers - i) * 3.6f);
                Shape(yarn, (x, y - 15), (x - w, y), (x + w, y));
                Shape('w', (x, y - 15), (x - w * .5f, y - 7), (x - w * .2f, y - 9), (x, y - 6), (x + w * .25f, y - 9), (x + w * .5f, y - 7));
            }
        }
        Hill(-18, 50, 20, 's'); Beyond(26, (x, i) => Spruce(x, -6, 2 + i % 2, 'q')); Spruce(-25, -6, 3, 'q'); Spruce(26, -6, 2, 'q'); Spruce(0, -1, 3, 'd');
        // The middle tree's tip is at -39; the star fills rows -43 to -37 and covers it.
        Motif(0, -36, Star);
        Hill(-5, 64, 0, 'w'); Motif(18, -3, Robin); Seeds('s', 12, 5, 6, 40);
        Bands('n', 'r', Flake, 3);
    }
}
