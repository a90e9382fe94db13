/*
 * Paints two rows of large tulips, far before near, then a hill over the feet of the front row and
 * a bee above.
 */
namespace Content.Art.Titles.Ravelle;

sealed partial class Wool
{
    public void Tulips()
    {
        small.Clear(Yarn['w']); Seeds('p', 12, 7);
        void Big(float x, float y, char a, char b)
        {
            Box(x - .5f, y - 16, 2, 16, 'g'); Shape('g', (x, y), (x - 7, y - 11), (x - 3, y - 9)); Shape('d', (x + 1, y), (x + 8, y - 11), (x + 4, y - 9));
            Oval(x + .5f, y - 20, 5.5f, 6, a); Shape(a, (x - 5, y - 20), (x - 5, y - 30), (x, y - 24));
            Shape(a, (x + 6, y - 20), (x + 6, y - 30), (x + 1, y - 24)); Shape(b, (x + .5f, y - 31), (x - 3, y - 22), (x + .5f, y - 15), (x + 4, y - 22));
        }
        // The back row is moved by 7, about half the spacing of 15, so its flowers show between
        // those in front. Both rows have fixed places, whatever the room.
        for (var i = -4; i < 12; i++) Big(i * 15 + 7, -16, i % 2 == 0 ? 'p' : 'o', i % 2 == 0 ? 'b' : 'y');
        for (var i = -4; i < 12; i++) Big(i * 15, 0, i % 3 == 0 ? 'r' : 'b', i % 3 == 0 ? 'o' : 'p');
        Hill(-3, 40, 0, 'g'); Seeds('l', 10, 5, 4, 40); Motif(8, -50, Bee);
        Bands('d', 'y', Tulip, 4, "rpgl");
    }
}
