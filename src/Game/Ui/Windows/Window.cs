namespace Game;

/// <summary>Makes an object a window of a family: closes it, tells the family, and answers the back key.</summary>
public class Window : Component
{
    /// <summary>Posted when a window closes, with its component as sender.</summary>
    public const string Closed = "OnWindowClosed";

    public bool tapToCloseOnAwake, dontDestroyOnDisable;

    /// <summary>Runs once, as the window goes: a popup opened here comes next.</summary>
    public Action? Action_OnClose;

    /// <summary>What the back key does in place of closing the window.</summary>
    public Action? BackAction;

    bool backButtonCanClose = true, hasReported;

    /// <summary>From the close call until the object is gone or put away: further closes are ignored.</summary>
    public bool IsClosing { get; private set; }

    /// <summary>The one way to close a popup: it leaves with its transition, if it has one. One that still waits unseen leaves the queue.</summary>
    public static void CloseWindow(SceneObject window)
    {
        var own = window.Get<Window>();
        if (own is { IsClosing: true })
            return;
        if (own == null)
            Log.Warning($"{window.Name} does not have an MQBWindow (or derived) component!", window);
        else
            own.IsClosing = true;

        if (window.Get<WindowTransitionTween>() is { HasAppeared: true } transition)
        {
            transition.TweenOffScreenAndDisable();
            return;
        }
        window.Active = false;
        // One that was never shown hears nothing of its end.
        if (own is { IsClosing: true, IsDestroyed: false })
            own.Leave();
    }

    /// <param name="setDestroyOnDisableState">Decides anew whether the object is kept for the next time.</param>
    public static void CloseWindow(SceneObject window, bool setDestroyOnDisableState, bool dontDestroyOnDisable)
    {
        if (setDestroyOnDisableState && window.Get<Window>() is { } own)
            own.dontDestroyOnDisable = dontDestroyOnDisable;
        CloseWindow(window);
    }

    public void CloseWindow() => CloseWindow(Object);

    /// <summary>Called by the family each time it shows the window.</summary>
    public virtual void Setup(WindowSetting? settings)
    {
        backButtonCanClose = settings?.backButtonCanClose ?? backButtonCanClose;
        if (backButtonCanClose)
            DeviceKeypressManager.AddBackAction(HandleBackButtonClose);
    }

    /// <summary>Answers for as long as the window stays open, and swallows the key while it leaves.</summary>
    public void HandleBackButtonClose()
    {
        if (IsClosing)
            return;
        if (BackAction == null)
        {
            CloseWindow();
            return;
        }
        BackAction();
        if (!IsClosing && IsActive)
            DeviceKeypressManager.AddBackAction(HandleBackButtonClose);
    }

    /// <summary>A tap beside what stands on the window closes it.</summary>
    public void SetupTapToClose()
    {
        if (!Object.Has<Graphic>())
            Object.Add(new TouchArea());
        Object.GetOrAdd<Button>().Clicked += CloseWindow;
    }

    /// <summary>Tells the family, once for each time it was shown; the next window comes while this one leaves.</summary>
    internal void ReportClosed()
    {
        DoOnCloseAction();
        if (hasReported)
            return;
        hasReported = true;
        NotificationCenter.DefaultCenter?.PostNotification(this, Closed);
    }

    public void DoOnCloseAction()
    {
        var action = Action_OnClose;
        Action_OnClose = null;
        action?.Invoke();
    }

    protected override void OnCreated()
    {
        if (tapToCloseOnAwake)
            SetupTapToClose();
    }

    protected override void OnDisabled()
    {
        if (!IsClosing && !Object.IsDestroyed)
            Log.Warning($"{Name} was disabled without Window.CloseWindow", this);
        IsClosing = true;
        Leave();
    }

    void Leave()
    {
        DeviceKeypressManager.RemoveBackAction(HandleBackButtonClose);
        ReportClosed();
        if (dontDestroyOnDisable)
            IsClosing = hasReported = false;
        else
            Object.Destroy();
    }
}
