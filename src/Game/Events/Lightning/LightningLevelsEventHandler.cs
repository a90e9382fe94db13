/*
 * Chooses the levels that lightning strikes and counts those completed in time. The base class
 * calls Enter when a board is loaded and this event counts; Enter resumes a struck level, strikes
 * a new one or does nothing. The base class runs the clock, while the progress kept here holds the
 * completed count, the number of the struck level and how many levels to wait. OnLevelCompleted
 * counts the wait down and, if the lightning was still there, credits the level and ends it.
 */
using SkiaSharp;

namespace Game;

/// <summary>Now and then lightning strikes a whole level.</summary>
public sealed class LightningLevelsEventHandler : LightningEvent
{
    const string Completed = "levels", Struck = "struck", LevelsToWait = "wait";

    /// <summary>
    /// Remembers the outcome for Results, because End removes the lightning and IsStruck is false
    /// from then on.
    /// </summary>
    bool hasCounted;

    public override string Type => "LightningLevels";
    protected override string AccessName => "lightninglevels";
    public override string Icon => "lightning";
    public override SKColor Color => Palette.Hex("#F08A2E");
    public override string Title => Localization.Localize("lightning_levels_upper", "LIGHTNING LEVELS");
    protected override string RewardSource => "Lightning Levels Event Reward";

    public override int Done => Progress[Completed];
    public override int Goal => Math.Max(1, Economy.getInt("req_lvl", 10));

    public override string Explanation => Reward.Describe(
        coins: Localization.Localize("lightning_levels_coin_description", "Lightning Levels appear randomly during gameplay. Complete the levels before time expires to earn a reward!"),
        slots: Localization.Localize("lightning_levels_bonus_slots_description", "Lightning Levels appear randomly during gameplay. Complete the levels before time expires for a chance to earn up to 900 Coins and Golden Apples on the Bonus Spinner!"),
        wheel: Localization.Localize("lightning_levels_bonus_wheel_description", "Lightning Levels appear randomly during gameplay. Complete the levels before time expires for a chance to earn up to {0} Coins or {1} Golden Apples on the Bonus Wheel!"));

    public override string WonText => string.Format(Localization.Localize("lightning_levels_congrats", "Congratulations! You identified {0} Lightning Levels!"), Goal);

    protected override string MissedText => Localization.Localize("lightning_levels_missed", "Time's up! There will be another Lightning Level.");

    protected override void Enter()
    {
        // The same level again: it goes on with the time that was kept. If that is used up nothing
        // happens, so a missed level is not struck a second time.
        if (Progress[Struck] == App.Player.level)
        {
            if (HasTimeKept)
                GoOn();
        }
        else if (Progress[LevelsToWait] <= 0)
            Strike();
    }

    void Strike()
    {
        var interval = Economy.getJsonDictionary("interval");
        var least = Math.Max(0, interval?.getInt("min", 3) ?? 3);
        var most = Math.Max(least, interval?.getInt("max", 7) ?? 7);
        Progress[Struck] = App.Player.level;
        // The struck level counts down the wait too, hence the one added. With 3 drawn, 4 is
        // stored, the struck level leaves 3, and three quiet levels follow before the next strike.
        // Both limits can be drawn.
        Progress[LevelsToWait] = Random.Shared.Next(least, most + 1) + 1;
        // Only words not yet shown give time: eight of them at 15 seconds make 120.
        var seconds = Math.Max(1, Economy.getInt("sec_per_wd", 15)) * AnswerBoard.instance!.getLines.Count(row => !row.isShown);
        Strike(seconds);
        Notices.Tell(string.Format(Localization.Localize("lightning_levels_strike", "Lightning! Complete this level in {0} seconds!"), seconds));
    }

    /// <summary>
    /// The bolts hang on the storm's own object, which Calm destroys, so they need no clearing away
    /// here.
    /// </summary>
    protected override void Illuminate(SceneObject board) => board.Add(new LightningBolts());

    public override void OnLevelCompleted(PlayedLevel level)
    {
        // Has to be read before End below, which removes the lightning.
        hasCounted = IsCounting && IsStruck;
        // Each level completed while the event counts shortens the wait, struck or not, in time or
        // too late.
        if (IsCounting)
            Progress[LevelsToWait]--;
        if (!hasCounted)
            return;
        Progress[Completed]++;
        Succeed();
        End();
    }

    public override void Describe(PlayedLevel level, bool isComplete, Dictionary<string, object> tracked)
    {
        if (isComplete)
            tracked["Lightning Level"] = IsStruck;
    }

    public override void DescribeSpending(string source, Dictionary<string, object> tracked) => tracked["Lightning Levels"] = true;

    public override IEnumerable<LevelResult> Results => hasCounted ? [new(Icon, ProgressText)] : [];

    public override void Win() => Progress[Completed] = Goal;
}
