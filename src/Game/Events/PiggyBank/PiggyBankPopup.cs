/*
 * Shows a piggy bank in one of four faces, chosen by whoever opens it. Ready is built by Offer,
 * with price and countdown; the others share a simpler card. Filling has no button: OnStarted runs
 * Fill, whose pieces each end in Land, and GoOn then closes the popup and opens a Ready one if the
 * bank is full. The handler has already stored the new amount by then, so the animation works from
 * Before to Bank.Done.
 */
using static Game.Look;

namespace Game;

/// <summary>The piggy bank: announced, on its way, filling, or full and for sale.</summary>
public sealed class PiggyBankPopup : PackPopup
{
    public enum Face { Preview, NotReady, Filling, Ready }

    const float Width = 900, BarWidth = 640, BarHeight = 64, PictureSize = 300;
    const float FillDelay = 0.8f, FillSeconds = 0.5f, FlightSeconds = 0.45f, FlightInterval = 0.06f, Bow = 0.2f, DropHeight = 1.45f, Farewell = 0.9f;
    const int MostPieces = 8;

    public required PiggyBankHandler Bank;
    public required Face Shown;
    public required TrackerPurchasePoints From;

    /// <summary>What was in it when the player saw it last.</summary>
    public int Before;

    /// <summary>
    /// Kept for the popup's whole life, because Offer, Fill and Land add to this picture or look
    /// for the pig in it.
    /// </summary>
    readonly SceneObject picture = Shining("piggy-bank", PictureSize);
    readonly Meter progress = Meter.View("progress", BarWidth, BarHeight);

    public static PiggyBankPopup Example() => new() { Bank = Features.Get<PiggyBankHandler>() ?? new(), Shown = Face.Ready, From = TrackerPurchasePoints.PiggyBank_Lobby };

    protected override TrackerPurchasePoints Point => From;

    protected override SceneObject View()
    {
        // When filling, the bar has to start at the old amount, as Bank.Done already includes the
        // new one.
        ShowAmount(Shown == Face.Filling ? Before : Bank.Done);
        return Shown == Face.Ready ? Offer() : Card(Width,
            Heading(PiggyBankHandler.DisplayName, 80, name: "title"),
            picture,
            Shown == Face.Preview ? null : progress,
            Shown == Face.Filling ? null : Contents(Bank.Purchase),
            Shown == Face.Filling ? null : Paragraph(Bank.Explanation),
            Shown == Face.Filling ? null : Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward, Close));
    }

    SceneObject Offer()
    {
        // Taken once, because Bank.Purchase makes a new model each time: the price, the contents
        // and the purchase itself then come from the same one.
        var pack = Bank.Purchase;
        buy = Push<NetworkedButton>("Open", $"{Localization.Localize("open_upper", "OPEN")} {pack.LocalPrice}", Tone.Forward);
        buy.OnConnectionClick = isConnected => Buy(pack, isConnected, picture);
        buy.Object.Add(Gleam.View(56));
        picture.Add(Pill(string.Format(Localization.Localize("x_percent_off_upper", "{0}% OFF"), Bank.Discount), 54, 0.9f, "discount").Object.At(PictureSize * 0.56f, -PictureSize * 0.36f));
        return Card(Width,
            Heading(Bank.Title, 80, name: "title"),
            picture,
            Contents(pack),
            Paragraph(string.Format(Localization.Localize("instead_of_x", "instead of {0}"), Bank.Usual.LocalPrice), name: "value"),
            Bank.BundleExpireTime > DateTimeCheat.UtcNow
                ? InRow(20, Paragraph(Localization.Localize("deal_ends_in", "Deal ends in"), 42), Countdown.View(() => Bank.BundleExpireTime, size: 42, format: left => left.Days > 0 ? Countdown.Long(left) : Countdown.Clock(left)))
                : null,
            buy.Object,
            Closer(Close));
    }

    /// <summary>
    /// Leaves out currencies of which the pack holds none.
    /// </summary>
    static SceneObject Contents(PurchaseModel pack) =>
        InRow(44, [.. Currency.All.Where(currency => pack.Reward(currency) > 0).Select(currency => InRow(14, Icon(currency.Icon, 92), Heading(LocalNumbers.Show(pack.Reward(currency)), 72, Palette.DeepAccent, currency.Name)))]);

    protected override void OnStarted()
    {
        if (Shown == Face.Filling)
            Fill();
    }

    /// <summary>Golden currency drops into the bank. A full one is offered at once.</summary>
    void Fill()
    {
        // At least one piece and at most eight stand for the gain: 3 gives three pieces, 200 gives
        // eight. The bar still counts the true amount.
        var pieces = Math.Clamp(Bank.Done - Before, 1, MostPieces);
        for (var i = 0; i < pieces; i++)
        {
            // Spreads the pieces evenly around the middle, 96 points apart: eight of them reach
            // from -336 to 336.
            var piece = Icon(Currency.Golden.Icon, 100).Object.At((i - (pieces - 1) / 2f) * 96, PictureSize * DropHeight);
            piece.Scale = Vector2.Zero;
            picture.Add(piece);
            piece.ScaleTo(1, 0.3f).Ease(Ease.OutBack).After(i * FlightInterval);
            After(FillDelay + i * FlightInterval, () => piece.FlyTo(picture.Find("piggy-bank")!, FlightSeconds, Bow).Ease(Ease.InQuad).Then(() => Land(piece)));
        }
        var arrival = FillDelay + FlightSeconds;
        // The bar starts to count when the first piece lands, after 0.8 + 0.45 = 1.25 seconds.
        After(arrival, () => Tweens.Count(Before, Bank.Done, FillSeconds, ShowAmount).On(this));
        // Late enough for the last landing and the count: with eight pieces the popup goes on
        // after 1.25 + 0.48 + 0.5 + 0.9 = 3.13 seconds, while the last piece lands at 1.67.
        After(arrival + pieces * FlightInterval + FillSeconds + Farewell, GoOn);
    }

    void Land(SceneObject piece)
    {
        piece.Destroy();
        CoinSounds.Deposit();
        var pig = picture.Find("piggy-bank")!;
        // Pieces land 0.06 seconds apart but a punch lasts 0.3, so the last one is usually still
        // running. Without the reset each punch would start from a distorted size.
        pig.KillTweens();
        pig.Scale = Vector2.One;
        pig.PunchScale(0.12f, 0.3f);
    }

    void GoOn()
    {
        if (Bank.BundleReady)
        {
            AudioController.Sounds?.PlayGameSpecificSound("Unlock", 0);
            // Queued before this popup closes, so that the offer follows it directly.
            Popups.OpenNext(Again());
        }
        Close();
    }

    void ShowAmount(int gained) => progress.Show(gained, Bank.Goal);

    protected override Popup Again() => new PiggyBankPopup { Bank = Bank, Shown = Face.Ready, From = From };
}
