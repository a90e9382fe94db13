/*
 * Plays twenty levels against real event files in a temporary folder and compares what each
 * analytics service has written. Preferences are opened on that folder first, the levels are
 * swiped to their end, and the files are closed before Record reads them back line by line. A
 * second test measures what it costs to track events.
 */
using System.Collections;
using System.Diagnostics;
using Engine;

namespace Game.Tests;

/// <summary>Twenty levels played from the lobby on, as the services have heard of them.</summary>
public sealed class RecordedSessionTests : BoardWorld
{
    const int First = 2, Last = 21;

    readonly TemporaryFolder folder = new();

    /// <summary>
    /// The event files and preferences live in the folder, so they are closed before it is deleted;
    /// an open file can keep a folder from being removed on some systems.
    /// </summary>
    public override void Dispose()
    {
        base.Dispose();
        EventFile.CloseAll();
        Preferences.Close();
        folder.Dispose();
    }

    /// <summary>Its events, each with its properties.</summary>
    List<(string Name, IDictionary? Properties)> Record(string service) =>
        [.. File.ReadLines(Path.Combine(folder.Path, "analytics", service + ".jsonl")).Select(line => (IDictionary)Json.Read(line)!)
            .Where(line => line.Contains("event")).Select(line => ((string)line["event"]!, line["properties"] as IDictionary))];

    /// <summary>
    /// Joins the names in the order the properties are held, so the comparisons below fail on a
    /// changed order as well as on a missing name.
    /// </summary>
    static string Keys(IDictionary? properties) => string.Join(", ", properties!.Keys.Cast<string>());

    [Fact]
    public void Each_service_has_heard_of_all_that_is_its_own_in_order()
    {
        // Has to come before the lobby opens, so that the session's first event already lands in
        // the folder that Record reads.
        Preferences.Open(folder.Path);
        OpenLobby(playerLevel: First);
        for (var level = First; level <= Last; level++)
        {
            Open(Level("C|A|T", "ACT|CAT", "AT"), playerLevel: level);
            // The two swipes find both words of the board, and the 300 frames leave time for the
            // level to end before the next one opens.
            Swipe("ACT");
            Swipe("CAT");
            Frame(300);
        }
        TrackingComponent.TrackSession(sessionEnded: true, quitButton: true);
        // Closing the files makes sure that all lines are on disk before they are read.
        EventFile.CloseAll();

        var told = Record("amplitude");
        var expected = new List<string> { "Start Session" };
        for (var level = First; level <= Last; level++)
        {
            // Three events for each of twenty levels, one more at levels 5, 10, 15 and 20, and the
            // start and end of the session make 66 in all.
            expected.AddRange(["Level Start", "Level Complete", "NonCoin Award streak_2"]);
            // Chapters have five levels; at the end of a book the book is the reward.
            if (level == 15)
                expected.Add("NonCoin Award Free Book");
            else if (level % 5 == 0)
                expected.Add("Free Coins Chapter Complete");
        }
        expected.Add("End Session");
        // An event is named with its "Sub Source", or else its "Source". Events with neither, such
        // as "Level Start", would end in a space, which Trim removes.
        Assert.Equal(expected, told.Select(line => $"{line.Name} {line.Properties!["Sub Source"] ?? line.Properties["Source"]}".Trim()));

        const string always = "level, coins, Access Point";
        // Only the first event of each name is kept, so the property lists below are checked
        // against that one and not against later repeats.
        var properties = told.DistinctBy(line => line.Name).ToDictionary(line => line.Name, line => Keys(line.Properties));
        Assert.Equal($"local_time, login_trigger, login_trigger_value, Time Started, {always}", properties["Start Session"]);
        Assert.Equal($"Quit Button, Session Duration, Intent, Library Accessed, {always}", properties["End Session"]);
        Assert.Equal($"Source, Amount Collected, Current Coins, Previous Balance, Daily Challenge, Base Reward, {always}", properties["Free Coins"]);
        Assert.Equal(
            $"Current Lvl, Current Lvl Name, Coin Balance, Total Words, Daily Challenge, Extra Words, Extra Words #, Extra Words Post Purchase, Extra Words Levels, Alphabet Tile Available, {always}",
            properties["Level Start"]);
        Assert.Equal(
            "Current Lvl, Current Lvl Name, Hints Used, Hints Used Picker, Hints Used Mega, Free Hints Used, Extra Words Found, Words Completed, Shuffles Used, Daily Challenge, Mode, "
            + "Extra Words, Extra Words #, Extra Words Post Purchase, Extra Words Levels, Trial Hints Used, Hints Used Struggle, Struggle Hint Provided, League Points Earned, "
            + $"Largest Word Streak, League Points Extra Words Earned, Extra Words List Viewed, IQ Points Level Clear Earned, IQ Points NEWWORDS Earned, Hard, {always}",
            properties["Level Complete"]);

        string[] levels = [.. new[] { 3, 4, 5, 6, 7, 8, 9, 10, 20 }.Select(level => $"level_{level}")];
        // These two services hear of far less than the first: of the levels played only 3 to 10
        // and 20 are reported, and nothing else.
        Assert.Equal(levels, Record("adjust").Select(line => line.Name));
        Assert.Equal(levels, Record("firebase").Select(line => line.Name));
    }

    [Fact]
    public void A_level_full_of_events_costs_less_than_a_millisecond()
    {
        const int events = 10, rounds = 50;
        Preferences.Open(folder.Path);
        Open(Level("C|A|T", "ACT|CAT", "AT"), playerLevel: First);
        // Takes the fastest of fifty rounds, so that a pause for garbage collection or a busy
        // machine does not fail the test. The limit of one millisecond holds for a round of ten
        // events, which is a tenth of a millisecond each.
        var fastest = Enumerable.Range(0, rounds).Min(_ =>
        {
            var start = Stopwatch.GetTimestamp();
            for (var i = 0; i < events; i++)
                App.Tracker.track(Events.WG_LEVEL_COMPLETE, new() { ["Words Completed"] = "|ACT|CAT|" });
            return Stopwatch.GetElapsedTime(start);
        });
        Assert.InRange(fastest.TotalMilliseconds, 0, 1);
    }
}
