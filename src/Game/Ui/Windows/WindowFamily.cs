namespace Game;

/// <summary>
/// A window family: opens popups by their type, queues them, and shows one at a time. The head of the queue is the window on screen.
/// </summary>
/// <typeparam name="T">The family itself.</typeparam>
/// <typeparam name="TWindow">The component that marks its windows.</typeparam>
public abstract class WindowFamily<T, TWindow>(int rank) : Singleton<T>, IWindowFamily
    where T : WindowFamily<T, TWindow>, new() where TWindow : Window, new()
{
    public PrefabsFromFolder templatesFromFolder = null!;
    public WindowBackgroundHandler backgroundHandler = null!;

    readonly List<SceneObject> windowQueue = [];
    readonly Dictionary<Type, SceneObject> windows = [];
    readonly WindowLog log = new();
    WindowSetting? currentWindowSetting;

    public event Action? onWindowClosed;

    /// <summary>Told whether the popup covers the screen, so that the scene below may stop drawing.</summary>
    public event Action<bool>? onWindowOpened;

    public int Rank => rank;

    /// <summary>Switched off by a scene that is about to close.</summary>
    public bool CanShowWindows { get; set; } = true;

    public virtual bool IsForPopups => true;
    public virtual bool IsForFlyouts => false;

    /// <summary>The whole family, for a scene to place: its popups over their backdrop, over all that the scene shows.</summary>
    public static SceneObject View()
    {
        var family = new T { backgroundHandler = new(), templatesFromFolder = new() { folder = WindowFamilies.Folder, instantiateAllOnAwake = false } };
        return new SceneObject(typeof(T).Name)
        {
            new Canvas { Order = family.IsForPopups ? Depth.Popups : Depth.Flyouts },
            family,
            WindowBackgroundHandler.View(family.backgroundHandler),
            new SceneObject("Windows") { family.templatesFromFolder }.Fill(),
        }.Fill();
    }

    public SceneObject? CurrentWindow { get; private set; }

    public override void InitMonoSingleton() => NotificationCenter.DefaultCenter.AddObserver(this, Window.Closed);

    /// <summary>Opens the popup, or finds it in the queue. The caller fills it after the call, also while it waits unseen.</summary>
    public P? ShowPopup<P>(bool showNext) where P : Component
    {
        if (GetWindow<P>() is not { } popup)
            return null;
        Enqueue(popup.Object, showNext);
        if (!CurrentWindow.Exists())
        {
            ShowWindow();
            if (HasQueuedWindows())
                WindowStateChanged(anyActiveOrQueuedWindows: true);
        }
        return popup;
    }

    /// <summary>The popup without showing it. One that is just leaving isn't called back: a fresh one takes its place.</summary>
    public P? GetWindow<P>() where P : Component
    {
        if (windows.TryGetValue(typeof(P), out var known) && IsUsable(known))
            return known.Get<P>();
        var popup = templatesFromFolder.LoadStrictlyTypeNamedTemplate<P>();
        if (popup != null && !IsUsable(popup.Object))
            popup = templatesFromFolder.LoadStrictlyTypeNamedTemplate<P>(allowMultiple: true);
        if (popup == null)
            return null;
        popup.Object.GetOrAdd<TWindow>();
        windows[typeof(P)] = popup.Object;
        return popup;
    }

    public bool ShowingWindow<P>() where P : Component => CurrentWindow.OrNone()?.Has<P>() ?? false;
    public bool HasQueuedWindows() => windowQueue.Count > 0;
    public int GetActiveAndQueuedWindowCount() => windowQueue.Count;
    public WindowSetting? GetCurrentWindowSetting() => currentWindowSetting;

    public void CloseCurrentWindow()
    {
        if (CurrentWindow.Exists())
            Window.CloseWindow(CurrentWindow);
    }

    public void CloseAllWindows()
    {
        var shown = CurrentWindow;
        windowQueue.Clear();
        CurrentWindow = null;
        if (shown.Exists())
            Window.CloseWindow(shown);
        WindowStateChanged(anyActiveOrQueuedWindows: false);
        backgroundHandler.CloseBackgrounds();
    }

    public void AddOp(string info, string hexColor) => log.Add(info, hexColor);
    public void ClearOps() => log.Clear();
    public string DebugOperations() => log.Text;
    public string DebugQueuedWindows() => log.Report(windowQueue);

    protected virtual void WindowStateChanged(bool anyActiveOrQueuedWindows) { }

    void Enqueue(SceneObject window, bool showNext)
    {
        if (windowQueue.Contains(window))
            return;
        if (showNext)
        {
            windowQueue.Insert(Math.Min(CurrentWindow.Exists() ? 1 : 0, windowQueue.Count), window);
            return;
        }
        log.Add("enqueueing " + window.Name, WindowLog.Enqueue);
        windowQueue.Add(window);
    }

    void ShowWindow()
    {
        windowQueue.RemoveAll(waiting => !waiting.Exists());
        if (windowQueue.Count == 0)
            return;
        log.Add("show window...", WindowLog.Show);
        var window = CurrentWindow = windowQueue[0];
        window.SiblingIndex = int.MaxValue;
        window.Active = true;
        // It may have thought better of it.
        if (CurrentWindow != window)
            return;
        currentWindowSetting = window.Get<WindowSetting>();
        window.Get<Window>()!.Setup(currentWindowSetting);
        log.Add("activating " + window.Name, WindowLog.Activate);
        onWindowOpened?.Invoke(currentWindowSetting is { IsExclusive: true });
        backgroundHandler.HandleWindowShowing(currentWindowSetting);
    }

    void OnWindowClosed(Notification notification)
    {
        if (notification.sender is not TWindow closed)
            return;
        log.Add("window closed " + closed.Name, WindowLog.Close);
        if (!windowQueue.Remove(closed.Object) || closed.Object != CurrentWindow)
            return;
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

    static bool IsUsable(SceneObject window) => window.Exists() && window.Get<Window>() is not { IsClosing: true };
}
