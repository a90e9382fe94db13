/*
 * Tests the prize service over its web calls, with requests signed the way the service expects.
 * Each test gets a fresh server and player, and opens a session first, whose name goes into later
 * requests. Signed builds a request and can make it wrong in one chosen way; Account reads entries
 * and balance to show what a call has changed. The sums in the tests build on 500 entries at the
 * start and 10 for each perform. The last test needs no server and checks the draw itself.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Game.Tests;

namespace Server.Tests;

/// <summary>The prize service, asked by one that signs its requests, and by one that tampers with them.</summary>
public sealed class SweepstakesTests : IAsyncLifetime
{
    /// <summary>
    /// Hashed in place of the payload when a request has none.
    /// </summary>
    const string NoPayload = "empty";

    readonly TemporaryFolder folder = new();
    readonly MovableClock clock = new();
    GameServer server = null!;
    Installation anna = null!;
    string session = "";

    public async Task InitializeAsync()
    {
        server = await GameServer.Start(new() { Data = folder.Path, Port = 0, IsLocal = true, Clock = clock, CallsAtOnce = int.MaxValue });
        anna = await new Installation(server.Url).Enter();
        // This first request carries an empty session, as none is known yet.
        session = (await Ask("initialize", "{}")).GetProperty("response").GetProperty("session").GetString()!;
    }

    public async Task DisposeAsync()
    {
        anna.Dispose();
        await server.DisposeAsync();
        folder.Dispose();
    }

    Task<JsonElement> Ask(string endpoint, string? payload) => anna.Send("POST", "/v1/" + endpoint, Signed(payload));

    /// <param name="sent">In place of what was signed.</param>
    JsonElement Signed(string? payload, string? sent = null, string id = "", int late = 0)
    {
        // A new id each time, since the service accepts an id only once.
        id = id.Length > 0 ? id : RandomNumberGenerator.GetHexString(13, lowercase: true);
        // With 301 the request seems signed 301 seconds ago, with -301 as far in the future. Both
        // are refused.
        var time = clock.GetUtcNow().ToUnixTimeSeconds() - late;
        // Each part is reversed by itself, then all are joined in this order: the id 0123456789abc
        // goes in as cba9876543210. Id, time and seed must be the ones that the request names, or
        // the service computes another signature.
        var around = string.Concat(new[] { anna.Secret[..32], anna.Secret[32..], "1", id, $"{time}", "77" }.Select(text => new string([.. text.Reverse()])));
        var signature = Hash(around + Hash(payload ?? NoPayload) + around);
        var request = $$"""{ "id": "{{id}}", "seed": 77, "time": {{time}}, "signature": "{{signature}}", "session": "{{session}}" }""";
        // The signature above covers the payload, even when something else is sent in its place.
        return JsonElement.Parse(payload == null ? $$"""{ "request": {{request}} }""" : $$"""{ "payload": {{sent ?? payload}}, "request": {{request}} }""");
    }

    static string Hash(string text) => Convert.ToHexStringLower(SHA512.HashData(Encoding.UTF8.GetBytes(text)));

    /// <summary>
    /// A ping has no payload and costs nothing, so it can be asked between any two steps.
    /// </summary>
    async Task<(int Entries, decimal Balance)> Account()
    {
        var answer = (await Ask("ping", null)).GetProperty("response");
        return (answer.GetProperty("entries").GetInt32(), answer.GetProperty("balance").GetDecimal());
    }

    static decimal Won(JsonElement answer) => answer.GetProperty("payload").GetProperty("outcomes").GetProperty("0").GetProperty("value").GetDecimal();

    [Fact]
    public async Task What_is_replayed_altered_unsigned_or_late_changes_nothing()
    {
        var taken = Signed("""{"count":25}""", id: "0123456789abc");
        var won = Won(await anna.Send("POST", "/v1/redeem", taken));
        var before = await Account();
        // 500 entries less the 25 of the card, and a balance of just what it won.
        Assert.Equal((475, won), before);
        var cases = new (string Why, JsonElement Request)[]
        {
            ("The request has come before", taken),
            ("The request isn't as it was signed", Signed("""{"count":25}""", sent: """{"count":1}""")),
            ("The request isn't signed", JsonElement.Parse("""{"payload":{"count":25}}""")),
            ("The request comes too late", Signed("""{"count":25}""", late: 301)),
            ("The request comes too late", Signed("""{"count":25}""", late: -301)),
        };
        foreach (var (why, request) in cases)
        {
            var answer = await anna.Send("POST", "/v1/redeem", request);
            Assert.Equal((why, true), (answer.GetProperty("payload").GetProperty("message").GetString(), answer.GetProperty("response").GetProperty("error").GetBoolean()));
        }
        // Properly signed, but for a session that doesn't exist. A new one must be opened before
        // the account can be read again, and opening it on the same day adds no entries.
        session = "another";
        Assert.False((await Ask("redeem", """{"count":25}""")).GetProperty("success").GetBoolean());
        await InitializeSession();
        Assert.Equal(before, await Account());
    }

    async Task InitializeSession() => session = (await Ask("initialize", "{}")).GetProperty("response").GetProperty("session").GetString()!;

    [Fact]
    public async Task A_refused_request_is_used_up()
    {
        // More than the 500 entries there are, so it is refused. Ten performs then bring 500 + 10
        // * 10 = 600, which would be enough, yet the same request stays refused because its id is
        // spent.
        var dear = Signed("""{"count":600}""");
        Assert.False((await anna.Send("POST", "/v1/redeem", dear)).GetProperty("success").GetBoolean());
        for (var i = 0; i < 10; i++)
            await Ask("perform", """{"name":"QaHack","parameters":[]}""");
        Assert.Equal("The request has come before", (await anna.Send("POST", "/v1/redeem", dear)).GetProperty("payload").GetProperty("message").GetString());
        Assert.Equal((600, 0m), await Account());
    }

    [Fact]
    public async Task Balances_are_what_was_paid_and_a_repeated_card_is_the_same_one()
    {
        var (entries, balance) = (500, 0m);
        for (var card = 0; card < 40 && entries >= 25; card++)
        {
            // Prices alternate between 25 and 50, so the entries go from 500 to 475, 425, 400 and
            // so on. The delivery names the card: both requests have their own id and signature,
            // but the second one gets the first one's win and isn't charged.
            var payload = $$"""{"count":{{25 * (1 + card % 2)}},"delivery":"card{{card}}"}""";
            var (first, again) = (await Ask("redeem", payload), await Ask("redeem", payload));
            // Happens when 25 entries are left and the card costs 50.
            if (!first.GetProperty("success").GetBoolean())
                break;
            Assert.Equal(Won(first), Won(again));
            (entries, balance) = (entries - 25 * (1 + card % 2), balance + Won(first));
            Assert.Equal((entries, balance), await Account());
        }

        var toEntries = await Ask("payout", """{"method":"entries"}""");
        Assert.Equal(balance > 0, toEntries.GetProperty("payload").TryGetProperty("serial", out _));
        // A dollar becomes 100 entries, so a balance of 0.50 adds 50 and leaves nothing in the
        // bank.
        Assert.Equal((entries + (int)(100 * balance), 0m), await Account());
    }

    /// <summary>
    /// Has all that a payout by check asks for. "A" in quotes occurs once, so a test can blank the
    /// first name by replacing it.
    /// </summary>
    const string Who = """{"email":"a@b.cd","first_name":"A","last_name":"B","address_one":"1","address_two":"2","city":"C","state":"IL","zip":"62701","phone":2125550123,"birthdate":"03/02/99","method":"check"}""";

    [Fact]
    public async Task A_full_bank_is_paid_out_once()
    {
        while ((await Account()).Balance <= 20)
        {
            // Thirty performs bring the 300 entries that the next card costs, so the loop can go
            // on until the bank holds enough.
            for (var i = 0; i < 30; i++)
                await Ask("perform", """{"name":"QaHack","parameters":[]}""");
            await Ask("redeem", """{"count":300}""");
        }
        var (entries, balance) = await Account();
        var nameless = await Ask("payout", Who.Replace("\"A\"", "\"\""));
        Assert.Equal("first_name is missing", nameless.GetProperty("payload").GetProperty("message").GetString());
        var paid = (await Ask("payout", Who)).GetProperty("payload");
        Assert.Equal((balance, "check"), (paid.GetProperty("amount").GetDecimal(), paid.GetProperty("destination").GetString()));
        // The bank was emptied by the payout before, while the refused one without a name had left
        // it alone.
        Assert.False((await Ask("payout", Who)).GetProperty("success").GetBoolean());
        Assert.Equal((entries, 0m), await Account());
    }

    [Fact]
    public async Task Nobody_is_paid_out_too_early_and_each_day_brings_enough_for_a_card()
    {
        var refused = await Ask("payout", Who);
        Assert.Equal("The bank must hold more than $20", refused.GetProperty("payload").GetProperty("message").GetString());
        // 500 entries are twenty cards of 25, which leaves exactly 0. The 100 at the end therefore
        // come from the new day alone.
        while ((await Account()).Entries >= 25)
            await Ask("redeem", """{"count":25}""");
        var balance = (await Account()).Balance;
        clock.Time = clock.Time.AddDays(1);
        await InitializeSession();
        Assert.Equal((100, balance), await Account());
    }

    [Fact]
    public void Prizes_follow_the_published_odds()
    {
        const int cards = 100_000;
        var campaign = Campaign.Current;
        var drawn = Enumerable.Range(0, cards).Select(_ => campaign.Draw(100)).CountBy(cents => cents).ToDictionary();
        var all = campaign.Prizes.Sum(prize => prize.Frequency);
        // Each prize has come up at least once, and no amount that isn't on the list.
        Assert.Equal(campaign.Prizes.Length, drawn.Count);
        foreach (var prize in campaign.Prizes)
        {
            // With a chance of 0.1, 10,000 of the 100,000 cards are expected. The standard
            // deviation is the root of 9,000, about 95, so 9,431 to 10,569 would pass.
            var chance = (double)prize.Frequency / all;
            // Six standard deviations: by chance this fails once in a hundred million runs.
            Assert.InRange(drawn[(long)(prize.Value * 100)], cards * chance - 6 * Math.Sqrt(cards * chance * (1 - chance)), cards * chance + 6 * Math.Sqrt(cards * chance * (1 - chance)));
            // A prize must be a whole number of cents at each price: 0.04 at 25 is 1 cent, while
            // 0.01 would be a quarter of one.
            foreach (var price in new[] { 25, 50, 75, 100, 125 })
                Assert.Equal(0, prize.Value * price % 1);
        }
    }
}
