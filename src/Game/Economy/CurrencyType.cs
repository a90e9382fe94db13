/*
 * Keys the balance listeners in CurrencyController, one combined action per value.
 */
namespace Game;

public enum CurrencyType
{
    /// <summary>Coins.</summary>
    credits = 0,
    gems = 1,
    goldenCurrency = 2,
}
