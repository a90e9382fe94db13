/*
 * Paints sunflowers and daisies before a picket fence, then a hill over the feet of their stems.
 */
namespace Content.Art.Titles.Ravelle;

sealed partial class Wool
{
    public void Garden()
    {
        small.Clear(Yarn['d']); Seeds('g', 12, 7);
        // Pickets keep to multiples of 6, so a wider room adds more without moving those in the
        // middle.
        for (var x = Room.Left / 6 * 6 - 6; x < Room.Right; x += 6)
        {
            Box(x, -15, 4, 16, 'e'); Box(x + 1, -16, 2, 1, 'e');
        }
        Box(Room.Left, -11, Room.Width, 2, 'e'); Box(Room.Left, -5, Room.Width, 2, 'e');
        void Sunflower(int x)
        {
            Box(x, -34, 2, 36, 'l'); Shape('l', (x, -14), (x - 9, -21), (x - 5, -13)); Shape('l', (x + 2, -10), (x + 11, -18), (x + 7, -9));
            // Twelve petals stand 30 degrees apart around x + 1, the middle of a stem two stitches
            // wide. The discs come afterwards and cover their inner ends.
            for (var i = 0; i < 12; i++)
                Oval(x + 1 + 10 * MathF.Sin(i * MathF.Tau / 12), -38 + 10 * MathF.Cos(i * MathF.Tau / 12), 3.2f, 3.2f, i % 2 == 0 ? 'y' : 'm');
            // The seeds form a three by three grid, 4 apart, around the same middle.
            Oval(x + 1, -38, 9, 9, 'y'); Oval(x + 1, -38, 6.5f, 6.5f, 'u'); for (var i = 0; i < 9; i++) Box(x - 3 + i % 3 * 4, -42 + i / 3 * 4, 1, 1, 'x');
        }
        Sunflower(0); Beyond(40, (x, i) => Sunflower(x + 10));
        // y must be negative, because the stem runs from y down to 0 with -y as its height. The
        // daisy is painted over its upper end.
        void Flower(int x, int y, string change) { Box(x, y, 1, -y, 'l'); Motif(x, y + 3, Daisy, change); }
        foreach (var (x, y, change) in new[] { (-18, -22, ""), (17, -24, "wp"), (-27, -32, "wp"), (27, -30, ""), (-11, -9, "wr"), (13, -8, "wo") })
            Flower(x, y, change);
        Beyond(40, (x, i) => { Flower(x - 6, -24, "wp"); Flower(x + 22, -18, ""); Flower(x + 2, -9, "wr"); });
        Hill(-5, 40, 0, 'g'); Seeds('l', 10, 5, 4, 40); Motif(15, -48, Bee);
        Bands('p', 'r', Daisy, 5);
    }
}
