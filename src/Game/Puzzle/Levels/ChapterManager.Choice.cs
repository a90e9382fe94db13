namespace Game;

/// <summary>
/// The level for a player level: from the curve, then made while playing, or what the chosen difficulty or a live event puts in its place.
/// </summary>
public partial class ChapterManager
{
    const int FullSizeFromChapter = 10;

    /// <summary>Choosing changes what is played later, so ask only for the level about to be played.</summary>
    /// <param name="playerLevel">Below 0, the player's own.</param>
    /// <param name="checkLevelSkip">A fast completion before it may take a level out.</param>
    public GameLevel GetGameLevelForPlayerLevelFromChapter(int playerLevel, bool checkLevelSkip)
    {
        var number = playerLevel < 0 ? App.Player.level : playerLevel;
        var level = (number < BeginDynamicLevels ? FromCurve(number, checkLevelSkip) : null) ?? Dynamic(number);
        Features.Tell(feature => level = feature.Replace(level) ?? level);
        PlayerVars.Add(level);
        PlayerVars.Store(hasFinishedCurve: false);
        return level;
    }

    /// <summary>Null where the curve has none.</summary>
    GameLevel? FromCurve(int number, bool checkLevelSkip)
    {
        var parser = LevelLibrary.Instance;
        if ((CanSkip(number) ? NextWithSkips(number, checkLevelSkip) : GetGameLevel(number - 1)) is not { } chosen)
            return null;
        // English has word lists to make more of a level than the curve does; tutorials need theirs as they are.
        var level = CurrentLanguage == "en" && App.Player.level > TutorialManager.FTUX_LEVEL_LIMIT
            ? parser.BuildLevelBasedOnWord(new() { levelWord = chosen.word, runWordRemoval = GetCurrentChapter() > FullSizeFromChapter })
            : parser.BuildLevel(chosen);
        level.avgCompletionTime = chosen.avgCompletionTime;
        level.levelName = GetCurrentLevelWithinChapter(number).ToString();
        return level;
    }

    static GameLevel Dynamic(int number)
    {
        var lengths = PlayerVars.plv_chapterWordLengths;
        var level = LevelLibrary.Instance.BuildDynamicLevel(new() { levelWordLength = lengths[(GetCurrentLevelWithinChapter(number) - 1) % lengths.Count] });
        level.levelName = number.ToString();
        return level;
    }
}
