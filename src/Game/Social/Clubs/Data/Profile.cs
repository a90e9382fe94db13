/*
 * Carries one member's state between the server and the clubs code. ServerList creates records
 * like this and has them decode themselves, each attribute naming the server's key for its field.
 * LeaguesManager compares the club, roles and pending request with those it kept, to notice that
 * the player joined, left or rose.
 */
namespace Game;

/// <summary>A member of the clubs, as the game server describes it.</summary>
public sealed class Profile : EncodableModel
{
    [EncodeToSource("id", "")] public int ServerId = -1;
    [EncodeToSource("name", "")] public string Name = SocialManager.NoName;
    [EncodeToSource("level", "")] public int Level = 1;
    [EncodeToSource("llp", "")] public int LifetimeLeaguePoints;
    [EncodeToSource("last_season_lp", "")] public int LastSeasonLeaguePoints;
    [EncodeToSource("best_season_lp", "")] public int BestSeasonLeaguePoints;
    [EncodeToSource("last_season_rank", "")] public int LastSeasonRankInClub = -1;
    [EncodeToSource("avatar", "")] public int AvatarId;
    [EncodeToSource("fbid", "")] public string FacebookId = "";
    [EncodeToSource("use_fb", "")] public bool UseFacebook;
    /// <summary>
    /// Below 0 means no club; NoticeChange takes 0 and above for a real one.
    /// </summary>
    [EncodeToSource("guild_id", "")] public int GuildServerId = -1;
    [EncodeToSource("points", "")] public decimal leaguePoints;
    [EncodeToSource("leader", "")] public bool GuildMaster;
    [EncodeToSource("co_leader", "")] public bool Officer;
    [EncodeToSource("contributed_at", "")] public int contributedAt;
    [EncodeToSource("coins", "")] public decimal leagueCoins;
    /// <summary>
    /// Here 0, not -1, means no request is pending.
    /// </summary>
    [EncodeToSource("pending", "")] public int PendingGuildId;
    [EncodeToSource("mvp", "")] public bool mvp;
    [EncodeToSource("golden_currency", "")] public int goldenCurrency;
    [EncodeToSource("gt_subscription", "")] public bool hasSubscriptionActive;
    [EncodeToSource("active", "")] public bool isMemberActive;
    [EncodeToSource("word_player_iq", "")] public string wordIQ = "";

    /// <summary>One whom the game itself plays, for company.</summary>
    [EncodeToSource("own", "")] public bool IsOwn;

    public bool Leads => GuildMaster || Officer;

    /// <summary>
    /// The server's figure counts only when it reads as a number above zero; "-3" gives the game's
    /// base value instead.
    /// </summary>
    public float WordIQ => LooseValue.Read(wordIQ, 0f) is > 0 and var known ? known : App.getGameEcon.WIQ_BaseIQ;

    /// <summary>
    /// Seconds since 1970 in UTC: 86400 gives 2 January 1970.
    /// </summary>
    public DateTime ContributedAt => DateTime.UnixEpoch.AddSeconds(contributedAt);
}
