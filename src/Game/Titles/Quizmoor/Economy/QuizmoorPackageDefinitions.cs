/*
 * Lists what the store sells in the quiz, as coin packs, gem packs and one bundle, each with its
 * product id and price. The lists are built once per instance.
 */
using Game;

namespace Quizmoor;

/// <summary>What the quiz sells: above all gems, for help in a quiz.</summary>
public sealed class QuizmoorPackageDefinitions : PackageDefinitions
{
    public override IReadOnlyList<Package> Coins { get; } =
    [
        CoinPack("id_credits1", 0.99f, 28), CoinPack("id_credits2", 2.99f, 85), CoinPack("id_credits3", 4.99f, 160),
        CoinPack("id_credits4", 9.99f, 340), CoinPack("id_credits5", 19.99f, 740), CoinPack("id_credits6", 49.99f, 2000),
    ];

    /// <summary>
    /// The first entry is a gem pack too, whatever its id says: it brings 200 gems.
    /// </summary>
    public override IReadOnlyList<Package> Gems { get; } =
    [
        Pack("id_removeAds1", 2.99f, Currency.Gems, 200), Pack("id_gems1", 0.99f, Currency.Gems, 120), Pack("id_gems2", 2.99f, Currency.Gems, 360),
        Pack("id_gems3", 4.99f, Currency.Gems, 665), Pack("id_gems4", 9.99f, Currency.Gems, 1450), Pack("id_gems5", 19.99f, Currency.Gems, 3150),
        Pack("id_gems6", 49.99f, Currency.Gems, 8500),
    ];

    public override IReadOnlyList<Package> Bundles { get; } =
    [
        new("Orlinde_bundle1", 9.99f)
        {
            // Contents are keyed by the currency's Name, not by the currency itself.
            Contents = { [Currency.Coins.Name] = 1700, [Currency.Gems.Name] = 850, [Currency.Golden.Name] = 5000 }, PurchaseCap = 8, Extra = 50, CreditPackage = "id_piggy_bank_lapse3",
        },
    ];
}
