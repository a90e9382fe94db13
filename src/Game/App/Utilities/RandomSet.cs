/*
 * Draws integers at random by weight from a pool of available items, and moves a drawn one to a
 * used pool unless replacement is on. use and replace carry an item with its weight between the
 * pools and adjust both totals, so roll can count on totalItemWeight being the sum over the
 * available items. reset brings the used ones back, and stream does so before it draws a series.
 */
namespace Game;

/// <summary>Weighted random choice of integers; a drawn item is set aside until the set is reset.</summary>
public sealed class RandomSet(bool replacement = false, Random? random = null)
{
    readonly Random random = random ?? Random.Shared;

    public bool replacement = replacement;
    readonly OrderedDictionary<int, int> items = [], used = [];
    int totalItemWeight, totalUsedWeight;

    /// <summary>
    /// Throws when the item is already available, since the dictionary takes a key once.
    /// </summary>
    public void add(int item, int weight)
    {
        items.Add(item, weight);
        totalItemWeight += weight;
    }

    public void addIntRange(int lowest, int highest)
    {
        for (var item = lowest; item <= highest; item++)
            add(item, 1);
    }

    /// <summary>0 when nothing can be drawn.</summary>
    public int roll(bool unweighted = false)
    {
        var total = unweighted ? items.Count : totalItemWeight;
        if (total <= 0)
            return 0;

        // The pick starts between 0 and total - 1 and falls by each weight until it is negative.
        // With weights 2 and 3, picks 0 and 1 give the first item, 2 to 4 the second.
        var pick = random.Next() % total;
        foreach (var (item, weight) in items)
        {
            pick -= unweighted ? 1 : weight;
            if (pick >= 0)
                continue;
            // This changes the dictionary being looped over, which works only because the return
            // follows at once.
            if (!replacement)
                use(item);
            return item;
        }
        return 0;
    }

    public void use(int item)
    {
        if (!items.Remove(item, out var weight))
            return;
        used.Add(item, weight);
        totalItemWeight -= weight;
        totalUsedWeight += weight;
    }

    public void replace(int item)
    {
        if (!used.Remove(item, out var weight))
            return;
        items.Add(item, weight);
        totalUsedWeight -= weight;
        totalItemWeight += weight;
    }

    public void reset()
    {
        // Loops over a copy, because replace removes from used.
        foreach (var (item, _) in used.ToArray())
            replace(item);
    }

    public void clear()
    {
        items.Clear();
        used.Clear();
        totalItemWeight = totalUsedWeight = 0;
    }

    public int count() => items.Count;
    public int remainingCount() => items.Count;
    public int getWeight(int item) => items.GetValueOrDefault(item);

    public List<int> stream(int count)
    {
        reset();
        var drawn = new List<int>();
        // Without replacement the weight can run out first, so the list may be shorter than count.
        while (drawn.Count < count && totalItemWeight > 0)
            drawn.Add(roll());
        return drawn;
    }

    public static int singleInRange(int lowest, int highest) => lowest + Random.Shared.Next() % (highest - lowest + 1);

    public static int singleInRange<T>(IReadOnlyList<T> range) where T : IConvertible => singleInRange(range[0].ToInt32(null), range[^1].ToInt32(null));

    public void printBuckets()
    {
        Log.Info($"avail( {string.Concat(items.Keys.Select(item => item + ", "))})");
        Log.Info($"used( {string.Concat(used.Keys.Select(item => item + ", "))})");
    }
}
