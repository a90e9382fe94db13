/*
 * Follows one leaderboard event from its start past its end by moving the clock and asking the
 * server again after each step. The event's data arrives as JSON text inside the answer, which
 * Told parses anew at each call, so a value kept from an earlier call is a snapshot to compare
 * with.
 */
using System.Collections;

namespace Server.Tests;

public sealed class LeaderboardTests : ServerWorld
{
    [Fact]
    public void Rivals_grow_evenly_reports_count_once_and_the_end_stands_still()
    {
        Clock.Time = new(2026, 12, 23, 10, 0, 0, TimeSpan.Zero);
        var (id, start) = (Convert.ToInt64(Leaderboard()["id"]), Told());
        Assert.Equal((100, 1), (Entries(start).Count, Number(start, "rank")));      // nobody has anything yet

        Clock.Time += TimeSpan.FromDays(2);
        var half = Entries(Told())[0];
        // Apples are what is new, counted is what was already acknowledged. The same 300 on top of
        // 0 counts once, then 50 on top of 300 makes 350.
        Report(id, apples: 300, counted: 0);
        Report(id, apples: 300, counted: 0);        // its answer was lost
        Report(id, apples: 50, counted: 300);
        Assert.Equal(350, Number(Told(), "apples"));

        // Now 4.1 days have passed. Growth without an end would give about 2.05 times the value of
        // day two, so twice the value, give or take 2, shows that it stopped.
        Clock.Time += TimeSpan.FromDays(2.1);
        var end = Told();
        Assert.InRange(Entries(end)[0], 2 * half - 2, 2 * half + 2);
        Report(id, apples: 5000, counted: 350);
        Clock.Time += TimeSpan.FromHours(5);
        Assert.Equal((Entries(end)[0], Number(end, "final_rank"), 350), (Entries(Told())[0], Number(Told(), "final_rank"), Number(Told(), "apples")));
        Assert.Equal(false, Told()["rewarded"]);
        Answer(taken => App.ApiRequester!.DoPut($"/api/game_events/{id}", new Dictionary<string, object> { ["apples"] = 0, ["rewarded"] = true }, taken));
        Assert.Equal(true, Told()["rewarded"]);
    }

    void Report(long id, int apples, int counted) => Answer(taken => App.ApiRequester!.DoPut($"/api/game_events/{id}", new Dictionary<string, object> { ["apples"] = apples, ["counted"] = counted }, taken));

    /// <summary>
    /// Single throws unless exactly one event of this type is listed, so the event must stay listed
    /// after its end, too.
    /// </summary>
    IDictionary Leaderboard() => ((IList)Answer(taken => App.ApiRequester!.DoGet("/api/game_events", taken))!["game_events"]!).Cast<IDictionary>().Single(one => $"{one["type"]}" == "Leaderboard");

    IDictionary Told() => (IDictionary)Json.Read($"{Leaderboard()["data"]}")!;

    static int Number(IDictionary data, string key) => Convert.ToInt32(data[key]);

    static List<int> Entries(IDictionary data) => [.. ((IList)data["leaderboard"]!).Cast<IDictionary>().Select(entry => Convert.ToInt32(entry["stats"]))];
}
