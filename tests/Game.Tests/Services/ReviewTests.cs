/*
 * Checks when players are asked for a review, what their answer brings them, and two things they
 * can send out: a letter to the help desk and a link to the level. IsDueAfter carries the timing
 * tests: it moves the shared clock, enters the launch scene and reports whether the review popup
 * came up. The others open the popup or level themselves and tap through it.
 */
using Engine;
using varnholt.plugins;

namespace Game.Tests;

public sealed class ReviewTests : BoardWorld
{
    readonly MovableClock clock = new();

    public ReviewTests() => DateTimeCheat.Device = clock;

    static ReviewManager Rules => ReviewManager.Instance!;

    /// <summary>
    /// The days add up from call to call, so callers test both sides of a limit with two calls:
    /// 20.9 days and then 0.2 more make 21.1. The popups are closed before returning so that the
    /// next call starts with none open.
    /// </summary>
    bool IsDueAfter(double days)
    {
        clock.Time += TimeSpan.FromDays(days);
        NetworkConnectivityPinger.Connected = true;
        Scenes.Load("LaunchScene");
        Frame(120);
        var isDue = Popups.IsOpen<ReviewPopup>();
        Popups.CloseAll();
        Frame(60);
        return isDue;
    }

    /// <summary>
    /// A null means that no stars were chosen, and the question comes back after a day. One star
    /// rests for 21 days, three for 15 and five for 16.
    /// </summary>
    [Theory]
    [InlineData(null, 1)]
    [InlineData(1, 21)]
    [InlineData(3, 15)]
    [InlineData(5, 16)]
    public void Happy_players_and_angry_ones_are_asked_again_in_their_own_time(int? stars, int days)
    {
        OpenLobby();
        Rules.HandleReviewSelected(stars);
        Assert.False(IsDueAfter(days - 0.1));
        Assert.True(IsDueAfter(0.2));
    }

    [Fact]
    public void Players_who_are_far_already_are_left_in_peace_for_a_week()
    {
        OpenLobby(playerLevel: 60);
        Assert.False(IsDueAfter(6.9));
        Assert.True(IsDueAfter(0.2));
    }

    [Fact]
    public void Players_who_skipped_ahead_see_some_of_the_game_first()
    {
        OpenLobby(playerLevel: 60);
        // With 50 of the 60 levels skipped, the week of waiting is over but ten levels of play are
        // too few. At level 65 there are fifteen, and the question comes.
        App.Player.Properties.AdvancedSkipLevel = 50;
        Assert.False(IsDueAfter(8));
        App.Player.level = 65;
        Assert.True(IsDueAfter(0.1));
    }

    [Fact]
    public void Five_stars_pay_once_also_when_the_game_ends_before_the_coins_have_flown()
    {
        OpenLobby();
        var before = Currency.Coins.Balance;
        Popups.Open(new ReviewPopup());
        Frame(60);
        Tap("Star5");
        Tap("Submit");
        // Submitting five stars pays nothing yet. The coins are booked on "Rate", before they fly,
        // so a game ended in between loses none, and "Collect" must not add them again.
        Assert.Equal(before, Currency.Coins.Balance);
        Tap("Rate");
        Assert.Equal(before + App.getGameEcon.ratingReward, Currency.Coins.Balance);
        Tap("NotNow");
        Tap("Collect");
        Frame(200);
        Assert.Equal((before + App.getGameEcon.ratingReward, false), (Currency.Coins.Balance, Popups.IsOpen<ReviewPopup>()));
    }

    [Fact]
    public void Who_is_tired_of_ads_has_three_days_without_from_now_on()
    {
        OpenLobby();
        Popups.Open(new ReviewPopup());
        Frame(60);
        foreach (var button in new[] { "Star2", "Submit", "TooManyAds" })
            Tap(button);
        // The tolerance is a hundredth of a day, about 14 minutes.
        Assert.Equal(3, AdsManager.TimeWithoutAds.TotalDays, 0.01);
    }

    [Fact]
    public void A_message_to_the_help_desk_is_a_file_that_says_who_wrote_it()
    {
        using var folder = new TemporaryFolder();
        Preferences.Open(folder.Path);
        OpenLobby();
        App.Player.TotalPurchase = 5;
        HelpshiftPlugin.MarkVideoWatcher();
        // The quotation marks and the line break have to survive being written as JSON and read
        // back.
        HelpshiftPlugin.ShowSupport("A \"word\"\nis missing");
        Frame(60);
        Tap("Send");
        var letter = File.ReadAllText(Assert.Single(Directory.GetFiles(Path.Combine(folder.Path, "support"))));
        var read = (System.Collections.IDictionary)Json.Read(letter)!;
        Assert.Equal(("A \"word\"\nis missing", App.Player.support, "20"), (read["message"], read["supportId"], read["level"]));
        // The purchase of 5 earns the first tag and the marked video the second.
        Assert.Equal(["purchaser", "watcher"], ((System.Collections.IEnumerable)read["hs-tags"]!).Cast<string>());
        // Closed here because the folder is deleted when the method ends.
        Preferences.Close();
    }

    /// <summary>
    /// Each word of the level has its place in the link, found ones in letters and the others as a
    /// zero for each letter. The four zeros are for C*ATS, whose star is not counted.
    /// </summary>
    [Theory]
    [InlineData("CAT", "chars=ACT&level=&words=CAT_000_0000")]
    [InlineData("", "chars=ACT&level=&words=000_000_0000")]
    public void A_shared_level_gives_away_only_what_was_found(string found, string expected)
    {
        Open(Level("C|A|T", "CAT|ACT|C*ATS"));
        if (found.Length > 0)
            Swipe(found);
        Frame(100);
        Assert.EndsWith(expected, Screenshotter.CurrentLevelLink());
    }
}
