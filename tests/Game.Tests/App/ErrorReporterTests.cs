/*
 * Checks which errors ErrorReporter posts, how it groups them and what it does on a device that
 * isn't for testing. The constructor replaces Post with a delegate that stores each report and its
 * callback, so a test plays the server by calling answer. Tests that expect posts first set the
 * cached device flag.
 */
using System.Runtime.CompilerServices;
using Engine;

namespace Game.Tests;

public class ErrorReporterTests : GameWorld
{
    readonly List<Dictionary<string, object>> posts = [];
    Action answer = () => { };

    public ErrorReporterTests()
    {
        // The trail is shared and ends with its first error, so an earlier test's error would
        // otherwise keep this one's out.
        DebugConsole.Reset();
        ErrorReporter.Post = (path, report, timeOut, answered) =>
        {
            posts.Add(report);
            answer = answered;
        };
        Scenes.Create("reporter", new ErrorReporter());
    }

    [Fact]
    public void Each_error_is_sent_once_and_five_at_most_in_a_run()
    {
        CompanyDevicesHelper.cachedValue = true;
        Throw();
        // Same text from the same place, so it adds no post.
        Throw();
        Assert.Single(posts);
        // With the exception these make seven different errors, of which five are posted. No
        // answer comes, so the last report still carries all five entries.
        for (var i = 0; i < 6; i++)
            Log.Error("error " + i);

        Assert.Equal(5, posts.Count);
        var entries = (Dictionary<string, string>[])posts[^1]["errorLog"];
        Assert.Equal(5, entries.Length);
        Assert.EndsWith("InvalidOperationException: broken", entries[0]["exception"]);
        Assert.StartsWith("[DEV]", entries[0]["exception"]);
        Assert.Equal(("test", "0"), (entries[0]["scene"], entries[0]["resumed"]));
        Assert.Contains("#FF0000", DebugConsole.GetLogs());
        // Two exceptions and six messages: Errors also counts what wasn't posted.
        Assert.Equal(8, Errors.Count);
    }

    [Fact]
    public void The_same_text_from_another_place_is_another_error()
    {
        CompanyDevicesHelper.cachedValue = true;
        for (var i = 0; i < 2; i++)
            Here();
        There();
        Assert.Equal(2, posts.Count);

        // Inlined, both functions could vanish from the stack trace, and with them the difference
        // in place that is tested.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static void Here() => ClientErrors.Report("", DFilters.DEFAULT, null, "missing");
        [MethodImpl(MethodImplOptions.NoInlining)]
        static void There() => ClientErrors.Report("", DFilters.DEFAULT, null, "missing");
    }

    [Fact]
    public void An_answer_starts_a_new_report()
    {
        CompanyDevicesHelper.cachedValue = true;
        Log.Error("first");
        // Without this answer the next report would hold both errors.
        answer();
        Log.Error("second");
        Assert.Single((Dictionary<string, string>[])posts[^1]["errorLog"]);
    }

    [Fact]
    public void Other_devices_only_remember_that_there_was_an_error()
    {
        Log.Warning("harmless");
        Assert.Equal(0, Preferences.GetInt("halcor_crashed"));
        var worker = new Thread(() => Log.Error("on another thread"));
        worker.Start();
        // The error is surely logged before the frames run, and the mark is read only after them.
        worker.Join();
        Frame(2);
        Assert.Equal(1, Preferences.GetInt("halcor_crashed"));
        Assert.Empty(posts);
    }

    static void Throw()
    {
        try
        {
            // Really thrown, since an exception that was only constructed has no stack trace.
            throw new InvalidOperationException("broken");
        }
        catch (InvalidOperationException exception)
        {
            Log.Exception(exception);
        }
    }

    public override void Dispose()
    {
        Errors.Clear();
        ErrorReporter.Post = (_, _, _, _) => { };
        base.Dispose();
    }
}
