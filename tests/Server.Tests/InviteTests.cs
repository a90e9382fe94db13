/*
 * Follows an invitation from the link to the reward, with the game's InviteManager on one side and
 * Callers, who speak to the server themselves, on the other. A Caller introduces itself when
 * created, and mostly tells its level as well; Join then ties it to the owner of a code. The
 * manager learns of friends when its first popup is shown, and sends a waiting code in
 * OnServerSync. Restart gives a second manager that knows what the first one stored.
 */
using System.Collections;
using varnholt.net;

namespace Server.Tests;

/// <summary>Friends who come by a player's link are paid for once, and nobody can make up any.</summary>
public sealed class InviteTests : ServerWorld
{
    readonly InviteManager manager = new();

    public InviteTests() => Features.Create([manager]);

    /// <summary>An installation without the game: it can say anything.</summary>
    sealed class Caller
    {
        readonly JsonApiRequester requester;

        /// <summary>
        /// With null the server hears of the player but not of a level, which is the state just
        /// after the first call.
        /// </summary>
        public Caller(string server, int? level = 1)
        {
            requester = new(server, throwExceptionsOnRequestFailures: false) { Secret = Guid.NewGuid().ToString("N") + Guid.NewGuid().ToString("N") };
            Id = LooseValue.TextOf(((IDictionary)Answer(taken => requester.DoPost("/api/users", null, taken))!["user"]!)["id"]);
            if (level is { } reached)
                Play(reached);
        }

        public string Id { get; }

        public string Code => LooseValue.TextOf(((IDictionary)Get("/api/recruits", Id)["profile"]!)["m_id"]);

        /// <summary>
        /// The levels of those who came by this player's code, so "1" is one friend at level 1, and
        /// an empty text is nobody.
        /// </summary>
        public string Friends => string.Join(' ', ((IList)Get("/api/recruits", Id)["invites"]!).Cast<IDictionary>().Select(friend => friend["level"]));

        public void Play(int level) =>
            Answer(taken => requester.DoPut("/api/users/" + Id, new Hashtable { ["user"] = new Hashtable { ["level"] = $"{level}", ["total_purchase"] = "0" } }, taken));

        public IDictionary Get(string path, string id = "") => Answer(taken => requester.DoGet(path, taken, getParams: new Hashtable { ["id"] = id }))!;

        /// <summary>
        /// Another id than the caller's own lets a test try to sign up somebody else.
        /// </summary>
        public bool Join(string code, string? id = null) =>
            Answer(taken => requester.DoPost("/api/recruits", new Hashtable { ["id"] = id ?? Id, ["amb_code"] = code }, taken))!["success"] is true;
    }

    /// <summary>As if the game had been started again.</summary>
    InviteManager Restart()
    {
        var again = new InviteManager();
        again.Load();
        new SceneObject("again") { again };
        return again;
    }

    /// <summary>
    /// Showing the first popup makes the manager ask for its friends. The answer comes later, so
    /// callers wait with Until.
    /// </summary>
    static void Visit(InviteManager manager) => manager.StartPopups.First().Show(new());

    [Fact]
    public void A_friend_is_paid_for_once_on_whatever_device()
    {
        Sync();
        Visit(manager);
        // The first visit finds no friends, but leaves the list of those already paid. It has to
        // be there before the friends come.
        Until(() => Preferences.Has("Coined_FriendIDs"));
        var code = ((IDictionary)Answer(taken => App.ApiRequester!.DoGet("/api/recruits", taken, getParams: new Hashtable { ["id"] = App.Player.id }))!["profile"]!)["m_id"]!;
        var friends = new[] { new Caller(Server.Url), new Caller(Server.Url), new Caller(Server.Url) };
        foreach (var friend in friends)
            Assert.True(friend.Join($"{code}"));
        friends[0].Play(10);
        friends[1].Play(12);
        // Level 10 is what counts: two friends have reached it and the third is one short, which
        // gives 2 × 240 = 480.
        friends[2].Play(9);

        var next = Restart();
        Visit(next);
        Until(() => next.RewardCoinsCount > 0);
        var before = Currency.Coins.Balance;
        Assert.Equal(480, next.Collect());
        // Collecting a second time yields 0 and leaves the balance as it was.
        Assert.Equal((before + 480, 0, 0), (Currency.Coins.Balance, next.RewardCoinsCount, next.Collect()));

        // Another device takes over the record, and with it for whom it has paid.
        var record = App.Player.Encode();
        next.AddSent(record);
        // Without the local list, the ids in the record are all that tells who has been paid.
        Preferences.Delete("Coined_FriendIDs");
        var other = Restart();
        other.TrustServerData(record);
        friends[2].Play(10);
        Visit(other);
        Until(() => other.RewardCoinsCount > 0);
        // Just the third friend is new. Had the record lost the other two, 3 × 240 = 720 would be
        // due.
        Assert.Equal(240, other.RewardCoinsCount);
    }

    [Fact]
    public void Only_new_players_can_be_invited_and_only_by_others()
    {
        var (inviter, other, friend, old, early) = (new Caller(Server.Url), new Caller(Server.Url), new Caller(Server.Url), new Caller(Server.Url, 10), new Caller(Server.Url, level: null));
        var code = inviter.Code;
        // In order: one's own code, a code of nobody, text that isn't a number, a player already
        // at level 10, one whose level is unknown, and a player signed up by somebody else.
        Assert.False(inviter.Join(code));
        Assert.False(friend.Join("12345"));
        Assert.False(friend.Join("1 or 1=1"));
        Assert.False(old.Join(code));
        Assert.False(early.Join(code));
        Assert.False(other.Join(code, friend.Id));
        Assert.Equal("", inviter.Friends);

        Assert.True(friend.Join(code));
        // Repeating the same code succeeds, as an answer may have been lost, but the inviter still
        // has one friend. Another code is refused from then on.
        Assert.True(friend.Join(code));
        Assert.False(friend.Join(other.Code));
        // Two players can't invite each other.
        Assert.False(inviter.Join(friend.Code));
        Assert.Equal(("1", "", ""), (inviter.Friends, other.Friends, friend.Friends));
        Assert.False(other.Get("/api/recruits", inviter.Id)["success"] is true);
    }

    [Fact]
    public async Task Who_opened_a_link_in_the_browser_comes_by_it_once()
    {
        var inviter = new Caller(Server.Url);
        using var browser = new HttpClient();
        // A code that belongs to nobody gets no page.
        Assert.Equal(System.Net.HttpStatusCode.NotFound, (await browser.GetAsync($"{Server.Url}/invite?a=1")).StatusCode);
        Assert.Contains($"--server {Server.Url}", await browser.GetStringAsync($"{Server.Url}/invite?a={inviter.Code}"));
        // Nearly a day later the opened link is still remembered.
        Clock.Time += TimeSpan.FromHours(23);
        var friend = new Caller(Server.Url);
        Assert.Equal(inviter.Code, friend.Get("/api/ambassador_queues")["amb_code"]);
        // The same friend may ask twice and hears the same code, but a second newcomer finds it
        // taken.
        Assert.Equal(inviter.Code, friend.Get("/api/ambassador_queues")["amb_code"]);
        Assert.False(new Caller(Server.Url).Get("/api/ambassador_queues")["success"] is true);
    }

    [Fact]
    public async Task An_invitation_outlives_a_server_that_is_away()
    {
        var inviter = new Caller(Server.Url);
        using var browser = new HttpClient();
        await browser.GetStringAsync($"{Server.Url}/invite?a={inviter.Code}");
        // Nothing is expected to listen at this port, so the question fails. Waiting for its error
        // makes sure that it did before the server returns.
        App.ApiRequester!.ServerURL = "http://127.0.0.1:1";
        manager.OnServerSync();
        Until(() => Errors.Exists(error => error.Text.Contains("ambassador_queues")));
        App.ApiRequester.ServerURL = Server.Url;
        (App.ApiRequester.Secret, App.Player.id) = (new string('f', 64), " ");
        // With another secret and id the app is a new player, and the server accepts a code only
        // for one that it knows and whose level it has heard.
        Sync();
        Sync();
        var next = Restart();
        next.OnServerSync();
        Until(() => next.IsInvited);
        Assert.Equal("1", inviter.Friends);
        // The failed call was provoked, so its errors are no finding.
        Errors.Clear();
    }

    [Fact]
    public async Task What_players_share_leads_to_the_server_they_play_on()
    {
        // A domain that isn't the test server: were the shared address built from it, fetching the
        // page below wouldn't reach this server.
        Configs.appConfig.domainName = "family.example";
        Sync();
        var isSent = false;
        manager.ShareMore(success => isSent = success);
        Until(() => isSent && Scenes.Find<ShareSheet>() != null);
        using var browser = new HttpClient();
        Assert.Contains("Come and play", await browser.GetStringAsync(Scenes.Find<ShareSheet>()!.Content.Url));
    }

    [Fact]
    public async Task A_shared_level_shows_its_letters_and_what_is_found()
    {
        using var browser = new HttpClient();
        // The zeros stand for letters not found yet and give three empty boxes, while DEN is
        // shown. The "<" among the letters must come out encoded, not as markup.
        var page = await browser.GetStringAsync($"{Server.Url}/word/invite?chars=<DEN&level=WIPED&words=000_DEN");
        Assert.Contains("&lt;DEN", page);
        Assert.Contains("<b></b><b></b><b></b></div>", page);
        Assert.Contains("<b>D</b><b>E</b><b>N</b></div>", page);
        Assert.Equal(System.Net.HttpStatusCode.NotFound, (await browser.GetAsync($"{Server.Url}/word/invite")).StatusCode);
    }

    [Fact]
    public void A_link_that_opens_the_game_makes_its_player_a_friend()
    {
        var inviter = new Caller(Server.Url);
        var friend = new InviteManager();
        var link = new DeeplinkAction(Json.Write(new Hashtable { ["identifier"] = "1", ["action"] = "invite", ["parameters"] = new Hashtable { ["a"] = inviter.Code } }));
        (App.ApiRequester!.Secret, App.Player.id) = (new string('f', 64), " ");
        // The link goes through its encoded form and back, as it would on its way into the game.
        // Follow merely keeps the code; joining has to wait until the server knows the player.
        Assert.Equal("Invite_Code", friend.Follow(new((IDictionary)Json.Read(link.DecodedAction)!, link.IsTrusted)));
        Sync();
        friend.OnServerSync();
        Sync();
        friend.OnServerSync();
        Until(() => friend.IsInvited);
        Assert.Equal("1", inviter.Friends);
        // Once the player has joined, the kept code is emptied, so it isn't sent again.
        Assert.Equal("", Preferences.GetText("wfi_amb_code"));
    }
}
