namespace Game;

/// <summary>A title's tutorial of the first levels. While it is open, much of the game holds still.</summary>
public class TutorialDemoWindow : Component
{
    protected override void OnEnabled() => TutorialManager.Instance?.currDemoWindow = this;

    protected override void OnDisabled()
    {
        if (TutorialManager.Instance is { } manager && manager.currDemoWindow == this)
            manager.currDemoWindow = null;
    }
}
