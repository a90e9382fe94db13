using static Game.Look;

namespace Game;

/// <summary>What stands around the wheel, near it on wide screens too: hints on the left, mixing and extra words on the right.</summary>
static class SideButtons
{
    const float Inset = 114, Side = Screen.DesignWidth / 2 - Inset;

    public static SceneObject View()
    {
        var shuffle = Disc<ShuffleButton>("Shuffle", "shuffle");
        shuffle.Object.Add(new AnimatedTransitionUIElement());
        return GameArea.Wheel(new SceneObject("SideButtons")
        {
            shuffle.Object.At(Side, -Inset, Anchors.Top),
        });
    }
}
