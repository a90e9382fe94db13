namespace Game;

/// <summary>Makes an object a window of a family: closes it, tells the family, and answers the back key.</summary>
public class QMBWindow : Component
{
    /// <summary>Posted when a window closes, with its component as sender.</summary>
    public const string Closed = "OnWGWindowClosed";

    public bool tapToCloseOnAwake, dontDestroyOnDisable;

    /// <summary>Runs once, when the window is gone.</summary>
    public Action? Action_OnClose;

    bool backButtonCanClose = true;

    /// <summary>From the close call until the object is gone: further closes are ignored.</summary>
    public bool IsClosing { get; private set; }

    /// <summary>The one way to close a popup: it leaves with its transition, if it has one.</summary>
    public static void CloseWindow(SceneObject window)
    {
        if (window.Get<QMBWindow>() is { } own)
        {
            if (own.IsClosing)
                return;
            own.IsClosing = true;
        }
        else
            Log.Warning($"{window.Name} does not have an MQBWindow (or derived) component!", window);

        if (window.Get<WindowTransitionTween>() is { } transition)
            transition.TweenOffScreenAndDisable();
        else
            window.Active = false;
    }

    public static void CloseWindow(SceneObject window, bool setDestroyOnDisableState, bool dontDestroyOnDisable)
    {
        if (setDestroyOnDisableState && window.Get<QMBWindow>() is { } own)
            own.dontDestroyOnDisable = dontDestroyOnDisable;
        CloseWindow(window);
    }

    public void CloseWindow() => CloseWindow(Object);

    /// <summary>Called by the family each time it shows the window.</summary>
    public virtual void Setup(QMBWindowSetting? settings)
    {
        backButtonCanClose = settings?.backButtonCanClose ?? backButtonCanClose;
        if (backButtonCanClose)
            DeviceKeypressManager.AddBackAction(HandleBackButtonClose);
    }

    public void HandleBackButtonClose() => CloseWindow();

    public void SetupTapToClose()
    {
        if (!Object.Has<Graphic>())
            Object.Add(new TouchArea());
        Object.GetOrAdd<Button>().Clicked += CloseWindow;
    }

    /// <summary>Tells the family; the next window comes while this one leaves.</summary>
    internal void ReportClosed()
    {
        if (hasReported)
            return;
        hasReported = true;
        NotificationCenter.DefaultCenter?.PostNotification(this, Closed);
    }

    bool hasReported;

    protected override void OnCreated()
    {
        if (tapToCloseOnAwake)
            SetupTapToClose();
    }

    protected override void OnEnabled() => IsClosing = hasReported = false;

    protected override void OnDisabled()
    {
        DeviceKeypressManager.RemoveBackAction(HandleBackButtonClose);
        var action = Action_OnClose;
        Action_OnClose = null;
        action?.Invoke();
        ReportClosed();
        if (!dontDestroyOnDisable)
            Object.Destroy();
    }
}
