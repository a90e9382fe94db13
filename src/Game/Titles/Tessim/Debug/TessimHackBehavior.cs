using System.Text;
using Game;

namespace Tessim;

public sealed class TessimHackBehavior : HackBehavior
{
    public override Tweakpage GetGameSpecificTweakpages() => Tweakpages_Morvane.Instance;

    public override void Hack_CompleteLevelBehavior()
    {
        Popups.CloseAll();
        GamePlay.Instance!.HackGameOver(true);
        DebugPanel.Hide();
    }

    public override void Hack_CompleteChapterBehavior()
    {
        if (GamePlay.Instance!.CurrentGameMode != GameMode.Challenge)
            return;
        App.Meta.PlayerLevel = LevelManager.Instance.CurrentChapter.LastLevel.levelId;
        Hack_CompleteLevelBehavior();
    }

    public override void Hack_RestartLevel() => GamePlay.Instance!.Restart();

    public override void AppendGameLevelInfo(ref StringBuilder info)
    {
        var (player, econ, chapter) = (MorvanePlayer.Instance, MorvaneGameEcon.Instance, LevelManager.Instance.CurrentChapter);
        info.Append($"Level {player.level} of chapter {chapter.chapterId}\nEasy mode: {econ.IsEasyMode()}, lost tries: {GamePlay.currentLevelFailCount}\n");
        if (chapter.Find(player.level) is { } level)
            info.Append($"Colours left out: {level.colorsToRemove}\nLayout {level.layoutId}, jellies {level.dotLayoutId}, stones {level.stoneLayoutId}\n");
        info.Append($"\nGoals drawn from: {string.Join(' ', player.computedGoalQuantity)}\n");
        foreach (var (goal, amounts) in econ.goalRequirements)
            info.Append($"{goal}: {string.Join(' ', amounts)} + {player.goalRequirementIncrement.GetValueOrDefault(goal)}\n");
        info.Append($"Levels with jellies: {econ.jellyLevelsPerChapter} + {econ.jellyLevelIncrement} · {player.levelGenJellyLevelsIncrementCount}\n");
        info.Append($"Levels with stones: {econ.stoneLevelsPerChapter} + {econ.stoneLevelIncrement} · {player.levelGenStoneLevelsIncrementCount}\n");
    }
}
