/*
 * Asks for an e-mail address, pays for it at once and then shows thanks with the coins to collect.
 * Both steps share one page, whose content Show replaces. However the popup ends, its disabling
 * records the time that EmailCollectManager counts the next request from.
 */
using static Game.Look;

namespace Game;

public sealed class EmailCollectPopup : Popup
{
    const float Width = 900;

    readonly SceneObject page = new("page") { new Column { Spacing = 34, Align = Align.Center } };

    static string Reward => LocalNumbers.Show(EmailCollectManager.Reward);

    protected override SceneObject View()
    {
        var submit = Push("Submit", Localization.Localize("submit_upper", "SUBMIT"), Tone.Forward);
        // Entry enables the button only while the typed text passes EmailAddress.IsOne, so an
        // empty field can't be sent.
        submit.Interactable = false;
        var input = Entry("Email", Localization.Localize("your_email", "Your e-mail address"), typed => submit.Interactable = EmailAddress.IsOne(typed));
        submit.Clicked = () =>
        {
            // This comes before Take, which pays the coins; Collect later flies the same amount.
            // The text must be read before Thank, which destroys the input.
            Currency.Coins.HoldBack(EmailCollectManager.Reward, until: this);
            EmailCollectManager.Take(input.Text.Trim());
            Thank();
        };
        Show(
            Shining("mailbox", 190),
            Heading(Localization.Localize("stay_in_touch_upper", "STAY IN TOUCH")),
            Paragraph(string.Format(Localization.Localize("wgemailcollectpopup_default", "Get special bonuses and updates via email!\nGet {0} coins instantly!"), Reward), name: "reward"),
            input.Object, submit);
        return Card(Width, page, Closer(Close));
    }

    protected override void OnDisabled() => EmailCollectManager.HandleResponded();

    void Thank()
    {
        var coins = Shining("coins-hoard", 230);
        var collect = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Forward);
        collect.Clicked = () =>
        {
            // Keeps a second click from starting another flight before Close is called.
            collect.Interactable = false;
            Currency.Coins.Fly(coins, EmailCollectManager.Reward, Close);
        };
        Show(coins, Heading(Localization.Localize("thank_you_upper", "THANK YOU!")), InRow(16, Icon(Currency.Coins.Icon, 90), Heading(Reward, 110, Palette.DeepAccent, "reward")), collect);
    }

    void Show(params ReadOnlySpan<SceneObject?> parts)
    {
        page.DestroyChildren();
        foreach (var part in parts)
            page.Add(part);
    }
}
