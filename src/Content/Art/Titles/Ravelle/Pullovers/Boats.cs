/*
 * Paints a striped sea with boats at three depths, smallest and farthest first, so that the large
 * one in the middle lies over the water and the others.
 */
namespace Content.Art.Titles.Ravelle;

sealed partial class Wool
{
    public void Boats()
    {
        small.Clear(Yarn['w']); Seeds('e'); Oval(13, -42, 8, 8, 'y');
        // Every second strip is painted and the ground shows between. Division cuts towards zero,
        // so the extra 8 is needed to reach a negative left edge: -30 becomes -24, then -32.
        for (var (y, i) = (-14, 0); y < Room.Bottom; y += 4, i++)
            if (i % 2 == 0) { Box(Room.Left, y, Room.Width, 4, 'n'); for (var x = Room.Left / 8 * 8 - 8; x < Room.Right; x += 8) Box(x, y - 1, 4, 1, 'n'); }
        void Boat(float x, float y, float k, char hull, char sail)
        {
            // Feet and heights grow with k, but the gaps beside the mast stay a stitch or so, so
            // the sails keep clear of it in small boats too.
            Shape(hull, (x - 14 * k, y - 6 * k), (x + 14 * k, y - 6 * k), (x + 10 * k, y), (x - 10 * k, y)); Box(x, y - 34 * k, 1, 28 * k, 'u');
            Shape(sail, (x - 1, y - 34 * k), (x - 1, y - 8 * k), (x - 13 * k, y - 8 * k));
            Shape('t', (x + 2, y - 28 * k), (x + 2, y - 8 * k), (x + 11 * k, y - 8 * k));
        }
        Boat(-24, -14, .45f, 'b', 'o'); Boat(26, -14, .4f, 'c', 'p'); Beyond(34, (x, i) => Boat(x, -13, .45f + i % 3 * .12f, "bcr"[i % 3], "oyp"[i % 3]));
        Boat(0, -4, 1, 'r', 'y');
        Bands('r', 'w', Anchor, 5);
    }
}
