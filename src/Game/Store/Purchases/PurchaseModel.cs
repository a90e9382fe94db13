using System.Text.Json.Serialization;

namespace Game;

/// <summary>
/// The record of a purchase: what is bought, for how much, what it brings and where it began. It is kept while the store works, so that the player gets
/// just this also when the game is ended in between.
/// </summary>
public sealed class PurchaseModel : JsonSerializable<PurchaseModel>
{
    /// <summary>Its id in the catalogue.</summary>
    [JsonPropertyName("id")] public string InternalId { get; set; } = "";

    /// <summary>Its id in the store.</summary>
    public string? Sku { get; set; }

    /// <summary>As the store writes it, where it has told.</summary>
    public string? price { get; set; }

    /// <summary>In dollars.</summary>
    [JsonPropertyName("sale_price")] public float SalePrice { get; set; }

    /// <summary>What the same goods cost without the offer, for tracking.</summary>
    [JsonPropertyName("targetSalePrice")] public float TargetSalePrice { get; set; }

    /// <summary>The price text without the offer.</summary>
    public string? originalPrice { get; set; }

    /// <summary>What it brings, by the names of the currencies.</summary>
    public Dictionary<string, decimal> rewards { get; set; } = [];

    [JsonPropertyName("trackerPurchasePoint")] public TrackerPurchasePoints TrackerPurchasePoint { get; set; }
    [JsonPropertyName("PurchaseInstructions")] public List<PurchaseCommands> Instructions { get; set; } = [];
    [JsonPropertyName("_PurchaseTrackingInfo")] public Dictionary<string, object?> PurchaseTrackingInfo { get; set; } = [];
    [JsonPropertyName("isSubscription")] public bool IsSubscription { get; set; }
    [JsonPropertyName("ltoModifier")] public string LTOModifier { get; set; } = "qmb_default";
    [JsonPropertyName("extraInfo")] public string ExtraInfo { get; set; } = "";
    [JsonPropertyName("defaultPackage")] public int DefaultPackage { get; set; } = -1;
    [JsonPropertyName("promoType")] public string PromoType { get; set; } = "";

    // Bonuses of events and clubs, which tracking tells of.
    [JsonPropertyName("vipApplied")] public bool VipApplied { get; set; }
    [JsonPropertyName("vipAddedCredits")] public decimal VipAddedCredits { get; set; }
    [JsonPropertyName("vipLevel")] public int VipLevel { get; set; }
    [JsonPropertyName("vipContribution")] public int VipContribution { get; set; }
    [JsonPropertyName("vipFriendsGiftAmount")] public int VipFriendsGiftAmount { get; set; }
    [JsonPropertyName("clubsApplied")] public bool ClubsApplied { get; set; }
    [JsonPropertyName("clubsContribution")] public int ClubsContribution { get; set; }

    public PurchaseUserInfo PrePurchaseUserInfo { get; set; } = new();

    /// <summary>What the store said, once it was paid.</summary>
    [JsonIgnore] public NativePurchase? Receipt { get; internal set; }

    public PurchaseModel() { }

    public PurchaseModel(Package package)
    {
        (InternalId, SalePrice, price) = (package.Id, package.SalePrice, package.RegularPrice);
        foreach (var (currency, amount) in package.Contents)
            AddReward(currency, amount);
    }

    public string LocalPrice => price ?? SalePrice.ToString("$0.00");

    public decimal Credits => Reward(Currency.Coins);
    public decimal Gems => Reward(Currency.Gems);
    public decimal PetsFood => Reward(Currency.PetFood);
    public decimal PetsPotions => Reward(Currency.PetPotions);
    public decimal GoldenCurrency => Reward(Currency.Golden);
    public decimal VipAddedAmount => Math.Max(0, VipAddedCredits);

    /// <summary>The last digit of its id.</summary>
    public int PurchaseScale => InternalId is [.., >= '0' and <= '9' and var digit] ? digit - '0' : -1;

    public decimal Reward(Currency currency) => rewards.GetValueOrDefault(currency.Name);

    public void AddReward(string rewardType, decimal amount) => rewards[rewardType] = rewards.GetValueOrDefault(rewardType) + amount;

    public void AddInstruction(PurchaseCommands instruction)
    {
        if (!ContainsInstruction(instruction))
            Instructions.Add(instruction);
    }

    public bool ContainsInstruction(PurchaseCommands instruction) => Instructions.Contains(instruction);

    public override string ToString() => Serialize(Formatting.Indented);

    /// <summary>For logs.</summary>
    public string ToShortString() => $"InternalId:{InternalId}, sale_price:{SalePrice}, rewards:{Json.Write(rewards, indented: true)}";
}
