/*
 * Offers two ways out of the bank and swaps the content of one page as the player goes on.
 * ShowWays fills it first; Convert replaces it with a waiting text, asks the service for the
 * payout and then leads on to the reward or shows the trouble. The way to real cash only opens the
 * identity form, which sends its own request.
 */
using Game;
using static Game.Look;

namespace Rubblon;

/// <summary>The bank can be turned into scratch cash, or paid out as the game's "real" cash once it is full enough.</summary>
public sealed class RubblonCashOutPopup : Popup
{
    const float Width = 920;

    readonly SceneObject page = InColumn(34);

    static decimal Bank => SweepstakesController.Instance.BankCash;

    protected override SceneObject View()
    {
        ShowWays();
        return Card(Width, page, Closer(Close));
    }

    void Show(params ReadOnlySpan<SceneObject?> parts)
    {
        // The old parts are destroyed, not hidden, so each call needs newly made ones.
        page.DestroyChildren();
        foreach (var part in parts)
            page.Add(part);
    }

    void ShowWays()
    {
        // The bank must be above the least payout: with a least of 50 dollars, 50.00 keeps the
        // button off and 50.01 turns it on.
        var (least, isEnough) = (RubblonEcon.Current.LeastPayout, Bank > RubblonEcon.Current.LeastPayout);
        var convert = Push("ToScratchCash", Localization.Localize("rvk_to_scratch_cash", "TO SCRATCH CASH"), Tone.Action, Convert, 760, icon: "rubblon-ticket");
        convert.Interactable = Bank > 0;
        var real = Push("GetStarted", Localization.Localize("rvk_to_real_cash", "TO REAL CASH"), Tone.Calm, () => Lead(new RubblonIdentityPopup()), 760, icon: "rubblon-out");
        real.Interactable = isEnough;
        Show(
            Heading(Localization.Localize("rvk_cash_out", "CASH OUT")),
            InRow(24, Icon("rubblon-bank", 150), Heading(RubblonCurrencyDisplay.Dollars(Bank), 120, Palette.DeepAccent, "amount")),
            convert,
            real,
            Paragraph(Localization.Localize("rvk_least_balance", "The minimum bank balance required for cash out is $") + least, 36, name: "minimum"),
            Paragraph(Localization.Localize("rvk_play_money", "Play money: nothing is paid and nothing is paid out"), 36));
    }

    void Lead(Popup next)
    {
        Popups.OpenNext(next);
        Close();
    }

    /// <summary>Told as done only when the service has done it.</summary>
    void Convert()
    {
        // Takes the buttons away before the request goes out, so that a second tap can't ask
        // again.
        Show(Heading(Localization.Localize("rvk_cash_out", "CASH OUT")), Paragraph(Localization.Localize("rvk_one_moment", "One moment …")));
        SweepstakesController.Instance.PayOut(new() { ["method"] = "entries" }, (amount, _, trouble) =>
        {
            // The answer may come after the player has closed the popup; then there is no page
            // left to fill.
            if (IsDestroyed || IsClosing)
                return;
            // The amount comes in dollars, but the next popup counts in cents: 12.5 becomes 1250.
            if (trouble == null)
                Lead(new RubblonGotScratchCashPopup { Cents = amount * 100 });
            else
                Show(Heading(Localization.Localize("rvk_cash_out", "CASH OUT")), Paragraph(trouble, name: "trouble"), Ok(Close));
        });
    }
}
