namespace Game;

/// <summary>A title's tutorial of the first levels, drawn over the game. While it is open, much of the game holds still.</summary>
public abstract class TutorialDemoWindow : Popup
{
    public override IWindowFamily? Family => WindowManager.Instance;
    public override WindowBackgroundType Backdrop => WindowBackgroundType.UNBLOCKED;
    public override bool HearsBackKey => false;
    protected override WindowTransitionTween? Transition => null;

    protected override void OnEnabled() => TutorialManager.Instance?.currDemoWindow = this;

    protected override void OnDisabled()
    {
        if (TutorialManager.Instance is { } manager && manager.currDemoWindow == this)
            manager.currDemoWindow = null;
    }
}
