/*
 * Paints a row of gabled houses along a quay, then the water and the sailing boats in front of it.
 */
namespace Content.Art.Titles.Ravelle;

sealed partial class Wool
{
    public void Harbour()
    {
        small.Clear(Yarn['a']); Seeds('w'); Cloud(-22, -60); Cloud(20, -52);
        // Houses start at a fixed -92, not at the room's edge, so their colours and heights stay
        // in place when the room gets wider.
        for (var (i, x) = (0, -92); x < Room.Right; i++, x += 9)
        {
            // The remainder mixes the heights without chance: 20, 26, 32, 23, 29, and then again.
            var (h, yarn) = (20 + i * 7 % 5 * 3, "rymcb"[i % 5]); Box(x, -h, 9, h, yarn); Shape(yarn, (x, -h), (x + 4.5f, -h - 8), (x + 9, -h));
            Box(x + 4, -h - 3, 1, 2, 'w');
            for (var y = -h + 2; y < -8; y += 6) { Box(x + 1, y, 2, 3, 'w'); Box(x + 6, y, 2, 3, 'w'); }
            Box(x + 3, -5, 3, 5, 'k');
        }
        Box(Room.Left, -2, Room.Width, 2, 'u'); Box(Room.Left, 0, Room.Width, 90, 'q'); Seeds('t', 10, 4, 3, 40);
        // The last two boats are for wide rooms; in a narrow one they fall outside the bitmap.
        foreach (var x in new[] { -16, 14, 62, 104 })
        {
            Box(x, -24, 1, 22, 'k'); Shape('w', (x + 1.5f, -24), (x + 1.5f, -6), (x + 10, -6)); Shape('o', (x - 8, -4), (x + 10, -4), (x + 7, 2), (x - 5, 2));
        }
        Bands('n', 'y', Ship, 4);
    }
}
