/*
 * Lists the journeys that are played once undisturbed and then with harm done to one call. A
 * journey has a title, a preparation that sets up the player and others on the server, and wishes
 * in order, each building on what the earlier ones left. A wish pairs a check whether it has come
 * true with the request for it. Because an answer can get lost or the game be killed midway, the
 * check reads the game's state, or the notes in visit.Done where the state shows nothing. Nothing
 * of the game is kept between wishes, as a restart replaces it.
 */
using System.Collections;
using Microsoft.Data.Sqlite;
using Quizmoor;
using Rubblon;
using Zentivo;

namespace Server.Tests;

/// <summary>Everything for which the game calls its server.</summary>
static class Journeys
{
    const string Anna = "anna@example.org";

    /// <summary>
    /// Both sides use the same quiz: it is written into the challenges on the server and played
    /// from here.
    /// </summary>
    static readonly ChallengeFriendPacket packet = new("Animals", "Animals", TimeSpan.FromSeconds(20), ["1"], "AB-CD-EF");

    static LeaguesDataController Clubs => LeaguesManager.DAO!;

    /// <summary>
    /// Null while the player is in no club, which is how the wishes to leave are checked.
    /// </summary>
    static Guild? Club => LeaguesManager.DAO!.MyGuild;

    /// <summary>
    /// Looked up at each use, so that no wish holds on to a feature from before a restart.
    /// </summary>
    static T Own<T>() where T : Feature => Features.Get<T>()!;

    /// <summary>
    /// Names must differ, since the test finds a journey by its name and expects exactly one.
    /// </summary>
    public static readonly Journey[] All =
    [
        new("the first visit", GameNames.Tandrel, BeInvited,
            new Wish("be invited", _ => Own<InviteManager>().IsInvited, (_, _) => { })),

        new("a club of one's own", GameNames.Tandrel, BeSomebody,
            new("found", _ => Club?.Name == "Owls", (_, told) => Clubs.PurchaseGuild(new() { Name = "Owls" }, told)),
            new("give coins", _ => Club?.LeagueContributedCoins == 250, (_, told) => Clubs.ContributeCoins(250, told)),
            new("multiply", _ => Club?.LeaguePointsMultiplier == 1.5m, (_, told) => Clubs.ContributeMultiplier(3, 0.5m, 50, told)),
            Once("earn points", () => GoldenApplesManager.AwardApple(7)),
            new("chat", _ => HasSaid("Hoot hoot"), (visit, told) =>
            {
                // Who isn't sure looks first.
                if (!visit.Gets(Clubs.GetChat, () => HasSaid("Hoot hoot")))
                    Clubs.SendChatMessage("Hoot hoot", "message", told);
            }),
            new("edit", _ => Club?.Motto == "Hoot", (_, told) => Clubs.UpdateMyGuildInfo(new() { ServerId = Club!.ServerId, Name = "Owls", Motto = "Hoot" }, told)),
            new("leave", _ => Club == null, (_, told) => Clubs.LeaveGuild(told))),

        new("the end of a season", GameNames.Tandrel, WinASeason,
            new("see how it ended", _ => LeaguesManager.Instance!.Season != null, (_, _) => LeaguesManager.Instance!.ResetRefreshTime()),
            Once("collect", () => LeaguesManager.Instance!.CollectSeason())),

        new("the end of an event", GameNames.Tandrel, LeadAnEvent,
            new("see how it ended", _ => Own<LeaderboardEventHandler>().IsReady, (_, _) => GameEventsManager.Instance!.AskAgain()),
            new("collect", _ => Own<LeaderboardEventHandler>().IsCollected, (_, _) => Own<LeaderboardEventHandler>().Collect())),

        new("a gift", GameNames.Tandrel, BeGivenCoins,
            new Wish("get it", _ => Currency.Coins.Balance == 5500, (_, _) => Popups.CloseAll())),

        new("others in the club", GameNames.Tandrel, LeadAClub,
            new("let in", _ => Member("ben") != null, (visit, told) =>
            {
                // Whom to answer is known only from the lists, and after a restart they are empty.
                // They are fetched first, or the index would throw.
                if (visit.Gets(Clubs.GetLists, () => Club!.pendingRequests.Count > 0))
                    Clubs.AnswerGuildRequest(Club!.pendingRequests[0], true, told);
            }),
            new("promote", _ => Member("ben") is { Officer: true }, (visit, told) => WithBen(visit, ben => Clubs.SetOfficer(ben, true, told))),
            new("demote", _ => Member("ben") is { Officer: false }, (visit, told) => WithBen(visit, ben => Clubs.SetOfficer(ben, false, told))),
            new("remove", _ => Club?.members.Count == 1, (visit, told) => WithBen(visit, ben => Clubs.RemoveGuildMember(ben, told)))),

        new("a club of others", GameNames.Tandrel, MeetAClub,
            new("accept an invitation", visit => Club != null || visit.Done.Contains("left"), (visit, told) =>
            {
                // The invitation, too, must be fetched before it can be answered. The check also
                // accepts the note "left", because without a club an invitation that was accepted
                // and left again would look as if it had never been accepted.
                if (visit.Gets(Clubs.GetLists, () => Clubs.GuildsInvited.Count > 0))
                    Clubs.RespondToClubInvite(Clubs.GuildsInvited[0], accepted: true, told);
            }),
            new("leave it", _ => Club == null, (visit, told) =>
            {
                // Noted before the call: if the game is killed during it, the club may be gone
                // already, and the first wish must not be taken up again.
                visit.Done.Add("left");
                Clubs.LeaveGuild(told);
            }),
            new("join another", _ => Club?.Name == "Foxes", (visit, told) =>
            {
                // Joining takes a club from the search results, so the search has to succeed
                // first.
                if (visit.Gets(() => Clubs.GetGuildsByName("Foxes"), () => Clubs.GuildsFound.Count > 0))
                    Clubs.JoinGuild(Clubs.GuildsFound[0], told);
            }),
            new("leave that too", _ => Club == null, (_, told) => Clubs.LeaveGuild(told))),

        new("a purchase", GameNames.Tandrel, BeSomebody,
            new Wish("pay", _ => Currency.Coins.Balance > 5000, Buy)),

        new("books, days and events", GameNames.Tandrel, BeSomebody,
            Once("buy a book", () =>
            {
                // The value isn't used. The property is read for what reading it does, ahead of
                // the purchase.
                _ = Own<TheLibraryLogic>().PurchasableBooks;
                Own<TheLibraryLogic>().BuyBook(BookList.BookInfosList[0]);
            }),
            Once("choose a book", () => Own<TheLibraryLogic>().Choose(BookList.BookInfosList[1])),
            Once("win a daily challenge", () =>
            {
                Own<DailyChallengeManager>().History.Add(new(DailyChallenge.Today, true), 2);
                Own<DailyChallengeManager>().Refresh();
            }),
            Once("climb", () => GoldenApplesManager.AwardApple(9)),
            Once("climb on", () => GoldenApplesManager.AwardApple(11))),

        new("a move to this device", GameNames.Tandrel, HaveAnotherDevice,
            Sign("ask for a code", visit => visit.Done.Contains("asked") || Manager.IsLoggedIn, visit =>
            {
                // That a code was asked for shows nowhere in the game, so Sign notes it as "asked"
                // when the server waits for the code. Being logged in counts as well, as then the
                // step is long past.
                App.Player.Email = Anna;
                Manager.OnEmailLogin(Anna);
            }),
            Sign("type it", _ => Manager.previousProgression != null || App.Player.level == 300, visit => Manager.ConfirmVerificationCode(Mailbox.LastCode(visit.Data))),
            Sign("go on from there", _ => App.Player.level == 300, _ => Manager.ConfirmImport(true)),
            Sign("sign out", _ => !Manager.IsLoggedIn, _ => Manager.LogoutRequest())),

        new("this device's progress", GameNames.Tandrel, HaveAnotherDevice,
            Sign("ask for a code", visit => visit.Done.Contains("asked") || Manager.IsLoggedIn, visit =>
            {
                // The same steps as in the journey before, but the choice at the end is to keep
                // this device's level 200 instead of taking the 300.
                App.Player.Email = Anna;
                Manager.OnEmailLogin(Anna);
            }),
            Sign("type it", _ => Manager.previousProgression != null || Manager.IsLoggedIn, visit => Manager.ConfirmVerificationCode(Mailbox.LastCode(visit.Data))),
            Sign("keep it", _ => Manager.previousProgression == null, _ => Manager.ConfirmImport(false))),

        new("a friend's quiz", GameNames.Quizmoor, MeetAChallenge,
            new("win it", visit => visit.Done.Contains("won"), (visit, _) =>
            {
                // Noted first, so the quiz is concluded once only. If its call comes to harm, the
                // game itself has to bring the result to the server.
                visit.Done.Add("won");
                Own<ChallengeFriendController>().Conclude(new(visit.Challenge, packet), TimeSpan.FromSeconds(5));
            }),
            Once("hear of one's own", () => Own<ChallengeFriendController>().OnServerSync())),

        new("a quiz for a friend", GameNames.Quizmoor, BeSomebody,
            new("win it", _ => Own<ChallengeFriendController>().ChallengeToShare != null, (_, _) =>
                Own<ChallengeFriendController>().OnLevelCompleted(new QuizmoorQuizProgress(QuizmoorSubCategoryData.Parse("Food", "1\tFood\t7\tWhat?\ta\tb\tc\tright"), 1))),
            new("share it", _ => Scenes.Find<ShareSheet>() != null, (_, _) => Own<ChallengeFriendController>().ShareChallenge())),

        new("visits to a forest", GameNames.Zentivo, PlantAForest,
            new("raid", visit => visit.Done.Contains("raided"), (visit, _) =>
            {
                var raids = Own<RaidAttackManager>();
                raids.InitializeRaid(raids.Data.GetUserProfile(visit.Forest)!);
                var local = raids.currentRaidPickerOptions;
                // What the start of the raid has set off is given time to end before the digging.
                visit.Settle();
                raids.Dig(0);
                raids.Dig(1);
                // Noted after the digging and before the conclusion: a raid interrupted earlier
                // starts anew, but one that has been concluded isn't repeated from here.
                visit.Done.Add("raided");
                raids.ConcludeRaid();
            }),
            new("attack", visit => visit.Done.Contains("attacked"), (visit, _) =>
            {
                // No callback is passed on, so the note is all that tells that the attack was
                // made.
                visit.Done.Add("attacked");
                Own<RaidAttackManager>().ServerAPI.ResolveAttack(visit.Forest, 0, null);
            })),

        new("scratch cash", GameNames.Rubblon, FillTheBank,
            Once("watch a video", () => SweepstakesController.Instance.VideoWatched(() => { })),
            new("cash out", _ => SweepstakesController.Instance is { IsReady: true, BankCash: 0 }, (_, told) =>
                SweepstakesController.Instance.PayOut(new() { ["method"] = "entries" }, (_, _, trouble) => told(trouble == null)))),
    ];

    /// <summary>
    /// Read anew each time, as a restart brings another instance.
    /// </summary>
    static RestoreProgressManager Manager => RestoreProgressManager.Instance!;

    /// <summary>After a restart the members come with the lists.</summary>
    static void WithBen(Visit visit, Action<Profile> action)
    {
        // Ben is looked up again after the fetch, because the lists may have brought new profiles.
        // If he isn't found, nothing is asked and the caller hears nothing.
        if (visit.Gets(Clubs.GetLists, () => Member("ben") != null))
            action(Member("ben")!);
    }

    /// <summary>
    /// Without a club the comparison is of null with true, which gives false. A part of the line is
    /// enough, as it may hold more than the message.
    /// </summary>
    static bool HasSaid(string message) => Club?.chat.Exists(line => line.Contains(message)) == true;

    /// <summary>
    /// Null both without a club and without such a member. The checks for promoting and demoting
    /// fail on null, so a missing Ben never passes for a plain member.
    /// </summary>
    static Profile? Member(string name) => Club?.members.Find(member => member.Name == name);

    /// <summary>Something that the player does, and then leaves to the game.</summary>
    static Wish Once(string name, Action action) => new(name, visit => visit.Done.Contains(name), (visit, _) =>
    {
        // Noted before the action, so that a kill in the middle of it doesn't make the player do
        // it twice. From then on it is up to the game to see it through.
        visit.Done.Add(name);
        action();
    });

    /// <summary>
    /// Turns the manager's two events into the one answer a wish expects. The handlers are added
    /// before the request, so that no answer is missed.
    /// </summary>
    static Wish Sign(string name, Func<Visit, bool> isSo, Action<Visit> request) => new(name, isSo, (visit, told) =>
    {
        // The handlers stay on the manager and hear the answers to later requests too. This flag,
        // one for each request, lets only the first answer through.
        var isOver = false;
        Manager.OnImportResponded += response => Tell(true, response == ServerResponse.WaitingVerification);
        Manager.OnServerError += _ => Tell(false);
        request(visit);

        void Tell(bool success, bool isAsked = false)
        {
            if (isOver)
                return;
            isOver = true;
            // Only a server that waits for the code leaves this note; other responses show in the
            // game's state.
            if (isAsked)
                visit.Done.Add("asked");
            told(success);
        }
    });

    static void Buy(Visit visit, Action<bool> told)
    {
        PurchaseProxy.Purchase(new(PackagesManager.GetPackageById("id_credits4")!), _ => told(true), _ => told(false));
        // The sheet isn't there at once, so it is waited for before it is found and paid. The wish
        // holds once the coins exceed the 5000 that BeSomebody sets.
        visit.Until(() => Popups.IsOpen<PaymentSheet>());
        var sheet = Popups.Find<PaymentSheet>()!;
        sheet.Paid();
        sheet.Close();
        visit.Pass(1);
    }

    /// <summary>With coins, and at a level at which everything is open.</summary>
    static Task BeSomebody(Visit visit)
    {
        visit.Enter();
        App.Meta.PlayerLevel = 200;
        (App.Player.Properties.profile_name, App.Player.Properties.profile_avatar_id) = ("anna", 3);
        // The checks reckon from this sum: a gift of 500 must end at 5500.
        foreach (var currency in new[] { Currency.Coins, Currency.Gems, Currency.Golden })
            currency.Set(5000);
        // Saved before the restart, which would otherwise lose it all. The restart then lets the
        // features begin at level 200.
        App.Player.SaveState();
        visit.Restart();
        // Titles without clubs skip this. Elsewhere the wait makes sure that the wishes find the
        // clubs known.
        if (LeaguesManager.Instance is { } clubs)
        {
            clubs.ResetRefreshTime();
            visit.Until(() => Clubs.IsKnown);
        }
        return Task.CompletedTask;
    }

    static async Task WinASeason(Visit visit)
    {
        await BeSomebody(visit);
        Clubs.PurchaseGuild(new() { Name = "Owls" });
        visit.Until(() => Club != null);
        GoldenApplesManager.AwardApple(5000);
        // The points must have reached the server before the clock moves, or they would fall
        // outside the season.
        visit.Settle();
        visit.Time += TimeSpan.FromDays(7);
    }

    static async Task LeadAnEvent(Visit visit)
    {
        await BeSomebody(visit);
        GoldenApplesManager.AwardApple(5000);
        visit.Settle();
        // As with the season, the time moves only once the apples have arrived.
        visit.Time += TimeSpan.FromHours(23);
    }

    static async Task BeGivenCoins(Visit visit)
    {
        await BeSomebody(visit);
        // On top of the 5000 coins that makes 5500, the sum the wish looks for.
        visit.Help(desk => desk.Award(App.Player.support, "credits", "500"));
    }

    static async Task BeInvited(Visit visit)
    {
        // The player doesn't enter here, unlike in the other preparations: the friend's link has
        // to be opened before the game's first visit.
        using var friend = await new Installation(visit.Server).Enter(level: 50);
        var code = (await friend.Must("GET", $"/api/recruits?id={friend.Id}")).GetProperty("profile").GetProperty("m_id");
        using var browser = new HttpClient();
        await browser.GetStringAsync($"{visit.Server}/invite?a={code}");
    }

    static async Task<Installation> Another(Visit visit, string name = "ben", int level = 150, int coins = 0)
    {
        var player = await new Installation(visit.Server).Enter(level, coins);
        // The membership's id comes with the clubs, and the name is set through it. The journeys
        // find this player in the club by that name.
        var member = (await player.Must("GET", "/api/league/clubs")).GetProperty("myself").GetProperty("id").GetInt64();
        await player.Must("PUT", $"/api/league/memberships/{member}", new { name, avatar = 2, level, golden_currency = 10 });
        return player;
    }

    static async Task LeadAClub(Visit visit)
    {
        await BeSomebody(visit);
        // With InviteRequired, Ben's request stays pending until the player answers it, which is
        // the first wish.
        Clubs.PurchaseGuild(new() { Name = "Owls", InviteRequired = true });
        visit.Until(() => Club != null);
        using var ben = await Another(visit);
        await ben.Must("POST", "/api/league/invites", new { guild_id = Club!.ServerId });
    }

    static async Task MeetAClub(Visit visit)
    {
        using var ben = await Another(visit);
        // Ben founds the club before the player enters, so it is there when the player's game
        // first asks.
        await ben.Must("POST", "/api/league/clubs", new { guild = new { name = "Foxes", vip_req = 0 } });
        await BeSomebody(visit);
    }

    static async Task HaveAnotherDevice(Visit visit)
    {
        // Level 300 differs from the player's 200, so the wishes can tell by the level whose
        // progress is in use.
        using var device = await new Installation(visit.Server).Enter(level: 300, coins: 777);
        await device.Must("POST", $"/api/imports/{device.Id}/login", new { email = Anna });
        await device.Must("PUT", $"/api/imports/{device.Id}/verification", new { email = Anna, code = Mailbox.LastCode(visit.Data) });
        await BeSomebody(visit);
    }

    static async Task MeetAChallenge(Visit visit)
    {
        using var ben = await new Installation(visit.Server).Enter(level: 150);
        // Ben's challenge is for the player to win; its id is kept for the wish.
        visit.Challenge = (await ben.Must("POST", "/api/challenges", new { level_data = packet.Write(), score = 2 })).GetProperty("unique_id").GetString()!;
        await BeSomebody(visit);
        // Acts as the player by using the game's secret, so it can only come after BeSomebody. Ben
        // then answers this second challenge, and that is the news the last wish asks for.
        using var own = new Installation(visit.Server, secret: App.ApiRequester!.Secret);
        var made = (await own.Must("POST", "/api/challenges", new { level_data = packet.Write(), score = 2 })).GetProperty("unique_id").GetString();
        await ben.Must("PUT", $"/api/challenges/{made}", new { score = 1 });
    }

    static async Task PlantAForest(Visit visit)
    {
        using var ben = await Another(visit);
        var map = new { area = new[] { Enumerable.Range(0, 15).Select(id => new { type = "tree", id, status = 1 }).ToArray() } };
        visit.Forest = (await ben.Must("POST", "/api/words/forests/", new { map })).GetProperty("myself").GetProperty("id").GetInt32();
        // Raised to level 2, the same as the player's forest below.
        await ben.Must("PUT", $"/api/words/forests/{visit.Forest}", new { level = 2, acorns = 900 });
        await BeSomebody(visit);
        (ZentivoPlayer.Instance.currentForestID, ZentivoPlayer.Instance.forestMapData) = (2, Map.Of(15, 6));
        // Asked for only after the player's own forest is set. The journey starts once Ben's
        // forest is among those to attack.
        Own<RaidAttackManager>().RefreshPools();
        visit.Until(() => Own<RaidAttackManager>().Data.cachedOpponentPoolAttack.Contains(visit.Forest));
    }

    static async Task FillTheBank(Visit visit)
    {
        await BeSomebody(visit);
        // The game has to be ready first, so that the server has a row to change.
        visit.Until(() => SweepstakesController.Instance.IsReady);
        // Without pooling the connection really closes at the end of the block and doesn't keep
        // the file open beside the server.
        await using (var connection = new SqliteConnection($"Data Source={Path.Combine(visit.Data, "players.db")};Pooling=False"))
        {
            await connection.OpenAsync();
            using var command = connection.CreateCommand();
            command.CommandText = "update sweepstakes set cents = 300";
            await command.ExecuteNonQueryAsync();
        }
        // The game learns of the change by starting again: 300 cents show as 3.
        visit.Restart();
        visit.Until(() => SweepstakesController.Instance.BankCash == 3);
    }
}
