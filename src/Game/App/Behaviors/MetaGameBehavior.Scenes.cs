namespace Game;

public partial class MetaGameBehavior
{
    /// <summary>Tested in this order against a scene's name: the first part that it contains decides.</summary>
    static readonly (string Part, SceneType Type)[] sceneNameParts =
    [
        ("Store", SceneType.Store), ("Boot", SceneType.Bootstrap), ("Launch", SceneType.Lobby), ("Mini", SceneType.Minigame),
        ("Game", SceneType.Game), ("League", SceneType.Leagues), ("Library", SceneType.Library), ("Category", SceneType.CategoryPacks),
        ("Pets", SceneType.Pets),
    ];

    /// <summary>Raised before another scene replaces the open ones, for feature scenes that must close first.</summary>
    public static event Action? LeavingScene;

    public virtual string GetSceneNameFromSceneType(SceneType type) => type switch
    {
        SceneType.Lobby => "LaunchScene",
        SceneType.Game => "Game",
        SceneType.Minigame => "minigame_framework",
        SceneType.Leagues => "Leagues",
        SceneType.Store => "GameStoreScene",
        SceneType.Library => "TheLibraryScene",
        SceneType.CategoryPacks => "CategoryPacksScene",
        SceneType.Pets => "PetsScene",
        _ => type.ToString(),
    };

    public virtual SceneType GetSceneTypeFromSceneName(string name)
    {
        foreach (var (part, type) in sceneNameParts)
            if (name.Contains(part, StringComparison.Ordinal))
                return type;
        return SceneType.Minigame;
    }

    public virtual SceneType getActiveSceneType() => GetSceneTypeFromSceneName(Scenes.Active?.Name ?? "");

    public virtual bool ArePopupsAllowedForSceneType(SceneType type) => type is SceneType.Lobby or SceneType.Game;

    public virtual void LoadScene(SceneType sceneToLoad, bool immediate)
    {
        Guard.Tell(LeavingScene, static listener => listener());
        if (sceneToLoad != SceneType.Minigame && !immediate)
            Tools.FadeAndLoadScene(ThemesHandler.SceneName(GetSceneNameFromSceneType(sceneToLoad)));
        else
            Tools.LoadSceneImmediate(ThemesHandler.SceneName(sceneToLoad.ToString()));
    }

    public virtual void LoadScene(string name) => Tools.FadeAndLoadScene(name);
    public virtual void ReloadScene(bool fadeOut) => Tools.ReloadScene(fadeOut);
    public bool IsLoadingScene() => Tools.IsLoadingScene();
    public virtual void PlayGame() => LoadScene(SceneType.Game, false);
    public virtual void LoadSingleSceneGameplayScene() { }

    /// <summary>Where the way back from a level leads.</summary>
    public virtual SceneType BehindLevel => SceneType.Lobby;

    /// <summary>On the button over a level that calls <see cref="OpenPauseMenu"/>.</summary>
    public virtual string PauseIcon => "gear";

    /// <summary>What tells the player how a level of this mode went.</summary>
    public virtual Popup LevelEnd(PlayMode mode) => mode.ClearPopup();

    /// <summary>Right after what is on the screen now.</summary>
    public virtual void OpenPauseMenu() => Popups.OpenNext<Popup>(supportsFeatureMenu ? new FeatureMenu() : new InGameMenuPopup());

    /// <summary>From a level to the lobby, and from there out of the program.</summary>
    public virtual void OnClickHome()
    {
        PlayMode.Current.GoHome();
        GoHome();
    }

    protected virtual void GoHome()
    {
        if (getActiveSceneType() == SceneType.Lobby)
            App.Quit();
        else
            LoadScene(SceneType.Lobby, immediate: false);
    }
}
