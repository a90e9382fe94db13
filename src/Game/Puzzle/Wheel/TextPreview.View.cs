/*
 * Builds the scene objects of the word preview in code and hands the component the parts it works
 * on. Only the plate's colours are switched on, not its sprites. The plate gets a fixed height
 * here, while its width comes from SetText.
 */
using static Game.Look;

namespace Game;

public partial class TextPreview
{
    public const float Height = 116;

    public static SceneObject View()
    {
        var preview = new TextPreview
        {
            text = Caption(size: 84, name: "word"),
            extraBackgroundWidth = 96,
            useColors = true,
            defaultColor = Palette.Accent,
            answerColor = Palette.Green,
            validColor = Palette.Hex("#3F7DE0"),
            existColor = Palette.Hex("#E0A21B"),
            wrongColor = Palette.Hex("#8A93B5"),
        };
        preview.text.Wraps = false;
        preview.backgroundRT = new SceneObject("plate") { new Shape { Radius = Shape.Round, Gloss = 0.25f, Lip = new(8, new(0xC8, 0xC0, 0xC8)), Shadow = Shade(10), Touchable = false } };
        preview.backgroundRT.Height = Height;
        preview.content = new SceneObject("content") { preview.backgroundRT, preview.text };
        preview.content.Size = new(0, Height);
        // The component sits beside content, not in it: SetActive switches off content alone, so
        // the component's own object stays active while the word is hidden.
        return new SceneObject("TextPreview") { preview, new Canvas { Order = Depth.Flights }, preview.content };
    }
}
