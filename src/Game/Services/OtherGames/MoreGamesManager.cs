/*
 * Pays a daily bonus for installed games and decides when MoreGamesPopup is offered. Connectivity
 * responses start the plugin; its answer, a resume or a regained focus refreshes the installed
 * flags and an open popup. The popup calls Collect, which moves NextCollectTime and pays. When a
 * popup opened at start closes, CountShowing counts those that found no installed game and may set
 * a pause.
 */
namespace Game;

/// <summary>Coins each day for every other game of the maker's that the player has.</summary>
public sealed class MoreGamesManager : Feature
{
    const string NextShown = "prefs_moregames_time", NextCollected = "moregames_n_c", ShownInVain = "moregames_n_i_d";

    static readonly TimeSpan day = TimeSpan.FromDays(1);

    /// <summary>
    /// Defaults that ReadKnobs may replace; the pauses are in days.
    /// </summary>
    int unlockLevel = 20, patience = 7, pause = 14, pauseOfPayers = 21;

    public static MoreGamesManager? Instance => Features.Get<MoreGamesManager>();

    public int AmountPerInstall { get; private set; } = 5;

    public int GamesInstalled => InstalledAppsPlugin.PackagesToCheck.Count(app => app.IsInstalled);

    /// <summary>The coins of a day.</summary>
    public int TotalBonus => GamesInstalled * AmountPerInstall;

    public bool CanCollect => DateTimeCheat.UtcNow > NextCollectTime;

    /// <summary>In UTC.</summary>
    public DateTime NextCollectTime
    {
        get => KeptTime.Until(SecretPreferences.GetTime(NextCollected), day);
        internal set
        {
            SecretPreferences.SetTime(NextCollected, value);
            SecretPreferences.Save();
        }
    }

    bool IsAvailable => GameEcon.IsEnabledAndLevelMet(App.Meta.PlayerLevel, unlockLevel);
    static bool HasGames => InstalledAppsPlugin.Fetched && InstalledAppsPlugin.PackagesToCheck.Count > 0;
    /// <summary>
    /// Doesn't look at TotalBonus, so the popup is also offered to players without any of the
    /// games; CountShowing limits how often.
    /// </summary>
    bool IsDueWithBonus => IsAvailable && HasGames && CanCollect && DateTimeCheat.UtcNow > KeptTime.Until(SecretPreferences.GetTime(NextShown), pauseOfPayers);

    public override IEnumerable<LobbyButton> LobbyButtons => [new("MoreGames", "gamepad", "more_games_upper", "More Games", () => Popups.Open(new MoreGamesPopup()))
    {
        Place = LobbyPlace.None,
        Row = MenuRow.MoreGames,
        UnlockLevel = unlockLevel,
        IsHidden = () => !HasGames,
        HasNews = () => TotalBonus > 0 && CanCollect,
    }];

    /// <summary>Not among what new players can look forward to.</summary>
    public override IEnumerable<Prospect> Prospects => [];

    /// <summary>
    /// Without a "mo_ga" dictionary all values stay as they are.
    /// </summary>
    public override void ReadKnobs(JsonDictionary knobs)
    {
        if (knobs.getData()["mo_ga"] is not System.Collections.IDictionary own)
            return;
        unlockLevel = Knob("lvl", unlockLevel);
        AmountPerInstall = Knob("rew", AmountPerInstall);
        patience = Knob("c_days", patience);
        pause = Knob("np_del", pause);
        pauseOfPayers = Knob("p_del", pauseOfPayers);

        // A missing key keeps the current value; a present one is read with 0 as the fallback.
        int Knob(string key, int otherwise) => own.Contains(key) ? LooseValue.Read(own[key], 0) : otherwise;
    }

    public override void OnAppStarted()
    {
        // Observers are registered by method name, so renaming one of these methods changes the
        // name it is registered under.
        NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnNetworkConnectivityResponse));
        NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnInstalledAppsResponded));
        AppIndexingPlugin.LogStartSession();
    }

    void OnNetworkConnectivityResponse() => InstalledAppsPlugin.Init();

    void OnInstalledAppsResponded() => Refresh();

    protected override void OnPause(bool paused)
    {
        if (!paused)
            Refresh();
    }

    /// <summary>Perhaps back from a game that was new to the player.</summary>
    protected override void OnFocus(bool focused)
    {
        if (focused)
            Refresh();
    }

    /// <summary>
    /// The flags are updated first, because the popup builds its rows and bonus from them.
    /// </summary>
    static void Refresh()
    {
        InstalledAppsPlugin.UpdateInstalledApps();
        Popups.Find<MoreGamesPopup>()?.Refresh();
    }

    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.MoreGames, StartKind.Request, _ =>
    {
        if (DailyBonusManager.IsComing && IsDueWithBonus)
            Popups.Open(new MoreGamesPopup { Closed = CountShowing });
    })];

    /// <summary>Marked as taken and paid in the same frame. Returns what was paid.</summary>
    public int Collect()
    {
        // Reads the bonus once, for both the check and the payment: three games at 5 coins give
        // 15.
        if (!CanCollect || TotalBonus is not (> 0 and var bonus))
            return 0;
        // Set before paying, so that a second call finds CanCollect false and returns 0.
        NextCollectTime = DateTimeCheat.UtcNow + day;
        Currency.Coins.Pay(bonus, Events.MOREGAMES);
        return bonus;
    }

    /// <summary>Who never wants another game isn't asked every day.</summary>
    void CountShowing()
    {
        // With a patience of 7, the seventh showing in a row without an installed game resets the
        // count and pauses for 14 days, or 21 for those who have bought something. One installed
        // game clears both count and pause.
        var inVain = GamesInstalled > 0 ? 0 : Preferences.GetInt(ShownInVain, 0) + 1;
        if (GamesInstalled > 0)
            SecretPreferences.DeleteKey(NextShown);
        else if (inVain == patience)
        {
            inVain = 0;
            SecretPreferences.SetTime(NextShown, DateTimeCheat.UtcNow.AddDays(App.Player.TotalPurchase > 0 ? pauseOfPayers : pause));
        }
        Preferences.SetInt(ShownInVain, inVain);
        PreferenceSaver.SavePlayerPrefs();
    }
}
