namespace Game;

/// <summary>A button that gives way under the finger, springs back, and pales when it is switched off.</summary>
public class PushButton : Button
{
    const float Pressed = 0.93f, Hovered = 1.03f, Faded = 0.7f, PaleColors = 0.12f, FadeSeconds = 0.15f;

    ButtonState shown;
    bool isPale;
    Tween? push;

    /// <summary>The state, and whether it is to be shown without motion.</summary>
    public event Action<ButtonState, bool>? StateShown;

    protected override void Show(ButtonState state, bool instant)
    {
        var wasPressed = shown == ButtonState.Pressed;
        shown = state;
        // One that is only closed by what surrounds it, such as a popup that is still arriving, keeps its colour.
        ShowDisabled(state == ButtonState.Disabled && !Interactable, instant);
        push?.Kill();
        if (instant)
            Object.Scale = Vector2.One;
        else
            push = state == ButtonState.Pressed ? Object.ScaleTo(Pressed, 0.07f)
                : Object.ScaleTo(state == ButtonState.Highlighted ? Hovered : 1, wasPressed ? 0.28f : 0.12f).Ease(Ease.OutBack);
        StateShown?.Invoke(state, instant);
    }

    protected virtual void ShowDisabled(bool disabled, bool instant)
    {
        if (disabled == isPale)
            return;
        isPale = disabled;
        var group = Object.GetOrAdd<OpacityGroup>();
        group.Saturation = disabled ? PaleColors : 1;
        if (instant)
            group.Alpha = disabled ? Faded : 1;
        else
            group.FadeTo(disabled ? Faded : 1, FadeSeconds);
    }
}
