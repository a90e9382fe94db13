namespace Server;

/// <summary>Somebody's forest, or one of the game's own.</summary>
/// <param name="Seen">When its owner's game last told of it.</param>
/// <param name="Raided">By others since then; so with <paramref name="Chopped"/>.</param>
sealed record Forest(long Id, bool IsOwn, string Name, int Avatar, string Social, int Level, int Acorns, int Shields, string Trees, DateTimeOffset Seen, int Raided, int Chopped, int[] Counts)
{
    /// <summary>Nobody comes home to a ruin.</summary>
    const int MostVisits = 3;

    static readonly TimeSpan stillPlays = TimeSpan.FromMinutes(2);

    public bool MayBeRaided => Raided < MostVisits;

    public bool MayBeChopped => Chopped < MostVisits && Trees.Contains(ForestMap.Grown);

    public Dictionary<string, object?> ForGames(DateTimeOffset now) => new()
    {
        ["id"] = Id, ["name"] = Name, ["avatar"] = Avatar, ["fbid"] = Social, ["level"] = Level, ["acorns"] = Acorns, ["shields"] = Shields,
        ["raids_sent_count"] = Counts[0], ["raids_received_count"] = Counts[1], ["attacks_sent_count"] = Counts[2], ["attacks_received_count"] = Counts[3],
        ["offline"] = IsOwn || now - Seen > stillPlays, ["auto_created"] = IsOwn, ["map"] = ForestMap.ForGames(Trees),
    };
}
