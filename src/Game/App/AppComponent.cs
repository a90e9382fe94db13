namespace Game;

/// <summary>A long-lived service that wraps a platform feature. The app creates it at start and drives it through these hooks.</summary>
public abstract class AppComponent(string gameName, string gameObjectName)
{
    /// <summary>The scene object that receives the platform's answers.</summary>
    protected string GAME_OBJECT_NAME { get; } = gameObjectName;

    protected string gameName { get; } = gameName;
    public string componentName => GetType().Name;

    /// <summary>Initialised on the main thread, frames apart; otherwise started on a worker thread.</summary>
    public virtual bool RunInMainThread => false;

    public virtual void initializeOnMainThread() { }
    public virtual void onStartApp() { }
    public virtual void onInitialServerUpdate() { }
    public virtual void onServerUpdate() { }
    public virtual void onApplicationPause(bool pauseStatus) { }
}
