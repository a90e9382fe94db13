/*
 * Connects a chapter's general debug commands to this game and writes the report on the current
 * level. The commands act through GamePlay.Instance and need a board; the report takes its values
 * from the player, the economy and the chapter, and does without one.
 */
using System.Text;
using Game;

namespace Tessim;

public sealed class TessimHackBehavior : ChapterHackBehavior
{
    public override Tweakpage GetGameSpecificTweakpages() => Tweakpages_Morvane.Instance;

    protected override void Win() => GamePlay.Instance!.HackGameOver(true);

    public override void Hack_CompleteChapterBehavior()
    {
        // In Zen mode the command does nothing.
        if (GamePlay.Instance!.CurrentGameMode == GameMode.Challenge)
            base.Hack_CompleteChapterBehavior();
    }

    public override void Hack_RestartLevel() => GamePlay.Instance!.Restart();

    public override void AppendGameLevelInfo(ref StringBuilder info)
    {
        var (player, econ, chapter) = (MorvanePlayer.Instance, MorvaneGameEcon.Instance, LevelManager.Instance.CurrentChapter);
        info.Append($"Level {player.level} of chapter {chapter.chapterId}\nEasy mode: {econ.IsEasyMode()}, lost tries: {GamePlay.currentLevelFailCount}\n");
        if (chapter.Find(player.level) is { } level)
            info.Append($"Colours left out: {level.colorsToRemove}\nLayout {level.layoutId}, jellies {level.dotLayoutId}, stones {level.stoneLayoutId}\n");
        // A level draws one entry by chance, so a number listed twice is twice as likely.
        info.Append($"\nGoals drawn from: {string.Join(' ', player.computedGoalQuantity)}\n");
        // The amounts stand in order of the number of goals in a level, and the player's increment
        // is added to whichever applies.
        foreach (var (goal, amounts) in econ.goalRequirements)
            info.Append($"{goal}: {string.Join(' ', amounts)} + {player.goalRequirementIncrement.GetValueOrDefault(goal)}\n");
        info.Append($"Levels with jellies: {econ.jellyLevelsPerChapter} + {econ.jellyLevelIncrement} · {player.levelGenJellyLevelsIncrementCount}\n");
        info.Append($"Levels with stones: {econ.stoneLevelsPerChapter} + {econ.stoneLevelIncrement} · {player.levelGenStoneLevelsIncrementCount}\n");
    }
}
