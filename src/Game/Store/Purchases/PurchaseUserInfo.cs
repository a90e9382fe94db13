namespace Game;

/// <summary>What the player had just before the goods came.</summary>
public sealed class PurchaseUserInfo
{
    public float total_purchase;
    public decimal total_credits = -1;

    public static PurchaseUserInfo Now => new() { total_purchase = App.Player.TotalPurchase, total_credits = Currency.Coins.Balance };

    public override string ToString() => $"[PurchaseUserInfo] total_purchase: {total_purchase}, total_credits: {total_credits}";
}
