using SkiaSharp;

namespace Game;

/// <summary>The player's club against another: the golden currency that its members earn in a few days fills a pool, and the better club has it.</summary>
public sealed class ClubClashEvent : GoldenRace
{
    const int UnlockLevel = 100;
    const float SecondsBetweenQuestions = 30;

    static readonly (int Crowns, int Coins, int Golden)[] usualPrizes = [(0, 10, 3), (100, 25, 5), (200, 50, 10), (300, 100, 25), (400, 250, 70), (500, 500, 140)];

    DelayedCall? question;

    /// <summary>The club of which the server has told.</summary>
    int clubTold = -1;

    public override string Type => "CrownClashCvC";
    public override string Icon => "swords";
    public override SKColor Color => Palette.Hex("#6E86A8");
    public override string Title => Localization.Localize("club_clash_upper", "CLUB CLASH");
    protected override string RewardSource => TrackedAs;
    public override string TrackedAs => "Club Clash Event";
    protected override string AccessName => "clubclash";
    protected override string Unit => "crowns";
    public override string Explanation => Localization.Localize("club_most_apples_wins", "Club that earns the most Golden Apples wins!");

    JsonDictionary? Match => IsInClub ? Data.getJsonDictionary("match") : null;
    JsonDictionary? Result => Data.getJsonDictionary("reward")?.getJsonDictionary("reward");

    /// <summary>Also before the server has told of the club in this visit.</summary>
    static bool IsInClub => LeaguesManager.IsAvailable() && LeaguesManager.Instance!.KnownGuild >= 0;

    /// <summary>What the player has earned for the club.</summary>
    public int MembershipCrowns => Data.getInt("membership_crowns", 0) + UnderWay;
    public int ClubCrowns => (Home?.Crowns ?? 0) + UnderWay;

    /// <summary>The player's club.</summary>
    public ClashClub? Home => ClashClub.Read(Match) ?? (LeaguesManager.DAO?.MyGuild is { } club ? new(club.Name, club.AvatarId, 0, club.maximumMembers, club.IsOwn) : null);
    public ClashClub? Rival => ClashClub.Read(Match?.getJsonDictionary("opponent"));

    public override int Done => ClubCrowns;
    public override int Goal => Math.Max(1, ClubCrowns + (Rival?.Crowns ?? 0));
    public override string ProgressText => Rival is { } rival ? $"{ClashBoard.Short(ClubCrowns)} : {ClashBoard.Short(rival.Crowns)}" : ClashBoard.Short(IsInClub ? ClubCrowns : 0);
    public override string LevelText => ClashBoard.Short(IsInClub ? ClubCrowns : 0);

    public ClashState State => IsCollected || Run == null ? ClashState.Over
        : Result != null ? WonCoins > 0 || WonGolden > 0 ? ClashState.Won : ClashState.Lost
        : IsRunning ? !IsInClub ? ClashState.WithoutClub : Rival == null ? ClashState.WithoutRival : ClashState.Running
        : Rival != null && Match!.getString("status", "") != "rewarded" ? ClashState.Counting : ClashState.Over;

    /// <summary>An amount that can't be read is the least that a winner gets.</summary>
    int WonCoins => Result?.Contains("coins") == true ? Result.getInt("coins", Prizes[0].Coins) : 0;
    int WonGolden => Result?.Contains("golden") == true ? Result.getInt("golden", Prizes[0].Golden) : 0;

    public override bool IsOver => State is ClashState.Won or ClashState.Lost;
    public override bool IsReady => State == ClashState.Won;
    public override EventReward? Reward => IsReady ? new(WonCoins, WonGolden) : null;

    public override bool IsAnnounced => base.IsAnnounced && App.Player.level >= UnlockLevel && LeaguesManager.IsAvailable();

    /// <summary>Until the player has seen how it ended.</summary>
    public override bool IsOn => App.Meta.supportsEvents && Run is { masterEnable: true } && App.Player.level >= UnlockLevel && !App.Player.IsHacker && LeaguesManager.IsAvailable() && State != ClashState.Over;

    protected override bool Takes => IsOn && IsRunning && IsInClub;

    /// <summary>What pools of this size bring. The larger the two clubs, the more it takes.</summary>
    public IReadOnlyList<PoolTier> Tiers
    {
        get
        {
            var places = (Home?.Room ?? 0) + (Rival?.Room ?? 0);
            return [.. Prizes.Select(prize => new PoolTier(prize.Crowns * places, prize.Coins, prize.Golden))];
        }
    }

    /// <summary>By the crowns that they take for each place in the two clubs.</summary>
    public IReadOnlyList<(int Crowns, int Coins, int Golden)> Prizes
    {
        get
        {
            var (coins, golden) = (Read("coins"), Read("golden"));
            return coins.Count == 0 ? usualPrizes : [.. coins.Select(prize => (prize.Key, prize.Value, golden.GetValueOrDefault(prize.Key)))];
        }
    }

    SortedDictionary<int, int> Read(string kind)
    {
        var prizes = new SortedDictionary<int, int>();
        if (Economy.getJsonDictionary(kind) is not { } told)
            return prizes;
        prizes[0] = told.getInt("base_reward", 0);
        foreach (var (crowns, prize) in told.getDictionary("crown_threshold_rewards") ?? new Dictionary<string, object?>())
            if (int.TryParse(crowns, out var needed) && LooseValue.TryRead<int>(prize, out var amount))
                prizes.TryAdd(needed, amount);
        return prizes;
    }

    protected override void OnRunUpdated()
    {
        base.OnRunUpdated();
        clubTold = LeaguesManager.Instance?.KnownGuild ?? -1;
        if (State is ClashState.WithoutRival or ClashState.Counting)
            AskIn(SecondsBetweenQuestions);
    }

    /// <summary>The time is up, or there is something else to hear.</summary>
    public void AskIn(float seconds)
    {
        question?.Cancel();
        question = After(seconds, Ask);
    }

    protected override void OnEnabled() => LeaguesManager.Changed += Hear;
    protected override void OnDisabled() => LeaguesManager.Changed -= Hear;

    /// <summary>Another club plays against another one.</summary>
    void Hear()
    {
        if (!IsOn || LeaguesManager.Instance!.KnownGuild == clubTold)
            return;
        clubTold = LeaguesManager.Instance.KnownGuild;
        AskIn(0);
    }

    public override IEnumerable<StartPopup> StartPopups => TellResultIn<ClubClashEventWindow>();

    /// <summary>Clubs that nobody is in, for who has none to imagine.</summary>
    internal static readonly int[] AnyEmblems = Random.Shared.GetItems(Enumerable.Range(0, Avatars.Clubs).ToArray(), 2);

    public override SceneObject RowView(float width, float height) =>
        ClashBoard.Row(this, width, height, size => Avatars.Club(Home?.Avatar ?? AnyEmblems[0], size), size => Avatars.Club(Rival?.Avatar ?? AnyEmblems[1], size));

    protected override Popup MakePopup() => new ClubClashEventWindow { Clash = this };

    public override void Win() => OnGoldenEarned(5000);

    public override void Describe(PlayedLevel level, bool isComplete, Dictionary<string, object> tracked)
    {
        if (!isComplete)
            return;
        tracked["CC League Points Total"] = MembershipCrowns;
        if (IsInClub)
            tracked["CC Clubs League Points"] = ClubCrowns;
    }
}
