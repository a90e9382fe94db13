namespace Game;

/// <summary>
/// Asks for a streak of right words without a mistake in a level now and then. The word that begins it doesn't count, only those that follow it.
/// </summary>
public abstract class StreakEvent : LiveEvent
{
    enum Outcome { Open, Missed, Won }

    const string StreakLevel = "level", Result = "result", Wanted = "goal";

    /// <summary>Words found without a mistake.</summary>
    int words;

    protected int Streak => Math.Max(0, words - 1);
    protected int StreakGoal => Math.Max(1, Progress[Wanted]);

    protected int LevelsToWait { get => Progress["wait"]; private set => Progress["wait"] = value; }

    protected abstract int LevelInterval { get; }

    /// <summary>The streak for a new level.</summary>
    /// <param name="longest">Which the level has words for.</param>
    protected abstract int DrawStreak(int longest);

    protected abstract string BeginText { get; }
    protected abstract string MissedText { get; }

    /// <summary>The level in play asks for a streak that is still to be made.</summary>
    public override bool IsInPlay => IsCounting && IsStreakLevel && Progress[Result] == (int)Outcome.Open;

    public override bool HasLevel => IsInPlay;

    protected bool IsStreakLevel => IsStreakOf(App.Player.level);
    protected bool IsStreakMade => Progress[Result] == (int)Outcome.Won;

    protected bool IsStreakOf(int level) => Progress[StreakLevel] == level;

    protected static List<AnswerRow> RowsLeft => [.. AnswerBoard.instance?.getLines.Where(row => !row.isShown) ?? []];

    protected override void OnRunUpdated()
    {
        if (IsOn && SceneDictator.IsInGameScene())
            BeginLevel();
    }

    public override void OnBoardLoaded(GameLevel level)
    {
        words = 0;
        if (IsInPlay)
            CheckReach();
        else
            BeginLevel();
    }

    /// <summary>Asks for a streak in this level if it is time for that and there are words enough. Otherwise the next one has its chance.</summary>
    void BeginLevel()
    {
        if (!IsCounting || IsReady || IsStreakLevel || LevelsToWait > 0 || AnswerBoard.instance is not { getLines.Count: > 0 and var rows })
            return;
        var streak = DrawStreak(longest: rows - 1);
        if (RowsLeft.Count - 1 < streak)
            return;
        words = 0;
        (Progress[StreakLevel], Progress[Result], Progress[Wanted]) = (App.Player.level, (int)Outcome.Open, streak);
        LevelsToWait = LevelInterval;
        Succeed();
        Notices.Tell($"{BeginText}\n{string.Format(Localization.Localize("streak_rule", "Find {0} words without a mistake!"), streak + 1)}");
    }

    public override void OnWord(string word, bool isExtra, bool byHints)
    {
        if (isExtra || !IsInPlay)
            return;
        words++;
        Succeed();
        if (Streak < Progress[Wanted])
            return;
        Progress[Result] = (int)Outcome.Won;
        PlaySound();
        OnStreakMade();
    }

    protected abstract void OnStreakMade();

    public override void OnWrongWord(string word) => Break();
    public override void OnStreakBroken() => Break();

    void Break()
    {
        if (!IsInPlay)
            return;
        var broken = Streak;
        words = 0;
        if (CheckReach() && broken > 0)
            OnAnotherTry();
    }

    /// <summary>There is another try in the same level.</summary>
    protected virtual void OnAnotherTry() { }

    bool CheckReach()
    {
        if (RowsLeft.Count - 1 >= Progress[Wanted])
            return true;
        Progress[Result] = (int)Outcome.Missed;
        Notices.Tell(MissedText);
        return false;
    }

    public override void OnLevelCompleted(PlayedLevel level)
    {
        if (IsCounting && LevelsToWait > 0)
            LevelsToWait--;
    }
}
