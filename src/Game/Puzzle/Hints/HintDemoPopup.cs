namespace Game;

/// <summary>Shows a hint's button the first time the player could use it, and lets them try it for free. Any hint ends it.</summary>
public abstract class HintDemoPopup : SpotlightPopup
{
    /// <summary>The button says FREE while this is open.</summary>
    protected abstract void RefreshButton();

    protected override bool IsInUse => HintPickerController.IsPickingHint;

    protected override void OnStarted()
    {
        base.OnStarted();
        AnswerBoard.instance?.addOnHintedUsedAction((_, _, _, _) => Close());
        if (App.getBehavior.gameplayBehavior.DemoPopupEnabled())
            AnswerBoard.instance?.OnHintDemoEnable();
        RefreshButton();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (AnswerBoard.instance is { IsActive: true } board)
            board.OnHintDemoDisable();
        RefreshButton();
    }
}

/// <typeparam name="T">The button that it is about.</typeparam>
public abstract class HintDemoPopup<T> : HintDemoPopup where T : HintTool<T>
{
    public static bool IsShowing => WindowManager.Instance?.CurrentWindow is HintDemoPopup<T> { IsClosing: false };

    protected override SceneObject? Target => HintTool<T>.instance?.Object;
    protected override void RefreshButton() => HintTool<T>.instance?.Refresh();
}
