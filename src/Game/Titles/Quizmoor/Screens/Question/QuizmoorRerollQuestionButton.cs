/*
 * Supplies the texts, icon and effect of the help that swaps the question, while
 * QuizmoorPowerupButton handles unlocking, payment and the tutorial.
 */
using Game;

namespace Quizmoor;

/// <summary>Puts another question in the place of this one.</summary>
public sealed class QuizmoorRerollQuestionButton : QuizmoorPowerupButton
{
    protected override PowerupEcon econ => QuizmoorEcon.RerollQuestion;
    protected override string ScriptName => "NewQuestion";
    protected override string Text => Localization.Localize("new_upper", "NEW");
    protected override string IconName => "die";
    protected override string pref_ftux_shown_key => "ftux_reroll_question_shown";
    protected override string Source => "Reroll Question";
    /// <summary>
    /// UpdateButton asks this before it shows the button, so a state with one reroll used gets no
    /// second offer.
    /// </summary>
    protected override bool IsPowerupAvailable => QuizmoorProgression.Current.AllowsReroll && Controller.currentGame!.currentGameplayState.rerollsUsed == 0;
    protected override string GetTutorialText() => Localization.Localize("quiz_reroll_lesson", "Reroll Question\nGet a new question.\nTry it now!");

    protected override void Use() => Controller.RerollQuestion();
}
