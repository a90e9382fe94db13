namespace Game;

/// <summary>A way to play levels of words on a board: where they come from, and where their progress is kept.</summary>
public abstract class BoardMode : PlayMode
{
    const int ShortestRun = 3, FewestAnswers = 4, FewestExtraWords = 3, LongWord = 5;

    /// <summary>The one in use, in titles with a board.</summary>
    public static new BoardMode Current => (BoardMode)PlayMode.Current;

    /// <summary>Under which the level in play is stored.</summary>
    public abstract GameplayMode Kind { get; }

    /// <summary>What tells one of several levels of this kind from the others.</summary>
    public virtual Dictionary<string, object>? Parameters => null;

    /// <summary>The title's own kind unless the mode has another.</summary>
    public virtual AnswerBoard CreateBoard() => CrosswordTitle.Current.CreateBoard();

    /// <summary>The level to go on with, or a new one.</summary>
    public abstract GameLevel ChooseLevel();

    /// <summary>The word by which analytics know the level.</summary>
    public virtual string WordOf(GameLevel level) => level.OwnWord;

    public override int Chapter => Prefs.currentChapter;
    public override (int Done, int All) ChapterProgress => (Prefs.currentLevel - 1, ChapterManager.GetNumLevelsInCurrentChapter());

    /// <summary>The best of what the player did: a hard level, no mistake, rare words, a long run or a long word.</summary>
    public override LevelResult Feat
    {
        get
        {
            if (AnswerBoard.instance is not { } board)
                return base.Feat;
            var (run, extra) = (LongestRun, GameController.instance?.ExtraWordsFound ?? 0);
            var longest = board.getLines.Select(row => row.answer).DefaultIfEmpty("").MaxBy(answer => answer.Length)!;
            return IsNormal && GameController.CheckIfLevelIsHard(board.gameLevel?.playerLevel ?? 0) ? new("trophy", Localization.Localize("hard_level", "Hard level")) { Praise = Compliment.For(4), IsFeast = true }
                : IsFlawless ? FlawlessRun.Emblem
                : extra >= FewestExtraWords ? new("star", string.Format(Localization.Localize("#_extra_words", "{0} extra words"), extra)) { Praise = Compliment.For(3) }
                : run >= ShortestRun ? new("star", string.Format(Localization.Localize("#_in_a_row", "{0} in a row"), run)) { Praise = Compliment.For(2) }
                : longest.Length >= LongWord && !UsedHints ? new("star", longest) { Praise = Compliment.For(1) }
                : new("star", "") { Praise = Compliment.For(0) };
        }
    }

    /// <summary>All answers in one run and by the player's own wits. Very small boards are no feat.</summary>
    public static bool IsFlawless => !HasMistake && AnswerBoard.instance?.getLines.Count >= FewestAnswers;

    public static bool HasMistake => UsedHints || LongestRun < AnswerBoard.instance?.getLines.Count;

    static bool UsedHints => GameController.instance?.HintsUsed > 0;
    static int LongestRun => AnswerBoard.instance is { } board ? Math.Max(board.longestChainCount, board.gameLevel?.highestWordStreak ?? 0) : 0;

    /// <summary>The coins that lay on the board.</summary>
    public override IEnumerable<LevelResult> Gains => AnswerBoard.instance is { } board ? [LevelResult.Gain(Currency.Coins, board.CoinsFound)] : [];

    public override void Describe(Dictionary<string, object> tracked, bool isComplete)
    {
        DescribeLevel(tracked, isComplete);
        GameController.instance?.Describe(tracked, isComplete);
    }

    protected virtual void DescribeLevel(Dictionary<string, object> tracked, bool isComplete) => base.Describe(tracked, isComplete);

    /// <summary>Where older versions kept the shown cells, and where the bonus words are.</summary>
    public virtual string ProgressKey => AnswerBoard.level_progress_pref_key;
    public virtual string ExtraRequiredKey => App.getBehavior.gameplayBehavior.GetExtraRequiredWordsPrefKey_NormalGameplay();

    /// <summary>Where the extra words of the level are kept.</summary>
    public virtual string ExtraWordsKey => $"extra_words_{Prefs.currentWorld}_{Prefs.currentChapter}_{Prefs.currentLevel}";

    /// <summary>They earn golden currency at the level's end.</summary>
    public virtual bool PaysExtraWords => true;
}
