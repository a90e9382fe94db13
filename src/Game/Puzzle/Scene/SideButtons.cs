using static Game.Look;

namespace Game;

/// <summary>What stands in the corners around the wheel: hints on the left, mixing and extra words on the right.</summary>
static class SideButtons
{
    const float Inset = 114;

    public static SceneObject View()
    {
        var shuffle = Disc("Shuffle", "shuffle");
        shuffle.Object.Add(new AnimatedTransitionUIElement());
        shuffle.Clicked = () => Pan.instance?.Shuffle();
        return GameArea.Wheel(new SceneObject("SideButtons")
        {
            shuffle.Object.At(-Inset, -Inset, Anchors.TopRight),
        });
    }
}
