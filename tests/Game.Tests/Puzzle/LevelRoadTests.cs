using Engine;

namespace Game.Tests;

/// <summary>A level from its load to its end, and back from an interruption.</summary>
public sealed class LevelRoadTests : BoardWorld
{
    static GameLevel Fresh => Level("G|A|R|D|E|N", "READ|*AGE|GEAR|READ", "RED|RED|NAG");

    [Fact]
    public void Rows_stand_by_length_then_alphabet_without_twins_or_stars()
    {
        Open(Fresh);
        Assert.Equal(["AGE", "GEAR", "READ"], Board.getLines.Select(line => line.answer));
        Assert.Equal([true, false, false], Board.getLines.Select(line => line.isStarred));
        Assert.Equal(["RED", "NAG"], Board.validWords);
    }

    [Fact]
    public void An_interrupted_level_comes_back_as_it_was()
    {
        var level = Fresh;
        Open(level);
        Board.CheckAnswer("AGE");
        Row("READ").ShowHintGetCell(null);
        Board.CheckGameComplete();
        Assert.Equal(["READ|*AGE|GEAR|READ", "111", "0000", "1000"], level.levelProgress);

        Frame();
        Restart();
        Assert.Equal(["AGE"], Board.GetCompletedWords());
        Assert.Equal([true, false, false, false], Row("READ").cells.Select(cell => cell.isShown && cell.letterGroup.IsActive));
    }

    [Fact]
    public void Progress_of_other_rows_is_dropped()
    {
        var level = Fresh;
        level.levelProgress = ["READ|*AGE|GEAR", "111", "1111"];
        Open(level);
        Assert.Empty(Board.GetCompletedWords());
    }

    [Fact]
    public void Progress_kept_by_an_older_version_is_taken_over_once()
    {
        var level = Fresh;
        Open(Fresh);
        SecretArrays.SetStringArray(AnswerBoard.level_progress_pref_key, ["READ|AGE|GEAR|READ", "111", "0000", "0000"]);
        Open(level);
        Assert.Equal(["AGE"], Board.GetCompletedWords());
        Assert.Empty(SecretArrays.GetStringArray(AnswerBoard.level_progress_pref_key));
    }

    [Fact]
    public void The_last_answer_ends_the_level_once_after_a_pause_that_features_can_stretch()
    {
        Open(Fresh);
        var ends = 0;
        Board.addOnLevelCompleteAction(_ => ends++);
        Board.pauseLevelCompleteFlow = true;
        foreach (var word in "AGE GEAR READ READ".Split(' '))
            Board.CheckAnswer(word);
        Frame(200);
        Assert.Equal(0, ends);
        Board.pauseLevelCompleteFlow = false;
        Frame(85);
        Assert.Equal(0, ends);
        Frame(100);
        Assert.Equal(1, ends);
        Assert.True(LevelFlow.IsOver);
    }

    [Fact]
    public void A_level_that_was_solved_when_the_app_was_closed_ends_on_its_return()
    {
        var level = Fresh;
        level.levelProgress = [level.answers, "111", "1111", "1111"];
        Open(level);
        Frame(30);
        Assert.True(LevelFlow.IsOver);
    }

    [Fact]
    public void Load_listeners_hear_of_one_load_in_their_order_when_the_board_stands()
    {
        Open(Fresh);
        var log = new List<string>();
        Board.addOnLevelLoadedAction(_ => log.Add($"loaded {Board.getLines.Count}"));
        Board.addOnLevelLoadCompleteAction(() => log.Add("first"));
        Board.addOnLevelLoadCompleteAction(() => log.Add("second"));
        Board.Load(Fresh, () => log.Add("own"));
        Assert.Empty(log);
        Frame(3);
        Board.Load(Fresh);
        Frame(3);
        Assert.Equal(["loaded 3", "first", "second", "own", "loaded 3"], log);
    }
}
