using System.Collections;

namespace Game;

/// <summary>
/// The run of answers found one after another. From the second word on each earns golden currency, one more than the last. A wrong word ends the run,
/// and so does leaving the game for no known reason.
/// </summary>
public class WordStreak : Feature
{
    const int PaysFrom = 2, MostForAWord = 10;

    /// <summary>Beginners have enough to look at when a level ends.</summary>
    const int SeenFromLevel = 3;
    const float ReturnSeconds = 1;

    GameLevel? level;
    Routine? returning;

    public static WordStreak? Instance => Features.Get<WordStreak>();

    public static int CurrentStreak => Instance?.currentStreak ?? 0;
    public static int LargestStreak => Instance?.level?.highestWordStreak ?? 0;
    public static int GoldenFromStreak => Instance?.level?.goldenStreaks ?? 0;
    public static int GoldenFromStreakSub => Instance?.level?.goldenStreaksSubBonus ?? 0;

    protected int currentStreak { get; set; }

    /// <summary>Something keeps the run alive, and there was one.</summary>
    bool IsSaved => LargestStreak > 0 && Features.Any(feature => feature.SavesStreak);

    public override void AddTo(LevelScreen screen) => screen.Overlay.Add(StreakGlow.View());

    public override void OnBoardLoaded(GameLevel level)
    {
        (this.level, currentStreak) = (level, 0);
        if (IsSaved)
            Rescue();
    }

    public override void OnWord(string word, bool isExtra, bool byHints)
    {
        if (!isExtra && level != null)
            StartRoutine(Reward(level, ++currentStreak));
    }

    public override void OnWrongWord(string word)
    {
        StreakGlow.instance?.Show(0);
        if (IsSaved)
            Features.Tell(feature => feature.OnStreakSaved());
        else
            currentStreak = 0;
    }

    public override void OnLevelCompleted(PlayedLevel level) => currentStreak = 0;

    /// <summary>The words' awards are reported together, with what comes on top of them.</summary>
    public override void OnLevelReported(PlayedLevel played)
    {
        if (GoldenBoost.WaitsForLevelEnd || played is not GameLevel { goldenStreaks: > 0 } level)
            return;
        var details = new Dictionary<string, object> { ["Base Reward"] = level.goldenStreaks };
        if (level.goldenExtraDifficulty > 0)
            details["Challenge Bonus"] = level.goldenExtraDifficulty;
        if (level.goldenStreaksSubBonus > 0)
            details["Golden Ticket Bonus"] = level.goldenStreaksSubBonus;
        var amount = level.goldenStreaks + level.goldenExtraDifficulty + level.goldenStreaksSubBonus;
        App.Player.TrackNonCoinReward("Gameplay", $"streak_{level.highestWordStreak}", "Golden Currency", $"{amount}", details);
    }

    public override string? Novelty => PlayMode.IsNormal && App.Player.level == SeenFromLevel + 1
        ? Localization.Localize("novelty_golden", "New: words found in a row bring you golden apples!") : null;

    public override IEnumerable<LevelResult> Results =>
        GoldenBoost.WaitsForLevelEnd || App.Player.level <= SeenFromLevel ? [] : [LevelResult.Gain(Currency.Golden, GoldenFromStreak + GoldenFromStreakSub)];

    public override void Describe(PlayedLevel played, bool isComplete, Dictionary<string, object> tracked)
    {
        if (!isComplete || played is not GameLevel level)
            return;
        tracked["League Points Earned"] = GoldenFromStreak + level.goldenExtraWords + level.goldenExtraDifficulty;
        tracked["Largest Word Streak"] = LargestStreak;
    }

    /// <summary>In the frame of the word and before the level is written, so that both are kept or neither; but judging the word doesn't wait for it.</summary>
    IEnumerator Reward(GameLevel level, int streak)
    {
        yield return Wait.EndOfFrame;
        StreakGlow.instance?.Show(streak);
        if (streak < PaysFrom)
            yield break;
        var earned = Math.Min(streak - 1, MostForAWord);
        level.goldenStreaks += earned;
        level.highestWordStreak = Math.Max(level.highestWordStreak, streak);
        App.Player.Properties.SetLifetimeLargestStreak = streak;
        Features.Tell(feature => feature.OnStreakEarned(level));
        if (GoldenBoost.WaitsForLevelEnd)
        {
            StreakPraise.Show(streak, earned, isPaid: false);
            yield break;
        }
        var boost = GoldenBoost.On(earned);
        level.goldenStreaksSubBonus += boost;
        GoldenApplesManager.AwardApple(earned, "Gameplay", $"streak_{streak}", isTracked: false);
        StreakPraise.Show(streak, earned + boost, isPaid: true);
        Features.Tell(feature => feature.OnStreakPaid(level, earned));
    }

    protected override void OnPause(bool paused)
    {
        StopRoutine(returning);
        if (!paused && level != null)
            returning = StartRoutine(Return());
    }

    /// <summary>The reason of the trip is known a moment after the return.</summary>
    IEnumerator Return()
    {
        yield return Wait.Seconds(ReturnSeconds);
        if (IsSaved)
            Rescue();
        else if (TrackingComponent.LastIntent == AppPauseIntent.None)
            Break();
    }

    /// <summary>Goes on with a run of this length.</summary>
    public void Continue(int streak)
    {
        currentStreak = streak;
        StreakGlow.instance?.Show(streak);
    }

    void Rescue()
    {
        Continue(LargestStreak);
        Features.Tell(feature => feature.OnStreakSaved());
    }

    void Break()
    {
        currentStreak = 0;
        StreakGlow.instance?.Show(0);
        Features.Tell(feature => feature.OnStreakBroken());
    }
}
