namespace Game;

/// <summary>A club, as the game server describes it.</summary>
public sealed class Guild : EncodableModel
{
    [EncodeToSource("id", "")] public int ServerId;
    [EncodeToSource("name", "")] public string Name = "";
    [EncodeToSource("avatar", "")] public int AvatarId;
    [EncodeToSource("motto", "")] public string Motto = "";
    [EncodeToSource("tier", "")] public int tier = (int)GuildTier.Bronze_VI;
    [EncodeToSource("rank", "")] public int rank;
    [EncodeToSource("max_members", "")] public int maximumMembers;
    [EncodeToSource("private", "")] public bool InviteRequired;
    [EncodeToSource("vip_req", "")] public int requiredGolden;
    [EncodeToSource("member_count", "")] public int MemberCount;
    [EncodeToSource("active_members", "")] public int ActiveMemberCount;
    [EncodeToSource("points", "")] public decimal LeaguePoints;
    [EncodeToSource("points_multiplier", "")] public decimal LeaguePointsMultiplier = 1;
    [EncodeToSource("coins", "")] public decimal LeagueContributedCoins;
    [EncodeToSource("total_coins", "")] public decimal TotalRewardedCoins;
    [EncodeToSource("total_points", "")] public decimal TotalPoints;
    [EncodeToSource("total_leagues", "")] public int TotalLeagues;
    [EncodeToSource("level", "")] public int guildLevel = 1;

    /// <summary>One of the game's own making, for company.</summary>
    [EncodeToSource("own", "")] public bool IsOwn;

    /// <summary>As far as the server was asked for them; those with the most points first.</summary>
    public List<Profile> members = [];

    /// <summary>Only its leaders are told of them.</summary>
    public List<GuildJoinRequest> pendingRequests = [];

    /// <summary>The oldest line first.</summary>
    public List<string> chat = [], log = [];

    /// <summary>What clubs are ranked by.</summary>
    public decimal LeaguePointsFinal => decimal.Floor(LeaguePoints * LeaguePointsMultiplier);

    public bool IsFull => MemberCount >= maximumMembers;

    public bool IsAtTop => guildLevel >= LeaguesEconomy.GuildLevels.Length;

    /// <summary>Coins that were given towards the next level, and how many it takes.</summary>
    public (decimal Given, decimal Needed) LevelProgress
    {
        get
        {
            var spent = LeaguesEconomy.GuildLevels.Take(guildLevel).Sum(level => level.RequiredCoinSupport);
            return (Math.Max(0, LeagueContributedCoins - spent), LeaguesEconomy.GetNextLevel(guildLevel).RequiredCoinSupport);
        }
    }

    /// <summary>From 1; 0 for one who isn't a member.</summary>
    public int GetRankInGuildById(int id) =>
        members.OrderByDescending(member => member.leaguePoints).ThenByDescending(member => member.leagueCoins).ToList().FindIndex(member => member.ServerId == id) + 1;

    public Guild Copy()
    {
        var copy = new Guild();
        copy.Merge(this);
        return copy;
    }
}

/// <summary>Somebody who asks to be let in.</summary>
/// <param name="ServerId">Of the request.</param>
public sealed record GuildJoinRequest(int ServerId, Profile Sender);
