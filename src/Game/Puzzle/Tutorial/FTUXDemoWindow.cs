namespace Game;

/// <summary>A title's tutorial of the first levels. While it is open, much of the game holds still.</summary>
public class FTUXDemoWindow : Component
{
    protected override void OnEnabled() => WGFTUXManager.Instance?.currDemoWindow = this;

    protected override void OnDisabled()
    {
        if (WGFTUXManager.Instance is { } manager && manager.currDemoWindow == this)
            manager.currDemoWindow = null;
    }
}
