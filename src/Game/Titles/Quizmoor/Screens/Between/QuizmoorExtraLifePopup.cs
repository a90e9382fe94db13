/*
 * Tells the player that a free extra life covers the wrong answer, then hands over to the
 * controller and the between-questions popup. The work hangs on Closed, not on the button, so each
 * way of closing takes the same path.
 */
using Game;
using static Game.Look;

namespace Quizmoor;

/// <summary>The wrong answer doesn't count, as there is a free extra life.</summary>
public sealed class QuizmoorExtraLifePopup : QuizPopup
{
    const float Width = 860;

    protected override SceneObject View() => Card(Width,
        Shining("heart", 230),
        Heading(Localization.Localize("extra_life_upper", "EXTRA LIFE")),
        Paragraph(string.Format(Localization.Localize("extra_life_every_#", "Get a free extra life every {0} minutes"), QuizmoorEcon.Current.extraLifeCoolDown), 48),
        Push("ExtraLife", Localization.Localize("continue_upper", "CONTINUE"), Tone.Action, Close, 560));

    /// <summary>However it is closed.</summary>
    protected override void OnCreated() => Closed += OnContinueClicked;

    static void OnContinueClicked()
    {
        // Without a controller, or when the current quiz isn't lost, closing does nothing more.
        if (QuizmoorGameController.instance is not { currentGame.IsLost: true } controller)
            return;
        // The controller goes first, so that the next popup is built from the quiz as it leaves
        // it.
        controller.OnExtraLifeClicked();
        Popups.OpenNext(new QuizmoorQuestionComplete());
    }
}
