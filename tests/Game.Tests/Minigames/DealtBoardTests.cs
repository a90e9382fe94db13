/*
 * Deals boards for three small games from the words and shapes that ship with the game, and proves
 * that a player can finish them. Balloon boards are generated from seeded random draws and played
 * or examined through CadrelleBoard. Word Fill layouts are built from each combination and
 * directive, and ladders are searched for a path between their two ends.
 */
using QMB.Minigames;
using QMB.Minigames.Cadrelle;
using QMB.Minigames.WordFill;

namespace Game.Tests;

/// <summary>What the small games deal can always be solved.</summary>
public sealed class DealtBoardTests : GameWorld
{
    [Theory]
    [InlineData(3)]
    [InlineData(7)]
    [InlineData(12)]
    public void Balloons_can_be_cleared_by_taking_the_safe_word_each_time(int words)
    {
        // Each theme becomes one flat list of words, and themes too small to give the wanted
        // number are left out.
        var themes = MinigameWords.Themes.Select(theme => theme.Value.SelectMany(same => same.Value.Split('-')).ToList()).Where(theme => theme.Count >= words).ToList();
        var random = new Random(words);
        for (var i = 0; i < 60; i++)
        {
            var drawn = themes[random.Next(themes.Count)].OrderBy(_ => random.Next()).Take(words).ToList();
            var board = new CadrelleBoard(new CadrelleGridGenerator(random).Generate("", drawn));
            // Each round removes the word that the board itself proposes, so the loop ends with an
            // empty board or fails at a dead end, where Next is null.
            while (board.RemainingWords.Count > 0)
            {
                var next = board.Next;
                Assert.True(next != null, $"No way on with {string.Join(' ', board.RemainingWords)} of {string.Join(' ', board.Level.gridData.Select(letter => letter.PadRight(1)).Chunk(board.Level.columnLimit).Select(row => string.Concat(row)))}");
                board.Remove(next.word, board.Field.Find(next.slotSequence)!);
            }
            Assert.Empty(board.Field.Slots);
        }
    }

    /// <summary>Left to chance, one board in thirty has a dead end.</summary>
    [Fact]
    public void A_beginners_balloons_can_be_cleared_in_any_order()
    {
        var themes = MinigameWords.Themes.Select(theme => theme.Value.SelectMany(same => same.Value.Split('-')).ToList()).ToList();
        var random = new Random(1);
        // GetItems may draw a word twice, so nine are drawn and doubles dropped before the first
        // few are taken. Worst being null means that no order of taking words gets stuck.
        for (var i = 0; i < 400; i++)
            Assert.Null(new CadrelleBoard(new CadrelleGridGenerator(random).Generate("", random.GetItems(themes[i % themes.Count].ToArray(), 9).Distinct().Take(CadrelleGridGenerator.BeginnersWords).ToList())).Worst);
    }

    [Fact]
    public void Every_way_to_lay_words_covers_its_board()
    {
        var shapes = Json.Read<List<string>>(Resources.Text("minigames/WordFill/shape_def")!)!.Select(line => new WFLShapeDef(line)).ToDictionary(shape => shape.Id);
        // Made-up words keep the real word lists out of the test: for each length from 3 to 8
        // there are six, such as AAA, BBB up to FFF for 3.
        var category = new WFCategory("", Enumerable.Range(3, 6).ToDictionary(length => $"{length}", length => string.Join('-', Enumerable.Range('A', 6).Select(letter => new string((char)letter, length)))));
        foreach (var combination in Json.Read<Dictionary<string, List<string>>>(Resources.Text("minigames/WordFill/word_fill_configurations")!)!.SelectMany(size => size.Value).Select(line => new WFLComb(line)))
            foreach (var directive in combination.BuildDirectives)
            {
                var level = WordFillLevel.Create(combination, directive, category, shapes);
                Assert.Equal(level.Cells.ToHashSet(), level.Answers.SelectMany(answer => answer.Path).ToHashSet());
                // The sets compared above would hide a cell used by two answers; the sum of the
                // path lengths shows it.
                Assert.Equal(combination.Size, level.Answers.Sum(answer => answer.Path.Length));
                Assert.All(level.Answers, answer => Assert.All(answer.Path.Zip(answer.Path.Skip(1)), step => Assert.True(step.First.IsBeside(step.Second))));
            }
    }

    [Fact]
    public void Every_ladder_leads_up_by_words_that_count()
    {
        var known = MinigameWords.Known(3, 5);
        foreach (var ends in Json.Read<List<string[]>>(Resources.Text("minigames/WordLadder/word_ladder_levels")!)!)
        {
            var (reached, latest) = (new HashSet<string> { ends[0] }, new List<string> { ends[0] });
            // A search in widening rings: every letter of the latest words is replaced by A to Z,
            // which gives 78 candidates for a word of three letters. Add must come after the check
            // for known words, as it also marks the word as reached. A ring without new words ends
            // the loop, and the ladder has failed.
            while (latest.Count > 0 && !reached.Contains(ends[1]))
                latest = [.. latest.SelectMany(word => word.SelectMany((_, i) => Enumerable.Range('A', 26).Select(letter => $"{word[..i]}{(char)letter}{word[(i + 1)..]}"))).Where(word => known.Contains(word) && reached.Add(word))];
            Assert.True(reached.Contains(ends[1]), $"{ends[0]} never becomes {ends[1]}");
        }
    }
}
