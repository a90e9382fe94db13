namespace Game;

public sealed class Tweakpages_DailyChallenge : FeaturePage<Tweakpages_DailyChallenge, DailyChallengeManager>
{
    [Option(Group = "Daily challenge")] public int MonthStars => Feature.History.StarsIn(DailyChallenge.Today);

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
}
