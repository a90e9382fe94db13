/*
 * Paints sea before land: sky, rows of waves, passing ships, then four rock faces with the castle
 * on them, a striped tower on its own rock, and foam. The rock is soldered before the towers stand
 * on it, and Stone sets their colours first. The foam comes after both rocks because it has to lie
 * over their feet; the bottle floats in front of all.
 */
namespace Content.Art.Titles.Caskel;

/// <summary>Turquoise, coral, cream. A letter drifts in a bottle.</summary>
sealed partial class Glass
{
    public void Sea()
    {
        Sky(190, -320, 92, 0, "#FFF8DC", "#FFE2A4", "#FFB890", "#F79C8C", "#7CCBC4", "#3BA3B4", "#1F7FA0", "#1A6C92");
        Scales(-165, 200, 44, "#A6E4D4", "#4DB6B6", "#2792A4", "#1E7A98", "#1A6288");
        Along(330, 560, (x, i) =>
        {
            Pane($"M{x} -170 V-250 L{x + 60} -170 Z", i == 0 ? "#FFF3DC" : "#F0705C"); Pane($"M{x - 30} -162 H{x + 66} L{x + 46} -138 H{x - 14} Z", "#8A4A54");
            Solder();
        });
        Pane($"M-390 50 L-352 -40 L-300 -125 H-250 L-262 -30 L-290 56 Z", "#C98F7C");
        Pane($"M-290 56 L-262 -30 L-250 -125 H-120 L-150 -10 L-140 50 Z", "#E8B898");
        Pane($"M-140 50 L-150 -10 L-120 -125 H0 L-20 -40 L10 56 Z", "#D29C84");
        Pane($"M10 56 L-20 -40 L0 -125 H70 L96 -50 L130 50 Z", "#AA7470");
        Solder();
        Stone("#FFF6E0", "#F4C8A4", "#E8503F", "#FFC24A");
        Tower(-250, -110, 86, -330, 130); Tower(20, -120, 90, -300, 130); Tower(-170, -110, 100, -430, 150, flag: true); Tower(-50, -110, 130, -390, 190);
        Wall(-290, 62, -210, -120); Gate(-110, -120, 76, 78, "#9A4A3C");

        Pane($"M236 26 L262 -50 H330 L356 26 Z", "#C98F7C"); Solder();
        // Each band starts 4 further right and 8 narrower, which is just the upper edge of the one
        // below: the first ends at 276 to 316, where the second begins.
        for (var i = 0; i < 4; i++) Pane($"M{272 + i * 4} {-50 - i * 60} h{48 - i * 8} l-4 -60 h{-40 + i * 8} Z", i % 2 == 0 ? "#E8503F" : "#FFF6E0");
        Pane($"M276 -290 h40 v-40 h-40 Z", "#FFE27A"); Pane($"M264 -330 L296 -368 L328 -330 Z", "#E8503F"); Solder();
        // A crest is laid if it begins before "to", so the last may run past it: the first stretch
        // ends at 158.
        foreach (var (from, to) in new[] { (-400, 130), (226, 350) })
            for (var x = from; x < to; x += 62) Pane($"M{x} 62 Q{x + 31} 14 {x + 62} 62 Q{x + 31} 80 {x} 62 Z", "#DDF8EE");
        Solder();
        At(180, -14, .85f, Bottle, -24);
    }
}
