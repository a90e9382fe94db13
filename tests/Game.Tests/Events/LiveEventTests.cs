/*
 * Feeds server lists to the events manager and follows the handlers from announcement through
 * progress to payment. Most tests open a small level, list one or two runs, fetch the handler from
 * Features and call its callbacks directly instead of playing levels out. Time is moved through a
 * clock that the constructor puts in place of the device's, while Restart shows what was saved.
 * Handlers are fetched after List, and again after a Restart.
 */
namespace Game.Tests;

/// <summary>Live events from the server's list to their prizes.</summary>
public sealed class LiveEventTests : EventWorld
{
    readonly MovableClock clock = new();

    /// <summary>
    /// xUnit builds a new instance for each test, so no test inherits the time that another has
    /// moved.
    /// </summary>
    public LiveEventTests() => DateTimeCheat.Device = clock;

    [Fact]
    public void A_prize_is_paid_once_however_often_the_list_comes()
    {
        var weekend = Run("WildWordWeekend", """{"levels":2,"rew_v2":{"coins":150}}""");
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 12);
        // The first entry has no usable id and lacks the rest; it must not keep the good run
        // behind it from being taken.
        List(new Dictionary<string, object?> { ["id"] = "many" }, weekend);
        var one = Features.Get<WildWeekendHandler>()!;
        for (var level = 0; level < 2; level++)
        {
            Assert.False(one.Collect());
            one.OnLevelCompleted(new());
            // Listing the same run after each level must not reset its count: the prize is refused
            // before both levels and ready after the second.
            List(weekend);
        }
        var coins = Currency.Coins.Balance;
        // The run ends after one hour and expires after two, so 1.5 hours lies between.
        clock.Time += TimeSpan.FromHours(1.5);      // over, but what was won can be collected
        Assert.Contains(one, GameEventsManager.Current);
        Assert.True(one.Collect());
        Restart();
        List(weekend);
        Assert.False(Features.Get<WildWeekendHandler>()!.Collect());
        Assert.Equal(coins + 150, Currency.Coins.Balance);

        // Another run number gives another id, so the count starts from zero instead of keeping
        // the finished run's.
        List(Run("WildWordWeekend", """{"levels":2}""", run: 2));
        Assert.Equal("0/2", Features.Get<WildWeekendHandler>()!.ProgressText);
    }

    [Fact]
    public void An_event_is_announced_begins_by_itself_and_opens_at_its_level()
    {
        var (soon, later) = (Run("WildWordWeekend", """{"levels":2}""", start: 60), Run("LevelChallenge"));
        later["unlock_level"] = 20;
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 12);
        List(soon, later);
        var weekend = Features.Get<WildWeekendHandler>()!;
        Assert.Equal((weekend, 0), (GameEventsManager.Announced.Single(), GameEventsManager.Current.Count));
        // The event is only announced yet, so this level must not count: it still begins with 0/2
        // below.
        weekend.OnLevelCompleted(new());
        clock.Time += TimeSpan.FromSeconds(61);
        // No list comes and no scene is loaded here; frames alone must turn the announced event
        // into a current one.
        Frame(61 * 60);
        Assert.Equal((0, "0/2"), (GameEventsManager.Announced.Count, Assert.Single(GameEventsManager.Current).ProgressText));

        App.Player.level = 20;
        // The level was set directly, so the scene callback is called by hand to let the manager
        // take up the event that unlocks at 20.
        GameEventsManager.Instance!.OnSceneLoaded(SceneType.Lobby);
        Assert.Equal(["LevelChallenge", "WildWordWeekend"], GameEventsManager.Current.Select(one => one.Type).Order());
    }

    [Fact]
    public void An_event_with_impossible_settings_keeps_no_other_away()
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 150);
        // The largest int as the shortest interval makes the challenge fail with one logged error,
        // while the weekend listed after it must still start.
        List(Run("LevelChallenge", """{"buckets":{"A":{"cd_min":2147483647},"B":{"cd_min":2147483647}}}"""), Run("WildWordWeekend", """{"levels":2}""", run: 2));
        Assert.Contains("LevelChallengeHandler", Assert.Single(Errors).Stack);
        Errors.Clear();
        // Nothing is listed after this restart, so the weekend has to come back from what was
        // saved beside the failed event.
        Restart();
        Frame(200);
        Assert.Equal("0/2", Features.Get<WildWeekendHandler>()!.ProgressText);
    }

    [Fact]
    public void Hunted_words_are_found_by_hand_or_hint_and_stay_found()
    {
        // TAC is given apart from the answers and must count as well when swiped. DOG is in the
        // hunt but not in the level, so it stays out of Found.
        Open(Level("C|A|T", "ACT|CAT", "TAC"), playerLevel: 12);
        CloseOffers();
        var hunt = Run("WordHunt", """{"word_list":["CAT","TAC","DOG"],"color":"NONE"}""");
        List(hunt);
        Swipe("CAT");
        Swipe("TAC");
        Frame(60);
        Restart();
        List(hunt);
        Assert.Equal(["CAT", "TAC"], Features.Get<WordHuntEvent>()!.Found);
    }

    [Fact]
    public void A_hunted_word_comes_in_a_level_of_its_own()
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 40);
        List(Run("WordHunt", """{"word_list":["GARDEN"],"ml_no_col":2}"""));
        var (hunt, usual) = (Features.Get<WordHuntEvent>()!, Level("P|L|A|N|E|T", "PLANET|PLANE|PLAN|LANE|NEAT"));
        // The hunt leaves the level alone at 40 and replaces it at 43, after levels have gone by
        // without a hunted word.
        Assert.Null(hunt.Replace(usual));
        App.Player.level = 43;
        Assert.Contains("GARDEN", GameLevel.WordsOf(hunt.Replace(usual)!.answers));
        // Asking twice must give the same object, so a level is not built anew with each call.
        Assert.Same(hunt.Replace(usual), hunt.Replace(usual));
        Assert.InRange(GameLevel.WordsOf(hunt.Replace(usual)!.answers).Count(), 3, 17);

        // A word that the coming levels ask for anyway needs none.
        var coming = GameLevel.WordsOf(ChapterManager.Instance.GetGameLevel(45)!.answers).MaxBy(word => word.Length)!;
        // The id is the same as before, so this changes the word list of the running hunt, and the
        // handler fetched earlier must go by the new one.
        List(Run("WordHunt", $$"""{"word_list":["{{coming}}"],"ml_no_col":2}"""));
        hunt.OnLevelCompleted(usual);
        App.Player.level = 45;
        Assert.Null(hunt.Replace(usual));
    }

    [Theory]
    [InlineData("LION TIGER BEAR WOLF EAGLE SNAKE ZEBRA MONKEY PANDA DEER")]
    [InlineData("SAND SHELL WAVE BOAT CORAL SALT SAIL BEACH HARBOR ANCHOR")]
    public void Hunts_are_hardly_fuller_than_the_levels_they_take_the_place_of(string words)
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 6);
        var left = words.Split(' ').ToList();
        for (var level = 10; left.Count > 0; level += 3)
        {
            // The list is taken at level 6 and the player then jumps ahead, which leaves a gap
            // long enough for the hunt to step in.
            App.Player.level = 6;
            List(Run("WordHunt", Json.Write(new Dictionary<string, object> { ["word_list"] = left, ["ml_no_col"] = 2 })));
            var hunt = Features.Get<WordHuntEvent>()!;
            var usual = ChapterManager.Instance.GetGameLevel(App.Player.level = level)!;
            hunt.OnLevelCompleted(usual);
            // Null means that the hunt asks for no level here; the loop then ends without a
            // failure, even with words left.
            if (hunt.Replace(usual) is not { } hunted)
                break;
            var (before, now) = (GameLevel.WordsOf(usual.answers).Count, GameLevel.WordsOf(hunted.answers).Select(AnswerBoard.ScrubStar).ToList());
            // A usual level of 8 words may become one of up to 15, but no more.
            Assert.InRange(now.Count, 2, before + 7);
            Assert.All(now, word => Assert.True(LevelLibrary.Instance.Words.Common.Contains(word) || words.Contains(word), word));
            // What this level held is struck off, so the next round hunts only for the rest.
            left.RemoveAll(now.Contains);
        }
    }

    [Fact]
    public void Who_joins_the_chapter_rewards_is_told_so_and_gets_them_from_the_next_chapter_on()
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 45);
        List(Run("ExtraChapterRewards", "{}"));
        var rewards = Features.Get<ExtraChapterEventHandler>()!;
        // Set by hand so that the reset further down can be seen: joining must turn it back to
        // false.
        rewards.Progress.IsSeen = true;
        App.Player.level = 46;      // a chapter's first level: the one before is finished
        Assert.Null(rewards.ChapterBonus);
        rewards.OnLevelClosed();
        Assert.True(rewards.ChapterBonus is { IsEarned: true, Reward: > 0 });
        Assert.False(rewards.Progress.IsSeen);
        rewards.Progress.IsSeen = true;
        // The second call finds the player already joined and must not ask for the news to be
        // shown again.
        rewards.OnLevelClosed();
        Assert.True(rewards.Progress.IsSeen);
    }

    /// <summary>
    /// The settings cover three entries and leave gaps, which the usual values fill: 0 stars take
    /// 15 coins from the server and the usual 5 golden, 1 star takes both usual values, 2 stars the
    /// usual 30 coins and the server's 40 golden, and 3 stars lie past the list's end.
    /// </summary>
    [Theory]
    [InlineData(0, 15, 5)]
    [InlineData(1, 20, 10)]
    [InlineData(2, 30, 40)]
    [InlineData(3, 50, 20)]
    public void The_gala_adds_to_daily_challenges_for_holders_of_the_ticket(int stars, int coins, int golden)
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 12);
        Assert.Null(ChallengeBonus.For(stars));
        List(Run("GoldenGala", """{"dc_s":[{"coins":15},{},{"golden_currency":40}]}"""));
        var bonus = ChallengeBonus.For(stars)!;
        Assert.Equal((coins, golden, false), (bonus.Coins, bonus.Golden, bonus.IsEarned));
        var before = Currency.Coins.Balance;
        // The bonus comes on top of the 10 coins of the challenge: with 2 stars the balance grows
        // by 10 + 30 = 40.
        DailyChallengeManager.Pay(10, 0, bonus);
        Assert.Equal(before + 10 + coins, Currency.Coins.Balance);
    }

    [Fact]
    public void Prizes_run_out_with_time_but_not_for_who_has_won()
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 12);
        // Both buckets hold the same terms, so it does not matter which one the player falls into.
        // Equal bounds fix the interval at 10 seconds, so 25 seconds take two prizes.
        List(Run("LevelChallenge", """{"buckets":{"A":{"levels_required":1,"num_prizes_remaining":10,"cd_min":10,"cd_max":10},"B":{"levels_required":1,"num_prizes_remaining":10,"cd_min":10,"cd_max":10}}}"""));
        var challenge = Features.Get<LevelChallengeHandler>()!;
        var left = challenge.PrizesLeft;
        clock.Time += TimeSpan.FromSeconds(25);
        Assert.Equal(left - 2, challenge.PrizesLeft);
        challenge.OnLevelCompleted(new());
        // Ten prizes at 10 seconds each are gone after 100 seconds, yet the level was completed
        // before that and the prize is kept.
        clock.Time += TimeSpan.FromMinutes(30);
        Assert.True(challenge.Collect());

        List(Run("LevelChallenge", """{"buckets":{"A":{"levels_required":1,"cd_min":1,"cd_max":1},"B":{"levels_required":1,"cd_min":1,"cd_max":1}}}""", run: 2));
        // The run itself has half an hour left, so only the lack of prizes can have ended it for a
        // player who has not won.
        clock.Time += TimeSpan.FromMinutes(30);
        Assert.False(challenge.IsOn);
    }
}
