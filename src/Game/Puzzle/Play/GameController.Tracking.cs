namespace Game;

/// <summary>What analytics learn about each level played. Features add what they know after the controller's own.</summary>
public partial class GameController
{
    public enum GameModeForTracking { NormalProgression = 1, DailyChallenge = 2, SpeedChallenge = 3, PuzzleChallenge = 4, LevelChallenge = 5 }

    public static string CurrentLanguageForTracking => App.Game is GameNames.Tandrel or GameNames.Caskel ? App.Meta.GetCurrentLanguage() : "es";

    public static bool IsDailyChallenge => PlayMode.Current.TrackedMode == GameModeForTracking.DailyChallenge;

    void TrackLevelStart()
    {
        var tracked = DescribeLevel(isComplete: false);
        tracked["Coin Balance"] = Currency.Coins.Balance;
        tracked["Total Words"] = AnswerBoard.instance!.GetTotalAcceptableWords();
        tracked["Daily Challenge"] = IsDailyChallenge;
        DescribeExtraWords(tracked);
        Features.Tell(feature => feature.Describe(gameLevel!, isComplete: false, tracked));
        App.Tracker.track(Events.WG_LEVEL_START, tracked);
    }

    protected void TrackLevelComplete()
    {
        var tracked = DescribeLevel(isComplete: true);
        tracked["Hints Used"] = HintsUsed;
        tracked["Hints Used Picker"] = HintsUsedPicker;
        tracked["Hints Used Mega"] = HintsUsedMega;
        tracked["Free Hints Used"] = FreeHintsUsed;
        tracked["Extra Words Found"] = ExtraWordsFound;
        tracked["Words Completed"] = WordsCompleted;
        tracked["Shuffles Used"] = ShufflesUsed;
        tracked["Daily Challenge"] = IsDailyChallenge;
        tracked["Mode"] = PlayMode.Current.TrackedName;
        DescribeExtraWords(tracked);
        tracked["Trial Hints Used"] = TrialHintsUsed;
        tracked["Hints Used Struggle"] = StruggleHintsUsed;
        tracked["Struggle Hint Provided"] = StruggleHintProvided;
        Features.Tell(feature => feature.Describe(gameLevel!, isComplete: true, tracked));
        if (!PlayMode.Current.IsApart)
            tracked["Hard"] = CheckIfLevelIsHard(App.Meta.PlayerLevel);
        App.Tracker.track(Events.WG_LEVEL_COMPLETE, tracked);
        Features.Tell(feature => feature.OnLevelReported(gameLevel!));
    }

    Dictionary<string, object> DescribeLevel(bool isComplete)
    {
        var tracked = new Dictionary<string, object>();
        PlayMode.Current.Describe(tracked, isComplete);
        tracked["Current Lvl Name"] = GetLevelWord();
        return tracked;
    }

    void DescribeExtraWords(Dictionary<string, object> tracked)
    {
        tracked["Extra Words"] = (ExtraRequiredWordsUsed > 0).ToString();
        tracked["Extra Words #"] = ExtraRequiredWordsUsed;
        tracked["Extra Words Post Purchase"] = (ExtraRequiredWordsPostPurchase && ExtraRequiredWordsUsed > 0).ToString();
        tracked["Extra Words Levels"] = GetExtraWordLevels().Count;
    }
}
