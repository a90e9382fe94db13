namespace Game;

/// <summary>
/// A window over the scene, made with what it shows and opened by <see cref="Popups"/>. It is built when its turn has come; until then it has no object.
/// Its object bears the name of its class.
/// </summary>
public abstract class Popup : Component
{
    IWindowFamily? family;
    SceneObject? window;
    bool hasLeft;

    /// <summary>What its opener does as the popup goes, however it is closed. A popup opened here comes before those that wait.</summary>
    public Action? Closed;

    /// <summary>From the close call on, also while it still leaves the screen.</summary>
    public bool IsClosing { get; private set; }

    /// <summary>With which it opens.</summary>
    public string Sound { get; set; } = "PopupOpen";

    /// <summary>Builds what is seen: usually a <see cref="Look.Card(float, ReadOnlySpan{SceneObject?})"/>.</summary>
    protected abstract SceneObject View();

    /// <summary>Whose queue it joins: that of the scene in front, unless the popup belongs to a certain one.</summary>
    public virtual IWindowFamily? Family => IsInFront ? WindowFamilies.FlyoutInFront : WindowFamilies.InFront;

    /// <summary>Opens over the popup that is shown, which stays.</summary>
    public bool IsInFront { get; set; }

    public virtual WindowBackgroundType Backdrop => WindowBackgroundType.DARKEN;

    /// <summary>Otherwise the key goes past it.</summary>
    public virtual bool HearsBackKey => true;

    /// <summary>How it comes and goes; none for at once.</summary>
    protected virtual WindowTransitionTween? Transition => new();

    /// <summary>Not for one with a sound of its own, nor for what only points at the game.</summary>
    protected virtual bool HasSound => Backdrop is not (WindowBackgroundType.UNBLOCKED or WindowBackgroundType.INVISIBLE);

    /// <summary>Whoever doesn't close here is asked again for the next press.</summary>
    protected internal virtual void OnBackKey() => Close();

    /// <summary>One that still waits leaves the queue.</summary>
    public void Close()
    {
        if (IsClosing)
            return;
        IsClosing = true;
        if (window?.Get<WindowTransitionTween>() is { HasAppeared: true } transition)
        {
            LeaveFamily();
            transition.TweenOffScreenAndDisable(onwards: family?.CurrentWindow != null);
            return;
        }
        window?.Active = false;
        LeaveFamily();
        window?.Destroy();
    }

    /// <summary>Leads on to another popup; when that is closed, this one comes back.</summary>
    /// <param name="again">A new one like this. What was to follow this one follows it.</param>
    protected void LeadTo(Popup next, Func<Popup> again)
    {
        var closed = Closed;
        Closed = null;
        next.IsInFront = IsInFront;
        next.Closed += () =>
        {
            var back = again();
            back.IsInFront = IsInFront;
            back.Closed += closed;
            Popups.OpenNext(back);
        };
        Popups.OpenNext(next);
        Close();
    }

    /// <summary>For what is of no use without the internet: the player is told so, and comes back.</summary>
    /// <param name="again">A new one like this.</param>
    protected Action IfConnected(Action clicked, Func<Popup> again) => () =>
    {
        if (NetworkConnectivityPinger.Connected)
            clicked();
        else
            LeadTo(Message.InternetRequired(), again);
    };

    internal void JoinFamily(IWindowFamily family) => this.family = family;

    internal void ShowOn(SceneObject place)
    {
        window = new SceneObject(GetType().Name) { this }.Fill();
        if (Transition is { } transition)
            window.Add(transition);
        window.Add(View());
        window.Add(new Window(this));
        Play(Sound);
        place.Add(window);
    }

    /// <summary>Makes room for the next one, once. A popup that goes with its scene leaves nobody behind who could go on.</summary>
    internal void LeaveFamily()
    {
        IsClosing = true;
        if (hasLeft)
            return;
        hasLeft = true;
        if (!family.Exists())
            return;
        Guard.Run(this, static popup => popup.Closed?.Invoke());
        family.OnWindowClosed(this);
        if (window != null && family.CurrentWindow == null)
            Play("PopupClose");
    }

    void Play(string sound)
    {
        if (HasSound)
            AudioController.Sounds?.PlayGameSpecificSound(sound, 0);
    }
}
