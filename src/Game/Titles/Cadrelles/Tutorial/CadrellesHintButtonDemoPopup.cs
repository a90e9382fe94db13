using SkiaSharp;
using Game;

namespace Cadrelles;

/// <summary>Lights up a helper, whose next use is free. A touch elsewhere goes on with the game.</summary>
public sealed class CadrellesHintButtonDemoPopup(HelperLesson lesson) : Popup
{
    const float Dark = 0.42f, FadeIn = 0.25f, FadeOut = 0.15f, TooltipWidth = 640;

    TutorialTooltip tooltip = null!;

    public CadrellesHintButtonDemoPopup() : this(HelperLesson.Hint) { }

    public override WindowBackgroundType Backdrop => WindowBackgroundType.UNBLOCKED;
    protected override WindowTransitionTween? Transition => null;

    SceneObject? Target => lesson == HelperLesson.Hint ? CadrellesBottomButtons.Instance?.HintButton : CadrellesBottomButtons.Instance?.ShuffleButton;

    protected override SceneObject View()
    {
        var area = new SceneObject("area").Fill();
        tooltip = TutorialTooltip.View(area, lesson == HelperLesson.Hint
            ? Localization.Localize("cdr_lesson_hint", "Can't see the next word?\nThis shows you a letter.")
            : Localization.Localize("cdr_lesson_shuffle", "Stuck? This hangs all balloons anew, with another word to find."), TooltipWidth);
        area.Add(new Canvas { Order = Depth.Spotlight + 1 });
        area.Add(tooltip.Object);
        return area;
    }

    protected override void OnStarted()
    {
        CadrellesManager.Instance?.Lesson = lesson;
        if (GameMaskOverlay.Instance is not { } spotlight)
            return;
        spotlight.SetOptions(SKColors.Black.Fade(Dark), FadeIn, FadeOut);
        (spotlight.BlockRaycasts, spotlight.Interactable, spotlight.LetsPlayGoOn) = (true, true, true);
        spotlight.ShowOverlay(Target);
    }

    protected override void OnFrame()
    {
        if (CadrellesManager.Instance is not { Lesson: not null } || Pointer.WasPressed && Target?.ContainsScreenPoint(Pointer.Position) != true)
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
        CadrellesManager.Instance?.Lesson = null;
        GameMaskOverlay.Instance?.CloseOverlay();
    }
}
