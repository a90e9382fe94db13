using SkiaSharp;

namespace Game;

/// <summary>
/// Lights up a hint's button the first time the player could use it, and lets them try it for free. Any hint ends it. So does a touch elsewhere, which goes
/// through to the game.
/// </summary>
public abstract class HintDemoPopup : Popup
{
    const float Dark = 0.75f, FadeIn = 0.25f, FadeOut = 0.15f, TooltipWidth = 640;

    TutorialTooltip tooltip = null!;

    public override WindowBackgroundType Backdrop => WindowBackgroundType.UNBLOCKED;
    protected override WindowTransitionTween? Transition => null;

    protected abstract SceneObject? Target { get; }
    protected abstract string Text { get; }

    /// <summary>The button says FREE while this is open.</summary>
    protected abstract void RefreshButton();

    protected override SceneObject View()
    {
        var area = new SceneObject("area").Fill();
        tooltip = TutorialTooltip.View(area, Text, TooltipWidth);
        area.Add(new Canvas { Order = Depth.Spotlight + 1 });
        area.Add(tooltip.Object);
        return area;
    }

    protected override void OnStarted()
    {
        AnswerBoard.instance?.addOnHintedUsedAction((_, _, _, _) => Close());
        LevelFlow.instance?.Ended += Close;
        if (App.getBehavior.gameplayBehavior.DemoPopupEnabled())
            AnswerBoard.instance?.OnHintDemoEnable();
        if (GameMaskOverlay.Instance is { } spotlight)
        {
            spotlight.SetOptions(SKColors.Black.Fade(Dark), FadeIn, FadeOut);
            (spotlight.BlockRaycasts, spotlight.Interactable, spotlight.LetsPlayGoOn) = (true, true, true);
            spotlight.ShowOverlay(Target);
        }
        RefreshButton();
    }

    protected override void OnFrame()
    {
        if (Pointer.WasPressed && !HintPickerController.IsPickingHint && Target?.ContainsScreenPoint(Pointer.Position) != true)
            Close();
    }

    /// <summary>The button may be elsewhere in a window of another size.</summary>
    protected override void OnAfterFrame()
    {
        if (Target.OrNone() is { } target && tooltip.Exists())
            tooltip.PointAt(target);
    }

    protected override void OnDisabled()
    {
        GameMaskOverlay.Instance?.CloseOverlay();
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
