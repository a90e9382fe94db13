/*
 * Offers test commands for the small game that is running, mostly by handing them on to
 * MinigameManager, the clock or the game's own manager. Nothing is stored here: values are read
 * from those objects each time. Commands that go through Manager refuse with an exception when no
 * game is there, while the readings fall back to a plain value, so that they can be shown at any
 * time.
 */
using Game;
using QMB.Minigames.ArrowWheel;
using QMB.Minigames.Whack;
using QMB.Minigames.WordQuiz;

namespace QMB.Minigames;

/// <summary>Moves the player up and down the ladder of the small game that is played.</summary>
public sealed class Tweakpages_Minigames : BrightmoorTweakpagesParent<Tweakpages_Minigames>
{
    static MinigameManager Manager => MinigameManager.Instance ?? throw NotNow("no small game is played");

    /// <summary>Begins one by its number in the catalogue.</summary>
    [Option("Play", Group = "Start")]
    public int Played { get => Bootstrapper.Instance?.CurrentMinigame ?? 0; set => Bootstrapper.Instance?.HandlePlayMinigame(value); }

    [Option("Complete Level", Group = "Progress Hacks")]
    public void WinRound()
    {
        Manager.HandleLevelComplete();
        // The slider is told by hand after the level is counted, if there is one on screen.
        MinigamesCheckpointSlider.Instance?.UpdateUI();
    }

    [Option("Fail Level")] public void FailRound() => Manager.HandleLevelFailed();
    [Option("Restart Level")] public void RestartRound() => Manager.HandleGameRestart();

    /// <summary>
    /// TimerSpeed is static and belongs to no single game, so these three need no running manager.
    /// </summary>
    [Option("Slow Down Timer", Group = "Timer")] public void PauseHack() => MinigameClock.TimerSpeed = 0.1f;
    [Option("Freeze Timer")] public void StopTimerHack() => MinigameClock.TimerSpeed = 0;
    [Option("Resume Timer")] public void ResumeTimerHack() => MinigameClock.TimerSpeed = 1;

    [Option("current:", Group = "Checkpoint")] public int CheckPoint => MinigameManager.Instance?.GetCurrentPlayerLevel ?? 0;
    [Option("+1")] public void NextCheckpoint() => Manager.QAHACK_IncrementCheckpoint();
    [Option("-1")] public void LastCheckpoint() => Manager.QAHACK_DecrementCheckpoint();

    [Option("current:", Group = "Rank")] public string MinigameRank => MinigameManager.Instance?.GetCurrentRank.rankName ?? "0";
    [Option("+1")] public void NextRank() => Manager.QAHACK_IncrementRank();
    [Option("-1")] public void LastRank() => Manager.QAHACK_DecrementRank();

    [Option(Group = "Continues")]
    public bool FreeContinues
    {
        get => MinigameManager.Instance?.QAHACK_FreeContinues ?? false;
        // Setting needs a running game and throws without one, though reading just gives false.
        set => Manager.QAHACK_FreeContinues = value;
    }

    /// <summary>
    /// These three do nothing unless Whack is the game that is running.
    /// </summary>
    [Option("Pause 15 Seconds", Group = "Whack Hacks")] public void PauseWhack() => WhackGameManager.Instance?.PauseHack();
    [Option("Stop Timer")] public void StopWhack() => WhackGameManager.Instance?.StopTimerHack();
    [Option("Resume Timer")] public void ResumeWhack() => WhackGameManager.Instance?.ResumeTimerHack();

    /// <summary>
    /// Says so when the game isn't running; the quiz below shows an empty text instead.
    /// </summary>
    [Option("Current Level Info", Group = "Word Arrows Hacks")]
    public void ShowArrows() => ShowText("Current Level Info", static () => ArrowWheelGameManager.Instance?.CurrentLevelInfo() ?? "Word Arrows not running.");

    [Option("Show Current Level Pool", Group = "Word Quiz Hacks")]
    public void ShowQuizPool() => ShowText("Current Level Pool", static () => WordQuizManager.Instance?.ReturnWordPool() ?? "");
}
