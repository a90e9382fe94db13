using System.Collections;
using static Game.Look;

namespace Game;

/// <summary>
/// Shows the first two words of a level, one after the other: a hand traces the word until the player has swiped it. Each title lights it up in its own way.
/// </summary>
public abstract class CrosswordDemoWindow : TutorialDemoWindow
{
    const string StepKey = "t_step";
    const float PauseAfterWord = 1.1f;
    const int Words = 2;

    public SwipingHand handCursor = new();
    public SceneObject SkipTutorialBtn = null!;

    AnswerRow? shown;

    /// <summary>The word being shown, from 1; beyond the last one the demonstration is over.</summary>
    protected int state { get; private set; }

    static TutorialManager? Manager => TutorialManager.Instance;

    /// <summary>Around a letter of the wheel, on the screen.</summary>
    protected static float LetterWidth => 220.5f * LetterWheel.instance!.centerPoint.ScreenScale;

    /// <summary>What the title lights the words up with: below the hand and the way out, which stand above the darkness.</summary>
    protected abstract SceneObject Lights();

    protected override SceneObject View()
    {
        SkipTutorialBtn = Push("SkipTutorial", Localization.Localize("skip_tutorial_upper", "SKIP TUTORIAL"), Tone.Dim, OnSkipTutorialClick, 360, 84).Object;
        SkipTutorialBtn.Arrange(isWide => _ = isWide ? SkipTutorialBtn.At(Stage.Margin / 4, -TopLine, Anchors.At(0.25f, 1)) : SkipTutorialBtn.At(0, -LevelScene.TopBarHeight - 70, Anchors.Top));
        var front = Stage.View("Front", SkipTutorialBtn, SwipingHand.View(handCursor));
        front.Add(new Canvas { Order = Depth.Spotlight + 1 });
        return new SceneObject("demonstration")
        {
            // A dimmed way out doesn't answer.
            Stage.View("Dark", new SceneObject("bar") { Anchors = Anchors.StretchTop, Pivot = new(0.5f, 1), Height = LevelScene.TopBarHeight, Content = { new TouchArea() } }),
            Lights(),
            front,
        }.Fill();
    }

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
        if (shown != null)
            EndHighlight();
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

    protected virtual void End() => Close();

    public void OnSkipTutorialClick()
    {
        EndHighlight();
        Manager?.SkipTutorial();
        Close();
    }

    void Progress()
    {
        state = LevelFlow.IsOver ? Words + 1 : state + 1;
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
        if (AnswerBoard.instance!.getLines.Take(Words).All(row => row.isShown))
            Progress();
        else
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
