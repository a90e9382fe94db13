/*
 * Leaves both answers to BoardPlayer: whether a move is expected, and the steps that make it.
 */
using Game;
using varnholt.Autopilot;

namespace Tessim;

/// <summary>Lays pieces, mostly well.</summary>
public sealed class TessimAutopilotGameplay : AutopilotGameplay
{
    public override bool IsExecutable() => BoardPlayer.IsExpected;
    public override IEnumerable<string> RunAction() => BoardPlayer.NextMove();
}
