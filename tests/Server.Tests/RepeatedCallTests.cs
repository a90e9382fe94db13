/*
 * Plays one fixed story of three players on two fresh servers, once with single calls and once
 * with each change sent three times, and compares the stored states as text. Play tells the story
 * and Do sends and repeats its calls. The order matters, because later calls use ids, codes and
 * rights from earlier answers. Whatever differs between two plays for another reason, such as a
 * time or a random secret, would break the comparison, so clock and secrets are fixed.
 */
using Game.Tests;

namespace Server.Tests;

/// <summary>A game whose answers get lost makes each call again. The server ends as if every one had come once.</summary>
public sealed class RepeatedCallTests
{
    [Fact]
    public async Task Every_call_that_comes_again_counts_once() => Assert.Equal(await Play(times: 1), await Play(times: 3));

    static async Task<string> Play(int times)
    {
        using var folder = new TemporaryFolder();
        var clock = new MovableClock { Time = new(2027, 1, 3, 12, 0, 0, TimeSpan.Zero) };
        // CallsAtOnce is at its maximum, so that the play with three times the calls does not run
        // into that limit.
        await using var server = await GameServer.Start(new() { Data = folder.Path, Port = 0, IsLocal = true, Clock = clock, CallsAtOnce = int.MaxValue });
        var (anna, ben, cleo) = (Player('a'), Player('b'), Player('c'));
        foreach (var player in new[] { anna, ben, cleo })
        {
            // Entering is repeated by hand, as it goes through Enter and not through Do.
            for (var time = 0; time < times; time++)
                await player.Enter(level: 5, coins: 100);
            var member = (await player.Must("GET", "/api/league/clubs")).GetProperty("myself").GetProperty("id").GetInt64();
            await Do(player, "PUT", $"/api/league/memberships/{member}", new { name = player.Secret[..1], avatar = 2, level = 150, golden_currency = 10 });
        }

        // Ben names Anna as the one who recruited him, with the code from her own profile.
        var code = (await anna.Must("GET", $"/api/recruits?id={anna.Id}")).GetProperty("profile").GetProperty("m_id").GetInt32();
        await Do(ben, "POST", "/api/recruits", new { id = ben.Id, amb_code = code });

        // The body is built once per Do, so each repetition carries the same delivery as the first
        // call.
        var club = (await Do(anna, "POST", "/api/league/clubs", new { guild = new { name = "Owls", vip_req = 0 }, delivery = "club" })).GetProperty("guild").GetProperty("id").GetInt64();
        await Do(anna, "PUT", $"/api/league/clubs/{club}", new { guild = new { name = "Night Owls", vip_req = 0, @private = true } });
        await Do(ben, "POST", "/api/league/invites", new { guild_id = club });
        await Do(cleo, "POST", "/api/league/invites", new { guild_id = club });
        // Both requests must be listed by now: the first is accepted and the second rejected, so
        // that both outcomes are repeated.
        var requests = (await anna.Must("GET", $"/api/league/clubs/{club}")).GetProperty("invites").EnumerateArray().Select(request => request.GetProperty("id").GetInt64()).ToArray();
        await Do(anna, "POST", $"/api/league/invites/{requests[0]}/accept");
        await Do(anna, "POST", $"/api/league/invites/{requests[1]}/reject");
        // Read after the acceptance. Ben's membership is needed at once, Anna's when she leaves at
        // the end.
        var (annas, bens) = (await MemberOf(anna), await MemberOf(ben));
        await Do(anna, "POST", $"/api/league/clubs/{club}/co_leaders", new { co_leader_membership_id = bens });
        await Do(ben, "POST", $"/api/league/clubs/{club}/coins", new { coins = 250, delivery = "gift" });
        await Do(ben, "POST", $"/api/league/clubs/{club}/points_multiplier", new { multiplier = 0.5, delivery = "multiplier" });
        await Do(ben, "POST", $"/api/league/clubs/{club}/points", new { points = 30, delivery = "points" });
        await Do(ben, "POST", $"/api/league/clubs/{club}/chat", new { message = "Hello", delivery = "chat" });

        // A collection of puzzles and a clash of clubs go on, and six days later a leaderboard and a party.
        foreach (var days in new[] { 0, 6 })
        {
            clock.Time = clock.Time.AddDays(days);
            foreach (var running in (await ben.Must("GET", "/api/game_events")).GetProperty("game_events").EnumerateArray())
            {
                var id = running.GetProperty("id").GetInt32();
                // Each event gets the same fields, whatever its type. The second report builds on
                // the first: 7 on top of 0, then 5 on top of 7, which makes 12 however often
                // either comes.
                await Do(ben, "PUT", $"/api/game_events/{id}", new { apples = 7, crowns = 7, counted = 0, completed = "cat", isVIP = true });
                await Do(ben, "PUT", $"/api/game_events/{id}", new { apples = 5, crowns = 5, counted = 7, completed = "dog", isVIP = true });
                await Do(ben, "PUT", $"/api/game_events/{id}", new { rewarded = true });
            }
        }
        await Do(ben, "PUT", "/api/word/daily_challenges/1", new { day = 3, period = "m", stars = 2, month = "2027-01", current_month_tile = "owl" });
        // The double a within one call is meant to count twice, but the repeated call must add
        // nothing.
        await Do(ben, "POST", $"/api/word/libraries/{ben.Id}/skus", new { source = "purchased", skus = new[] { "a", "b", "a" }, delivery = "books" });
        await Do(ben, "POST", $"/api/word/libraries/{ben.Id}/current", new { sku = "c" });
        await Do(ben, "POST", "/api/test_store/purchases", new { sku = "coins" });
        await Do(ben, "POST", "/api/test_store/purchases", new { sku = "gems" });
        // Gems were bought after the coins, so a repeated deletion that took whatever is there
        // would show in the state.
        await Do(ben, "DELETE", "/api/test_store/purchases?sku=coins");

        // Anna sets a score of 2, Ben answers with 3, and then Anna marks the challenge as
        // rewarded. The id comes from the last successful answer, so a repetition must lead to a
        // challenge that exists.
        var challenge = (await Do(anna, "POST", "/api/challenges", new { level_data = "quiz", score = 2 })).GetProperty("unique_id").GetString();
        await Do(ben, "PUT", $"/api/challenges/{challenge}", new { score = 3, delivery = "challenge" });
        await Do(anna, "PUT", $"/api/challenges/{challenge}", new { rewarded = true, delivery = "result" });

        // Index 0 is Anna's forest and 1 is Ben's. Each has a single tree with id 0, which is the
        // one that Ben attacks below.
        var forests = new List<long>();
        foreach (var player in new[] { anna, ben })
            forests.Add((await Do(player, "POST", "/api/words/forests/", new { map = new { area = new[] { new[] { new { type = "tree", id = 0, status = 1 } } } } })).GetProperty("myself").GetProperty("id").GetInt64());
        await Do(anna, "PUT", $"/api/words/forests/{forests[0]}", new { level = 2, acorns = 1000 });
        // These are reads, yet they are repeated as well, since asking for opponents again must
        // not change the state either.
        foreach (var kind in new[] { "attack", "raid" })
            await Do(ben, "GET", $"/api/words/forests/{kind}/pool?forest_id={forests[1]}&base_level=2");
        await Do(ben, "POST", $"/api/words/forests/attack/{forests[0]}", new { tree_id = 0, delivery = "attack" });
        // The raid is opened first, because its id is needed to send the choice that follows.
        var raid = (await Do(ben, "POST", "/api/words/forests/raid/", new { receiver_forest_id = forests[0] })).GetProperty("raid").GetProperty("id").GetInt64();
        await Do(ben, "PUT", $"/api/words/forests/raid/{raid}", new { selected_option_indexes = "0", delivery = "raid" });

        await Do(ben, "POST", $"/api/imports/{ben.Id}/login", new { email = "ben@example.org" });
        // The code is read once, before Do starts, so every repetition sends the same one. After
        // three logins the newest mail counts.
        await Do(ben, "PUT", $"/api/imports/{ben.Id}/verification", new { email = "ben@example.org", code = Mailbox.LastCode(folder.Path) });
        await Do(cleo, "POST", $"/api/imports/{cleo.Id}/login", new { email = "ben@example.org" });
        // Cleo uses Ben's address, so the code must be read after her login; before it, the newest
        // mail would still be Ben's.
        await Do(cleo, "PUT", $"/api/imports/{cleo.Id}/verification", new { email = "ben@example.org", code = Mailbox.LastCode(folder.Path) });
        await Do(cleo, "PUT", $"/api/imports/{cleo.Id}/login", new { import = 1 });
        // Anna takes herself out of the club last, when nothing in the story needs her membership
        // any more.
        await Do(anna, "DELETE", $"/api/league/clubs/{club}/members?membership_id_to_remove={annas}");

        // The state is read before the server and then the folder are disposed of, as both last
        // until the method is left.
        return ServerState.Of(folder.Path);

        Installation Player(char letter) => new(server.Url, secret: new string(letter, 64));

        // The first answer is the one that got lost, and what the game goes on with is the last that tells something.
        async Task<System.Text.Json.JsonElement> Do(Installation player, string method, string path, object? body = null)
        {
            // With times 3 this makes one call here and two in the loop. A repetition that is
            // refused, perhaps because the thing is already done, leaves the earlier answer in
            // place, so the story can go on with its ids.
            var first = await player.Send(method, path, body);
            for (var time = 1; time < times; time++)
                if (await player.Send(method, path, body) is var again && again.GetProperty("success").GetBoolean())
                    first = again;
            return first;
        }

        static async Task<long> MemberOf(Installation player) => (await player.Must("GET", "/api/league/clubs")).GetProperty("myself").GetProperty("id").GetInt64();
    }
}
