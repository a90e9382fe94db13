namespace Game;

/// <summary>A way to play levels of words on a board: where they come from, and where their progress is kept.</summary>
public abstract class BoardMode : PlayMode
{
    const int ShortestRun = 2;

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

    /// <summary>The longest run of right words.</summary>
    public override LevelResult Feat
    {
        get
        {
            var run = AnswerBoard.instance is { } board ? Math.Max(board.longestChainCount, board.gameLevel?.highestWordStreak ?? 0) : 0;
            return new("star", run < ShortestRun ? "" : string.Format(Localization.Localize("#_in_a_row", "{0} in a row"), run));
        }
    }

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
