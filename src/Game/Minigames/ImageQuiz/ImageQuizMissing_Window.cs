/*
 * Shows an error card with two ways out: one closes it and runs the opener's TryAgain, the other
 * closes it and leaves the way home to the minigame manager.
 */
using Game;
using static Game.Look;

namespace QMB.Minigames.ImageQuiz;

/// <summary>No picture can be had: there is no connection, and none is kept.</summary>
public sealed class ImageQuizMissing_Window : MinigamesWindow
{
    /// <summary>
    /// Does nothing until the opener sets it; it is read at the tap, so setting it after
    /// construction is enough.
    /// </summary>
    public Action TryAgain = () => { };

    protected override SceneObject Content() => Card(Width,
        Heading(Localization.Localize("error_upper", "ERROR")),
        Icon("picture", 240),
        Paragraph(Localization.Localize("imagequiz_failed", "Failed to load new level."), 52),
        Push("TryAgain", Localization.Localize("try_again_upper", "TRY AGAIN"), Tone.Action, () =>
        {
            Close();
            TryAgain();
        }, ButtonWidth, 160, "replay").Object,
        Plain("Home", Localization.Localize("home_upper", "HOME"), () =>
        {
            Close();
            MinigameManager.Instance?.HandleHomeClicked(redirectToGameplay: false);
        }));
}
