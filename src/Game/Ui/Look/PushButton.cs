/*
 * Answers a change of button state by scaling its object, and fades it while disabled.
 */
namespace Game;

/// <summary>A button that gives way under the finger and springs back.</summary>
public class PushButton : Button
{
    const float Pressed = 0.93f, Hovered = 1.03f, Faded = 0.5f;

    ButtonState shown;

    protected override void Show(ButtonState state, bool instant)
    {
        var (scale, seconds, ease) = state switch
        {
            ButtonState.Pressed => (Pressed, 0.07f, Ease.OutQuad),
            ButtonState.Highlighted => (Hovered, shown == ButtonState.Pressed ? 0.28f : 0.12f, Ease.OutBack),
            _ => (1, shown == ButtonState.Pressed ? 0.28f : 0.12f, Ease.OutBack),
        };
        // Set after the switch, which needs the former state: coming from Pressed, the way back
        // takes 0.28 seconds instead of 0.12.
        shown = state;
        if (state == ButtonState.Disabled || Object.Has<OpacityGroup>())
            Object.GetOrAdd<OpacityGroup>().Alpha = state == ButtonState.Disabled ? Faded : 1;
        // Otherwise the former tween would go on pulling at the same scale.
        push?.Kill();
        if (instant)
            Object.Scale = Vector2.One;
        else
            push = Object.ScaleTo(scale, seconds).Ease(ease);
    }

    Tween? push;
}
