/*
 * Chooses the scene to go to and replaces the current one with it. The Handle methods for links
 * and for a start without one wrap their choice in a route, which runs at once or waits in
 * SceneLoadQueued until the UnlockSceneLoading notification. Routes and the minigame methods end
 * in LoadScene, which starts the ReplaceScene routine unless one is running. The chosen minigame
 * and whether the lobby was reached are kept in preferences, so they outlast a restart.
 */
using System.Collections;

namespace Game;

/// <summary>
/// Takes the app from its first scene to the lobby, the game or a minigame, once scene loading is unlocked.
/// It adds the new scene beside the old one and then unloads that.
/// </summary>
public sealed class Bootstrapper : Singleton<Bootstrapper>
{
    const string pref_saved_minigame = "qmb_mini", pref_saved_from_deeplink = "qmb_mini_dplnk";
    const string pref_deeplinked_minigame = "qmb_mini_which_dplnk", pref_deeplink_consumed = "qmb_deeplink_consumed";
    const string MinigameScene = "minigame_framework";

    /// <summary>
    /// SceneLoadQueued has room for one route, so a later one replaces an earlier.
    /// unloadAfterAsyncLoad is clean-up that ReplaceScene runs at its end.
    /// </summary>
    Action? SceneLoadQueued, unloadAfterAsyncLoad;
    bool hasHandled, canLoadScenes;
    string currentMinigameString = "";
    int _CurrentMinigame = -1;

    public bool IsLoadingScene { get; private set; }

    public int CurrentMinigame
    {
        // A negative number means not read yet; the preference is then fetched and remembered.
        get => _CurrentMinigame < 0 ? _CurrentMinigame = Preferences.GetInt(pref_saved_minigame) : _CurrentMinigame;
        set => Preferences.SetInt(pref_saved_minigame, _CurrentMinigame = value);
    }

    public static bool HasEnteredMainGame
    {
        get => Preferences.GetInt(pref_saved_from_deeplink) == 1;
        set => Preferences.SetInt(pref_saved_from_deeplink, value ? 1 : 0);
    }

    public static int DeeplinkedWhichMinigame
    {
        get => SecretPreferences.GetInt(pref_deeplinked_minigame, -1);
        set => SecretPreferences.SetInt(pref_deeplinked_minigame, value);
    }

    public static bool DeeplinkConsumed
    {
        get => Preferences.Has(pref_deeplink_consumed);
        set
        {
            if (value)
                Preferences.SetText(pref_deeplink_consumed, "consumed");
            else
                Preferences.Delete(pref_deeplink_consumed);
        }
    }

    public override void InitMonoSingleton()
    {
        Object.Keep();
        NotificationCenter.DefaultCenter.AddObserver(this, nameof(UnlockSceneLoading));
        if (!HasEnteredMainGame)
            SceneDictator.Instance.OnSceneLoaded += NoteFirstLobby;
    }

    void NoteFirstLobby(SceneType loaded)
    {
        // The active scene decides, not the argument. SceneDictator activates a lobby before it
        // tells its listeners, so the one just loaded already counts.
        if (App.Meta.getActiveSceneType() != SceneType.Lobby)
            return;
        HasEnteredMainGame = true;
        SceneDictator.Instance.OnSceneLoaded -= NoteFirstLobby;
    }

    void UnlockSceneLoading()
    {
        canLoadScenes = true;
        // Emptied before the call, so that a route queued during it isn't wiped afterwards.
        var queued = SceneLoadQueued;
        SceneLoadQueued = null;
        queued?.Invoke();
    }

    /// <summary>
    /// The choice is made when the route runs, not when it is queued, so values saved in between
    /// still count.
    /// </summary>
    public void HandleNoDeeplinkMinigame() => RouteOnce(() =>
        TakeFirstRoute(CurrentMinigame < 1 || HasEnteredMainGame ? SceneType.Lobby : SceneType.Minigame));

    public void HandleDeeplinkIntoMinigame(int minigame)
    {
        if (App.Configuration.minigamesConfig.minigames.Count == 0)
        {
            HandleNoDeeplinkMinigame();
            return;
        }
        App.Player.Properties.InstalledFromMGDeeplink = true;
        // Together with the saved minigame, this sends later starts without a link back to the
        // minigame until a lobby has been noted.
        HasEnteredMainGame = false;
        CurrentMinigame = DeeplinkedWhichMinigame = minigame;
        WhenUnlocked(() => TakeFirstRoute(SceneType.Minigame));
    }

    /// <summary>Waits for the level data where the title plays with it. A link opened while the app runs leads there too.</summary>
    public void HandleDeeplinkMainGame()
    {
        if (hasHandled)
        {
            App.Meta.LoadScene(SceneType.Game, immediate: false);
            return;
        }
        // The lobby, which has the levels read otherwise, is passed over.
        WhenUnlocked(() => Title.Running.LoadLevels(ready: () => TakeFirstRoute(SceneType.Game)));
    }

    /// <summary>Only the first route goes at once; a later one stays queued for the next unlocking.</summary>
    void RouteOnce(Action route)
    {
        if (hasHandled)
            SceneLoadQueued = route;
        else
            WhenUnlocked(route);
    }

    void WhenUnlocked(Action route)
    {
        if (canLoadScenes)
            route();
        else
            SceneLoadQueued = route;
    }

    void TakeFirstRoute(SceneType scene)
    {
        LoadScene(scene, redirectToGameplay: false);
        // Set when a route is taken, not when it is queued: before the unlocking, routes replace
        // one another and the last one wins.
        hasHandled = true;
    }

    public void HandlePlayMinigame(int minigame)
    {
        // Drops clean-up still pending from leaving a minigame, which would otherwise unload the
        // scene that is about to load.
        unloadAfterAsyncLoad = null;
        CurrentMinigame = minigame;
        LoadScene(SceneType.Minigame, redirectToGameplay: false);
    }

    public void HandleLeaveMinigame(bool redirectToGameplay, string currentGame)
    {
        currentMinigameString = currentGame;
        LoadScene(SceneType.Lobby, redirectToGameplay);
        // Can be set after LoadScene because ReplaceScene reads it only after its waits.
        unloadAfterAsyncLoad ??= () =>
        {
            Scenes.Unload(MinigameScene);
            unloadAfterAsyncLoad = null;
            currentMinigameString = "";
        };
    }

    public void LoadScene(SceneType sceneToLoad, bool redirectToGameplay)
    {
        // A request made during a load is dropped, not queued.
        if (IsLoadingScene)
            return;
        var baseName = App.Meta.GetSceneNameFromSceneType(sceneToLoad);
        var name = sceneToLoad == SceneType.Minigame ? baseName : ThemesHandler.SceneName(baseName);
        // The old scene's name is taken now, since SceneDictator makes the new main scene active
        // as soon as it has loaded.
        StartRoutine(ReplaceScene(name, Scenes.Active?.Name, killManagers: sceneToLoad == SceneType.Minigame, redirectToGameplay));
    }

    IEnumerator ReplaceScene(string name, string? lastScene, bool killManagers, bool redirectToGameplay)
    {
        IsLoadingScene = true;
        yield return Scenes.Load(name, additive: true);
        yield return Wait.Seconds(0.25);
        if (lastScene != null && Scenes.IsLoaded(lastScene))
            yield return Scenes.Unload(lastScene);
        // Managers go with the loader that holds them, except those tagged PreserveInMinigames,
        // which ManagerLoader has moved out.
        if (killManagers)
            foreach (var loader in Scenes.FindAll<ManagerLoader>(includeInactive: true))
                loader.KillYourself();

        if (redirectToGameplay)
            App.Meta.LoadScene(SceneType.Game, immediate: false);
        // Cleared before the last wait, so another load can start during it. HandlePlayMinigame
        // may then have removed the clean-up, hence the second null check.
        IsLoadingScene = false;
        if (unloadAfterAsyncLoad == null)
            yield break;
        yield return Wait.Seconds(0.5);
        unloadAfterAsyncLoad?.Invoke();
    }
}
