/*
 * Plays a game against its server through a Weather proxy, whose treatment of answers each test
 * swaps between syncs. The usual course is to set Does, let the player earn something, sync, look
 * at Errors and clear them, then return to fair weather and compare both sides with
 * AssertAgreement. The proxy forwards a request before it spoils the answer, so the server has
 * already acted when the game sees a failure. The test with killed servers goes past the proxy and
 * gives the game the address of a process of its own.
 */
using System.Collections;
using System.Diagnostics;
using Microsoft.AspNetCore.Http;

namespace Server.Tests;

/// <summary>Whatever happens between the game and its server, nothing is lost, the game goes on, and both agree afterwards.</summary>
public sealed class WeatherTests : ServerWorld
{
    readonly Weather weather = new();

    /// <summary>
    /// The field initializer has the proxy listening before the base constructor runs, and this
    /// body runs after it, when Server and App can be used. Only then can the two addresses be
    /// chained: game to proxy, proxy to server.
    /// </summary>
    public WeatherTests()
    {
        weather.Server = Server.Url;
        App.ApiRequester!.ServerURL = weather.Url;
    }

    public static TheoryData<string> Failures => ["500", "half a body"];

    [Theory]
    [MemberData(nameof(Failures))]
    public void A_failed_sync_is_one_line_in_the_log_and_the_next_one_brings_all(string failure)
    {
        // Any name but "500" selects the half body, so a further entry in Failures needs a branch
        // here.
        weather.Does = failure == "500" ? Weather.Failure : Weather.HalfABody;
        Earn(30);
        Sync();
        Assert.Single(Errors);
        Errors.Clear();

        // The 30 coins of the failed sync aren't earned again. Agreement now needs both gains, 35
        // coins and two levels.
        weather.Does = Weather.Fair;
        Earn(5);
        Sync();
        AssertAgreement(Data);
    }

    [Fact]
    public void A_server_that_is_ten_seconds_late_holds_up_no_frame()
    {
        // Twelve seconds lie beyond the ten after which the game gives up, so this answer can't
        // arrive in time.
        weather.Does = Weather.Late(TimeSpan.FromSeconds(12));
        ServerHandler.Instance!.RequestDataFlush(immediate: false, reset: false);
        var (started, longest) = (Stopwatch.GetTimestamp(), TimeSpan.Zero);
        while (ServerHandler.Instance.IsSyncing)
        {
            // Only Frame is timed. The sleep stays outside, so that it doesn't count as a frame
            // held up.
            var frame = Stopwatch.GetTimestamp();
            Frame();
            var took = Stopwatch.GetElapsedTime(frame);
            longest = took > longest ? took : longest;
            Thread.Sleep(1);
        }
        // Less than 9 s would mean that the game failed early instead of waiting; more than 12 s,
        // that it sat out the late answer.
        Assert.InRange(Stopwatch.GetElapsedTime(started).TotalSeconds, 9, 12);
        Assert.InRange(longest.TotalMilliseconds, 0, 250);
        Assert.Contains("no answer within 10 s", Errors.Single().Text);
        Errors.Clear();

        weather.Does = Weather.Fair;
        Sync();
        AssertAgreement(Data);
    }

    [Fact]
    public void An_award_whose_answer_got_lost_comes_again_and_is_paid_once()
    {
        Help(desk => desk.Award(App.Player.support, "credits", "500"));
        Help(desk => desk.Notice(App.Player.support, "Hello"));
        weather.Does = Weather.HalfABody;
        Sync();
        Errors.Clear();
        Assert.Empty(ServerHandler.Awards);

        // The first answer that arrives brings it. That the game has it gets lost with the next request's answer, which brings nothing new.
        weather.Does = Weather.Fair;
        Sync();
        weather.Does = Weather.Failure;
        Sync();
        Errors.Clear();
        weather.Does = Weather.Fair;
        // The award may be offered again by each of these syncs, yet the list must hold it once.
        Sync();
        Sync();
        var award = Assert.Single(ServerHandler.Awards);

        var before = Currency.Coins.Balance;
        ServerHandler.Instance!.CashOutAward(award.id);
        // The second call with the same id must do nothing: the balance grows by 500, not by 1000.
        ServerHandler.Instance.CashOutAward(award.id);
        Assert.Equal(before + 500, Currency.Coins.Balance);
        Assert.Empty(ServerHandler.Awards);

        Assert.Equal("Hello", ServerHandler.Instance.PopFirstMessage()?.Message);
        // A new handler plays the part of a restarted game, in which a message already popped
        // mustn't show up again.
        Scenes.Create("restart", new ServerHandler());
        Assert.Null(ServerHandler.Instance.PopFirstMessage());
    }

    [Theory]
    [InlineData("")]
    [InlineData("[1,2]")]
    [InlineData("{\"meta\":7,\"user\":\"x\"}")]
    [InlineData("{\"meta\":{\"versions\":{}},\"user\":[],\"data\":3,\"srv_time\":\"soon\"}")]
    [InlineData("{\"meta\":{\"versions\":{}},\"user\":{\"id\":{},\"level\":\"high\",\"awards\":{\"kind\":1},\"notices\":[7,{\"ack\":\"MAYBE\"}],\"no_ads_end\":1e300},\"data\":{\"knobs\":[]},\"srv_time\":-1e300}")]
    public void An_answer_of_wrong_types_changes_nothing(string answer)
    {
        Earn(30);
        weather.Does = Weather.Says(answer);
        // Taken after Earn and before Sync, so the 30 coins are included and any difference comes
        // from the answer.
        var (level, coins, id, time) = (App.Player.level, Currency.Coins.Balance, App.Player.id, ServerHandler.ServerTime);
        Sync();
        Assert.Equal((level, coins, id), (App.Player.level, Currency.Coins.Balance, App.Player.id));
        // The clock runs on during the sync, hence a minute of tolerance instead of equality.
        Assert.Equal(time, ServerHandler.ServerTime, TimeSpan.FromMinutes(1));
        Assert.Empty(ServerHandler.Awards);

        weather.Does = Weather.Fair;
        Sync();
        AssertAgreement(Data);
    }

    [Fact]
    public void A_server_killed_in_the_middle_of_requests_loses_nothing()
    {
        using var folder = new TemporaryFolder();
        var process = new ServerProcess(folder.Path);
        try
        {
            // This one doesn't know the player yet, who introduces itself anew.
            App.ApiRequester!.ServerURL = process.Url;
            Sync();
            Sync();
            AssertAgreement(folder.Path);
            for (var round = 0; round < 5; round++)
            {
                Earn(10);
                ServerHandler.Instance!.RequestDataFlush(immediate: false, reset: false);
                // The rounds run 0, 3, 6, 9 and 12 frames before the kill, so that it hits the
                // request at different stages.
                for (var i = 0; i < round * 3; i++)
                {
                    Frame();
                    Thread.Sleep(1);
                }
                process.Kill();
                Until(() => !ServerHandler.Instance.IsSyncing);
                // No error if the answer was quicker than the kill, otherwise one for the broken
                // request.
                Assert.InRange(Errors.Count, 0, 1);
                Errors.Clear();
                // The same folder carries over what the killed process had stored, and the same
                // port keeps the game's ServerURL valid.
                process = new(folder.Path, new Uri(process.Url).Port);
                Sync();
                AssertAgreement(folder.Path);
            }
        }
        finally
        {
            // The variable is reassigned in each round, which a using declaration wouldn't allow;
            // this ends the latest process.
            process.Dispose();
        }
    }

    static void Earn(int coins)
    {
        Currency.Coins.Pay(coins, "test");
        App.Player.level++;
    }

    public override void Dispose()
    {
        weather.DisposeAsync().AsTask().Wait();
        base.Dispose();
    }
}
