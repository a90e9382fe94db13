/*
 * Paints three birches with speckled crowns on a hill under falling leaves, repeats birches to the
 * right for wide rooms, and closes with the bands.
 */
namespace Content.Art.Titles.Ravelle;

sealed partial class Wool
{
    public void Autumn()
    {
        small.Clear(Yarn['x']); Seeds('o', 12, 7);
        foreach (var (x, y, yarn) in new[] { (-24, -62, 'y'), (3, -58, 'k'), (25, -64, 'y'), (-29, -40, 'k'), (29, -42, 'r') }) Motif(x, y, Leaf, "y" + yarn);
        void Birch(float x, float foot, float r, char crown, char light)
        {
            Oval(x, foot - 12 - r, r * .82f, r * 1.15f, crown); Oval(x - r * .2f, foot - 14 - r * 1.2f, r * .5f, r * .7f, light);
            // Each speck turns 2.4 radians further, and the square root spreads them evenly from
            // the middle to the rim. A crown with r = 8 gets 24.
            for (var i = 0; i < r * 3; i++)
                Box(x + r * .66f * MathF.Sin(i * 2.4f) * MathF.Sqrt(i / r / 3), foot - 12 - r + r * MathF.Cos(i * 2.4f) * MathF.Sqrt(i / r / 3), 1, 1,
                    i % 2 == 0 ? light : crown);
            Box(x - 2, foot - 16, 4, 16, 'w'); for (var y = foot - 14; y < foot; y += 4) Box(x - 2 + (y % 8 == 0 ? 2 : 0), y, 2, 1, 'k');
        }
        // The middle birch comes last so that its larger crown lies over its neighbours.
        Hill(-15, 60, 30, 'm'); Seeds('y', 10, 5, 4, 40); Birch(-17, -10, 8, 'b', 'r'); Birch(17, -10, 9, 'm', 'y'); Birch(0, -8, 11, 'o', 'y');
        Beyond(26, (x, i) => Birch(x, -9, 9 + i % 2 * 3, "bmo"[i % 3], "ryy"[i % 3])); Motif(10, 0, Hedgehog); Motif(-12, 0, Toadstool);
        Bands('k', 'o', Leaf, 4);
    }
}
