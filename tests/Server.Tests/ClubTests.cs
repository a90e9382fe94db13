/*
 * Runs the game's own `LeaguesManager` against a real server and checks that both sides agree on
 * clubs, coins, points and season rewards. A test changes something through `Data` or the manager,
 * lets `Do` or `Refresh` wait until the answer has come in, and then compares the game's state
 * with what a second player, a `ClubCaller`, sees or does. `manager` and `weather` come from the
 * base class.
 */
using varnholt.net;

namespace Server.Tests;

/// <summary>The game's own clubs, with another player on the same server.</summary>
public sealed class ClubTests : ClubWorld
{
    const string Clubs = "/api/league/clubs/";

    /// <summary>
    /// Makes the next refresh due at once and then waits for its effect. The condition must be one
    /// that isn't met yet, or `Until` has nothing to wait for.
    /// </summary>
    void Refresh(Func<bool> until)
    {
        manager.ResetRefreshTime();
        Until(until);
    }

    /// <summary>
    /// `done` stays null until the callback is called, which tells "not answered yet" from
    /// "refused". A callback that reports false is a failure unless `succeeds` is false.
    /// </summary>
    void Do(Action<Action<bool>> change, bool succeeds = true)
    {
        bool? done = null;
        change(success => done = success);
        Until(() => done != null);
        Assert.Equal(succeeds, done);
    }

    Guild Found(string name)
    {
        Do(done => Data.PurchaseGuild(new() { Name = name }, done));
        // The purchase is reported before the list of members has necessarily come, so that is
        // waited for as well.
        Until(() => Data.MyGuild?.members.Count == 1);
        return Data.MyGuild!;
    }

    [Fact]
    public void Two_players_found_join_chat_promote_remove_and_leave()
    {
        var club = Found("Word Friends");
        // Founding costs 120 of the 1000 coins. The refused second club below costs nothing.
        Assert.Equal((880, "Word Friends", true), (Currency.Coins.Balance, club.Name, Data.MyProfile.GuildMaster));
        Do(done => Data.PurchaseGuild(new() { Name = "Another" }, done), succeeds: false);
        Assert.Equal(880, Currency.Coins.Balance);

        var friend = new ClubCaller(Server.Url, "Fay", Answer);
        friend.Join(club.ServerId);
        friend.Must("POST", $"{Clubs}{club.ServerId}/chat/", ("message", "<b>Hi</b>: all"), ("delivery", "a"));
        Data.GetLists();
        Data.GetChat();
        Until(() => club.members.Count == 2 && club.chat.Count > 0);
        // Three lines are unread though Fay wrote just one. The range cuts off the five characters
        // of "Fay: ", which leaves the message with its tags and colon.
        Assert.Equal((3, "<b>Hi</b>: all"), (Data.UnreadMessages, club.chat[^1]["Fay: ".Length..]));
        Data.MarkChatSeen();
        Assert.Equal(0, Data.UnreadMessages);

        var fay = club.members.Single(member => member.Name == "Fay");
        Do(done => Data.SetOfficer(fay, true, done));
        Assert.True(Convert.ToBoolean(friend.Myself["co_leader"]));
        Do(done => Data.ContributeCoins(250, done));
        Do(done => Data.ContributeCoins(250, done), succeeds: false);
        Do(done => Data.ContributeMultiplier(3, 0.5m, 50, done));
        // 880 - 250 - 50 = 580: the refused second gift is not paid for.
        Assert.Equal((580, 250, 1.5m), (Currency.Coins.Balance, club.LeagueContributedCoins, club.LeaguePointsMultiplier));

        // Cleared first, so that the check below shows that leaving by one's own choice is no
        // news.
        manager.News = GuildStateChange.none;
        Do(Data.LeaveGuild);
        Assert.Equal((-1, GuildStateChange.none), (manager.KnownGuild, manager.News));
        // Fay was made an officer above and so inherits the club, which lets her remove the player
        // later.
        Assert.True(Convert.ToBoolean(friend.Myself["leader"]));
        Do(done => Data.JoinGuild(club, done));
        Assert.Equal((club.ServerId, GuildStateChange.joinGuild), (manager.KnownGuild, manager.News));
        // What the others do is noticed with the next refresh.
        friend.Must("DELETE", $"{Clubs}{club.ServerId}/members/", ("membership_id_to_remove", Data.MyProfile.ServerId));
        Refresh(() => manager.News == GuildStateChange.leaveGuild);
        Assert.Null(Data.MyGuild);

        // Where the game doesn't know yet, the server refuses its points, and they aren't sent again.
        Frame(2);
        // Other requests have to be over before the game is made to believe in a club that the
        // server has taken it out of.
        Until(() => NetworkThreadingHandler.Count == 0);
        manager.KnownGuild = club.ServerId;
        manager.OnGoldenEarned(7);
        Assert.Equal(7, manager.PointsUnderWay);
        Until(() => manager.PointsUnderWay == 0);
        // The game still believes in the club, so the points were dropped because of the refusal
        // and not because a refresh had corrected it.
        Assert.Equal(club.ServerId, manager.KnownGuild);
    }

    [Fact]
    public void Points_that_were_won_offline_arrive_once()
    {
        var club = Found("Word Friends");
        var coins = Currency.Coins.Balance;
        // The server takes them, and its answer gets lost.
        weather.Does = Weather.HalfABody;
        manager.OnGoldenEarned(7);
        // Once the error is there and no request is left, the first 7 points have reached the
        // server but still count as under way in the game.
        Until(() => Errors.Count > 0 && NetworkThreadingHandler.Count == 0);
        manager.OnGoldenEarned(5);
        Errors.Clear();
        Assert.Equal(12, manager.PointsUnderWay);

        // The game is closed and opened again.
        weather.Does = Weather.Fair;
        // The field is replaced too, because `Data` reads from it. That the new manager knows the
        // 12 points shows they are stored outside the old one.
        PlayWith(manager = new());
        Assert.Equal(12, manager.PointsUnderWay);
        // The 7 go again as they were and leave 5; sent as one sum of 12, the server couldn't
        // recognise the 7 it already has.
        Refresh(() => manager.PointsUnderWay == 5);
        Refresh(() => manager.PointsUnderWay == 0);
        Refresh(() => Data.MyGuild?.LeaguePoints == 12);
        // 12 and not 19 points, and one reward of 25, although the 7 were sent twice.
        Assert.Equal((12, coins + 25), (Data.MyProfile.leaguePoints, Currency.Coins.Balance));
    }

    [Fact]
    public void A_seasons_reward_waits_to_be_collected_and_is_paid_once()
    {
        var club = Found("Word Friends");
        manager.OnGoldenEarned(5000);
        Refresh(() => Data.MyProfile.leaguePoints == 5000);
        Clock.Time += TimeSpan.FromDays(7);
        Refresh(() => manager.Season != null);
        Assert.Equal((100, 1, true, 15, club.ServerId), (manager.Season!.Reward, manager.Season.LastRank, manager.Season.Promoted, manager.Season.Ranking.Count, manager.Season.Club));
        // Read after the season's end, so that rewards for the points themselves aren't mistaken
        // for the season's 100.
        var coins = Currency.Coins.Balance;
        manager.CollectSeason();
        // The second call finds no season any more and pays nothing.
        manager.CollectSeason();
        Assert.Equal((coins + 100, null), (Currency.Coins.Balance, manager.Season));

        // The server has to hear that the reward was taken, or it would bring the season again;
        // the last check makes sure it doesn't.
        Refresh(() => !manager.OwesThanks);
        Refresh(() => Data.MyGuild!.tier == 14);
        Assert.Null(manager.Season);
    }

    [Fact]
    public void Who_comes_to_another_device_keeps_the_name_that_the_others_know()
    {
        App.Player.Properties.profile_name = "Ana";
        // The refresh carries the name to the server. The next name is set without one, so the
        // server still knows Ana when the new player begins.
        Refresh(() => Data.MyProfile.Name == "Ana");
        App.Player.Properties.profile_name = "Whoever played here before";
        manager.OnNewPlayer();
        Until(() => Data.IsKnown);
        Assert.Equal("Ana", SocialManager.ProfileName);
    }

    [Fact]
    public void Members_see_the_picture_of_each_others_account()
    {
        var club = Found("Word Friends");
        var friend = new ClubCaller(Server.Url, "Fay", Answer);
        friend.Must("PUT", $"/api/league/memberships/{friend.Member}", ("name", "Fay"), ("avatar", 3), ("level", 1), ("golden_currency", 0), ("fbid", "1234567890"), ("use_fb_pic", true));
        friend.Join(club.ServerId);
        Data.GetLists();
        Until(() => club.members.Count == 2);
        // The account's picture wins over avatar 3. The second half of the pair rules out that
        // both pictures are null and equal for that reason.
        Assert.Equal((FacebookPlugin.PictureOf("1234567890"), true), (Avatars.Of(club.members.Single(member => member.Name == "Fay")), FacebookPlugin.PictureOf("1234567890") != null));
    }
}
