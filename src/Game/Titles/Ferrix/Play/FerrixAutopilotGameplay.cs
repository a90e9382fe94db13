/*
 * Plays the board by giving out tap commands. RunAction counts on IsExecutable having been true
 * just before, since it takes Board as present. What the tutorial points at comes first, then a
 * selection that is already there, then a word from the solver.
 */
using Game;
using varnholt.Autopilot;

namespace Ferrix;

/// <summary>Taps the letters of good words, and does what the pointing hand asks for.</summary>
public sealed class FerrixAutopilotGameplay : AutopilotGameplay
{
    static FerrixGameUIController? Board => FerrixGameUIController.Instance is { isPlaying: true } board && board.AllowUserInput() ? board : null;

    public override bool IsExecutable() => Board is { currentData: not null } && (FerrixTutorialDemoWindow.Target != null || !Popups.AreShown && !FerrixTutorialDemoWindow.CanShow);

    public override IEnumerable<string> RunAction()
    {
        if (FerrixTutorialDemoWindow.Target is { } target)
            return [$"tap {Elements.ShortName(target)}"];
        var board = Board!;
        if (board.isValidWordSelected)
            return ["tap Submit"];
        // Something else has come in between.
        if (board.currentSelectedTiles is [var first, ..])
            return [$"tap {Elements.ShortName(first.Object)}"];
        // Reached only with nothing selected, so the word's taps start from an empty selection.
        // Without a word there are no taps.
        return FerrixSolver.Choose(board.currentData!) is { } word ? [.. word.Select(place => $"tap {Elements.ShortName(board.TileAt(place))}"), "tap Submit"] : [];
    }
}
