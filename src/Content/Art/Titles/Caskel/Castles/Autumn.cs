/*
 * Paints the autumn scene from back to front, from sky and far trees through the castle to near
 * trees, hills and falling leaves.
 */
namespace Content.Art.Titles.Caskel;

/// <summary>Orange, ruby, pale blue. A fox has found a warm spot.</summary>
sealed partial class Glass
{
    public void Autumn()
    {
        Sky(-220, -380, 88, 0, "#FFFDEA", "#F0F6E6", "#CBEAEA", "#A2D4E2", "#7CB8D4", "#609EC4", "#4E8CB6");
        Hill(-110, 50, 3, "#F0AC44", "#E49A3A");
        Along(140, 0, (x, i) => Tree(x, -50, 180 + i * 50, "#F6BE44", "#EE9434", "#FCD264"));
        // The castle's colours are given before the towers and walls, which take none of their
        // own.
        Stone("#FBE6C4", "#E8B48C", "#9C2C44", "#FFD24A");
        Tower(0, 0, 170, -330, 150, flag: true); Tower(-210, 0, 120, -250, 0, 'M'); Tower(210, 0, 120, -250, 0, 'M'); Wall(-280, 280, -120, 26);
        Gate(0, 26, 110, 116, "#8C4A2C");
        Tree(-330, 40, 370, "#D2343E", "#B82A42", "#E6503E"); Tree(340, 30, 310, "#EE7E2C", "#DE662C", "#F69E40");
        // The first tree is ruby and 330, any later one orange and 390.
        Along(230, 500, (x, i) => { if (i == 0) Tree(x, 50, 330, "#D2343E", "#B82A42", "#E6503E"); else Tree(x, 50, 390, "#EE7E2C", "#DE662C", "#F69E40"); });
        Hill(30, 12, .5f, "#F2A440", "#E88C36", 120);
        At(-200, 20, 1.1f, Fox);
        Hill(150, 34, 2.2f, "#DC6E32", "#C85830", 130); Hill(320, 40, 3.6f, "#B8442E", "#A43832", 150); Hill(500, 34, 5, "#8E2C36", "#7C2834", 170);
        // Painted last, so leaves fall in front of everything. Their heights run from -1050 to
        // just above -430, and the three colours take turns.
        for (var i = 0; i < 26; i++)
            Leaf(Room.Left + random.NextSingle() * Room.Width, -1050 + random.NextSingle() * 620, 40, random.Next(360),
                i % 3 == 0 ? "#F6BE44" : i % 3 == 1 ? "#EE7E2C" : "#D2343E");
    }
}
