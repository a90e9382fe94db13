using System.Globalization;
using System.Text.Json;

namespace Server;

/// <summary>
/// What the server has for a player: awards and notices. They stand in every answer until the game says that it took them, so that none is lost with
/// an answer that never arrived; by their ids the game knows which it has.
/// </summary>
public sealed class Inbox(Database database) : Subject
{
    const string Awards = "awards", Notices = "notices", Level = "level", Spent = "total_purchase", Renaming = "name_change";
    const int LongestName = 24, LongestNotice = 1000;

    /// <summary>How much of each can be given.</summary>
    static readonly Dictionary<string, (int Least, int Most)> kinds = new()
    {
        ["credits"] = (1, 1_000_000_000), ["gems"] = (1, 1_000_000_000), ["pets_food"] = (1, 1_000_000), ["pets_potions"] = (1, 1_000_000), ["no_ads"] = (1, 1000),
        [Level] = (1, 1_000_000), [Spent] = (0, 1_000_000_000),
    };

    public override string[] Schema =>
    [
        "create table inbox (id integer primary key autoincrement, user integer not null, list text not null, content text not null)",
        "create index inbox_user on inbox (user)",
    ];

    public override void Map(Routes routes) { }

    /// <param name="amount">A whole number; for a name change the name.</param>
    /// <exception cref="Refusal">Games know no such award.</exception>
    public void Award(long user, string kind, string amount)
    {
        if (kind == Renaming)
            Add(user, Awards, new { kind, contents = PlainText.ReadName(amount, LongestName) });
        else if (!kinds.TryGetValue(kind, out var bounds))
            throw new Refusal($"There is no award {kind}; --help lists them");
        else if (!int.TryParse(amount, NumberStyles.None, CultureInfo.InvariantCulture, out var number) || number < bounds.Least || number > bounds.Most)
            throw new Refusal($"{kind} takes a whole number from {bounds.Least} to {bounds.Most}, not {amount}");
        else
            Add(user, Awards, new { kind, amount = number });
    }

    /// <param name="ack">The buttons below it: OK, CLOSE or OK_CLOSE.</param>
    public void Notice(long user, string text, string ack = "OK")
    {
        if (text.Trim().Length is 0 or > LongestNotice)
            throw new Refusal($"A notice needs a text, of up to {LongestNotice} letters");
        Add(user, Notices, new { msg = text, ack, loc = false });
    }

    /// <summary>Puts what waits into the user record of an answer.</summary>
    internal void AddTo(Dictionary<string, object?> record, long user)
    {
        foreach (var list in database.All($"select list, id, content from inbox where user = {user} order by id", Read).GroupBy(item => item.List, item => item.Content))
            record[list.Key] = list.ToArray();

        static (string List, Dictionary<string, object?> Content) Read(Row row)
        {
            var content = JsonSerializer.Deserialize<Dictionary<string, object?>>(row.Text(2))!;
            content["id"] = row.Long(1);
            return (row.Text(0), content);
        }
    }

    /// <summary>The game has these. True when one of them set how far the player is, or has paid: from now on that is as the game says.</summary>
    internal bool Confirm(long user, IEnumerable<string> ids)
    {
        var hasSet = false;
        foreach (var id in ids)
        {
            var content = database.First($"select content from inbox where id = {id} and user = {user}", row => row.Text(0)) ?? "";
            hasSet |= content.Contains($"\"{Level}\"") || content.Contains($"\"{Spent}\"");
            database.Run($"delete from inbox where id = {id} and user = {user}");
        }
        return hasSet;
    }

    void Add(long user, string list, object content) =>
        database.Run($"insert into inbox (user, list, content) values ({user}, {list}, {JsonSerializer.Serialize(content)})");
}
