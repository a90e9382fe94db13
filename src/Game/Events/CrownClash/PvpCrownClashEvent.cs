/*
 * Runs a race for golden currency against a rival whose crowns are planned in advance. Begin draws
 * the rival's total, schedule, name and face and stores them in Progress. RivalCrowns works out
 * the present score from that schedule and the clock, so nothing is written as the rival advances.
 * OnGoldenEarned adds the player's share, and after the end HasWon decides whether there is a
 * reward.
 */
using System.Collections;
using SkiaSharp;

namespace Game;

/// <summary>Golden currency against a rival of the game's own, for a few days. Both fill the prize pool; the better one has it.</summary>
public sealed class PvpCrownClashEvent : LiveEvent
{
    /// <summary>
    /// Keys of what Progress stores. Renaming one would cut a race under way off from its stored
    /// value.
    /// </summary>
    const string Crowns = "crowns", Rival = "name", Avatar = "avatar", Hours = "hours", Joined = "joined";
    const int MostCrowns = 999_999, UsualLeast = 375, UsualMost = 500;

    static readonly PoolTier[] usualTiers = [new(0, 10, 3), new(100, 25, 5), new(250, 50, 10), new(500, 100, 25), new(750, 250, 70), new(1000, 500, 140)];

    (GameEventV2? Run, int[] Hours) schedule = (null, []);

    public override string Type => "CrownClashPvP";
    public override string TrackedAs => "ApplePicking";
    protected override string AccessName => "applepicking";
    public override string Icon => "crown";
    public override SKColor Color => Palette.Hex("#C9508F");
    public override string Title => Localization.Localize("apple_picking_upper", "APPLE PICKING");
    protected override string RewardSource => "ApplePicking";
    public override string Explanation => Localization.Localize("apple_picking_popup_info", "The player that earns the most Golden Apples wins!");

    public override int Done => Progress[Crowns];
    /// <summary>
    /// Also serves as the pool from which Prize finds its tier. At 0 : 0 it is 1, so the goal is
    /// never zero.
    /// </summary>
    public override int Goal => Math.Max(1, Done + RivalCrowns);
    public override string ProgressText => $"{ClashBoard.Short(Done)} : {ClashBoard.Short(RivalCrowns)}";
    public override string LevelText => ClashBoard.Short(Done);

    public string RivalName => Progress.Texts(Rival).FirstOrDefault() ?? "";
    public int RivalAvatar => Progress[Avatar];
    /// <summary>
    /// The clock stops at the run's end, so the rival's score and with it the result no longer
    /// change afterwards. Joined is in minutes and is passed in hours: 90 becomes 1.5.
    /// </summary>
    public int RivalCrowns => Run == null ? 0 : RivalSchedule.Score(Schedule, Progress[Joined] / 60.0, (Earlier(DateTimeCheat.UtcNow, Run.timeEnd) - Run.timeStart).TotalHours);

    /// <summary>The player was there and the time is up.</summary>
    public bool IsSettled => Schedule.Length > 0 && Run?.GetPhase() == GameEventV2.Phase.Ended;

    /// <summary>Who is level with the rival has won.</summary>
    public bool HasWon => IsSettled && Done >= RivalCrowns;

    /// <summary>The pool's prize as it stands. It is the player's only when the time is up.</summary>
    public PoolTier Prize => PoolTier.Reached(Tiers, Goal);

    public override EventReward? Reward => HasWon ? new(Prize.Coins, Prize.Golden) : null;
    public override bool IsReady => HasWon && !IsCollected;

    /// <summary>
    /// Stays on after the end until the result is collected, or the player couldn't get to it.
    /// </summary>
    public override bool IsOn => base.IsOn || IsOver;
    public override bool IsOver => App.Meta.supportsEvents && IsSettled && !IsCollected;

    public IReadOnlyList<PoolTier> Tiers
    {
        get
        {
            if (Economy.getDictionary("coins") is not { Count: > 0 } coins)
                return usualTiers;
            var golden = Economy.getDictionary("golden");
            // Keys are pool sizes; those that aren't whole numbers are dropped, and an amount that
            // is missing or unreadable counts as 0. If nothing is left, the first usual tier keeps
            // the list from being empty. Sorting is needed because PoolTier.Reached takes the last
            // tier that fits: "250", "x" and "0" become 0 and 250.
            return [.. coins.Where(tier => int.TryParse(tier.Key, out _))
                .Select(tier => new PoolTier(int.Parse(tier.Key), LooseValue.Read(tier.Value, 0), golden?.TryGetValue(tier.Key, out var amount) == true ? LooseValue.Read(amount, 0) : 0))
                .DefaultIfEmpty(usualTiers[0]).OrderBy(tier => tier.Pool)];
        }
    }

    int[] Schedule
    {
        get
        {
            // The texts are parsed once for each run, since the board asks for the rival's crowns
            // again and again.
            if (schedule.Run != Run)
                schedule = (Run, [.. Progress.Texts(Hours).Select(text => LooseValue.Read(text, 0))]);
            return schedule.Hours;
        }
    }

    /// <summary>Whoever comes when all is over has nobody to beat.</summary>
    protected override void Begin()
    {
        if (Run!.GetPhase() != GameEventV2.Phase.Running)
            return;
        var least = Math.Max(0, Economy.getInt("ai_min", UsualLeast));
        // The upper bound is exclusive, so the usual values give 375 to 499. If ai_max isn't above
        // ai_min, the least is taken: 600 and 500 give 600.
        var total = Random.Shared.Next(least, Math.Max(least + 1, Economy.getInt("ai_max", UsualMost)));
        // Days drops what is left of a day: 2 days and 18 hours count as 2.
        var hours = RivalSchedule.Make(total, (Run.timeEnd - Run.timeStart).Days, Random.Shared);
        Progress.SetTexts(Rival, [SocialManager.GetRandomProfileName()]);
        // Any face but the player's own.
        Progress[Avatar] = (SocialManager.AvatarID + 1 + Random.Shared.Next(Avatars.Members - 1)) % Avatars.Members;
        Progress[Joined] = (int)Math.Max(0, (DateTimeCheat.UtcNow - Run.timeStart).TotalMinutes);
        Progress.SetTexts(Hours, [.. hours.Select(crowns => crowns.ToString())]);
        // The schedule may have been read as empty for this same run before; clearing it makes the
        // next read parse the new texts.
        schedule = default;
    }

    /// <summary>Only while the rival's crowns can be seen, too.</summary>
    public override void OnGoldenEarned(int amount)
    {
        if (amount <= 0 || Run?.GetPhase() != GameEventV2.Phase.Running || Schedule.Length == 0 || !NetworkConnectivityPinger.Connected)
            return;
        // Added as long, so that a huge amount can't overflow before the cap: 999,000 and 5,000
        // give 999,999.
        Progress[Crowns] = (int)Math.Min(MostCrowns, (long)Done + amount);
        Succeed();
    }

    public override IEnumerable<StartPopup> StartPopups => TellResultIn<PvPCrownClashPopup>();

    public override SceneObject RowView(float width, float height) =>
        ClashBoard.Row(this, width, height, size => Avatars.Me(size), size => Avatars.Member(RivalAvatar, size));

    protected override Popup MakePopup() => new PvPCrownClashPopup { Clash = this };

    /// <summary>
    /// Lifts the player to at least 500, above any total that Begin draws from the usual values,
    /// and never lowers the crowns.
    /// </summary>
    public override void Win() => Progress[Crowns] = Math.Max(Done, UsualMost);

    static DateTime Earlier(DateTime one, DateTime other) => one < other ? one : other;
}
