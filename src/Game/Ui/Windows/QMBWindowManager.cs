namespace Game;

/// <summary>
/// A window family: opens popups by their type, queues them, and shows one at a time. The head of the queue is the window on screen.
/// </summary>
/// <typeparam name="T">The family itself.</typeparam>
/// <typeparam name="TWindow">The component that marks its windows.</typeparam>
public abstract class QMBWindowManager<T, TWindow>(int rank) : MonoSingleton<T>, IWindowFamily
    where T : QMBWindowManager<T, TWindow>, new() where TWindow : QMBWindow, new()
{
    public PrefabsFromFolder prefabsFromFolder = null!;
    public WGWindowBackgroundHandler backgroundHandler = null!;

    readonly List<SceneObject> uguiWindowQueue = [];
    readonly Dictionary<Type, SceneObject> windows = [];
    readonly WindowLog log = new();
    QMBWindowSetting? currentWindowSetting;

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
        var family = new T { backgroundHandler = new(), prefabsFromFolder = new() { folder = WindowFamilies.Folder, instantiateAllOnAwake = false } };
        return new SceneObject(typeof(T).Name)
        {
            new Canvas { Order = family.IsForPopups ? Depth.Popups : Depth.Flyouts },
            family,
            WGWindowBackgroundHandler.View(family.backgroundHandler),
            new SceneObject("Windows") { family.prefabsFromFolder }.Fill(),
        }.Fill();
    }

    public SceneObject? CurrentWindow { get; private set; }

    public override void InitMonoSingleton() => NotificationCenter.DefaultCenter.AddObserver(this, QMBWindow.Closed);

    /// <summary>Opens the popup, or finds it in the queue. The caller fills it after the call, also while it waits unseen.</summary>
    public P? ShowUGUIMonolith<P>(bool showNext) where P : Component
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
        var popup = prefabsFromFolder.LoadStrictlyTypeNamedPrefab<P>();
        if (popup != null && !IsUsable(popup.Object))
            popup = prefabsFromFolder.LoadStrictlyTypeNamedPrefab<P>(allowMultiple: true);
        if (popup == null)
            return null;
        popup.Object.GetOrAdd<TWindow>();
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

    public void AddOp(string info, string hexColor) => log.Add(info, hexColor);
    public void ClearOps() => log.Clear();
    public string DebugOperations() => log.Text;
    public string DebugQueuedWindows() => log.Report(uguiWindowQueue);

    protected virtual void WindowStateChanged(bool anyActiveOrQueuedWindows) { }

    void Enqueue(SceneObject window, bool showNext)
    {
        if (uguiWindowQueue.Contains(window))
            return;
        if (showNext)
        {
            uguiWindowQueue.Insert(Math.Min(CurrentWindow.Exists() ? 1 : 0, uguiWindowQueue.Count), window);
            return;
        }
        log.Add("enqueueing " + window.Name, WindowLog.Enqueue);
        uguiWindowQueue.Add(window);
    }

    void ShowWindow()
    {
        uguiWindowQueue.RemoveAll(waiting => !waiting.Exists());
        if (uguiWindowQueue.Count == 0)
            return;
        log.Add("show window...", WindowLog.Show);
        var window = CurrentWindow = uguiWindowQueue[0];
        window.SiblingIndex = int.MaxValue;
        window.Active = true;
        // It may have thought better of it.
        if (CurrentWindow != window)
            return;
        currentWindowSetting = window.Get<QMBWindowSetting>();
        window.Get<QMBWindow>()!.Setup(currentWindowSetting);
        log.Add("activating " + window.Name, WindowLog.Activate);
        onWindowOpened?.Invoke(currentWindowSetting is { IsExclusive: true });
        backgroundHandler.HandleWindowShowing(currentWindowSetting);
    }

    void OnWGWindowClosed(Notification notification)
    {
        if (notification.sender is not TWindow closed)
            return;
        log.Add("window closed " + closed.Name, WindowLog.Close);
        if (!uguiWindowQueue.Remove(closed.Object) || closed.Object != CurrentWindow)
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

    static bool IsUsable(SceneObject window) => window.Exists() && window.Get<QMBWindow>() is not { IsClosing: true };
}
