/*
 * Supplies the price key, texts and effect of the help that removes two wrong answers;
 * QuizmoorPowerupButton decides when it shows and charges for it.
 */
using Game;

namespace Quizmoor;

/// <summary>Takes two wrong answers away.</summary>
public sealed class QuizmoorHintButton : QuizmoorPowerupButton
{
    protected override PowerupEcon econ => QuizmoorEcon.RemoveWrongAnswers;
    protected override string ScriptName => "Fifty";
    protected override string Text => "50:50";
    protected override string pref_ftux_shown_key => "ftux_remove_incorrect_hint_shown";
    protected override string Source => "50/50 Powerup";
    protected override string GetTutorialText() => Localization.Localize("quiz_fifty_lesson", "50/50\nRemove 2 wrong answers.\nTry it now!");

    /// <summary>
    /// Runs only once the charge, if any, has gone through and the button is disabled.
    /// </summary>
    protected override void Use()
    {
        Controller.RemoveTwo();
        QuizmoorGameplayUI.instance!.UpdateAnswers();
    }
}
