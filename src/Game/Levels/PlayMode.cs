namespace Game;

/// <summary>What the level trackers call each way to play.</summary>
public enum GameModeForTracking { NormalProgression = 1, DailyChallenge = 2, SpeedChallenge = 3, PuzzleChallenge = 4, LevelChallenge = 5 }

/// <summary>
/// A way to play levels: how the player moves on, and what a level's end brings. It is the title's own progression unless a feature has begun another,
/// such as a category pack or the daily challenge.
/// </summary>
public abstract class PlayMode
{
    static PlayMode? progression, other;

    /// <summary>The title's own: one level after another.</summary>
    public static PlayMode Progression => progression ??= Title.Running.CreateProgression();

    public static PlayMode Current => other ?? Progression;
    public static bool IsNormal => other == null;
    public static bool IsDailyChallenge => Current.TrackedMode == GameModeForTracking.DailyChallenge;

    public static void Begin(PlayMode mode) => other = mode;
    public static void End() => other = null;

    internal static void Forget() => (progression, other) = (null, null);

    /// <summary>Beside the player's way through the levels: no tutorials, reminders, bonus answers, and no counts kept for the level.</summary>
    public virtual bool IsApart => false;

    /// <summary>Its scene asks by itself for what is due on arrival, at a moment of its own.</summary>
    public virtual bool GreetsItself => false;

    /// <summary>Over the level; empty for none.</summary>
    public virtual string LevelName => string.Format(Localization.Localize("level_#", "Level {0}"), LevelNumber);

    /// <summary>The number that belongs to the level in this mode.</summary>
    public virtual int LevelNumber => App.Meta.PlayerLevel;

    /// <summary>Said beside its name.</summary>
    public virtual bool IsHard => false;

    /// <summary>Moves the player on.</summary>
    public abstract void Complete();

    /// <summary>Which chapter the player is in, from 1; 0 in a title without chapters.</summary>
    public virtual int Chapter => 0;

    /// <summary>The levels done in this chapter, and all of it.</summary>
    public virtual (int Done, int All) ChapterProgress => (0, 0);

    /// <summary>Asked when the player has been moved on.</summary>
    public virtual bool IsChapterComplete => false;

    /// <summary>The finished chapter brings coins, unless something else is its reward.</summary>
    public virtual bool PaysChapter => true;

    /// <summary>On that way coins come every so many levels; 0 when they wait at its end.</summary>
    public virtual int LevelsPerReward => 0;

    /// <summary>Where it isn't the usual one.</summary>
    public virtual decimal? ChapterReward => null;
    public virtual string ChapterRewardSource => Events.WG_CHAPTER_CLEAR;

    /// <summary>What tells the player how the level went.</summary>
    public virtual Popup ClearPopup() => new LevelCompletePopup();

    /// <summary>What the player did in the level just finished, shown large.</summary>
    public virtual LevelResult Feat => new("star", "");

    /// <summary>What the level itself has brought. Features add theirs.</summary>
    public virtual IEnumerable<LevelResult> Gains => [];

    /// <summary>What the clear popup says below its praise, of a level and of a chapter.</summary>
    public virtual string LevelDone => string.Format(Localization.Localize("level_#_complete", "Level {0} complete"), App.Meta.PlayerLevel - 1);
    public virtual string ChapterDone => string.Format(Localization.Localize("chapter_#_complete", "Chapter {0} complete"), Progression.Chapter - 1);

    /// <summary>The way on from the clear popup.</summary>
    public virtual void GoOn() => App.Meta.LoadScene(SceneType.Game, immediate: false);

    /// <summary>The player goes to the lobby in the middle of a level.</summary>
    public virtual void GoHome() { }

    public virtual string TrackedName => "Progression";
    public virtual GameModeForTracking TrackedMode => GameModeForTracking.NormalProgression;
    public virtual string? LevelForTracking => null;

    public virtual void Describe(Dictionary<string, object> tracked, bool isComplete) => tracked["Current Lvl"] = App.Player.GetLevelForTracking();
}
