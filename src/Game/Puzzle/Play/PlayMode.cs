namespace Game;

/// <summary>
/// A way to play levels: where they come from, where their progress is kept, and what their end brings. It is normal progression unless a feature has
/// begun its own, such as a category pack or the daily challenge. What isn't overridden is as in normal progression.
/// </summary>
public abstract class PlayMode
{
    static readonly PlayMode normal = new NormalProgression();

    public static PlayMode Current { get; private set; } = normal;
    public static bool IsNormal => Current == normal;

    public static void Begin(PlayMode mode) => Current = mode;
    public static void End() => Current = normal;

    /// <summary>Under which the level in play is stored.</summary>
    public abstract GameplayMode Kind { get; }

    /// <summary>What tells one of several levels of this kind from the others.</summary>
    public virtual Dictionary<string, object>? Parameters => null;

    /// <summary>Beside the player's way through the levels: no tutorials, reminders, bonus answers, and no counts kept for the level.</summary>
    public virtual bool IsApart => false;

    /// <summary>The title's own kind unless the mode has another.</summary>
    public virtual AnswerBoard CreateBoard() => Title.Of(App.Game).CreateBoard();

    public virtual GameController CreateController() => new();

    /// <summary>The level to go on with, or a new one.</summary>
    public abstract GameLevel ChooseLevel();

    /// <summary>Above the board; empty for none.</summary>
    public abstract string LevelName { get; }

    /// <summary>The word by which analytics know the level.</summary>
    public virtual string WordOf(GameLevel level) => level.OwnWord;

    /// <summary>The number that belongs to the level in this mode.</summary>
    public virtual int LevelNumber => App.Meta.PlayerLevel;

    /// <summary>Moves the player on.</summary>
    public abstract void Complete();

    /// <summary>Asked when the player has been moved on.</summary>
    public abstract bool IsChapterComplete { get; }

    /// <summary>The finished chapter brings coins, unless something else is its reward.</summary>
    public abstract bool PaysChapter { get; }

    /// <summary>What tells the player how the level went.</summary>
    public virtual Popup ClearPopup() => new LevelCompletePopup();

    /// <summary>The levels done in this chapter, and all of it.</summary>
    public virtual (int Done, int All) ChapterProgress => (Prefs.currentLevel - 1, ChapterManager.GetNumLevelsInCurrentChapter());

    /// <summary>On that way coins come every so many levels; 0 when they wait at its end.</summary>
    public virtual int LevelsPerReward => 0;

    /// <summary>What the clear popup says below its praise, of a level and of a chapter.</summary>
    public virtual string LevelDone => string.Format(Localization.Localize("level_#_complete", "Level {0} complete"), App.Meta.PlayerLevel - 1);
    public virtual string ChapterDone => string.Format(Localization.Localize("chapter_#_complete", "Chapter {0} complete"), Prefs.currentChapter - 1);

    /// <summary>Where it isn't the usual one.</summary>
    public virtual decimal? ChapterReward => null;
    public virtual string ChapterRewardSource => Events.WG_CHAPTER_CLEAR;

    /// <summary>The way on from the clear popup.</summary>
    public virtual void GoOn() => App.Meta.LoadScene(SceneType.Game, immediate: false);

    /// <summary>The player goes to the lobby in the middle of a level.</summary>
    public virtual void GoHome() { }

    public virtual string TrackedName => "Progression";
    public virtual GameController.GameModeForTracking TrackedMode => GameController.GameModeForTracking.NormalProgression;
    public virtual string? LevelForTracking => null;

    public virtual void Describe(Dictionary<string, object> tracked, bool isComplete) => tracked["Current Lvl"] = App.Player.GetLevelForTracking();

    /// <summary>Where older versions kept the shown cells, and where the bonus words are.</summary>
    public virtual string ProgressKey => AnswerBoard.level_progress_pref_key;
    public virtual string ExtraRequiredKey => App.getBehavior.gameplayBehavior.GetExtraRequiredWordsPrefKey_NormalGameplay();

    /// <summary>Where the extra words of the level are kept.</summary>
    public virtual string ExtraWordsKey => $"extra_words_{Prefs.currentWorld}_{Prefs.currentChapter}_{Prefs.currentLevel}";

    /// <summary>They earn golden currency at the level's end.</summary>
    public virtual bool PaysExtraWords => true;
}
