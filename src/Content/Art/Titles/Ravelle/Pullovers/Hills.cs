/*
 * Paints three hills from far to near, each followed by its own flock so that the next hill can
 * cover only what stands behind it.
 */
namespace Content.Art.Titles.Ravelle;

sealed partial class Wool
{
    public void Hills()
    {
        small.Clear(Yarn['y'].To(Yarn['m'], .3f)); Seeds('w');
        // Without its last two rows the sheep has no legs, and with its dark yarn turned white it
        // becomes a cloud.
        Motif(-14, -58, Sheep[..^2], "kw"); Cloud(20, -48);
        Hill(-34, 52, 0, 'l'); Motif(10, -30, Lamb); Motif(-16, -29, Lamb, mirror: true); Beyond(40, (x, i) => Motif(x, -29, Lamb));
        Hill(-20, 64, 30, 'g'); Motif(13, -11, Sheep, "wuex"); Motif(-13, -12, Sheep, mirror: true);
        Beyond(46, (x, i) => Motif(x + 8, -12, Sheep, "", i % 2 == 0));
        Hill(-6, 56, 10, 'd'); Motif(0, 0, Sheep); Beyond(70, (x, i) => Motif(x - 14, 2, Sheep)); Seeds('g', 10, 5, 6, 40);
        Bands('q', 'w', Lamb, 4);
    }
}
