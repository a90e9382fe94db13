using System.Collections;
using Game;

namespace QMB.Minigames;

/// <summary>The ladder of ranks, as built in or as the server has it for a game.</summary>
public sealed class MinigameRankData
{
    static readonly int[] usualCheckpoints = [5, 15, 25, 35, 50, 75, 100];

    public List<MinigameLevelRank> ranks { get; private set; } =
    [
        new(0, 85, "None", usualCheckpoints),
        new(100, 60, "Gold", usualCheckpoints),
        new(200, 30, "Platinum", usualCheckpoints),
        new(300, 10, "Ruby", usualCheckpoints),
        new(400, 0.5m, "Diamond", usualCheckpoints),
        new(500, 0.5m, "Master", usualCheckpoints),
    ];

    /// <summary>The last level that can be reached.</summary>
    public int Top => ranks[^1].rankLevel + ranks[^1].rankCheckpoints[^1];

    /// <summary>A ladder on which nobody could climb is passed over.</summary>
    public void Read(IList given)
    {
        var read = given.OfType<IDictionary>().Select(rank => new MinigameLevelRank(LooseValue.Read(rank["level"], 0), LooseValue.Read(rank["pct"], 0m), LooseValue.TextOf(rank["name"]),
            KnobLists.Integers(rank["checkpoints"]) ?? [])).ToList();
        if (read.Count > 0 && read.TrueForAll(rank => rank.rankCheckpoints.Count > 0))
            ranks = read;
    }
}
