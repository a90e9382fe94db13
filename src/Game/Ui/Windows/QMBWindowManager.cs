namespace Game;

/// <summary>
/// A window family: opens popups by their type, queues them, and shows one at a time. The head of the queue is the window on screen.
/// </summary>
public abstract class QMBWindowManager<T> : MonoSingleton<T>, IWindowFamily where T : QMBWindowManager<T>
{
    public PrefabsFromFolder prefabsFromFolder = null!;
    public WGWindowBackgroundHandler backgroundHandler = null!;

    readonly List<SceneObject> uguiWindowQueue = [];
    readonly Dictionary<Type, SceneObject> windows = [];
    QMBWindowSetting? currentWindowSetting;

    public event Action? onWindowClosed;

    /// <summary>Told whether the popup covers the screen, so that the scene below may stop drawing.</summary>
    public event Action<bool>? onWindowOpened;

    public abstract int Rank { get; }
    public virtual bool CanShowWindows => true;
    public virtual bool IsForFlyouts => false;

    /// <summary>Makes the component that marks a window as one of this family.</summary>
    protected abstract QMBWindow NewWindow();

    public SceneObject? CurrentWindow { get; private set; }

    public override void InitMonoSingleton() => NotificationCenter.DefaultCenter.AddObserver(this, QMBWindow.Closed);

    /// <summary>Opens the popup, or finds it in the queue. The caller fills it after the call, also while it waits unseen.</summary>
    public P? ShowUGUIMonolith<P>(bool showNext) where P : Component
    {
        if (GetWindow<P>() is not { } popup)
            return null;
        var window = popup.Object;
        if (!uguiWindowQueue.Contains(window))
            uguiWindowQueue.Insert(showNext ? Math.Min(CurrentWindow.Exists() ? 1 : 0, uguiWindowQueue.Count) : uguiWindowQueue.Count, window);
        if (!CurrentWindow.Exists())
        {
            ShowWindow();
            WindowStateChanged(anyActiveOrQueuedWindows: true);
        }
        return popup;
    }

    /// <summary>The popup without showing it.</summary>
    public P? GetWindow<P>() where P : Component
    {
        if (windows.TryGetValue(typeof(P), out var known) && known.Exists() && !IsClosing(known))
            return known.Get<P>();
        if (prefabsFromFolder.LoadStrictlyTypeNamedPrefab<P>() is not { } popup)
            return null;
        if (popup.Get<QMBWindow>() == null)
            popup.Object.Add(NewWindow());
        windows[typeof(P)] = popup.Object;
        return popup;
    }

    public bool ShowingWindow<P>() where P : Component => CurrentWindow.OrNone()?.Has<P>() ?? false;
    public bool HasQueuedWindows() => uguiWindowQueue.Count > 0;
    public int GetActiveAndQueuedWindowCount() => uguiWindowQueue.Count;
    public QMBWindowSetting? GetCurrentWindowSetting() => currentWindowSetting;

    public void CloseCurrentWindow()
    {
        if (CurrentWindow.Exists())
            QMBWindow.CloseWindow(CurrentWindow);
    }

    public void CloseAllWindows()
    {
        var shown = CurrentWindow;
        uguiWindowQueue.Clear();
        CurrentWindow = null;
        if (shown.Exists())
            QMBWindow.CloseWindow(shown);
        WindowStateChanged(anyActiveOrQueuedWindows: false);
        backgroundHandler.CloseBackgrounds();
    }

    protected virtual void WindowStateChanged(bool anyActiveOrQueuedWindows) { }

    static bool IsClosing(SceneObject window) => window.Get<QMBWindow>() is { IsClosing: true };

    void ShowWindow()
    {
        uguiWindowQueue.RemoveAll(waiting => !waiting.Exists());
        if (uguiWindowQueue.Count == 0)
            return;
        CurrentWindow = uguiWindowQueue[0];
        CurrentWindow.Active = true;
        currentWindowSetting = CurrentWindow.Get<QMBWindowSetting>();
        CurrentWindow.Get<QMBWindow>()!.Setup(currentWindowSetting);
        onWindowOpened?.Invoke(currentWindowSetting is { IsExclusive: true });
        backgroundHandler.HandleWindowShowing(currentWindowSetting);
    }

    void OnWGWindowClosed(Notification notification)
    {
        if (notification.sender is not QMBWindow closed || closed.GetType() != WindowType || closed.Object != CurrentWindow)
            return;
        uguiWindowQueue.Remove(CurrentWindow);
        CurrentWindow = null;
        onWindowClosed?.Invoke();
        // A listener may have opened the next window itself.
        if (!CurrentWindow.Exists())
            ShowWindow();
        if (CurrentWindow.Exists())
            return;
        WindowStateChanged(anyActiveOrQueuedWindows: false);
        backgroundHandler.CloseBackgrounds();
    }

    Type WindowType => windowType ??= NewWindow().GetType();
    Type? windowType;
}
