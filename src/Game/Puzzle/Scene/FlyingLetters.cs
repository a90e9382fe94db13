using static Game.Look;

namespace Game;

/// <summary>The layer above the board in which letters fly, with the templates of the scene's letters.</summary>
static class FlyingLetters
{
    public static SceneObject View()
    {
        var layer = new SceneObject("FlyingLetters") { new Canvas { Order = Depth.Flights } }.Fill();
        layer.Add(new LetterTemplates
        {
            textFlyTransform = layer,
            letter = new(() => Caption(size: 84).Object),
        });
        return layer;
    }
}
