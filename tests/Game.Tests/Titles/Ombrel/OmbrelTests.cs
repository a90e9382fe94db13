/*
 * Proves that Ombrel's boards can be solved and that progress on them outlives a kill. The first
 * test works on the level data alone, clearing word after word without a screen. The others open a
 * level through the visit helpers, act by swipes, touches or direct calls to the controller, and
 * compare the controller's words, rows and removed tiles before and after.
 */
using Ombrel;

namespace Game.Tests;

public sealed class OmbrelTests() : VisitWorld(GameNames.Ombrel)
{
    static OmbrelGameController Controller => OmbrelGameController.Instance!;

    /// <summary>
    /// Without a number no level is chosen here, which the tests use after a kill to return to the
    /// board they left. The waits and CloseAll leave the board free for touches.
    /// </summary>
    static void Open(int? level = null)
    {
        PlayLevel(level);
        Play("until Board", "wait 1");
        WaitFor(() => Controller.IsPlaying);
        Play("wait 2");
        CloseAll();
    }

    [Fact]
    public void No_board_gets_stuck_in_whatever_order_its_words_are_found()
    {
        Assert.True(OmbrelLevels.Count >= 1500);
        for (var number = 1; number <= OmbrelLevels.Count; number++)
        {
            // The board's number is the seed, so a board that fails will fail again with the same
            // order of words and the same choice of ways.
            var (level, random) = (OmbrelLevels.Get(number)!, new Random(number));
            var words = level.Words.Keys.ToArray();
            random.Shuffle(words);
            foreach (var word in words)
            {
                // A word may lie on the board in several ways. Those that use a tile an earlier
                // word has removed are out, and at least one must be left whatever went before.
                var ways = level.Words[word].FindAll(way => !way.Any(tile => tile.removedRepeated));
                Assert.True(ways.Count > 0, $"{number} {level.Picture}: {word} of {string.Join(' ', words)}");
                level.Clear(word, ways[random.Next(ways.Count)]);
            }
            // With the last word gone no tile may remain, so each tile has to belong to some word.
            Assert.Equal(level.Tiles.Count, level.RemovedTiles);
        }
        Assert.Null(OmbrelLevels.Get(OmbrelLevels.Count + 1));
    }

    [Fact]
    public void A_word_can_be_swiped_or_tapped()
    {
        Open(2);
        var board = Engine.Scenes.Find<OmbrelUIGrid>()!;
        Play("swipe ROW");
        Assert.DoesNotContain("ROW", Controller.AvailableWords);
        Play("wait 1");
        foreach (var place in board.PathOf("WORD")!)
            Play($"touch {place.X:0},{place.Y:0}");
        // Touching the letters only selects them; the word stays available until Submit is tapped.
        Assert.Contains("WORD", Controller.AvailableWords);
        Play("tap Submit");
        Assert.Equal(3, App.Player.level);
    }

    [Fact]
    public void Words_and_given_letters_outlive_a_kill()
    {
        Open(60);
        var word = Controller.AvailableWords[^1];
        Play($"swipe {word}");
        var rows = Controller.Rows.Save().ToList();
        // More marks than the word has letters means that the saved rows also hold given letters,
        // so the comparison after the kill covers both.
        Assert.True(rows.Sum(row => row.Count(mark => mark == '1')) > word.Length);
        var cleared = Controller.CurrentLevel.RemovedTiles;
        KillAndStart();
        Open();
        Assert.Equal(rows, Controller.Rows.Save());
        Assert.Equal(cleared, Controller.CurrentLevel.RemovedTiles);
        Assert.DoesNotContain(word, Controller.AvailableWords);
    }

    [Fact]
    public void A_word_that_was_not_asked_for_brings_its_letter_once()
    {
        Open(16);
        Assert.Equal(WordVerdict.Extra, Controller.CheckAnswer("HOUSE", []));
        var rows = Controller.Rows.Save().ToList();
        KillAndStart();
        Open();
        // The same word is now Known instead of Extra, and the rows are as they were, so the
        // restart neither forgets the word nor gives a second letter.
        Assert.Equal(WordVerdict.Known, Controller.CheckAnswer("HOUSE", []));
        Assert.Equal(rows, Controller.Rows.Save());
    }

    [Fact]
    public void After_the_last_board_one_is_told_so()
    {
        Play("until Play");
        App.Meta.PlayerLevel = OmbrelLevels.Count + 1;
        PlayLevel();
        Play("until Answer1");
        Play("tap Answer1", "until Play");
    }
}
