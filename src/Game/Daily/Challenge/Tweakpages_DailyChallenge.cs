/*
 * Gives testers switches and texts for the daily challenge. Stars of the month come from the saved
 * results, those of a lifetime from a counter of the player, and the two are changed apart from
 * each other except in FillStars, which raises both. The setters save at once. The texts are made
 * when asked for, from the running mode and the pools of animals.
 */
namespace Game;

public sealed class Tweakpages_DailyChallenge : FeaturePage<Tweakpages_DailyChallenge, DailyChallengeManager>
{
    [Option(Group = "Daily challenge")] public int MonthStars => Feature.History.StarsIn(DailyChallenge.Today);

    /// <summary>
    /// Writing here leaves the results of the days untouched, so MonthStars doesn't follow. A
    /// negative number is stored as 0.
    /// </summary>
    public int LifetimeStars
    {
        get => App.Player.dcStars;
        set
        {
            App.Player.dcStars = Math.Max(0, value);
            App.Player.SaveState();
        }
    }

    public string MonthTile => Feature.TileOf(DailyChallenge.Today)?.Name ?? "";

    /// <summary>This month's figure is the player's.</summary>
    public bool HasMonthTile
    {
        get => Feature.Tiles.Contains(MonthTile);
        set
        {
            // Removed in either case and then added again if wanted, so that switching it on twice
            // doesn't list the animal twice.
            Feature.Tiles.Remove(MonthTile);
            if (value && MonthTile.Length > 0)
                Feature.Tiles.Add(MonthTile);
            Feature.Save();
        }
    }

    /// <summary>All earlier days of this month get their stars.</summary>
    public void FillStars()
    {
        var today = DailyChallenge.Today;
        // On the 15th it starts 14 days back, at the 1st, and ends with the 14th; on the 1st it
        // does nothing. Add returns only the gain, so a challenge that had 1 star raises the
        // lifetime count by the rest, and one with full stars by 0.
        for (var day = today.AddDays(1 - today.Day); day < today; day = day.AddDays(1))
            foreach (var isMorning in new[] { true, false })
                App.Player.dcStars += Feature.History.Add(new(day, isMorning), DailyChallengeEconomy.MostStars);
        App.Player.SaveState();
    }

    public void ResetDailyChallenge()
    {
        Feature.OnNewPlayer();
        Feature.Refresh();
    }

    /// <summary>Solves the row with the sun or moon.</summary>
    public void GrantSunMoonWord() => (AnswerBoard.instance as DailyChallengeAnswerBoard ?? throw NotNow("no challenge is being played")).Hack_GrantWord();

    [Option(Group = "Texts")] public void ChallengeInfo() => ShowText("Daily Challenge Info HUD", DescribeLevel);
    public void ChallengeTiles() => ShowText("Daily Challenge Tiles Info", DescribeTiles);

    /// <summary>
    /// Level and mode are taken from the running mode in one pattern; in any other mode the single
    /// sentence is the whole text.
    /// </summary>
    static string DescribeLevel() => PlayMode.Current is not DailyChallengeMode { Level: var level } mode ? "No challenge is being played." : $"""
        Word: <color=#F2240D>{level.word}</color>
        Answers: <color=#D5CF01>{level.answers}</color>
        Extra: <color=#77BB66>{level.extraWords}</color>

        Caught: <color=#F2240D>{mode.Begun.Points} of {level.actualWordCount}</color>, of it by pets {mode.Begun.Saved}
        Stars: <color=#F2240D>{mode.Stars}</color>
        {mode.Econ.Describe(App.Player.dcStars)}
        """;

    /// <summary>
    /// The pool lists only monthly animals not yet owned, while the collection looks through both
    /// pools for owned ones.
    /// </summary>
    static string DescribeTiles() => $"""
        Current month tile: <color=#F2240D>{Feature.TileOf(DailyChallenge.Today)?.Name}</color>

        Available month tiles (pool): <color=#D5CF01>{Names(ZooTilePool.Monthly.Where(tile => !Feature.Owns(tile)))}</color>

        All Tile Collection: <color=#77BB66>{Names(ZooTilePool.Lifetime.Concat(ZooTilePool.Monthly).Where(Feature.Owns))}</color>
        """;

    static string Names(IEnumerable<ZooTile> tiles) => string.Join(", ", tiles.Select(tile => tile.Name));
}
