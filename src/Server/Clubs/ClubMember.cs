namespace Server;

/// <summary>Somebody who can be in a club: a player, or one whom the game itself plays.</summary>
/// <param name="User">0 for the game's own.</param>
/// <param name="Club">0 without one.</param>
public sealed record ClubMember(long Id, long User, long Club, ClubRole Role, string Name, int Golden, bool IsActive)
{
    public bool IsOwn => User == 0;
    public bool Leads => Role == ClubRole.Leader;
    public bool Helps => Role != ClubRole.Member;

    /// <summary>The leader removes anyone, a co-leader plain members, and a plain member those who no longer play.</summary>
    public bool MayRemove(ClubMember other) => Club == other.Club && (Id == other.Id || Role switch
    {
        ClubRole.Leader => true,
        ClubRole.CoLeader => !other.Helps,
        _ => !other.IsActive,
    });
}
