/*
 * Paints hills and trees, then a tower of three storeys on a stone base, then water, with a cherry
 * tree on either side as a frame. The storeys are built from the ground up, each soldered before
 * the next one stands on its roof. Cherry draws round its own foot, and At places it twice, once
 * mirrored. Loose blossoms come last and drift over the water.
 */
namespace Content.Art.Titles.Caskel;

/// <summary>Blossom pink, white, young green. A bluebird sings.</summary>
sealed partial class Glass
{
    public void Spring()
    {
        Sky(190, -420, 96, 0, "#FFFFF2", "#F6FDE0", "#D8F4D4", "#AEE4D0", "#88D2CC", "#6CC0C6", "#5AB0BC");
        Hill(-90, 60, 1.4f, "#A8DC90", "#98D088");
        Along(230, 620, (x, i) => Tree(x, -10, 300 + i * 80, "#FFC0D4", "#FF9EBE", "#FFE0EA"));
        Hill(-20, 24, .2f, "#84C67C", "#78BA76");
        Pane($"M-220 24 L-190 -90 H0 V24 Z", "#E4D8E0"); Pane($"M220 24 L190 -90 H0 V24 Z", "#C8B4C8"); Solder();
        // Foot, half width and height of a storey. Its roof rises 54 above the wall, and the next
        // foot lies 14 below that top: -90 - 90 - 54 is -234, and the next storey starts at -220.
        foreach (var (y, w, h) in new[] { (-90f, 160f, 90f), (-220, 118, 80), (-340, 78, 70) })
        {
            Pane($"M{-w} {y} V{y - h} H0 V{y} Z", "#FFFFFF"); Pane($"M0 {y} V{y - h} H{w} V{y} Z", "#F6D4E0"); Solder();
            for (var x = -w + 34; x < w; x += (w - 34) / 2) { Pane($"M{x - 12} {y - 16} v-38 h24 v38 Z", "#E8688C"); Solder(5); }
            Pane($"M0 {y - h} H{-w - 60} Q{-w - 6} {y - h - 8} {-w + 34} {y - h - 54} H0 Z", "#2E8488");
            Pane($"M0 {y - h} H{w + 60} Q{w + 6} {y - h - 8} {w - 34} {y - h - 54} H0 Z", "#246C74"); Solder();
        }
        Pane($"M-60 -460 L0 -520 V-460 Z", "#2E8488"); Pane($"M60 -460 L0 -520 V-460 Z", "#246C74"); Solder();
        Gate(0, 24, 80, 94, "#C4446C");
        Water(50, 180, "#FFBED0", "#9CE0D0", "#5CBCB8", "#3A98A4", "#2A7C90");
        // Mirroring turns the right-hand tree round, so both lean in towards the castle.
        foreach (var side in new[] { false, true }) At(side ? 540 : -540, 0, 1, Cherry, 0, side);
        At(-262, -478, 1, Bird);
        Along(150, 0, (x, i) => Blossom(x, 130 + random.Next(540), 26, i == 0 ? "#FFC0D4" : "#FFFFFF"));
    }

    void Cherry()
    {
        // Trunk and branches are one path, so Wire lays the lead for all of them before any
        // colour, and no dark edge cuts across a fork.
        Wire("M-10 44 C40 -80 30 -260 60 -420 C80 -520 180 -590 330 -640 M50 -380 C100 -440 170 -450 230 -440 "
            + "M130 -560 C160 -640 150 -720 190 -780 M44 -300 C-10 -420 0 -560 30 -700", "#8A5258", 26);
        // Size and colour are worked out from the place and not from random: 330, -640 gives 42 +
        // 2950 % 14, which is 52. Sizes run from 42 to 55.
        foreach (var (x, y) in new[] { (330, -640), (290, -600), (250, -660), (200, -600), (150, -640), (230, -440), (190, -480), (150, -420), (190, -780),
            (150, -740), (210, -730), (110, -500), (60, -560), (90, -640), (30, -700), (70, -740), (-10, -620), (10, -460), (20, -790) })
            Blossom(x, y, 42 + (x * 7 - y) % 14, (x + y) % 3 == 0 ? "#FFFFFF" : (x + y) % 20 == 0 ? "#FF9EBE" : "#FFC4D8");
    }
}
