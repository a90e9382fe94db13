/*
 * Checks the events that reward streaks, quick levels, quick words and hints, and that begin again
 * after a prize or a pause. Some tests call OnWord, OnWrongWord and OnLevelCompleted on the
 * handler; others swipe on the board when the words left there matter. In both streak events the
 * first word only begins a streak and the goal counts those after it, so a goal of 3 takes four
 * words. The timed events are moved on with Pass, and levels are opened twice to see that time is
 * not given back.
 */
namespace Game.Tests;

/// <summary>Events whose prizes come again and again while they go on.</summary>
public sealed class StreakAndHintEventTests : EventWorld
{
    /// <summary>
    /// All five can be spelled from the letters of PLANET. The streak tests count on there being
    /// five: a change of their number changes the goals and what is left after a mistake.
    /// </summary>
    static readonly string[] words = ["PLANET", "PLANE", "PLATE", "PLAN", "LANE"];

    HotStreakEventHandler BeginHotLevel()
    {
        Open(Level("P|L|A|N|E|T", string.Join('|', words)), playerLevel: 12);
        CloseOffers();
        // With no streak on record the goal is the 3 that the tests count on.
        App.Player.Properties.LifetimeLargestStreak = 0;
        List(Run("HotStreak", """{"lvl_interval":2,"reward":{"coins":70}}"""));
        return Features.Get<HotStreakEventHandler>()!;
    }

    [Fact]
    public void A_hot_streak_pays_once_and_the_next_one_comes_after_some_levels()
    {
        var hot = BeginHotLevel();
        Assert.Equal("0/3", hot.ProgressText);
        // Three words are a beginning and two steps, and the extra word adds none, so the goal is
        // reached only with the fourth answer.
        foreach (var word in words[..3])
            hot.OnWord(word, isExtra: false, byHints: false);
        hot.OnWord("TAN", isExtra: true, byHints: false);
        Assert.False(hot.IsReady);
        hot.OnWord(words[3], isExtra: false, byHints: false);
        // A mistake after the goal must not take the prize back.
        hot.OnWrongWord("XYZ");
        var coins = Currency.Coins.Balance;
        Assert.True(hot.Collect());
        Assert.False(hot.Collect());
        Assert.Equal(coins + 70, Currency.Coins.Balance);

        // The interval of 2 keeps the event out of two levels; the third has it again. The
        // player's level goes up before the completion is reported, as the pause is measured in
        // levels.
        for (var wait = 2; wait > 0; wait--)
        {
            hot.OnBoardLoaded(new());
            Assert.False(hot.IsInPlay);
            App.Player.level++;
            hot.OnLevelCompleted(new());
        }
        hot.OnBoardLoaded(new());
        Assert.True(hot.IsInPlay);
    }

    [Fact]
    public void A_hot_streak_is_missed_when_too_few_words_are_left()
    {
        var hot = BeginHotLevel();
        Swipe("PLAN");
        Frame(60);
        Swipe("NAPE");
        Frame(60);
        Assert.True(hot.IsInPlay);      // four are left for a word and three more
        Swipe("LANE");
        Frame(60);
        // PLAN and LANE are found, so three words are left, but a new streak would need four. The
        // level is lost for the streak while the event itself goes on.
        Swipe("PNL");
        Frame(60);
        Assert.False(hot.IsInPlay);
        Assert.True(hot.IsOn);
    }

    /// <summary>
    /// Plays the levels from one number to the other, both included, with a full streak in each,
    /// and returns the handler as the last one left it. Both groups get the same terms, so the
    /// player's group does not matter. The run has the same id each time, so progress carries over
    /// between levels and calls.
    /// </summary>
    SuperStreakEventHandler PlaySuperLevels(int from, int to, string tiers)
    {
        var terms = $$"""{"lvl_int":1,"streak":3,"tiers":{{tiers}}}""";
        for (var level = from; level <= to; level++)
        {
            Open(Level("P|L|A|N|E|T", string.Join('|', words)), playerLevel: level);
            CloseOffers();
            List(Run("SuperStreak", $$"""{"A":{{terms}},"B":{{terms}}}"""));
            var streak = Features.Get<SuperStreakEventHandler>()!;
            Assert.Equal("0/3", streak.LevelText);
            foreach (var word in words[..4])
                streak.OnWord(word, isExtra: false, byHints: false);
            // Four words have made the streak of 3, which a later mistake must not undo.
            streak.OnWrongWord("XYZ");
            // The player is already a level further when the completion is reported, so the
            // finished level is passed along in playerLevel.
            App.Player.level++;
            streak.OnLevelCompleted(new() { playerLevel = level });
        }
        return Features.Get<SuperStreakEventHandler>()!;
    }

    [Fact]
    public void Super_streaks_win_one_tier_after_another_until_the_last()
    {
        const string tiers = """[{"lvl":2,"rwd":{"coins":30}},{"lvl":1,"rwd":{"coins":80}}]""";
        Assert.Equal("1/2", PlaySuperLevels(12, 12, tiers).ProgressText);
        var streak = PlaySuperLevels(13, 13, tiers);
        // Taken after both levels of the first tier: collecting it adds 30 and opens the second
        // with 0/1, and that one's 80 make the 110 below.
        var coins = Currency.Coins.Balance;
        Assert.True(streak.Collect());
        Assert.False(streak.Collect());
        Assert.Equal((coins + 30, "0/1"), (Currency.Coins.Balance, streak.ProgressText));
        streak.Win();
        Assert.True(streak.Collect());
        Assert.Equal(coins + 110, Currency.Coins.Balance);
        Assert.True(streak.IsCollected);
        Assert.False(streak.Collect());
    }

    [Fact]
    public void A_super_streak_begins_anew_after_a_mistake_while_words_are_left()
    {
        Open(Level("P|L|A|N|E|T", string.Join('|', words)), playerLevel: 12);
        CloseOffers();
        // A streak of nine does not fit into five words. One begins it and four can follow, so the
        // goal is cut to 4.
        List(Run("SuperStreak", """{"A":{"streak":9},"B":{"streak":9}}"""));
        var streak = Features.Get<SuperStreakEventHandler>()!;
        Assert.Equal("0/4", streak.LevelText);      // all five words
        // Nothing is found yet, so a full streak still fits. After PLAN only four words are left
        // where five are needed, and the same mistake ends it.
        streak.OnWrongWord("XYZ");
        Assert.True(streak.IsInPlay);
        Swipe("PLAN");
        Frame(60);
        streak.OnWrongWord("XYZ");
        Assert.False(streak.IsInPlay);
        // The level is completed without its streak and so must not count towards the tier.
        streak.OnLevelCompleted(new() { playerLevel = 12 });
        Assert.Equal("0/2", streak.ProgressText);
    }

    /// <summary>
    /// One bad tier is enough to drop the whole list: the second row has a good first tier but no
    /// coins in the other. An empty list, an unknown kind of prize and an entry that is no object
    /// end the same way, with 2 levels for 25 coins.
    /// </summary>
    [Theory]
    [InlineData("[]")]
    [InlineData("""[{"lvl":1,"rwd":{"coins":50}},{"lvl":2,"rwd":{"coins":0}}]""")]
    [InlineData("""[{"lvl":1,"rwd":{"gems":50}}]""")]
    [InlineData("""[7]""")]
    public void Tiers_without_a_prize_give_way_to_the_usual_ones(string tiers)
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 12);
        List(Run("SuperStreak", $$$"""{"A":{"tiers":{{{tiers}}}},"B":{"tiers":{{{tiers}}}}}"""));
        var streak = Features.Get<SuperStreakEventHandler>()!;
        Assert.Equal((2, 25), (streak.Goal, streak.Reward.Coins));
        // Holds as well when nothing was logged; what was logged must come from the check of the
        // settings.
        Assert.All(Errors, error => Assert.StartsWith("Super Streak Knobs", error.Text));
        Errors.Clear();
    }

    [Fact]
    public void A_struck_level_counts_only_in_time_and_others_come_between()
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 12);
        List(Run("LightningLevels", """{"req_lvl":2,"interval":{"min":1,"max":1},"sec_per_wd":10}"""));
        var levels = Features.Get<LightningLevelsEventHandler>()!;
        // Two words at 10 seconds each give 20 seconds, less what opening the level has used up.
        Assert.InRange(Play(13), 15, 20);
        levels.OnLevelCompleted(new());
        // The interval of 1 leaves this level unstruck, so it has no time limit and Play gives 0.
        Assert.Equal(0, Play(14));
        levels.OnLevelCompleted(new());
        Assert.InRange(Play(15), 15, 20);
        levels.Pass(10);
        // Ten of at most 20 seconds have passed, and opening the same level again must not refill
        // them.
        Assert.InRange(Play(15), 1, 10);        // left and entered again
        // This is more than what was left, so the completed level comes too late and the count
        // stays at 1.
        levels.Pass(25);
        levels.OnLevelCompleted(new());
        Assert.Equal("1/2", levels.ProgressText);

        double Play(int level)
        {
            Open(Level("C|A|T", "ACT|CAT"), playerLevel: level);
            return levels.LevelTimeLeft?.TotalSeconds ?? 0;
        }
    }

    [Fact]
    public void A_found_word_draws_lightning_to_another_that_counts_only_in_time()
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 11);
        List(Run("LightningWords", """{"r_n_lw":9,"a_c":1,"mpl":2,"dur":20}"""));
        // Opened only after the event is listed, so the level has lightning from its first word
        // on.
        Open(Level("P|L|A|N|E|T", string.Join('|', words)), playerLevel: 12);
        var lightning = Features.Get<LightningWordsHandler>()!;
        Find(words[0]);
        var late = Assert.Single(Struck());
        // Longer than the 20 seconds of the lightning: the strike goes out, but its word stays
        // marked as the late one.
        lightning.Pass(25);
        Assert.Null(lightning.LevelTimeLeft);
        Assert.Empty(Struck());
        // Neither the first word nor the late one, whichever row was struck, so the test does not
        // depend on chance.
        Find(words.First(word => word != words[0] && word != late));
        Assert.Empty(Struck());             // not before the late one is found
        Find(late);
        // The late word counts nothing but frees the way for the next strike.
        Assert.Equal("0/9", lightning.ProgressText);
        var next = Assert.Single(Struck());

        Open(Level("P|L|A|N|E|T", string.Join('|', words)), playerLevel: 12);       // left and entered again
        // The same row must be struck after the level is opened again, or leaving would choose
        // another word.
        Assert.Equal([next], Struck());
        Assert.InRange(lightning.LevelTimeLeft!.Value.TotalSeconds, 5, 21);
        Find(next);
        Assert.Equal("1/9", lightning.ProgressText);

        // A row counts as struck only when all its cells hold a Lightning object.
        static List<string> Struck() => Board.getLines.FindAll(row => row.cells.TrueForAll(cell => cell.Object.Find("Lightning") != null)).ConvertAll(row => row.answer);

        static void Find(string word)
        {
            Swipe(word);
            Frame(60);
        }
    }

    /// <summary>
    /// Only the paid hint with a chance of 99 gives the 75 coins. A free hint, or a chance below
    /// zero, leaves no reward, and Collect must then return false and pay nothing.
    /// </summary>
    [Theory]
    [InlineData(99, false, """{"coins":1}""", """{"coins":75}""", 75)]
    [InlineData(99, true, """{"coins":1}""", """{"coins":75}""", null)]
    [InlineData(-1, false, """{"coins":1}""", """{"coins":75}""", null)]
    public void A_paid_hint_may_drop_a_prize(int chance, bool isFree, string weights, string amounts, int? expected)
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 12);
        CloseOffers();
        var terms = $$"""{"reward_chance":{{chance}},"reward_probabilities":{{weights}},"reward_quantities":{{amounts}}}""";
        // Both groups get the same terms, so the result does not depend on the player's group.
        List(Run("HintMania", $$$"""{"android":{"a":{{{terms}}},"b":{{{terms}}}}}"""));
        var mania = Features.Get<HintManiaEventHandler>()!;
        var row = AnswerBoard.instance!.getLines[0];
        mania.OnHint(new(row, row.cells[0], isFree, IsPicked: false, GivenBy: null));
        Assert.Equal(expected, mania.Reward?.Coins);
        var coins = Currency.Coins.Balance;
        Assert.Equal(expected != null, mania.Collect());
        Assert.Equal(coins + (expected ?? 0), Currency.Coins.Balance);
        Assert.False(mania.IsReady);
    }
}
