/*
 * Keeps a quiz from its making to its payout in one row of "challenges". Make stores it and gives
 * its id, which a friend's game sends to Update with a score; that fills "friend" once. Decided
 * then lists the row to its maker until the maker's game calls Update with "rewarded", which sets
 * "told", and the maker's next new quiz deletes the told rows.
 */
using System.Security.Cryptography;

namespace Server;

/// <summary>Quizzes that players send to their friends, and who was faster. The first friend who plays one decides it; its maker's game pays, and says so.</summary>
public sealed class Challenges(Database database, Users users, Deliveries deliveries) : Subject
{
    const int LongestQuiz = 1000, LongestLink = 4000, IdBytes = 8, ListedAtOnce = 10, MostOpen = 100;

    public override string[] Schema =>
    [
        """
        create table challenges (
            id text primary key, user integer not null references users, level_data text not null, score real not null,
            friend integer references users, friend_score real, told integer not null default 0);
        create index challenges_user on challenges (user, told);
        """,
    ];

    public override void Map(Routes routes)
    {
        routes.Post("/api/challenges", Make);
        routes.Get("/api/challenges", Decided);
        routes.Put("/api/challenges/{challenge}", Update);
        routes.Page("/challenge", Welcome);
    }

    /// <summary>
    /// A call repeated under the same "delivery" gets the id of the first one, so a retry leaves no
    /// second quiz.
    /// </summary>
    Answer Make(Call call) => new() { ["unique_id"] = deliveries.Once(call, () => New(call)) };

    string New(Call call)
    {
        var id = Convert.ToHexString(RandomNumberGenerator.GetBytes(IdBytes));
        // What was told already is only kept for the friend who comes late.
        database.Run($"delete from challenges where user = {call.User} and told = 1");
        // Makes room before the insert: the 100th newest row and those before it go, so 99 stay
        // and the new one is the 100th. With fewer rows the subquery is null and nothing is
        // deleted.
        database.Run($"""
            delete from challenges where user = {call.User}
            and rowid <= (select rowid from challenges where user = {call.User} order by rowid desc limit 1 offset {MostOpen - 1})
            """);
        database.Run($"insert into challenges (id, user, level_data, score) values ({id}, {call.User}, {call.Text("level_data", LongestQuiz)}, {Score(call)})");
        return id;
    }

    /// <summary>
    /// The lower score wins, and a tie goes to the friend: 12.5 against 12.5 gives is_winner true.
    /// </summary>
    static double Score(Call call) => (double)call.Number("score", 0, 1000);

    /// <summary>Listed until the maker's game has said that it knows.</summary>
    Answer Decided(Call call) => new()
    {
        ["unrewarded_challenges"] = database.All($"""
            select id, level_data, friend, friend_score <= score, friend_score from challenges where user = {call.User} and told = 0 and friend is not null limit {ListedAtOnce}
            """, row => new Dictionary<string, object?>
            {
                ["unique_id"] = row.Text(0), ["level_data"] = row.Text(1), ["friend"] = row.Long(2), ["is_winner"] = row.Int(3) == 1, ["friend_score"] = row.Double(4),
            }).Select(one =>
            {
                // The friend's user id stays here; the maker's game gets the support code instead.
                one.Remove("friend", out var friend);
                one["challenged_support"] = users.SupportCode((long)friend!);
                return one;
            }).ToArray(),
    };

    /// <summary>
    /// Serves both sides: the maker with "rewarded", a friend with "score". The where clauses
    /// decide who may write, so an unknown id, one's own quiz or one already decided changes no row
    /// and still brings success.
    /// </summary>
    Answer Update(Call call)
    {
        var id = call.Text("challenge");
        if (call.Flag("rewarded"))
            database.Run($"update challenges set told = 1 where id = {id} and user = {call.User}");
        else
            database.Run($"update challenges set friend = {call.User}, friend_score = {Score(call)} where id = {id} and user <> {call.User} and friend is null");
        return new();
    }

    /// <summary>
    /// Escaping turns a quote in "g" into %27, so it can't end the quoted argument of the command.
    /// </summary>
    static string Welcome(Call call) => WebPage.Welcome("Can you beat my time?", "<p>A friend has answered a quiz quickly, and asks you the same questions:</p>",
        $"./play --title Quizmoor --server {call.Server} 'orlinde://{Uri.EscapeDataString(call.Text("g", LongestLink))}'");
}
