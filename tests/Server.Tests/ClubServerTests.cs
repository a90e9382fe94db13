/*
 * Plays several clients against a running server and checks what its club calls accept, refuse and
 * store. `ClubCaller` players send requests through `Must` where success is needed to go on, or
 * `Send` where a refusal is looked for, and the club is then read back to see what was kept. The
 * test of many at once also sends plain HTTP requests in parallel. `Clock.Time` is moved by hand,
 * so that waits and seasons pass at once. Steps within a test build on each other and can't be
 * reordered freely.
 */
using System.Collections;
using System.Text;
using System.Text.Json;

namespace Server.Tests;

/// <summary>What the server lets players do in its clubs, whatever their game sends.</summary>
public sealed class ClubServerTests : ServerWorld
{
    /// <summary>
    /// Ends with a slash, so a club's id or a word such as open/ follows it directly.
    /// </summary>
    const string Clubs = "/api/league/clubs/", Mailbox = "lea@example.org";

    /// <summary>
    /// A club's requirement is held against the golden amount: further down, a player with 600
    /// founds a club that asks for 500, and one with 0 is turned away from it.
    /// </summary>
    ClubCaller Player(string name, int golden = 0) => new(Server.Url, name, Answer, golden);

    /// <summary>
    /// A missing list throws here instead of passing for an empty one. The entries go into a new
    /// list, so tests can count, index and filter them.
    /// </summary>
    static List<IDictionary> List(IDictionary answer, string name) => [.. ((IList)answer[name]!).Cast<IDictionary>()];

    /// <summary>
    /// First a club gets a leader, a co-leader, two plain members and an open request; then the
    /// calls in a table are refused; last, similar calls succeed for those entitled to them. The
    /// closing calls also show that the refused ones changed nothing they rely on: the request is
    /// still there to accept, and the helper still has the rank to do it.
    /// </summary>
    [Fact]
    public void Nobody_can_do_what_isnt_theirs()
    {
        var (leader, helper, member, other, outsider, asking) = (Player("Lea"), Player("Hal"), Player("Mia"), Player("Max"), Player("Out"), Player("Ask"));
        // The leader has to verify the address before the outsider does, because the status
        // expected next is that of an address somebody already uses.
        SignIn(leader, Mailbox);
        // Somebody who could once read that mail, and did nothing with it.
        Assert.Equal("progression", SignIn(outsider, Mailbox)["status"]);
        Clock.Time += TimeSpan.FromMinutes(16);
        // Five requests come from a player other than the leader, four of them for the leader's
        // address, and the leader must still get a code for it right after.
        UseUpCodes(member);
        // Which takes nothing from whose address it is.
        Assert.Equal("new_user", SignIn(leader, Mailbox)["status"]);
        // With the member's five and the leader's one, eleven codes have now been asked for since
        // the clock moved. The helper has asked for none, yet is refused at the end of the table.
        UseUpCodes(other);
        var club = leader.Found("Word Friends");
        foreach (var joining in new[] { helper, member, other })
            Assert.Equal(true, joining.Join(club)["success"]);
        leader.Must("POST", $"{Clubs}{club}/co_leaders/", ("co_leader_membership_id", helper.Member));
        asking.Must("POST", "/api/league/invites/", ("guild_id", club));
        // `Single` also checks that exactly one request is open. Its id is needed by the rows that
        // try to answer it and by the co-leader's accepted call later.
        var request = List(leader.Must("GET", $"{Clubs}{club}"), "invites").Single()["id"];
        var settings = new Hashtable { ["name"] = "Mine now", ["vip_req"] = 0 };

        (ClubCaller Who, string Verb, string Path, (string, object?)[] Values)[] forbidden =
        [
            (outsider, "GET", $"{Clubs}{club}/chat/", [("count", 0)]),
            (outsider, "GET", $"{Clubs}{club}/log/", []),
            (outsider, "POST", $"{Clubs}{club}/chat/", [("message", "Hello")]),
            (outsider, "POST", $"{Clubs}{club}/points/", [("points", 5), ("delivery", "a")]),
            (outsider, "POST", $"{Clubs}{club}/coins/", [("coins", "50")]),
            (outsider, "POST", $"{Clubs}{club}/points_multiplier/", [("multiplier", "1")]),
            (outsider, "DELETE", $"{Clubs}{club}/members/", [("membership_id_to_remove", member.Member)]),
            (outsider, "PUT", $"{Clubs}{club}", [("guild", settings)]),
            // As somebody else.
            (outsider, "GET", $"{Clubs}{club}/chat/", [("membership_id", leader.Member)]),
            (outsider, "GET", $"{Clubs}", [("user_id", leader.User)]),
            (outsider, "PUT", $"/api/league/memberships/{leader.Member}", [("name", "Fool"), ("level", 1), ("golden_currency", 0)]),
            (outsider, "POST", $"/api/league/invites/{request}/accept/", []),
            (member, "POST", $"/api/league/invites/{request}/accept/", [("membership_id", helper.Member)]),
            (member, "POST", $"/api/league/invites/{request}/accept/", []),
            (member, "POST", $"/api/league/invites/{request}/reject/", []),
            (member, "PUT", $"{Clubs}{club}", [("guild", settings)]),
            (member, "POST", $"{Clubs}{club}/co_leaders/", [("co_leader_membership_id", member.Member)]),
            (member, "DELETE", $"{Clubs}{club}/members/", [("membership_id_to_remove", other.Member)]),
            (helper, "PUT", $"{Clubs}{club}", [("guild", settings)]),
            (helper, "POST", $"{Clubs}{club}/co_leaders/", [("co_leader_membership_id", member.Member)]),
            (helper, "DELETE", $"{Clubs}{club}/co_leaders/", [("co_leader_membership_id", helper.Member)]),
            (helper, "DELETE", $"{Clubs}{club}/members/", [("membership_id_to_remove", leader.Member)]),
            (leader, "POST", $"{Clubs}{club}/co_leaders/", [("co_leader_membership_id", outsider.Member)]),
            (leader, "DELETE", $"{Clubs}{club}/members/", [("membership_id_to_remove", outsider.Member)]),
            // Signing in.
            (outsider, "PUT", $"/api/imports/{outsider.User}/login", [("import", 1)]),
            (outsider, "PUT", $"/api/imports/{leader.User}/login", [("import", 1)]),
            (outsider, "POST", $"/api/imports/{leader.User}/login", [("email", "out@example.org")]),
            (member, "POST", $"/api/imports/{member.User}/login", [("email", "nobody@example.org")]),
            // All in one network have asked for too many.
            (helper, "POST", $"/api/imports/{helper.User}/login", [("email", "nobody@example.org")]),
        ];
        // Rows run in order against the same club, so one that got through could change what later
        // rows meet. An answer without errors gives null here, which isn't in the array, so a call
        // that succeeds fails the test.
        foreach (var (who, verb, path, values) in forbidden)
            Assert.Contains(((IList?)who.Send(verb, path, values)["errors"])?[0], new[] { "Forbidden", "Too many codes were asked for" });
        // The leader's answer had this key; a plain member's lacks it altogether instead of
        // holding an empty list.
        Assert.DoesNotContain("invites", member.Must("GET", $"{Clubs}{club}").Keys.Cast<string>());

        // And each may do what is theirs.
        helper.Must("POST", $"/api/league/invites/{request}/accept/");
        Assert.Equal(club, asking.Club);
        // A co-leader may remove a plain member, while the table showed that removing the leader
        // is refused.
        helper.Must("DELETE", $"{Clubs}{club}/members/", ("membership_id_to_remove", member.Member));
        leader.Must("DELETE", $"{Clubs}{club}/members/", ("membership_id_to_remove", leader.Member));
        // -1 stands for no club. The leader has just left by removing their own membership, and
        // the co-leader has taken over.
        Assert.Equal((-1, true), (member.Club, Convert.ToBoolean(helper.Myself["leader"])));
        // Who hasn't played for more than a week can be removed by anyone, and plays on without the club.
        Clock.Time += TimeSpan.FromDays(8);
        // Just `other` calls after the eight days, so the helper, who leads by now, is the one who
        // has been away too long.
        other.Must("GET", Clubs);
        Clock.Time += TimeSpan.FromMinutes(2);
        other.Must("DELETE", $"{Clubs}{club}/members/", ("membership_id_to_remove", helper.Member));
        Assert.Equal((-1, club), (helper.Club, other.Club));
    }

    /// <summary>
    /// Asks for a code and hands it back at once. `LastCode` is read after the first call is
    /// answered, so no other code may be asked for in between, or the wrong one would be sent. The
    /// status in the answer tells how the server took the address.
    /// </summary>
    IDictionary SignIn(ClubCaller player, string address)
    {
        player.Must("POST", $"/api/imports/{player.User}/login", ("email", address));
        return player.Must("PUT", $"/api/imports/{player.User}/verification", ("email", address), ("code", LastCode()));
    }

    /// <summary>
    /// i = 0 goes to a stranger's address and i = 1 to 4 go to the mailbox, so the player makes
    /// five requests while the mailbox is named in four. All five must still be accepted; it is the
    /// request after them that is refused.
    /// </summary>
    static void UseUpCodes(ClubCaller player)
    {
        for (var i = 0; i < 5; i++)
            player.Must("POST", $"/api/imports/{player.User}/login", ("email", i == 0 ? "stranger@example.org" : Mailbox));
    }

    [Fact]
    public void What_is_sent_is_checked()
    {
        var (leader, poor) = (Player("Lea", golden: 600), Player("Poor"));
        var club = leader.Found("Rich Readers", requirement: 500);
        var sent = (IDictionary)leader.Must("GET", $"{Clubs}{club}")["guild"]!;
        // A new club starts in tier 15 without points. Whole numbers in the answers arrive as
        // long, hence the L.
        Assert.Equal((15L, 0L), (sent["tier"], sent["points"]));
        Assert.Equal("Vip level required", ((IList)poor.Join(club)["errors"]!)[0]);

        leader.Must("POST", $"{Clubs}{club}/chat/", ("message", " <b>Hi</b> |\nall: "), ("delivery", "a"));
        // The text is trimmed, the bar becomes a broken bar and the line break a space, while tags
        // and colons stay. The sender's name and a colon are put in front.
        Assert.Equal("Lea: <b>Hi</b> ¦ all:", ((IList)leader.Must("GET", $"{Clubs}{club}/chat/", ("count", 0))["chat"]!).Cast<string>().Last());
        (string Path, (string, object?)[] Values)[] refused =
        [
            ("chat/", [("message", " \n "), ("delivery", "b")]), ("chat/", [("message", new string('a', 300)), ("delivery", "b")]),
            ("coins/", [("coins", "-50")]), ("coins/", [("coins", "5000")]), ("coins/", [("coins", "1e20")]),
            ("points/", [("points", -5), ("delivery", "a")]), ("points/", [("points", 2_000_000_000), ("delivery", "a")]),
            ("points_multiplier/", [("multiplier", "500")]), ("points_multiplier/", [("multiplier", "-1")]),
        ];
        // The leader may chat and give to this club, so it is the values that are refused. None of
        // the refused gifts starts the day's wait either, or the 250 coins below would be turned
        // down.
        foreach (var (path, values) in refused)
            Assert.Equal(false, leader.Send("POST", $"{Clubs}{club}/{path}", values)["success"]);
        // Nothing at all, a lone bar, Unicode spaces, a taken name in other capitals, and 60
        // letters. The player is still in no club, as joining was refused above, so membership
        // can't be the reason.
        foreach (var name in new[] { "", " | ", "\u00a0\u2003", "rich READERS", new string('a', 60) })
            Assert.Equal(false, poor.Send("POST", Clubs, ("guild", new Hashtable { ["name"] = name, ["vip_req"] = 0 }))["success"]);

        // A gift waits a day for the next.
        leader.Must("POST", $"{Clubs}{club}/coins/", ("coins", "250"));
        Assert.Equal(false, leader.Send("POST", $"{Clubs}{club}/coins/", ("coins", "250"))["success"]);
        leader.Must("POST", $"{Clubs}{club}/points_multiplier/", ("multiplier", "0.5"));
        sent = (IDictionary)leader.Must("GET", $"{Clubs}{club}")["guild"]!;
        // The second gift left no trace, or the coins would be 500; they come as text, unlike the
        // points. The multiplier went from 1 to 1 + 0.5 = 1.5.
        Assert.Equal(("250", 1.5), (sent["coins"], Convert.ToDouble(sent["points_multiplier"])));
    }

    [Fact]
    public void Nobody_brings_more_points_than_play_can_earn_in_the_time()
    {
        var (leader, cheat) = (Player("Lea"), Player("Cheat"));
        var club = leader.Found("Word Friends");
        Clock.Time += TimeSpan.FromDays(7) - TimeSpan.FromHours(21);       // an hour into the next season
        for (var call = 0; call < 5; call++)
        {
            // Who leaves and comes back has earned no less.
            cheat.Join(club);
            // Each round has a delivery of its own, so that none is taken for a repeat of an
            // earlier one.
            cheat.Must("POST", $"{Clubs}{club}/points/", ("points", 100_000), ("delivery", $"{call}"));
            cheat.Must("DELETE", $"{Clubs}{club}/members/", ("membership_id_to_remove", cheat.Member));
        }
        // 500,000 points were sent and 12,000 count. The surplus is cut without an error, and what
        // was counted stays with the club although the player has left it. The leader brought
        // none, so the sum is the cheat's alone.
        Assert.Equal(12_000L, ((IDictionary)leader.Must("GET", $"{Clubs}{club}")["guild"]!)["points"]);
    }

    [Fact]
    public void What_comes_again_because_its_answer_got_lost_counts_once()
    {
        var leader = Player("Lea");
        var club = leader.Found("Word Friends");
        // Delivery a comes three times, once after b has come in between, and each time gets the
        // answer of the first: a reward of 25. Delivery b is new but its 2 points bring no reward.
        // So a repeat has to be answered from what was stored, not just ignored.
        foreach (var (delivery, points, reward) in new[] { ("a", 40, 25L), ("a", 40, 25L), ("b", 2, (object?)null), ("a", 40, 25L) })
        {
            Assert.Equal(reward, leader.Must("POST", $"{Clubs}{club}/points/", ("points", points), ("delivery", delivery))["reward"]);
            leader.Must("POST", $"{Clubs}{club}/chat/", ("message", $"Message {delivery}"), ("delivery", $"message {delivery}"));
        }
        // 40 + 2 = 42; counting each arrival would give 122.
        Assert.Equal(42L, leader.Myself["points"]);
        // Had the last repeat been added, a would stand after b here.
        Assert.Equal(["Lea: Message a", "Lea: Message b"], ((IList)leader.Must("GET", $"{Clubs}{club}/chat/", ("count", 0))["chat"]!).Cast<string>().TakeLast(2));
    }

    [Fact]
    public void A_season_ends_once_ranks_promotes_and_pays_each_member_until_the_game_has_it()
    {
        var (winner, friend, idle, alone) = (Player("Win"), Player("Fay"), Player("Idle"), Player("Solo"));
        var club = winner.Found("Winners");
        friend.Join(club);
        idle.Found("Sleepers");
        winner.Must("POST", $"{Clubs}{club}/points/", ("points", 90_000), ("delivery", "all"));
        // Two clubs were founded, yet the ranking holds 15, so the server fills it up with others.
        // The 90,000 points put this one first.
        var before = List(winner.Must("GET", $"{Clubs}{club}/ranks/"), "guilds");
        Assert.Equal((15, club), (before.Count, before[0]["id"]));

        Clock.Time += TimeSpan.FromDays(7);
        // Each member asks twice, because the result must come again until it is taken. The club
        // moves from tier 15 to 14, so a lower number is higher up, and starts there with 0
        // points. The friend scored nothing and gets the same 100, but isn't among the mvp ranks.
        foreach (var member in new[] { winner, friend })
            for (var i = 0; i < 2; i++)
            {
                var answer = member.Must("GET", Clubs);
                var result = (IDictionary)answer["season_rewards"]!;
                Assert.Equal((100L, true, 1L, 15L), (result["reward"], result["promoted"], result["last_rank"], result["last_tier"]));
                Assert.Equal((15, "Win"), (List(answer, "season_ranks").Count, List(answer, "mvp_ranks").Single()["name"]));
                Assert.Equal((14L, 0L), (((IDictionary)answer["guild"]!)["tier"], ((IDictionary)answer["guild"]!)["points"]));
            }
        // A club without points isn't promoted and stays in tier 15.
        Assert.Equal((false, 15L), (((IDictionary)idle.Must("GET", Clubs)["season_rewards"]!)["promoted"], ((IDictionary)idle.Must("GET", Clubs)["guild"]!)["tier"]));
        // Who has no club still gets a result, with -1 in place of a reward.
        Assert.Equal(-1L, ((IDictionary)alone.Must("GET", Clubs)["season_rewards"]!)["reward"]);

        // The season has to be read before it is taken, since the same value is sent back as
        // `season_taken` and the result is gone afterwards.
        var season = ((IDictionary)winner.Must("GET", Clubs)["season_rewards"]!)["season"];
        var taken = winner.Must("PUT", $"/api/league/memberships/{winner.Member}", ("name", "Win"), ("avatar", 1), ("level", 20), ("golden_currency", 0), ("season_taken", season));
        Assert.DoesNotContain("season_rewards", taken.Keys.Cast<string>());
        Assert.DoesNotContain("season_rewards", winner.Must("GET", Clubs).Keys.Cast<string>());
        // Taking is kept per member: the winner's leaves the friend's result waiting.
        Assert.Contains("season_rewards", friend.Must("GET", Clubs).Keys.Cast<string>());
        Assert.Equal(15, List(winner.Must("GET", $"{Clubs}{club}/ranks/"), "guilds").Count);
    }

    [Fact]
    public void A_lone_player_finds_company()
    {
        var player = Player("Solo");
        var open = List(player.Must("GET", $"{Clubs}open/"), "guilds");
        Assert.True(open.Count >= 15);
        // Nobody has founded a club here, so those on offer are the server's own, marked by `own`.
        // The pattern matches a long, and an int 0 would not find anything.
        var club = open.First(one => one["private"] is 0L);
        Assert.Equal(1L, club["own"]);
        Assert.Equal(true, player.Join((long)club["id"]!)["success"]);
        var points = 0m;
        for (var day = 0; day < 2; day++)
        {
            Clock.Time += TimeSpan.FromHours(21);
            var now = Convert.ToDecimal(((IDictionary)player.Must("GET", Clubs)["guild"]!)["points"]);
            // Points must grow within 21 hours, unless the club has none yet or it is Monday, when
            // a new season may have set them back to 0.
            Assert.True(now > points || now == 0 || Clock.Time.DayOfWeek == DayOfWeek.Monday);
            points = now;
        }
        Assert.InRange(((IList)player.Must("GET", $"{Clubs}{club["id"]}/chat/", ("count", 0))["chat"]!).Count, 3, 4);

        // Its own leaders also answer those who must ask.
        var closed = open.First(one => one["private"] is 1L);
        // The player still belongs to the first club while asking. The request shows as `pending`
        // until it is answered, then `Club` names the closed one and `pending` goes back to 0.
        player.Must("POST", "/api/league/invites/", ("guild_id", closed["id"]));
        Assert.Equal(closed["id"], player.Myself["pending"]);
        Clock.Time += TimeSpan.FromMinutes(2);
        Assert.Equal((closed["id"], 0L), ((object)player.Club, player.Myself["pending"]));
    }

    [Fact]
    public void Those_who_ask_together_dont_overfill_a_club()
    {
        var first = Player("Ask");
        // The private club with the fewest free places keeps the number of players needed small.
        var closed = List(first.Must("GET", $"{Clubs}open/"), "guilds").Where(one => one["private"] is 1L).MinBy(Places)!;
        var asking = new List<ClubCaller> { first };
        // Stops at one player more than there are places: with 3 free, four ask.
        while (asking.Count <= Places(closed))
            asking.Add(Player($"Ask {asking.Count}"));
        foreach (var player in asking)
            player.Must("POST", "/api/league/invites/", ("guild_id", closed["id"]));
        Clock.Time += TimeSpan.FromMinutes(2);
        // Exactly full: a negative number would mean that one too many was let in, a positive one
        // that a place was left empty.
        Assert.Equal(0, Places((IDictionary)first.Must("GET", $"{Clubs}{closed["id"]}")["guild"]!));

        static long Places(IDictionary club) => (long)club["max_members"]! - (long)club["member_count"]!;
    }

    [Fact]
    public async Task Many_who_chat_and_score_at_once_lose_nothing()
    {
        const int Members = 40, Rounds = 5;
        var leader = Player("Lea");
        var club = leader.Found("Word Friends");
        leader.Must("POST", $"{Clubs}{club}/coins/", ("coins", "250"));
        using var client = new HttpClient { BaseAddress = new(Server.Url) };
        // Members run side by side, while each one awaits its own calls in turn. Every member
        // fills a list of its own, so the lists need no lock.
        var answers = await Task.WhenAll(Enumerable.Range(0, Members).Select(async member =>
        {
            var said = new List<string> { await Send("/api/users", "{}") };
            // The club has room for ten.
            var home = member < 9 ? club : JsonDocument.Parse(await Send(Clubs, $$"""{"guild":{"vip_req":0,"name":"Club {{member}}"} }""")).RootElement.GetProperty("guild").GetProperty("id").GetInt64();
            // Lea and members 0 to 8 make ten and fill the club; the other 31 score and chat in
            // clubs of their own.
            if (home == club)
                said.Add(await Send($"{Clubs}{club}/join", "{}"));
            for (var round = 0; round < Rounds; round++)
            {
                // The players all use the deliveries 0 to 4, and each one's points must count, so
                // a repeat is told by player and not by club.
                said.Add(await Send($"{Clubs}{home}/points", $$"""{"points":7,"delivery":"{{round}}"}"""));
                said.Add(await Send($"{Clubs}{home}/chat", $$"""{"message":"Hi","delivery":"message {{round}}"}"""));
            }
            return said;

            async Task<string> Send(string path, string body)
            {
                using var request = new HttpRequestMessage(HttpMethod.Post, path) { Content = new StringContent(body, Encoding.UTF8, "application/json") };
                // The member's number, padded with zeros to 64 digits, is the token, so each
                // member is a different player to the server.
                request.Headers.Authorization = new("Bearer", $"{member:D64}");
                return await (await client.SendAsync(request)).Content.ReadAsStringAsync();
            }
        }));
        // The answer to founding a club isn't in these lists, but one without a guild id would
        // have thrown while it was read.
        Assert.All(answers.SelectMany(said => said), answer => Assert.StartsWith("{\"success\":true", answer));
        // Nine members, five rounds and 7 points make 315; Lea scored none.
        Assert.Equal(9L * Rounds * 7, ((IDictionary)leader.Must("GET", $"{Clubs}{club}")["guild"]!)["points"]);
    }
}
