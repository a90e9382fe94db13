/*
 * Checks what the analytics are told about why a session began and why it ended. Each test listens
 * through HeardEvents, calls TrackingComponent directly and compares the properties of the events.
 * The origin of a session comes either from the referral that the device plugin returns or from a
 * link opened before the login.
 */
namespace Game.Tests;

public sealed class SessionTests : TitleWorld
{
    [Fact]
    public void The_end_of_a_session_tells_and_forgets_why_the_player_left()
    {
        var told = new HeardEvents(isAlone: true);
        TrackingComponent.CurrentIntent = AppPauseIntent.Transaction;
        TrackingComponent.TrackSession(sessionEnded: true, quitButton: false);
        // Ending a session moves the intent from current to last and leaves None behind, which is
        // why the second end reports None.
        Assert.Equal((AppPauseIntent.None, AppPauseIntent.Transaction), (TrackingComponent.CurrentIntent, TrackingComponent.LastIntent));
        TrackingComponent.TrackSession(sessionEnded: true, quitButton: false);
        Assert.Equal(AppPauseIntent.None, TrackingComponent.LastIntent);
        Assert.Equal(["Transaction", "None"], told.All.Select(end => end.Properties["Intent"]));
    }

    /// <summary>
    /// The value is what follows the marker, and text before it is dropped. Where both markers
    /// occur, the game of the week wins. Without a referral the value is empty, hence the space at
    /// the end.
    /// </summary>
    [Theory]
    [InlineData("x-networkbonusABC", "MoreGames ABC")]
    [InlineData("networkbonusA-gameoftheweekB", "GameOfTheWeek B")]
    [InlineData("", "Organic ")]
    public void A_session_without_a_link_may_come_from_another_game(string referral, string expected)
    {
        NativePlugins.Add("DeeplinkPlugin", new RecordingPlugin(new() { ["getReferal"] = referral }));
        var told = new HeardEvents(isAlone: true);
        TrackingComponent.TrackLogin("", "");
        var start = told["Start Session"];
        Assert.Equal(expected, $"{start["login_trigger"]} {start["login_trigger_value"]}");
    }

    [Fact]
    public void Only_the_session_that_another_game_began_came_from_there()
    {
        OpenedLinks.Instance.Open("caskel://?referrer=utm_source%3DnetworkbonusTandrel");
        // The link is opened only once, before the loop. The first login uses it up, so the second
        // counts as organic.
        foreach (var expected in new[] { "MoreGames", "Organic" })
        {
            var told = new HeardEvents(isAlone: true);
            TrackingComponent.TrackLogin("", "");
            Assert.Equal(expected, $"{told["Start Session"]["login_trigger"]}");
        }
    }
}
