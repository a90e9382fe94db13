using varnholt.Autopilot;

namespace Game;

/// <summary>
/// What a title brings along. Each has a folder of its own here with a class named after its <see cref="GameNames"/> value, such as
/// TandrelTitle: adding a title adds a folder and touches nothing else. A title without one can't be played yet.
/// </summary>
public class Title
{
    static readonly Dictionary<GameNames, Title> titles = [];

    /// <summary>The title's record; the shared one, which can't be played, where it has none of its own.</summary>
    public static Title Of(GameNames name)
    {
        if (!titles.TryGetValue(name, out var title))
            titles[name] = title = Type.GetType($"{typeof(Title).Namespace}.{name}Title") is { } own ? (Title)Activator.CreateInstance(own)! : new Title();
        return title;
    }

    public virtual bool IsPlayable => false;

    /// <summary>Plays with level files and word lists, which are read in the lobby.</summary>
    public virtual bool UsesLevelData => IsPlayable;

    /// <summary>Its answers cross on a grid.</summary>
    public virtual bool IsCrossword => false;

    public virtual GameplayBehavior CreateGameplayBehavior() => new TandrelGameplayBehavior();
    public virtual MetaGameBehavior CreateMetaGameBehavior() => new TandrelMetaGameBehavior();
    public virtual HackBehavior CreateHackBehavior() => new TandrelHackBehavior();
    public virtual AutopilotGameplay CreateAutopilot() => new TandrelAutopilotGameplay();
    public virtual GameEcon CreateEconomy() => new();
    public virtual Player CreatePlayer() => new WordPlayer();
    public virtual AnswerBoard CreateBoard() => new();

    /// <summary>What it looks like.</summary>
    public virtual Skin Skin { get; } = new();

    /// <summary>What takes part in the title beside its levels, in the order in which it is told.</summary>
    public virtual IEnumerable<Feature> CreateFeatures() => [];

    /// <summary>The object that carries the app and what lives as long as it does. Each playable title registers it under its own path.</summary>
    /// <param name="cell">The square of the answer board, where the title has its own.</param>
    protected static SceneObject AppView(WordApp app, GameNames title, Template<Cell>? cell = null)
    {
        var configs = app.appConfigs = AppConfigs.Of(title);
        configs.Themes.themes.Add(new() { themeType = Themes.Skeuomorphic, themeSettings = { lineDragColor = Of(title).Skin.Accent, tileHighlightColor = Of(title).Skin.Accent, cellTile = cell } });
        return new SceneObject
        {
            app,
            configs,
            new SceneObject("Preferences") { new PreferenceSaver() },
            new SceneObject("Localization") { new Localization(), new SetLanguageFromOS() },
            new SceneObject("Connection") { new NetworkConnectivityPinger(), new ServerController(), new AwardController(), new ServerRequestTracker(), new DLCManager(), new NativeCallbacks() },
            new SceneObject("ErrorReporter") { new ErrorReporter() },
            new SceneObject("BackKey") { new DeviceKeypressManager() },
            Templates.Find("Managers/AudioController")!.Create(),
            ScreenFaderV2.View(),
        }.Fill();
    }
}
