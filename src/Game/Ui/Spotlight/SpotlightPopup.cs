using SkiaSharp;

namespace Game;

/// <summary>Lights up something on the screen, usually a button to be tried, and says what it is for. A touch elsewhere ends it and goes through to the game.</summary>
public abstract class SpotlightPopup : Popup
{
    const float Dark = 0.75f, FadeIn = 0.25f, FadeOut = 0.15f, TooltipWidth = 640;

    TutorialTooltip tooltip = null!;

    public override WindowBackgroundType Backdrop => WindowBackgroundType.UNBLOCKED;
    protected override WindowTransitionTween? Transition => null;

    protected abstract SceneObject? Target { get; }
    protected abstract string Text { get; }

    /// <summary>The player is busy with what it has led to.</summary>
    protected virtual bool IsInUse => false;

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
        LevelFlow.instance?.Ended += Close;
        if (GameMaskOverlay.Instance is not { } spotlight)
            return;
        spotlight.SetOptions(SKColors.Black.Fade(Dark), FadeIn, FadeOut);
        (spotlight.BlockRaycasts, spotlight.Interactable, spotlight.LetsPlayGoOn) = (true, true, true);
        spotlight.ShowOverlay(Target);
    }

    protected override void OnFrame()
    {
        if (Pointer.WasPressed && !IsInUse && Target?.ContainsScreenPoint(Pointer.Position) != true)
            Close();
    }

    /// <summary>It may be elsewhere in a window of another size.</summary>
    protected override void OnAfterFrame()
    {
        if (Target.OrNone() is { } target && tooltip.Exists())
            tooltip.PointAt(target);
    }

    protected override void OnDisabled() => GameMaskOverlay.Instance?.CloseOverlay();
}
