using static Game.Look;

namespace Game;

public partial class LetterTile
{
    const float Face = 178;

    public static SceneObject View()
    {
        var tile = new LetterTile
        {
            letterText = Heading(size: 132, name: "letter"),
            highlight = new Shape { IsOval = true, Gloss = 0.3f, Lip = new(9, new(0xD4, 0xB4, 0xA0)), Shadow = Shade(9), Touchable = false },
        };
        tile.letterText.Wraps = false;
        var disc = new SceneObject("disc") { tile.highlight };
        disc.Size = new(Face);
        tile.face = new SceneObject("face") { disc, tile.letterText };
        tile.bgRect = new SceneObject("tile") { tile, tile.face };
        tile.bgRect.Size = new(Face);
        return tile.bgRect;
    }
}
