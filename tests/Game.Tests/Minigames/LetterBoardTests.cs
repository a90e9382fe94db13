/*
 * Drives a LetterBoard dealt with BANANA and ten tiles, placing letters by clicking tiles and
 * taking them back by tapping a slot. The board reports a finished word through its Filled
 * callback, which the tests keep in a field.
 */
using QMB.Minigames;

namespace Game.Tests;

/// <summary>The letters of Word Quiz, Word Chain and others.</summary>
public sealed class LetterBoardTests : BoardWorld
{
    readonly LetterBoard board = new();
    string? filled;

    public LetterBoardTests()
    {
        board.AnswerArea.Size = board.Tray.Size = new(1000, 400);
        Engine.Scenes.Active!.Add(new SceneObject("board") { board, board.AnswerArea.At(0, 400), board.Tray.At(0, -400) });
        board.Filled = word => filled = word;
        board.Deal("BANANA", count: 10);
        Frame(30);
    }

    void Place(string letters)
    {
        foreach (var letter in letters)
        {
            Elements.Named("Tile").First(tile => Elements.TextOf(tile) == $"{letter}").Get<PushButton>()!.Click();
            // Twenty frames pass before the next tile is looked up, so that the board can settle.
            Frame(20);
        }
    }

    [Fact]
    public void Letters_fill_the_places_and_go_back_with_all_that_follow()
    {
        Place("BAN");
        // Slots count from one: tapping the second sends back A and N, and B stays.
        Tap("Slot2");
        Frame(20);
        Assert.Equal(("B", "ANANA"), (board.CurrentAnswer, board.Missing));
        Place("ANANA");
        Assert.Equal("BANANA", filled);
    }

    [Fact]
    public void Hints_stay_and_can_finish_the_word()
    {
        // Starts from wrong letters, which must not count: the first hint already leaves five
        // missing.
        Place("NAB");
        for (var hints = 1; hints <= 6; hints++)
        {
            Assert.True(board.ShowHint());
            Frame(20);
            Assert.Equal(6 - hints, board.Missing.Length);
        }
        Assert.Equal("BANANA", filled);
        Assert.False(board.ShowHint());
    }
}
