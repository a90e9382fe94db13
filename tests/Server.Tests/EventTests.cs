using System.Collections;

namespace Server.Tests;

public sealed class EventTests : ServerWorld
{
    /// <summary>Over two months, hour by hour.</summary>
    [Fact]
    public void Something_always_goes_on_and_no_run_changes_its_name()
    {
        var runs = new Dictionary<string, (long Timestamp, string Type)>();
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
                Assert.Equal(run, runs.GetValueOrDefault($"{one["id"]}", run));
                runs[$"{one["id"]}"] = run;
            }
        }
        Assert.Equal(runs.Count, runs.Values.Distinct().Count());
    }
}
