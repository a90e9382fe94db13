/*
 * Checks when reminders appear inside the game, what they say and where a tap leads, and which
 * notifications are left with the device when the player goes away. The tests share one movable
 * clock: Later moves it and runs frames so that what is due can show, Shown reads the flyout's
 * message, and Away pauses or resumes the loop. For notifications outside the game, Posted takes
 * the place of the device plugin and notes the delay and type of each one.
 */
using Engine;

namespace Game.Tests;

public sealed class ReminderTests : BoardWorld
{
    /// <summary>Begins at 10:30 in the morning where the player lives.</summary>
    readonly MovableClock clock = new();

    /// <summary>
    /// The clock must be in place before a test opens a lobby or level, because the due times that
    /// follow are counted from it.
    /// </summary>
    public ReminderTests()
    {
        clock.Time += TimeSpan.FromHours(8);
        DateTimeCheat.Device = clock;
    }

    /// <summary>
    /// Null when no flyout is open, which is how the tests state that nothing is due.
    /// </summary>
    static string? Shown => Popups.Find<ReminderFlyout>()?.Shown.Message;

    /// <summary>
    /// Moving the clock alone shows nothing; the sixty frames give the game the chance to notice
    /// that a reminder has fallen due.
    /// </summary>
    void Later(double hours)
    {
        clock.Time += TimeSpan.FromHours(hours);
        Frame(60);
    }

    static void Away(bool isAway)
    {
        Loop.SetPaused(isAway);
        Frame(40);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_afternoon_tells_of_a_question_of_the_day_that_wasnt_played(bool isPlayed)
    {
        OpenLobby(GameNames.Quizmoor, playerLevel: 10);
        if (isPlayed)
        {
            Quizmoor.QuizmoorQuestionOfTheDayManager.Instance.Play();
            OpenLobby(GameNames.Quizmoor, playerLevel: 10);
        }
        // From 10:30 this leads to 15:54, and the next step to 16:06, so the reminder must fall
        // due between the two.
        Later(5.4);
        Assert.Null(Shown);
        Later(0.2);
        Assert.Equal(isPlayed ? null : "Question of the Day is now available!", Shown);
    }

    /// <summary>
    /// Times from 23:10 to 07:59 move to the hour from eight on and keep their minutes, so 02:15
    /// becomes 08:15. The edges 22:59 and 08:00 stay as they are.
    /// </summary>
    [Theory]
    [InlineData("22:59", "22:59")]
    [InlineData("23:10", "08:10")]
    [InlineData("02:15", "08:15")]
    [InlineData("07:59", "08:59")]
    [InlineData("08:00", "08:00")]
    public void Nobody_is_disturbed_at_night(string proposed, string expected)
    {
        Open(Level("C|A|T", "ACT|CAT"));
        var offset = clock.LocalTimeZone.BaseUtcOffset;
        // OfficeHours takes and returns universal time but judges by the player's local hour, so
        // the offset is taken off before the call and added again after it.
        var shifted = LocalNotificationsPlugin.OfficeHours(DateTime.Parse($"2030-05-07 {proposed}") - offset) + offset;
        Assert.Equal(expected, $"{shifted:HH:mm}");
    }

    [Fact]
    public void The_answer_that_comes_is_one_still_missing()
    {
        Open(Level("C|A|T", "ACT|CAT"));
        var first = Board.GetFirstIncompleteWord()!;
        Later(0.9);
        Assert.Null(Shown);
        // A found word starts the wait anew. At the second check 1.8 hours have passed since the
        // level opened but only 0.9 since the swipe, and it is still silent; the reminder comes at
        // 1.1 hours after the swipe.
        Swipe(first);
        Frame(200);
        Later(0.9);
        Assert.Null(Shown);
        Later(0.2);
        Assert.Contains(first == "CAT" ? "ACT" : "CAT", Shown);
        Tap("Reminder");
        Frame(600);
        // The tap takes the reminder away but does not fill in the word: the one completed word is
        // the one swiped above.
        Assert.Equal((null, 1), (Shown, Board.GetCompletedWords().Count));
    }

    [Fact]
    public void A_finished_level_gives_no_answers()
    {
        // The only word on the board is swiped, so the level is complete and no missing word is
        // left to speak of.
        Open(Level("C|A|T", "CAT"));
        Swipe("CAT");
        Frame(400);
        Popups.CloseAll();
        Later(2);
        Assert.Null(Shown);
    }

    [Fact]
    public void The_next_bonus_is_announced_once_and_a_tap_opens_it()
    {
        OpenLobby();
        DailyBonusManager.Instance!.Collect(forVideo: false);
        // The bonus is due a day after it was collected: silent at 23.9 hours, announced at 24.1.
        // After the tap a further day passes without a second announcement.
        Later(23.9);
        Assert.Null(Shown);
        Later(0.2);
        Assert.NotNull(Shown);
        Tap("Reminder");
        Frame(60);
        Assert.True(Popups.IsOpen<DailyBonusPopup>());
        Popups.CloseAll();
        Later(24);
        Assert.Null(Shown);
    }

    [Fact]
    public void Reminders_outlast_a_restart_but_not_what_they_remind_of()
    {
        Open(Level("C|A|T", "ACT|CAT"));
        Swipe("CAT");
        DailyBonusManager.Instance!.Collect(forVideo: false);
        clock.Time += TimeSpan.FromHours(49);
        // Stands in for a restart: the loop and the app lose their running state while what was
        // saved remains. The clock is set again so that the second start also sees the 49 hours
        // gone by.
        Loop.Reset();
        App.Forget();
        DateTimeCheat.Device = clock;
        OpenLobby(isGreeted: true);
        // A flyout that stays open over several rounds counts once. Both the missing word and the
        // bonus could be due after 49 hours, but a single reminder, that of the word, may appear.
        var seen = new HashSet<ReminderFlyout>();
        for (var i = 0; i < 20; i++)
        {
            if (Popups.Find<ReminderFlyout>() is { } flyout)
                seen.Add(flyout);
            Popups.CloseAll();
            Frame(60);
        }
        Assert.Contains("ACT", Assert.Single(seen).Shown.Message);
    }

    [Fact]
    public void A_poor_new_player_finds_a_gift_after_hours_away_once()
    {
        OpenLobby(playerLevel: 7);
        // Three things make the player one for the gift: an account created just now, no lifetime
        // plays, and a balance charged down to nothing.
        App.Player.created_at = DateTimeCheat.UtcNow;
        App.Player.LifetimePlays = 0;
        Currency.Coins.TryCharge(Currency.Coins.Balance, "test");
        // One hour away brings nothing, three hours bring 120 coins. The flyout is tapped only
        // where coins are expected, and after either return none may be left open.
        foreach (var (hours, coins) in new[] { (1, 0), (3, 120) })
        {
            Away(true);
            Later(hours);
            Away(false);
            Popups.CloseAll();
            Frame(90);
            if (coins > 0)
                Tap("Reminder");
            Frame(600);
            Assert.Equal((coins, null), (Currency.Coins.Count, Shown));
        }
    }

    sealed class Posted : INativePlugin
    {
        public readonly List<string> Names = [];

        /// <summary>
        /// Reads the delay in seconds from the fourth argument and the type from the JSON in the
        /// seventh, so 1800 seconds with drip1_pnl is noted as "0.5 h drip1_pnl". Other calls are
        /// ignored.
        /// </summary>
        public object? Call(string method, params object?[] arguments)
        {
            if (method == "postNotification" && Json.Read((string)arguments[6]!) is System.Collections.IDictionary data)
                Names.Add($"{double.Parse((string)arguments[3]!) / 3600:0.#} h {data["notification_type"]}");
            return null;
        }
    }

    /// <summary>
    /// The reminders at 2, 4 and 6 hours come again 25.5 hours later, at 27.5, 29.5 and 31.5. With
    /// 500 coins at level 120 the one about few coins is gone, and feat_unlk5_pnl moves up into its
    /// place at 2 hours.
    /// </summary>
    [Theory]
    [InlineData(7, 0, "0.5 h drip1_pnl, 2 h coins_sml_pnl, 4 h feat_unlk1_pnl, 6 h daily_ch_pnl, 25.5 h drip2_pnl, 27.5 h coins_sml_pnl, 29.5 h feat_unlk1_pnl, 31.5 h daily_ch_pnl, 31.5 h soc_pnl")]
    [InlineData(120, 500, "0.5 h drip1_pnl, 2 h feat_unlk5_pnl, 6 h daily_ch_pnl, 25.5 h drip2_pnl, 27.5 h feat_unlk5_pnl, 31.5 h daily_ch_pnl, 31.5 h soc_pnl")]
    public void New_players_are_called_back_with_what_lies_ahead_of_them(int level, int coins, string expected)
    {
        OpenLobby(playerLevel: level);
        Currency.Coins.Set(coins);
        Assert.Equal(expected, string.Join(", ", WhenNewPlayerLeaves()));
    }

    [Fact]
    public void New_players_are_called_back_to_events_that_go_on_by_then()
    {
        OpenLobby(playerLevel: 120);
        // One event is only announced, the other has started and ended again. Just the first may
        // be named in the reminder at four hours.
        DebugPages.Set("AnnounceEvent", "WildWordWeekend");
        DebugPages.Set("StartEvent", "WordHunt");
        DebugPages.Set("EndEvent", "WordHunt");
        var reminders = WhenNewPlayerLeaves();
        Assert.Contains("4 h wild_wknd_pnl", reminders);
        Assert.DoesNotContain("4 h word_hnt_pnl", reminders);
    }

    /// <summary>
    /// Makes the player new, then pauses the loop, which is what posts the notifications. The
    /// plugin is swapped in right before the pause, so the list holds only what leaving has caused.
    /// </summary>
    static List<string> WhenNewPlayerLeaves()
    {
        (App.Player.created_at, App.Player.LifetimePlays) = (DateTimeCheat.UtcNow, 0);
        var device = new Posted();
        NativePlugins.Add(nameof(LocalNotificationsPlugin), device);
        Loop.SetPaused(true);
        return device.Names;
    }

    [Fact]
    public void Who_plays_the_daily_challenge_hears_of_its_end_unless_it_is_done()
    {
        OpenLobby();
        var challenges = DailyChallengeManager.Instance!;
        App.Player.dcStars = 3;
        challenges.Econ = new();
        NetworkConnectivityPinger.Connected = true;
        // The lobby is entered a second time because the stars, the economy and the connection
        // were set only after the first.
        OpenLobby();
        // It is 11:42 now and 11:54 after the next step, when the morning challenge is brought up.
        Later(1.2);
        Assert.Null(Shown);
        Later(0.2);
        Assert.Contains("Morning", Shown);
        Tap("Reminder");
        Frame(60);
        Assert.True(Popups.IsOpen<DailyChallengeV2Popup>());

        Popups.CloseAll();
        // Today's evening challenge is entered as done, so 20:54 stays silent. A day later at the
        // same time there is a new evening challenge without an entry, and it is announced.
        challenges.History.Add(DailyChallenge.Now with { IsMorning = false }, 1);
        OpenLobby();
        Later(9);
        Assert.Null(Shown);
        Later(24);
        Assert.Contains("Evening", Shown);
    }

    [Theory]
    [InlineData("Library", typeof(TheLibraryMainScreen))]
    [InlineData("Pets", typeof(PetsScreenUI))]
    public void A_tap_opens_what_the_reminder_speaks_of_also_over_a_level(string opens, Type screen)
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 60);
        LocalNotificationsPlugin.PostNotification(NotificationType.GENERAL, DateTimeCheat.UtcNow.AddMinutes(30), opens, extraData: new() { ["opens"] = opens });
        Frame(600);
        // The reminder is posted for 30 minutes ahead and 0.51 hours are 30.6 minutes, so it is
        // just due. The frames before let the level finish its own opening first.
        Later(0.51);
        Assert.Equal(opens, Shown);
        Tap("Reminder");
        Frame(120);
        Assert.IsType(screen, FeatureScreens.Current);
    }

    [Fact]
    public void What_the_player_comes_for_is_shown_before_all_that_is_due()
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 60);
        var challenges = DailyChallengeManager.Instance!;
        challenges.Econ = new();
        NetworkConnectivityPinger.Connected = true;
        OpenedLinks.Instance.NotificationTapped("""{"daily_challenge":true}""");
        Frame(900);
        // The order matters here: the challenge from the tapped notification has to stand before
        // the daily bonus, which is due as well.
        Assert.Equal([typeof(DailyChallengeV2Popup), typeof(DailyBonusPopup)], WindowManager.Instance!.Windows.Take(2).Select(popup => popup.GetType()));
    }

    [Fact]
    public void Two_that_fall_due_together_come_apart()
    {
        Open(Level("C|A|T", "ACT|CAT"));
        foreach (var type in new[] { NotificationType.GENERAL, NotificationType.LIVES_REMINDER })
            LocalNotificationsPlugin.PostNotification(type, DateTimeCheat.UtcNow.AddHours(1), $"{type}");
        // What the level itself has to say comes first.
        Frame(600);
        // Both are due after an hour, but only the first is shown. Once it has gone by itself
        // nothing follows at once; the second comes within the next quarter of an hour.
        Later(1.01);
        Assert.Equal("GENERAL", Shown);
        Frame(900);
        Assert.Null(Shown);
        Later(0.25);
        Assert.Equal("LIVES_REMINDER", Shown);
    }

    [Fact]
    public void Who_wants_none_gets_none()
    {
        Open(Level("C|A|T", "ACT|CAT"));
        // Switched off before the word is found, so neither the missing word nor anything else due
        // within three days may show.
        LocalNotificationsPlugin.DisableNotifications();
        Swipe("CAT");
        Later(72);
        Assert.Null(Shown);
    }

    [Fact]
    public void After_an_ad_the_desktop_calls_back_only_who_is_still_away()
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 60);
        var calls = new List<string>();
        DesktopNotice.Show = (title, _, _) => calls.Add(title);
        try
        {
            // The early return has to come first, because the calls add up over both rounds: none
            // after the first, one after the second.
            foreach (var returnsEarly in new[] { true, false })
            {
                GenericNotificationsManager.Instance!.SendPostAdNotification();
                Away(true);
                if (returnsEarly)
                    Away(false);
                // The six minutes pass for both players; what differs is whether the loop is still
                // paused when Rest runs.
                clock.Time += TimeSpan.FromMinutes(6);
                Loop.Rest();
                Assert.Equal(returnsEarly ? 0 : 1, calls.Count);
                Away(false);
            }
        }
        finally
        {
            // Show is static and would otherwise go on adding to this test's list from other
            // tests.
            DesktopNotice.Show = null;
        }
    }
}
