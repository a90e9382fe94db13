/*
 * Checks the calendar of game events by moving the server's Clock and asking for the list again,
 * as the game would. Times in the list are relative to now and in seconds: a start of zero or less
 * means that the run has begun, an end above zero that it isn't over. Progress goes back by PUT
 * under the run's id, so an id has to stand for the same run for as long as it is listed.
 */
using System.Collections;

namespace Server.Tests;

public sealed class EventTests : ServerWorld
{
    /// <summary>Over two months, hour by hour.</summary>
    [Fact]
    public void Something_always_goes_on_and_no_run_changes_its_name()
    {
        var runs = new Dictionary<string, (long Timestamp, string Type)>();
        // 206 steps of 7 hours make 1442 hours, about 60 days. As 7 doesn't divide 24, the samples
        // wander through the hours of the day.
        for (var hour = 0; hour < 60 * 24; hour += 7)
        {
            Clock.Time += TimeSpan.FromHours(7);
            var events = ((IList)Answer(taken => App.ApiRequester!.DoGet("/api/game_events", taken))!["game_events"]!).Cast<IDictionary>().ToList();
            var types = events.ConvertAll(one => $"{one["type"]}");
            Assert.Equal(types.Distinct(), types);
            Assert.Contains(events, one => Convert.ToInt64(one["start"]) <= 0 && Convert.ToInt64(one["end"]) > 0);
            foreach (var one in events)
            {
                var run = (Convert.ToInt64(one["timestamp"]), $"{one["type"]}");
                // A run seen for the first time is compared with itself and passes; later its id
                // must bring the same timestamp and type.
                Assert.Equal(run, runs.GetValueOrDefault($"{one["id"]}", run));
                runs[$"{one["id"]}"] = run;
            }
        }
        // The other direction: no run was listed under two ids.
        Assert.Equal(runs.Count, runs.Values.Distinct().Count());
    }

    [Fact]
    public void A_run_is_announced_a_day_before_and_takes_no_progress_until_it_begins()
    {
        Clock.Time = new(2027, 1, 4, 9, 0, 0, TimeSpan.Zero);       // an hour before the word hunt
        var hunt = List().Single(one => $"{one["type"]}" == "WordHunt");
        Assert.Equal((3600L, false), (hunt["start"], hunt["in_expire_interval"]));
        // Report reads the id from hunt, so it can be called once that is set. The same call is
        // refused now and accepted an hour later.
        Assert.Equal(false, Report()!["success"]);
        Clock.Time += TimeSpan.FromHours(1);
        Assert.Equal(hunt["id"], List().Single(one => $"{one["type"]}" == "WordHunt")["id"]);
        Assert.Equal(true, Report()!["success"]);

        IEnumerable<IDictionary> List() => ((IList)Answer(taken => App.ApiRequester!.DoGet("/api/game_events", taken))!["game_events"]!).Cast<IDictionary>();
        IDictionary? Report() => Answer(taken => App.ApiRequester!.DoPut($"/api/game_events/{hunt["id"]}", new Dictionary<string, object> { ["rewarded"] = true }, taken));
    }

    [Theory]
    [InlineData("LightningWords", "rewarded")]
    [InlineData("VipParty", "isVIP")]
    public void What_a_player_has_won_in_a_run_holds_until_the_next(string type, string field)
    {
        var run = Next(null);
        // The data arrives as JSON text, hence the search for a piece of it.
        Assert.Contains($"\"{field}\":false", $"{run["data"]}");
        var told = Answer(taken => App.ApiRequester!.DoPut($"/api/game_events/{run["id"]}", new Dictionary<string, object> { [field] = true }, taken));
        Assert.Contains($"\"{field}\":true", $"{told!["data"]}");
        Assert.Contains($"\"{field}\":true", $"{Listed()!["data"]}");
        Assert.Contains($"\"{field}\":false", $"{Next(run["id"])["data"]}");

        IDictionary? Listed() => ((IList)Answer(taken => App.ApiRequester!.DoGet("/api/game_events", taken))!["game_events"]!).Cast<IDictionary>().FirstOrDefault(one => $"{one["type"]}" == type && Convert.ToInt64(one["start"]) <= 0);

        // Goes forward in half days, at most 56 of them or four weeks, until a run has begun whose
        // id isn't the last one. With null, the first that is running will do.
        IDictionary Next(object? last)
        {
            for (var hours = 0; hours < 28 * 24; hours += 12)
            {
                if (Listed() is { } run && !Equals(run["id"], last))
                    return run;
                Clock.Time += TimeSpan.FromHours(12);
            }
            throw new InvalidOperationException(type);
        }
    }
}
