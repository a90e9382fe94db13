/*
 * Ties the opacity of its object to the running level: it listens for the level's end to fade out
 * and can fade in at the start. Both ways go through Fade, which also decides whether the buttons
 * below can be used.
 */
using System.Collections;

namespace Game;

/// <summary>A part of the game scene that leaves when the level is complete, and may fade in when it begins.</summary>
public sealed class AnimatedTransitionUIElement : Component
{
    const float FadeSeconds = 0.25f;

    public float outDelay;
    public bool TransitionIn;

    LevelFlow? level;

    protected override void OnStarted()
    {
        level = LevelFlow.instance;
        // Outside a level there is nothing to wait for, so the component switches itself off.
        if (level == null)
        {
            Enabled = false;
            return;
        }
        level.Ended += FadeOut;
        if (TransitionIn)
            StartRoutine(FadeIn());
    }

    /// <summary>
    /// The level is null if none was found or the component never started, and then there is
    /// nothing to undo.
    /// </summary>
    protected override void OnDestroyed() => level?.Ended -= FadeOut;

    IEnumerator FadeIn()
    {
        // Hidden at once, with the fade itself starting a frame later, so the part isn't seen at
        // full strength first.
        Object.GetOrAdd<OpacityGroup>().Alpha = 0;
        yield return null;
        Fade(1, 0);
    }

    void FadeOut()
    {
        if (Object.IsActive)
            Fade(0, outDelay);
    }

    void Fade(float alpha, float delay)
    {
        // The buttons change at once, even if the fade waits: with an outDelay of 0.5 they stop
        // working now, and the part is gone after 0.75 seconds.
        foreach (var button in Object.GetAllBelow<Button>())
            button.Interactable = alpha > 0;
        Object.FadeTo(alpha, FadeSeconds).After(delay);
    }
}
