/*
 * Builds crosswords from fixed word lists with a few hundred seeds and reads the finished board
 * back as plain text. Rows come from the board's own text and columns are picked out of those
 * rows, so the checks rest on what a player would see as well as on the generator's list of placed
 * words. A second test gives words that can't cross.
 */
using System.Text.RegularExpressions;
using CrosswordCreator.Crossword;

namespace Game.Tests;

public sealed partial class CrosswordGeneratorTests
{
    [Theory]
    [InlineData("GARDEN|RANGE|ANGER|GEAR|READ|DEAR|AGED", 12)]
    [InlineData("WORKOUT|ROOT|TOUR|TOOK|WORK|RUT|TOW|WOO|ROT|ROW|TWO|TOO|OUR|OUT", 12)]
    [InlineData("GYM|MY", 4)]
    public void Every_run_of_letters_is_one_of_the_words(string answers, int largest)
    {
        var words = answers.Split('|').ToList();
        var complete = 0;
        for (var seed = 0; seed < 300; seed++)
        {
            var generator = new CrosswordGenerator(new(seed));
            generator.Generate(words, largest, largest);
            var board = generator.GetBoard();
            string[] rows = board.ToString().Split('\n');
            var columns = Enumerable.Range(0, board.Width).Select(x => string.Concat(rows.Select(row => row[x])));

            // Both sides are sorted and keep duplicates, so a missing word, one standing twice, or
            // two neighbours that form an unplanned run of letters all fail here. Single letters
            // are passed over, as Run needs at least two.
            Assert.Equal(board.WordTuples.Keys.Order(), rows.Concat(columns).SelectMany(line => Run().Matches(line)).Select(run => run.Value).Order());
            Assert.All(board.WordTuples.Values, at => Assert.Equal(at.word[^1], at.dir == 0 ? board[at.x + at.word.Length - 1, at.y] : board[at.x, at.y + at.word.Length - 1]));
            Assert.True(board.Height <= board.Width && board.Width <= largest);
            Assert.Equal(rows.Sum(row => row.Count(cell => cell == ' ')), board.CountFreeSpaces());
            Assert.Equal(generator.usedAllWords, board.WordTuples.Count == words.Count);
            complete += generator.usedAllWords ? 1 : 0;
        }
        // A board may leave words out, so at least 10 of the 300 seeds must place the whole list.
        Assert.InRange(complete, 10, 300);
    }

    [Fact]
    public void Words_that_share_no_letter_cant_stand_together()
    {
        var generator = new CrosswordGenerator(new(1));
        generator.Generate(["CAT", "DOG"], 12, 12);
        Assert.Equal((false, 1, 3, 1), (generator.usedAllWords, generator.droppedWords.Count, generator.GetBoard().Width, generator.GetBoard().Height));
    }

    [GeneratedRegex("[A-Z]{2,}")]
    private static partial Regex Run();
}
