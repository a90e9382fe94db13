using System.Collections;

namespace Game;

/// <summary>What the server has told of the clubs, and the calls that ask it for more. It changes only by the server's answers.</summary>
public sealed partial class LeaguesDataController(LeaguesManager manager)
{
    readonly Dictionary<int, Guild> known = [];
    long lastAnswer;
    bool isMoving, mayHaveMoved;

    /// <summary>The player as a member; before the first answer one without a club.</summary>
    public Profile MyProfile { get; private set; } = new();

    /// <summary>Null without a club, or before it is known.</summary>
    public Guild? MyGuild => GetGuild(MyProfile.GuildServerId);

    /// <summary>The server has told of the player at least once.</summary>
    public bool IsKnown => MyProfile.ServerId >= 0;

    public List<Guild> GuildsToJoin { get; private set; } = [];
    public List<Guild> GuildsInvited { get; private set; } = [];
    public List<Guild> GuildsFound { get; private set; } = [];

    /// <summary>The player's group, the best first.</summary>
    public List<Guild> GuildsInMyTier { get; private set; } = [];

    /// <summary>A call of the player's own changes the club: what follows is no surprise.</summary>
    internal bool IsMoving => isMoving || mayHaveMoved;

    public Guild? GetGuild(int id) => known.GetValueOrDefault(id);

    /// <summary>Every accepted answer passes here first.</summary>
    void Take(IDictionary answer)
    {
        if (answer["guild"] is IDictionary guild)
            Remember(ServerList.Read<Guild>(guild));
        if (answer["myself"] is not IDictionary me || LooseValue.Read(answer["order"], 0L) is var order && order < lastAnswer)
            return;
        lastAnswer = order;
        MyProfile = ServerList.Read<Profile>(me);
        // A player who comes to another device is still the one whom the others know.
        if (manager.KnownGuild == LeaguesManager.NeverInClubs && MyProfile.Name != SocialManager.NoName)
        {
            (App.Player.Properties.profile_name, App.Player.Properties.profile_avatar_id) = (MyProfile.Name, MyProfile.AvatarId);
            App.Player.Properties.Save(true);
        }
        manager.NoticeChange(MyProfile);
        mayHaveMoved = false;
        manager.TrackDay();
    }

    /// <summary>Members, requests and chat come with answers of their own and stay.</summary>
    Guild Remember(Guild guild)
    {
        if (known.TryGetValue(guild.ServerId, out var before))
            before.Merge(guild);
        else
            known[guild.ServerId] = before = guild;
        return before;
    }

    List<Guild> RememberAll(object? list) => ServerList.Read<Guild>(list).ConvertAll(Remember);

    static List<GuildJoinRequest> Requests(object? list) =>
        [.. (list as IList ?? new List<object>()).OfType<IDictionary>().Where(request => request["membership"] is IDictionary)
            .Select(request => new GuildJoinRequest(LooseValue.Read(request["id"], 0), ServerList.Read<Profile>((IDictionary)request["membership"]!)))];
}
