using static Game.Look;

namespace Game;

/// <summary>Sells one pack of coins for a short time. When the payment fails, it comes back.</summary>
public abstract class SalePopup : Popup
{
    const float Width = 880;

    readonly SceneObject coins = Shining("coins-hoard", 250);
    NetworkedButton buy = null!;

    protected abstract PurchaseModel Pack { get; }
    protected abstract string Title { get; }

    /// <summary>What the same coins cost otherwise.</summary>
    protected abstract string Value { get; }

    /// <summary>By the server's clock.</summary>
    protected abstract DateTime End { get; }

    /// <summary>Where the purchase begins, for tracking.</summary>
    protected abstract TrackerPurchasePoints Point { get; }

    protected abstract Popup Again();

    protected override SceneObject View()
    {
        var pack = Pack;
        buy = Push<NetworkedButton>(pack.InternalId, pack.LocalPrice, Tone.Forward);
        buy.OnConnectionClick = isConnected => Buy(pack, isConnected);
        buy.Object.Add(Gleam.View(56));
        return Card(Width,
            Heading(Title, 80, name: "title"),
            coins,
            InRow(16, Icon("coin", 90), Heading(pack.Credits.ToString(App.getGameEcon.numberFormatInt), 110, Palette.DeepOrange, "amount")),
            Paragraph(string.Format(Localization.Localize("instead_of_x", "instead of {0}"), Value), name: "value"),
            Countdown.View(() => End + (DateTimeCheat.UtcNow - DateTimeCheat.ServerNow), ended: TimeIsOver, isShort: true),
            buy.Object,
            Closer(Close));
    }

    /// <summary>Not while the player is paying.</summary>
    void TimeIsOver()
    {
        if (buy.Interactable)
            Close();
    }

    void Buy(PurchaseModel pack, bool isConnected)
    {
        if (!isConnected)
        {
            LeadTo(Message.InternetRequired(), Again);
            return;
        }
        buy.Interactable = false;
        pack.TrackerPurchasePoint = Point;
        PurchaseProxy.Purchase(pack, bought => Currency.Coins.Fly(coins, bought.Credits, Close), message => LeadTo(message, Again));
    }
}
