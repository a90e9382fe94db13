using Game;

namespace Quizmoor;

/// <summary>What a quiz costs.</summary>
static class QuizEntry
{
    /// <summary>False with too few coins: then the store has opened.</summary>
    /// <param name="again">Runs when the store is closed.</param>
    public static bool Pay(string source, Action? again = null)
    {
        if (Currency.Coins.TryCharge(QuizmoorEcon.Current.quizEntryCost, source))
        {
            CoinSounds.Deposit();
            return true;
        }
        GameStoreManager.ShowStore(StoreCategory.Coins, closed: _ => again?.Invoke(), point: TrackerPurchasePoints.level_complete_ooc);
        return false;
    }
}
