namespace Game;

/// <summary>Which letter stands where on the wheel: entry p is the letter at place p, counter-clockwise from the top.</summary>
static class WheelOrder
{
    /// <summary>Some letters spell an answer whichever way they stand, such as those of STOP, SPOT, POST and OPTS.</summary>
    const int MostTries = 60;

    /// <summary>The same for a place in the chapter, whenever it is played, and none that spells one of the answers around the ring.</summary>
    public static List<int> Of(IReadOnlyList<string> letters, int seed, IReadOnlyCollection<string> answers)
    {
        var (order, random) = (Enumerable.Range(0, letters.Count).ToList(), new Random(seed));
        order.Shuffle(random);
        for (var tries = 0; tries < MostTries && GivesAway(order, letters, answers); tries++)
            order.Shuffle(random);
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
    public static List<int> Other(List<int> before, IReadOnlyList<string> letters, IReadOnlyCollection<string> answers)
    {
        var (order, old) = (before.ToList(), Text(before, letters));
        for (var tries = 0; letters.Distinct().Count() > 1 && (Text(order, letters) == old || tries < MostTries && GivesAway(order, letters, answers)); tries++)
            order.Shuffle();
        return order;
    }

    /// <summary>An answer of all letters can be read off, from whichever letter and in either direction.</summary>
    static bool GivesAway(List<int> order, IReadOnlyList<string> letters, IReadOnlyCollection<string> answers)
    {
        var ring = Text(order, letters);
        var (there, back) = (ring + ring, string.Concat((ring + ring).Reverse()));
        return answers.Any(answer => answer.Length == ring.Length && (there.Contains(answer) || back.Contains(answer)));
    }

    static string Text(List<int> order, IReadOnlyList<string> letters) => string.Concat(order.Select(index => letters[index])).ToUpperInvariant();

    static bool IsSame(string letter, char wanted) => letter.Equals(wanted.ToString(), StringComparison.OrdinalIgnoreCase);
}
