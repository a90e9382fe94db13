namespace Engine;

public enum ButtonState { Normal, Highlighted, Pressed, Disabled }

/// <summary>Answers to clicks. What it looks like in each state is for those who derive from it.</summary>
public class Button : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit, IPointerClick
{
    bool interactable = true, isInside, isHeld;

    /// <summary>A plain delegate, so that listeners can be replaced as well as added.</summary>
    public Action? Clicked { get; set; }

    public bool Interactable
    {
        get => interactable;
        set
        {
            interactable = value;
            Refresh(instant: false);
        }
    }

    /// <summary>Interactable itself and not closed by an <see cref="OpacityGroup"/> around it.</summary>
    public bool CanClick
    {
        get
        {
            if (!interactable || !IsActive)
                return false;
            for (var at = Object; at != null; at = at.Parent)
                if (at.Get<OpacityGroup>() is { Enabled: true, Interactable: false })
                    return false;
            return true;
        }
    }

    public ButtonState State { get; private set; }

    /// <summary>Clicks without a finger; a closed button stays silent.</summary>
    public void Click()
    {
        if (CanClick)
            Clicked?.Invoke();
    }

    /// <summary>Shows the state, at once when <paramref name="instant"/>, else with whatever motion it has.</summary>
    protected virtual void Show(ButtonState state, bool instant) { }

    protected internal override void OnEnabled() => Refresh(instant: true);

    protected internal override void OnDisabled()
    {
        isInside = isHeld = false;
        Change(ButtonState.Normal, instant: true);
    }

    internal void Refresh(bool instant)
    {
        if (!HasObject || !IsActive)
            return;
        var state = !CanClick ? ButtonState.Disabled
            : isHeld && isInside ? ButtonState.Pressed
            : isInside ? ButtonState.Highlighted
            : ButtonState.Normal;
        Change(state, instant);
    }

    void Change(ButtonState state, bool instant)
    {
        if (State == state && !instant)
            return;
        State = state;
        Show(state, instant);
    }

    /// <summary>A press on a closed button is no click, even if it opens under the finger.</summary>
    void IPointerDown.OnPointerDown(PointerEvent e)
    {
        e.EligibleForClick &= CanClick;
        Follow(isInside, held: e.EligibleForClick);
    }

    void IPointerUp.OnPointerUp(PointerEvent e) => Follow(isInside, held: false);
    void IPointerEnter.OnPointerEnter(PointerEvent e) => Follow(inside: true, isHeld);
    void IPointerExit.OnPointerExit(PointerEvent e) => Follow(inside: false, isHeld);
    void IPointerClick.OnPointerClick(PointerEvent e) => Click();

    void Follow(bool inside, bool held)
    {
        (isInside, isHeld) = (inside, held);
        Refresh(instant: false);
    }
}
