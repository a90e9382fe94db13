/*
 * Starts the whole app from its Bootstrap scene and checks which scene it reaches and which
 * session starts are reported. Start sets locale and title and loads the scene, while Open hands
 * over a link, before or after that, as a tap outside the app would. Seconds runs the frames and
 * reports the level data as ready, since ways into the game wait for it. Place and Starts then
 * tell where the app is and why it says it was opened.
 */
namespace Game.Tests;

/// <summary>From the program's start to the first scene of play, with and without a link.</summary>
public sealed class FirstSceneTests : GameWorld
{
    readonly HeardEvents heard;
    readonly string locale = ThisComputer.Locale;

    /// <summary>
    /// The trackers are not started here, as the app does so itself while loading.
    /// </summary>
    public FirstSceneTests() => heard = new();

    /// <summary>
    /// The country decides about consent: with "US" the app goes straight on, with "DE" it asks
    /// first.
    /// </summary>
    void Start(string country = "US")
    {
        ThisComputer.Locale = "en-" + country;
        AppLoader.RequestedTitle = "Tandrel";
        Scenes.Source = TitleScenes.Find;
        Scenes.Load("Bootstrap");
    }

    /// <summary>
    /// An organic start has no value after its trigger; Trim removes the blank this leaves.
    /// </summary>
    string Starts => string.Join(", ", heard.All.Where(told => told.Name == "Start Session").Select(told => $"{told.Properties["login_trigger"]} {told.Properties["login_trigger_value"]}".Trim()));

    /// <summary>Levels read for another folder are read anew.</summary>
    sealed class UnreadLevels : IDisposable
    {
        readonly string root = Resources.Root;
        /// <summary>
        /// One more separator names the same folder by a different text, so levels kept under the
        /// old name don't count.
        /// </summary>
        public UnreadLevels() => Resources.Root += Path.DirectorySeparatorChar;
        public void Dispose() => Resources.Root = root;
    }

    static void Open(string payload) => OpenedLinks.Instance.Open("tandrel://" + DeeplinkAction.Base64ForUrlEncode(payload));

    /// <summary>
    /// Half a second is added at the end, so Seconds(1) runs 90 frames.
    /// </summary>
    static void Seconds(double seconds)
    {
        Frame((int)(seconds * 60));
        // Level data may come later than a link.
        LevelLibrary.OnTKDataParseInit?.Invoke();
        Frame(30);
    }

    static string Place => Scenes.Active!.Name.Split('_')[0];

    [Fact]
    public void Without_a_link_the_app_goes_to_its_lobby_and_stays_there()
    {
        Start();
        Seconds(1);
        Assert.Equal(("LaunchScene", "Organic"), (Place, Starts));
        // Leaving and returning counts as another session but leads nowhere else.
        Loop.SetPaused(true);
        Loop.SetPaused(false);
        Seconds(1);
        Assert.Equal(("LaunchScene", "Organic, Organic"), (Place, Starts));
    }

    [Fact]
    public void A_link_known_at_the_start_is_the_first_way_taken()
    {
        Open("""{"scene":1}""");
        Start();
        Seconds(1);
        // The link already holds the app back from the lobby, which it would have reached by now.
        Assert.Equal("Bootstrap", Place);
        Seconds(4);
        Assert.Equal(("Game", "Deeplink Load_Scene"), (Place, Starts));
    }

    [Fact]
    public void A_link_that_fails_still_leads_to_the_lobby()
    {
        var browser = Browser.Open;
        Browser.Open = _ => throw new InvalidOperationException("no browser");
        Open("""{"url":"https://example.com"}""");
        Start();
        Seconds(1);
        // Put back before the check, so that a failing one doesn't leave the throwing browser to
        // other tests.
        Browser.Open = browser;
        Assert.Equal(("LaunchScene", "Exception"), (Place, Errors.Single().Kind.ToString()));
        Errors.Clear();
    }

    [Fact]
    public void Links_opened_in_quick_succession_are_all_followed()
    {
        var (browser, opened) = (Browser.Open, "");
        Browser.Open = address => opened += address.Host + " ";
        foreach (var host in new[] { "a", "b", "c" })
            Open($$"""{"url":"https://{{host}}"}""");
        // A link that can't be read must not hold up the three before it, which are followed in
        // the order of opening.
        OpenedLinks.Instance.Open("tandrel://nonsense");
        Start();
        Seconds(2);
        Browser.Open = browser;
        Assert.Equal("a b c ", opened);
    }

    [Fact]
    public void A_tapped_reminder_brings_the_player_into_the_game_with_a_free_hint()
    {
        Start();
        Seconds(1);
        OpenedLinks.Instance.NotificationTapped("""{"scene":1,"hint":1,"notification_type":"free_hint_first"}""");
        Seconds(5);
        Assert.Equal(("Game", "Organic, Push_Notification free_hint_first"), (Place, Starts));
        // The free hint shows as one letter found on the fresh board.
        Assert.Equal(1, Scenes.FindAll<AnswerRow>().Sum(row => row.numLettersFound));
    }

    /// <param name="hadAgreed">On another device, as the server tells in the meantime.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Where_consent_is_due_nothing_leads_past_it(bool hadAgreed)
    {
        Start("DE");
        Open("""{"notification_type":"lobby"}""");
        Seconds(2);
        // The link to the lobby waits as well, even though two seconds would do without consent.
        Assert.Equal("Bootstrap", Place);

        // The answer arrives while the question is already on the screen. Continue must lead on in
        // both cases.
        App.Player.Properties.gdprConsent = hadAgreed;
        Elements.FindVisible("Continue")!.Get<Button>()!.Click();
        Seconds(1);
        Assert.Equal(("LaunchScene", false), (Place, App.Player.Properties.ShouldShowGdprConsent()));
    }

    /// <summary>Whenever the player agrees, and although the level data takes longer.</summary>
    [Theory]
    [InlineData(0.5)]
    [InlineData(2.9)]
    [InlineData(4)]
    public void A_link_into_the_game_waits_for_consent(double seconds)
    {
        using var unread = new UnreadLevels();
        Open("""{"scene":1}""");
        Start("DE");
        // Frame and not Seconds, which would report the level data as ready and hide the wait for
        // them.
        Frame((int)(seconds * 60));
        Assert.Equal("Bootstrap", Place);
        Elements.FindVisible("Continue")!.Get<Button>()!.Click();
        Frame(12);
        // Asking for them is waiting for them.
        Assert.NotNull(LevelLibrary.Instance.GetLevelCurve("en", "A"));
        Frame(300);
        Assert.Equal("Game", Place);
    }

    [Fact]
    public void A_tapped_reminder_leaves_the_level_that_is_being_played()
    {
        Open("""{"scene":1}""");
        Start();
        Seconds(5);
        var level = GameController.instance;
        OpenedLinks.Instance.NotificationTapped("""{"scene":1,"hint":1}""");
        Seconds(5);
        // The game is already the active scene, so the level is not loaded again and the hint goes
        // to the board in play.
        Assert.Same(level, GameController.instance);
        Assert.Equal(1, Scenes.FindAll<AnswerRow>().Sum(row => row.numLettersFound));
    }

    /// <summary>
    /// Locale and title are static and would otherwise reach the tests that follow.
    /// </summary>
    public override void Dispose()
    {
        (ThisComputer.Locale, AppLoader.RequestedTitle) = (locale, null);
        base.Dispose();
    }
}
