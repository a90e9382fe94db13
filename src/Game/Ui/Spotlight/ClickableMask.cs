namespace Game;

/// <summary>Lies unseen over the screen for a tutorial that goes on with a tap anywhere.</summary>
public sealed class ClickableMask : Component
{
    public Button button = null!;

    /// <summary>Until it is set, taps do nothing.</summary>
    public Action? OnClickAction;

    [Template("ui/ClickableMask")]
    static SceneObject View(ClickableMask mask) => new SceneObject
    {
        mask,
        new WindowSetting { backgroundType = WindowBackgroundType.INVISIBLE, backButtonCanClose = false },
        new TouchArea(),
        (mask.button = new()),
    }.Fill();

    protected override void OnCreated() => button.Clicked = Click;

    void Click()
    {
        if (OnClickAction is not { } action)
            return;
        action();
        Window.CloseWindow(Object);
    }
}
