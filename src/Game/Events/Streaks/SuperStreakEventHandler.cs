/*
 * Counts levels completed with a long streak towards tiers of prizes. StreakEvent runs the streak
 * within a level; a made streak is celebrated at once but counted when the level is completed.
 * Collecting a prize moves on to the next tier, and the last one ends the event. Tiers are read
 * from the settings of the player's group at each update of the run, while the tier reached and
 * its levels are kept in Progress.
 */
using System.Collections;
using SkiaSharp;

namespace Game;

/// <summary>Levels with a long streak fill one tier after another, each with a prize of its own.</summary>
public sealed class SuperStreakEventHandler : StreakEvent
{
    /// <param name="Levels">With a streak, for its prize.</param>
    sealed record Tier(int Levels, EventReward Reward)
    {
        /// <summary>Null for one that can't be won.</summary>
        public static Tier? Read(object? data)
        {
            var tier = new JsonDictionary(data as IDictionary);
            // The var pattern matches whatever is read and just names it. With no usual coins, an
            // absent prize equals an empty reward and gives null. A level count of 0 is raised to
            // 1.
            return tier.Contains("lvl") && EventReward.Read(tier.getJsonDictionary("rwd"), usualCoins: 0) is var reward && reward != new EventReward()
                ? new(Math.Max(1, tier.getInt("lvl", 1)), reward) : null;
        }
    }

    const string TierReached = "tier", Levels = "levels", TipShown = "tip_shown";

    /// <summary>
    /// Ten levels in all, 2 then 3 then 5, bring 250 coins.
    /// </summary>
    static readonly Tier[] usualTiers = [new(2, new(Coins: 25)), new(3, new(Coins: 75)), new(5, new(Coins: 150))];

    Tier[] tiers = usualTiers;

    public override string Type => "SuperStreak";
    protected override string AccessName => "superstreak";
    public override string Icon => "comet";
    public override SKColor Color => Palette.Hex("#C2476B");
    public override string Title => Localization.Localize("super_streak_upper", "SUPER STREAK");
    public override (string, string)? Reminder => ("sup_stk_pnl", Localization.Localize("reminder_super_streak", "The Super Streak event is now live!"));
    protected override string RewardSource => "Super Streak Weekend";

    /// <summary>Players are divided into groups with settings of their own.</summary>
    JsonDictionary Terms => Economy.getJsonDictionary(App.Player.playerBucket.ToUpperInvariant()) ?? new();

    /// <summary>
    /// Capped because the tier reached equals the number of tiers once the last prize is collected,
    /// and new settings may hold fewer tiers.
    /// </summary>
    Tier Present => tiers[Math.Min(Progress[TierReached], tiers.Length - 1)];

    public override int Done => Progress[Levels];
    public override int Goal => Present.Levels;
    public override EventReward Reward => Present.Reward;
    /// <summary>
    /// Stays full after the streak is made: with a goal of 5 it goes from 3/5 to 5/5 and remains
    /// there for the rest of the level.
    /// </summary>
    public override string LevelText => IsInPlay ? $"{Streak}/{StreakGoal}" : IsStreakLevel && IsStreakMade ? $"{StreakGoal}/{StreakGoal}" : base.LevelText;

    /// <summary>
    /// The streak and the goal fill {0} and {1} in each text, so the amounts on the wheel take {2}
    /// and {3}. Translations must keep that order.
    /// </summary>
    public override string Explanation => Reward.Describe(
        coins: Localization.Localize("ssw_event_popup_coins", "During Super Streak Levels, get streaks of {0} or more correct answers in a row. Complete {1} Super Streak levels to earn a big reward!"),
        slots: Localization.Localize("ssw_event_popup_bonus_spin", "During Super Streak Levels, get streaks of {0} or more correct answers in a row. Complete {1} Super Streak levels for a chance to earn up to 900 coins or golden apples on the Bonus Spinner!"),
        wheel: Localization.Localize("ssw_event_popup_bonus_wheel", "During Super Streak Levels, get streaks of {0} or more correct answers in a row. Complete {1} Super Streak levels for a chance to earn up to {2} coins and {3} golden apples on the Bonus Wheel!"),
        UsualStreak, Goal);

    public override string WonText => Localization.Localize("super_streak_completed_exc", "Super Streak Completed!");
    protected override string BeginText => Localization.Localize("ssw_level_start", "Super Streak Level!");
    protected override string MissedText => Localization.Localize("super_streak_missed", "Missed! There will be another Super Streak level.");

    int UsualStreak => Math.Max(1, Terms.getInt("streak", 5));
    protected override int LevelInterval => Terms.getInt("lvl_int", 5);
    /// <summary>
    /// A short level asks for less: four rows allow three words after the first, so the streak is 3
    /// even if 5 is usual.
    /// </summary>
    protected override int DrawStreak(int longest) => Math.Min(UsualStreak, longest);

    protected override void OnRunUpdated()
    {
        // Read before the base method, which may begin a level, so that goal and reward already
        // follow the current settings.
        tiers = ReadTiers();
        base.OnRunUpdated();
    }

    /// <summary>All of them, or the usual ones.</summary>
    Tier[] ReadTiers()
    {
        // Settings without tiers are normal and log nothing; a list that is empty or holds a bad
        // tier is logged below.
        if (!Terms.Contains("tiers"))
            return usualTiers;
        var read = (Terms.getList("tiers") ?? []).ConvertAll(Tier.Read);
        // One bad tier rejects the whole list. Progress keeps the tier as an index, so leaving one
        // out would shift those after it.
        if (read.Count > 0 && !read.Contains(null))
            return [.. read.OfType<Tier>()];
        Log.Error("Super Streak Knobs are set to invalid values, defaulting to econ values");
        return usualTiers;
    }

    protected override void OnStreakMade()
    {
        if (EventBadge.Show(this) is { } badge)
            ParticleEffects.StarBurst.PlayOn(badge.Object);
    }

    protected override void OnAnotherTry()
    {
        // The tip is on unless the settings hold a false for it. Show comes last, so the badge
        // isn't brought up for a tip that won't be given, and without a badge the tip is kept for
        // another time.
        if (Terms.Contains("sb_tt") && !Terms.getBool("sb_tt") || Progress[TipShown] > 0 || EventBadge.Show(this) is not { } badge)
            return;
        Progress[TipShown] = 1;
        badge.Announce(Localization.Localize("streak_break_ftux_tooltip", "The streak count will reset when you break the word streak!"));
    }

    /// <summary>
    /// Compares the level that was played, not the player's present one, which may have moved on.
    /// The result of the last streak level stays stored, so the level number has to match as well.
    /// </summary>
    bool HasCounted(PlayedLevel level) => level.playerLevel > 0 && IsStreakOf(level.playerLevel) && IsStreakMade;

    public override void OnLevelCompleted(PlayedLevel level)
    {
        if (IsCounting && HasCounted(level))
        {
            Progress[Levels]++;
            Succeed();
        }
        base.OnLevelCompleted(level);
    }

    public override IEnumerable<LevelResult> Results => IsCounting && AnswerBoard.instance?.gameLevel is { } level && HasCounted(level) ? [new(Icon, ProgressText)] : [];

    /// <summary>The last tier ends it.</summary>
    protected override void OnCollected()
    {
        // Levels beyond the goal aren't carried over. With the usual tiers, the first prize leads
        // to a tier of 3 levels starting from 0, and the third prize brings the tier to 3 and ends
        // the event.
        Progress[Levels] = 0;
        Progress[TierReached]++;
        if (Progress[TierReached] >= tiers.Length)
            base.OnCollected();
    }

    public override void Describe(PlayedLevel level, bool isComplete, Dictionary<string, object> tracked)
    {
        // Reported for each completed level, so false also stands for levels that asked for no
        // streak.
        if (isComplete)
            tracked["Super Streak Level Completed"] = IsCounting && IsStreakLevel && IsStreakMade;
    }

    /// <summary>
    /// Fills the present tier and leaves later ones to be won.
    /// </summary>
    public override void Win() => Progress[Levels] = Goal;
}
