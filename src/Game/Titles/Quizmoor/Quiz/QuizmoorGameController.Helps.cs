using Game;

namespace Quizmoor;

/// <summary>What helps the player through a quiz.</summary>
public sealed partial class QuizmoorGameController
{
    const int WrongAnswersRemoved = 2;

    /// <summary>The last answer doesn't count: another question takes its place.</summary>
    public void OnExtraLifeClicked()
    {
        KeepResult(null);
        Kept.UseFreeLife(DateTimeCheat.ServerNow);
        QuizmoorDataParser.Instance.PlanReminders();
        currentGame!.previousQuestions[^1].extraLifeUsed = true;
    }

    /// <summary>A free one if there is one, else for gems. False with too few of them.</summary>
    public bool PurchaseExtraLife()
    {
        if (!Kept.freeLifeAvailable)
        {
            if (!Currency.Gems.TryCharge(QuizmoorEcon.Current.extraLifeCost, SourceOr("Extra Life")))
                return false;
            currentGame!.previousQuestions[^1].extraLifePurchased = true;
        }
        OnExtraLifeClicked();
        return true;
    }

    public void RemoveTwo()
    {
        var state = currentGame!.currentGameplayState;
        foreach (var wrong in state.question.incorrectAnswers.OrderBy(_ => Random.Shared.Next()).Take(WrongAnswersRemoved))
            state.activeButtons.Remove(wrong);
        state.hintsUsed++;
        state.AddSecond();
        App.Player.Properties.LifetimeHints++;
        App.Tracker.track("hint_used");
    }

    /// <summary>Another question, with the seconds that were left.</summary>
    public void RerollQuestion()
    {
        var quiz = currentGame!;
        var state = quiz.currentGameplayState;
        state.StopClock();
        state.AddSecond();
        quiz.Ask(Mode.GetNextQuestion(quiz), state.SecondsLeft);
        quiz.currentGameplayState.rerollsUsed = 1;
        Show();
    }

    /// <summary>What gems are spent for, as analytics know it.</summary>
    public string SourceOr(string usual) => currentGame is { associatedEventID: { Length: > 0 } source } ? source : usual;
}
