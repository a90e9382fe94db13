/*
 * Puts some levels under a time limit and counts those completed within it. OnBoardLoaded strikes
 * a level or takes up a strike that was interrupted, and hangs a LightningStorm on the overlay
 * that AddTo has kept. The storm calls Pass as playable time goes by, until End removes it, either
 * when time runs out or when OnLevelCompleted has counted the level. A living storm is the sign
 * that the level is timed; left is the exact time, and Progress holds whole seconds to resume
 * from.
 */
namespace Game;

/// <summary>Now and then lightning strikes a level: it counts when it is complete before its time is up. Enough of them bring the prize.</summary>
public sealed class LightningLevelsEventHandler : LiveEvent
{
    const string Completed = "levels", Struck = "struck", SecondsLeft = "seconds", LevelsToWait = "wait";
    const int UsualCoins = 200, KeepEvery = 5;

    SceneObject? place;
    LightningStorm? storm;
    float left;
    bool hasCounted;

    public override string Type => "LightningLevels";
    protected override string AccessName => "lightninglevels";
    public override string Icon => "lightning";
    public override string Title => Localization.Localize("lightning_levels_upper", "LIGHTNING LEVELS");
    protected override string RewardSource => "Lightning Levels Event Reward";

    public override int Done => Progress[Completed];
    public override int Goal => Math.Max(1, Economy.getInt("req_lvl", 10));
    public override EventReward Reward => EventReward.Read(Economy.getJsonDictionary("rew"), UsualCoins);

    public override string Explanation => Reward.Game switch
    {
        BonusGame.Slots => Localization.Localize("lightning_levels_bonus_slots_description", "Lightning Levels appear randomly during gameplay. Complete the levels before time expires for a chance to earn up to 900 Coins and Golden Apples on the Bonus Spinner!"),
        BonusGame.Wheel => string.Format(Localization.Localize("lightning_levels_bonus_wheel_description", "Lightning Levels appear randomly during gameplay. Complete the levels before time expires for a chance to earn up to {0} Coins or {1} Golden Apples on the Bonus Wheel!"),
            App.getGameEcon.maxBonusGameWheelAwardCoins, App.getGameEcon.maxBonusGameWheelAwardGoldenCurrency),
        _ => Localization.Localize("lightning_levels_coin_description", "Lightning Levels appear randomly during gameplay. Complete the levels before time expires to earn a reward!"),
    };

    public override string WonText => string.Format(Localization.Localize("lightning_levels_congrats", "Congratulations! You identified {0} Lightning Levels!"), Goal);

    public override TimeSpan? LevelTimeLeft => storm.Exists() ? TimeSpan.FromSeconds(left) : null;

    public override void AddTo(LevelScreen screen) => place = screen.Overlay;

    public override void OnBoardLoaded(GameLevel level)
    {
        // A storm calls KeepTime when destroyed, which writes left into SecondsLeft, so the old
        // one goes before a strike sets new seconds.
        storm.OrNone()?.Object.Destroy();
        if (!IsCounting || IsReady || !place.Exists())
            return;
        // A level not struck yet is struck once the wait is over. One struck before resumes if it
        // has seconds left; with 0 it was missed or completed, and gets no second try.
        if (Progress[Struck] != App.Player.level && Progress[LevelsToWait] <= 0)
            Strike();
        else if (Progress[Struck] != App.Player.level || Progress[SecondsLeft] <= 0)
            return;
        left = Progress[SecondsLeft];
        place.Add(LightningStorm.View(storm = new(this)));
    }

    void Strike()
    {
        var interval = Economy.getJsonDictionary("interval");
        var least = Math.Max(0, interval?.getInt("min", 3) ?? 3);
        // Never below the minimum, as Random.Next throws when its range is reversed.
        var most = Math.Max(least, interval?.getInt("max", 7) ?? 7);
        Progress[Struck] = App.Player.level;
        // The struck level itself also takes one off the wait, hence the last + 1. With 3 to 7
        // this gives 4 to 8; a 4 leaves three ordinary levels before the next strike.
        Progress[LevelsToWait] = Random.Shared.Next(least, most + 1) + 1;
        // Time grows with the words still hidden: at 15 seconds each, 8 hidden rows give 120.
        Progress[SecondsLeft] = Math.Max(1, Economy.getInt("sec_per_wd", 15)) * AnswerBoard.instance!.getLines.Count(row => !row.isShown);
        AudioController.Sounds?.PlayGameSpecificSound("LightningSoundEffect", 0);
        Popups.Open(new MessageFlyout { Text = string.Format(Localization.Localize("lightning_levels_strike", "Lightning! Complete this level in {0} seconds!"), Progress[SecondsLeft]) });
    }

    /// <summary>Time in which the player could play has passed.</summary>
    internal void Pass(float seconds)
    {
        var before = left;
        left -= seconds;
        if (left <= 0)
        {
            End();
            // The level can still be played to its end; it just no longer counts.
            Popups.Open(new MessageFlyout { Text = Localization.Localize("lightning_levels_missed", "Time's up! There will be another Lightning Level.") });
        }
        else if ((int)(before / KeepEvery) != (int)(left / KeepEvery))
            KeepTime();
    }

    /// <summary>
    /// Rounded up, so 0.2 seconds are kept as 1 and can be resumed; 0 stands for a strike that is
    /// over.
    /// </summary>
    internal void KeepTime() => Progress[SecondsLeft] = (int)MathF.Ceiling(left);

    void End()
    {
        // Zero before the storm is destroyed, because its OnDestroyed keeps the time once more and
        // would otherwise bring the old seconds back.
        left = 0;
        KeepTime();
        storm.OrNone()?.Object.Destroy();
        storm = null;
    }

    public override void OnLevelCompleted(GameLevel level)
    {
        // Noted before End removes the storm; Results relies on it afterwards.
        hasCounted = IsCounting && storm.Exists();
        // Each level completed while the event counts shortens the wait, struck or not.
        if (IsCounting)
            Progress[LevelsToWait]--;
        if (!hasCounted)
            return;
        Progress[Completed]++;
        Succeed();
        End();
    }

    public override void Describe(GameLevel level, bool isComplete, Dictionary<string, object> tracked)
    {
        if (isComplete)
            tracked["Lightning Level"] = storm.Exists();
    }

    public override void DescribeSpending(string source, Dictionary<string, object> tracked) => tracked["Lightning Levels"] = true;

    public override IEnumerable<LevelResult> Results => hasCounted ? [new(Icon, ProgressText)] : [];

    public override void Win() => Progress[Completed] = Goal;
}
