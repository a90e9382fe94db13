/*
 * Counts finished levels toward a prize. The count is a single number in Progress, raised by
 * OnLevelCompleted while the event is counting and read back through Done; Goal and Reward are
 * read from the Economy settings, with defaults here. Texts and results are worked out from these
 * on demand, so no state lives in the class itself.
 */
using SkiaSharp;

namespace Game;

/// <summary>A number of levels before the weekend is over.</summary>
public sealed class WildWeekendHandler : LiveEvent
{
    const int econ_default_levels = 50, econ_default_award = 200;
    const string Levels = "levels";

    public override string Type => "WildWordWeekend";
    protected override string AccessName => "www";
    public override string Icon => "rocket";
    public override SKColor Color => Palette.Hex("#D9546A");
    public override string Title => Localization.Localize("wild_word_event_upper", "WILD WORD EVENT");
    public override (string, string)? Reminder => ("wild_wknd_pnl", Localization.Localize("reminder_wild_weekend", "Wild Word Weekend is available. Beat levels to earn a big prize!"));
    protected override string RewardSource => Events.WG_WILD_WEEKEND_COMPLETE;

    public override int Done => Progress[Levels];
    /// <summary>
    /// A setting below 1 gives way to the default: 0 becomes 50, while 1 stays 1.
    /// </summary>
    public override int Goal => Economy.getInt(Levels, econ_default_levels) is >= 1 and var levels ? levels : econ_default_levels;
    public override EventReward Reward => EventReward.Read(Economy.getJsonDictionary("rew_v2"), econ_default_award);

    /// <summary>
    /// Falls back to the present time, so that the texts can be built without a run.
    /// </summary>
    DateTime End => Run?.timeEnd ?? DateTimeCheat.UtcNow;

    /// <summary>
    /// The order of the values matters: goal, day and hour fill {0} to {2}; {3} and {4} of the
    /// wheel text are left to Describe.
    /// </summary>
    public override string Explanation => Reward.Describe(
        coins: Localization.Localize("wildweekendpopup_description", "Complete {0} levels by {1} at {2} and get a huge coin reward!"),
        slots: Localization.Localize("wild_word_weekend_popup_bonus_slots", "Complete {0} levels by {1} at {2} for a chance to earn up to 900 Coins and Golden Apples on the Bonus Spinner!"),
        wheel: Localization.Localize("wild_word_weekend_popup_bonus_wheel", "Complete {0} levels by {1} at {2} for a chance to earn up to {3} Coins or {4} Golden Apples on the Bonus Wheel!"),
        Goal, LocalTimes.Day(End), LocalTimes.Hour(End));

    public override string WonText => string.Format(Localization.Localize("wildweekendpopup_complete_desc", "Congratulations!\nYou've completed {0} levels!\nCollect your reward!"), Goal);

    public override void OnLevelCompleted(PlayedLevel level)
    {
        if (!IsCounting)
            return;
        Progress[Levels]++;
        // Comes after the increment, so that Done already includes this level.
        Succeed();
    }

    public override void Win() => Progress[Levels] = Goal;

    public override IEnumerable<LevelResult> Results => IsCounting ? [new(Icon, ProgressText)] : [];
}
