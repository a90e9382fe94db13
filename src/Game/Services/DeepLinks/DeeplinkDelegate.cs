using System.Collections;

namespace Game;

/// <summary>At start and on every return to the app: does what a waiting link asks for, else lets the app go on to its lobby.</summary>
public sealed class DeeplinkDelegate : Singleton<DeeplinkDelegate>
{
    const float Pause = 0.1f, SceneDelay = 3;

    public DeeplinkComponent DeeplinkComponent = null!;

    bool isAsyncing, owesHint;

    /// <summary>A link leads there, which takes a while: nothing else may take the player to the lobby meanwhile.</summary>
    bool isOnWayToGame;

    /// <summary>The store page in the server's update prompt.</summary>
    public static string GetStoreURL() => App.Storage.getKnobs()?.getUpdatePromptConfiguration()?.getString("android_url", "") ?? "";

    public override void InitMonoSingleton()
    {
        Object.Keep();
        NotificationCenter.DefaultCenter.AddObserver(this, UserConsentPopup.GDPRConsented);
        Scenes.Loaded += SceneLoaded;
    }

    protected override void OnStarted() => QueryDeeplinkComponent();

    protected override void OnPause(bool paused)
    {
        if (!paused)
            QueryDeeplinkComponent();
    }

    protected override void OnDestroyed() => Scenes.Loaded -= SceneLoaded;

    void GDPRConsented() => QueryDeeplinkComponent();

    /// <summary>Several causes at once give one pass.</summary>
    public void QueryDeeplinkComponent()
    {
        if (isAsyncing)
            return;
        isAsyncing = true;
        AsyncExecution.Instance.Async(DoDeeplinkLogic, Pause);
    }

    void DoDeeplinkLogic()
    {
        if (!DeeplinkComponent.HasLooked)
        {
            // Going on now would take the player to the lobby before the link that opened the app is known.
            AsyncExecution.Instance.Async(DoDeeplinkLogic, 0);
            return;
        }
        isAsyncing = false;
        if (DeeplinkComponent.MustUpdate && WindowManager.Instance != null)
        {
            DeeplinkComponent.MustUpdate = false;
            Popups.Open(new UpdatePromptPopup { Url = GetStoreURL(), MustUpdate = true });
            return;
        }

        var (label, notificationType) = ("", "");
        if (DeeplinkComponent.DequeueDeeplinkAction())
        {
            var link = DeeplinkComponent.Current;
            DeeplinkComponent.TrackDeeplinkParsed();
            notificationType = link.NotificationType;
            try
            {
                label = Follow(link);
            }
            catch (Exception exception)
            {
                // A feature that fails mustn't keep the player in the first scene.
                Log.Exception(exception, this);
                GoOn();
            }
            DeeplinkComponent.Consumed = true;
        }
        else
            GoOn();

        TrackingComponent.TrackSession(sessionEnded: false, quitButton: false);
        TrackingComponent.TrackLogin(label, notificationType);
        if (DeeplinkComponent.HasWaiting)
            QueryDeeplinkComponent();
    }

    /// <summary>Does everything that the link asks for. The last thing that counts names it for analytics.</summary>
    string Follow(DeeplinkPayload link)
    {
        var label = "";
        // From the first scene all ways lead to the lobby, past the question for consent.
        if (link.HasLobby && App.Meta.getActiveSceneType() != SceneType.Bootstrap)
            App.Meta.LoadScene(SceneType.Lobby, immediate: false);
        if (link.HasOpenUrl)
        {
            SharePlugin.OpenURL(link.OpenUrl);
            label = "Open_URL";
        }
        if (link.HasCurrentReward)
        {
            AwardController.AddAwards(link.CurrentReward);
            label = "Currency_Reward";
        }
        owesHint = link.HasHint;
        if (owesHint)
            label = "Show_Hint";
        Features.Tell(feature => label = feature.Follow(link) ?? label);
        return GoTo(link) ?? label;
    }

    string? GoTo(DeeplinkPayload link)
    {
        if (link.HasScene)
        {
            if (!isOnWayToGame)
                StartRoutine(DelayedShowScene());
            return "Load_Scene";
        }
        if (link.HasMiniGame)
        {
            Bootstrapper.Instance?.HandleDeeplinkIntoMinigame(link.MiniGame);
            return "Load_Minigame";
        }
        GoOn();
        return null;
    }

    void GoOn()
    {
        if (!isOnWayToGame)
            Bootstrapper.Instance?.HandleNoDeeplinkMinigame();
    }

    IEnumerator DelayedShowScene()
    {
        isOnWayToGame = true;
        var clubs = ThemesHandler.SceneName(App.Meta.GetSceneNameFromSceneType(SceneType.Leagues));
        if (Scenes.IsLoaded(clubs))
            Scenes.Unload(clubs);
        yield return Wait.Seconds(SceneDelay);
        yield return Wait.For(() => !App.Meta.IsLoadingScene() && Bootstrapper.Instance is not { IsLoadingScene: true });
        if (!SceneDictator.IsInGameScene())
        {
            Bootstrapper.Instance?.HandleDeeplinkMainGame();
            yield break;
        }
        // The player is in a level already, which goes on.
        isOnWayToGame = false;
        if (owesHint && LevelFlow.IsBusy && AnswerBoard.instance is { getLines.Count: > 0 } board)
        {
            owesHint = false;
            board.HintReward();
        }
    }

    /// <summary>An owed hint comes once the new scene's board stands. Without a board it waits for the next scene.</summary>
    void SceneLoaded(Scene loaded, bool additive)
    {
        if (App.Meta.GetSceneTypeFromSceneName(loaded.Name) == SceneType.Game)
            isOnWayToGame = false;
        if (!owesHint || AnswerBoard.instance is not { } board)
            return;
        owesHint = false;
        board.addOnLevelLoadCompleteAction(board.HintReward);
    }
}
