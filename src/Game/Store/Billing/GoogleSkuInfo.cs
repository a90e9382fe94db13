namespace Game;

/// <summary>What the platform's store tells of a product.</summary>
public sealed class GoogleSkuInfo
{
    public string productId { get; set; } = "";

    /// <summary>As it is written where the player lives.</summary>
    public string price { get; set; } = "";
}
