using SkiaSharp;

namespace Game;

/// <summary>
/// Each day has a number of levels that bring the player's wagon to its goal, for golden currency. A day that is missed breaks the wagon: it must be
/// mended before levels count again.
/// </summary>
public sealed class OnTheTrailEventHandler : LiveEvent
{
    const string Day = "day", Levels = "levels", Broken = "broken", MissedLevels = "missed_levels", Reached = "reached_";
    const int UsualPrice = 80, LevelsBetweenNotices = 3;

    static readonly TimeSpan dayLength = TimeSpan.FromDays(1);
    static readonly int[] usualGoals = [10, 15, 20, 25, 30], usualRewards = [50, 100, 250, 500, 1000];

    bool isInStore;

    public override string Type => "OnTheTrail";
    protected override string AccessName => "onthetrail";
    public override string Icon => "compass";
    public override SKColor Color => Palette.Hex("#B9763A");
    public override string Title => Localization.Localize("on_the_trail_upper", "ON THE TRAIL");

    public int Days => Run is { } run ? Math.Max(1, (int)Math.Ceiling((run.timeEnd - run.timeStart) / dayLength)) : usualGoals.Length;

    /// <summary>From 1.</summary>
    public int Today => Run is { } run ? Math.Clamp((int)Math.Floor((DateTimeCheat.UtcNow - run.timeStart) / dayLength) + 1, 1, Days) : 1;

    public DateTime EndOf(int day) => (Run?.timeStart ?? DateTimeCheat.UtcNow) + day * dayLength;

    public int GoalOf(int day) => Math.Max(1, ForDay("goal_levels", usualGoals, day));
    public int RewardOf(int day) => Math.Max(0, ForDay("golden_rew", usualRewards, day));
    public int FixPrice => Math.Max(0, Economy.getInt("fix_price", UsualPrice));

    public bool HasReached(int day) => Progress[Reached + day] > 0;
    public bool IsBroken => Progress[Broken] > 0;

    /// <summary>Of the day that broke the wagon.</summary>
    public int LevelsMissed => Progress[MissedLevels];

    /// <summary>Of the day: each has its own goal.</summary>
    public override DateTime? TimeEnd => Run is { } run ? new[] { EndOf(Today), run.timeEnd }.Min() : null;

    /// <summary>Levels don't count while the wagon is broken.</summary>
    public override string? Notice => IsCounting && IsBroken && App.Player.level % LevelsBetweenNotices == 0
        ? Localization.Localize("wagon_broken_notice", "Your wagon is broken: mend it, and levels count again") : null;

    public override int Done => Progress[Levels];
    public override int Goal => GoalOf(Today);
    public override string Explanation => Localization.Localize("day_in_progress_popup", "Complete levels to move the Wagon! Reach the destination to earn a reward and unlock the event for another day.\nMiss the destination and the wagon breaks!");

    /// <summary>The wagon on its way, where there is room for one. A broken one stands where it broke.</summary>
    public override SceneObject RowView(float width, float height)
    {
        CatchUp();
        if (height < EventLook.LowestWithPictures)
            return base.RowView(width, height);
        var (levels, goal) = IsBroken ? (LevelsMissed, GoalOf(Today - 1)) : (Done, Goal);
        return Wagon.InRow(levels, goal, IsBroken, width, height);
    }

    protected override Popup MakePopup()
    {
        CatchUp();
        return new OnTheTrailPopup();
    }

    /// <summary>Who joins later has missed nothing.</summary>
    protected override void Begin() => Progress[Day] = Today;

    protected override void OnRunUpdated() => CatchUp();

    /// <summary>Goes on to the present day. The last one must have been won.</summary>
    public void CatchUp()
    {
        var (today, last) = (Today, Progress[Day]);
        if (today <= last || last == 0)
            return;
        Progress[Broken] = HasReached(today - 1) ? 0 : 1;
        Progress[MissedLevels] = last == today - 1 ? Progress[Levels] : 0;
        Progress[Levels] = 0;
        Progress[Day] = today;
    }

    /// <summary>The reward is paid with the level that reaches the goal; the popup shows it.</summary>
    public override void OnLevelCompleted(PlayedLevel level)
    {
        if (!IsCounting)
            return;
        CatchUp();
        if (IsBroken || HasReached(Today))
            return;
        Progress[Levels]++;
        Succeed();
        if (Done >= Goal)
            Reach(Today);
    }

    void Reach(int day)
    {
        Progress[Reached + day] = 1;
        GoldenApplesManager.AwardApple(RewardOf(day), $"On The Trail Day {day}", isBoosted: false);
        Progress.IsSeen = true;
        Popups.Open(new OnTheTrailPopup { Won = RewardOf(day) });
        if (day == Days)
            Conclude();
    }

    /// <summary>False with too few coins.</summary>
    public bool FixWagon()
    {
        if (!IsBroken || !Currency.Coins.TryCharge(FixPrice, "Wagon Fix"))
            return false;
        Progress[Broken] = 0;
        return true;
    }

    /// <summary>In the store, from which the player comes back to the wagon.</summary>
    public void GetCoins() => isInStore = Features.Any(feature => feature.OfferCoins(TrackerPurchasePoints.On_The_Trail_Wagon_Fix_ooc));

    public override void OnStoreClosed(bool hasBought, bool lackedCoins)
    {
        if (isInStore && IsBroken)
            Open();
        isInStore = false;
    }

    public override IEnumerable<LevelResult> Results => IsCounting && !IsBroken ? [new(Icon, ProgressText)] : [];

    public override void Win()
    {
        if (IsBroken || HasReached(Today))
            return;
        Progress[Levels] = Goal;
        Reach(Today);
    }

    /// <summary>Days beyond the list are as its last.</summary>
    int ForDay(string key, int[] usual, int day)
    {
        var own = Economy.getList(key) is { Count: > 0 } list ? list.Select(value => LooseValue.Read(value, 0)).ToArray() : usual;
        return own[Math.Clamp(day, 1, own.Length) - 1];
    }
}
