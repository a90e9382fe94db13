/*
 * Paints the forest scene with the castle between two rows of trees: those painted before it stand
 * behind, those after it in front.
 */
namespace Content.Art.Titles.Caskel;

/// <summary>Leaf green, gold, brown. A white stag stands among the trees.</summary>
sealed partial class Glass
{
    public void Forest()
    {
        Sky(60, -430, 105, 20, "#FFFFE4", "#FDF6AC", "#E2E880", "#AED46C", "#70B866", "#429660", "#2E7E58");
        Along(150, 0, (x, i) => Tree(x, -50, 300 + i * 70, "#7CBA5C", "#68AA58", "#90CA6A"));
        Stone("#FFF2CC", "#EBC48A", "#C0622E", "#FFD24A");
        Tower(-120, 0, 90, -350, 140); Tower(130, 0, 96, -320, 140); Tower(10, 0, 130, -420, 190, flag: true); Wall(-170, 180, -160, 26);
        Gate(6, 26, 84, 104, "#8A4A2C");
        Tree(-250, 30, 300, "#3E9C58", "#328C50", "#50AC60"); Tree(-390, 40, 430, "#2C824E", "#246E48", "#389058");
        Tree(350, 30, 410, "#3E9C58", "#328C50", "#50AC60");
        // Trees grow with i, from 340 to 410 for the second.
        Along(210, 480, (x, i) => Tree(x, 40, 340 + i * 70, "#2C824E", "#246E48", "#389058"));
        // Follows the trees, so that none of them covers the stag.
        At(256, 14, 1.1f, Stag);
        Scales(30, 220, 84, "#7CC05C", "#4CA456", "#2E8250", "#226646", "#1A523C");
    }
}
