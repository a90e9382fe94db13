/*
 * Ties the level's record to the board, the level flow and the saved player. Starting and ending
 * do the base work first, so the board gets a level that is loaded and the player is saved after
 * the won level's keys are deleted.
 */
using Game;

namespace Ferrix;

/// <summary>One level after the other.</summary>
public sealed class FerrixChapterMode : FerrixGameMode
{
    protected override string StoredName => "ferrix.frxchaptermode";

    public override void StartLevel()
    {
        base.StartLevel();
        uiController?.Init(currentLeveldata!);
    }

    public override void EndLevel()
    {
        base.EndLevel();
        LevelFlow.Complete(FerrixBoardView.JoySeconds);
        App.Player.SaveState();
    }

    public override void NextLevel() => LevelFlow.GoOn();

    public override void RestartLevel()
    {
        base.RestartLevel();
        // The base has already saved the new try; StartLevel reads it back once the scene has
        // loaded.
        Load();
    }

    static void Load() => FerrixController.Instance?.LoadGame(FerrixController.Mode.ChapterMode);
}

/// <summary>A level apart. Nothing leads to it so far.</summary>
public sealed class FerrixDailyChallenge : FerrixGameMode
{
    protected override string StoredName => "ferrix.frxdailychallenge";
}
