/*
 * Plays daily challenges on a fixed four-letter board and checks their marks, stars, prices,
 * monthly tiles and level choice. Begin sets the movable clock, opens the lobby and gives the
 * manager the economy below; Play then starts the present challenge, or resumes the one on record.
 * The marked row moves as words are swiped, so helpers read it anew from the running mode and
 * board. Tests about results and prices skip the board and write to the manager's history
 * directly.
 */
using Engine;

namespace Game.Tests;

public sealed class DailyChallengeTests : BoardWorld
{
    /// <summary>
    /// The thresholds 20, 45 and 70 are percentages of the answers. The key " 5 " has spaces around
    /// it on purpose for these tests: the letter count must still be found. The second tier's
    /// chances add up to just 0.2.
    /// </summary>
    const string Economy = """
        {"retry_costs":{"current_day":20,"missed_days":40},"required_monthly_stars":6,
         "challenge_definition":{"min_req_length":3,"coin_rew":10,"golden_rewards":[5,10,15,25],"s_thr":[20,45,70],"letters_word_count":{" 5 ":[6,9],"6":[7,12]}},
         "star_tiers":[{"max":30,"prob":{"5":0.5,"6":0.5}},{"max":99,"prob":{"6":0.2}}]}
        """;

    readonly MovableClock clock = new();

    static DailyChallengeManager Manager => DailyChallengeManager.Instance!;
    /// <summary>
    /// The cast fails unless a daily challenge is being played, so Play has to come first.
    /// </summary>
    static DailyChallengeGameLevel Begun => ((DailyChallengeMode)PlayMode.Current).Begun;
    static string Marked => ((DailyChallengeAnswerBoard)Board).MarkedRow!.answer;

    void Begin()
    {
        // The clock goes in before the lobby opens, so that whatever the lobby reads is already on
        // the test's time.
        DateTimeCheat.Device = clock;
        OpenLobby();
        Manager.Econ = DailyChallengeEconomy.Read(Json.Read(Economy));
    }

    static void Play(bool isResumed = false)
    {
        var now = DailyChallenge.Now;
        // Resuming needs a challenge saved earlier. A new one gets its level and is saved before
        // the mode begins, so that it can be found again after PlayMode.End.
        var begun = isResumed ? DailyChallengeManager.BegunOf(now)! : new() { Challenge = now.ToString(), Kind = GameplayMode.DailyChallenges };
        if (!isResumed)
        {
            PlayingLevel.SetLevel(begun.Kind, new() { word = "A|C|T|S", answers = "ACT|CAT|CATS|CAST|SAT", actualWordCount = 5, language = "en" }, null, skipSaving: false);
            begun.Save();
        }
        PlayMode.Begin(new DailyChallengeMode(Manager, now, begun));
        Scenes.Load("Game");
        Frame(120);
        CloseOffers();
    }

    [Fact]
    public void Gains_are_counted_where_other_levels_have_their_name()
    {
        Begin();
        Play();
        Assert.NotNull(VisitorPlace.Free);
    }

    [Fact]
    public void The_marked_rows_bring_three_stars_which_are_paid_once()
    {
        Begin();
        // The balances and the event listener are taken before play begins, so that the whole
        // challenge falls between start and check.
        var (coins, golden, heard) = (Currency.Coins.Balance, Currency.Golden.Balance, new HeardEvents());
        Play();
        Swipe(Marked);
        Assert.Equal(1, Begun.Points);
        // The next mark's place is noted to prove that resuming restores it along with the point.
        var mark = (Begun.MarkedRow, Begun.MarkedCell);

        PlayMode.End();
        Play(isResumed: true);
        Assert.Equal((1, mark), (Begun.Points, (Begun.MarkedRow, Begun.MarkedCell)));
        // Marked is read again for each swipe, since a hit moves the mark to another row. With the
        // first hit this makes 5 points of 5 answers, which is 100 % and three stars.
        for (var row = 0; row < 4; row++)
            Swipe(Marked);
        Frame(400);
        Assert.True(Popups.IsOpen<DailyChallengeLevelComplete>());
        Assert.Equal(coins + 10, Currency.Coins.Balance);
        // Three stars earn the last of the four golden rewards, 25. Coins must match exactly,
        // while golden currency may grow by more.
        Assert.True(Currency.Golden.Balance >= golden + 25);
        Assert.Equal((3, 3), (Manager.History[DailyChallenge.Now], App.Player.dcStars));
        Assert.Null(DailyChallengeManager.BegunOf(DailyChallenge.Now));
        Assert.Equal(
            ["date", "word", "# of Letters", "Hints Used", "Hints Used Picker", "Stars Earned", "Retry", "Challenge Complete", "Challenge Resumed", "Remaining Words", "Time Spent", "Stars Starting",
                "Largest Word Streak", "League Points Earned", "Stars Saved"],
            heard["Daily Challenges"].Keys);
        Assert.Equal((DailyChallenge.Now.Period, "ACTS"), (App.Player.GetLevelForTracking(), App.Player.GetLevelNameForTracking()));
    }

    [Fact]
    public void Other_answers_move_the_mark_until_it_escapes()
    {
        Begin();
        Play();
        var first = Marked;
        var others = Board.getLines.Select(line => line.answer).Where(answer => answer != first).ToArray();
        // Each other answer pushes the mark one cell along its row. For CATS three swipes bring it
        // to cells 1, 2 and 3 and the fourth drives it off the row. Four other answers are enough,
        // as no answer is longer than four letters.
        for (var cell = 1; cell < first.Length; cell++)
        {
            Swipe(others[cell - 1]);
            Assert.Equal((first, cell, 0), (Marked, Begun.MarkedCell, Begun.Points));
        }
        Swipe(others[first.Length - 1]);
        Assert.NotEqual((first, 0), (((DailyChallengeAnswerBoard)Board).MarkedRow?.answer, Begun.MarkedCell));
    }

    /// <summary>Each case moves the clock of a player who has done the evening challenge, and says whether the present one is free.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, false)]              // the same evening
    [InlineData(3, true)]               // the next morning
    [InlineData(-10, true)]             // the clock was put back to the morning
    [InlineData(24, true)]
    [InlineData(24 * 365, true)]        // the same day a year later
    public void A_challenge_is_free_once(double hours, bool isFree)
    {
        Begin();
        // The player's clock runs four and a half hours ahead of UTC. Three hours more make it
        // 00:30 on New Year's Day, and ten hours less make it 11:30 on the same day, which belongs
        // to the other challenge.
        clock.Time = new(2027, 12, 31, 17, 0, 0, TimeSpan.Zero);    // 21:30 on the player's clock
        var done = DailyChallenge.Now;
        Assert.Equal(0, Manager.PriceOf(done));
        Manager.History.Add(done, 2);
        clock.Time += TimeSpan.FromHours(hours);
        Assert.Equal(isFree ? 0 : 20, Manager.PriceOf(DailyChallenge.Now));

        // Back at the first evening, the finished challenge costs the retry price of 20. A fresh
        // results object still reads its 2 stars, so they were stored and not just held in memory.
        clock.Time = new(2027, 12, 31, 17, 0, 0, TimeSpan.Zero);
        Assert.Equal((20m, 2), (Manager.PriceOf(done), new DailyChallengeResults()[done]));
    }

    [Fact]
    public void Stars_count_for_their_own_month()
    {
        Begin();
        clock.Time = new(2028, 2, 29, 12, 0, 0, TimeSpan.Zero);
        var leapDay = DailyChallenge.Today;
        // Add returns the stars that a result brings: a first result of 3 counts in full, and a
        // later 2 for the same challenge brings nothing.
        Assert.Equal(3, Manager.History.Add(new(leapDay, true), 3));
        Assert.Equal(0, Manager.History.Add(new(leapDay, true), 2));
        // One day after the leap day is the first of March, so the new month starts from zero
        // while February keeps its stars. The other challenge of the leap day is now a missed one
        // and costs 40.
        clock.Time += TimeSpan.FromDays(1);
        Assert.Equal((0, 3), (Manager.History.StarsIn(DailyChallenge.Today), Manager.History.StarsIn(leapDay)));
        Assert.Equal(40, Manager.PriceOf(new(leapDay, false)));
    }

    [Fact]
    public void A_month_keeps_its_animal_whatever_the_clock_does()
    {
        Begin();
        var month = DailyChallenge.Today;
        var tile = Manager.TileOf(month)!;
        var next = Manager.TileOf(month.AddMonths(1))!;
        Assert.NotEqual(tile, next);
        // Owning a tile takes it out of the choice for new months, but a month that already has it
        // must keep it. Once all monthly tiles are owned, a month not asked for before gets none.
        Manager.Tiles.Add(tile.Name);
        Assert.Equal(tile, Manager.TileOf(month));
        Manager.Tiles.AddRange(ZooTilePool.Monthly.Select(each => each.Name));
        Assert.Null(Manager.TileOf(month.AddMonths(2)));
    }

    /// <summary>
    /// Chances are added up in order and the draw must lie below the sum: 0.49 is under 0.5 and
    /// gives 5, while 0.5 goes on to 6. A draw beyond the whole sum takes the last entry.
    /// </summary>
    [Theory]
    [InlineData(0, 0.49f, 5)]
    [InlineData(0, 0.5f, 6)]
    [InlineData(31, 0.9f, 6)]       // its chances don't add up
    [InlineData(1000, 0, 6)]        // beyond the last tier
    public void Lifetime_stars_choose_the_letters(int stars, float draw, int letters) =>
        Assert.Equal(letters, DailyChallengeEconomy.Read(Json.Read(Economy))!.DrawLevel(stars, draw).Letters);

    /// <summary>
    /// Two of five answers are 40 %, above 20 but not 45; three are 60 %, above 45 but not 70.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]              // exactly 20 % isn't enough
    [InlineData(2, 1)]
    [InlineData(3, 2)]
    [InlineData(5, 3)]
    public void Stars_need_more_than_their_threshold(int points, int stars) =>
        Assert.Equal(stars, DailyChallengeEconomy.Read(Json.Read(Economy))!.StarsFor(points, 5));
}
