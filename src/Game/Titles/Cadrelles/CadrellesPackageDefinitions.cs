/*
 * Lists the coin packs this title sells, each with its price and the coins it brings.
 */
using Game;

namespace Cadrelles;

public sealed class CadrellesPackageDefinitions : PackageDefinitions
{
    /// <summary>
    /// Built once with the object, so the economy must exist by then. The first pack brings a tenth
    /// of the economy's amount but at least 10: 250 gives 25, and 50 gives 10.
    /// </summary>
    public override IReadOnlyList<Package> Coins { get; } =
    [
        CoinPack("id_removeAds1", 2.99f, Math.Max(10, App.getGameEcon.NoAdsStarterPackCoinAmount / 10m)),
        CoinPack("id_credits1", 0.99f, 22),
        CoinPack("id_credits2", 2.99f, 66),
        CoinPack("id_credits3", 4.99f, 121),
        CoinPack("id_credits4", 9.99f, 264),
        CoinPack("id_credits5", 19.99f, 572),
        CoinPack("id_credits6", 49.99f, 1540),
        CoinPack("id_credits9", 99.99f, 3200),
    ];
}
