/*
 * Checks how versions are compared and how often a player is asked to update. Ask clears the
 * screen, passes in a configuration with the given version and returns the popup, or null if none
 * came up.
 */
namespace Game.Tests;

public sealed class UpdatePromptTests : BoardWorld
{
    static UpdatePromptPopup? Ask(string version)
    {
        Popups.CloseAll();
        Frame(60);
        UpdatePrompt.Ask(new(new Dictionary<string, object?> { ["android_version_code"] = version, ["android_url"] = "https://games.example/store" }));
        Frame(60);
        return Popups.Find<UpdatePromptPopup>();
    }

    /// <summary>
    /// Parts are compared as numbers, so 2.15 is newer than 2.9. A third part does not count, and
    /// words such as "force" are passed over.
    /// </summary>
    [Theory]
    [InlineData("2.15", "2.9", true)]
    [InlineData("2.9", "2.15", false)]
    [InlineData("12.0", "2.0", true)]
    [InlineData("2.0.1", "2.0", false)]
    [InlineData("force 3", "2.7", true)]
    [InlineData("", "1.0", false)]
    public void Versions_compare_part_by_part(string asked, string client, bool isNewer) => Assert.Equal(isNewer, UpdatePrompt.IsNewer(asked, client));

    [Fact]
    public void Each_version_is_offered_once_and_a_forced_one_always()
    {
        OpenLobby();
        App.Player.PLAYER_STATS.Remove("device_version_code");
        // With no version on record, the first one seen is not offered. After that 901.0 comes up
        // once, one marked "skip" never does, and one marked "force" returns at every call.
        Assert.Null(Ask("900.0"));
        Assert.Null(Ask("900.0"));
        Assert.False(Ask("901.0")!.MustUpdate);
        Assert.Null(Ask("901.0"));
        Assert.Null(Ask("902.0skip"));
        Assert.True(Ask("903.0force")!.MustUpdate);
        Assert.True(Ask("903.0force")!.MustUpdate);
        UpdatePrompt.Ask(null);
        Frame(60);
        Assert.False(Popups.IsOpen<UpdatePromptPopup>());
    }
}
