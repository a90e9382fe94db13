using static Game.Look;

namespace Game;

/// <summary>The level's name, the way out and the counters.</summary>
static class TopBar
{
    public static SceneObject View()
    {
        var bar = new SceneObject("TopBar") { Pill("", name: "LevelName").Object };
        bar.Anchors = Anchors.StretchTop;
        bar.Pivot = new(0.5f, 1);
        bar.Height = GameArea.TopBarHeight;
        return bar;
    }
}
