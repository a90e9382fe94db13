/*
 * Counts what the player gives to the club and reports it to analytics. Coins, points and messages
 * add to saved totals as they happen; TrackDay sends the day's totals and StartDay clears them.
 * Joining, leaving and collecting a season each send an event of their own, set off by
 * NoticeChange and CollectSeason. Events are sent through Track, while DescribePlayer only fills
 * in properties of the player for its caller.
 */
namespace Game;

/// <summary>What analytics hear of the clubs, with totals of the day and of all time.</summary>
public partial class LeaguesManager
{
    const string CoinsToday = "my_credit_ctrb", PointsToday = "my_lp_ctrb_wins", Unknown = "n/a", None = "None";

    [SoftSaved(CoinsToday)] decimal coinsToday;
    [SoftSaved("my_credit_ctrb_lifetime")] decimal coinsGiven;
    [SoftSaved(PointsToday)] int pointsToday;
    [SoftSaved("Total Club Wall Posts Made")] int messagesSent;
    /// <summary>
    /// Default until the first StartDay, afterwards the UTC midnight that followed the latest one.
    /// </summary>
    [SoftSaved("vrm_daily_event_rollover")] DateTime nextReport;
    [SoftSaved("lastNameChange")] internal DateTime LastNameChange;
    [SoftSaved("lastAvatarChange")] internal DateTime LastAvatarChange;

    /// <summary>What the player has brought to the club.</summary>
    internal DebugTrail DebugLogicLogs { get; } = new();

    public override void DescribePlayer(Dictionary<string, object> tracked)
    {
        var (club, me) = (Data.MyGuild, Data.MyProfile);
        tracked["League Member"] = club != null;
        tracked["Leagues Leader"] = club != null && me.GuildMaster;
        tracked["Leagues Co-Leader"] = club != null && me.Officer;
        tracked["Club Name"] = club?.Name ?? "";
        tracked["Club Level"] = club?.guildLevel ?? -1;
        tracked["Club ID"] = club?.ServerId ?? -1;
        // The present points and the lifetime points are separate fields, and their sum is
        // reported.
        tracked["League Points"] = me.leaguePoints + me.LifetimeLeaguePoints;
        tracked["Golden Currency"] = Currency.Golden.Count;
        tracked["Golden Currency Extra Words"] = App.Player.Properties.LifetimeGoldenFromExtraWords;
        tracked["Lifetime Profile Avatar Changes"] = App.Player.Properties.LifetimeProfileAvatarChanges;
        tracked["Lifetime Profile Name Changes"] = App.Player.Properties.LifetimeProfileNameChanges;
        tracked["League Contributions"] = coinsGiven;
        tracked["Club Chats Sent"] = messagesSent;
        tracked["League Inactive Member"] = !me.isMemberActive;
        tracked["Leagues Tier Current"] = club != null ? ((GuildTier)club.tier).ToString() : None;
        // Known only while a season's result waits to be collected; a missing tier is read as -1
        // and so gives "None".
        tracked["Leagues Tier Previous"] = club != null && Season is { LastTier: > 0 } last ? ((GuildTier)last.LastTier).ToString() : None;
    }

    /// <summary>
    /// Both totals are saved before the club is looked up, so a gift still counts when no club is
    /// known and no event can be sent.
    /// </summary>
    internal void TrackCoins(decimal coins, string source)
    {
        (coinsToday, coinsGiven) = (coinsToday + coins, coinsGiven + coins);
        Save();
        if (Data.MyGuild is not { } club)
            return;
        Track(Events.LEAGUES_CONTRIBUTION, new()
        {
            ["Source"] = source, ["Amount Contributed"] = coins, ["Club Name"] = club.Name, ["Club ID"] = club.ServerId, ["League Tier"] = (GuildTier)club.tier,
            ["Club Level"] = club.guildLevel, ["Num Members"] = club.MemberCount, ["Total Coin Contribution of Club"] = club.LeagueContributedCoins,
        });
        AddDebugLogicLog("#D3FB57", $"+{coins:#,##0} COINS", "#5F7AB9", "Leagues Contribution");
    }

    internal void TrackMessage()
    {
        messagesSent++;
        Save();
    }

    /// <summary>The first answer after midnight reports the day before.</summary>
    internal void TrackDay()
    {
        // The first run only opens a day: started on the 5th at 10:00 UTC, it sets the next report
        // to the 6th at 00:00.
        if (nextReport == default)
            StartDay();
        // Without a known club nothing is sent or cleared, so the totals wait for a later call.
        if (DateTimeCheat.UtcNow <= KeptTime.Until(nextReport, 1) || Data.MyGuild is not { } club)
            return;
        // On the 6th this is the 5th at midnight; a name or picture change counts only if its date
        // is the 5th.
        var yesterday = DateTimeCheat.UtcNow.Date.AddDays(-1);
        var tracked = Describe(club);
        tracked["My Point Contribution"] = pointsToday;
        tracked["My Coin Contribution"] = coinsToday;
        tracked["Total Coin Contribution of Club"] = club.LeagueContributedCoins;
        tracked["Profile Avatar Changed"] = LastAvatarChange.Date == yesterday;
        tracked["Profile Name Changed"] = LastNameChange.Date == yesterday;
        Track(Events.LEAGUES_DAILY_ROLLOVER, tracked);
        // Must come after the event, because it zeroes the totals just reported and sets the next
        // midnight.
        StartDay();
    }

    /// <summary>
    /// Called once the server has answered a delivery and before EndDelivery sets its points to
    /// zero. No event is sent here; the points go out with the daily report.
    /// </summary>
    void TrackPoints(int points)
    {
        pointsToday += points;
        Save();
        AddDebugLogicLog("#24DDEA", $"+{points:#,##0} POINTS", "#C7325F", "From Winnings");
    }

    void AddDebugLogicLog(string color, string what, string sourceColor, string source) =>
        DebugLogicLogs.Add($"<color={color}>{what}</color> : <color={sourceColor}>{source}</color>");

    void TrackJoined(bool hasFounded)
    {
        // The daily totals start again, so that what was given to an earlier club isn't reported
        // for this one.
        StartDay();
        // The club's record may not have come yet. KnownGuild already holds the new id, since
        // NoticeChange sets it before calling this.
        var tracked = Data.MyGuild is { } club ? Describe(club) : new()
        {
            ["Club Name"] = "Guild Not Yet Known", ["Club ID"] = KnownGuild, ["Club Level"] = -1, ["Club Requirement"] = -1, ["League Tier"] = "Guild Not Yet Known",
            ["Num Members"] = -1,
        };
        tracked["Existing Club"] = !hasFounded;
        tracked["Leader"] = Data.MyProfile.GuildMaster;
        Track(Events.LEAGUES_GUILD_JOIN, tracked);
    }

    /// <summary>
    /// Takes the id of the club left, because KnownGuild has already moved on. That club may no
    /// longer be among the known ones, and its details are then "n/a".
    /// </summary>
    void TrackLeft(int id, bool wasKicked)
    {
        var club = Data.GetGuild(id);
        var tracked = new Dictionary<string, object>
        {
            ["Club Name"] = club?.Name ?? Unknown, ["Club ID"] = id, ["Club Level"] = club?.guildLevel ?? (object)Unknown, ["Num Members"] = club?.MemberCount ?? (object)Unknown,
            ["League Tier"] = club != null ? (GuildTier)club.tier : Unknown, ["Was Kicked"] = wasKicked,
        };
        if (wasKicked)
            tracked["Inactive Member"] = !Data.MyProfile.isMemberActive;
        Track(Events.LEAGUES_GUILD_LEAVE, tracked);
    }

    /// <summary>
    /// CollectSeason calls this before it forgets the result. A player without a club now has no
    /// present tier, so the old one is given for both: a last tier of 3 is reported as 3 and 3.
    /// </summary>
    void TrackSeason(SeasonResult season) => Track(Events.LEAGUES_SEASON_ROLLOVER, new()
    {
        ["Previous Tier"] = (GuildTier)season.LastTier, ["Current Tier"] = (GuildTier)(Data.MyGuild?.tier ?? season.LastTier), ["Multiplier Level"] = season.LastMultiplier,
        ["Club Promoted"] = season.Promoted, ["Club Demoted"] = season.Demoted, ["Amount Earned"] = season.Reward, ["Rank"] = season.LastRank,
        ["Member Rank"] = Data.MyProfile.LastSeasonRankInClub, ["Player League Points"] = Data.MyProfile.LastSeasonLeaguePoints,
    });

    /// <summary>
    /// Clears only the daily totals; the lifetime coins and the message count go on.
    /// </summary>
    void StartDay()
    {
        (coinsToday, pointsToday, nextReport) = (0, 0, DateTimeCheat.UtcNow.Date.AddDays(1));
        Save();
    }

    static Dictionary<string, object> Describe(Guild club) => new()
    {
        ["Club Name"] = club.Name, ["Club ID"] = club.ServerId, ["Club Level"] = club.guildLevel, ["Club Requirement"] = club.requiredGolden,
        ["League Tier"] = (GuildTier)club.tier, ["Num Members"] = club.MemberCount,
    };

    /// <summary>
    /// Without a tracker the event is dropped and not kept for later.
    /// </summary>
    static void Track(string name, Dictionary<string, object> tracked) => App.Tracker?.track(name, tracked);
}
