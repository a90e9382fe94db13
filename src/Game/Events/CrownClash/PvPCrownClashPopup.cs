/*
 * Shows the race against the rival, either under way or decided. View asks the event which it is
 * and builds a countdown with a play button, or a result with a button to collect or continue. The
 * board keeps asking for the crowns, but heading and buttons stay as built; that is why the end of
 * the countdown opens a new popup and closes this one.
 */
using static Game.Look;

namespace Game;

/// <summary>The player and the rival side by side, with what is in the pool. When the time is up it shows who has it.</summary>
public sealed class PvPCrownClashPopup : Popup
{
    const float Width = 960, Face = 190;

    public required PvpCrownClashEvent Clash;

    ClashBoard board = null!;

    public static PvPCrownClashPopup Example() => new() { Clash = new() };

    protected override SceneObject View()
    {
        // Must be set before the card is built, as Button takes the prize labels from it. Crowns
        // and tiers are asked for again later, while IsSettled keeps the value of this moment.
        board = new() { Crowns = () => (Clash.Done, Clash.RivalCrowns), Tiers = () => Clash.Tiers, IsSettled = Clash.IsSettled };
        var isLost = Clash.IsSettled && !Clash.HasWon;
        return Card(Width,
            Heading(Clash.Title, 78),
            Clash.IsSettled || Clash.Run is not { } run ? null : Countdown.View(() => run.timeEnd, ShowResult, 40),
            Clash.IsSettled ? Heading(isLost ? Localization.Localize("you_lost", "You Lost.") : Localization.Localize("you_won_excl_upper", "YOU WON!"), 70, name: "result")
                : Paragraph(NetworkConnectivityPinger.Connected ? Clash.Explanation : Localization.Localize("internet_required_updates", "Internet required for updates!")),
            board.View(ClashBoard.Side(Avatars.Me(Face), SocialManager.ProfileName), ClashBoard.Side(Avatars.Member(Clash.RivalAvatar, Face), Clash.RivalName, isOfGame: true), hasPrize: !isLost),
            Button(isLost),
            Clash.IsSettled ? null : Closer(Close));
    }

    protected override void OnCreated()
    {
        // HasWon is false until the time is up, so leading in a running race throws nothing.
        if (Clash.HasWon)
            ThrowConfetti(Object);
    }

    /// <summary>A result isn't passed over.</summary>
    public override bool HearsBackKey => !Clash.IsSettled;

    PushButton Button(bool isLost) =>
        isLost ? Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward, () =>
        {
            Clash.AcceptDefeat();
            Close();
        })
        : Clash.IsSettled ? EventLook.CollectButton(this, Clash, board.Coins.Object, board.Golden.Object)
        : EventLook.PlayButton(this);

    void ShowResult()
    {
        Popups.OpenNext(new PvPCrownClashPopup { Clash = Clash });
        Close();
    }
}
