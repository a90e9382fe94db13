using System.Collections;

namespace Game;

/// <summary>How a season ended for the player's club. It is kept until the player has collected the reward.</summary>
public sealed class SeasonResult
{
    public int Season { get; private init; }

    /// <summary>Below 0 for a player who was in no club.</summary>
    public decimal Reward { get; private init; }

    public bool Promoted { get; private init; }
    public bool Demoted { get; private init; }
    public int LastRank { get; private init; }
    public int LastTier { get; private init; }
    public decimal LastMultiplier { get; private init; }

    /// <summary>The clubs of the group, the best first.</summary>
    public List<Guild> Ranking { get; private init; } = [];

    /// <summary>The one that the player was in.</summary>
    public int? Club => Ranking.Find(club => club.rank == LastRank)?.ServerId;

    /// <summary>Who did most for the club.</summary>
    public List<Profile> Mvps { get; private init; } = [];

    public static SeasonResult Example() => new()
    {
        Season = 1, Reward = 150, Promoted = true, LastRank = 2, LastTier = (int)GuildTier.Bronze_VI, LastMultiplier = 1.5m,
        Mvps = [new() { Name = "Clever Koala" }, new() { Name = "Lucky Llama", AvatarId = 3 }, new() { Name = "The Wonderful Wombat", AvatarId = 5 }],
        Ranking = [.. Enumerable.Range(1, 15).Select(rank => new Guild { ServerId = rank, Name = $"Club {rank}", AvatarId = rank, rank = rank, LeaguePoints = 1600 - rank * 100 })],
    };

    /// <summary>Null when the answer holds none.</summary>
    public static SeasonResult? Read(IDictionary? answer)
    {
        if (answer?["season_rewards"] is not IDictionary result || !LooseValue.TryRead<int>(result["season"], out var season))
            return null;
        return new()
        {
            Season = season,
            Reward = LooseValue.Read<decimal>(result["reward"], 0),
            Promoted = LooseValue.Read(result["promoted"], false),
            Demoted = LooseValue.Read(result["demoted"], false),
            LastRank = LooseValue.Read(result["last_rank"], -1),
            LastTier = LooseValue.Read(result["last_tier"], -1),
            LastMultiplier = LooseValue.Read(result["last_points_multiplier"], 1m),
            Ranking = ServerList.Read<Guild>(answer["season_ranks"]),
            Mvps = ServerList.Read<Profile>(answer["mvp_ranks"]),
        };
    }

    /// <summary>The part of an answer that <see cref="Read"/> needs.</summary>
    public static string Keep(IDictionary answer) =>
        Json.Write(new Hashtable { ["season_rewards"] = answer["season_rewards"], ["season_ranks"] = answer["season_ranks"], ["mvp_ranks"] = answer["mvp_ranks"] });
}
