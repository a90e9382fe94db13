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
            highlight = Skin.Current.Picked(),
        };
        tile.letterText.Wraps = false;
        var disc = new SceneObject("disc") { tile.highlight };
        disc.Size = new(Face);
        tile.highlight.Touchable = false;
        tile.face = new SceneObject("face") { disc, tile.letterText };
        if (Skin.Current.WheelLetter() is { } ground)
            tile.face.Add(ground);
        tile.face.Size = new(Face);
        tile.bgRect = new SceneObject("tile") { tile, tile.face };
        tile.bgRect.Size = new(Face);
        return tile.bgRect;
    }
}
