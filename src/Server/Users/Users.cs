using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>Who plays, and each player's record as their game last sent it.</summary>
public sealed class Users(Database database, Knobs knobs, Inbox inbox, AccountBook accounts, Troubles troubles) : Subject
{
    const int ShortestSecret = 32, LongestSecret = 200;

    /// <summary>New players of one network: of a whole school, or made up.</summary>
    readonly Pace arrivals = new(atOnce: 300, perSecond: 0.02);

    public override string[] Schema =>
    [
        """
        create table users (
            id integer primary key autoincrement,
            secret blob not null unique,
            support text not null unique,
            title text not null,
            created integer not null,
            seen integer not null,
            level integer not null default 0,
            spent real not null default 0,
            record text not null default '{}')
        """,
        // Who played here before, and hasn't heard yet as whom they go on.
        "alter table users add column moved_to integer not null default 0",
    ];

    public override string[] Times => ["users.created", "users.seen"];

    public override void Map(Routes routes)
    {
        routes.Open("POST", "/api/users", Create);
        routes.Put("/api/users/{user}", Sync);
    }

    /// <summary>The player whose installation holds this secret. Only its hash is kept.</summary>
    public long? Find(string secret) => database.First($"select id from users where secret = {Hash(secret)}", row => (long?)row.Long(0));

    public long? WithCode(string support) => database.First($"select id from users where support = {Support.Read(support)}", row => (long?)row.Long(0));

    public string SupportCode(long user) => database.First($"select support from users where id = {user}", row => row.Text(0)) ?? "";

    /// <summary>A game whose first answer got lost asks again, and is the same player.</summary>
    Answer Create(Call call)
    {
        var secret = call.Secret;
        if (secret.Length is < ShortestSecret or > LongestSecret)
            throw new Refusal("An installation needs a secret of its own");
        call.User = Find(secret) ?? Add(call, secret);
        return AnswerWith(call, new());
    }

    /// <summary>Ends a call that names another player as the caller. Whose move got its answer lost gets it now, whatever they call.</summary>
    internal Refusal Refuse(Call call)
    {
        if (!call.NamedUsers.All(id => id == call.User.ToString() || database.Any($"select 1 from users where id = {id} and moved_to = {call.User}")))
            // A game that was killed as it became somebody new still has its old number: it has to introduce itself again.
            return new("Forbidden") { Details = { ["unknown_user"] = true } };
        var details = Welcome(call);
        details.Remove("success");
        details["moved"] = true;
        return new("This player has moved") { Details = details };
    }

    /// <summary>The caller's installation becomes that of another player. The one that was there before is known no more.</summary>
    internal void MoveIn(Call call, long player)
    {
        MoveOut(player);
        MoveOut(call.User);
        database.Run($"update users set moved_to = {player} where id = {call.User}");
        database.Run($"update users set moved_to = 0, secret = {Hash(call.Secret)} where id = {player}");
        database.Run($"update inbox set user = {player} where user = {call.User}");
        call.User = player;
    }

    /// <summary>No installation opens the player's record any more.</summary>
    internal void MoveOut(long player) => database.Run($"update users set secret = {RandomNumberGenerator.GetBytes(SHA256.HashSizeInBytes)} where id = {player}");

    /// <summary>The answer to a device that has nothing yet: all that is known of its player.</summary>
    internal Answer Welcome(Call call)
    {
        var record = PlayerRecord.ForGame(database.First($"select record from users where id = {call.User}", row => row.Text(0))!);
        var address = accounts.AddressOf(call.User);
        (record["email"], record["verified_email"]) = (address, address.Length > 0);
        return AnswerWith(call, record);
    }

    long Add(Call call, string secret)
    {
        if (!arrivals.Allows(call.Network))
            throw new Refusal("Too many new players come from here");
        string support;
        do
            support = Support.NewCode();
        while (database.Any($"select 1 from users where support = {support}"));
        database.Run($"insert into users (secret, support, title, created, seen) values ({Hash(secret)}, {support}, {call.Title}, {call.Now}, {call.Now})");
        return database.LastId;
    }

    Answer Sync(Call call)
    {
        var sent = PlayerRecord.Read(call.Object("user"));
        while (troubles.Take() is { } trouble)
            inbox.Notice(call.User, trouble);
        if (inbox.Confirm(call.User, call.Texts("received")))
            database.Run($"update users set level = 0, spent = 0 where id = {call.User}");
        var stored = database.First($"select level, spent, record from users where id = {call.User}", row => (Level: row.Int(0), Spent: row.Double(1), Text: row.Text(2)));
        var user = new Dictionary<string, object?>();
        // A device that lost progress, or shows that of an old copy, gets back what it had.
        if (!call.Flag("hard_reset") && (sent.Level < stored.Level || sent.Spent < stored.Spent))
            user = PlayerRecord.ForGame(stored.Text);
        else
            database.Run($"update users set level = {sent.Level}, spent = {sent.Spent}, record = {sent.Text}, seen = {call.Now} where id = {call.User}");
        if (sent.Address.Length > 0 && accounts.HasLost(sent.Address, call.User))
            user["signed_out"] = true;
        return AnswerWith(call, user);
    }

    Answer AnswerWith(Call call, Dictionary<string, object?> user)
    {
        user["id"] = call.User.ToString();
        user["support"] = SupportCode(call.User);
        inbox.AddTo(user, call.User);
        return new()
        {
            ["meta"] = new { versions = new { knobs = "1" } },
            ["srv_time"] = call.Now.ToUnixTimeSeconds(),
            ["data"] = new { knobs = knobs.For(call.Title) },
            ["user"] = user,
        };
    }

    static byte[] Hash(string secret) => SHA256.HashData(Encoding.UTF8.GetBytes(secret));
}
