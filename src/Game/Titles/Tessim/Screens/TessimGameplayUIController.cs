/*
 * Runs a challenge level by answering the events of GamePlay and the window manager. OnStarted
 * subscribes, then asks for the level, and OnLevelInitialized opens the intro popup or starts the
 * board's wave at once. With a popup, isIntroAnimQueued holds the wave back until OnWindowClosed
 * finds no popup left. OnShapesChecked shows or folds away the end button, whose click ends the
 * level as lost; OnGameOver then picks the celebration or the game over screen.
 */
using Game;
using static Game.Look;

namespace Tessim;

/// <summary>Leads a level: begins it, gives the lessons that are due, and ends it.</summary>
public sealed class TessimGameplayUIController : Singleton<TessimGameplayUIController>
{
    const float EndScaleSeconds = 0.2f, CheckWindowsAfter = 0.1f, ClearAfter = 0.85f;
    const int MiddleCell = 40;

    readonly PushButton buttonTapEnd = Push("NoMoreSpace", "", Tone.Danger, 800, 88);
    bool isIntroAnimQueued;

    public TessimPowerupShapeButton ButtonPowerupBomb { get; } = TessimPowerupShapeButton.View(new(PowerUpType.Bomb), "Bomb");
    public TessimPowerupShapeButton ButtonPowerupFill { get; } = TessimPowerupShapeButton.View(new(PowerUpType.Fill), "Rainbow");
    public TessimPowerupShapeButton ButtonPowerupTrash { get; } = TessimPowerupShapeButton.View(new TessimTrashShapeButton(), "Trash");

    /// <summary>Below the tray.</summary>
    public SceneObject Helpers { get; }

    /// <summary>Shown when no piece fits.</summary>
    public SceneObject EndButton => buttonTapEnd.Object;

    static GamePlay Play => GamePlay.Instance!;
    static Level Level => Play.CurrentLevel!;

    public TessimGameplayUIController()
    {
        ButtonPowerupTrash.Object.Add(new TrashPlace(ButtonPowerupTrash.Icon));
        Helpers = new SceneObject("Helpers") { ButtonPowerupTrash, ButtonPowerupBomb, ButtonPowerupFill };
        buttonTapEnd.Clicked = () => Play.GameOver(false);
        EndButton.Active = false;
    }

    protected override void OnStarted()
    {
        Play.OnLevelDataInitialized += OnLevelInitialized;
        Play.OnGameOver += OnGameOver;
        Play.OnShapesChecked += OnShapesChecked;
        Play.OnPowerupUsed += _ => UpdateTapToEndButtonText();
        WindowManager.Instance!.onWindowClosed += OnWindowClosed;
        // Init waits for the end of the frame, by which time the powerup buttons can have
        // subscribed in their own OnStarted; a level announced earlier would pass them by.
        this.DelayedCallEndOfFrame(() => Play.Init(GameMode.Challenge));
    }

    protected override void OnDestroyed() => WindowManager.Instance?.onWindowClosed -= OnWindowClosed;

    /// <summary>
    /// The popup opens from level 2 on, after no failure or with no lives left: level 5 with one
    /// failure and 3 lives goes straight to the wave, with 0 lives it gets the popup.
    /// </summary>
    void OnLevelInitialized(Level level)
    {
        EndButton.Active = false;
        LevelFlow.Begin(new() { playerLevel = level.levelId, levelName = $"{level.levelId}" });
        // Who tries once more knows what to do.
        if (level.levelId > 1 && (GamePlay.currentLevelFailCount == 0 || MorvanePlayer.Instance.livesBalance == 0))
        {
            isIntroAnimQueued = true;
            Popups.Open(new TessimLevelIntroPopup());
        }
        else
            GameBoardGenerator.Instance!.waves.Run(MiddleCell);
        LevelManager.Instance.PrepareChapter(level.levelId + 1);
        // OnGameOver set this to true, so it is lifted before this level's lesson is looked for.
        Lessons.AreSuppressed = false;
        Lessons.CheckShowTutorial(level);
    }

    void OnWindowClosed()
    {
        if (isIntroAnimQueued && !Popups.AreShown)
        {
            isIntroAnimQueued = false;
            GameBoardGenerator.Instance!.waves.Run(MiddleCell);
        }
        After(CheckWindowsAfter, () => Lessons.CheckShowTutorial(Level));
    }

    void OnShapesChecked(bool canFit)
    {
        // A button still folding away is Active until its tween ends. Without finishing that
        // first, a new call with canFit false would take it for shown and return, and the tween
        // would then hide it.
        EndButton.CompleteTweens();
        if (Lessons.CheckShowTutorialOnInputResolved(Level, this) || EndButton.Active == !canFit)
            return;
        UpdateTapToEndButtonText();
        EndButton.Active = true;
        EndButton.Scale = new(1, canFit ? 1 : 0);
        var change = EndButton.ScaleTo(new Vector2(1, canFit ? 0 : 1), EndScaleSeconds).Ease(Ease.InOutSine);
        if (canFit)
            change.Then(() => EndButton.Active = false);
        else
            TrashPlace.Instance?.Shake();
    }

    void UpdateTapToEndButtonText() => LabelOf(EndButton).Text = MorvanePlayer.Instance.IsFreePowerupAvailable(PowerUpType.Trash)
        ? "NO MORE SPACE (USE TRASH CAN)" : "NO MORE SPACE (TAP HERE TO END)";

    void OnGameOver(bool success)
    {
        Lessons.AreSuppressed = true;
        if (success)
            StarJoy.Play(GameBoardGenerator.Instance!, TessimLevelClearPopup.GildedBefore(Level.levelId));
        else
            Popups.Open(new TessimGameOverScreen());
    }
}
