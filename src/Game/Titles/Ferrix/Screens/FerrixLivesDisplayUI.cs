/*
 * Shows the number of lives and a countdown in a pill, both renewed by UpdateLogic. Timer is
 * static because FerrixOutOfLivesPopup shows the same text. It stops at zero when the next life is
 * overdue, and reads MAX when lives are full or there is no player.
 */
using Game;
using static Game.Look;

namespace Ferrix;

/// <summary>The lives, and when the next one comes.</summary>
public sealed class FerrixLivesDisplayUI : FixedIntervalUpdater
{
    readonly Label livesCounter = Heading("", 50, Palette.Ink, "LivesCount"), livesCooldownTimer = Heading("", 42, Palette.Ink, "LivesTimer");

    /// <summary>Until the next life.</summary>
    public static string Timer => FerrixPlayer.Instance is { } player && !player.IsLivesMaxed()
        ? (player.NextLifeIn > TimeSpan.Zero ? player.NextLifeIn : TimeSpan.Zero).ToString(formatted: true) : Localization.Localize("max_upper", "MAX");

    public static SceneObject View()
    {
        // The updater goes into the tree next to the labels it owns, so that it runs while they
        // are shown.
        var lives = new FerrixLivesDisplayUI();
        lives.livesCounter.Wraps = lives.livesCooldownTimer.Wraps = false;
        return new SceneObject("Lives")
        {
            lives,
            new Shape { Fill = Palette.Cream.Fade(0.94f), Radius = Shape.Round, Shadow = Shade(6), Touchable = false },
            new Row { Spacing = 12, Padding = new(14, 6, 30, 6), Align = Align.Center },
            Icon("heart", 76),
            lives.livesCounter,
            lives.livesCooldownTimer,
        };
    }

    protected override void UpdateLogic()
    {
        if (FerrixPlayer.Instance is not { } player)
            return;
        // Refreshing comes before reading, so that count and timer tell of the same state.
        player.RefreshPlayerLives();
        (livesCounter.Text, livesCooldownTimer.Text) = ($"{player.livesBalance}", Timer);
    }
}
