/*
 * Plays the key event on a real board: the key lies on one letter of a row, moves on when another
 * word is found, and is won with its own row. Begin opens a fixed level, lists the event and
 * closes the offers. Key then reads the place back from the tile objects in the rows, so the tests
 * compare what the board holds and not the handler's own record. The chest tests skip the board's
 * key and call Win, OpenChest or the static Draw.
 */
using System.Collections;

namespace Game.Tests;

/// <summary>Keys on the board, and the chests that they open.</summary>
public sealed class KeyToRichesTests : EventWorld
{
    static KeyToRichesEventHandler Event => Features.Get<KeyToRichesEventHandler>()!;

    static void List(int run = 1) => List(Run("KeyToRiches", """{"lvls_pk":3}""", run: run));

    /// <summary>
    /// Null when no cell holds an EventTile: the cast to a nullable pair keeps the default from
    /// looking like a place. Two tiles would make SingleOrDefault throw, so reading Key also checks
    /// that there is at most one.
    /// </summary>
    static (string Row, int Letter)? Key => Board.getLines.SelectMany(row => row.cells.Select((cell, index) => (row, cell, index)))
        .Where(place => place.cell.Object.Find("EventTile") != null).Select(place => ((string, int)?)(place.row.answer, place.index)).SingleOrDefault();

    void Begin(int playerLevel = 20)
    {
        Open(Level("P|L|A|N|E|T", "TEN|NET|PLAN|LANE|PLANE"), playerLevel: playerLevel);
        List();
        Frame(10);
        CloseOffers();
    }

    [Fact]
    public void The_key_moves_on_with_other_words_and_is_there_after_a_restart()
    {
        Begin();
        Assert.Equal(("LANE", 1), Key);
        Swipe("TEN");
        Frame(5);
        Assert.Equal(("LANE", 2), Key);
        App.Player.SaveState();
        PlayingLevel.Save();
        Frame();
        Restart();
        List();
        CloseOffers();
        Assert.Equal(("LANE", 2), Key);
        // The row with the key is withheld from the free rows, also after the restart.
        Assert.DoesNotContain(Board.getLines.IndexOf(Row("LANE")), Board.getAvailableLineIndices);
        Swipe("LANE");
        Frame(5);
        Assert.Equal(1, Event.KeyCount);
        Assert.Null(Key);
        // The same run listed again must not lay out a second key once the first is won.
        List();
        Assert.Null(Key);
    }

    [Fact]
    public void A_key_never_covers_a_letter_and_is_lost_behind_the_last()
    {
        Begin();
        Board.DoFreeHint(Row("LANE"), Row("LANE").cells[2]);
        Board.DoFreeHint(Row("LANE"), Row("LANE").cells[1]);
        Frame(5);
        // The key began at letter 1. Hints have opened letters 2 and 1, so the next covered one is
        // 3, the last of LANE; finding NET then pushes the key off the row, and LANE wins nothing.
        Assert.Equal(("LANE", 3), Key);
        Swipe("NET");
        Frame(5);
        Swipe("LANE");
        Frame(5);
        Assert.Equal(0, Event.KeyCount);
        Assert.Null(Key);
    }

    [Fact]
    public void Each_chest_costs_a_key_and_bought_keys_outlive_the_event()
    {
        Begin();
        Event.Win();
        Currency.Keys.Pay(1, "test");
        var coins = Currency.Coins.Balance;
        for (var i = 0; i < 3; i++)
            Assert.True(Event.OpenChest(new(Currency.Coins, 50)));
        // Run 2 replaces the first after three chests. One key is still counted and opens a fourth
        // chest, the fifth is refused, and four chests at 50 coins make the 200.
        List(run: 2);
        Assert.Equal(1, Event.KeyCount);
        Assert.True(Event.OpenChest(new(Currency.Coins, 50)));
        Assert.False(Event.OpenChest(new(Currency.Coins, 50)));
        Assert.Equal(coins + 200, Currency.Coins.Balance);
    }

    [Fact]
    public void Letters_from_chests_find_their_places_when_the_chests_are_closed()
    {
        Begin(playerLevel: 120);
        // With t3 set to zero and three letters in both other tiers, it does not matter which
        // chests are drawn: three of them give nine letters.
        List(Run("KeyToRiches", """{"t_qty":{"t3":0},"t_rew":{"t1":{"a_t":{"c":[3]}},"t2":{"a_t":{"r":[3]}}}}""", run: 2));
        Event.Win();
        Event.Open();
        Frame(60);
        foreach (var chest in new[] { "Chest1", "Chest2", "Chest3" })
            Tap(chest);
        Assert.Equal(9, Alphabet2Manager.Instance!.Loose.Count);
        Frame(60);
        Picture("chests");
        Tap("Done");
        Frame(600);
        Assert.True(Popups.IsOpen<AlphabetCollectionBoxPopup>());
    }

    /// <summary>
    /// One chest of 1000 coins is there at level 150 or for a buyer, none at level 20 otherwise.
    /// The last two rows hold broken settings (70 chests of one tier, empty rewards, an unknown
    /// name, a negative amount) and must still give nine chests with something in them.
    /// </summary>
    [Theory]
    [InlineData("{}", 20, false, 0)]
    [InlineData("{}", 150, false, 1)]
    [InlineData("{}", 20, true, 1)]
    [InlineData("""{"t_qty":{"t1":70},"t_rew":{"t1":{"c":[10]},"t2":{}}}""", 20, false, 0)]
    [InlineData("""{"t_rew":{"t1":{},"t2":{"g":["?",-5]}}}""", 20, false, 0)]
    public void There_are_nine_chests_whatever_the_server_says(string economy, int level, bool isBought, int best)
    {
        // The fixed seed makes the draw the same in each run.
        var chests = ChestReward.Draw(new(Json.Read(economy) as IDictionary), level, isBought, new Random(5));
        Assert.Equal(9, chests.Count);
        Assert.Equal(best, chests.Count(chest => chest == new ChestReward(Currency.Coins, 1000)));
        Assert.All(chests, chest => Assert.True(chest.Amount > 0));
    }
}
