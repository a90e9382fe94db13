/*
 * Pays coins for a streak made in a hot level, which comes round every few levels. StreakEvent
 * picks the level, counts the words and calls OnStreakMade; this class draws the length from the
 * player's best and keeps the won prize in Progress until it is collected.
 */
using SkiaSharp;

namespace Game;

/// <summary>In a hot level a streak about as long as the player's best brings coins at once.</summary>
public sealed class HotStreakEventHandler : StreakEvent
{
    const string Prize = "prize";
    const int UsualCoins = 50;
    const float PopupDelay = 1.2f;

    public override string Type => "HotStreak";
    protected override string AccessName => "hotstreaks";
    public override string Icon => "fire";
    public override SKColor Color => Palette.Hex("#F2652A");
    public override string Title => Localization.Localize("hot_streaks_upper", "HOT STREAKS");
    public override (string, string)? Reminder => ("hot_stk_pnl", Localization.Localize("reminder_hot_streak", "The Hot Streaks event is now live!"));
    protected override string RewardSource => "hot streak event";

    /// <summary>
    /// A won prize counts as the full goal, whatever becomes of the streak afterwards.
    /// </summary>
    public override int Done => Progress[Prize] > 0 ? Goal : IsInPlay ? Streak : 0;
    public override int Goal => StreakGoal;

    /// <summary>Or else the next hot level.</summary>
    public override string ProgressText => IsReady || IsInPlay ? base.ProgressText : string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), App.Player.level + Math.Max(0, LevelsToWait));
    public override string LevelText => IsReady || IsInPlay ? base.ProgressText : "-/-";
    /// <summary>
    /// A missing amount or one below 1 gives the usual 50.
    /// </summary>
    public override EventReward Reward => new(Economy.getJsonDictionary("reward")?.getInt("coins", UsualCoins) is >= 1 and var coins ? coins : UsualCoins);

    public override string Explanation =>
        IsInPlay ? string.Format(Localization.Localize("hot_streaks_now", "Find a word, then {0} more without a mistake, and win {1} Coins!"), Goal, LocalNumbers.Show(Reward.Coins))
        : LevelsToWait > 0 ? string.Format(Localization.Localize("hot_streaks_wait", "In a Hot Streaks level, words without a mistake win {0} Coins!\nLevels until the next one: {1}"), LocalNumbers.Show(Reward.Coins), LevelsToWait)
        : string.Format(Localization.Localize("hot_streaks_soon", "In a Hot Streaks level, words without a mistake win {0} Coins!\nThe next one comes soon."), LocalNumbers.Show(Reward.Coins));

    protected override string BeginText => Localization.Localize("hot_streaks_level_e_upper", "HOT STREAKS LEVEL!");
    protected override string MissedText => Localization.Localize("hot_streaks_missed", "Missed! There will be another Hot Streaks level.");

    /// <summary>
    /// The hot level itself counts down too: with 5, a hot level 10 is followed by 15 at the
    /// earliest.
    /// </summary>
    protected override int LevelInterval => Economy.getInt("lvl_interval", 5);

    protected override int DrawStreak(int longest)
    {
        var (best, less, more) = (App.Player.Properties.LifetimeLargestStreak, Economy.getInt("less", -2), Economy.getInt("more", 2));
        var least = Math.Max(1, Economy.getInt("min", 3));
        // With a best of 7 and the usual bounds, Next gives -2 to 1, so the streak is 5 to 8. Each
        // upper bound is raised where needed, since Next and Clamp throw when it lies below the
        // lower one. The longest possible streak isn't considered here: BeginLevel passes over a
        // level with too few words.
        return Math.Clamp(best + Random.Shared.Next(less, Math.Max(less + 1, more)), least, Math.Max(least, Economy.getInt("max", 18)));
    }

    protected override void OnStreakMade()
    {
        // Stored before the delay, so the prize doesn't depend on the popup opening.
        Progress[Prize] = 1;
        After(PopupDelay, () =>
        {
            // The level's last word leads on by itself: the prize is offered in the next one.
            if (IsReady && RowsLeft.Count > 0 && !Popups.IsOpen<EventPopup>())
                Open();
        });
    }

    /// <summary>
    /// The base method isn't called, as it would end the event; here the next hot level can bring
    /// another prize.
    /// </summary>
    protected override void OnCollected() => Progress[Prize] = 0;

    public override void Describe(PlayedLevel level, bool isComplete, Dictionary<string, object> tracked)
    {
        // Levels that asked for no streak are left out, so false means a streak that was asked for
        // and not made.
        if (isComplete && IsCounting && IsStreakLevel)
            tracked["Hot Streaks Level Completed"] = IsStreakMade;
    }

    public override void Win() => Progress[Prize] = 1;
}
