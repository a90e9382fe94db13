/*
 * Gives out the level to play, from the chapter that holds the player's level. Chapters made by
 * hand come first; beyond them, a chapter is read from the preferences or generated in a
 * background task. PrepareChapter may start that task early, and LoadGeneratedChapter takes its
 * result, waiting if it isn't done. The fields generator, making and madeFor belong to one such
 * task and are set together.
 */
using Game;

namespace Tessim;

/// <summary>Finds the player's level: in a chapter made by hand, or in one that the game has made and keeps until the player has left it.</summary>
public sealed class LevelManager : SelfMadeSingleton<LevelManager>
{
    const string ChapterKey = "hxr_chapterdata";

    ChapterGenerator? generator;
    Task<ChapterRef>? making;
    int madeFor;

    public ChapterRef CurrentChapter { get; private set; } = new();

    static int PlayerLevel => App.Player.level;
    static int LevelsPerChapter => MorvaneGameEcon.Instance.levelsPerChapter;
    static TessimDataParser Data => TessimDataParser.Instance;

    protected override void OnCreated()
    {
        Object.Keep();
        LoadChapterData();
    }

    public Level? GetGameLevel(GameMode mode)
    {
        switch (mode)
        {
            case GameMode.Zen: return LevelBuilder.CreateZenLevel();
            case GameMode.Challenge: return GetGameLevelForChallengeMode();
            default:
                Log.Error($"Unsupported game mode '{mode}' retrieval attempt.");
                return null;
        }
    }

    public Level GetGameLevelForChallengeMode()
    {
        if (CurrentChapter.chapterId != GetChapterIdFromPlayerLevel(PlayerLevel) || CurrentChapter.Find(PlayerLevel) == null)
        {
            Preferences.Delete(ChapterKey);
            LoadChapterData();
        }
        return LevelBuilder.CreateLevel(CurrentChapter.Find(PlayerLevel)!);
    }

    public void LoadChapterData() => CurrentChapter = Data.GetPredefinedChapterDataFromLevel(PlayerLevel) ?? LoadGeneratedChapter();

    /// <summary>
    /// Generated chapters are numbered on from those made by hand. With 2 chapters, 20 levels and
    /// 10 levels per chapter, level 30 is in chapter 2 + 1 + 9 / 10 = 3, and level 31 in chapter 4.
    /// </summary>
    public static int GetChapterIdFromPlayerLevel(int level) =>
        Data.GetPredefinedChapterDataFromLevel(level)?.chapterId ?? Data.TotalPredefinedChapters + 1 + (level - Data.TotalPredefinedLevels - 1) / LevelsPerChapter;

    /// <summary>The chapter's first level.</summary>
    public static int GetLevelIdFromChapterId(int chapter) =>
        Data.GetPredefinedChapterFromChapterId(chapter)?.FirstLevel.levelId ?? Data.TotalPredefinedLevels + LevelsPerChapter * (chapter - Data.TotalPredefinedChapters - 1) + 1;

    ChapterRef LoadGeneratedChapter()
    {
        if (ChapterRef.Parse(Preferences.GetText(ChapterKey)) is { } kept && kept.Find(PlayerLevel) != null)
            return kept;
        // With the old chapter still in place, PrepareChapter could return without starting a
        // task, and there would be no result to take below.
        CurrentChapter = new();
        PrepareChapter(PlayerLevel);
        // Blocks until the chapter is made; if it was prepared in time, the result is there at
        // once.
        var chapter = making!.Result;
        generator!.Remember();
        making = null;
        MorvanePlayer.Instance.chapterPowerupUsed = 0;
        Preferences.SetText(ChapterKey, Json.Write(chapter));
        return chapter;
    }

    /// <summary>Begins to make the chapter with this level while the one before is still played.</summary>
    public void PrepareChapter(int level)
    {
        var id = GetChapterIdFromPlayerLevel(level);
        // Nothing to do if the level is in the current chapter, its chapter is already being made,
        // or it was made by hand.
        if (id == CurrentChapter.chapterId && CurrentChapter.Find(level) != null || making != null && madeFor == id || Data.GetPredefinedChapterDataFromLevel(level) != null)
            return;
        // The task holds its own generator in a local, so a later call that replaces the field
        // doesn't change which one it runs.
        var (made, first) = (generator = new(MorvaneGameEcon.Instance, MorvanePlayer.Instance), GetLevelIdFromChapterId(id));
        (madeFor, making) = (id, Task.Run(() => made.GenerateDynamicChapter(id, first)));
    }
}
