using Engine;

namespace Game.Tests;

public sealed class CrosswordTests : BoardWorld
{
    const string Coords = "0,0,0|0,2,1|2,0,0";

    static GameLevel Crossing(string coords = Coords) => Level("C|A|T|E|N", "CAT|TEN|*ANN", coords: coords, gridSize: "3|3");

    [Fact]
    public void A_word_shows_its_letters_in_those_that_cross_it()
    {
        var level = Crossing();
        Open(level, GameNames.Caskel);
        Assert.Same(Row("CAT").cells[2], Row("TEN").cells[0]);
        Assert.Equal(9, Board.Object.Children.Count);
        Board.CheckAnswer("CAT");
        Assert.Equal(["CAT|TEN|*ANN", "111", "100", "000"], level.levelProgress);
    }

    [Fact]
    public void A_word_that_others_have_filled_counts_as_found()
    {
        Open(Level("C|A|T|E|N", "CAT|ACE|TEN|AT", coords: "0,0,0|0,1,1|0,2,1|0,1,0", gridSize: "3|3"), GameNames.Caskel);
        Board.CheckAnswer("CAT");
        Assert.Equal(["CAT", "AT"], Board.GetCompletedWords());
    }

    [Fact]
    public void An_answer_without_a_place_is_left_out_and_the_level_can_still_be_solved()
    {
        Open(Crossing("0,0,0|x,2,1|0,2,1"), GameNames.Caskel);
        Assert.Equal(["CAT", "TEN"], Board.getLines.Select(line => line.answer));
        Assert.Equal(2, Errors.Count);
        Errors.Clear();
        Board.CheckAnswer("CAT");
        Board.CheckAnswer("TEN");
        Frame(120);
        Assert.True(LevelFlow.IsOver);
    }
}
