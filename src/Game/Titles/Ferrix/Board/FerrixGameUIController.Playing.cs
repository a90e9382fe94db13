/*
 * Tells an automatic player what to tap next, as strings such as "tap Submit". The checks run from
 * the most pressing to the least: lock, tutorial, intro, popups, then the word itself. An empty
 * answer means that there is nothing to tap now.
 */
using Game;

namespace Ferrix;

/// <summary>Taps the letters of good words, and does what the pointing hand asks for.</summary>
public sealed partial class FerrixGameUIController
{
    bool IPlayable.IsOpen => isPlaying && currentData != null;

    IEnumerable<string> IPlayable.NextMove(bool wins)
    {
        if (!AllowUserInput())
            return [];
        if (FerrixTutorialDemoWindow.Target is { } target)
            return [$"tap {Elements.ShortName(target)}"];
        if (WindowManager.Instance?.CurrentWindow is FerrixLevelIntroPopup { IsClosing: false })
            return ["tap PlayLevel"];
        if (Popups.AreShown || isExplaining)
            return [];
        if (isValidWordSelected)
            return ["tap Submit"];
        // Something else has come in between.
        if (currentSelectedTiles is [var first, ..])
            return [$"tap {Elements.ShortName(first.Object)}"];
        if (!wins)
            return ["tap Retry"];
        return FerrixSolver.Choose(currentData!) is { } word ? [.. word.Select(place => $"tap {Elements.ShortName(TileAt(place))}"), "tap Submit"] : [];
    }
}
