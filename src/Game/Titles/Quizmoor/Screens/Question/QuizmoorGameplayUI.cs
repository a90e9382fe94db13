/*
 * Runs a question from its first showing to the verdict, together with the controller, which owns
 * the quiz. StartGameplay sets up board and answers and starts Reveal, which brings them in and
 * then calls StartQuiz on the controller. From then on OnFrame follows the clock of the current
 * state and reports when time is up. ShowAnswer ends the round, and Clear empties the stage. The
 * state is looked up afresh through the controller, so it may be null between quizzes.
 */
using System.Collections;
using Game;
using static Game.Look;

namespace Quizmoor;

/// <summary>The question on its board, the four answers, and the clock: thirty bulbs round the board are its thirty seconds.</summary>
public sealed partial class QuizmoorGameplayUI : SceneInstance<QuizmoorGameplayUI>
{
    const float ReadingSeconds = 2, RiseSeconds = 0.35f, RiseGap = 0.25f, HurriedSeconds = 0.1f, Rise = 70, FlyoutSeconds = 3;
    const int LastSeconds = 5;

    /// <summary>
    /// Kept so that a new question, an answer or Clear can stop a reveal that is still under way.
    /// </summary>
    Routine? reveal;
    int secondsShown;
    /// <summary>
    /// The state whose clock the store has stopped; null when there is none to start again.
    /// </summary>
    QuizmoorGameplayState? inStore;

    public Drumming Drumming { get; } = new();

    static QuizmoorGameController Controller => QuizmoorGameController.instance!;

    QuizmoorGameplayState? State => Controller.currentGame?.currentGameplayState;

    /// <summary>The stage is empty.</summary>
    public void Clear()
    {
        StopRoutine(reveal);
        Object.Active = lower.Active = false;
    }

    public void StartGameplay(QuizmoorQuizProgress quiz)
    {
        Object.Active = lower.Active = true;
        var shown = quiz.currentGameplayState.question;
        ShowQuestion(shown, SubCategory.Named(quiz.quizCategory)?.Name ?? Localization.Localize("question_of_the_day", "Question of the Day"));
        // A copy is shuffled, so the quiz keeps its own order. There must be at least as many
        // active answers as there are keys.
        string[] all = [.. quiz.currentGameplayState.activeButtons];
        Random.Shared.Shuffle(all);
        for (var i = 0; i < answers.Length; i++)
            answers[i].SetupButton(all[i]);
        result.Hide();
        gain.Active = false;
        bulbs.Runs = false;
        powerups.ForEach(powerup => powerup.Hide());
        ShowSeconds(quiz.currentGameplayState.SecondsLeft);
        StopRoutine(reveal);
        reveal = StartRoutine(Reveal());
    }

    IEnumerator Reveal()
    {
        board.Get<OpacityGroup>()!.Alpha = 0;
        // Such as news that waited for the last popup to close.
        yield return Wait.For(() => !Popups.AreShown);
        // The text comes only once for each key, so most questions go straight on to the board.
        if (Welcome() is { } text)
        {
            Popups.Open(new QuizmoorFlyout { Text = text, Seconds = FlyoutSeconds });
            yield return Wait.For(() => !Popups.IsOpen<QuizmoorFlyout>());
        }
        board.Get<OpacityGroup>()!.FadeTo(1, 0.15f);
        board.Scale = new(0.94f);
        board.ScaleTo(1, RiseSeconds).Ease(Ease.OutBack);
        yield return Pause(ReadingSeconds);
        for (var i = 0; i < answers.Length; i++)
        {
            answers[i].Appear(Rise, RiseSeconds);
            // There is no pause after the last answer. With 2 seconds for reading and three gaps
            // of 0.25, the quiz starts 2.75 seconds after the board begins to show.
            if (i < answers.Length - 1)
                yield return Pause(RiseGap);
        }
        // Only now, so that reading and the arrival of the answers cost no time. The helps are
        // updated after it, as they were hidden until the quiz had begun.
        Controller.StartQuiz();
        powerups.ForEach(powerup => powerup.UpdateButton());
    }

    static Wait Pause(float seconds) => Wait.Seconds(QuizmoorGameController.QAHACK_HURRY ? HurriedSeconds : seconds);

    /// <summary>Once, where the quiz begins and where it becomes harder.</summary>
    static string? Welcome()
    {
        const int harderFrom = 11;
        var (key, text) = App.Meta.PlayerLevel switch
        {
            1 => ("QZTTutorial1", Localization.Localize("quiz_welcome", "Welcome to Orlinde! The game starts off easy and then gets harder. Are you ready for the challenge?")),
            harderFrom => ("QZTTutorial2", Localization.Localize("quiz_harder", "Great Progress! The levels will start getting harder. Good Luck!")),
            _ => ("", ""),
        };
        if (key == "" || SecretPreferences.GetBool(key))
            return null;
        // Marked and saved before the text is shown, so it won't come again even if the game ends
        // meanwhile.
        SecretPreferences.SetBool(key, true);
        SecretPreferences.Save();
        return text;
    }

    protected override void OnFrame()
    {
        // Both watchers run before the check for timing: taps must be followed during the reveal
        // too, and a clock that the store has stopped must be started again.
        Drumming.Watch();
        WatchStore();
        if (State is not { IsTiming: true } state)
            return;
        var left = state.SecondsLeft;
        ShowSeconds(left);
        // Time that has run out goes the way of an answer, with an empty text in place of a chosen
        // one.
        if (left <= 0)
            Controller.OnAnswerClicked("");
    }

    /// <summary>The clock stands still there, and only there.</summary>
    void WatchStore()
    {
        if (FeatureScreens.Current is GameStoreUI)
        {
            // The state itself is remembered, so that the clock started later is the one that was
            // stopped. A clock that wasn't running on entry is left alone.
            if (State is { IsTiming: true } running)
                (inStore = running).StopClock();
        }
        else if (inStore is { } stopped)
        {
            inStore = null;
            stopped.StartClock();
        }
    }

    void ShowSeconds(float left)
    {
        // Rounded up, so 4.2 seconds show as 5, and 0 appears only when the time is really over.
        var whole = (int)MathF.Ceiling(left);
        if (whole == secondsShown)
            return;
        // Sound, reminders and beat belong to a second that has passed. Setting the clock for a
        // new question isn't timed yet and stays silent.
        if (State is { IsTiming: true } && whole < secondsShown)
        {
            AudioController.Sounds?.PlayGameSpecificSound("QuizmoorBulbOut", 0);
            powerups.ForEach(powerup => powerup.Remind(whole));
            if (whole <= LastSeconds)
                Beat(clock.Object);
        }
        secondsShown = whole;
        clock.Text = $"{whole}";
        bulbs.Lit = whole;
    }

    /// <summary>The 50/50 has taken two away.</summary>
    public void UpdateAnswers()
    {
        // The state has already dropped the answers by now; a key whose text is no longer among
        // the active ones vanishes.
        foreach (var answer in answers)
            if (!State!.activeButtons.Contains(answer.Text))
                answer.Vanish();
    }

    /// <summary>Of an answer, as scripts know it.</summary>
    public string NameOf(bool isRight) => answers.First(answer => answer.Text == State!.question.answer == isRight && State.activeButtons.Contains(answer.Text)).ScriptName;

    public void ShowAnswer(QuizmoorQuizProgress quiz)
    {
        // A reveal that went on after the answer would start the quiz again and bring back the
        // helps.
        StopRoutine(reveal);
        var state = quiz.currentGameplayState;
        foreach (var answer in answers)
            answer.SetAnswerSelectedState(state.question.answer, state.selectedAnswer!);
        powerups.ForEach(powerup => powerup.Hide());
        ShowResult(quiz);
    }
}
