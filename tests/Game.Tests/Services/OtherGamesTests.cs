/*
 * Checks how the game deals with its sister games: settings carried over by a link, coins for
 * installed games, and how often other games are offered or recommended. Device sets the scene by
 * registering a Phone as the installed-apps plugin and handing it a fixed reply that names two
 * games. The tests then move the shared clock, let frames run and look at the open popups, the
 * coin balance or the arguments the Phone has noted.
 */
using System.Collections;
using Engine;
using varnholt.plugins;

namespace Game.Tests;

public sealed class OtherGamesTests : BoardWorld
{
    /// <summary>
    /// The first package name has spaces around it on purpose. Phone compares names exactly, so
    /// "com.example.one" only counts as installed if the spaces are gone before the device is
    /// asked.
    /// </summary>
    const string Reply = """{"success":true,"network_games":[{"name":"One","package_name":" com.example.one ","asset":""},{"name":"Two","package_name":"com.example.two","asset":""}]}""";

    readonly MovableClock clock = new();

    public OtherGamesTests() => DateTimeCheat.Device = clock;

    static MoreGamesManager Rules => MoreGamesManager.Instance!;

    sealed class Phone(string[] installed) : INativePlugin
    {
        public readonly List<object?> Opened = [];

        /// <summary>
        /// Answers the question for installed apps with one digit for each package, in the order
        /// asked: with only the second game installed, "01". Any other call leaves just its
        /// arguments in Opened, not its method name.
        /// </summary>
        public object? Call(string method, params object?[] arguments)
        {
            if (method == "checkInstalledApps")
                return string.Concat(((string[])arguments[0]!).Select(package => installed.Contains(package) ? '1' : '0'));
            Opened.AddRange(arguments);
            return null;
        }
    }

    static Phone Device(params string[] installed)
    {
        // The plugin is registered and the connection set before the reply is handed over, so
        // anything Take asks of the device already meets this Phone.
        var device = new Phone(installed);
        NativePlugins.Add("InstalledAppsPlugin", device);
        NetworkConnectivityPinger.Connected = true;
        InstalledAppsPlugin.Take("", Json.Read(Reply) as IDictionary);
        return device;
    }

    [Fact]
    public void A_game_that_another_one_starts_for_the_first_time_is_as_loud_and_speaks_as_that()
    {
        SecretPreferences.SetBool("sound_enabled", false);
        LanguageSelectPopup.Chosen = "es";
        var link = OpenedLinks.To(GameNames.Zentivo, "any");
        // Wiping the preferences after the link is built makes this a first start, so the muted
        // sound and the Spanish found below can only have come out of the link.
        Preferences.DeleteAll();
        OpenedLinks.Instance.Open(link);
        Assert.Equal((false, true, "es"), (SecretPreferences.GetBool("sound_enabled", true), SecretPreferences.GetBool("music_enabled", true), LanguageSelectPopup.Chosen));

        // The same link opened a second time must leave a language chosen since then alone.
        LanguageSelectPopup.Chosen = "en";
        OpenedLinks.Instance.Open(link);
        Assert.Equal("en", LanguageSelectPopup.Chosen);
    }

    [Fact]
    public void Each_game_that_the_player_has_pays_once_a_day()
    {
        OpenLobby();
        var device = Device("com.example.two");
        var before = Currency.Coins.Balance;
        Popups.Open(new MoreGamesPopup());
        Frame(60);
        // Back must not close the popup while there are still coins to collect.
        PressBack();
        Assert.True(Popups.IsOpen<MoreGamesPopup>());
        Tap("Collect");
        Frame(200);
        // One of the two games is installed, which pays 5. A second Collect on the same day
        // returns 0, and the popup has closed by itself.
        Assert.Equal((before + 5, 0, false), (Currency.Coins.Balance, Rules.Collect(), Popups.IsOpen<MoreGamesPopup>()));
        clock.Time += TimeSpan.FromHours(24.1);
        Assert.Equal(5, Rules.Collect());

        Popups.Open(new MoreGamesPopup());
        Frame(60);
        Tap("Two");
        Assert.Equal(["com.example.two", "utm_source=networkbonusTandrel"], device.Opened);
    }

    [Fact]
    public void A_new_game_needs_a_connection()
    {
        OpenLobby();
        var device = Device();
        Popups.Open(new MoreGamesPopup());
        Frame(60);
        Tap("One");
        // The connection is looked for in real time.
        for (var i = 0; i < 3000 && !Popups.IsOpen<Message>(); i++)
        {
            // Each turn sleeps a millisecond and runs a frame, so the test waits some three real
            // seconds at least before it gives up, yet goes on as soon as the message is there.
            Thread.Sleep(1);
            Frame();
        }
        Assert.True(Popups.IsOpen<Message>());
        Assert.Empty(device.Opened);
    }

    [Theory]
    [InlineData(0, 14)]
    [InlineData(5, 21)]
    public void Who_wants_no_other_game_is_not_asked_with_every_bonus(float paid, int days)
    {
        OpenLobby();
        Device();
        App.Player.TotalPurchase = paid;
        // Seven offers in a row are shown and the eighth is held back. For a player who has paid
        // nothing the clock then stands at 13.9 days, still silent, and at 14.1 days, asked again.
        for (var i = 0; i < 7; i++)
            Assert.True(IsOffered());
        Assert.False(IsOffered());
        clock.Time += TimeSpan.FromDays(days - 0.1);
        Assert.False(IsOffered());
        clock.Time += TimeSpan.FromDays(0.2);
        Assert.True(IsOffered());

        // Runs one round of the daily bonus: the start popup is shown while the bonus is open, and
        // the offer is looked for only after the bonus has closed. Closing everything at the end
        // keeps one round from being seen in the next.
        static bool IsOffered()
        {
            DailyBonusManager.Instance!.Open();
            Rules.StartPopups.Single().Show(new());
            Popups.Find<DailyBonusPopup>()!.Close();
            Frame(60);
            var isOpen = Popups.IsOpen<MoreGamesPopup>();
            Popups.CloseAll();
            Frame(30);
            return isOpen;
        }
    }

    [Fact]
    public void One_game_a_day_is_recommended_until_it_is_clear_that_nobody_listens()
    {
        OpenLobby(playerLevel: 14);     // too early to be asked for a review in its place
        Device("com.example.one");
        for (var day = 0; day < 6; day++)
            Assert.Equal("Two", Recommended());
        // The rest is counted from the sixth recommendation. Since Recommended adds 25 hours
        // itself, these three calls come about 1, 20.1 and 24.1 days after it, and only the last
        // one finds a game again.
        Assert.Null(Recommended());
        clock.Time += TimeSpan.FromDays(18);
        Assert.Null(Recommended());
        clock.Time += TimeSpan.FromDays(3);
        Assert.NotNull(Recommended());

        string? Recommended()
        {
            // An hour more than a day, so that the limit of one game a day never hides the next
            // recommendation.
            clock.Time += TimeSpan.FromHours(25);
            StartChain.Forget();
            Scenes.Load("LaunchScene");
            Frame(120);
            var game = Popups.Find<GameOfTheDayWindow>()?.Game.UniqueName;
            Popups.CloseAll();
            Frame(60);
            return game;
        }
    }
}
