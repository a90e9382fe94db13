/*
 * Runs one lesson from start to end. View announces the step in TutorialSteps.Current, OnStarted
 * listens to GamePlay, and at the end of the frame DisplayTutorialStep dims the screen and points
 * at a piece or button. The player's turn or use of a helper then arrives as an event and leads to
 * Complete, which stores the lesson as done and closes the window. OnDisabled takes back the locks
 * and the listeners, however the window ends.
 */
using Game;
using SkiaSharp;

namespace Tessim;

/// <summary>Gives one lesson over the running game: lights up what it is about, says what to do, and waits until it is done.</summary>
public sealed class TessimTutorialDemoWindow(TutorialId step, ShapeInfo? target = null) : TutorialDemoWindow
{
    const float Dark = 0.7f;

    readonly SceneObject area = new SceneObject("Area").Fill();
    TutorialTooltip? bubble;
    bool stepCompletedByPlayer;

    static GamePlay Play => GamePlay.Instance!;

    protected override SceneObject View()
    {
        // From here on TutorialSteps.IsFree holds for the helper being taught, which must be so
        // before ShowPowerup refreshes its price.
        TutorialSteps.Current = step;
        return area;
    }

    protected override void OnStarted()
    {
        Play.OnShapeRotated += OnShapeRotated;
        Play.OnPowerupUsed += OnPowerupUsed;
        Play.OnPowerupMode += OnPowerupMode;
        this.DelayedCallEndOfFrame(DisplayTutorialStep);
    }

    /// <summary>Also when the scene goes in the middle of it: nothing stays switched off, and nothing free.</summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        TutorialSteps.Current = TutorialId.NONE;
        // The locks are released whatever the step was. A new lock in DisplayTutorialStep needs
        // its release here too.
        target.OrNone()?.Draggable = true;
        TrashPlace.Instance?.IsOpen = true;
        // Play would insist on an instance, but there may be none left when the scene goes.
        if (GamePlay.Instance is not { } play)
            return;
        play.GridCellsInteractable = true;
        play.OnShapeRotated -= OnShapeRotated;
        play.OnPowerupUsed -= OnPowerupUsed;
        play.OnPowerupMode -= OnPowerupMode;
    }

    /// <summary>
    /// Can run several times for one lesson, since OnPowerupMode calls it again after a helper was
    /// put back. Each case has to bear that.
    /// </summary>
    void DisplayTutorialStep()
    {
        var screen = TessimGameplayUIController.Instance!;
        switch (step)
        {
            case TutorialId.POWERUP_BOMB:
                ShowPowerup(screen.ButtonPowerupBomb, "powerup_bomb_description", "Drag the BOMB block to explode all spaces around it. Try it FREE now!");
                break;
            case TutorialId.POWERUP_FILL:
                ShowPowerup(screen.ButtonPowerupFill, "powerup_fill_description", "Drag the 1x1 Rainbow block to fill those pesky holes. Try it FREE now!");
                break;
            // Must stand before the plain trash case. It closes without Complete, so the lesson
            // isn't marked as done and can come again.
            case TutorialId.POWERUP_TRASH when !target.Exists():
                // It was thrown away meanwhile.
                Close();
                break;
            case TutorialId.POWERUP_TRASH:
                Play.GridCellsInteractable = false;
                ShowPowerup(screen.ButtonPowerupTrash, "powerup_shuffle_description", "Drag a piece to trash to throw it away. First time FREE every level!");
                break;
            case TutorialId.SHAPE_ROTATE when target.Exists():
                // With the cells off, the trash closed and the piece held in its slot, turning it
                // is what remains to do.
                Play.GridCellsInteractable = false;
                TrashPlace.Instance?.IsOpen = false;
                target.Draggable = false;
                var slot = target.Home;
                Dimmer.Show(SKColors.Black.Fade(Dark), slot);
                Say(slot, "rotate_shape_description", "Tap to rotate. Try it now!");
                break;
            // Marked as done once the rules open, not when they have been read to the end.
            case TutorialId.HOWTOPLAY_POPUP:
                Popups.Open(new TessimHowToPlayPopup());
                Complete();
                break;
            default:
                // The lessons about goals and special blocks have no bubble here: the goal's own
                // icon explains them. Complete comes first, so that this window and its dimming
                // are on their way out. Without a matching icon the lesson still counts as done.
                var goal = GoalDisplayUI.Instance?.GoalDisplayIconList.FirstOrDefault(icon => Lessons.StepOf(icon.Goal.goalType) == step);
                Complete();
                goal?.Explain();
                break;
        }
    }

    void ShowPowerup(TessimPowerupShapeButton button, string key, string text)
    {
        button.RefreshPriceLabel();
        if (target.Exists())
            Dimmer.Show(SKColors.Black.Fade(Dark), button.Object, target.Home);
        else
            Dimmer.Show(SKColors.Black.Fade(Dark), button.Object);
        // The words point at the piece if the lesson has one, as with the trash, and otherwise at
        // the button.
        Say(target.OrNone()?.Object ?? button.Object, key, text);
    }

    void Say(SceneObject about, string key, string text)
    {
        bubble?.Object.Destroy();
        bubble = TutorialTooltip.View(area, Localization.Localize(key, text));
        area.Add(new SceneObject("Front") { new Canvas { Order = Depth.Spotlight + 1 }, bubble }.Fill());
        // The layout is brought up to date at once, so that PointAt works with the size of the new
        // text.
        Layouts.RebuildNow(bubble.Object);
        bubble.PointAt(about);
    }

    void Complete()
    {
        // Set first, because OnPowerupMode(false) would otherwise show the finished lesson again.
        stepCompletedByPlayer = true;
        // Stored before Close: closing a window makes Lessons check again, and an unmarked step
        // would be due once more.
        MorvanePlayer.Instance.SetTutorialStatus(step, true);
        App.Player.SaveState();
        Dimmer.Hide();
        Close();
    }

    void OnShapeRotated(ShapeInfo shape)
    {
        if (step == TutorialId.SHAPE_ROTATE)
            Complete();
    }

    void OnPowerupUsed(PowerUpType type)
    {
        if (step is TutorialId.POWERUP_BOMB or TutorialId.POWERUP_FILL or TutorialId.POWERUP_TRASH)
            Complete();
    }

    /// <summary>The words make room while the helper is under the finger, and come back if it did nothing.</summary>
    void OnPowerupMode(bool isOn)
    {
        if (isOn)
            bubble?.Object.Active = false;
        else if (!stepCompletedByPlayer)
            DisplayTutorialStep();
    }
}
