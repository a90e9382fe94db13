/*
 * Serves the prize game's endpoints under /v1/, with one row per player in sweepstakes and the ids
 * of recent requests in sweepstakes_requests. Serve wraps every endpoint: it checks the signature,
 * uses up the id, checks the session, runs the handler and adds the player's standing to the
 * answer. Initialize has to come first, since it creates the row and the session that the other
 * endpoints need. Perform, Redeem and PayOut change entries and cents only through Move, inside
 * Once.
 */
namespace Server;

/// <summary>
/// Decides what scratch cards win, and keeps each player's entries, which buy cards, and balance, which is what they won. All of it is play money. A request
/// that is refused changes nothing, and none is taken twice.
/// </summary>
public sealed class Sweepstakes(Database database, Deliveries deliveries, Knobs knobs, ServerOptions options) : Subject
{
    sealed record Player(string Session, int Entries, long Cents);

    const string Title = "Rubblon", Testing = "QaHack", Rating = "RateReward";
    const int DearestCard = 10_000, LongestDetail = 254, UsualLeastPayout = 2000;

    static readonly Campaign campaign = Campaign.Current;

    public override string[] Schema =>
    [
        "create table sweepstakes (user integer primary key references users, session text not null, entries integer not null, cents integer not null, entries_before integer not null, cents_before integer not null, day integer not null, has_rated integer not null default 0)",
        "create table sweepstakes_requests (user integer not null references users, id text not null, at integer not null, primary key (user, id))",
    ];

    public override string[] Times => ["sweepstakes_requests.at"];

    public override void Map(Routes routes)
    {
        Serve(routes, "initialize", Initialize, needsSession: false);
        Serve(routes, "terminate", Terminate);
        Serve(routes, "ping", (_, _) => new { });
        Serve(routes, "perform", Perform);
        Serve(routes, "redeem", Redeem);
        Serve(routes, "payout", PayOut);
    }

    void Serve(Routes routes, string endpoint, Func<Call, SignedRequest, object> serve, bool needsSession = true) => routes.Post("/v1/" + endpoint, call =>
    {
        try
        {
            var request = SignedRequest.Read(call, campaign.Number);
            // Ids must outlast the time in which their request is accepted. One dated five minutes
            // ahead of the server is taken now and would still pass the time check ten minutes
            // later, hence twice the patience.
            database.Run($"delete from sweepstakes_requests where user = {call.User} and at < {call.Now - 2 * SignedRequest.Patience}");
            // The key is user and id together, so a repeated id inserts no row and gives 0.
            if (database.Run($"insert or ignore into sweepstakes_requests values ({call.User}, {request.Id}, {call.Now})") == 0)
                throw new Refusal("The request has come before");
            // Terminate leaves an empty session in the row, so an empty one in the request must
            // not count as a match. Past this check the player has a row, which the handlers rely
            // on when they use Find without a test for null.
            if (needsSession && (request.Session.Length == 0 || Find(call.User)?.Session != request.Session))
                throw new Refusal("The session is over");
            // The handler runs before AnswerWith reads the row, so the answer shows entries and
            // balance as they are after the change.
            return AnswerWith(call, endpoint, serve(call, request));
        }
        catch (Refusal refusal)
        {
            // What was refused is used up as well: it can't be sent again when it might succeed.
            return new Answer(success: false) { ["payload"] = new { message = refusal.Message }, ["response"] = new { error = true, endpoint } };
        }
    });

    /// <summary>
    /// Only initialize tells the session. Amounts are stored in cents and sent in dollars: 250
    /// becomes 2.5.
    /// </summary>
    Answer AnswerWith(Call call, string endpoint, object payload) => database.First(
        $"select session, entries, cents, entries_before, cents_before from sweepstakes where user = {call.User}",
        row => new Answer
        {
            ["payload"] = payload,
            ["response"] = new
            {
                error = false, endpoint, session = endpoint == "initialize" ? row.Text(0) : null,
                entries = row.Int(1), balance = row.Long(2) / 100m, last = new { entries = row.Int(3), balance = row.Long(4) / 100m },
            },
        })!;

    Player? Find(long user) => database.First($"select session, entries, cents from sweepstakes where user = {user}", row => new Player(row.Text(0), row.Int(1), row.Long(2)));

    /// <summary>Keeps the session that goes on, so that an answer which is still on its way isn't lost.</summary>
    object Initialize(Call call, SignedRequest request)
    {
        // Days are counted in whole UTC days since 1970, so a new one begins at midnight UTC.
        var (session, today) = (Guid.NewGuid().ToString("N"), call.Now.ToUnixTimeSeconds() / (24 * 60 * 60));
        // Does nothing for a player who has a row already. A new row gets today's number, so the
        // daily entries below start on the next day.
        database.Run($"insert or ignore into sweepstakes (user, session, entries, cents, entries_before, cents_before, day) values ({call.User}, {session}, {campaign.FirstEntries}, 0, 0, 0, {today})");
        database.Run($"update sweepstakes set session = {session} where user = {call.User} and session = ''");
        // Fills up rather than adds: with 100 daily entries, 30 become 100 and 250 stay 250.
        // Setting the day keeps it to once a day.
        database.Run($"update sweepstakes set entries = max(entries, {campaign.DailyEntries}), day = {today} where user = {call.User} and day < {today}");
        var hasRated = database.First($"select has_rated from sweepstakes where user = {call.User}", row => row.Int(0)) == 1;
        return new
        {
            device = new { hash = $"{call.User}" },
            event_maps = campaign.Events.Where(given => given.Key != Rating || !hasRated).Select(given => new { name = given.Key, entries = $"{given.Value}" }),
            prizes = campaign.Prizes.Select(prize => new { type = "cash", value = prize.Value, frequency = prize.Frequency }),
        };
    }

    object Terminate(Call call, SignedRequest request)
    {
        // Has to be read before the update empties it.
        var session = Find(call.User)!.Session;
        database.Run($"update sweepstakes set session = '' where user = {call.User}");
        return new { destroyed = session };
    }

    object Perform(Call call, SignedRequest request)
    {
        var name = request.Text("name");
        if (name == Testing && !options.IsLocal)
            throw new Refusal("This is for testing only");
        // An event that the campaign doesn't know is worth 0 entries and still succeeds.
        var entries = campaign.Events.GetValueOrDefault(name);
        Once(call, request, () =>
        {
            // The condition on has_rated makes test and change one statement: the second time no
            // row changes, and nothing is given.
            if (name == Rating && database.Run($"update sweepstakes set has_rated = 1 where user = {call.User} and has_rated = 0") == 0)
                throw new Refusal("This is given once");
            Move(call.User, entries, cents: 0);
            return true;
        });
        return new { success = true };
    }

    /// <summary>What the card wins is on the balance at once: the game only has it scratched.</summary>
    object Redeem(Call call, SignedRequest request)
    {
        if (!int.TryParse(request.Text("count"), out var count) || count is < 1 or > DearestCard)
            throw new Refusal("There is no such card");
        var cents = Once(call, request, () =>
        {
            // Is looked up inside Once, right before the entries are taken, so that they can't go
            // below zero.
            if (Find(call.User)!.Entries < count)
                throw new Refusal("There isn't enough to pay for this card");
            // An entry counts as a cent: a card of 40 entries that draws a value of 2.5 wins 100
            // cents.
            var prize = campaign.Draw(count);
            Move(call.User, -count, prize);
            return prize;
        });
        return new { outcomes = new Dictionary<string, object> { ["0"] = new { type = "cash", value = cents / 100m } } };
    }

    /// <summary>Turns the balance into entries, or empties it where it is large enough. Who the player is, is looked at and forgotten.</summary>
    object PayOut(Call call, SignedRequest request)
    {
        var method = request.Text("method");
        var cents = Once(call, request, () =>
        {
            var balance = Find(call.User)!.Cents;
            if (method == "entries")
            {
                if (balance == 0)
                    throw new Refusal("The bank is empty");
                // Each cent becomes one entry. The balance is a long, so it is capped before the
                // cast to int.
                Move(call.User, (int)Math.Min(balance, int.MaxValue), -balance);
                return balance;
            }
            if (method is not ("check" or "paypal"))
                throw new Refusal("There is no such way to pay");
            foreach (var detail in new[] { "email", "first_name", "last_name", "address_one", "city", "state", "zip", "phone", "birthdate" })
                if (request.Text(detail).Length is 0 or > LongestDetail)
                    throw new Refusal($"{detail} is missing");
            // The limit itself isn't enough: at 2000 cents, a balance of 20.00 is refused and
            // 20.01 is paid.
            if (balance <= LeastPayout)
                throw new Refusal($"The bank must hold more than ${LeastPayout / 100}");
            Move(call.User, 0, -balance);
            return balance;
        });
        return new { serial = $"{call.User}-{call.Now.ToUnixTimeSeconds()}", destination = method, amount = cents / 100m };
    }

    /// <summary>
    /// Is cut to whole dollars, so that the refusal names the exact limit: 2599 becomes 2500. A
    /// value that isn't a whole number gives the usual one, but both properties must exist, as
    /// GetProperty throws without them.
    /// </summary>
    int LeastPayout => int.TryParse($"{knobs.For(Title).GetProperty("scratch_gameplay").GetProperty("minco_bb")}", out var cents) ? cents / 100 * 100 : UsualLeastPayout;

    /// <summary>
    /// The right-hand sides all see the row as it was before the update, so the two before columns
    /// get the old values. Entries stop at the largest int, because they are read back as one.
    /// </summary>
    void Move(long user, int entries, long cents) => database.Run($"""
        update sweepstakes set entries_before = entries, cents_before = cents, entries = min(entries + {entries}, {int.MaxValue}), cents = cents + {cents} where user = {user}
        """);

    T Once<T>(Call call, SignedRequest request, Func<T> take) => deliveries.Once(call, request.Text("delivery") is { Length: > 0 } name ? name : null, take);
}
