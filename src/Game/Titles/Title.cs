using varnholt.Autopilot;

namespace Game;

/// <summary>
/// What a title brings along. Each has a folder of its own here with a class named after its <see cref="GameNames"/> value, such as
/// TandrelTitle: adding a title adds a folder and touches nothing else. What belongs to one title alone stands in a namespace of its name.
/// </summary>
public abstract class Title
{
    static readonly Dictionary<GameNames, Title> titles = [];

    /// <summary>The title's record; for one that nobody has made yet, an empty one that can't be played.</summary>
    public static Title Of(GameNames name)
    {
        if (!titles.TryGetValue(name, out var title))
            titles[name] = title = Find(name) is { } own ? (Title)Activator.CreateInstance(own)! : new Unmade();
        return title;
    }

    public static Title Running => Of(App.Game);

    /// <summary>The running title has this class.</summary>
    public static bool Has(Type type) => !Enum.TryParse<GameNames>(type.Namespace?.Split('.')[0], out var owner) || owner == App.Game;

    /// <summary>Off while it is still being made.</summary>
    public virtual bool IsPlayable => true;

    /// <summary>What it is played for lies on the game server.</summary>
    public virtual bool NeedsServer => false;

    /// <summary>Of the title's own lobby: read on other threads while the first scene is on the screen.</summary>
    public virtual IEnumerable<string> LobbyPictures => [];

    /// <summary>Reads what its levels are made of, in the lobby or before the first level.</summary>
    /// <param name="ready">Runs when a level can begin.</param>
    public virtual void LoadLevels(Action ready) => ready();

    /// <summary>How the player gets from level to level.</summary>
    public abstract PlayMode CreateProgression();

    public abstract MetaGameBehavior CreateMetaGameBehavior();

    /// <summary>What takes part in the title beside its levels, in the order in which it is told. <see cref="SharedFeatures"/> has those that suit any title.</summary>
    public abstract IEnumerable<Feature> CreateFeatures();

    public virtual GameplayBehavior CreateGameplayBehavior() => new();
    public virtual HackBehavior CreateHackBehavior() => new();
    public virtual AutopilotGameplay CreateAutopilot() => new();
    public virtual GameEcon CreateEconomy() => new();
    public virtual Player CreatePlayer() => new WordPlayer();

    /// <summary>Explains the game to who asks; null in titles that explain themselves.</summary>
    public virtual Popup? CreateRules() => null;

    /// <summary>What its name stands before in a film, where that is no landscape.</summary>
    public virtual SceneObject? ClipGround() => null;

    /// <summary>What a film for the players of other titles shows of it, below its name.</summary>
    public virtual SceneObject ClipStory(FamilyTitle game, float seconds) => SloganClip.View(Skin.Emblem() ?? game.Picture(SloganClip.PictureSize), game.Description);

    /// <summary>What the player gathers beside coins.</summary>
    public virtual GoldenKind Golden => GoldenKind.Points;

    /// <summary>What it looks like.</summary>
    public virtual Skin Skin { get; } = new();

    /// <summary>The object that carries the app and what lives as long as it does.</summary>
    public virtual SceneObject CreateApp()
    {
        var configs = AppConfigs.Of(App.Game);
        configs.Themes.themes.Add(new() { themeType = Themes.Skeuomorphic, themeSettings = { lineDragColor = Skin.LineColor, tileHighlightColor = Skin.Accent } });
        return new SceneObject
        {
            new WordApp { appConfigs = configs },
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

    static Type? Find(GameNames name) => Type.GetType($"{name}.{name}Title") ?? Type.GetType($"{typeof(Title).Namespace}.{name}Title");

    sealed class Unmade : Title
    {
        public override bool IsPlayable => false;
        public override PlayMode CreateProgression() => new ChapterProgression(levels: 10);
        public override MetaGameBehavior CreateMetaGameBehavior() => new();
        public override IEnumerable<Feature> CreateFeatures() => [];
    }
}
