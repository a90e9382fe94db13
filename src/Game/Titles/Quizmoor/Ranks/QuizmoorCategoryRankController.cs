using Game;

namespace Quizmoor;

/// <summary>The player's ranks: each sub-category has its own, and right answers raise it.</summary>
public static class QuizmoorCategoryRankController
{
    public static int Highest => QuizmoorEcon.Ranks.Length;

    /// <summary>The share of the next rank that is done; all of it at the highest.</summary>
    public static float GetCategoryProcess(QuizmoorSubCategoryProgress progress) =>
        progress.rank >= Highest ? 1 : (float)progress.rankProgress / QuizmoorEcon.Ranks[progress.rank].Goal;

    /// <summary>Counts a right answer. The coins for a new rank are paid with it, so that they can't get lost.</summary>
    public static QuizmoorCategoryRankProgress ProcessCategoryRank(string categoryName, QuizmoorSubCategoryProgress progress)
    {
        var before = GetCategoryProcess(progress);
        if (progress.rank >= Highest)
            return new(categoryName, before, before);
        var (goal, reward) = QuizmoorEcon.Ranks[progress.rank];
        progress.rankProgress++;
        if (progress.rankProgress < goal)
            return new(categoryName, before, GetCategoryProcess(progress));
        (progress.rank, progress.rankProgress) = (progress.rank + 1, 0);
        Currency.Coins.Pay(reward, "Category Rank Complete");
        return new(categoryName, before, 1, progress.rank);
    }
}
