/*
 * Keeps two tables for each player, one with a row for each copy of a book and one with the chosen
 * next reward. Adding books goes through Deliveries, and a completed book also clears the choice
 * it fulfils. Show reads both tables, and Choose answers with it as well.
 */
namespace Server;

/// <summary>The books of each player: those earned with chapter books, in order, those bought, and the one chosen as the next reward.</summary>
public sealed class Libraries(Database database, Deliveries deliveries) : Subject
{
    const string Path = "/api/word/libraries/{user}";
    const int LongestSku = 64, MostAtOnce = 1000;

    /// <summary>
    /// A book may have several rows, as no key forbids it; the rising id keeps the order in which
    /// they came.
    /// </summary>
    public override string[] Schema =>
    [
        "create table library_books (id integer primary key, user integer not null references users, sku text not null, is_purchased integer not null)",
        "create index library_books_user on library_books (user)",
        "create table library_targets (user integer primary key references users, sku text not null)",
    ];

    public override void Map(Routes routes)
    {
        routes.Get(Path, Show);
        routes.Post(Path + "/skus", call =>
        {
            // Running Add twice for one post would store its books twice, hence Once.
            deliveries.Once(call, () => Add(call));
            return new();
        });
        routes.Post(Path + "/current", Choose);
    }

    /// <summary>
    /// Rows a (earned), b and b (bought) give completed [a] and purchased {b: 2}; without a target,
    /// current is "".
    /// </summary>
    Answer Show(Call call) => new()
    {
        ["library"] = new Dictionary<string, object>
        {
            ["completed"] = database.All($"select sku from library_books where user = {call.User} and is_purchased = 0 order by id", row => row.Text(0)),
            ["purchased"] = database.All($"select sku, count(*) from library_books where user = {call.User} and is_purchased = 1 group by sku order by min(id)",
                row => (Sku: row.Text(0), Count: row.Int(1))).ToDictionary(copies => copies.Sku, copies => copies.Count),
            ["current"] = database.First($"select sku from library_targets where user = {call.User}", row => row.Text(0)) ?? "",
        },
    };

    /// <summary>A reward that was given is no longer the next one.</summary>
    void Add(Call call)
    {
        var isPurchased = call.Text("source") switch
        {
            "purchased" => 1,
            "completed" => 0,
            _ => throw new Refusal("Unknown source"),
        };
        foreach (var sku in call.Has("sku") ? [call.Text("sku", LongestSku)] : call.Texts("skus", MostAtOnce))
        {
            // Books from a list are measured here one by one.
            if (sku.Length is 0 or > LongestSku)
                throw new Refusal("Unknown book");
            database.Run($"insert into library_books (user, sku, is_purchased) values ({call.User}, {sku}, {isPurchased})");
            // Completing "a" leaves a target "b" alone.
            if (isPurchased == 0)
                database.Run($"delete from library_targets where user = {call.User} and sku = {sku}");
        }
    }

    Answer Choose(Call call)
    {
        // The user is the primary key, so a second choice replaces the first.
        database.Run($"insert into library_targets values ({call.User}, {call.Text("sku", LongestSku)}) on conflict do update set sku = excluded.sku");
        return Show(call);
    }
}
