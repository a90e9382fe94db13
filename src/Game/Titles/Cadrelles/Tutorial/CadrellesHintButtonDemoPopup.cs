/*
 * Points a spotlight at one helper button and makes that helper free for as long as the popup is
 * open. The manager's Lesson carries this both ways: the popup sets it, prices turn to zero, and
 * the manager clears it once the helper has been used, which closes the popup.
 */
using Game;

namespace Cadrelles;

/// <summary>Shows a helper, whose next use is free.</summary>
public sealed class CadrellesHintButtonDemoPopup(HelperLesson lesson) : SpotlightPopup
{
    public CadrellesHintButtonDemoPopup() : this(HelperLesson.Hint) { }

    protected override SceneObject? Target => lesson == HelperLesson.Hint ? CadrellesBottomButtons.Instance?.HintButton : CadrellesBottomButtons.Instance?.ShuffleButton;

    protected override string Text => lesson == HelperLesson.Hint
        ? Localization.Localize("cdr_lesson_hint", "Can't see the next word? This shows you a letter. The first one is free!")
        : Localization.Localize("cdr_lesson_shuffle", "Stuck? This hangs all balloons anew, with another word to find. Try it for free!");

    protected override void OnStarted()
    {
        base.OnStarted();
        CadrellesManager.Instance?.Lesson = lesson;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // For a shuffle this comes only when the new grid hangs ready. Without a manager the
        // pattern doesn't match.
        if (CadrellesManager.Instance is { Lesson: null })
            Close();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // Leaving without using the helper ends the free offer too.
        CadrellesManager.Instance?.Lesson = null;
    }
}
