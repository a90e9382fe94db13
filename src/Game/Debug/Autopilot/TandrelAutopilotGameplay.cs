using Game;

namespace varnholt.Autopilot;

/// <summary>Swipes words over the letter wheel: mostly right ones, some extra ones, and some that are none.</summary>
public sealed class TandrelAutopilotGameplay : AutopilotGameplay
{
    const double ExtraWords = 0.15, Nonsense = 0.15;

    public override bool IsExecutable() =>
        LetterWheel.instance is { } wheel && wheel.OpenWords.Any() && GameController.instance is { isGameComplete: false } && AutopilotTools.IsInReach(wheel.Object);

    public override IEnumerable<string> RunAction()
    {
        var (wheel, roll) = (LetterWheel.instance!, Random.NextDouble());
        var words = roll < ExtraWords && AnswerBoard.instance?.validWords is { Count: > 0 } extra ? extra
            : roll > 1 - Nonsense ? [string.Concat(wheel.getTileStrings.Take(2 + Random.Next(wheel.numberOfLetters)))]
            : wheel.OpenWords.ToList();
        return [$"swipe {AnswerBoard.ScrubStar(words[Random.Next(words.Count)])}"];
    }

    /// <summary>From a finished level on to the next one.</summary>
    public override void OnSceneLoaded(SceneType sceneType)
    {
        if (GameController.instance is { } controller && sceneType == SceneType.Game)
            controller.onLevelComplete += () => AutopilotManager.Instance?.AddInstruction(["Continue"], clearPrevious: true);
    }
}
