namespace Game;

/// <param name="Last">−1: this rank and all below it.</param>
public sealed record LeaderboardTier(int First, int Last, int Reward)
{
    public string Ranks => LocalNumbers.Show(First) + (Last < 0 ? "+" : Last == First ? "" : "-" + LocalNumbers.Show(Last));

    public bool Holds(int rank) => rank >= First && (Last < 0 || rank <= Last);
}

/// <param name="IsOwn">One of the game's own players.</param>
public sealed record LeaderboardPlayerInfo(int Rank, string Name, int Avatar, int Apples, bool IsOwn, bool IsPlayer);
