/*
 * Checks which log calls get through the filters and what the debug console's trail keeps. Filters
 * and trail are static, so each test clears what it used.
 */
using Engine;

namespace Game.Tests;

public class LoggingTests : GameWorld
{
    [Fact]
    public void Only_client_errors_are_written_without_an_enabled_filter()
    {
        // Dropped because its filter isn't enabled, while Report below is written regardless.
        ClientErrors.Log("NA", DFilters.DEFAULT, ClientErrors.vError, null, "quiet");
        ClientErrors.Report("me", DFilters.DEFAULT, null, "level ", 3);
        Assert.Equal("default : me : level 3", Assert.Single(Errors).Text);
        Errors.Clear();

        ClientErrors.typeList.Add(DFilters.g.SCENE);
        ClientErrors.LogF("me", DFilters.g.SCENE, ClientErrors.vError, "{0}!", null, "loud");
        // Throws if it is ever called, which shows that a message isn't built while its filter is
        // off.
        ClientErrors.LogC(() => throw new InvalidOperationException("asked in vain"), "me", DFilters.DEFAULT, ClientErrors.vError, null);
        ClientErrors.typeList.Clear();
        Assert.Equal("Scene Management : me : loud!", Assert.Single(Errors).Text);
        Errors.Clear();
    }

    [Fact]
    public void The_trail_ends_with_the_first_error_and_keeps_its_last_characters()
    {
        DebugConsole.Reset();
        Frame(seconds: 12.5);
        // Fills the trail to its limit alone, so the error must push out the oldest characters.
        // What follows the error is no longer added.
        DebugConsole.Log(new string('x', 10_000), "#FFFFFF", false);
        DebugConsole.Log("went wrong", "#FF0000", true);
        DebugConsole.Log("later", "#FFFFFF", false);
        Assert.Equal(10_000, DebugConsole.GetLogs().Length);
        Assert.EndsWith("0012.52s: <color=#FF0000>went wrong</color>\n", DebugConsole.GetLogs());
        DebugConsole.Reset();
    }
}
