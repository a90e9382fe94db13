namespace Game;

/// <summary>Which letter stands where on the wheel: entry p is the letter at place p, counter-clockwise from the top.</summary>
static class WheelOrder
{
    /// <summary>The same for a place in the chapter, whenever it is played.</summary>
    public static List<int> Of(int letters, int seed)
    {
        var order = Enumerable.Range(0, letters).ToList();
        order.Shuffle(seed);
        return order;
    }

    /// <summary>The word reads clockwise with its second letter at the top; letters that it doesn't use follow it.</summary>
    public static List<int> Reading(string word, IReadOnlyList<string> letters)
    {
        var clockwise = new List<int>();
        foreach (var wanted in word)
            if (Enumerable.Range(0, letters.Count).Except(clockwise).FirstOrDefault(index => IsSame(letters[index], wanted), -1) is var found and >= 0)
                clockwise.Add(found);
        clockwise.AddRange(Enumerable.Range(0, letters.Count).Except(clockwise).ToArray());
        return [.. Enumerable.Range(0, letters.Count).Select(place => clockwise[(1 - place + letters.Count) % letters.Count])];
    }

    /// <summary>One that reads differently, where there is one: equal letters that change places don't make it.</summary>
    public static List<int> Other(List<int> before, IReadOnlyList<string> letters)
    {
        var order = before.ToList();
        while (letters.Distinct().Count() > 1 && order.Select(index => letters[index]).SequenceEqual(before.Select(index => letters[index])))
            order.Shuffle();
        return order;
    }

    static bool IsSame(string letter, char wanted) => letter.Equals(wanted.ToString(), StringComparison.OrdinalIgnoreCase);
}
