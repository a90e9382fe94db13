using System.Collections;

namespace Game;

/// <summary>
/// Shows the first two words of a level, one after the other: a hand traces the word until the player has swiped it. Each title lights it up in its own way.
/// </summary>
public abstract partial class CrosswordDemoWindow : TutorialDemoWindow
{
    const string StepKey = "t_step";
    const float PauseAfterWord = 1.1f;
    const int Words = 2;

    public SwipingHand handCursor = null!;
    public SceneObject SkipTutorialBtn = null!;

    AnswerRow? shown;

    /// <summary>The word being shown, from 1; beyond the last one the demonstration is over.</summary>
    protected int state { get; private set; }

    static TutorialManager? Manager => TutorialManager.Instance;

    protected override void OnStarted()
    {
        state = FirstStep();
        AnswerBoard.instance?.onWordFound += OnWordFound;
        Progress();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        AnswerBoard.instance?.onWordFound -= OnWordFound;
    }

    /// <summary>In a window of another size the letters stand elsewhere from the next frame on.</summary>
    protected override void OnResized() => After(0, () =>
    {
        if (shown != null)
            Point(shown);
    });

    /// <summary>The words already shown when the game was left in the middle of the demonstration.</summary>
    protected virtual int FirstStep() => Preferences.GetInt(StepKey);

    /// <summary>Lights up the row and the letters of its answer.</summary>
    /// <param name="places">Of these letters on the wheel, in the answer's order.</param>
    protected abstract void Highlight(AnswerRow row, IReadOnlyList<int> places);

    protected abstract void EndHighlight();

    protected virtual void End() => CloseWindow();

    public void CloseWindow() => Window.CloseWindow(Object);

    public void OnSkipTutorialClick()
    {
        EndHighlight();
        Manager?.SkipTutorial();
        CloseWindow();
    }

    void Progress()
    {
        state = GameController.instance is { IsLevelComplete: true } ? Words + 1 : state + 1;
        // A quick player is ahead of the demonstration.
        while (Due is { isShown: true })
            state++;
        SkipTutorialBtn.Active = state == 1 && Manager is { DisplaySkipTutorial: true };
        if (state > 1)
            NotificationCenter.DefaultCenter.PostNotification(this, WheelSwipe.Event_OnEnableAllLetters);
        if (Due is { } row)
        {
            Point(row);
            return;
        }
        KeepStep(0);
        End();
    }

    AnswerRow? Due => state <= Words ? AnswerBoard.instance?.getLines.ElementAtOrDefault(state - 1) : null;

    void Point(AnswerRow row)
    {
        var places = LetterWheel.instance!.PlacesOf(row.answer);
        shown = row;
        Highlight(row, places);
        handCursor.Trace([.. places.Select(place => WheelSwipe.instance!.letterPositions[place])]);
    }

    void OnWordFound()
    {
        shown = null;
        EndHighlight();
        handCursor.Leave();
        KeepStep(state);
        StopAllRoutines();
        StartRoutine(ProgressSoon());
    }

    IEnumerator ProgressSoon()
    {
        yield return Wait.Seconds(PauseAfterWord);
        Progress();
    }

    static void KeepStep(int step)
    {
        Preferences.SetInt(StepKey, step);
        PreferenceSaver.SavePlayerPrefs();
    }
}
