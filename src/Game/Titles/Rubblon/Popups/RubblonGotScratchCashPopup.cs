/*
 * Announces an amount of scratch cash, and its button plays a sound and closes it. It gives
 * nothing itself, so it is to be opened only once the service has given the amount.
 */
using Game;
using static Game.Look;

namespace Rubblon;

/// <summary>Scratch cash that has just been given.</summary>
public sealed class RubblonGotScratchCashPopup : Popup
{
    /// <summary>
    /// A decimal, so that the division into dollars keeps the cents: 25 is shown as 0.25, not as 0.
    /// </summary>
    public required decimal Cents { get; init; }

    public static RubblonGotScratchCashPopup Example() => new() { Cents = 25 };

    protected override SceneObject View() => Card(820,
        Heading(Localization.Localize("rvk_scratch_cash_upper", "SCRATCH CASH")),
        Shining("rubblon-ticket", 210),
        Heading("+" + RubblonCurrencyDisplay.Dollars(Cents / 100), 120, Palette.DeepAccent, "amount"),
        Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Action, Collect));

    void Collect()
    {
        AudioController.Sounds?.PlayGameSpecificSound("ScratchCashGet", 0);
        Close();
    }
}
