namespace Game.Tests;

public sealed class SessionTests : TitleWorld
{
    [Fact]
    public void The_end_of_a_session_tells_and_forgets_why_the_player_left()
    {
        var reasons = new List<object>();
        void Note(string name, IReadOnlyDictionary<string, object> properties) => reasons.Add(properties["Intent"]);

        App.Tracker.Tracked += Note;
        TrackingComponent.CurrentIntent = AppPauseIntent.Transaction;
        TrackingComponent.TrackSession(sessionEnded: true, quitButton: false);
        Assert.Equal((AppPauseIntent.None, AppPauseIntent.Transaction), (TrackingComponent.CurrentIntent, TrackingComponent.LastIntent));
        TrackingComponent.TrackSession(sessionEnded: true, quitButton: false);
        Assert.Equal(AppPauseIntent.None, TrackingComponent.LastIntent);
        App.Tracker.Tracked -= Note;
        Assert.Equal(["Transaction", "None"], reasons);
    }

    [Theory]
    [InlineData("x-networkbonusABC", "MoreGames ABC")]
    [InlineData("networkbonusA-gameoftheweekB", "GameOfTheWeek B")]
    [InlineData("", "Organic ")]
    public void A_session_without_a_link_may_come_from_another_game(string referral, string expected)
    {
        var triggers = new List<string>();
        void Note(string name, IReadOnlyDictionary<string, object> properties) => triggers.Add($"{properties["login_trigger"]} {properties["login_trigger_value"]}");

        NativePlugins.Add("DeeplinkPlugin", new RecordingPlugin(new() { ["getReferal"] = referral }));
        App.Tracker.Tracked += Note;
        TrackingComponent.TrackLogin("", "");
        App.Tracker.Tracked -= Note;
        Assert.Equal([expected], triggers);
    }
}
