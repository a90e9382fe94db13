using Game;

namespace Quizmoor;

/// <summary>What a quiz costs.</summary>
static class QuizEntry
{
    /// <summary>Who has paid and left before the first question, or whose game ended in the middle of good answers, pays nothing more.</summary>
    public static int Price => Features.Get<QuizmoorDataParser>()?.playerPersistence.HasEntered == true ? 0 : QuizmoorEcon.Current.quizEntryCost;

    /// <summary>False with too few coins: then the store has opened.</summary>
    /// <param name="again">Runs when the store is closed.</param>
    public static bool Pay(string source, Action? again = null)
    {
        if (Price == 0)
            return true;
        if (Currency.Coins.TryCharge(Price, source))
        {
            QuizmoorDataParser.Instance.playerPersistence.Enter(true);
            CoinSounds.Deposit();
            return true;
        }
        GameStoreManager.ShowStore(StoreCategory.Coins, closed: _ => again?.Invoke(), point: TrackerPurchasePoints.level_complete_ooc);
        return false;
    }
}
