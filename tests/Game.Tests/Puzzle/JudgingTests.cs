using System.Diagnostics;

namespace Game.Tests;

/// <summary>What the board makes of submitted words, and whom it tells, in which order.</summary>
public sealed class JudgingTests : BoardWorld
{
    readonly List<string> log = [];

    void Open()
    {
        Open(Level("G|A|R|D|E|N", "GEAR|READ|*DEAR", "AGE|DARE"));
        Board.addOnExtraWordFoundAction(word => log.Add($"extra {word}"));
        Board.addOnValidWordSubmittedAction((word, isExtra) => log.Add($"valid {word} {isExtra}"));
        Board.addOnInvalidWordSubmittedAction(() => log.Add("invalid"));
        Board.addOnWordFoundAction(word => log.Add($"found {word} {Row(word).isShown}"));
        Board.onWordFound += () => log.Add("placed");
    }

    [Theory]
    [InlineData("GEAR", "valid GEAR False, found GEAR True, placed")]
    [InlineData("GEAR GEAR", "valid GEAR False, found GEAR True, placed")]
    [InlineData("DARE", "extra DARE, valid DARE True")]
    [InlineData("DARE DARE", "extra DARE, valid DARE True")]
    [InlineData("GARD", "invalid")]
    [InlineData("GA", "")]
    public void Each_kind_of_word_is_told_to_those_who_wait_for_it(string words, string told)
    {
        Open();
        foreach (var word in words.Split(' '))
            Board.CheckAnswer(word);
        Assert.Equal(told, string.Join(", ", log));
    }

    [Fact]
    public void A_chain_of_answers_breaks_with_a_wrong_word_but_not_with_a_known_one()
    {
        Open();
        foreach (var (word, chain) in new[] { ("GEAR", 1), ("READ", 2), ("GEAR", 2), ("GARD", 0), ("DEAR", 1) })
        {
            Board.CheckAnswer(word);
            Assert.Equal(chain, Board.correctChainCount);
        }
    }

    [Fact]
    public void A_starred_answer_pays_once()
    {
        Open();
        var coins = Currency.Coins.Balance;
        Board.CheckAnswer("DEAR");
        Board.CheckAnswer("DEAR");
        Assert.Equal(coins + App.getGameEcon.wordCoinBonus, Currency.Coins.Balance);
    }

    [Fact]
    public void A_listener_is_called_once_however_often_it_registers_and_a_failing_one_stops_nobody()
    {
        Open();
        Board.addOnWordFoundAction(Note);
        Board.addOnWordFoundAction(Fail);
        Board.addOnWordFoundAction(Note);
        Board.CheckAnswer("READ");
        Assert.Equal(["valid READ False", "found READ True", "note READ", "placed"], log);
        Assert.Single(Errors);
        Errors.Clear();

        void Note(string word) => log.Add("note " + word);
        static void Fail(string word) => throw new InvalidOperationException(word);
    }

    [Fact]
    public void A_word_is_judged_within_a_twentieth_of_a_millisecond()
    {
        const double limit = 0.05;
        const int rounds = 8;
        // The best round counts: in others the machine may have been busy with something else.
        var best = double.MaxValue;
        for (var round = 0; round < rounds && best > limit; round++)
            best = Math.Min(best, TimeToJudge("OUT|OUR|TOO|TWO|ROW|ROT|WOO|TOW|RUT|WORK|TOOK|TOUR|ROOT|WORKOUT"));
        Assert.InRange(best, 0, limit);
    }

    /// <summary>The median of a level's words, in milliseconds.</summary>
    double TimeToJudge(string answers)
    {
        Open(Level("W|O|R|K|O|U|T", answers));
        var times = answers.Split('|').SkipLast(1).Select(word =>
        {
            var start = Stopwatch.GetTimestamp();
            Board.CheckAnswer(word);
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }).Order().ToArray();
        return times[times.Length / 2];
    }
}
