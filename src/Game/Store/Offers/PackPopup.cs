namespace Game;

/// <summary>Sells a pack, whose contents then fly into their counters. When the payment fails, it comes back.</summary>
public abstract class PackPopup : Popup
{
    protected NetworkedButton buy = null!;

    /// <summary>Where the purchase begins, for tracking.</summary>
    protected abstract TrackerPurchasePoints Point { get; }

    protected abstract Popup Again();

    /// <summary>Doesn't take it away from a player who is paying.</summary>
    protected void TimeIsOver()
    {
        if (buy.Interactable)
            Close();
    }

    /// <param name="picture">Where the contents come from.</param>
    protected void Buy(PurchaseModel pack, bool isConnected, SceneObject picture)
    {
        if (!isConnected)
        {
            LeadTo(Message.InternetRequired(), Again);
            return;
        }
        buy.Interactable = false;
        pack.TrackerPurchasePoint = Point;
        PurchaseProxy.Purchase(pack, bought => bought.Collect(this, picture, Close), message => LeadTo(message, Again));
    }
}
