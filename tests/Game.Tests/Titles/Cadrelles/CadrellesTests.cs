/*
 * Plays Cadrelles by script and checks what outlives a kill, what is paid, and that its grids can
 * be finished. Open brings a level to the point where it takes swipes; Play then runs lines such
 * as "swipe" or "tap", and the tests read the outcome from Manager, the player's level and the
 * coins. KillAndStart ends the game and begins it again, after which a test must call Open before
 * it goes on with the level.
 */
using Engine;
using Cadrelles;

namespace Game.Tests;

public sealed class CadrellesTests() : VisitWorld(GameNames.Cadrelles)
{
    /// <summary>
    /// Looked up at each use, so it follows the game after a restart.
    /// </summary>
    static CadrellesManager Manager => CadrellesManager.Instance!;

    /// <summary>Begins this level; the balloons hang and have come to rest.</summary>
    static void Open(int? level = null)
    {
        PlayLevel(level);
        Play("until Grid", "wait 1");
        WaitFor(() => Manager.gameState == GameState.Active);
        Play("wait 3");
        CloseAll();
    }

    [Fact]
    public void Found_words_and_hints_outlive_a_kill()
    {
        Open(30);
        var words = Manager.Level.CurrentLevelData.gridSolutionData.ConvertAll(planned => planned.word);
        Play($"swipe {words[0]}");
        Assert.DoesNotContain(words[0], Manager.Level.RemainingWords);
        Play("wait 1", "tap Hint");
        Assert.Single(Manager.Level.currentHintIndex);
        KillAndStart();
        // Without a number, so the level from before the kill goes on.
        Open();
        Assert.Equal([words[0]], Manager.Level.FinishedWords);
        Assert.Single(Manager.Level.currentHintIndex);
        Play($"swipe {words[1]}");
        Assert.Equal(2, Manager.Level.FinishedWords.Count);
    }

    /// <summary>Also in a lesson, which begins anew.</summary>
    [Fact]
    public void An_extra_word_fills_the_jar_once()
    {
        Open(1);
        Assert.Equal(WordVerdict.Extra, Swipe("SIN"));
        KillAndStart();
        Open();
        // Had the kill wiped out the word, it would be Extra again and the jar would stand at 2.
        Assert.Equal((WordVerdict.Known, 1), (Swipe("SIN"), Prefs.extraProgress));

        // Finds where the word can lie in the field and submits those slots directly, without a
        // script, since the verdict is what counts.
        static WordVerdict Swipe(string word) => Manager.Submit(Manager.Field.Find(Manager.Field.Open([word]).First().slotSequence)!);
    }

    [Fact]
    public void Five_swipes_in_five_seconds_lose_none()
    {
        Open(43);
        // The range throws if the level has fewer than five words.
        var (words, start) = (Manager.Level.CurrentLevelData.gridSolutionData.ConvertAll(planned => planned.word)[..5], Clock.Now);
        // No waits between the swipes, so each comes while the last word may still be moving.
        Play([.. words.Select(word => $"swipe {word}")]);
        Assert.InRange(Clock.Now - start, 0, 5);
        Assert.Equal(words, Manager.Level.FinishedWords);
    }

    [Fact]
    public void The_last_word_brings_the_next_level_and_a_chapter_pays()
    {
        Open(20);
        var coins = Currency.Coins.Balance;
        Play("solve");
        Assert.Equal(21, App.Player.level);
        Assert.Equal(coins + App.getGameEcon.ChapterClearedReward, Currency.Coins.Balance);
        // The kill follows at once: the new level and the reward must be stored by now, and the
        // reward mustn't be paid again at the start.
        KillAndStart();
        Play("until Play");
        Assert.Equal((21, coins + App.getGameEcon.ChapterClearedReward), (App.Player.level, Currency.Coins.Balance));
    }

    [Fact]
    public void Mixing_costs_what_it_says_and_lays_another_word_open()
    {
        Open(30);
        // All three are read before the mixing; Next names the word that lies open.
        var (coins, price, open) = (Currency.Coins.Balance, Manager.ShufflePrice, Manager.Field.Next(Manager.Level.RemainingWords)!.word);
        // At a price of zero the check of the balance below would prove nothing.
        Assert.True(price > 0);
        Manager.Shuffle();
        WaitFor(() => Manager.gameState == GameState.Active);
        Assert.Equal(coins - price, Currency.Coins.Balance);
        Assert.NotEqual(open, Manager.Field.Next(Manager.Level.RemainingWords)!.word);
    }

    [Fact]
    public void A_word_found_out_of_turn_leaves_the_others_to_be_found()
    {
        Open(3);
        // As a grid could lie: both words open at once.
        var manager = Manager;
        // Two rows of four: slots 0 to 3 spell LION and 4 to 7 spell BEAR, so neither word covers
        // the other.
        var grid = new CadrelleLevelData
        {
            columnLimit = 4, gridData = ["L", "I", "O", "N", "B", "E", "A", "R"], requiredWords = ["LION", "BEAR"],
            gridSolutionData = [new("LION", [0, 1, 2, 3]), new("BEAR", [4, 5, 6, 7])],
        };
        manager.Restart(grid);
        Play("wait 1", "swipe BEAR", "wait 1", "until Grid");
        WaitFor(() => manager.gameState == GameState.Active);
        Assert.Equal(["LION"], manager.Level.RemainingWords);
        Play("wait 1", "swipe LION");
        // The level was 3, so both words together have finished it.
        Assert.Equal(4, App.Player.level);
    }

    [Fact]
    public void Every_theme_gives_a_level_that_can_be_played_to_its_end()
    {
        // Levels 3, 14, 25 and so on up to 465, 43 in all.
        for (var level = 3; level < 470; level += 11)
        {
            var words = CadrellesDataManager.GetWords(level);
            Assert.InRange(words.requiredWords.Count, 5, 13);
            // No level is opened here: the grid is built directly and IsChain judges it. The
            // message names the level and theme that failed.
            Assert.True(BalloonGrids.IsChain(BalloonGrids.Create(words.requiredWords, CadrellesLevels.Backwards(level), new(level))), $"{level}: {words.category}");
        }
    }
}
