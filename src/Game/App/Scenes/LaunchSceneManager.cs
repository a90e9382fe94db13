namespace Game;

/// <summary>Starts the lobby's music and, once the app's first rush is over, the level data.</summary>
public sealed class LaunchSceneManager : Component
{
    bool doneThisBefore;

    protected override void OnCreated() => NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnDeferredReady));

    protected override void OnStarted()
    {
        AudioController.Instance?.music?.Play(MusicType.Menu, 0);
        if (WordApp.DeferredEventHasFired)
            OnDeferredReady();
    }

    void OnDeferredReady()
    {
        if (doneThisBefore)
            return;
        doneThisBefore = true;
        Title.Running.LoadLevels(ready: static () => { });
    }
}
