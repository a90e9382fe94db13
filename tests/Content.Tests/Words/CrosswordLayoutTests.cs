using Content.Words;

namespace Content.Tests.Words;

public class CrosswordLayoutTests
{
    [Theory]
    [InlineData("BE BED")]
    [InlineData("IT IS SIT ITS")]
    [InlineData("HOT ART HAT RAT ROT TAR THAT OATH TART TROT THROAT")]
    public void Every_run_of_letters_is_one_of_the_words(string text)
    {
        var words = text.Split(' ');
        for (var seed = 0; seed < 20; seed++)
        {
            var layout = CrosswordLayout.Find(words, new Random(seed));
            Assert.NotNull(layout);
            Assert.InRange(Math.Max(layout.Rows, layout.Columns), 1, CrosswordLayout.MaxSize);
            Assert.Equal(words.Order(), Runs(words, layout).Order());
        }
    }

    [Fact]
    public void Words_without_a_shared_letter_dont_fit() => Assert.Null(CrosswordLayout.Find(["SKY", "MOON"], new Random(1)));

    static IEnumerable<string> Runs(string[] words, CrosswordLayout layout)
    {
        var rows = Enumerable.Range(0, layout.Rows).Select(_ => Enumerable.Repeat(' ', layout.Columns).ToArray()).ToArray();
        foreach (var (word, at) in words.Zip(layout.Placements))
            for (var letter = 0; letter < word.Length; letter++)
                rows[at.Row + (at.IsDown ? letter : 0)][at.Column + (at.IsDown ? 0 : letter)] = word[letter];
        var columns = Enumerable.Range(0, layout.Columns).Select(column => rows.Select(row => row[column]).ToArray());
        return rows.Concat(columns).SelectMany(line => new string(line).Split(' ')).Where(run => run.Length > 1);
    }
}
