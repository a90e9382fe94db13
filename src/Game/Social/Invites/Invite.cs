/*
 * Shows one of three pages on a single card: ways to invite, a confirmation, or the reward. The
 * opener sets Status first, and OnCreated then builds that page through Show, which also switches
 * pages later. Sending and paying are left to InviteManager; this popup reacts to the answer and
 * locks its buttons meanwhile.
 */
using static Game.Look;

namespace Game;

/// <summary>Sends invitations, and pays for the friends who came by them: one page after the other on one card.</summary>
public sealed class Invite : Popup
{
    public enum InviteStatus { INVITE = 0, SENT = 1, COLLECT = 2 }

    const float Width = 900, SecondsUntilSent = 1;

    readonly SceneObject page = new("page") { new Column { Spacing = 34, Align = Align.Center } };
    /// <summary>
    /// Kept together so that a click on one can lock them all.
    /// </summary>
    readonly List<PushButton> ways = [];

    public InviteStatus Status { get; set; }

    static InviteManager Manager => InviteManager.Instance!;
    static GameEcon Econ => App.getGameEcon;
    static string GameName => App.Configuration.appConfig.gameName;

    SceneObject card = null!;

    /// <summary>
    /// The card is kept because Fit changes its width later.
    /// </summary>
    protected override SceneObject View() => card = Card(Width, page, Closer(Close));

    protected override void OnCreated()
    {
        Show(Status);
        // Fits again whenever the card is arranged, as the screen may have become wide or narrow.
        card.Arrange(_ => Fit());
    }

    /// <summary>
    /// Only the invite page is split by InPages, so only it takes the wider card, and only on a
    /// wide screen.
    /// </summary>
    void Fit() => card.Width = Screen.IsWide && Status == InviteStatus.INVITE ? WidthOfPages(Width) : Width;

    void Show(InviteStatus status)
    {
        // Set before Fit, which chooses the width by it.
        Status = status;
        page.DestroyChildren();
        foreach (var part in status switch { InviteStatus.SENT => Sent(), InviteStatus.COLLECT => Reward(), _ => Ways() })
            page.Add(part);
        Fit();
    }

    SceneObject?[] Ways() =>
    [
        InPages(Width,
            [
                Shining("letter", 190),
                Heading(Localization.Localize("invite_friends_upper", "INVITE FRIENDS")),
                Paragraph(string.Format(Localization.Localize("invite_info", "It's more fun together! For each friend who joins you in {0} you get:"), GameName)),
                InRow(16, Icon(Currency.Coins.Icon, 90), Heading(LocalNumbers.Show(Econ.FInviterCoinsReward), 110, Palette.DeepAccent, "reward")),
            ],
            [
                InColumn(22,
                    Way("Email", "email", Localization.Localize("email_upper", "E-MAIL"), Manager.SendEmail),
                    Way("Text", "speech", Localization.Localize("text_message_upper", "MESSAGE"), Manager.SendText),
                    Way("More", "share", Localization.Localize("more_upper", "MORE"), Manager.ShareMore)),
                ServerAddress.Mailbox == null ? null : Paragraph(Localization.Localize("local_invite", "This computer is its own server: a friend can join you on this computer only."), 36),
            ]),
    ];

    PushButton Way(string name, string icon, string text, Action<Action<bool>> send)
    {
        var button = Push(name, text, Tone.Action, height: 130, icon: icon);
        button.Clicked = () =>
        {
            // Locked until the answer comes, so that a second tap can't send and count another
            // invitation. They aren't unlocked: success changes the page, and failure leads on to
            // a message and a new Invite.
            ways.ForEach(way => way.Interactable = false);
            send(isSent =>
            {
                // The answer may come from the server after the player has closed the popup; then
                // nothing more is shown.
                if (IsClosing)
                    return;
                if (isSent)
                    After(SecondsUntilSent, () => Show(InviteStatus.SENT));
                else
                    LeadTo(Message.InternetRequired(), () => new Invite());
            });
        };
        ways.Add(button);
        return button;
    }

    SceneObject?[] Sent() =>
    [
        Shining("plane", 190),
        Heading(Localization.Localize("invite_sent_upper", "ON ITS WAY!")).Object,
        Paragraph(string.Format(Localization.Localize("invite_sent_info", "Receive your reward when your friend downloads {0} from your link and plays {1} levels!"), GameName, Econ.FInviterLevelComplete)).Object,
        Ok(Close).Object,
    ];

    /// <summary>
    /// The amount is read while the page is built, before Collect empties the list of friends: two
    /// friends at 240 coins show 480.
    /// </summary>
    SceneObject?[] Reward()
    {
        var coins = Shining("coins-hoard", 230);
        var collect = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Forward);
        collect.Clicked = () =>
        {
            // One tap only, as the popup stays open while the coins fly.
            collect.Interactable = false;
            // Collect runs before Fly starts, so the coins are already paid and saved when the
            // animation begins. Close is handed on to end the popup.
            Currency.Coins.Fly(coins, Manager.Collect(), Close);
        };
        return
        [
            coins,
            Heading(Localization.Localize("invite_reward_upper", "YOUR FRIENDS ARE HERE!")).Object,
            Paragraph(string.Format(Localization.Localize("invite_reward_info", "They came by your invitation and have played {0} levels. Thank you!"), Econ.FInviterLevelComplete)).Object,
            InRow(16, Icon(Currency.Coins.Icon, 90), Heading(LocalNumbers.Show(Manager.RewardCoinsCount), 110, Palette.DeepAccent, "reward")),
            collect.Object,
        ];
    }
}
