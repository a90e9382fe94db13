/*
 * Plays words on one small board and follows the run of found answers, the golden apples it earns
 * and the praise shown for it. The first word of a run earns nothing and each later one earns one
 * more than the word before. A wrong word, a restart or an unexplained pause ends the run, but
 * what it earned stays.
 */
namespace Game.Tests;

/// <summary>Runs of words and what they earn.</summary>
public sealed class StreakTests : BoardWorld
{
    static readonly string[] answers = ["AGE", "GEAR", "READ", "DEAR", "GRADE"];

    void Open() => Open(Level("G|A|R|D|E|N", string.Join('|', answers), "DARE"));

    [Fact]
    public void Each_further_word_earns_one_more_until_a_wrong_one()
    {
        Open();
        Swipe("AGE");
        Swipe("GEAR");
        Swipe("DARE");
        Swipe("READ");
        // AGE earns 0, GEAR 1 and READ 2, which makes 3. DARE is an extra word: it neither
        // lengthens the run nor breaks it.
        Assert.Equal((3, 3, 3), (WordStreak.CurrentStreak, WordStreak.GoldenFromStreak, Currency.Golden.Count));
        Swipe("RAN");
        Assert.Equal(0, WordStreak.CurrentStreak);
        Swipe("DEAR");
        Assert.Equal((1, 3, 3), (WordStreak.CurrentStreak, WordStreak.LargestStreak, Currency.Golden.Count));
    }

    [Fact]
    public void No_word_earns_more_than_ten()
    {
        Open();
        // After a run of 12 the next word would earn more than ten, so this reaches the limit
        // without swiping a dozen words.
        WordStreak.Instance!.Continue(12);
        Swipe("AGE");
        Assert.Equal(10, Currency.Golden.Count);
    }

    [Fact]
    public void What_a_level_has_brought_stays_with_it()
    {
        Open();
        Swipe("AGE");
        Swipe("GEAR");
        Restart();
        Assert.Equal((0, 1, 1), (WordStreak.CurrentStreak, WordStreak.GoldenFromStreak, Currency.Golden.Count));
        foreach (var word in answers[2..])
            Swipe(word);
        // One apple was earned before the restart. The three remaining words form a new run and
        // earn 0, 1 and 2.
        Assert.Equal(1 + 1 + 2, Currency.Golden.Count);
        Assert.Contains(LevelResult.All, result => result == new LevelResult("golden-apple", "+4"));
    }

    [Theory]
    [InlineData(AppPauseIntent.None, 0)]
    [InlineData(AppPauseIntent.Ads, 2)]
    public void Leaving_the_game_for_no_reason_ends_a_run(AppPauseIntent reason, int streak)
    {
        Open();
        Swipe("AGE");
        Swipe("GEAR");
        TrackingComponent.CurrentIntent = reason;
        Engine.Loop.SetPaused(true);
        Engine.Loop.SetPaused(false);
        Frame(70);
        Assert.Equal(streak, WordStreak.CurrentStreak);
    }

    /// <summary>
    /// The words repeat in long runs: 7 and 10, three apart, get the same one.
    /// </summary>
    [Theory]
    [InlineData(2, "AWESOME")]
    [InlineData(6, "INCREDIBLE")]
    [InlineData(7, "AMAZING")]
    [InlineData(8, "SPECTACULAR")]
    [InlineData(10, "AMAZING")]
    public void Praise_goes_round_in_long_runs(int streak, string praise)
    {
        Open();
        Assert.Equal(praise, StreakPraise.PraiseFor(streak));
    }
}
