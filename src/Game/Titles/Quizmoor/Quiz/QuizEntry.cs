using Game;

namespace Quizmoor;

/// <summary>What a quiz costs.</summary>
static class QuizEntry
{
    static QuizmoorPlayerPersistenceManager Kept => QuizmoorDataParser.Instance.playerPersistence;

    /// <summary>Who has paid and left before the first question pays nothing more.</summary>
    public static int Price => Kept.HasEntered ? 0 : QuizmoorEcon.Current.quizEntryCost;

    /// <summary>False with too few coins: then the store has opened.</summary>
    /// <param name="again">Runs when the store is closed.</param>
    public static bool Pay(string source, Action? again = null)
    {
        if (Price == 0)
            return true;
        if (Currency.Coins.TryCharge(Price, source))
        {
            Kept.Enter(true);
            CoinSounds.Deposit();
            return true;
        }
        GameStoreManager.ShowStore(StoreCategory.Coins, closed: _ => again?.Invoke(), point: TrackerPurchasePoints.level_complete_ooc);
        return false;
    }
}
