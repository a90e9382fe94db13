using System.Collections;
using Game;

namespace Zentivo;

/// <summary>
/// Keeps the server told of the player's forest, and holds forests ready that can be visited: players' where there are some, else made-up ones. Without a
/// server everything goes on with those.
/// </summary>
public sealed class RaidAttackManager : Feature
{
    const float REFRESH_REQUEST_INTERVAL = 30;

    /// <summary>The number of a raid whose own got lost.</summary>
    const string Unheard = "0";

    /// <summary>The latest one, and what was dug in it.</summary>
    Raid raid = new();
    double nextRefresh;

    sealed class Raid
    {
        public readonly List<int> Picks = [];

        /// <summary>Empty until the server has answered.</summary>
        public string Id = "";
        public int Forest;
        public bool IsOver;
    }

    public static RaidAttackManager? Instance => Features.Get<RaidAttackManager>();

    public RaidAttackDataController Data { get; } = new();
    public RaidAttackServerController ServerAPI { get; }

    /// <summary>The acorns in each place to dig.</summary>
    public IReadOnlyList<int> currentRaidPickerOptions { get; internal set; } = [];

    static ZentivoPlayer player => ZentivoPlayer.Instance;

    static int Nearby => player.currentForestID + Random.Shared.Next(-1, 2);

    public RaidAttackManager() => ServerAPI = new(Data);

    public override void OnAppStarted()
    {
        NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnStarsChanged));
        ForestPainter.Prepare();
    }

    protected override void OnFrame() => Refresh(forced: false);

    void OnStarsChanged() => FlushPlayerData();

    public void FlushPlayerData() => Refresh(forced: true);

    void Refresh(bool forced)
    {
        if (!forced && Clock.Now <= nextRefresh)
            return;
        nextRefresh = Clock.Now + REFRESH_REQUEST_INTERVAL;
        if (RaidAttackServerController.IsInitialResponseSuccess)
            ServerAPI.SetForestProfile(player.currentForestID, player.forestMapData, player.acorns, player.shields, App.Player.Properties.online_fb_id);
    }

    public override void OnServerSync()
    {
        if (!RaidAttackServerController.IsInitialResponseSuccess)
        {
            ServerAPI.InitialRequest(_ => After(0, RefreshPools));
            return;
        }
        FlushPlayerData();
        RefreshPools();
    }

    protected override void OnPause(bool paused)
    {
        if (!paused && RaidAttackServerController.IsInitialResponseSuccess)
            ServerAPI.GetForestProfile(_ => RefreshPools());
    }

    public void RefreshPools()
    {
        Invent(Data.cachedOpponentPoolRaid, leastGrown: 0);
        ServerAPI.GetRaidOpponentPool(answer => Data.Cache(Data.cachedOpponentPoolRaid, UserForestProfile.ListFrom(answer["pool"]) ?? [], areDummies: false));
        Invent(Data.cachedOpponentPoolAttack, leastGrown: 0.1f);
        ServerAPI.GetAttackOpponentPool(answer =>
            Data.Cache(Data.cachedOpponentPoolAttack, [.. (UserForestProfile.ListFrom(answer["pool"]) ?? []).Where(forest => forest.IsDummyAccount || forest.StandingTrees > 0)], areDummies: false));
    }

    /// <summary>For an empty list as well as for a long run without a server.</summary>
    void Invent(List<int> pool, float leastGrown) => Data.Cache(pool, [UserForestProfile.CreateDummyProfile(Nearby, leastGrown, 0.99f)], areDummies: true);

    public UserForestProfile GetRaidRandomOpponent() => Opponent(Data.cachedOpponentPoolRaid, leastGrown: 0);

    /// <summary>With at least one tree that stands.</summary>
    public UserForestProfile GetAttackRandomOpponent() => Opponent(Data.cachedOpponentPoolAttack, leastGrown: 0.1f);

    UserForestProfile Opponent(List<int> pool, float leastGrown)
    {
        pool.RemoveAll(id => Data.GetUserProfile(id) is not { } forest || leastGrown > 0 && forest.StandingTrees == 0);
        if (pool.Count == 0)
            Invent(pool, leastGrown);
        return Data.GetRandomOpponent(pool)!;
    }

    /// <summary>The player digs what the game has hidden, unless the server is quick enough to say what lies there.</summary>
    public void InitializeRaid(UserForestProfile opponent)
    {
        var begun = raid = new() { Forest = opponent.serverId };
        currentRaidPickerOptions = ZentivoGameEconHelper.GeneratePickerOptionsFromEligibleAcorns(ZentivoGameEconHelper.GetRandomRaidEligibleAcorns(opponent.level));
        if (!opponent.isDummyAccount)
            ServerAPI.InitializeRaid(opponent.serverId, Take, failed: () => Name(Unheard));

        void Take(IDictionary answer)
        {
            if (answer["raid"] is not IDictionary told)
                return;
            if (told["receiver_forest"] is IDictionary forest)
                Data.Remember(UserForestProfile.From(forest));
            var options = LooseValue.TextOf(told["chest_options"]).Split('|').Select(part => int.TryParse(part, out var acorns) ? acorns : -1).Where(acorns => acorns >= 0).ToArray();
            // What was dug before stays as it was found.
            if (options.Length >= ForestPlan.Digs && begun.Picks.Count == 0 && begun == raid)
                currentRaidPickerOptions = options;
            Name(LooseValue.TextOf(told["id"]));
        }

        void Name(string id)
        {
            begun.Id = id;
            // The player was faster than the answer.
            if (begun.IsOver)
                ServerAPI.ConcludeRaid(begun.Id, begun.Forest, begun.Picks);
        }
    }

    /// <returns>The acorns that lay there.</returns>
    public int Dig(int place)
    {
        raid.Picks.Add(place);
        return currentRaidPickerOptions[place];
    }

    public void ConcludeRaid()
    {
        raid.IsOver = true;
        ServerAPI.ConcludeRaid(raid.Id, raid.Forest, raid.Picks);
    }

    /// <summary>Those who were in the player's forest, the latest first.</summary>
    public void GetRevengeOpponentPool(Action<List<UserForestProfile>> onRevengeListRetrieved) => ServerAPI.GetRevengeOpponentPool(answer => onRevengeListRetrieved(Known(answer["revenges"])));

    public void GetFriendsOpponentPool(Action<List<UserForestProfile>> onListRetrieved)
    {
        if (FacebookPlugin.userFriendsIds is { Length: > 0 } friends)
            ServerAPI.GetFriendsOpponentPool(friends, answer => onListRetrieved(Known(answer["friends"])));
        else
            onListRetrieved([]);
    }

    List<UserForestProfile> Known(object? forests) => (UserForestProfile.ListFrom(forests) ?? []).ConvertAll(Data.Remember);

    /// <summary>The player's shields have changed.</summary>
    public void SetShields(int amount)
    {
        if (RaidAttackServerController.IsInitialResponseSuccess)
            ServerAPI.SetForestProfile(shields: amount);
    }

    /// <summary>Whoever comes home hears who was there.</summary>
    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.ForestNews, StartKind.News, visit =>
    {
        if (!visit.IsInLevel && Data.UnseenNewsCount > 0)
            Popups.Open(new ZentivoNewsPopup());
    })];

    /// <summary>A notice that somebody was in the forest leads to the news.</summary>
    public override string? Follow(DeeplinkPayload link)
    {
        if (!link.HasForestNews)
            return null;
        GoOnInLobby(() => Popups.OpenNext(new ZentivoNewsPopup()));
        return "News";
    }

    public override IEnumerable<LobbyButton> LobbyButtons =>
    [
        new("News", "newspaper", "news_upper", "NEWS", () => Popups.Open(new ZentivoNewsPopup())) { Place = LobbyPlace.None, Row = MenuRow.News, HasNews = () => Data.UnseenNewsCount > 0 },
    ];
}
