namespace Game;

/// <summary>A short notice over the game, which goes on below it. Flyouts wait for each other, never for popups.</summary>
public abstract class Flyout : Popup
{
    public override IWindowFamily? Family => WindowFamilies.FlyoutInFront;
    public override WindowBackgroundType Backdrop => WindowBackgroundType.UNBLOCKED;
    public override bool HearsBackKey => false;
    protected override WindowTransitionTween? Transition => null;

    /// <summary>The player asked for it: it comes over a popup in front at once. Other notices wait until that is closed.</summary>
    public virtual bool AnswersTouch => false;
}
