using System.Collections;

namespace Game;

/// <summary>
/// The clubs. Asks the server now and then how they stand, also while the player is elsewhere, and brings what the player wins to the club. What it
/// knows of the clubs is in <see cref="Data"/>; whoever shows that hears of changes by <see cref="Changed"/>.
/// </summary>
public sealed partial class LeaguesManager : Feature
{
    const float RefreshInterval = 30, SlowRefreshInterval = 50, ShortestRefresh = 20, ShortestSlowRefresh = 35;
    internal const int NeverInClubs = -2;

    /// <summary>The club when the server last told, so that a change since then is noticed, whenever it happened; −1 without one.</summary>
    [SoftSaved("guild_id")] public int KnownGuild = NeverInClubs;
    /// <summary>The player's id then.</summary>
    [SoftSaved("leagues_player")] string knownPlayer = "";
    [SoftSaved("is_master")] bool wasMaster;
    [SoftSaved("is_officer")] bool wasOfficer;
    [SoftSaved("is_pending")] int lastPending;

    (float Chat, float All) intervals = (RefreshInterval, SlowRefreshInterval);
    double nextChat, nextRefresh;

    public static LeaguesManager? Instance => Features.Get<LeaguesManager>();

    /// <summary>What is known of the clubs.</summary>
    public static LeaguesDataController? DAO => Instance?.Data;

    /// <summary>An answer was taken, or failed to come.</summary>
    public static event Action? Changed;

    public LeaguesDataController Data { get; private set; }

    public LeaguesManager() => Data = new(this);

    public static bool IsAvailable() => Instance != null && GameEcon.IsEnabledAndLevelMet(App.Meta.PlayerLevel, App.getGameEcon.leaguesUnlockLevel);
    public static bool IsAvailableAndInGuild() => IsAvailable() && DAO!.MyGuild != null;

    /// <summary>When the present season ends, by the clock of the app.</summary>
    public DateTime SeasonEnd { get; private set; }

    /// <summary>The last call found no server.</summary>
    public bool IsOffline { get; private set; }

    /// <summary>What happened to the player's place in the clubs and wasn't shown yet.</summary>
    public GuildStateChange News { get; set; } = GuildStateChange.none;

    static bool CanAsk => IsAvailable() && App.Player.id.Trim().Length > 0 && JsonApiRequester.Reachable() && SceneDictator.GetActiveSceneType() != SceneType.Minigame;

    public override IEnumerable<LobbyButton> LobbyButtons => [new("Clubs", "shield", "clubs_upper", "CLUBS", Open)
    {
        Place = LobbyPlace.Bar,
        Row = MenuRow.League,
        UnlockLevel = App.getGameEcon.leaguesUnlockLevel,
        DisplayLevel = App.getGameEcon.leaguesButtonDisplayLevel,
        Picture = () => Data.MyGuild is { } club ? Avatars.OfClub(club.AvatarId) : null,
        Note = () => Data.MyGuild?.Name.ToUpperInvariant(),
        HasNews = () => Season != null || OffersClub || Data.UnreadMessages > 0,
        Teaser = new(4, 51, 100, Localization.Localize("reminder_leagues", "Leagues unlock soon! Keep playing to join your friends and complete!")),
    }];

    public override IEnumerable<NewPlayerReminder> NewPlayerReminders(DateTime leaving) =>
        [new("soc_pnl", 6, Localization.Localize("reminder_clubs", "Which one of your friends is playing? Join a Club to find out!")) { IsForNextDay = true, Link = ("opens", "Clubs") }];

    public override void OnAppStarted()
    {
        NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnServerImportResponded));
        NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnPaidCallAnswered));
    }

    /// <summary>It may be the club for which the player has paid.</summary>
    void OnPaidCallAnswered() => ResetRefreshTime();

    /// <summary>A player without a club who has just missed something is first told what a club brings.</summary>
    public void Open()
    {
        AmplitudePluginHelper.LastFeatureAccessPoint = !SceneDictator.IsInGameScene() ? FeatureAccessPoints.leagues_lobby_theleague_button
            : PlayMode.IsDailyChallenge ? FeatureAccessPoints.leagues_dc_league_button : FeatureAccessPoints.leagues_gameplay_leagues_button;
        if (OffersClub && Data.MyGuild == null)
            Popups.Open(new LeaguesBenefitsWindow());
        else
            FeatureScreens.Open(new ClubsScreen());
        OffersClub = false;
    }

    protected override void OnFrame()
    {
        if (Clock.Now >= nextRefresh)
        {
            nextRefresh = Clock.Now + intervals.All;
            if (CanAsk)
                Refresh();
        }
        if (Clock.Now >= nextChat)
        {
            nextChat = Clock.Now + intervals.Chat;
            if (CanAsk && ClubsScreen.IsOpen)
                Data.GetChat();
        }
    }

    public override void OnSceneLoaded(SceneType scene) => Flush();

    /// <summary>Whom the server knows as somebody else now is in no club there, but wasn't removed from any.</summary>
    public override void OnServerSync()
    {
        if (knownPlayer == App.Player.id)
            return;
        var isAnother = knownPlayer.Length > 0;
        knownPlayer = App.Player.id;
        Save();
        if (isAnother)
            OnNewPlayer();
    }

    /// <summary>With the next frame, all that is seen is asked for.</summary>
    public void ResetRefreshTime() => (nextRefresh, nextChat) = (0, 0);

    void Refresh()
    {
        Data.Begin(then: () =>
        {
            if (!ClubsScreen.IsOpen)
                return;
            Data.GetLists();
            Data.GetChat();
        });
        Deliver();
    }

    /// <summary>The first part of each full answer: what is the same for all players.</summary>
    internal void TakeSettings(IDictionary answer)
    {
        if (LooseValue.TryRead<double>(answer["season_remaining"], out var seconds))
            SeasonEnd = DateTimeCheat.UtcNow.AddSeconds(seconds);
        if (answer["economy"] is IDictionary economy)
            LeaguesEconomy.Take(economy);
        if (answer["refresh_intervals"] is IDictionary given)
            intervals = (Math.Max(ShortestRefresh, LooseValue.Read(given["normal"], RefreshInterval)), Math.Max(ShortestSlowRefresh, LooseValue.Read(given["slow"], SlowRefreshInterval)));
        TakeSeason(answer);
    }

    /// <summary>Compares the player's place in the clubs with what it was.</summary>
    internal void NoticeChange(Profile me)
    {
        var (before, now) = (KnownGuild, me.GuildServerId);
        var (becameMaster, becameOfficer, asked) = (me.GuildMaster && !wasMaster, me.Officer && !wasOfficer, me.PendingGuildId != 0 && me.PendingGuildId != lastPending);
        if (before == now && !becameMaster && !becameOfficer && me.PendingGuildId == lastPending && wasMaster == me.GuildMaster && wasOfficer == me.Officer)
            return;
        (KnownGuild, wasMaster, wasOfficer, lastPending) = (now, me.GuildMaster, me.Officer, me.PendingGuildId);
        if (before != now && before != NeverInClubs)
        {
            ForgetPoints();
            if (before >= 0)
                TrackLeft(before, wasKicked: !Data.IsMoving);
            if (now >= 0)
                TrackJoined(hasFounded: me.GuildMaster);
            News = now >= 0 ? GuildStateChange.joinGuild : Data.IsMoving ? GuildStateChange.none : GuildStateChange.leaveGuild;
            ResetRefreshTime();
        }
        if (becameMaster)
            News = GuildStateChange.becameMaster;
        else if (becameOfficer)
            News = GuildStateChange.becameOfficer;
        else if (asked)
            News = GuildStateChange.nowPendingInvite;
        Save();
    }

    internal void Tell(bool isOffline)
    {
        IsOffline = isOffline;
        Guard.Tell(Changed, listener => listener());
    }

    /// <summary>The player is another one now.</summary>
    void OnServerImportResponded(Notification notification) => OnNewPlayer();

    public override void OnNewPlayer()
    {
        Data = new(this);
        (KnownGuild, wasMaster, wasOfficer, lastPending, News) = (NeverInClubs, false, false, 0, GuildStateChange.none);
        ForgetPoints();
        ForgetSeason();
        Save();
        ResetRefreshTime();
    }
}

public enum GuildStateChange { joinGuild, leaveGuild, becameMaster, becameOfficer, nowPendingInvite, none }
