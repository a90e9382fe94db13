using System.Text.Json;

namespace Server;

/// <summary>
/// What players have lately brought or paid. A game that got no answer sends the same call again, under the same "delivery" name, and perhaps after
/// others: it counts once, and gets what it got or would have got.
/// </summary>
public sealed class Deliveries(Database database) : Subject
{
    /// <summary>Of each player.</summary>
    const int Kept = 50;

    const int LongestName = 40;

    public override string[] Schema =>
    [
        """
        create table deliveries (
            id integer primary key autoincrement,
            user integer not null,
            name text not null,
            result text not null,
            unique (user, name));
        drop table if exists club_deliveries;
        """,
    ];

    public override void Map(Routes routes) { }

    /// <param name="take">Done for a delivery that is new, and for a call without a name.</param>
    /// <returns>What it gives, or gave when it came first.</returns>
    public T Once<T>(Call call, Func<T> take) => Once(call, call.Has("delivery") ? call.Text("delivery") : null, take);

    /// <param name="name">Where it doesn't stand at its usual place; null without one.</param>
    public T Once<T>(Call call, string? name, Func<T> take)
    {
        if (name == null)
            return take();
        if (name.Length > LongestName)
            throw new Refusal("delivery is too long");
        if (database.First($"select result from deliveries where user = {call.User} and name = {name}", row => row.Text(0)) is { } known)
            return Read<T>(known);
        var result = take();
        database.Run($"insert into deliveries (user, name, result) values ({call.User}, {name}, {JsonSerializer.Serialize(result)})");
        database.Run($"""
            delete from deliveries where user = {call.User}
            and id <= (select id from deliveries where user = {call.User} order by id desc limit 1 offset {Kept})
            """);
        return result;
    }

    static T Read<T>(string result)
    {
        try
        {
            return JsonSerializer.Deserialize<T>(result)!;
        }
        catch (JsonException)
        {
            throw new Refusal("Something else came under this name");
        }
    }

    public void Once(Call call, Action take) => Once(call, () =>
    {
        take();
        return true;
    });
}
