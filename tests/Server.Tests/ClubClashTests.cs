/*
 * Moves one clock, shared by the server and the game, through a clash of three days and checks who
 * meets whom, which crowns count and who is paid. Most tests speak to the server as ClubCaller;
 * the last one runs the game's own managers against it. The small helpers ask the server anew each
 * time, so what they return fits the clock at that moment. Each test therefore sets the time first
 * and asks afterwards.
 */
using System.Collections;

namespace Server.Tests;

public sealed class ClubClashTests : ServerWorld
{
    /// <summary>Sunday, when a clash of three days begins.</summary>
    static readonly DateTimeOffset start = new(2027, 1, 3, 10, 0, 0, TimeSpan.Zero);

    public ClubClashTests()
    {
        // An hour early, so that clubs founded before a test moves the clock are there when the
        // clash begins.
        Clock.Time = start - TimeSpan.FromHours(1);
        DateTimeCheat.Device = Clock;
    }

    /// <summary>
    /// Level 120 takes part. The first test passes 20 to get a club without a match.
    /// </summary>
    ClubCaller Player(string name, int level = 120) => new(Server.Url, name, Answer, level: level);

    /// <summary>
    /// Null when the player is offered no clash; two at once would throw.
    /// </summary>
    static IDictionary? Event(ClubCaller player) =>
        ((IList)player.Must("GET", "/api/game_events")["game_events"]!).Cast<IDictionary>().SingleOrDefault(one => $"{one["type"]}" == "CrownClashCvC");

    /// <summary>
    /// The event's data is JSON text inside the JSON answer, so it is read a second time.
    /// </summary>
    static IDictionary Told(ClubCaller player) => (IDictionary)Json.Read($"{Event(player)!["data"]}")!;
    static IDictionary? Match(ClubCaller player) => Told(player)["match"] as IDictionary;
    static string? Rival(ClubCaller player) => (Match(player)?["opponent"] as IDictionary)?["name"] as string;

    /// <summary>
    /// Crowns are the new ones, counted is how many the player takes to be counted already. That
    /// lets the server tell a repeat from more: 300 after 0, sent twice, stays 300.
    /// </summary>
    static void Report(ClubCaller player, int crowns, int counted) => player.Must("PUT", $"/api/game_events/{Event(player)!["id"]}", ("crowns", crowns), ("counted", counted));

    [Fact]
    public void Two_clubs_meet_what_is_earned_counts_once_and_the_better_one_is_paid()
    {
        var (lea, mia, rob, beginner) = (Player("Lea"), Player("Mia"), Player("Rob"), Player("Beginner", level: 20));
        mia.Join(lea.Found("Word Friends"));
        rob.Found("Riddlers");
        beginner.Found("Beginners");
        Clock.Time = start.AddMinutes(1);
        Assert.Equal(("Riddlers", "Word Friends", null), (Rival(lea), Rival(rob), Match(beginner)));

        Report(lea, crowns: 300, counted: 0);
        Report(lea, crowns: 300, counted: 0);       // its answer was lost
        Report(mia, crowns: 50, counted: 0);
        Report(rob, crowns: 120, counted: 0);
        // Lea's 300 and Mia's 50 make the club's 350, against Rob's 120.
        Assert.Equal((300L, 350L, 120L), (Told(lea)["membership_crowns"], Match(lea)!["crowns"], ((IDictionary)Match(lea)!["opponent"]!)["crowns"]));

        // Some of it comes just after the end. Then it is settled, and nobody who joins now has a part in it.
        Clock.Time = start.AddDays(3).AddMinutes(1);
        // A minute after the end this still comes in time: 30 on top of 120 makes 150.
        Report(rob, crowns: 30, counted: 120);
        Assert.Equal(("rewarding", null), (Match(rob)!["status"], Told(lea)["reward"]));
        Clock.Time += TimeSpan.FromMinutes(2);
        // Too late by now. If these 5000 counted, Rob's club would win and Lea's prize below would
        // be wrong.
        Report(rob, crowns: 5000, counted: 150);
        Assert.Equal((100L, 25L), Won(lea));        // 500 crowns for 20 places
        rob.Join(lea.Club);
        Assert.Equal(((100L, 25L), (0L, 0L)), (Won(mia), Won(rob)));

        // Being paid is noted for each member, so Mia's prize still waits after Lea's is taken.
        lea.Must("PUT", $"/api/game_events/{Event(lea)!["id"]}", ("crowns", 0), ("rewarded", true));
        Assert.Equal((true, false), (Told(lea)["rewarded"], Told(mia)["rewarded"]));

        // Without a result this is a pair of nulls, so Rob's (0, 0) means a settled clash with an
        // empty prize, not a missing one.
        static (object?, object?) Won(ClubCaller player) => Told(player)["reward"] is IDictionary result && result["reward"] is IDictionary prize ? (prize["coins"], prize["golden"]) : default;
    }

    /// <summary>
    /// Either number may be too big. Even 0 new crowns with a huge count must leave at least 1, so
    /// a claimed earlier total is taken in too, but only up to the cap.
    /// </summary>
    [Theory]
    [InlineData(int.MaxValue, 0)]
    [InlineData(0, int.MaxValue)]
    [InlineData(100_000, 100_000)]
    public void Nobody_reports_more_than_play_can_earn_in_the_time(int crowns, int counted)
    {
        var cheat = Player("Cheat");
        cheat.Found("Cheats");
        Clock.Time = start.AddHours(1);
        for (var call = 0; call < 5; call++)
            Report(cheat, crowns, counted);
        Assert.InRange((long)Told(cheat)["membership_crowns"]!, 1, 12_000);
        // A negative number, text, a number beyond any integer and an empty value must all be
        // refused, and the total must stay in its range.
        foreach (var made in new object[] { -5, "many", 1e300, "" })
            Assert.NotEqual(true, cheat.Send("PUT", $"/api/game_events/{Event(cheat)!["id"]}", ("crowns", made), ("counted", 0))["success"]);
        Assert.InRange((long)Told(cheat)["membership_crowns"]!, 1, 12_000);
    }

    [Fact]
    public void A_club_that_finds_no_other_soon_meets_one_of_the_games_own()
    {
        var lea = Player("Lea");
        Clock.Time = start.AddHours(5);
        Assert.Null(Match(lea));
        var (first, second) = (Player("One"), Player("Two"));
        first.Found("First");
        // First already has one of the game's own as its opponent, so it is no longer free for the
        // clubs founded after it.
        Assert.Equal(true, ((IDictionary)Match(first)!["opponent"]!)["own"]);
        second.Found("Second");
        Assert.Null(Rival(second));
        lea.Found("Third");
        // Second was still waiting, so Third meets it at once and each sees the other.
        Assert.Equal(("Second", "Third"), (Rival(lea), Rival(second)));

        var late = Player("Late");
        late.Found("Fourth");
        Assert.Null(Rival(late));
        Clock.Time += TimeSpan.FromMinutes(1);
        // With no other club waiting, a minute is enough for Fourth to get an opponent.
        Assert.NotNull(Rival(late));
        Clock.Time += TimeSpan.FromDays(1);
        // The opponent's crowns grow with time, without anybody playing for it.
        Assert.InRange(Convert.ToInt32(((IDictionary)Match(late)!["opponent"]!)["crowns"]), 20, 400);
    }

    [Fact]
    public void A_game_goes_through_all_of_it_and_is_paid_once()
    {
        Scenes.Load("LaunchScene", additive: true, _ => { });
        Frame(3);
        Scenes.SetActive(Scenes.Open[^1]);
        App.Player.level = 120;
        Currency.Coins.Set(1000);
        Clock.Time = start.AddHours(5);
        var (events, clash, manager) = (new GameEventsManager(), new ClubClashEvent(), new LeaguesManager());
        PlayWith(events, clash, manager);
        events.OnReady();
        Until(() => manager.Data.IsKnown && clash.State == ClashState.WithoutClub);
        // Without a club there is nothing to earn for, so these 50 are dropped and not kept for
        // later.
        clash.OnGoldenEarned(50);
        Assert.Equal(0, clash.MembershipCrowns);

        manager.Data.PurchaseGuild(new() { Name = "Word Friends" });
        Until(() => clash.State == ClashState.Running);
        Assert.True(clash.Rival!.IsOwn);
        for (var i = 0; i < 10; i++)
            clash.OnGoldenEarned(600);
        // Ten times 600 shows at once, before the server has answered.
        Assert.Equal((6000, 6000), (clash.MembershipCrowns, clash.ClubCrowns));
        Until(() => Convert.ToInt32(((IDictionary)clash.Run!.Data.getData()["match"]!)["crowns"]) == 6000);
        // Once the server's own count has arrived, the 6000 must not be added to those the game
        // had counted itself, which would show 12000.
        Assert.Equal(6000, clash.ClubCrowns);

        Clock.Time = start.AddDays(3).AddSeconds(1);
        // A second after the end the result is still open, so there is nothing to collect yet.
        Assert.Equal((ClashState.Counting, false), (clash.State, clash.Collect()));
        Clock.Time += TimeSpan.FromMinutes(3);
        // Asks right away instead of waiting for the next regular time.
        clash.AskIn(0);
        Until(() => clash.State == ClashState.Won);
        var (coins, golden, prize) = (Currency.Coins.Balance, Currency.Golden.Balance, clash.Reward!);
        Assert.True(clash.Collect());
        // The second time gives nothing, even though the server may not have confirmed the first
        // yet; the balances below show one prize.
        Assert.False(clash.Collect());
        Assert.Equal((coins + prize.Coins, golden + prize.Golden), (Currency.Coins.Balance, Currency.Golden.Balance));
        Until(() => clash.Run!.Data.getBool("rewarded"));
        Assert.Equal((ClashState.Over, false), (clash.State, clash.IsOn));
    }
}
