namespace Game;

/// <summary>Short forms for what screens do to objects, graphics, numbers and lists.</summary>
public static class PluginExtension
{
    /// <summary>The same seed gives the same order.</summary>
    public static void Shuffle<T>(this List<T> list, int? seed = null) => list.Shuffle(seed is { } known ? new Random(known) : Random.Shared);

    /// <summary>Draws nothing for less than two items.</summary>
    public static void Shuffle<T>(this List<T> list, Random random)
    {
        for (var n = list.Count; n > 1; n--)
        {
            var k = random.Next(n);
            (list[k], list[n - 1]) = (list[n - 1], list[k]);
        }
    }
}
