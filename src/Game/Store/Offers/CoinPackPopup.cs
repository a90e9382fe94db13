namespace Game;

/// <summary>Sells a pack of coins, which then fly into their counter. When the payment fails, it comes back.</summary>
public abstract class CoinPackPopup : Popup
{
    protected NetworkedButton buy = null!;

    /// <summary>Where the purchase begins, for tracking.</summary>
    protected abstract TrackerPurchasePoints Point { get; }

    protected abstract Popup Again();

    /// <param name="picture">Where the coins come from.</param>
    protected void Buy(PurchaseModel pack, bool isConnected, SceneObject picture)
    {
        if (!isConnected)
        {
            LeadTo(Message.InternetRequired(), Again);
            return;
        }
        buy.Interactable = false;
        pack.TrackerPurchasePoint = Point;
        PurchaseProxy.Purchase(pack, bought => Currency.Coins.Fly(picture, bought.Credits, Close), message => LeadTo(message, Again));
    }
}
