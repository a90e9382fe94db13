using System.Globalization;
using System.Text.Json;

namespace Server;

/// <summary>
/// What the server has for a player: awards and notices. They stand in every answer until the game says that it took them, so that none is lost with
/// an answer that never arrived; by their ids the game knows which it has.
/// </summary>
public sealed class Inbox(Database database) : Subject
{
    const string Awards = "awards", Notices = "notices", Level = "level", Renaming = "name_change";

    static readonly HashSet<string> kinds = ["credits", "gems", "pets_food", "pets_potions", "no_ads", Level, "total_purchase"];

    public override string[] Schema =>
    [
        "create table inbox (id integer primary key autoincrement, user integer not null, list text not null, content text not null)",
        "create index inbox_user on inbox (user)",
    ];

    public override void Map(Routes routes) { }

    /// <param name="amount">A number; for a name change the name.</param>
    /// <returns>False for a kind that games don't know, or no number.</returns>
    public bool Award(long user, string kind, string amount)
    {
        if (kind == Renaming)
            return Add(user, Awards, new { kind, contents = amount });
        return kinds.Contains(kind) && decimal.TryParse(amount, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && number >= 0
            && Add(user, Awards, new { kind, amount = number });
    }

    /// <param name="ack">The buttons below it: OK, CLOSE or OK_CLOSE.</param>
    public bool Notice(long user, string text, string ack = "OK") => Add(user, Notices, new { msg = text, ack, loc = false });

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

    /// <summary>The game has these. True when one of them set the player's level, which from now on is as the game says.</summary>
    internal bool Confirm(long user, IEnumerable<string> ids)
    {
        var hasSetLevel = false;
        foreach (var id in ids)
        {
            hasSetLevel |= database.First($"select content from inbox where id = {id} and user = {user}", row => row.Text(0))?.Contains($"\"{Level}\"") == true;
            database.Run($"delete from inbox where id = {id} and user = {user}");
        }
        return hasSetLevel;
    }

    bool Add(long user, string list, object content) =>
        database.Run($"insert into inbox (user, list, content) values ({user}, {list}, {JsonSerializer.Serialize(content)})") == 1;
}
