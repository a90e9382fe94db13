/*
 * Keeps a row in test_purchases for each purchase that a player has made and not yet consumed.
 * Three routes on one path share it: GET lists the caller's rows, POST adds one unless the sku is
 * already there, and DELETE removes it and answers with what it was. They all read through
 * Purchases, which looks only at the caller's rows, so a single purchase has the same shape as
 * those in the list.
 */
namespace Server;

/// <summary>What players have paid for in the test store, until the game has delivered it. Paying again for what is still to be delivered costs nothing.</summary>
public sealed class TestStore(Database database, Deliveries deliveries) : Subject
{
    const string Path = "/api/test_store/purchases";

    public override string[] Schema =>
    [
        "create table test_purchases (token text primary key, user integer not null, sku text not null, time integer not null)",
        "create index test_purchases_user on test_purchases (user)",
    ];

    public override string[] Times => ["test_purchases.time"];

    public override void Map(Routes routes)
    {
        routes.Get(Path, call => new() { ["purchases"] = Purchases(call) });
        routes.Post(Path, Pay);
        routes.Delete(Path, Consume);
    }

    Answer Pay(Call call) => new() { ["purchase"] = deliveries.Once(call, () => Pay(call, call.Text("sku", 100))) };

    Dictionary<string, object> Pay(Call call, string sku)
    {
        // Only the token is a key, so the table would take a second row for the same user and sku;
        // this check keeps it to one.
        if (Find(call, sku) == null)
            database.Run($"insert into test_purchases values ({Guid.NewGuid().ToString("N")}, {call.User}, {sku}, {call.Now.ToUnixTimeSeconds()})");
        return Find(call, sku)!;
    }

    Answer Consume(Call call)
    {
        var sku = call.Text("sku", 100);
        // Is read before the row goes, because the answer carries it.
        var purchase = Find(call, sku) ?? throw new Refusal("Not owned");
        database.Run($"delete from test_purchases where user = {call.User} and sku = {sku}");
        return new() { ["purchase"] = purchase };
    }

    Dictionary<string, object>? Find(Call call, string sku) => Purchases(call).FirstOrDefault(purchase => (string)purchase["productId"] == sku);

    IReadOnlyList<Dictionary<string, object>> Purchases(Call call) =>
        database.All($"select token, sku, time from test_purchases where user = {call.User} order by time", row => new Dictionary<string, object>
        {
            ["productId"] = row.Text(1),
            ["packageName"] = call.Title,
            ["orderId"] = row.Text(0),
            ["purchaseToken"] = row.Text(0),
            ["purchaseTime"] = row.Long(2),
        });
}
