/*
 * Brings the game into rare states through debug options alone, and checks that the game then
 * behaves as if they had come about by themselves. Each test opens a lobby, sets or presses
 * options by name, and lets frames pass where a popup has to appear. What the options touch ranges
 * from saved dates and server knobs to live events, so a failure may lie in the option or in the
 * feature behind it.
 */
namespace Game.Tests;

/// <summary>States that otherwise take weeks of play, or a server, are a line of a script away.</summary>
public class DebugReachTests : BoardWorld
{
    [Theory]
    [PlayableTitles]
    public void Every_option_of_a_title_has_a_name_of_its_own(GameNames title)
    {
        OpenLobby(title);
        // Reminders and events are started first, so that the options they bring along are
        // compared too.
        Features.Get<GenericNotificationsManager>()!.SendAll();
        if (DebugPages.All.Contains(Tweakpages_Events.Instance))
            DebugPages.Press("StartAllEvents");
        // Names are compared without spaces and case, as page and option together. Whether it is a
        // button and whether it is read-only are part of the key, so two options may share a name
        // if they differ in one of these.
        Assert.Distinct(DebugPages.All.SelectMany(page => page.Options.Select(option => ($"{page.Name}.{option.Name}".Replace(" ", "").ToLowerInvariant(), option.Press == null, option.Write == null))));
    }

    [Fact]
    public void A_button_and_a_value_may_share_a_name()
    {
        OpenLobby();
        // Set looks for a value and finds the player's id; Press looks for a button and finds one
        // that changes the language. Neither may touch what belongs to the other.
        DebugPages.Set("id", "somebody");
        Assert.Equal(("somebody", "en"), (App.Player.id, Localization.instance!.currentLanguage));
        DebugPages.Press("id");
        Assert.Equal(("somebody", ""), (App.Player.id, Localization.instance!.currentLanguage));
    }

    [Fact]
    public void What_asks_the_player_for_something_comes_when_its_time_is_set()
    {
        OpenLobby(playerLevel: 40);
        DebugPages.Set("Connected", "on");
        // The daily collection is marked as done now and the review lies five days ahead, so the
        // first arrival must not ask for a review. Moving just that date to the past brings it.
        DebugPages.Set("LastCollected", $"{DateTimeCheat.UtcNow:s}");
        DebugPages.Set("NextReview", $"{DateTimeCheat.UtcNow.AddDays(5):s}");
        Arrive();
        Assert.False(Popups.IsOpen<ReviewPopup>());
        DebugPages.Set("NextReview", "2020-01-01");
        Arrive();
        Assert.True(Popups.IsOpen<ReviewPopup>());
        // The offered level 200 is well above the player's 40, which makes restoring worth an
        // offer.
        DebugPages.Set("OfferedLevel", "200");
        Arrive();
        Assert.True(Popups.IsOpen<RestoreProgressionPopup>());
    }

    static void Arrive()
    {
        // Popups of the previous arrival are closed first, or they would pass for new ones.
        Popups.CloseAll();
        Frame(60);
        DebugPages.Press("ShowWhatIsDue");
        Frame(60);
    }

    [Fact]
    public void Knobs_change_as_if_the_server_had_sent_them_and_keep_all_else()
    {
        OpenLobby();
        var before = App.Storage.getKnobs().getWordGameplayKnobs()!.getData().Count;
        // The second text must be merged into the first at every depth: "new" ends up with both a
        // and b. The count grows by one only, as hint_cost was there before and is replaced.
        DebugPages.Set("ServerKnobs", """{"word_gameplay": {"hint_cost": 7, "new": {"a": 1}}}""");
        DebugPages.Set("ServerKnobs", """{"word_gameplay": {"new": {"b": 2}}}""");
        Assert.Equal(7, App.getGameEcon.HintCost);
        var now = App.Storage.getKnobs().getWordGameplayKnobs()!;
        Assert.Equal((before + 1, 2), (now.getData().Count, now.getJsonDictionary("new")!.getData().Count));
    }

    [Fact]
    public void Live_events_are_announced_won_and_over_on_demand()
    {
        OpenLobby(playerLevel: 60);
        DebugPages.Set("AnnounceEvent", "WildWordWeekend");
        Assert.Equal("WildWordWeekend", Assert.Single(GameEventsManager.Announced).Type);
        DebugPages.Set("StartEvent", "WildWordWeekend");
        DebugPages.Set("WinEvent", "WildWordWeekend");
        DebugPages.Set("EndEvent", "WildWordWeekend");
        DebugPages.Set("StartEvent", "WordHunt");
        // EventValue takes the event and field, a space, and then the value, which may be a JSON
        // list. The same field can also be set by its own name, and a list replaces the earlier
        // one.
        DebugPages.Set("EventValue", "WordHunt.lastColAt 3");
        DebugPages.Set("EventValue", """WordHunt.words ["RAT"]""");
        Assert.Equal(["RAT"], Features.Get<WordHuntEvent>()!.Found);
        DebugPages.Set("WordHunt.words", """["RAT", "DOG"]""");
        Assert.Equal(["RAT", "DOG"], Features.Get<WordHuntEvent>()!.Found);
        DebugPages.Set("EndEvent", "WordHunt");
        // Both events are over, but only the weekend was won, so it stays until its prize is taken
        // while the word hunt is gone.
        var weekend = Assert.Single(GameEventsManager.Current);
        Assert.Equal((GameEventV2.Phase.Ended, true), (weekend.Run!.GetPhase(), weekend.IsReady));
    }

    [Fact]
    public void A_reminder_comes_when_its_time_is_set()
    {
        var clock = new MovableClock();
        DateTimeCheat.Device = clock;
        clock.Time = clock.Time.AddHours(12);
        OpenLobby();
        Features.Get<GenericNotificationsManager>()!.SendAll();
        // SendAll must come before this, as it creates the reminder whose time is then moved into
        // the past.
        DebugPages.Set("FREE_HINT_1", "2020-01-01");
        Frame(120);
        Assert.Equal(NotificationType.FREE_HINT_1, Popups.Find<ReminderFlyout>()?.Shown.Type);
    }

    [Theory]
    [InlineData(true, 100), InlineData(false, 0)]
    public void Trails_of_the_past_are_short_and_only_on_test_devices(bool isTestDevice, int kept)
    {
        CompanyDevicesHelper.cachedValue = isTestDevice;
        var trail = new DebugTrail();
        // Of a thousand entries the newest hundred stay, ending with 999. Elsewhere nothing is
        // kept, so there is no last line.
        for (var i = 0; i < 1000; i++)
            trail.Add($"{i}");
        var lines = $"{trail}".Split('\n', StringSplitOptions.RemoveEmptyEntries);
        Assert.Equal((kept, isTestDevice ? "999" : null), (lines.Length, lines.LastOrDefault()));
    }
}
