/*
 * Picks one word per action and returns it as a single swipe command. RunAction relies on
 * IsExecutable having found a wheel with open words.
 */
using Game;

namespace varnholt.Autopilot;

/// <summary>Swipes words over the letter wheel: mostly right ones, some extra ones, and some that are none.</summary>
public sealed class TandrelAutopilotGameplay : AutopilotGameplay
{
    const double ExtraWords = 0.15, Nonsense = 0.15;

    public override bool IsExecutable() =>
        LetterWheel.instance is { } wheel && wheel.OpenWords.Any() && LevelFlow.IsBusy && AutopilotTools.IsInReach(wheel.Object);

    public override IEnumerable<string> RunAction()
    {
        var (wheel, roll) = (LetterWheel.instance!, Random.NextDouble());
        // A roll below 0.15 takes an extra word and one above 0.85 strings together wheel letters.
        // Without extra words, a roll of 0.1 falls through to an open word.
        var words = roll < ExtraWords && AnswerBoard.instance?.validWords is { Count: > 0 } extra ? extra
            : roll > 1 - Nonsense ? [string.Concat(wheel.getTileStrings.Take(2 + Random.Next(wheel.numberOfLetters)))]
            : wheel.OpenWords.ToList();
        return [$"swipe {AnswerBoard.ScrubStar(words[Random.Next(words.Count)])}"];
    }
}
