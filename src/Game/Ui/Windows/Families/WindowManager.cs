using System.Collections;

namespace Game;

/// <summary>The popups of the lobby and the game scene. Each time the player arrives there, features are asked for what is due.</summary>
public sealed partial class WindowManager() : WindowFamily<WindowManager>(rank: 6)
{
    /// <summary>Without one, the player has only switched windows for a moment.</summary>
    const double ShortestAbsence = 1;

    readonly StartChain startChain = new();
    Routine? arrival;
    double? leftAt;

    public override void InitMonoSingleton()
    {
        base.InitMonoSingleton();
        WordApp.DeferredGameUIReadyEvent += OnWordAppUIReady;
        SceneDictator.Instance.OnSceneLoaded += OnScreenChanged;
    }

    protected override void OnDestroyed()
    {
        WordApp.DeferredGameUIReadyEvent -= OnWordAppUIReady;
        if (SceneDictator.InstanceExists)
            SceneDictator.Instance.OnSceneLoaded -= OnScreenChanged;
    }

    protected override void WindowStateChanged(bool anyActiveOrQueuedWindows) => Features.Tell(feature => feature.OnWindowsChanged(anyActiveOrQueuedWindows));

    /// <summary>Before the app's first rush is over nothing is shown; the notice of that comes here itself.</summary>
    /// <param name="entry">Who asks, for the log.</param>
    public void ShowAvailablePopups(bool fromMinimize, string entry)
    {
        if (!WordApp.DeferredEventHasFired)
            return;
        AddOp($"WindowManager: Show Available Popups ... ({entry})", WindowLog.ShowAvailablePopups);
        arrival?.Stop();
        arrival = StartRoutine(WhenFree(() => startChain.Run(new() { IsReturn = fromMinimize, IsInLevel = SceneDictator.IsInGameScene() })));
    }

    /// <summary>What is due comes before what the level itself is about to open, such as its intro or a choice.</summary>
    public void GreetInLevel()
    {
        if (WordApp.DeferredEventHasFired && IsFree)
            startChain.Run(new() { IsInLevel = true });
        else
            ShowAvailablePopups(false, nameof(GreetInLevel));
    }

    void OnWordAppUIReady() => ShowAvailablePopups(false, nameof(OnWordAppUIReady));

    void OnScreenChanged(SceneType type)
    {
        arrival?.Stop();
        if (!App.Meta.ArePopupsAllowedForSceneType(type))
            return;
        if (type == SceneType.Game && App.getBehavior.gameplayBehavior.WaitForGenerationBeforeGamePopups())
            arrival = StartRoutine(AfterGeneration());
        else if (LevelFlow.instance is { } level)
        {
            if (!PlayMode.Current.GreetsItself)
                level.WhenBegun(GreetInLevel);
        }
        else
            ShowAvailablePopups(false, nameof(OnScreenChanged));
    }

    IEnumerator AfterGeneration()
    {
        while (App.getBehavior.gameplayBehavior.WaitForGenerationBeforeGamePopups())
            yield return Wait.EndOfFrame;
        ShowAvailablePopups(false, nameof(AfterGeneration));
    }

    /// <summary>Nothing comes between a finger and its word, nor over a full-screen feature or a running clock, nor before what the player came for.</summary>
    bool IsFree => !Pointer.IsPressed && !IsResting && !SceneDictator.Instance.IsPlayerExpected && !Features.Any(feature => feature.HasClock);

    IEnumerator WhenFree(Action run)
    {
        yield return Wait.For(() => IsFree);
        run();
    }

    protected override void OnPause(bool paused) => HandleApplicationPause(paused);
    protected override void OnFocus(bool focused) => HandleApplicationPause(!focused);

    /// <summary>Not after a purchase, an ad or anything else that the app itself was left for.</summary>
    void HandleApplicationPause(bool paused)
    {
        if (paused)
        {
            leftAt ??= Clock.RealNow;
            return;
        }
        var isReturn = Clock.RealNow - leftAt >= ShortestAbsence;
        leftAt = null;
        if (isReturn && TrackingComponent.LastIntent == AppPauseIntent.None)
            ShowAvailablePopups(true, nameof(HandleApplicationPause));
    }
}
