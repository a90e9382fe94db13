namespace QMB.Minigames.SnakeBlock;

/// <summary>What lies in a cell of the course.</summary>
public enum SnakeGridSpaceType { blank, obstacle, wordBlockadeValid, wordBlockadeInvalid, foodSpace, finishLine }

/// <summary>
/// The way through the desert, four lanes wide: sections of cacti and eggs, each with a row of signs at its end. It grows as it is read; a finish line follows the signs
/// that lead to the next flag.
/// </summary>
/// <param name="levels">To the next flag.</param>
/// <param name="teaches">The first section has no cacti, and an egg lies before the right sign.</param>
public sealed class SnakeBlockCourse(int levels, bool teaches = false)
{
    public const int Lanes = 4;
    const int LeadIn = 3, ShortestSection = 7, LongestSection = 14, LessonLength = 9;

    readonly List<SnakeGridSpaceType[]> rows = [.. Enumerable.Range(0, LeadIn).Select(_ => Row(SnakeGridSpaceType.blank))];
    int sections;

    public SnakeGridSpaceType[] this[int row]
    {
        get
        {
            while (rows.Count <= row)
                AppendWordRowSection();
            return rows[row];
        }
    }

    public static bool IsWords(SnakeGridSpaceType[] row) => row[0] is SnakeGridSpaceType.wordBlockadeValid or SnakeGridSpaceType.wordBlockadeInvalid;

    static SnakeGridSpaceType[] Row(SnakeGridSpaceType all) => [.. Enumerable.Repeat(all, Lanes)];

    void AppendWordRowSection()
    {
        var isLesson = teaches && sections == 0;
        var valid = Random.Shared.Next(Lanes);
        if (isLesson)
        {
            rows.AddRange(Enumerable.Range(0, LessonLength).Select(_ => Row(SnakeGridSpaceType.blank)));
            rows[^3][valid] = SnakeGridSpaceType.foodSpace;
        }
        else
            AppendLeadIn();
        var words = Row(SnakeGridSpaceType.wordBlockadeInvalid);
        words[valid] = SnakeGridSpaceType.wordBlockadeValid;
        rows.Add(words);
        if (++sections == levels)
            rows.Add(Row(SnakeGridSpaceType.finishLine));
    }

    /// <summary>The first and the last row stay free, so that one can change the lane before the signs.</summary>
    void AppendLeadIn()
    {
        var length = Random.Shared.Next(ShortestSection, LongestSection + 1);
        var places = Enumerable.Range(1, length - 1).ToList();
        places.Shuffle();
        var blockers = places.Take((int)((int)(0.2 * length) * 1.6)).ToHashSet();
        var section = Enumerable.Range(0, length).Select(_ => Row(SnakeGridSpaceType.blank)).ToList();
        var free = new List<SnakeGridSpaceType[]>();
        for (var i = 1; i < length - 1; i++)
            if (blockers.Contains(i))
                AppendBlockerRow(section[i], section[i - 1]);
            else
                free.Add(section[i]);
        for (var foods = Random.Shared.Next(3); foods > 0 && free.Count > 0; foods--)
        {
            var row = free[Random.Shared.Next(free.Count)];
            free.Remove(row);
            row[Random.Shared.Next(Lanes)] = SnakeGridSpaceType.foodSpace;
        }
        rows.AddRange(section);
    }

    /// <summary>Never closes all lanes, and after another one only goes on where that one was closed.</summary>
    static void AppendBlockerRow(SnakeGridSpaceType[] row, SnakeGridSpaceType[] before)
    {
        var goesOn = before.Contains(SnakeGridSpaceType.obstacle);
        for (var lane = 0; lane < Lanes; lane++)
            if (goesOn ? before[lane] == SnakeGridSpaceType.obstacle && Random.Shared.Next(5) > 0 : Random.Shared.Next(3) > 0)
                row[lane] = SnakeGridSpaceType.obstacle;
        if (row.All(cell => cell == SnakeGridSpaceType.obstacle))
            row[Random.Shared.Next(Lanes)] = SnakeGridSpaceType.blank;
    }
}
