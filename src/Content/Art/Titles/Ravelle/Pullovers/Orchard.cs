/*
 * Paints an apple tree with two sheep and repeats both to the right; the tree without apples is
 * also painted alone, by RavelleArt.
 */
namespace Content.Art.Titles.Ravelle;

sealed partial class Wool
{
    public void Orchard()
    {
        small.Clear(Yarn['t']); Seeds('a'); Cloud(-24, -62); Cloud(24, -54);
        Hill(-12, 44, 10, 'l'); Hill(-5, 60, 30, 'g'); Seeds('l', 10, 5, 4, 40);
        void Tree(int x)
        {
            BareTree(x);
            // Apples are placed from the trunk's foot, so they move with the tree.
            foreach (var (dx, dy) in new[] { (-11, -28), (0, -33), (11, -29), (-5, -20), (7, -19), (-17, -19), (17, -20) }) Motif(x + dx, dy, Apple);
        }
        Tree(0); Beyond(52, (x, i) => { Tree(x); Motif(x + 24, -1, Sheep); });
        Motif(-14, -1, Sheep); Motif(15, -1, Sheep, mirror: true);
        Bands('b', 'y', Apple, 5);
    }

    /// <summary>Without its apples.</summary>
    public void BareTree(int x)
    {
        // Dark leaves come first, then lighter and higher ones, as if lit from above. The tree
        // stays within -21 to 22 across and 44 stitches up, which its single picture of 46 by 46
        // relies on.
        Box(x - 3, -21, 6, 20, 'u'); Oval(x, -31, 18, 12, 'd'); Oval(x - 12, -27, 9, 9, 'd'); Oval(x + 13, -27, 9, 9, 'd');
        Oval(x - 1, -34, 16, 10, 'g'); Oval(x - 12, -30, 7, 6, 'g'); Oval(x + 12, -30, 7, 6, 'g'); Oval(x - 5, -38, 7, 4, 'l'); Oval(x + 9, -36, 5, 3, 'l');
        Oval(x - 14, -32, 3, 2, 'l');
    }
}
