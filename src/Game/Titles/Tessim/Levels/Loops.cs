using Game;

namespace Tessim;

/// <summary>Closed paths that are drawn on the board.</summary>
static class Loops
{
    const string DirectionSeed = "dir_randseed";

    public static LevelMechanicMetadata GetMetadata(Random random) => new() { mechanicType = MechanicType.Loops, mechanicData = { [DirectionSeed] = random.Next(1000) } };

    /// <summary>Half of them run the other way round, the same ones each time the level is made.</summary>
    public static void SetupLoops(GridLayout layout, LevelMechanicMetadata metadata)
    {
        var random = LooseValue.TryRead<int>(metadata.mechanicData.GetValueOrDefault(DirectionSeed), out var seed) ? new Random(seed) : Random.Shared;
        foreach (var path in ClosedPaths(layout).ToArray())
            if (random.Next(2) == 0)
                Reverse(path);
    }

    /// <summary>The cells of each in their order.</summary>
    public static IEnumerable<List<GridCellData>> ClosedPaths(GridLayout layout)
    {
        var open = (layout.extraGridData ?? []).Where(data => data.loopNextCell >= 0).ToDictionary(data => data.cellId);
        while (open.Count > 0)
        {
            var first = open.Values.First();
            var path = new List<GridCellData>();
            for (var next = first; next != null; next = open.GetValueOrDefault(next.loopNextCell))
            {
                open.Remove(next.cellId);
                path.Add(next);
            }
            if (path[^1].loopNextCell == first.cellId)
                yield return path;
        }
    }

    static void Reverse(List<GridCellData> path)
    {
        for (var i = 0; i < path.Count; i++)
            path[i].loopNextCell = path[(i + path.Count - 1) % path.Count].cellId;
    }
}
