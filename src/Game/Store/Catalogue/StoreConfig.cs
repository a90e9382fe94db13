namespace Game;

public enum ProductType { Consumable, NonConsumable, Subscription }

/// <summary>What the platform's store calls a pack of the catalogue.</summary>
public sealed record ProductDetails(string Sku, ProductType ProductType = ProductType.Consumable)
{
    /// <summary>The id in the catalogue.</summary>
    public string InternalId { get; init; } = "";
}

/// <summary>The title's products in the platform's store. What has none can't be bought.</summary>
public sealed class StoreConfig
{
    public float MostPopularPackPrice = 19.99f;

    /// <summary>By their ids in the catalogue.</summary>
    public Dictionary<string, ProductDetails> products = [];

    public IEnumerable<ProductDetails> Products => products
        .Where(product => product.Value.Sku.Length > 0 && !product.Value.Sku.Contains('?') && product.Value.Sku != "not currently used")
        .Select(product => product.Value with { InternalId = product.Key });

    public ProductDetails? GetProductByInternalId(string id) => Products.FirstOrDefault(product => product.InternalId == id);

    /// <summary>The store writes some of them in another case.</summary>
    public ProductDetails? GetProductBySku(string sku)
    {
        var found = Products.FirstOrDefault(product => product.Sku.Equals(sku, StringComparison.OrdinalIgnoreCase));
        if (found == null)
            Log.Error("StoreConfig No Internal Id for SKU:" + sku);
        return found;
    }
}

public partial class AppConfigs
{
    public StoreConfig storeConfig = new();
}
