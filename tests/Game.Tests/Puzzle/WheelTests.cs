/*
 * Drives the letter wheel with a simulated pointer and checks which letters are picked up, in what
 * order they lie and when a word is submitted. Open sets up a four-letter level; tests then press,
 * move and release the pointer and let frames run in between, since the wheel takes in the pointer
 * frame by frame. Results are read from the preview text, the picked indexes or the words found on
 * the board.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class WheelTests : BoardWorld
{
    static string Word => TextPreview.instance!.GetText();

    /// <summary>
    /// PathOf gives null while the wheel is at rest or being mixed, so this works only when letters
    /// can be swiped.
    /// </summary>
    static Vector2 At(string letter) => LetterWheel.instance!.PathOf(letter)![0];
    static Vector2 Middle => LetterWheel.instance!.centerPoint.ScreenPosition;
    static string Order => string.Concat(Enumerable.Range(0, LetterWheel.instance!.numberOfLetters).Select(LetterWheel.instance.GetLetter));

    /// <summary>
    /// Level 20 lies beyond the early levels, whose letters are arranged to suit the longest
    /// answer.
    /// </summary>
    void Open(int playerLevel = 20) => Open(Level("C|A|T|S", "CAT|CATS"), playerLevel: playerLevel);

    /// <summary>
    /// Moving back onto the letter before the last drops the last one, so C A T A leaves CA, and
    /// going on to C leaves C. Any other letter already in the word is ignored: C after CAT changes
    /// nothing.
    /// </summary>
    [Theory]
    [InlineData("C A T A", "CA")]
    [InlineData("C A T A C", "C")]
    [InlineData("C A T C", "CAT")]
    [InlineData("C A T S C", "CATS")]
    public void Going_back_takes_letters_away_and_none_is_used_twice(string way, string word)
    {
        Open();
        var letters = way.Split(' ');
        Pointer.Press(Screen.ToWindow(At(letters[0])));
        Frame();
        foreach (var letter in letters.Skip(1))
        {
            // Going through the middle leaves each letter before the next is entered, and the way
            // touches no third one.
            Move(Middle);
            Move(At(letter));
        }
        Assert.Equal(word, Word);
    }

    [Fact]
    public void A_flick_past_a_letter_takes_it_along()
    {
        Open();
        var places = WheelSwipe.instance!.letterPositions;
        Pointer.Press(Screen.ToWindow(places[0]));
        Frame();
        // One frame carries the pointer 30 percent past the third letter, so no frame ends on it.
        // It can be found only by looking at the way between the two points.
        Pointer.Move(Screen.ToWindow(places[0] + 1.3f * (places[2] - places[0])));
        Frame();
        Assert.Equal([0, 2], WheelSwipe.instance.currentIndexes);
    }

    /// <summary>From the first letter to the third, on a way that comes as near to the second as this share of the ring's radius.</summary>
    [Theory]
    [InlineData(6, 0.5f, false)]
    [InlineData(7, 0.38f, false)]
    [InlineData(8, 0.29f, false)]
    [InlineData(8, 0.33f, false)]
    [InlineData(6, 0.15f, true)]
    [InlineData(7, 0.15f, true)]
    [InlineData(8, 0.15f, true)]
    public void A_quick_finger_takes_the_letters_at_which_it_turns_and_not_those_beside_its_way(int letters, float distance, bool isTaken)
    {
        Open(Level(string.Join('|', "ABCDEFGH"[..letters].AsEnumerable()), "ABC"));
        var places = WheelSwipe.instance!.letterPositions;
        Pointer.Press(Screen.ToWindow(places[0]));
        Frame();
        // The first point lies inward from the second letter by the given share of the radius. On
        // an evenly spaced ring the straight way from the first letter to the third passes the
        // second at 1 - cos(360/n): 0.5 for six letters, 0.38 for seven and 0.29 for eight. Those
        // must not pick it up, while a turn at 0.15 must.
        foreach (var point in new[] { places[1] + distance * (Middle - places[1]), places[2] })
        {
            Pointer.Move(Screen.ToWindow(point));
            Frame();
        }
        Assert.Equal(isTaken ? [0, 1, 2] : [0, 2], WheelSwipe.instance.currentIndexes);
    }

    [Fact]
    public void A_letter_is_lit_in_the_frame_after_the_touch()
    {
        Open();
        Pointer.Press(Screen.ToWindow(At("C")));
        Frame();
        Assert.Equal(1, LetterWheel.instance!.TileAt(WheelSwipe.instance!.currentIndexes[0]).highlight.Alpha);
    }

    [Fact]
    public void A_release_submits_the_word_once_and_a_touch_beside_the_letters_nothing()
    {
        Open();
        var judged = 0;
        // ACT is no answer here, so this counts how often a word is handed in.
        Board.addOnInvalidWordSubmittedAction(() => judged++);
        Swipe("ACT");
        Assert.Equal(1, judged);
        Frame(60);

        // This touch starts and ends without meeting a letter. It must hand in nothing and leave
        // nothing behind for the next touch, which begins with C alone.
        Pointer.Press(Screen.ToWindow(Middle));
        Frame();
        Move(Middle + new Vector2(0, 40));
        Pointer.Release(Screen.ToWindow(Pointer.Position));
        Frame();
        Pointer.Press(Screen.ToWindow(At("C")));
        Frame();
        Assert.Equal("C", Word);
        Assert.Equal(1, judged);
    }

    /// <summary>
    /// The word is read by falling index, going from 0 round to the end. In ACST, C is at 1, A at 0
    /// and T at 3, which gives CAT. Of two answers of equal length the first decides.
    /// </summary>
    [Theory]
    [InlineData("C|A|T", "CAT", "ACT")]
    [InlineData("T|O|O", "TOO", "OTO")]
    [InlineData("C|A|T|S", "CAT|ACT", "ACST")]
    public void On_early_levels_the_longest_answer_reads_clockwise(string letters, string answers, string order)
    {
        Open(Level(letters, answers), playerLevel: 5);
        Assert.Equal(order, Order);
    }

    [Fact]
    public void Later_levels_keep_their_order_until_it_is_mixed()
    {
        Open();
        var order = Order;
        Open();
        Assert.Equal(order, Order);

        LetterWheel.instance!.Shuffle();
        var mixed = Order;
        // The first mix is still under way, so a second one is ignored, and until it ends no word
        // can be traced.
        LetterWheel.instance.Shuffle();
        Assert.Equal(mixed, Order);
        Assert.NotEqual(order, mixed);
        Assert.Null(LetterWheel.instance.PathOf("CAT"));
        Frame(60);
        Swipe("CATS");
        Assert.Equal(["CATS"], Board.GetCompletedWords());
    }

    [Fact]
    public void Mixed_letters_read_differently_even_with_equal_ones_among_them()
    {
        string[] letters = ["T", "O", "O"];
        // Swapping the two Os gives another order of indexes that still reads TOO, so the letters
        // are compared, not the indexes. The order is drawn at random, hence the 50 tries.
        for (var i = 0; i < 50; i++)
            Assert.NotEqual("TOO", string.Concat(WheelOrder.Other([0, 1, 2], letters, []).Select(index => letters[index])));
        // Two equal letters have no other reading, and the call must still come back with both of
        // them.
        Assert.Equal(2, WheelOrder.Other([0, 1], ["O", "O"], []).Count);
    }

    [Fact]
    public void A_word_can_be_swiped_while_the_letters_still_come_in()
    {
        Open();
        Scenes.Load("Game");
        // Eight frames are too few for the letters to have settled after loading.
        Frame(8);
        Swipe("CAT");
        Assert.Equal(["CAT"], Board.GetCompletedWords());
    }

    [Fact]
    public void Three_taps_in_a_row_tell_how_to_swipe()
    {
        Open();
        var message = Scenes.Find<GameplayMessage>()!;
        // Only single letters count as taps, and CA in the middle starts the count again, so the
        // hint comes with the third C after it and not with the third overall.
        foreach (var (word, isTold) in new[] { ("C", false), ("C", false), ("CA", false), ("C", false), ("C", false), ("C", true) })
        {
            Swipe(word);
            Assert.Equal(isTold, message is { isMessageShowing: true, message_text.Text: "Swipe the Letters" });
            Frame(60);
        }
    }

    [Fact]
    public void The_wheel_rests_once_the_level_is_over()
    {
        Open();
        Drag("CA");
        // The level ends while the finger is still down on CA, so the letters picked so far must
        // be dropped and the later release must bring nothing back.
        GameController.instance!.OnComplete();
        Pointer.Release(Screen.ToWindow(Pointer.Position));
        Frame(40);
        Assert.Empty(WheelSwipe.instance!.currentIndexes);
        Assert.Null(LetterWheel.instance!.PathOf("CAT"));
    }

    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(1080, 2340)]
    public void A_word_under_way_when_the_window_changes_slips_away_and_the_next_is_found(int width, int height)
    {
        Open();
        // CAT is an answer and would count if the release handed it in. The change of size drops
        // it, so the board is still empty afterwards.
        Drag("CAT");
        Screen.Resize(width, height);
        Frame(2);
        Assert.Empty(WheelSwipe.instance!.currentIndexes);
        Pointer.Move(Screen.ToWindow(Middle));
        Pointer.Release(Screen.ToWindow(Middle));
        Frame(30);
        Assert.Empty(Board.GetCompletedWords());
        Swipe("CATS");
        Frame(60);
        Assert.Equal(["CATS"], Board.GetCompletedWords());
        Screen.Resize(1080, 1920);
        Frame(2);
        Swipe("CAT");
        Frame(60);
        // Found words are listed in the order of the answers, so CAT comes first though CATS was
        // swiped before it.
        Assert.Equal(["CAT", "CATS"], Board.GetCompletedWords());
    }
}
