/*
 * Keeps a short list of visits for each forest. Tell adds an entry and drops the oldest, Of lists
 * them for the owner, and VisitorsOf names each sender once, which Forests uses to offer revenge.
 */
namespace Server;

/// <summary>What others did to a forest, for its owner. Games tell by the words "tried", "attacked" and "stole" what it was.</summary>
public sealed class ForestNews(Database database, ForestBook book) : Subject
{
    const int Kept = 30;

    public override string[] Schema =>
    [
        "create table forest_news (id integer primary key autoincrement, forest integer not null references forests on delete cascade, sender integer not null references forests on delete cascade, message text not null, at integer not null)",
        "create index forest_news_forest on forest_news (forest, id)",
    ];

    public override string[] Times => ["forest_news.at"];

    public override void Map(Routes routes) { }

    internal void Tell(Forest forest, Forest sender, string what, DateTimeOffset now)
    {
        database.Run($"insert into forest_news (forest, sender, message, at) values ({forest.Id}, {sender.Id}, {$"{sender.Name} {what}"}, {now})");
        // The inner query finds the 31st newest entry, and that one and older ones go. With 30 or
        // fewer it finds nothing, the comparison with null holds for no row, and all stay.
        database.Run($"delete from forest_news where forest = {forest.Id} and id <= (select id from forest_news where forest = {forest.Id} order by id desc limit 1 offset {Kept})");
    }

    /// <summary>The latest first.</summary>
    internal object[] Of(Forest forest) => [.. database.All($"select sender, message, at from forest_news where forest = {forest.Id} order by id desc", row => (Sender: row.Long(0), Message: row.Text(1), At: row.Time(2)))
        .Select(news => (object)new
        {
            // Name and avatar are looked up now, while the message keeps the name that the sender
            // had at the visit.
            sndr = book.Find(news.Sender) is var sender ? new { n = sender.Name, a = sender.Avatar, device_id = $"forest-{sender.Id}", forest_id = sender.Id } : null,
            msg = news.Message,
            time = news.At.UtcDateTime,
        })];

    /// <summary>Who came last, first.</summary>
    internal List<Forest> VisitorsOf(Forest forest) =>
        database.All($"select sender from forest_news where forest = {forest.Id} group by sender order by max(id) desc", row => row.Long(0)).ConvertAll(book.Find);
}
