/*
 * Cuts answers off halfway while a player buys, joins, leaves or donates, then compares what the
 * game and the server hold. Lose drives the club tests: it makes the change in bad weather, waits
 * until the game gives up, restores the line and lets both sides catch up. Names and balances are
 * checked after that, so a change that was lost or made twice shows up as a wrong number.
 */
using System.Collections;
using varnholt.net;

namespace Server.Tests;

/// <summary>Whatever a player does at the server, an answer that gets lost costs nothing, brings nothing, and locks nobody out.</summary>
public sealed class LostAnswerTests : ClubWorld
{
    public LostAnswerTests() => Until(() => Idle);

    static bool Idle => NetworkThreadingHandler.Count == 0;

    /// <summary>Loses answers until nobody tries any more, and then the player is back in the lobby.</summary>
    void Lose(Action<Action<bool>> change, bool restart)
    {
        // Null means that the game has not reported an outcome yet, which differs from false, the
        // failure that is expected here.
        bool? done = null;
        weather.Does = Weather.HalfABody;
        change(success => done = success);
        Until(() => done != null && Idle);
        Assert.False(done);
        Errors.Clear();
        weather.Does = Weather.Fair;
        // A new manager has nothing in memory, so what is still owed must come from what was
        // saved.
        if (restart)
            PlayWith(manager = new());
        Sync();
        Until(() => Idle);
        manager.ResetRefreshTime();
        Frame();
        Until(() => Idle && Data.IsKnown);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_a_club_costs_is_paid_once(bool restart)
    {
        Lose(done => Data.PurchaseGuild(new() { Name = "Owls" }, done), restart);
        Assert.Equal(("Owls", 880), (Data.MyGuild?.Name, Currency.Coins.Balance));
        // From 880 coins, 250 leave 630, and the 50 for the multiplier leave 580. A second booking
        // would show in the balance as well as in the club's own figures.
        Lose(done => Data.ContributeCoins(250, done), restart);
        Assert.Equal((250, 630), (Data.MyGuild!.LeagueContributedCoins, Currency.Coins.Balance));
        Lose(done => Data.ContributeMultiplier(3, 0.5m, 50, done), restart);
        Assert.Equal((1.5m, 580), (Data.MyGuild.LeaguePointsMultiplier, Currency.Coins.Balance));

        // What the server refuses then is paid back.
        Lose(done => Data.PurchaseGuild(new() { Name = "Foxes" }, done), restart);
        Assert.Equal(("Owls", 580), (Data.MyGuild.Name, Currency.Coins.Balance));
        Assert.Equal("[]", Preferences.GetText("paid_calls"));
    }

    [Fact]
    public void A_move_between_clubs_is_no_surprise()
    {
        var other = new ClubCaller(Server.Url, "Fay", Answer);
        var club = new Guild { ServerId = (int)other.Found("Owls") };
        Lose(done => Data.JoinGuild(club, done), restart: false);
        Assert.Equal(club.ServerId, Data.MyGuild?.ServerId);
        // Reset, so that the check at the end sees what leaving brings and not what joining
        // brought.
        manager.News = GuildStateChange.none;
        Lose(done => Data.LeaveGuild(done), restart: false);
        Assert.Equal((null, GuildStateChange.none), (Data.MyGuild, manager.News));
    }

    [Fact]
    public void A_bought_book_is_counted_once()
    {
        var library = new TheLibraryLogic();
        PlayWith(library);
        weather.Does = Weather.HalfABody;
        library.AddBookToPlayer(BookList.BookInfosList[0], isPurchased: true);
        // Waits for an error first, which proves that an answer was really lost before the weather
        // clears.
        Until(() => Errors.Count > 0 && Idle);
        Errors.Clear();
        weather.Does = Weather.Fair;
        Until(() => library.WaitingPosts == 0);
        var stored = (IDictionary)Answer(taken => App.ApiRequester!.DoGet($"/api/word/libraries/{App.Player.id}", taken))!["library"]!;
        Assert.Equal($$"""{"{{BookList.BookInfosList[0].SKU}}":1}""", Json.Write(stored["purchased"]));
    }
}
