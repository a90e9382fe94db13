using System.Collections;

namespace Game;

/// <summary>
/// Where subsystems that don't know each other meet. An observer receives a notification through its own method of the same name,
/// at once and in the order of registration.
/// </summary>
public sealed class NotificationCenter : Component
{
    static NotificationCenter? defaultCenter;
    static SceneObject? objectContainer;

    readonly Dictionary<string, List<Component>> notifications = [];
    int posting;

    /// <summary>Absent only when it was never used before the app quit.</summary>
    public static NotificationCenter DefaultCenter
    {
        get
        {
            if (defaultCenter is not { IsActive: true } && Loop.IsPlaying && !App.IsQuitting)
            {
                defaultCenter = new NotificationCenter();
                objectContainer = new SceneObject("Default Notification Center") { defaultCenter };
                Scenes.Kept.Add(objectContainer);
            }
            return defaultCenter!;
        }
    }

    protected override void OnCreated()
    {
        if (objectContainer.Exists() && objectContainer != Object)
            Object.Destroy();
        else
            Scenes.Unloaded += ForgetDestroyed;
    }

    protected override void OnDestroyed() => Scenes.Unloaded -= ForgetDestroyed;

    /// <summary>An observer that is kept keeps its whole scene in memory, and many a name is never posted again.</summary>
    void ForgetDestroyed(Scene unloaded)
    {
        if (posting > 0)
            return;
        foreach (var (name, observers) in notifications)
            if (observers.RemoveAll(observer => !observer.Exists()) > 0 && observers.Count == 0)
                notifications.Remove(name);
    }

    public void AddObserver(Component observer, string? name, Component? sender = null)
    {
        if (string.IsNullOrEmpty(name))
            return;
        if (!notifications.TryGetValue(name, out var observers))
            notifications[name] = observers = [];
        if (!observers.Contains(observer))
            observers.Add(observer);
    }

    public void RemoveObserver(Component observer, string name)
    {
        if (notifications.TryGetValue(name, out var observers) && observers.Remove(observer) && observers.Count == 0)
            notifications.Remove(name);
    }

    public void PostNotification(Component? sender, string name, Hashtable? data = null) => PostNotification(new Notification(sender, name, data));

    /// <summary>
    /// Walks the live list by position: an observer that removes itself makes the next one miss this post, an added one still gets it.
    /// One that fails is logged and silences nobody.
    /// </summary>
    public void PostNotification(Notification notification)
    {
        if (string.IsNullOrEmpty(notification.name) || !notifications.TryGetValue(notification.name, out var observers))
            return;
        posting++;
        for (var i = 0; i < observers.Count; i++)
            if (observers[i].Exists())
                Messages.Send(observers[i].Object, notification.name, notification);
        posting--;
        // A post around this one may be walking the same list.
        if (posting == 0)
            observers.RemoveAll(observer => !observer.Exists());
    }

    public void PostNotificationDelayed(Component? sender, string name, Hashtable? data, float delay) => StartRoutine(PostLater(sender, name, data, delay));

    IEnumerator PostLater(Component? sender, string name, Hashtable? data, float delay)
    {
        yield return Wait.Seconds(delay);
        PostNotification(sender, name, data);
    }
}
