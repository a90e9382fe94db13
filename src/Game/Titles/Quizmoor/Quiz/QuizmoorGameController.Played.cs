using Game;

namespace Quizmoor;

/// <summary>The quiz as scripts and testers play it.</summary>
public sealed partial class QuizmoorGameController : IPlayable
{
    /// <summary>What leads from one question to the next.</summary>
    static readonly string[] waysOn = ["StartQuiz", "TryIt", "Collect", "BonusQuestion", "Continue"];

    bool IPlayable.IsOpen => currentGame is { IsWon: false, IsLost: false };

    IEnumerable<string> IPlayable.NextMove(bool wins) => WindowFamilies.InFront?.CurrentWindow switch
    {
        Popup { IsClosing: true } => [],
        Popup => waysOn.Where(name => Elements.FindVisible(name)?.Get<Button>() is { Interactable: true }).Take(1).Select(name => $"tap {name}"),
        _ => currentGame is { currentGameplayState.IsTiming: true } ? [$"tap {QuizmoorGameplayUI.instance!.NameOf(isRight: wins)}"] : [],
    };

    /// <summary>The next answer is the last one, and right.</summary>
    public void Hack_Win()
    {
        if (currentGame is not { IsWon: false, IsLost: false } quiz)
            return;
        if (!IsAsking)
            StartNextQuestion();
        quiz.quizLength = quiz.countedAnswers + 1;
        quiz.currentGameplayState.StartClock();
        OnAnswerClicked(quiz.currentGameplayState.question.answer);
    }
}
