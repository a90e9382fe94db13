using System.Security.Cryptography;

namespace Server;

/// <summary>
/// Who came to the game by whose invitation, and how far they are since. The inviter's game pays for them and remembers in the player's record for whom it has.
/// </summary>
public sealed class Invites(Database database) : Subject
{
    /// <summary>Whoever has played so far needs no invitation any more.</summary>
    const int KnowsTheGame = 10;

    /// <summary>Friends of one player who come in a day, and from one network ever: more than that are made up.</summary>
    const int MostInADay = 20, MostOfNetwork = 5;

    static readonly TimeSpan day = TimeSpan.FromDays(1);

    public override string[] Schema =>
    [
        "create table inviters (user integer primary key, code integer not null unique)",
        "create table recruits (user integer primary key, inviter integer not null, joined integer not null)",
        "create index recruits_inviter on recruits (inviter)",
        "create table visits (address text primary key, code integer not null, made integer not null)",
        "alter table visits add column player integer not null default 0",
        "alter table recruits add column network text not null default ''",
    ];

    public override string[] Times => ["recruits.joined", "visits.made"];

    public override void Map(Routes routes)
    {
        routes.Get("/api/recruits", Profile);
        routes.Post("/api/recruits", Join);
        routes.Get("/api/ambassador_queues", Waiting);
        routes.Post("/api/word/resets/{user}/recruits", Forget);
        routes.Page("/invite", Welcome);
    }

    /// <summary>Where a link leads. The game that is then started on the same computer finds out by whom it was recommended.</summary>
    string Welcome(Call call)
    {
        var code = call.Long("a");
        var title = database.First($"select title from inviters join users on users.id = user where code = {code}", row => row.Text(0)) ?? throw new Refusal("This invitation isn't known here.");
        database.Run($"insert or replace into visits (address, code, made) values ({call.Address}, {code}, {call.Now})");
        return WebPage.Welcome($"Come and play {title}!", "<p>A friend invites you to a calm word game. Start it on this computer today, and your friend will be thanked:</p>",
            $"./play --title {title} --server {call.Server}");
    }

    /// <summary>The inviter whose link was opened at the caller's address; each visit brings one player, whose game asks again when the answer got lost.</summary>
    Answer Waiting(Call call)
    {
        database.Run($"delete from visits where made < {call.Now - day}");
        var code = database.First($"select code from visits where address = {call.Address} and player in (0, {call.User})", row => (long?)row.Long(0)) ?? throw new Refusal("Nobody has invited this player");
        database.Run($"update visits set player = {call.User} where address = {call.Address}");
        return new() { ["amb_code"] = code.ToString() };
    }

    Answer Profile(Call call)
    {
        AssertOwn(call);
        return new()
        {
            ["profile"] = new { m_id = CodeOf(call.User) },
            ["invites"] = database.All($"select code, level from recruits join inviters on inviters.user = recruits.user join users on users.id = recruits.user where inviter = {call.User} order by joined",
                row => new { m_id = row.Int(0), level = row.Int(1) }),
        };
    }

    /// <summary>A game whose first answer got lost asks again.</summary>
    Answer Join(Call call)
    {
        AssertOwn(call);
        var inviter = database.First($"select user from inviters where code = {call.Long("amb_code")}", row => (long?)row.Long(0)) ?? throw new Refusal("Nobody invites with this code");
        var earlier = database.First($"select inviter from recruits where user = {call.User}", row => (long?)row.Long(0));
        if (earlier == inviter)
            return new();
        if (earlier != null)
            throw new Refusal("Somebody else was faster");
        var level = database.First($"select level from users where id = {call.User}", row => row.Int(0));
        if (level == 0)
            throw new Refusal("The player's record isn't here yet") { Details = { ["later"] = true } };
        // Players are numbered as they come: so nobody invites themselves, and no two each other.
        if (call.User <= inviter || level >= KnowsTheGame)
            throw new Refusal("Only new players can be invited");
        if (database.First($"select count(*) from recruits where inviter = {inviter} and joined > {call.Now - day}", row => row.Int(0)) >= MostInADay
            || database.First($"select count(*) from recruits where inviter = {inviter} and network = {call.Network}", row => row.Int(0)) >= MostOfNetwork)
            throw new Refusal("This player has invited enough friends");
        _ = CodeOf(call.User);
        database.Run($"insert into recruits (user, inviter, joined, network) values ({call.User}, {inviter}, {call.Now}, {call.Network})");
        return new();
    }

    /// <summary>For test devices. Whom the player has invited can be invited again, but isn't paid for twice.</summary>
    Answer Forget(Call call)
    {
        database.Run($"delete from recruits where inviter = {call.User}");
        return new();
    }

    /// <summary>Stands in the player's links. It can't be guessed, and is another one on each server.</summary>
    int CodeOf(long user)
    {
        while (true)
        {
            if (database.First($"select code from inviters where user = {user}", row => (int?)row.Int(0)) is { } known)
                return known;
            database.Run($"insert or ignore into inviters values ({user}, {RandomNumberGenerator.GetInt32(1, int.MaxValue)})");
        }
    }

    static void AssertOwn(Call call)
    {
        if (call.Text("id") != call.User.ToString())
            throw new Refusal("Forbidden");
    }
}
