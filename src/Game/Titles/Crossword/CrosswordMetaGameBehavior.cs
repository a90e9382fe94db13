/*
 * Answers for the crossword titles which features they support, and describes the level for
 * sharing and tracking. Saving levels is passed on to LevelLibrary. The descriptions draw on the
 * board or on the stored progress, and fall back step by step when there is no board or no level.
 */
namespace Game;

/// <summary>What all titles of the crossword family answer outside the board.</summary>
public abstract class CrosswordMetaGameBehavior : MetaGameBehavior
{
    public override bool DailyChallengeSupported() => true;
    public override bool StoryModeSupported() => true;
    public override bool supportsEvents => true;
    public override bool supportsFriendInviter => true;
    public override bool supportsExtraWordsList => true;
    public override bool supportsChallengeFLyout => true;
    public override bool supportsFeatureMenu => true;
    public override bool supportsNotificationLifecycle => true;
    public override bool supportsPets => true;
    public override bool supportsDifficultySetting => true;
    public override bool supportsRestoreProgression => true;

    public override string GetUrlSharePrefix() => "https://{0}/word/invite?";
    /// <summary>
    /// Without a theme handler the comparison is false, and the title stays plain.
    /// </summary>
    public override string GetTitleFormat() => ThemesHandler.Instance?.CurrentTheme.themeType == Themes.Skeuomorphic ? "•{0}•" : "{0}";
    public override void WildWeekendOnContinue() => LoadScene(SceneType.Game, immediate: false);

    public override void SaveLevelsFromChaptersCurrentGame(IReadOnlyList<object?> chapters, string language) =>
        LevelLibrary.Instance.SaveLevelsFromChaptersDict(chapters, language);

    public override void SaveAllLevelsForCurrentGame(IReadOnlyList<object?> response) => LevelLibrary.Instance.SaveWorldData(response);

    public override void OnClickHome()
    {
        // Set before the base acts on the click, so that whatever it triggers already finds this
        // access point.
        AmplitudePluginHelper.LastFeatureAccessPoint = FeatureAccessPoints.lobby_gameplay_home_button;
        base.OnClickHome();
    }

    public override bool GemsUnlocked() => Prefs.currentChapter > 1;
    public override int GetHintsUsed() => GameController.instance?.HintsUsed ?? 0;

    public override string GetLevelNameForTracking()
    {
        // Outside normal play the mode's kind and parameters pick the level. In normal play an
        // unfinished level goes first, then the player's current one, which is looked up once the
        // library is initialised. With no level the name is empty.
        var mode = BoardMode.Current;
        var level = !PlayMode.IsNormal ? PlayingLevel.GetLevel(mode.Kind, mode.Parameters)
            : PlayingLevel.GetUnfinishedLevel() ?? (LevelLibrary.HasInitialized ? ChapterManager.Instance.GetGameLevel(PlayerLevel) : null);
        return level == null ? "" : mode.WordOf(level);
    }

    /// <summary>Its letters, and its answers as far as they are found.</summary>
    public override string DescribeSharedLevel()
    {
        const int mostAnswers = 8;
        var level = AnswerBoard.instance?.gameLevel ?? PlayingLevel.GetLevelForPlayerLevel(-1, checkLevelSkip: false);
        var found = AnswerBoard.instance?.GetCompletedWords() ?? [];
        // The asterisks go first, so that the answers compare with the found words. The shortest
        // eight are kept, and an unfound one becomes a zero per letter: "AT|*CAT" with CAT found
        // gives "00_CAT".
        var words = level.answers.Split('|', StringSplitOptions.RemoveEmptyEntries).Select(answer => answer.Replace("*", "")).OrderBy(answer => answer.Length).Take(mostAnswers)
            .Select(answer => found.Contains(answer) ? answer : new string('0', answer.Length));
        // As they stand in the level, they often spell one of its answers.
        var letters = string.Concat(level.word.Replace("|", "").Order());
        // For the letters "C|AT" and those answers the text starts with "chars=ACT" and ends with
        // "words=00_CAT".
        return $"chars={letters}&level={level.lvlName}&words={string.Join('_', words)}";
    }

    /// <summary>
    /// A mode without a name of its own falls back to chapter and level, such as "3-7".
    /// </summary>
    public override string GetLevelForTracking() =>
        PlayMode.Current.LevelForTracking
        ?? $"{Prefs.currentChapter}-{Prefs.currentLevel}";
}
