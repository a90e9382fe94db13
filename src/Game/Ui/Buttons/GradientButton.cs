/*
 * Listens to the states of the button on its object and turns each into a GradientInfo to show. A
 * single tween at a time carries the gradient there, or it jumps when the change is instant or the
 * duration is zero.
 */
namespace Game;

/// <summary>Lets a gradient tell the state of the button on its object, running from one look into the next.</summary>
public sealed class GradientButton : Component
{
    public GradientInfo gradient_default = new(), gradient_hover = new(), gradient_pressed = new(), gradient_disabled = new();
    public float duration = 0.1f;
    public UIGradient? targetGradient;

    Tween? routine;

    /// <summary>
    /// Needs a PushButton on the same object and fails without one.
    /// </summary>
    protected override void OnCreated() => Get<PushButton>()!.StateShown += Show;

    void Show(ButtonState state, bool instant) => CrossfadeGradient(targetGradient, state switch
    {
        ButtonState.Highlighted => gradient_hover,
        ButtonState.Pressed => gradient_pressed,
        ButtonState.Disabled => gradient_disabled,
        _ => gradient_default,
    }, instant ? 0 : duration);

    void CrossfadeGradient(UIGradient? gradient, GradientInfo next, float seconds)
    {
        // The running tween has to go first, or two would write to the same gradient, even after
        // an instant change.
        routine?.Kill();
        if (gradient == null)
            return;
        if (seconds <= 0)
        {
            gradient.Show(next);
            return;
        }
        // Starts from what is visible now, not from the look of the last state, so a change
        // halfway through a fade goes on without a jump.
        var start = gradient.Shown;
        // Both colours and the angle move together: halfway from 0 to 90 degrees the angle is 45.
        routine = Tweens.Count(0f, 1, seconds, share => gradient.Show(new(
            start.m_color1.Toward(next.m_color1, share), start.m_color2.Toward(next.m_color2, share), float.Lerp(start.m_angle, next.m_angle, share)))).On(gradient);
    }
}
