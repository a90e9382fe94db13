/*
 * Shows a looping hand over given screen points. View builds the hand inactive around the
 * component; Trace turns it on and starts the loop, and Leave fades it out and turns it off. Both
 * replace the one tween in motion, so two never fight over the opacity.
 */
namespace Game;

/// <summary>A hand that traces a word on the wheel, over and over.</summary>
public sealed class SwipingHand : Component
{
    const float AppearSeconds = 0.25f, SecondsToNextLetter = 1, FadeSeconds = 0.75f, Size = 210;

    readonly OpacityGroup group = new() { Alpha = 0, BlocksTouches = false };
    Tween? motion;

    public static SceneObject View(SwipingHand hand)
    {
        var view = new SceneObject("Hand") { Active = false, Pivot = Hand.Fingertip, Content = { hand, hand.group, new Figure(Hand.Data) { Touchable = false }.Play("Hold", loop: true) } };
        view.Size = new(Size * Hand.Data.Size.X / Hand.Data.Size.Y, Size);
        return view;
    }

    /// <param name="letters">Where they stand on the screen.</param>
    public void Trace(IReadOnlyList<Vector2> letters)
    {
        // Needs at least one point, since the first is read at once. Three letters make a round of
        // 0.25 + 2 * 1 + 0.75 = 3 seconds.
        motion?.Kill();
        Object.Active = true;
        Object.ScreenPosition = letters[0];
        group.Alpha = 0;
        var trace = new Sequence().Append(group.FadeTo(1, AppearSeconds));
        foreach (var letter in letters.Skip(1))
            trace.Append(Object.MoveTo(letter, SecondsToNextLetter, Space.Screen).Ease(Ease.Linear));
        motion = trace.Append(group.FadeTo(0, FadeSeconds)).Loop().On(this);
    }

    public void Leave()
    {
        motion?.Kill();
        // The object is turned off only after the fade, or the hand would vanish at a stroke.
        motion = group.FadeTo(0, AppearSeconds).Then(() => Object.Active = false);
    }
}
