using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Server;

/// <summary>
/// Players who tied their progress to an e-mail address. A device signs in with a code that is mailed there; where the address already has progress,
/// the player chooses between that and the device's.
/// </summary>
public sealed class Accounts(Database database, Users users, Mail mail, TimeProvider clock) : Subject
{
    const int TriesForACode = 5;

    /// <summary>In an hour. A mail whose code came back doesn't count.</summary>
    const int MailsOfOne = 5, MailsOfNetwork = 10;

    static readonly TimeSpan codeHolds = TimeSpan.FromMinutes(15), hour = TimeSpan.FromHours(1), linkHolds = TimeSpan.FromDays(1);

    public override string[] Schema =>
    [
        "create table accounts (email text primary key, user integer not null unique)",
        "create table codes (user integer primary key, email text not null, code text not null, sent integer not null, tries integer not null default 0, verified integer not null default 0)",
        "create table mails (email text not null, sent integer not null)",
        "create index mails_email on mails (email)",
        "create table links (code text primary key, user integer not null, made integer not null)",
        "drop index mails_email; alter table mails add column user integer not null default 0; alter table mails add column network text not null default ''",
    ];

    public override void Map(Routes routes)
    {
        routes.Post("/api/imports", Link);
        routes.Post("/api/imports/{user}/login", SendCode);
        routes.Put("/api/imports/{user}/verification", Verify);
        routes.Put("/api/imports/{user}/login", Choose);
        routes.Delete("/api/imports/{user}/login", SignOut);
    }

    /// <summary>A code by which a player whose mail is lost too can go on with another device.</summary>
    public string NewLink(long user)
    {
        var code = Support.NewCode() + "-" + Support.NewCode();
        database.Run($"insert into links values ({code}, {user}, {clock.GetUtcNow()})");
        return code;
    }

    Answer Link(Call call)
    {
        var (code, support) = (call.Text("link_code"), call.Text("support_id"));
        database.Run($"delete from links where made < {call.Now - linkHolds}");
        var player = database.First($"select user from links join users on users.id = user where code = {code} and support = {support}", row => (long?)row.Long(0))
            ?? throw new Refusal("Wrong code");
        database.Run($"delete from links where code = {code}");
        users.MoveIn(call, player);
        return users.Welcome(call, []);
    }

    Answer SendCode(Call call)
    {
        var address = Address(call);
        database.Run($"delete from mails where sent < {call.Now - hour}");
        // Whoever asks is counted, not the address: else anybody could use up the codes of another's.
        if (database.First($"select count(*) from mails where user = {call.User}", row => row.Int(0)) >= MailsOfOne
            || database.First($"select count(*) from mails where network = {call.Network}", row => row.Int(0)) >= MailsOfNetwork)
            throw new Refusal("Too many codes were asked for");
        var code = RandomNumberGenerator.GetInt32(100_000).ToString("00000");
        database.Run($"insert into mails (email, sent, user, network) values ({address}, {call.Now}, {call.User}, {call.Network})");
        database.Run($"insert or replace into codes (user, email, code, sent) values ({call.User}, {address}, {Seal(call, address, code)}, {call.Now})");
        mail.Send(address, "Your code", $"Your code is {code}. Type it into the game to keep your progress with this address. It holds for {codeHolds.TotalMinutes} minutes.", call.Now);
        return new() { ["status"] = "email_confirmation" };
    }

    Answer Verify(Call call)
    {
        var (address, code) = (Address(call), call.Text("code"));
        database.Run($"update codes set tries = tries + 1 where user = {call.User}");
        var expected = database.First($"select code from codes where user = {call.User} and verified = 0 and tries <= {TriesForACode} and sent >= {call.Now - codeHolds}", row => row.Text(0));
        var isRight = expected != null && CryptographicOperations.FixedTimeEquals(Encoding.ASCII.GetBytes(expected), Encoding.ASCII.GetBytes(Seal(call, address, code)));
        if (!isRight)
            // An answer, not a refusal: the try must count.
            return new(success: false) { ["errors"] = new[] { "Wrong code" } };
        database.Run($"update codes set verified = 1, code = '', sent = {call.Now} where user = {call.User}");
        database.Run($"delete from mails where user = {call.User} and email = {address}");

        var earlier = Holder(address);
        if (earlier is null || earlier == call.User)
        {
            Keep(address, call.User);
            return new() { ["status"] = "new_user", ["verified"] = true };
        }
        return new() { ["status"] = "progression", ["verified"] = true, ["progression"] = Progress(earlier.Value) };
    }

    /// <summary>After another player's progress was found under the address: 1 takes it, 0 keeps what the device has. Who waits too long needs a new code.</summary>
    Answer Choose(Call call)
    {
        var address = database.First($"select email from codes where user = {call.User} and verified = 1 and sent >= {call.Now - codeHolds}", row => row.Text(0)) ?? throw new Refusal("Forbidden");
        database.Run($"delete from codes where user = {call.User}");
        if (call.Int("import", 0, 1) == 0)
        {
            Keep(address, call.User);
            return new() { ["status"] = "new_user" };
        }
        var earlier = Holder(address) ?? throw new Refusal("There is no progress any more");
        users.MoveIn(call, earlier);
        var answer = users.Welcome(call, new() { ["email"] = address, ["verified_email"] = true });
        answer["status"] = "imported";
        return answer;
    }

    /// <summary>The account keeps its player. The device becomes somebody new, who goes on from the same progress.</summary>
    Answer SignOut(Call call)
    {
        if (database.Any($"select 1 from accounts where user = {call.User}"))
            users.MoveOut(call.User);
        return new() { ["status"] = "logout" };
    }

    /// <summary>What is kept of a code: it proves one that comes from the same installation, whose secret isn't kept, and for the same address.</summary>
    static string Seal(Call call, string address, string code) => Convert.ToHexString(HMACSHA256.HashData(Encoding.UTF8.GetBytes(call.Secret), Encoding.UTF8.GetBytes($"{address} {code}")));

    long? Holder(string address) => database.First($"select user from accounts where email = {address}", row => (long?)row.Long(0));

    void Keep(string address, long user) => database.Run($"insert or replace into accounts values ({address}, {user})");

    Dictionary<string, string> Progress(long user)
    {
        var (seen, text) = database.First($"select seen, record from users where id = {user}", row => (row.Long(0), row.Text(1)));
        var record = JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(text)!;
        return new()
        {
            ["last_played"] = seen.ToString(CultureInfo.InvariantCulture),
            ["level"] = Value("level"),
            ["coins"] = Value("credits"),
            ["golden_currency"] = Value("stars"),
        };

        string Value(string name) => record.TryGetValue(name, out var value) ? value.ToString() : "0";
    }

    static string Address(Call call)
    {
        var address = call.Text("email", longest: 200).Trim().ToLowerInvariant();
        return Mail.IsAddress(address) ? address : throw new Refusal("That is no e-mail address");
    }
}
