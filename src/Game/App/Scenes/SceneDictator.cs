namespace Game;

/// <summary>Tells by type which scenes come and go, and makes a main scene the active one.</summary>
public sealed class SceneDictator : SelfMadeSingleton<SceneDictator>
{
    static readonly SceneType[] acceptableActiveSceneTypes =
        [SceneType.Lobby, SceneType.Game, SceneType.Leagues, SceneType.Minigame, SceneType.Special];

    public Action<SceneType>? OnSceneLoaded, OnSceneUnloaded;

    /// <summary>The player is on the way to something: what else is due there comes after it.</summary>
    public bool IsPlayerExpected { get; set; }

    public static SceneType GetActiveSceneType() => App.Meta.getActiveSceneType();
    public static bool IsInGameScene() => GetActiveSceneType() == SceneType.Game;

    protected override void OnCreated()
    {
        Object.Keep();
        Scenes.Loaded += SceneLoaded;
        Scenes.Unloaded += SceneUnloaded;
    }

    protected override void OnDestroyed()
    {
        Scenes.Loaded -= SceneLoaded;
        Scenes.Unloaded -= SceneUnloaded;
    }

    void SceneLoaded(Scene scene, bool additive)
    {
        var type = TypeOf(scene);
        if (acceptableActiveSceneTypes.Contains(type))
            Scenes.SetActive(scene);
        Guard.Tell(OnSceneLoaded, listener => listener(type));
    }

    void SceneUnloaded(Scene scene)
    {
        var type = TypeOf(scene);
        Guard.Tell(OnSceneUnloaded, listener => listener(type));
    }

    static SceneType TypeOf(Scene scene) => App.Meta.GetSceneTypeFromSceneName(scene.Name);
}
