/*
 * Paints three ranges of snowy peaks under a striped sky, with a tent and two firs on the hill in
 * front.
 */
namespace Content.Art.Titles.Ravelle;

sealed partial class Wool
{
    public void Mountains()
    {
        // Stripes start 9 apart and thicken from 2 to 6 stitches towards the horizon, so the gaps
        // close from 7 to 4.
        small.Clear(Yarn['i']); for (var i = 0; i < 5; i++) Box(Room.Left, -76 + i * 9, Room.Width, 2 + i, 'p'); Oval(12, -44, 9, 9, 'y');
        void Peaks(float top, float foot, float half, float step, float shift, char yarn, char snow)
        {
            for (var x = MathF.Floor(Room.Left / step) * step + shift - step; x < Room.Right + step; x += step)
            {
                var (h, w) = (foot - top, half); Shape(yarn, (x, top), (x - w, foot), (x + w, foot));
                // The snow's outer corners lie at .3 of both half width and height, which puts
                // them exactly on the slopes.
                Shape(snow, (x, top), (x - w * .3f, top + h * .3f), (x - w * .12f, top + h * .24f), (x, top + h * .36f), (x + w * .14f, top + h * .24f),
                    (x + w * .3f, top + h * .3f));
            }
        }
        // A step of 132 leaves the highest peak alone near the middle, at -6, with its next copy
        // at 126.
        Peaks(-36, 0, 30, 44, 22, 'v', 'w'); Peaks(-50, 4, 32, 132, -6, 'n', 'w'); Peaks(-20, 6, 20, 30, 12, 'c', 's'); Hill(-7, 50, 0, 'q');
        Seeds('t', 10, 5, 4, 40);
        Shape('o', (14, -12), (7, 0), (21, 0)); Shape('k', (14, -8), (12, 0), (16, 0)); Motif(-16, -1, Fir, "dt"); Motif(-25, 0, Fir, "dt");
        Bands('v', 'y', Peak, 1);
    }
}
