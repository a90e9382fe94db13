/*
 * Reads chapter, progress and chapter completion from the player's level each time they are asked
 * for, so the level is the only state that moves. Complete raises that level by one, and the other
 * members then answer for the new level. ZenMode stands beside this as a play mode with no levels
 * to count: its Complete does nothing, and GoOn loads its scene again.
 */
using Game;

namespace Tessim;

/// <summary>Chapters made by hand, then chapters that the game makes.</summary>
sealed class TessimProgression : PlayMode
{
    static int Level => App.Meta.PlayerLevel;

    public override int Chapter => LevelManager.GetChapterIdFromPlayerLevel(Level);

    public override (int Done, int All) ChapterProgress
    {
        get
        {
            // The next chapter's first level gives the length. If a chapter begins at level 11 and
            // the next one at 21, level 14 gives (3, 10).
            var (first, next) = (LevelManager.GetLevelIdFromChapterId(Chapter), LevelManager.GetLevelIdFromChapterId(Chapter + 1));
            return (Level - first, next - first);
        }
    }

    /// <summary>
    /// Holds on the first level of a chapter, so it must be read after Complete has moved the level
    /// on. Level 1 is left out because nothing has been completed there yet.
    /// </summary>
    public override bool IsChapterComplete => Level > 1 && ChapterProgress.Done == 0;
    public override string ChapterRewardSource => "Chapter Complete";

    public override Popup ClearPopup() => new TessimLevelClearPopup();

    public override void Complete()
    {
        MorvanePlayer.Instance.consecutiveGameFails = 0;
        // Raised before the call, so the level now reached is tracked, not the one just finished.
        ChapterProgression.TrackReached(++App.Meta.PlayerLevel);
        GameProgressManager.ClearProgress(GameMode.Challenge);
    }

    public override void Describe(Dictionary<string, object> tracked, bool isComplete)
    {
        base.Describe(tracked, isComplete);
        if (!isComplete)
            return;
        var player = MorvanePlayer.Instance;
        tracked["Free Powerup Used"] = player.levelPowerupFreeUsed > 0 ? "True" : "False";
        tracked["Mode"] = MorvaneGameEcon.Instance.IsEasyMode() ? "Easy" : "Default";
        tracked["Powerup Trash Used"] = player.GetPowerupAmountUsedThisLevel(PowerUpType.Trash);
        tracked["Powerup Bomb Used"] = player.GetPowerupAmountUsedThisLevel(PowerUpType.Bomb);
        tracked["Powerup Rainbow Used"] = player.GetPowerupAmountUsedThisLevel(PowerUpType.Fill);
        // A mode without an entry is reported with the default value.
        tracked["Rotations Used"] = player.currentRotationsUsed.GetValueOrDefault(GameMode.Challenge);
        tracked["Rotation Prompt"] = player.rotationPrompted.GetValueOrDefault(GameMode.Challenge);
    }
}

/// <summary>One game without goals and without end.</summary>
sealed class ZenMode : PlayMode
{
    public override bool IsApart => true;
    public override string LevelName => Localization.Localize("zen_upper", "ZEN");
    public override string TrackedName => "Zen";
    public override void Complete() { }
    public override void GoOn() => App.Meta.LoadScene(SceneType.GameMode02, immediate: false);
}
