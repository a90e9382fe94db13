/*
 * Paints the lake scene, in which one local function draws the castle twice, first as a reflection
 * and then upright.
 */
namespace Content.Art.Titles.Caskel;

/// <summary>Rose, white, lake green. It is not only swans that swim here.</summary>
sealed partial class Glass
{
    public void Lake()
    {
        Sky(0, -330, 118, 0, "#FFFCEA", "#FFEAD4", "#FFCCC6", "#F8AABE", "#E490BA", "#C482B8", "#A874B4");
        Hill(-190, 80, 1.8f, "#9486C4", "#867ABC"); Hill(-130, 30, .2f, "#5E94AC", "#548AA2");
        Water(-100, 0, null, "#A4DCCC", "#5CB4B4", "#328A9A", "#206880");
        Stone("#FFFFFF", "#F2C6D4", "#2C8492", "#FFB84A");
        void Castle()
        {
            Tower(-190, -40, 80, -230, 120); Tower(190, -40, 80, -230, 120); Tower(-104, -40, 76, -300, 110, 'O'); Tower(104, -40, 76, -300, 110, 'O');
            Tower(0, -40, 130, -350, 180, flag: true);
            Wall(-230, 230, -140, -36); Gate(0, -36, 80, 84, "#D8688C");
        }
        // The layer fades the mirrored castle as a whole, to 120 of 255, so its overlapping parts
        // do not show through each other. The scale flips it below 0 and shortens it, so -350
        // lands at 315. Restore ends both layer and flip.
        canvas.SaveLayer(new() { Color = new(255, 255, 255, 120) }); canvas.Scale(1, -.9f); Castle(); canvas.Restore();
        // The island lies over the reflection and under the real castle.
        Pane($"M-290 -14 Q-260 -62 -140 -58 H140 Q260 -62 290 -14 Q140 16 0 8 T-290 -14 Z", "#62B480"); Solder();
        Castle();
        At(-300, 30, .9f, Serpent);
        Along(420, 640, (x, i) =>
        {
            Pane($"M{x} -20 V-130 Q{x + 70} -90 {x + 66} -20 Z", "#FFFFFF");
            Pane($"M{x - 50} -10 H{x + 90} Q{x + 70} 26 {x + 20} 26 Q{x - 30} 26 {x - 50} -10 Z", "#D8688C"); Solder();
        });
    }
}
