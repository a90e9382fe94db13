/*
 * Builds the packs with their prices and contents. PackagesManager keeps one instance for the
 * running title, finds packs by id through All and writes the store's prices into them. The lists
 * must therefore hand out the same Package objects on each read, or those prices would be lost.
 * Specials is built on first use because its sales copy coin amounts from Coins, which a derived
 * class may override.
 */
using static Game.Currency;

namespace Game;

/// <summary>All packs that the app sells. A title with others overrides the lists.</summary>
public class PackageDefinitions
{
    const string Keys = "keys";

    /// <summary>Sales also name those that a title doesn't sell by themselves.</summary>
    readonly IReadOnlyList<Package> standardCoins =
    [
        CoinPack("id_removeAds1", 2.99f, Math.Max(10, App.getGameEcon.NoAdsStarterPackCoinAmount / 10m)),
        CoinPack("id_credits1", 0.99f, 24),
        CoinPack("id_credits199", 1.99f, 48),
        CoinPack("id_credits2", 2.99f, 72),
        CoinPack("id_credits3", 4.99f, 133),
        CoinPack("id_credits4", 9.99f, 290),
        CoinPack("id_credits5", 19.99f, 630),
        CoinPack("id_credits6", 49.99f, 1700),
        CoinPack("id_credits7", 29.99f, 940),
        CoinPack("id_credits8", 74.99f, 2600),
        CoinPack("id_credits9", 99.99f, 3600),
        CoinPack("id_credits10", 199.99f, 8000),
    ];

    /// <summary>
    /// Sale searches this list before standardCoins. An override that changes a pack thus changes
    /// the sales based on it, while a pack that it leaves out is still found in the standard list.
    /// </summary>
    public virtual IReadOnlyList<Package> Coins => standardCoins;

    /// <summary>
    /// Currency is written out in this list because plain Gems would mean this property, not the
    /// currency that the static using brings in.
    /// </summary>
    public virtual IReadOnlyList<Package> Gems { get; } =
    [
        Pack("id_gems1", 4.99f, Currency.Gems, 7),
        Pack("id_gems2", 9.99f, Currency.Gems, 16),
        Pack("id_gems3", 19.99f, Currency.Gems, 34),
        Pack("id_gems4", 49.99f, Currency.Gems, 112),
    ];

    public virtual IReadOnlyList<Package> PetsFood { get; } =
    [
        Pack("id_pets_food1", 4.99f, PetFood, 16),
        Pack("id_pets_food2", 14.99f, PetFood, 60),
        Pack("id_pets_food3", 24.99f, PetFood, 125),
        Pack("id_pets_food4", 49.99f, PetFood, 315),
    ];

    public virtual IReadOnlyList<Package> PetsPotions { get; } =
    [
        Pack("id_pets_potions1", 4.99f, PetPotions, 3500),
        Pack("id_pets_potions2", 14.99f, PetPotions, 10550),
        Pack("id_pets_potions3", 24.99f, PetPotions, 17600),
        Pack("id_pets_potions4", 49.99f, PetPotions, 35300),
    ];

    public virtual IReadOnlyList<Package> Bundles { get; } =
    [
        new("id_bundles4", 9.99f)
        {
            // These are final amounts: the 1500 coins don't pass through CoinPack and aren't
            // multiplied by CoinsPerPackUnit.
            Contents = { [Currency.Coins.Name] = 1500, [PetFood.Name] = 25 },
            Letters = { ["UNCOMMON"] = 3, ["COMMON"] = 5 },
            PurchaseCap = 10, Extra = 50, CreditPackage = "id_piggy_bank_lapse3",
        },
    ];

    /// <summary>Sales, tickets, piggy banks and keys.</summary>
    public virtual IReadOnlyList<Package> Specials => field ??=
    [
        Sale("id_waterfall_7", 49.99f, "id_credits8"),
        Sale("id_waterfall_6", 19.99f, "id_credits7"),
        Sale("id_waterfall_5", 9.99f, "id_credits5"),
        Sale("id_waterfall_0", 4.99f, "id_credits4"),
        Sale("id_waterfall_1", 2.99f, "id_credits4"),
        Sale("id_waterfall_2", 0.99f, "id_credits4"),
        Sale("id_waterfall_3", 1.99f, "id_credits5"),
        Sale("id_waterfall_4", 0.99f, "id_credits5"),
        Sale("id_starter_pack", 4.99f, "id_credits4"),
        new("id_piggy_bank_nonbuyer", 0.99f) { CreditPackage = "id_credits2" },
        new("id_piggy_bank_lapse1", 1.99f) { CreditPackage = "id_credits2" },
        new("id_piggy_bank_lapse2", 5.99f) { CreditPackage = "id_credits4" },
        new("id_piggy_bank_lapse3", 14.99f) { CreditPackage = "id_credits7" },
        new("id_silver_ticket_subscription", 2.99f),
        new("id_golden_ticket_subscription", 7.99f),
        new("id_keyPack1", 0.99f) { Contents = { [Keys] = 1 } },
        new("id_keyPack2", 1.99f) { Contents = { [Keys] = 2 } },
        new("id_keyPack3", 2.99f) { Contents = { [Keys] = 3 } },
    ];

    /// <summary>
    /// Joins the lists anew on each read, but with the same packs in them. Ids must be unique
    /// across the lists, since GetPackageById takes the first match. The first read also builds
    /// Specials, which throws if a sale names a pack that is in neither coin list.
    /// </summary>
    public IEnumerable<Package> All => [.. Coins, .. Gems, .. PetsFood, .. PetsPotions, .. Bundles, .. Specials];

    /// <summary>
    /// The amount is kept under the currency's name, the key that Package.Amount looks up; other
    /// currencies give 0 there.
    /// </summary>
    protected static Package Pack(string id, float price, Currency currency, decimal amount) => new(id, price) { Contents = { [currency.Name] = amount } };

    /// <summary>
    /// With a CoinsPerPackUnit of 10, the 24 of id_credits1 become 240 coins. The product is fixed
    /// when the pack is built, so a changed unit counts only after PackagesManager.Forget has
    /// dropped the catalogue.
    /// </summary>
    protected static Package CoinPack(string id, float price, decimal tens) => Pack(id, price, Currency.Coins, tens * App.Meta.CoinsPerPackUnit);

    /// <summary>The coins of a standard pack for another price.</summary>
    Package Sale(string id, float price, string pack) =>
        Pack(id, price, Currency.Coins, Coins.Concat(standardCoins).First(standard => standard.Id == pack).Amount(Currency.Coins.Name)) with { CreditPackage = pack };
}
