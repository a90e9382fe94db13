/*
 * Debug options that read or change the live player, tray and board. Actions that need a tray or a
 * board throw NotNow without one, while reading a piece falls back to NULL_SHAPE_ID, so the values
 * can be read outside a level too.
 */
using Game;
using static Tessim.TutorialId;

namespace Tessim;

public sealed class Tweakpages_Morvane : TitlePage
{
    public static Tweakpages_Morvane Instance { get; } = new();

    static MorvanePlayer Player => MorvanePlayer.Instance;
    static BlockShapeSpawner Tray => BlockShapeSpawner.Instance ?? throw NotNow("there is no tray here");

    [Option(Group = "Game")]
    public void FailLevel()
    {
        // Has to come first, as the next line takes a board for granted.
        RequireLevel();
        GamePlay.Instance!.HackGameOver(false);
        DebugPanel.Hide();
    }

    /// <summary>
    /// In Challenge mode the player's level goes up before the restart; in Zen mode the game just
    /// starts afresh.
    /// </summary>
    public void QuicklyGoNextLevel() => (GamePlay.Instance ?? throw NotNow("there is no board here")).HackQuickGoNextLevel();

    /// <summary>Always on in the first levels.</summary>
    public bool EasyMode
    {
        get => MorvaneGameEcon.Instance.IsEasyMode();
        // There is no switch of its own: on overwrites the count of lost games with the threshold,
        // and off sets it to 0.
        set => Player.consecutiveGameFails = value ? MorvaneGameEcon.Instance.failedAttemptsBeforeEasyMode : 0;
    }

    /// <summary>
    /// A time of zero or less also reads MAX, so no negative time appears.
    /// </summary>
    public string LifeTimer => Player.IsLivesMaxed() || Player.NextLifeIn <= TimeSpan.Zero ? "MAX" : Player.NextLifeIn.ToString(formatted: true);

    /// <summary>
    /// Values out of range are pulled in: -3 becomes 0.
    /// </summary>
    public int Lives { get => Player.livesBalance; set => Player.livesBalance = Math.Clamp(value, 0, MorvaneGameEcon.Instance.maxPlayerLives); }

    public void RefreshAllShapes() => Tray.RegenerateNewShapes();

    /// <summary>The number of its shape.</summary>
    [Option(Group = "Pieces")]
    public int FirstPiece { get => ShapeAt(0); set => Tray.Deal(0, value); }

    public int SecondPiece { get => ShapeAt(1); set => Tray.Deal(1, value); }
    public int ThirdPiece { get => ShapeAt(2); set => Tray.Deal(2, value); }

    [Option(Group = "Tutorial")]
    public void ResetGoalsTutorial() => Forget(GOAL_COLUMNS, GOAL_ROWS, GOAL_REMOVEBLOCK);

    public void ResetGridBlocksTutorial() => Forget(BLOCKS_DOT, BLOCKS_STONE, BLOCKS_STONE_CRACKED);
    public void ResetPowerupsTutorial() => Forget(POWERUP_BOMB, POWERUP_FILL, POWERUP_TRASH);
    public void ResetGameplayTutorial() => Forget(PLAY_LEVEL_1, PLAY_LEVEL_2, PLAY_LEVEL_3, HOWTOPLAY_POPUP, SHAPE_ROTATE);

    static int ShapeAt(int slot) => BlockShapeSpawner.Instance?.Slots[slot].Shape.OrNone()?.ShapeId ?? ShapeInfo.NULL_SHAPE_ID;

    /// <summary>
    /// Takes back only the completed mark of each lesson.
    /// </summary>
    static void Forget(params TutorialId[] lessons)
    {
        foreach (var lesson in lessons)
            Player.SetTutorialStatus(lesson, completed: false);
    }
}
