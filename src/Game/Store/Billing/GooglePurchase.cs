namespace Game;

/// <summary>A purchase as the platform's store reports it.</summary>
public sealed class GooglePurchase
{
    public string packageName { get; set; } = "";
    public string orderId { get; set; } = "";

    /// <summary>The store's id of what was bought.</summary>
    public string productId { get; set; } = "";

    public string purchaseToken { get; set; } = "";
    public string signature { get; set; } = "";
    public string originalJson { get; set; } = "";
}
