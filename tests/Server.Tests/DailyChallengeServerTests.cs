/*
 * Checks that daily challenge results get from the game to the server and back, and how the server
 * files or refuses a result. The constructor sets the game's clock to the test's and waits for a
 * connection. One test goes through `DailyChallengeManager`, while the others send a body built on
 * `Who` straight to the server.
 */
using Game;

namespace Server.Tests;

public sealed class DailyChallengeServerTests : ServerWorld
{
    readonly DailyChallengeManager manager = new();

    public DailyChallengeServerTests()
    {
        DateTimeCheat.Device = Clock;
        Features.Create([manager]);
        App.Player.level = 20;
        Engine.Scenes.Kept.Add(new Engine.SceneObject("Pinger") { new NetworkConnectivityPinger() });
        Until(() => NetworkConnectivityPinger.Connected);
    }

    void Refresh()
    {
        var isOver = false;
        manager.Refresh(() => isOver = true);
        Until(() => isOver);
    }

    [Fact]
    public void Results_that_never_arrived_are_sent_with_the_next_request_and_come_back_to_a_new_device()
    {
        var (today, tile) = (DailyChallenge.Today, manager.TileOf(DailyChallenge.Today)!);
        manager.History.Add(new(today, true), 2);
        manager.History.Add(new(today.AddMonths(-1), false), 3);
        manager.Tiles.Add(tile.Name);
        Refresh();
        Assert.NotNull(manager.Econ);
        // The refresh can be over before the results are stored, so the server is asked until its
        // month is no longer empty.
        Until(() => !Waits());

        manager.OnNewPlayer();
        Assert.Null(manager.History[new(today, true)]);
        Refresh();
        // Today's 2 stars come back from the server, while the result of the month before isn't
        // part of this refresh.
        Assert.Equal((2, null), (manager.History[new(today, true)], manager.History[new(today.AddMonths(-1), false)]));
        Assert.Equal([tile.Name], manager.Tiles);

        bool Waits() => Answer(taken => App.ApiRequester!.DoGet("/api/word/daily_challenges/1", taken, getParams: Who()))!["month_data"] is System.Collections.IDictionary { Count: 0 };
    }

    /// <summary>Who only gives a day means the last one of that number.</summary>
    [Theory]
    [InlineData(6, "2030-05")]
    [InlineData(7, "2030-04")]
    public void A_day_to_come_was_in_the_month_before(int day, string month)
    {
        // No month is sent, so the server has to choose: on the test's clock day 6 falls in May
        // 2030, while day 7 is still to come and goes to April.
        var body = Who();
        (body["day"], body["stars"], body["period"]) = (day, 3, "m");
        Assert.Equal(true, Answer(taken => App.ApiRequester!.DoPut("/api/word/daily_challenges/1", body, taken))!["success"]);
        // The answer just tells of success, so the month is read from the database.
        Assert.Equal(month, Ask(Data, command =>
        {
            command.CommandText = "select month from daily_stars";
            return (string)command.ExecuteScalar()!;
        }));
    }

    [Theory]
    [InlineData("day", 32)]
    [InlineData("stars", 4)]
    [InlineData("period", "x")]
    [InlineData("month", "2030-13")]
    public void What_makes_no_sense_is_refused(string name, object value)
    {
        // A body that makes sense is built first and then spoilt in one place, so nothing else can
        // cause the refusal.
        var body = Who();
        (body["day"], body["stars"], body["period"]) = (1, 3, "m");
        body[name] = value;
        Assert.Equal(false, Answer(taken => App.ApiRequester!.DoPut("/api/word/daily_challenges/1", body, taken))!["success"]);
    }

    static Dictionary<string, object?> Who() => new() { ["user_id"] = App.Player.id, ["timezone"] = 0 };
}
