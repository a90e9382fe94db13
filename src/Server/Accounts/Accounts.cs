using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Server;

/// <summary>
/// Players who tied their progress to an e-mail address. A device signs in with a code that is mailed there; where the address already has progress,
/// the player chooses between that and the device's. What they don't choose is kept for a month.
/// </summary>
public sealed class Accounts(Database database, Users users, AccountBook book, Mail mail, TimeProvider clock) : Subject
{
    /// <summary>With so many codes a day and tries for each, an address is guessed once in nine thousand years, from however many networks.</summary>
    const int Digits = 8, CodesOfAddress = 10, TriesForACode = 3;

    /// <summary>In an hour. A mail whose code came back doesn't count.</summary>
    const int MailsOfOne = 5, MailsOfNetwork = 10;

    static readonly TimeSpan codeHolds = TimeSpan.FromMinutes(15), hour = TimeSpan.FromHours(1), day = TimeSpan.FromDays(1), month = TimeSpan.FromDays(31);

    public override string[] Schema =>
    [
        "create table accounts (email text primary key, user integer not null unique)",
        "create table codes (user integer primary key, email text not null, code text not null, sent integer not null, tries integer not null default 0, verified integer not null default 0)",
        "create table mails (email text not null, sent integer not null)",
        "create index mails_email on mails (email)",
        "create table links (code text primary key, user integer not null, made integer not null)",
        "drop index mails_email; alter table mails add column user integer not null default 0; alter table mails add column network text not null default ''",
        // Whose progress the code has opened, beside the device's own.
        "alter table codes add column offer integer not null default 0",
        // A long code opens the progress of a player, or proves an address.
        "drop table links; create table links (code text primary key, player integer not null, email text not null, until integer not null)",
        "create index mails_email on mails (email)",
    ];

    public override string[] Times => ["codes.sent", "mails.sent"];

    public override void Map(Routes routes)
    {
        routes.Post("/api/imports", Link);
        routes.Post("/api/imports/{user}/login", SendCode);
        routes.Put("/api/imports/{user}/verification", Verify);
        routes.Put("/api/imports/{user}/login", Choose);
        routes.Delete("/api/imports/{user}/login", SignOut);
    }

    /// <summary>A code by which a player whose mail is lost too can go on with another device, for a day.</summary>
    public string NewLink(long player) => NewLink(player, "", day);

    string NewLink(long player, string address, TimeSpan holds)
    {
        var code = Support.NewLongCode();
        database.Run($"delete from links where until < {clock.GetUtcNow()}");
        database.Run($"insert into links values ({code}, {player}, {address}, {clock.GetUtcNow() + holds})");
        return code;
    }

    Answer Link(Call call)
    {
        var (code, support) = (Support.Read(call.Text("link_code")), call.Text("support_id"));
        var player = database.First($"select player from links join users on users.id = player where code = {code} and support = {support} and until >= {call.Now}", row => row.Long(0));
        if (player == 0)
            throw new Refusal("Wrong code");
        MoveIn(call, player);
        return users.Welcome(call);
    }

    Answer SendCode(Call call)
    {
        var address = Address(call);
        database.Run($"delete from mails where sent < {call.Now - day}");
        if (database.First($"select count(*) from mails where user = {call.User} and sent >= {call.Now - hour}", row => row.Int(0)) >= MailsOfOne
            // Neighbours who ask for many keep no owner of an account out.
            || book.Holder(address) == 0 && database.First($"select count(*) from mails where network = {call.Network} and sent >= {call.Now - hour}", row => row.Int(0)) >= MailsOfNetwork)
            throw new Refusal("Too many codes were asked for");
        var code = "";
        var left = CodesOfAddress - database.First($"select count(*) from mails where email = {address}", row => row.Int(0));
        if (left > 1)
        {
            code = RandomNumberGenerator.GetString("0123456789", Digits);
            Write($"Your code is {code}. Type it into the game to keep your progress with this address. It holds for {codeHolds.TotalMinutes} minutes.");
        }
        // Strangers may have asked for all of them. So that nobody can lock the owner out, the last one can't be guessed, and serves wherever it is typed.
        else if (left == 1)
            Write($"""
                Your code is {NewLink(0, address, day)}. Type it into the game to keep your progress with this address.

                It is longer than usual because so many codes were asked for today, by you or by somebody else. There won't be another one before tomorrow; until then this one holds.
                """);
        database.Run($"insert or replace into codes (user, email, code, sent) values ({call.User}, {address}, {(code.Length > 0 ? Seal(call, address, code) : "")}, {call.Now})");
        return new() { ["status"] = "email_confirmation" };

        void Write(string text)
        {
            database.Run($"insert into mails (email, sent, user, network) values ({address}, {call.Now}, {call.User}, {call.Network})");
            mail.Send(address, "Your code", text, call.Now);
        }
    }

    /// <summary>May come again when its answer got lost, and says the same then.</summary>
    Answer Verify(Call call)
    {
        var address = Address(call);
        if (Open(call, address, call.Text("code")) is not var (proven, offer))
        {
            database.Run($"update codes set tries = tries + 1 where user = {call.User}");
            // An answer, not a refusal: the try must count.
            return new(success: false) { ["errors"] = new[] { "Wrong code" } };
        }
        database.Run($"update codes set verified = 1, email = {proven}, offer = {offer}, sent = {call.Now} where user = {call.User}");
        // Not those to another address: whoever has a help desk's code could guess there for ever.
        database.Run($"delete from mails where user = {call.User} and email = {proven}");
        var answer = new Answer { ["status"] = offer == 0 ? "new_user" : "progression" };
        if (proven.Length > 0)
            answer["verified"] = true;
        if (offer == 0)
            SignIn(call, proven, call.User, other: 0);
        else
            answer["progression"] = Progress(offer);
        return answer;
    }

    /// <summary>What the code opens: the address that it proves, if any, and the other player whose progress the device can have, if any. Null for a wrong one.</summary>
    (string Address, long Offer)? Open(Call call, string address, string typed)
    {
        if (database.First($"select code from codes where user = {call.User} and tries < {TriesForACode} and sent >= {call.Now - codeHolds}", row => row.Text(0)) is not { } expected)
            return null;
        if (CryptographicOperations.FixedTimeEquals(Encoding.ASCII.GetBytes(expected), Encoding.ASCII.GetBytes(Seal(call, address, typed.Trim()))))
            return (address, Other(book.Holder(address)));
        var (player, proven) = database.First($"select player, email from links where code = {Support.Read(typed)} and until >= {call.Now}", row => (row.Long(0), row.Text(1)));
        return player > 0 ? (book.AddressOf(player), Other(player)) : proven == address ? (address, Other(book.Holder(address))) : null;

        long Other(long player) => player == call.User ? 0 : player;
    }

    /// <summary>After another player's progress was found: 1 takes it, 0 keeps what the device has. Who waits too long needs a new code.</summary>
    Answer Choose(Call call)
    {
        var (isOpen, address, offer) = database.First($"select email, offer from codes where user = {call.User} and verified = 1 and sent >= {call.Now - codeHolds}", row => (true, row.Text(0), row.Long(1)));
        if (!isOpen)
            throw new Refusal("Forbidden");
        if (call.Int("import", 0, 1) == 0)
        {
            database.Run($"update codes set offer = 0 where user = {call.User}");
            SignIn(call, address, call.User, offer);
            return new() { ["status"] = "new_user" };
        }
        if (offer == 0)
            throw new Refusal("There is no progress any more");
        var former = call.User;
        database.Run($"delete from codes where user = {former}");
        MoveIn(call, offer);
        SignIn(call, address, offer, former);
        var answer = users.Welcome(call);
        answer["status"] = "imported";
        return answer;
    }

    void MoveIn(Call call, long player)
    {
        database.Run($"delete from links where player = {player}");
        users.MoveIn(call, player);
    }

    /// <summary>The owner of the address hears of it, and how to get back to the progress that wasn't chosen.</summary>
    /// <param name="address">Nothing happens without one.</param>
    /// <param name="other">0 when there is none.</param>
    void SignIn(Call call, string address, long player, long other)
    {
        if (address.Length == 0 || book.Holder(address) == player && other == 0)
            return;
        book.Keep(address, player);
        mail.Send(address, "You have signed in", $"""
            A device has just signed in with your address, to go on at level {LevelOf(player)}.

            If that wasn't you, somebody reads your mail: change its password, then sign in yourself. That signs the other device out.
            {(other == 0 ? "" : $"""

            The other progress, at level {LevelOf(other)}, is kept until {call.Now + month:yyyy-MM-dd}. To go on from there, sign in again and type this code in place of the mailed one: {NewLink(other, "", month)}
            """)}
            """, call.Now);
    }

    /// <summary>The account keeps its player. The device becomes somebody new, who goes on from the same progress.</summary>
    Answer SignOut(Call call)
    {
        if (book.AddressOf(call.User).Length > 0)
            users.MoveOut(call.User);
        return new() { ["status"] = "logout" };
    }

    /// <summary>What is kept of a code: it proves one that comes from the same installation, whose secret isn't kept, and for the same address.</summary>
    static string Seal(Call call, string address, string code) => Convert.ToHexString(HMACSHA256.HashData(Encoding.UTF8.GetBytes(call.Secret), Encoding.UTF8.GetBytes($"{address} {code}")));

    int LevelOf(long player) => Math.Max(1, database.First($"select level from users where id = {player}", row => row.Int(0)));

    Dictionary<string, string> Progress(long player)
    {
        var (seen, text) = database.First($"select seen, record from users where id = {player}", row => (row.Long(0), row.Text(1)));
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
