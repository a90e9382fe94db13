namespace Game;

/// <summary>A shelf of the store, from top to bottom as they stand here.</summary>
/// <param name="Key">Of the text over it.</param>
public sealed record StoreCategory(string Key, string Text)
{
    public static readonly StoreCategory Bundles = new("bundles_upper", "BUNDLES"), Coins = new("coin_deals_upper", "COIN DEALS"), PetFood = new("food_upper", "FOOD"),
        PetPotions = new("potions_upper", "POTIONS"), Gems = new("gems_upper", "GEMS");

    public static IReadOnlyList<StoreCategory> All { get; } = [Bundles, Coins, PetFood, PetPotions, Gems];

    internal string Title => Localization.Localize(Key, Text);
}
