/*
 * Follows events from App.Tracker to a service and from EventFile to the lines on disk. The nested
 * Service records what the Tracker base class lets through, which shows the filtering by event and
 * property. The file tests first call Preferences.Open with a folder of their own, under which
 * EventFile writes analytics/<name>.jsonl, and read the result back through Lines.
 */
using System.Text.RegularExpressions;
using Engine;

namespace Game.Tests;

/// <summary>What the outside services are told, as it stands in their files.</summary>
public sealed class AnalyticsTests : TitleWorld
{
    sealed class Service : Tracker
    {
        public readonly List<string> Told = [];

        public override string pluginName => "Service";
        public override bool isInitialized => true;

        protected override void trackEvent(string eventName, Dictionary<string, object> data) => Told.Add($"{eventName} {Json.Write(data)}");
    }

    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    string[] Lines(string service)
    {
        // Closing comes first, so that all that was written is in the file before it is read.
        EventFile.CloseAll();
        var file = Path.Combine(folder, "analytics", service + ".jsonl");
        return File.Exists(file) ? File.ReadAllLines(file) : [];
    }

    public override void Dispose()
    {
        base.Dispose();
        // Both hold files in the folder, so they are closed before it is deleted.
        EventFile.CloseAll();
        Preferences.Close();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// An event added whole passes its data unchanged, one added with a property passes that
    /// property alone, as text. The first match decides: "Part" gives "a" and never "b", and
    /// "level_2" fits both patterns but follows the first. "whole" is not heard, as names are
    /// compared with their case, and what came before Start is told first.
    /// </summary>
    [Fact]
    public void A_service_hears_what_it_listens_for()
    {
        var service = new Service();
        service.AddEvent("Whole");
        service.AddEvent("Part", "a");
        service.AddEvent("Part", "b");
        service.AddEvent(new Regex("^level_"), "a");
        service.AddEvent(new Regex("level"), "b");
        App.Tracker.addTracker(service);
        // Told before the services are there.
        App.Tracker.track("Whole", new() { ["a"] = 1, ["b"] = 2 });
        App.Tracker.Start();
        foreach (var name in new[] { "Part", "level_2", "a level", "whole" })
            App.Tracker.track(name, new() { ["a"] = 1, ["b"] = 2 });
        App.Tracker.track("Part", new() { ["b"] = 2 });
        Assert.Equal(["""Whole {"a":1,"b":2}""", """Part {"a":"1"}""", """level_2 {"a":"1"}""", """a level {"b":"2"}"""], service.Told);
    }

    /// <summary>
    /// Some values are hidden for their key, however harmless they look, others for their content:
    /// a mail address within a sentence, or a long run of letters and digits, also inside nested
    /// lists. "key=" disappears with its secret while "&amp;a" stays. The long list of words must
    /// survive.
    /// </summary>
    [Fact]
    public void Nothing_secret_gets_into_a_file()
    {
        Preferences.Open(folder);
        var file = EventFile.Open("test")!;
        var secret = "0123456789abcdef0123456789abcdef";
        file.WriteEvent("Told", new()
        {
            ["fb_access_token"] = "short", ["User Email"] = "x", ["Club Name"] = "Write to me@mail.example now", ["link"] = $"key={secret}&a",
            ["inner"] = new Dictionary<string, object> { ["list"] = new[] { secret, "ACT" } }, ["Words Completed"] = "|ACT|CAT|STREAMING|", ["At"] = DayOfWeek.Friday,
        });
        var line = Assert.Single(Lines("test"));
        Assert.EndsWith(
            """Told","properties":{"fb_access_token":"***","User Email":"***","Club Name":"Write to *** now","link":"***&a","inner":{"list":["***","ACT"]},"Words Completed":"|ACT|CAT|STREAMING|","At":"Friday"}}""",
            line);
    }

    [Fact]
    public void A_file_keeps_the_newest_lines_and_tells_of_the_player_anew()
    {
        Preferences.Open(folder);
        var file = EventFile.Open("test", longest: 10_000)!;
        for (var number = 0; number < 1000; number++)
        {
            file.WriteUser(new() { ["Level"] = 7 });
            file.WriteEvent("Event", new() { ["number"] = number });
            if (number % 50 == 0)
                Thread.Sleep(2);
        }
        var lines = Lines("test");
        // The 1 stands for each line's break. The lower bound makes sure that shortening the file
        // doesn't empty it.
        Assert.InRange(lines.Sum(line => line.Length + 1), 1000, 10_000);
        Assert.EndsWith("""{"number":999}}""", lines[^1]);
        // Each remaining line parses, so old text is cut away at line ends.
        Assert.All(lines, line => Assert.NotNull(Json.Read(line)));
    }

    [Fact]
    public void A_file_that_cant_be_written_ends_the_recording_alone()
    {
        var warnings = new List<string>();
        void Hear(LogEntry entry) => warnings.Add(entry.Text);

        Preferences.Open(folder);
        Directory.CreateDirectory(Path.Combine(folder, "analytics"));
        // Holding the file without sharing makes writing to it fail. FileStream creates no
        // folders, hence the one made before.
        using var taken = new FileStream(Path.Combine(folder, "analytics", "test.jsonl"), FileMode.Create, FileAccess.Write, FileShare.None);
        var (file, other) = (EventFile.Open("test")!, EventFile.Open("other")!);
        Log.Written += Hear;
        for (var i = 0; i < 100; i++)
        {
            file.WriteEvent("Event");
            other.WriteEvent("Event");
        }
        // Lines closes the files while Hear still listens. A hundred failed events give one
        // warning, and the other file loses none.
        Assert.Equal(100, Lines("other").Length);
        Log.Written -= Hear;
        Assert.StartsWith("Analytics are no longer recorded", Assert.Single(warnings));
    }
}
