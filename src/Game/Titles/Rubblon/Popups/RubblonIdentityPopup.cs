/*
 * Asks who gets a payout and sends it to the service. Each entry and choice writes straight into
 * the IdentityForm, so Submit never reads the controls: it asks the form what is missing, shows
 * that through Tell, or sends the request. A refusal is told in the same line and leaves the form
 * open, while success opens a receipt and closes it.
 */
using Game;
using static Game.Look;

namespace Rubblon;

/// <summary>The form before a payout. It says at once what is missing, and that the payout is done only when the service has done it.</summary>
public sealed class RubblonIdentityPopup : Popup
{
    const float Width = 940, Wide = 800, Half = 390;

    static readonly string[] states =
    [
        "AL", "AK", "AZ", "AR", "CA", "CO", "CT", "DE", "DC", "FL", "GA", "HI", "ID", "IL", "IN", "IA", "KS", "KY", "LA", "ME", "MD", "MA", "MI", "MN", "MS", "MO", "MT", "NE", "NV", "NH", "NJ", "NM", "NY",
        "NC", "ND", "OH", "OK", "OR", "PA", "RI", "SC", "SD", "TN", "TX", "UT", "VT", "VA", "WA", "WV", "WI", "WY",
    ];

    readonly IdentityForm form = new();
    readonly SceneObject page = InColumn(16);
    readonly Label trouble = Paragraph("", 36, Palette.DeepAccent, "trouble");
    /// <summary>
    /// Made in View, since its action is a method of this instance; Submit can't run before that,
    /// as the button is what calls it.
    /// </summary>
    PushButton submit = null!;

    protected override SceneObject View()
    {
        submit = Push("Submit", Localization.Localize("submit_upper", "SUBMIT"), Tone.Action, Submit, 560, 124);
        // The empty first choice stands for nothing chosen yet, and the form reports it as
        // missing.
        var (method, state) = (Choice("method", ["", "check", "paypal"], Localization.Localize("rvk_pay_method", "How?")), Choice("state", ["", .. states], Localization.Localize("rvk_state", "State")));
        foreach (var part in new SceneObject?[]
        {
            Heading(Localization.Localize("rvk_who_upper", "WHO GETS IT?"), 70),
            Paragraph(Localization.Localize("rvk_made_up", "It is play money, so make somebody up. Nothing of this is kept."), 34),
            InRow(20, Field("first_name", Localization.Localize("rvk_first_name", "First name"), Half), Field("last_name", Localization.Localize("rvk_last_name", "Last name"), Half)),
            Field("email", Localization.Localize("rvk_email", "E-mail"), Wide),
            Field("address_one", Localization.Localize("rvk_street", "Street and number"), Wide),
            Field("address_two", Localization.Localize("rvk_floor", "Floor or door"), Wide),
            InRow(20, Field("city", Localization.Localize("rvk_city", "City"), Half), Field("zip", Localization.Localize("rvk_zip", "Zip code"), Half)),
            InRow(20, Field("phone", Localization.Localize("rvk_phone", "Phone, 10 digits"), Half), Field("birthdate", Localization.Localize("rvk_birthdate", "Born, 03/02/99"), Half)),
            InRow(20, state, method),
            trouble,
            submit,
        })
            page.Add(part);
        // Takes no room while there is nothing to tell; Tell turns it on.
        trouble.Object.Active = false;
        return Card(Width, page, Closer(Close));
    }

    /// <summary>
    /// The name must be one the form knows, since it is the key under which the text is stored and
    /// later sent.
    /// </summary>
    SceneObject Field(string name, string placeholder, float width)
    {
        var entry = Entry(name, placeholder, text => form.Set(name, text), width: width);
        (entry.Padding, entry.Label.Size, entry.Object.Height) = (26, 40, 92);
        return entry.Object;
    }

    /// <summary>Each tap shows the next one.</summary>
    SceneObject Choice(string name, string[] choices, string empty)
    {
        // Index and button are captured by the click handler, so each choice keeps its own place
        // without a field in the class.
        var (index, button) = (0, Push(name, empty, Tone.Quiet, Half, 92));
        button.Clicked = () =>
        {
            // Runs round through the empty choice: for the method the taps give check, paypal,
            // nothing, then check again. With 51 states it takes 52 taps to come back to the
            // start.
            index = (index + 1) % choices.Length;
            // The form gets the value as listed, paypal, while the button shows PAYPAL.
            form.Set(name, choices[index]);
            LabelOf(button.Object).Text = index == 0 ? empty : choices[index].ToUpperInvariant();
        };
        return button.Object;
    }

    void Submit()
    {
        // Only one field is named at a time, the first that fails, so the player may have to
        // submit more than once to hear of them all.
        if (form.Missing() is { } missing)
        {
            // Field names are shown as words: first_name becomes first name.
            Tell(string.Format(Localization.Localize("rvk_missing", "Please look again: {0}"), missing.Replace('_', ' ')));
            return;
        }
        // Off while the request is under way, so that one form can't send two payouts at once.
        submit.Interactable = false;
        SweepstakesController.Instance.PayOut(form.ToRequest(), (amount, serial, reason) =>
        {
            // The answer may come when the popup is already gone; its button and label must not be
            // touched then.
            if (IsDestroyed || IsClosing)
                return;
            // Turned on again before the reason is looked at, so that a refused request can be
            // corrected and sent once more.
            submit.Interactable = true;
            if (reason != null)
            {
                Tell(reason);
                return;
            }
            // The amount is in dollars already, unlike the cents that the scratch cash popup
            // takes.
            Popups.OpenNext(new Message
            {
                Title = Localization.Localize("rvk_paid_out_upper", "PAID OUT"),
                Text = string.Format(Localization.Localize("rvk_paid_out", "{0} of play money have left your bank.\nReceipt {1}"), RubblonCurrencyDisplay.Dollars(amount), serial),
            });
            Close();
        });
    }

    void Tell(string text)
    {
        trouble.Text = text;
        trouble.Object.Active = true;
    }
}
