namespace Server;

/// <summary>What raids and attacks on a forest bring, by its place in the list of all forests. Games take these values over.</summary>
static class ForestEconomy
{
    public const int Forests = 50, FirstWithVisitors = 2, MostShields = 3;
    const int Streaks = 2, WordChests = 2, MysteryChests = 4, Parts = 6;

    public static readonly object ForGames = new
    {
        mystery_chest_forest_level_unlock = MysteryChests,
        word_streak_forest_level_unlock = Streaks,
        reward_chest_forest_level_unlock = WordChests,
        forests = Enumerable.Range(1, Forests).Select(forest => new { raid_min_max = new[] { Raid(forest).Least, Raid(forest).Most }, attack_rewards = new[] { 9 * forest - 3, 60 * forest - 20 } }).ToArray(),
    };

    public static int TreesIn(int forest) => forest switch { 1 => 10, 2 => 15, _ => 20 };

    /// <summary>The first that has room for so many trees.</summary>
    public static int FirstWith(int trees) => Enumerable.Range(1, 3).First(forest => trees <= TreesIn(forest) || forest == 3);

    public static (int Least, int Most) Raid(int forest) => (18 * forest - 6, 72 * forest - 24);

    /// <summary>What lies in the four places to dig: nothing, one part, one part and four, shuffled. Never more than there is.</summary>
    public static int[] Hide(int forest, int acorns)
    {
        var (least, most) = Raid(forest);
        var part = Math.Min(Random.Shared.Next(least / Parts, most / Parts + 1), acorns / Parts);
        int[] places = [0, part, part, 4 * part];
        Random.Shared.Shuffle(places);
        return places;
    }
}
