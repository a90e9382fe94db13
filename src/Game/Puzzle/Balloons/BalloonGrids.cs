namespace Game;

/// <summary>A grid costs a fraction of a millisecond: builds many, plays each through, and takes the prettiest.</summary>
public static class BalloonGrids
{
    const int Tries = 250;

    /// <param name="backwards">How many of ten words read from right to left or upwards.</param>
    /// <param name="seen">For a mix that the player pays for: the word that lay open before, which mustn't come first again.</param>
    public static CadrelleLevelData Create(IReadOnlyCollection<string> words, int backwards, Random random, string? seen = null)
    {
        var generator = new CadrellesGridGenerator(random) { Backwards = backwards };
        CadrelleLevelData? best = null;
        var least = double.MaxValue;
        for (var i = 0; i < Tries; i++)
        {
            if (generator.Generate(words) is not { } level || level.gridSolutionData[0].word == seen)
                continue;
            var cost = Ugliness(level);
            // The replay costs more than the grid: only for one that would win.
            if (cost >= least || !IsChain(level))
                continue;
            (best, least) = (level, cost);
        }
        // Words such as EAR and EARRING leave no clean chain: then any grid that can be cleared. Without room for all, the longest goes.
        return best ?? generator.Generate(words) ?? Create([.. words.OrderBy(word => word.Length).SkipLast(1)], backwards, random);
    }

    /// <summary>At every step one word can be swiped, in one place, and it is the planned one: nobody can leave the plan.</summary>
    public static bool IsChain(CadrelleLevelData level)
    {
        var field = new BalloonField(level);
        var remaining = level.gridSolutionData.Select(planned => planned.word).ToList();
        foreach (var planned in level.gridSolutionData)
        {
            if (field.Open(remaining).Any(open => open.slotSequence.Except(planned.slotSequence).Any()) || field.Next(remaining) != planned)
                return false;
            field.Remove(field.Find(planned.slotSequence)!);
            remaining.Remove(planned.word);
        }
        return field.Slots.Count == 0;
    }

    /// <summary>Large balloons first; then no hole in the outline, no long tails, both sides alike.</summary>
    static double Ugliness(CadrelleLevelData level)
    {
        var (columns, rows) = (level.columnLimit, level.gridData.Count / level.columnLimit);
        var heights = Enumerable.Range(0, columns).Select(column => Enumerable.Range(0, rows).Count(row => level.gridData[column + row * columns].Length > 0)).ToArray();
        var holes = heights.Select((height, column) => Math.Max(0, Math.Min(heights[..(column + 1)].Max(), heights[column..].Max()) - height)).Sum();
        var tails = heights.Zip(heights.Skip(1), (a, b) => Math.Max(0, Math.Abs(a - b) - 1)).Sum();
        var sides = heights.Zip(heights.Reverse(), (a, b) => Math.Abs(a - b)).Sum() / 2.0;
        return 4 * Math.Max(columns, rows) + 3 * holes + 2 * tails + sides;
    }
}
