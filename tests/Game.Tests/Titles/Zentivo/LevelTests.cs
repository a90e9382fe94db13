/*
 * Plays one small crossword in Zentivo and counts the acorns it brings, along with the two kinds
 * of chest that can appear. Begin prepares player and level, Find enters words, and Frame lets the
 * game go on until the rewards have arrived. Managers are fetched again through Instance after a
 * Restart, because the old objects belong to the game that ended.
 */
using Engine;
using Game;
using Game.Tests;

namespace Zentivo.Tests;

/// <summary>Letters bring acorns, each once; chests hold the level's end back until they are closed.</summary>
public sealed class LevelTests : BoardWorld
{
    static ZentivoPlayer Player => ZentivoPlayer.Instance;

    /// <summary>
    /// The forest is saved before the level opens, since it decides which features are active. The
    /// acorns are set to 0 last, so that the tests count from nothing.
    /// </summary>
    void Begin(int forest = 1)
    {
        OpenLobby(GameNames.Zentivo);
        Player.currentForestID = Player.currentChestID = forest;
        Player.tutorialCompleted = -1;
        Player.SaveState();
        Open(Level("C|A|R|T|S", "CAR|CART|CARTS", "CAT|RAT"), GameNames.Zentivo);
        Player.acorns = 0;
    }

    static void Find(params ReadOnlySpan<string> words)
    {
        foreach (var word in words)
            Board.CheckAnswer(word);
    }

    [Fact]
    public void Each_letter_brings_one_acorn_whoever_shows_it()
    {
        Begin();
        Find("CAR", "CAT");
        Board.DoFreeHint(Row("CARTS"), Row("CARTS").cells[0]);
        Frame(60);
        Restart();
        Find("CART", "CARTS");
        Frame(240);
        // CAR, CART and CARTS have 3 + 4 + 5 = 12 letters. The one shown by the hint counts once,
        // the restart pays nothing twice, and the extra word CAT adds none.
        Assert.Equal(12, Player.acorns);
    }

    [Fact]
    public void A_run_without_a_mistake_multiplies_them_from_the_second_forest_on()
    {
        Begin(forest: 2);
        Find("CAR", "SATR", "CART", "CAT", "CARTS");
        Frame(240);
        // SATR is wrong and ends the run that CAR began. CART and CARTS make a new run of 2, which
        // CAT neither lengthens nor breaks, and 12 letters x 2 = 24.
        Assert.Equal((24, 2), (Player.acorns, ZentivoManagerGameplay.Instance!.lastCompletedWordStreak));
    }

    [Fact]
    public void A_full_chest_pays_at_once_and_the_level_waits_until_it_is_closed()
    {
        Begin(forest: 2);
        var chest = ZentivoWordChestManager.Instance!;
        // Three words short of full, so the three found next fill it exactly and the count starts
        // again at 0.
        chest.CurrentWordsCompleted = chest.CurrentWordsRequired - 3;
        Find("CAR", "CART", "CARTS");
        // Read before any frame has run, which shows that the chest pays at once and not when it
        // is closed.
        var (type, extra) = (chest.CurrentWordsCompleted, Player.starsLevelBalance);
        Assert.Equal(0, type);
        Frame(600);
        Assert.False(LevelFlow.IsOver);
        // Closes whatever is open, up to 40 times; a level that never ends then fails below
        // instead of hanging.
        for (var tap = 0; tap < 40 && !LevelFlow.IsOver; tap++)
        {
            if (Popups.Find<ZentivoMysteryChestDisplay>() is { } display)
                display.OnBackKey();
            FeatureScreens.Current?.Leave();
            Frame(120);
        }
        Assert.True(LevelFlow.IsOver);
        // A run of three words triples the 12 letters and the chest's extra alike.
        Assert.Equal((12 + extra) * 3, Player.acorns);
    }

    [Fact]
    public void A_mystery_chest_rides_on_a_word_and_is_there_after_a_restart()
    {
        Begin(forest: 4);
        var row = Board.getLines[ZentivoMysteryChestManager.Instance!.OwnRow!.Value].answer;
        Restart();
        Assert.Equal(row, Board.getLines[ZentivoMysteryChestManager.Instance!.OwnRow!.Value].answer);
        Find(row);
        // The chest leaves its row as soon as the word is found; its display follows within 120
        // frames. A restart at that point must not put it back on a row.
        Assert.Null(ZentivoMysteryChestManager.Instance.OwnRow);
        Frame(120);
        Assert.True(Popups.IsOpen<ZentivoMysteryChestDisplay>());
        Restart();
        Assert.Null(ZentivoMysteryChestManager.Instance!.OwnRow);
    }
}
