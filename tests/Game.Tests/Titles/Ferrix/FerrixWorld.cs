using Engine;
using Ferrix;

namespace Game.Tests;

/// <summary>The pets' title from the program's start on, played by real taps.</summary>
public abstract class FerrixWorld() : VisitWorld(GameNames.Ferrix)
{
    const int MostMoves = 500;

    protected static FerrixGameUIController Board => FerrixGameUIController.Instance!;
    protected static FerrixGameMode Level => FerrixController.Instance!.currentGame;

    /// <summary>Whatever is between the player and the level is taken away; what the hand asks for is done.</summary>
    protected static void Enter()
    {
        Play("until Play", "tap Play");
        WaitFor(() => FerrixGameUIController.Instance is { isPlaying: true, initilizing: false });
        if (!Board.inTutorial)
            Begin();
    }

    /// <summary>Offers that come first are left.</summary>
    protected static void Begin()
    {
        WaitFor(() =>
        {
            if (WindowManager.Instance?.CurrentWindow is { } offer and not FerrixLevelIntroPopup)
                offer.Close();
            return Elements.FindVisible("PlayLevel") != null;
        });
        Play("tap PlayLevel", "wait 0.5");
    }

    /// <summary>Plays until the level is won or lost.</summary>
    /// <returns>The popup that says so.</returns>
    protected static Popup PlayToEnd()
    {
        Popup? end = null;
        string[] move = [];
        for (var moves = 0; !HasEnded(); moves++)
        {
            Assert.True(moves < MostMoves, $"level {App.Player.level} never ends: {string.Join(", ", move)}");
            WaitFor(() => HasEnded() || (move = NextMove()).Length > 0);
            if (!HasEnded())
                Play(move);
        }
        return end!;

        bool HasEnded() => (end = (Popup?)Popups.Find<FerrixLevelClear>() ?? Popups.Find<FerrixGameOverPopup>()) != null;
    }

    /// <summary>What a good player does next in the level. An offer that comes in between is left.</summary>
    protected static string[] NextMove()
    {
        if (WindowManager.Instance?.CurrentWindow is { IsClosing: false } offer && offer.GetType().Namespace == nameof(Game))
            offer.Close();
        return FerrixGameUIController.Instance is IPlayable { IsOpen: true } level ? [.. level.NextMove(wins: true)] : [];
    }
}
