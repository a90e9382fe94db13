namespace Game;

/// <summary>Where a way in stands in the lobby. None: only in the menu.</summary>
public enum LobbyPlace { Left, Right, Bar, None }

/// <summary>The menu's rows from top to bottom. None: only in the lobby.</summary>
public enum MenuRow { None, Forests, News, DailyChallenge, Events, Goals, League, Pets, Categories, Library, BookRewards, Minigames, Difficulty, AdsControl, WordIQ, MoreGames, Screenshot }

/// <summary>A feature's way in from the lobby, from the menu, or from both. Scripts know it by its name.</summary>
/// <param name="Icon">Of the icons folder.</param>
/// <param name="Key">Of the text that names it.</param>
public sealed record LobbyButton(string Name, string Icon, string Key, string Text, Action Open)
{
    public LobbyPlace Place { get; init; }

    public MenuRow Row { get; init; }

    /// <summary>Locked below this player level; −1 leaves it out.</summary>
    public int UnlockLevel { get; init; }

    /// <summary>A locked one isn't seen below this level either; −1 keeps the button out of the lobby for good.</summary>
    public int DisplayLevel { get; init; }

    /// <summary>A rule of its own in place of the level's.</summary>
    public Func<bool>? IsLocked { get; init; }

    /// <summary>Not there at the moment, such as an event between two rounds.</summary>
    public Func<bool>? IsHidden { get; init; }

    /// <summary>Something waits for the player there.</summary>
    public Func<bool>? HasNews { get; init; }

    /// <summary>A short text in place of its name, such as the time that is left.</summary>
    public Func<string?>? Note { get; init; }

    /// <summary>Another icon at other times.</summary>
    public Func<string>? IconNow { get; init; }

    /// <summary>A picture of the player's own in place of the icon; null as long as there is none.</summary>
    public Func<Sprite?>? Picture { get; init; }

    /// <summary>Without a connection the player is told so instead.</summary>
    public bool NeedsInternet { get; init; }

    /// <summary>Where it is kept that the player was told of the newly opened feature; null for none to tell.</summary>
    public string? AnnouncedAs { get; init; }

    /// <summary>What is said then, in place of "NEW FEATURE UNLOCKED!".</summary>
    public string? Announcement { get; init; }

    /// <summary>Calls new players back who are about to open it.</summary>
    public Teaser? Teaser { get; init; }

    internal Sprite? Shown => Picture?.Invoke() ?? Resources.Sprite("icons/" + (IconNow?.Invoke() ?? Icon));

    internal string Title => Localization.Localize(Key, Text).ToUpperInvariant();

    static int Level => App.Meta.PlayerLevel;

    /// <summary>Not there at all, neither in the lobby nor in the menu.</summary>
    internal bool IsAbsent => UnlockLevel < 0 || IsHidden?.Invoke() == true;

    internal bool IsOpen => !(IsLocked?.Invoke() ?? Level < UnlockLevel);

    internal UiLockedState StateInLobby =>
        IsAbsent || DisplayLevel < 0 ? UiLockedState.Hidden
        : IsOpen ? UiLockedState.Unlocked
        : Level < DisplayLevel ? UiLockedState.Hidden
        : UiLockedState.Locked;

    internal bool LacksInternet => NeedsInternet && !NetworkConnectivityPinger.Connected;
}

/// <param name="Number">By which analytics know it.</param>
/// <param name="From">The first and last level at which players hear of it.</param>
public sealed record Teaser(int Number, int From, int To, string Text);
