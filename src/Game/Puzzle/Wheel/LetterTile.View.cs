/*
 * Builds a letter tile as nested objects: the tile itself, which carries the component, then its
 * face, and in that the optional ground, the highlight's disc and the letter. The wheel scales,
 * moves and turns the outer object, while Enter and IsHeldBack work on the face, so neither undoes
 * the other's scale.
 */
using static Game.Look;

namespace Game;

public partial class LetterTile
{
    const float Face = 178;

    SceneObject? ground;

    /// <summary>Where letters lie on something, it is as large as there is room for it.</summary>
    public float Room
    {
        set
        {
            // Without a ground nothing happens, and the highlight keeps the size of Face.
            ground?.Size = new(value);
            if (ground != null)
                highlight.Object.Size = new(value);
        }
    }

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
        // Put at index 0, before the disc and the letter, so that it lies behind both.
        if (Skin.Current.WheelLetter() is { } ground)
            (tile.ground = new("ground") { ground }).MoveTo(tile.face, index: 0);
        tile.bgRect = new SceneObject("tile") { tile, tile.face };
        tile.bgRect.Size = new(Face);
        return tile.bgRect;
    }
}
