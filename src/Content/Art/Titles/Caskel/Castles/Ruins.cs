/*
 * Paints a broken castle from back to front: sky, hill, a tree, the masonry, strands of leaves, a
 * swing in the arch and paving down to the edge of the room. Stone comes before the towers and the
 * two wall panes, which read wall and shade directly. The paving is laid last and covers the lower
 * part of the hills.
 */
namespace Content.Art.Titles.Caskel;

/// <summary>Moss, stone lilac, peach. The crown was left on a swing.</summary>
sealed partial class Glass
{
    public void Ruins()
    {
        Sky(10, -190, 92, 0, "#FFF0B0", "#FFE4A4", "#FFD0A0", "#F8B4A0", "#DC9CB0", "#B48CBC", "#9480B8");
        Hill(-60, 40, 2, "#A4C07C", "#94B272");
        Stone("#EEE4F4", "#BCA8D0", "#8C7AB0", "#FFE2B4");
        Tree(-226, -440, 210, "#6CBC5C", "#4CA454", "#8CD06C");
        Tower(-226, 26, 126, -450, 50, 'V', window: false); Lamp(-226, -300, 40); Tower(246, 26, 110, -290, 80, 'V', window: false);
        Pane($"M-170 26 V-350 L-130 -390 L-90 -372 L-46 -420 L10 -400 V-310 C-56 -310 -110 -256 -110 -190 V26 Z", wall.To(shade, .3f));
        Pane($"M196 26 V-266 L160 -300 L130 -366 L70 -350 L10 -400 V-310 C76 -310 130 -256 130 -190 V26 Z", shade); Solder();
        Wire("M-110 26 V-190 C-110 -256 -56 -310 10 -310 C76 -310 130 -256 130 -190 V26", "#FFF4E0", 22);
        // A leaf hangs every 32 units, so a length of 400 gives 13. Leaf draws its tip upwards;
        // turns of 142 and 218 degrees point it down, to one side and the other.
        foreach (var (x, top, length) in new[] { (-286f, -380f, 400f), (-256, -420, 240), (-176, -380, 150), (-140, -390, 80), (150, -320, 150),
            (186, -270, 270), (224, -250, 130) })
            for (var (y, i) = (0, 0); y < length; y += 32, i++)
                Leaf(x + 12 * MathF.Sin(y / 24f), top + y + 20, 52, 180 + (i % 2 * 2 - 1) * 38, i % 3 == 0 ? "#8CD06C" : i % 3 == 1 ? "#5CB058" : "#3E9050");
        Hill(20, 12, .6f, "#8CC868", "#7CBA60");
        Along(190, 400, (x, i) => Tree(x, 40, 230 + i * 70, "#5CA858", "#4C9852", "#78BC64"));
        At(10, -50, 1, Swing, -4);
        for (var (y, row) = (70f, 0); y < Room.Bottom; y = y * 1.32f + 20, row++)
        {
            // The same formula as the loop's step, so each row ends where the next begins: 70,
            // 112.4, 168.4.
            var next = y * 1.32f + 20;
            for (var i = -12; i < 30; i++)
            {
                // A column is 92.4 wide at y 70 and 106 at y 112.4. Width is linear in y, so the
                // joints run straight through all rows and fan out from one point.
                float X(float column, float at) => 10 + column * (70 + at * .32f);
                Pane($"M{X(i, y)} {y} H{X(i + 1, y)} L{X(i + 1, next)} {next} H{X(i, next)} Z",
                    random.Next(5) == 0 ? "#6CA45C" : (i + row & 1) == 0 ? "#A294BC" : "#8878A8");
            }
        }
        Solder();
    }
}
