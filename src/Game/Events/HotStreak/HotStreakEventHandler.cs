namespace Game;

/// <summary>
/// Every few levels is a hot one: a run of right words without a mistake, about as long as the player's best, brings coins at once. The word that begins
/// a run doesn't count, only those that follow it.
/// </summary>
public sealed class HotStreakEventHandler : LiveEvent
{
    enum Outcome { Open, Missed, Won }

    const string HotLevel = "level", Result = "result", Wanted = "goal", LevelsToWait = "wait", Prize = "prize";
    const int UsualCoins = 50;
    const float PopupDelay = 1.2f;

    /// <summary>Words found without a mistake.</summary>
    int run;

    public override string Type => "HotStreak";
    protected override string AccessName => "hotstreaks";
    public override string Icon => "fire";
    public override string Title => Localization.Localize("hot_streaks_upper", "HOT STREAKS");
    protected override string RewardSource => "hot streak event";

    public override int Done => Progress[Prize] > 0 ? Goal : IsInPlay ? Math.Max(0, run - 1) : 0;
    public override int Goal => Math.Max(1, Progress[Wanted]);
    public override string ProgressText => IsReady || IsInPlay ? base.ProgressText : "-/-";
    public override EventReward Reward => new(Economy.getJsonDictionary("reward")?.getInt("coins", UsualCoins) is >= 1 and var coins ? coins : UsualCoins);

    /// <summary>The level in play is hot, and its coins are still to be won.</summary>
    public override bool IsInPlay => IsCounting && IsHotLevel && Progress[Result] == (int)Outcome.Open;

    bool IsHotLevel => Progress[HotLevel] == App.Player.level;

    static List<AnswerRow> RowsLeft => [.. AnswerBoard.instance?.getLines.Where(row => !row.isShown) ?? []];

    public override string Explanation =>
        IsInPlay ? string.Format(Localization.Localize("hot_streaks_now", "Find a word, then {0} more without a mistake, and win {1} Coins!"), Goal, Reward.Coins)
        : Progress[LevelsToWait] > 0 ? string.Format(Localization.Localize("hot_streaks_wait", "In a Hot Streaks level, words without a mistake win {0} Coins!\nLevels until the next one: {1}"), Reward.Coins, Progress[LevelsToWait])
        : string.Format(Localization.Localize("hot_streaks_soon", "In a Hot Streaks level, words without a mistake win {0} Coins!\nThe next one comes soon."), Reward.Coins);

    protected override void OnRunUpdated()
    {
        if (IsOn && SceneDictator.IsInGameScene())
            HeatUp();
    }

    public override void OnBoardLoaded(GameLevel level)
    {
        run = 0;
        HeatUp();
    }

    /// <summary>Makes this level a hot one if it is time for that and it has words enough. Otherwise the next one has its chance, with a goal of its own.</summary>
    void HeatUp()
    {
        if (!IsCounting || IsReady || IsHotLevel || Progress[LevelsToWait] > 0)
            return;
        var goal = DrawGoal();
        if (RowsLeft.Count - 1 < goal)
            return;
        run = 0;
        (Progress[HotLevel], Progress[Result], Progress[Wanted]) = (App.Player.level, (int)Outcome.Open, goal);
        Progress[LevelsToWait] = Economy.getInt("lvl_interval", 5);
        Succeed();
        Popups.Open(new MessageFlyout { Text = Localization.Localize("hot_streaks_level_e_upper", "HOT STREAKS LEVEL!") });
    }

    int DrawGoal()
    {
        var (best, less, more) = (App.Player.Properties.LifetimeLargestStreak, Economy.getInt("less", -2), Economy.getInt("more", 2));
        var least = Math.Max(1, Economy.getInt("min", 3));
        return Math.Clamp(best + Random.Shared.Next(less, Math.Max(less + 1, more)), least, Math.Max(least, Economy.getInt("max", 18)));
    }

    public override void OnWord(string word, bool isExtra, bool byHints)
    {
        if (isExtra || !IsInPlay)
            return;
        run++;
        Succeed();
        if (Done < Goal)
            return;
        (Progress[Result], Progress[Prize]) = ((int)Outcome.Won, 1);
        After(PopupDelay, () =>
        {
            // The level's last word leads on by itself: the prize is offered in the next one.
            if (IsReady && RowsLeft.Count > 0 && !Popups.IsOpen<EventPopup>())
                Open();
        });
    }

    public override void OnWrongWord(string word) => Break();
    public override void OnStreakBroken() => Break();

    void Break()
    {
        if (!IsInPlay)
            return;
        run = 0;
        if (RowsLeft.Count - 1 >= Goal)
            return;
        Progress[Result] = (int)Outcome.Missed;
        Popups.Open(new MessageFlyout { Text = Localization.Localize("hot_streaks_missed", "Missed! There will be another Hot Streaks level.") });
    }

    public override void OnLevelCompleted(GameLevel level)
    {
        if (IsCounting && Progress[LevelsToWait] > 0)
            Progress[LevelsToWait]--;
    }

    protected override void OnCollected() => Progress[Prize] = 0;

    public override void Describe(GameLevel level, bool isComplete, Dictionary<string, object> tracked)
    {
        if (isComplete && IsCounting && IsHotLevel)
            tracked["Hot Streaks Level Completed"] = Progress[Result] == (int)Outcome.Won;
    }

    public override void Win() => Progress[Prize] = 1;
}
