/*
 * Completes pictures through Win and checks their payment, their place in the album and the board
 * rows that the event takes. Coins are paid as soon as a picture is whole, while IsReady lasts
 * until the picture is settled. A bonus game as the prize is used up only by its spin, so leaving
 * it early loses nothing.
 */
namespace Game.Tests;

/// <summary>Pictures made whole piece by piece.</summary>
public sealed class PuzzleCollectionTests : EventWorld
{
    static PuzzleCollectionHandler Event => Features.Get<PuzzleCollectionHandler>()!;

    /// <summary>
    /// The name ../x stands for no picture and must be passed over: with camp completed, only reef
    /// and winter are left to play.
    /// </summary>
    static void List(string reward, string completed = "") =>
        List(Run("PuzzleCollection", $$"""{"reward_v2":{{reward}},"puzzles":["reef","camp","winter","../x"]}""", $$$"""{"puzzles":{"completed":[{{{completed}}}]}}"""));

    [Fact]
    public void A_whole_picture_is_paid_once_and_makes_room_for_another()
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 20);
        List("""{"coins":60}""", "\"camp\"");
        var coins = Currency.Coins.Balance;
        var seen = new HashSet<string>();
        for (var i = 0; i < 2; i++)
        {
            seen.Add(Event.Current.Name);
            Event.Win();
            Assert.Equal("0/16", Event.ProgressText);
            Assert.True(Event.IsReady);
        }
        Assert.Equal(["reef", "winter"], seen.Order());
        Assert.Equal(coins + 120, Currency.Coins.Balance);
        Assert.Equal(["reef", "winter"], PuzzleCollectionHandler.Album.Order());
        List("""{"coins":60}""");
        // Both pictures paid their 60 coins when they were won. Settling them clears IsReady and
        // must not pay again, so the total stays at 120.
        Event.Settle(PuzzlePicture.Named("reef")!);
        Event.Settle(PuzzlePicture.Named("winter")!);
        Assert.False(Event.IsReady);
        Assert.Equal(coins + 120, Currency.Coins.Balance);
    }

    [Fact]
    public void A_bonus_game_waits_until_it_is_played()
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 20);
        List("""{"bonus_wheel":1}""");
        CloseOffers();
        Event.Win();
        Event.Open();
        Frame(60);
        // Going back leaves the wheel unspun, so the prize must still be waiting.
        PressBack();
        Assert.True(Event.IsReady);
        Event.Open();
        Frame(60);
        Tap("Collect");
        Frame(60);
        // No frame runs between this tap and the check: the prize is used up at the spin itself,
        // not at the end of its animation.
        Tap("Spin");
        Assert.False(Event.IsReady);
    }

    [Fact]
    public void Tiles_of_two_events_keep_apart()
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 20);
        List("{}");
        List(Run("KeyToRiches"));
        Frame(5);
        // Sorted, because either event may take either row. The level has just these two, so none
        // is left free.
        Assert.Equal([0, 1], new[] { Event.OwnRow, Features.Get<KeyToRichesEventHandler>()!.OwnRow }.Order());
        Assert.Empty(Board.getAvailableLineIndices);
    }
}
