/*
 * Paints the desert scene from the sky and pyramids through the castle and palms to the dunes in
 * front.
 */
namespace Content.Art.Titles.Caskel;

/// <summary>Sand, terracotta, turquoise. Somebody does not need a camel.</summary>
sealed partial class Glass
{
    public void Desert()
    {
        Sky(110, -290, 200, 18, "#FFF9D4", "#FFE48C", "#FFCB60", "#FBA648", "#EE8042", "#DA643E", "#C8543C");
        Along(520, 700, (x, i) =>
        {
            // The two faces share the edge from the tip to x + 60, so the light one is 290 wide at
            // the foot and the dark one 170.
            Pane($"M{x} -330 L{x - 230} 0 H{x + 60} Z", "#F4B860"); Pane($"M{x} -330 L{x + 230} 0 H{x + 60} Z", "#D08044"); Solder();
        });
        Hill(-80, 50, 4, "#F0AE58", "#E89C4C", 520);
        Stone("#FFF0C4", "#F4C07C", "#1FA6A6", "#2450BC");
        Tower(-250, 0, 46, -370, 70, 'O', window: false); Tower(250, 0, 46, -370, 70, 'O', window: false); Tower(-150, 0, 120, -200, 130, 'O');
        Tower(150, 0, 120, -200, 130, 'O'); Tower(0, 0, 200, -260, 220, 'O', true);
        Wall(-290, 290, -110, 26); Gate(0, 26, 120, 128, "#1C8494");
        Palm(-336, 40, 250, -20); Palm(352, 40, 300, 24); Along(260, 620, (x, i) => Palm(x, 40, 220 + i * 70, 20 - i * 40));
        At(-226, -470, 1.1f, Carpet, -8);
        // Each dune starts lower than the one before and is painted over it, so the order gives
        // the depth.
        Hill(30, 22, 1, "#FBC468", "#F2B25A", 620); Hill(150, 70, 2.6f, "#E89A4A", "#DC8844", 620); Hill(330, 70, 4.4f, "#CC7440", "#BE663C", 620);
        Hill(520, 60, 5.8f, "#A8543A", "#9A4A38", 620);
    }
}
