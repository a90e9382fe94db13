namespace Game;

/// <summary>A window family: queues popups and shows one at a time. The head of the queue is the one on screen.</summary>
/// <typeparam name="T">The family itself.</typeparam>
public abstract class WindowFamily<T>(int rank) : Singleton<T>, IWindowFamily where T : WindowFamily<T>, new()
{
    public WindowBackgroundHandler backgroundHandler = null!;

    /// <summary>Where the popups stand.</summary>
    public SceneObject stage = null!;

    readonly List<Popup> windowQueue = [];
    readonly WindowLog log = new();

    public event Action? onWindowClosed;

    /// <summary>Told whether the popup covers the screen, so that the scene below may stop drawing.</summary>
    public event Action<bool>? onWindowOpened;

    public int Rank => rank;

    /// <summary>Switched off by a scene that is about to close.</summary>
    public bool CanShowWindows { get; set; } = true;

    public bool IsResting => IsForPopups && Object.Scene is { IsResting: true };

    public virtual bool IsForPopups => true;
    public virtual bool IsForFlyouts => false;
    protected virtual int Layer => IsForPopups ? Depth.Popups : Depth.Flyouts;

    public Popup? CurrentWindow { get; private set; }
    public IReadOnlyList<Popup> Windows => windowQueue;

    /// <summary>The whole family, for a scene to place: its popups over their backdrop, over all that the scene shows.</summary>
    public static SceneObject View()
    {
        var family = new T { backgroundHandler = new(), stage = new SceneObject("Windows").Fill() };
        return new SceneObject(typeof(T).Name)
        {
            new Canvas { Order = family.Layer, IsAwake = !family.IsForPopups },
            family,
            WindowBackgroundHandler.View(family.backgroundHandler),
            family.stage,
        }.Fill();
    }

    public override void InitMonoSingleton() => WindowFamilies.Add(this);

    public bool ShowingWindow<P>() where P : Popup => CurrentWindow is P;
    public bool HasQueuedWindows() => windowQueue.Count > 0;
    public int GetActiveAndQueuedWindowCount() => windowQueue.Count;

    public void CloseCurrentWindow() => CurrentWindow?.Close();

    public void CloseAllWindows()
    {
        var shown = CurrentWindow;
        windowQueue.RemoveAll(popup => popup != shown);
        shown?.Close();
    }

    public void Wake()
    {
        if (CurrentWindow == null)
            ShowWindow();
    }

    public void AddOp(string info, string hexColor) => log.Add(info, hexColor);
    public void ClearOps() => log.Clear();
    public string DebugOperations() => log.Text;
    public string DebugQueuedWindows() => log.Report(windowQueue);

    protected virtual void WindowStateChanged(bool anyActiveOrQueuedWindows) { }

    void IWindowFamily.Open(Popup popup, bool showNext)
    {
        if (windowQueue.Contains(popup))
            return;
        popup.JoinFamily(this);
        if (popup is Flyout { AnswersTouch: true } && CurrentWindow is not (null or Flyout))
        {
            popup.ShowOn(stage);
            return;
        }
        var notice = popup is Flyout ? null : CurrentWindow as Flyout;
        if (showNext || notice != null)
            windowQueue.Insert(CurrentWindow != null ? 1 : 0, popup);
        else
        {
            log.Add("enqueueing " + popup.Name, WindowLog.Enqueue);
            windowQueue.Add(popup);
        }
        // What the player opens doesn't wait for a notice.
        notice?.Close();
        if (CurrentWindow != null)
            return;
        ShowWindow();
        if (HasQueuedWindows())
            WindowStateChanged(anyActiveOrQueuedWindows: true);
    }

    void ShowWindow()
    {
        if (windowQueue.Count == 0 || IsResting)
            return;
        log.Add("show window...", WindowLog.Show);
        var popup = CurrentWindow = windowQueue[0];
        try
        {
            popup.ShowOn(stage);
        }
        catch (Exception exception)
        {
            // The others mustn't wait for one that can't be built.
            Log.Exception(exception, popup);
            popup.Close();
        }
        // It may have thought better of it.
        if (CurrentWindow != popup)
            return;
        log.Add("activating " + popup.Name, WindowLog.Activate);
        onWindowOpened?.Invoke(popup.Backdrop is WindowBackgroundType.EXCLUSIVE or WindowBackgroundType.BLUR_EXCLUSIVE);
        backgroundHandler.HandleWindowShowing(popup.Backdrop);
    }

    void IWindowFamily.OnWindowClosed(Popup popup)
    {
        log.Add("window closed " + popup.Name, WindowLog.Close);
        if (!windowQueue.Remove(popup) || popup != CurrentWindow)
            return;
        CurrentWindow = null;
        onWindowClosed?.Invoke();
        // A listener may have opened the next window itself.
        if (CurrentWindow == null)
            ShowWindow();
        if (CurrentWindow != null)
            return;
        WindowStateChanged(anyActiveOrQueuedWindows: false);
        backgroundHandler.CloseBackgrounds();
    }
}
