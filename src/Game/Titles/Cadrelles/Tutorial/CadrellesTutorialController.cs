using Game;

namespace Cadrelles;

/// <summary>
/// Takes a new player by the hand: in the first two levels a hand swipes the next word until it is found, and only its balloons answer. Later each helper is shown
/// once, for free.
/// </summary>
public sealed class CadrellesTutorialController : Component
{
    const float FirstDelay = 1.2f, NextDelay = 0.9f, LessonDelay = 1.3f, Faded = 0.45f, FadeSeconds = 0.25f;

    readonly SwipingHand hand = new();
    CadrellesManager manager = null!;
    DelayedCall? next;

    public required CadrellesGrid Grid { get; init; }

    public static SceneObject View(CadrellesGrid grid)
    {
        var tutorial = new CadrellesTutorialController { Grid = grid };
        return new SceneObject("Tutorial") { tutorial, new Canvas { Order = Depth.Flights }, SwipingHand.View(tutorial.hand) }.Fill();
    }

    protected override void OnCreated()
    {
        manager = CadrellesManager.Instance!;
        manager.Hung += Begin;
        manager.Completed += () => next?.Cancel();
    }

    void Begin()
    {
        if (!CadrellesManager.IsTutorial)
        {
            After(LessonDelay, CheckTutorial);
            return;
        }
        Teach(FirstDelay);
        Grid.OnWordProcessed += () => Teach(NextDelay);
        Grid.Touched += isHeld =>
        {
            if (isHeld)
                hand.Leave();
            else
                Teach(NextDelay);
        };
    }

    /// <summary>The next word is open to the finger, the others fade.</summary>
    void Teach(float delay)
    {
        next?.Cancel();
        if (manager.gameState != GameState.Active || manager.Next is not { } word)
            return;
        foreach (var tile in Grid.Tiles)
        {
            tile.IsOpen = word.Contains(tile.Slot);
            tile.Object.FadeTo(tile.IsOpen ? 1 : Faded, FadeSeconds);
        }
        next = After(delay, () => hand.Trace([.. word.Select(slot => Grid.Tiles.First(tile => tile.Slot == slot).Object.ScreenPosition)]));
    }

    void CheckTutorial()
    {
        var (level, econ) = (App.Meta.PlayerLevel, CadrellesGameEcon.Instance);
        if (level == econ.hintTutorialLevel && manager.Level.hintsUsed == 0)
            Popups.Open(new CadrellesHintButtonDemoPopup(HelperLesson.Hint));
        else if (level == econ.shuffleTutorialLevel && manager.Level.shufflesUsed == 0)
            Popups.Open(new CadrellesHintButtonDemoPopup(HelperLesson.Shuffle));
    }
}
