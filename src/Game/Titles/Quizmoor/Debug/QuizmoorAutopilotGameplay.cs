/*
 * Taps an answer while a question is being timed and no popup is shown, choosing the right one
 * with a chance of 0.85.
 */
using Game;

namespace Quizmoor;

/// <summary>Knows most answers.</summary>
public sealed class QuizmoorAutopilotGameplay : varnholt.Autopilot.AutopilotGameplay
{
    const double Known = 0.85;

    public override bool IsExecutable() => QuizmoorGameController.instance is { currentGame.currentGameplayState.IsTiming: true } && !Popups.AreShown;

    public override IEnumerable<string> RunAction() => [$"tap {QuizmoorGameplayUI.instance!.NameOf(isRight: Random.NextDouble() < Known)}"];
}
