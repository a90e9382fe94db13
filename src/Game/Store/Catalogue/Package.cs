namespace Game;

/// <summary>Something that the app sells.</summary>
/// <param name="Id">The name of its product in the <see cref="StoreConfig"/>.</param>
/// <param name="SalePrice">In dollars.</param>
public sealed record Package(string Id, float SalePrice)
{
    /// <summary>What it brings, by the names of the currencies.</summary>
    public Dictionary<string, decimal> Contents { get; init; } = [];

    /// <summary>The standard pack that an offer is compared with.</summary>
    public string? CreditPackage { get; init; }

    /// <summary>How often a bundle can be bought while it is on sale.</summary>
    public int PurchaseCap { get; set; }

    /// <summary>In percent, what a bundle holds beyond its price.</summary>
    public int Extra { get; init; }

    /// <summary>Letters of the alphabet collection, by the names of their rarities.</summary>
    public Dictionary<string, int> Letters { get; init; } = [];

    /// <summary>The price as the store writes it for this player; absent until it has told.</summary>
    public string? RegularPrice { get; set; }

    public string LocalPrice => RegularPrice ?? SalePrice.ToString("$0.00");

    public decimal Amount(string currency) => Contents.GetValueOrDefault(currency);
}
