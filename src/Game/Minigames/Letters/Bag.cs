namespace QMB.Minigames;

/// <summary>Gives everything once, in random order, before anything comes again.</summary>
public sealed class Bag<T>(IReadOnlyList<T> all)
{
    readonly List<T> left = [];

    /// <summary>What is still to come in this round.</summary>
    public IReadOnlyList<T> Left => left;

    public T Draw()
    {
        if (left.Count == 0)
            left.AddRange(all);
        var drawn = Random.Shared.Next(left.Count);
        var item = left[drawn];
        left.RemoveAt(drawn);
        return item;
    }
}
