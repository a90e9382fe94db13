namespace Tessim;

/// <summary>Deals what it was given in a random order, each up to three times before it begins anew.</summary>
public sealed class PiecePool<T>(Func<IEnumerable<T>> all, Random? random = null) where T : notnull
{
    const int PickLimit = 3;

    readonly Random random = random ?? Random.Shared;
    readonly Dictionary<T, int> picked = [];
    readonly List<T> left = [];

    public T Draw()
    {
        if (left.Count == 0)
            Refill();
        var index = random.Next(left.Count);
        var drawn = left[index];
        if (++picked[drawn] == PickLimit)
            left.RemoveAt(index);
        return drawn;
    }

    public void Refill()
    {
        left.Clear();
        picked.Clear();
        foreach (var item in all())
        {
            left.Add(item);
            picked[item] = 0;
        }
    }
}
