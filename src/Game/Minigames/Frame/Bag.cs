namespace QMB.Minigames;

/// <summary>Gives everything once, in random order, before anything comes again, also over several visits where it has a key.</summary>
/// <param name="key">What has been drawn is kept under it.</param>
public sealed class Bag<T>(IReadOnlyList<T> all, string? key = null)
{
    readonly List<int> drawn = Read(key, all.Count);

    /// <summary>What is still to come in this round.</summary>
    public IReadOnlyList<T> Left => [.. Enumerable.Range(0, all.Count).Except(drawn).Select(index => all[index])];

    public T Draw()
    {
        if (drawn.Count >= all.Count)
            drawn.Clear();
        var left = Enumerable.Range(0, all.Count).Except(drawn).ToList();
        var index = left[Random.Shared.Next(left.Count)];
        drawn.Add(index);
        if (key != null)
            Preferences.SetText(key, string.Join(',', drawn));
        return all[index];
    }

    /// <summary>The content may have become shorter since.</summary>
    static List<int> Read(string? key, int count) => key == null ? [] :
        [.. Preferences.GetText(key).Split(',').Select(text => int.TryParse(text, out var index) ? index : -1).Where(index => index >= 0 && index < count).Distinct()];
}
