/*
 * Follows the tutorial from the first word to its end, including a break, a change of language,
 * skipping it and having it switched off. Progress is kept in a preference, so tests set it before
 * opening a level to start in the middle. What the pointing hand teaches is read from its path
 * over the wheel, not from the tutorial's own state.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

/// <summary>A new player's first two words.</summary>
public sealed class TutorialTests : BoardWorld
{
    /// <summary>
    /// Holds 1 once the first word is found, so that the second comes next, and is back at 0 when
    /// the tutorial is over.
    /// </summary>
    const string Step = "t_step";

    /// <summary>
    /// Each use builds the level anew, so a test that changes it, as the one with progress does,
    /// leaves the others alone.
    /// </summary>
    static GameLevel First => Level("G|M|Y", "MY|GYM", coords: "0,2,1|0,0,0", gridSize: "2|3");
    static TutorialManager Manager => TutorialManager.Instance!;
    static SceneObject Hand => Elements.Named("Hand").Single();

    /// <summary>The letters that the hand passes within the next seconds.</summary>
    static string Traced()
    {
        var letters = WheelSwipe.instance!.letterPositions;
        var traced = "";
        for (var frame = 0; frame < 560; frame++)
        {
            Frame();
            var near = letters.ToList().FindIndex(letter => Vector2.Distance(letter, Hand.ScreenPosition) < 5);
            // The hand stays near a letter for several frames, so a letter is added only if it
            // differs from the last one. A word with a double letter would therefore be read with
            // one.
            if (near >= 0 && !traced.EndsWith(LetterWheel.instance!.GetLetter(near)))
                traced += LetterWheel.instance.GetLetter(near);
        }
        return traced;
    }

    [Theory, WheelTitles]
    public void The_hand_shows_both_words_and_leaves(GameNames title)
    {
        Open(First, title, playerLevel: 1);
        // The hand may be caught anywhere on its way, so the text is searched rather than
        // compared, and MY twice in a row shows that it repeats.
        Assert.Contains("MYMY", Traced());
        // During the first step the wheel offers no path for the second word, and buttons such as
        // Home are out of reach.
        Assert.Null(LetterWheel.instance!.PathOf("GYM"));
        Assert.NotNull(Elements.WhyOutOfReach("Home", out _));
        Swipe("MY");
        Frame(90);
        Assert.Equal(1, Preferences.GetInt(Step));
        Assert.Contains("GYMGYM", Traced());
        Swipe("GYM");
        Frame(30);
        Assert.Equal((false, 0), (TutorialManager.IsShowing, Preferences.GetInt(Step)));
        // Cells that are lit up hang under the mask overlay for a while. They must be back on the
        // board at the end, or they would stay with the overlay.
        Assert.DoesNotContain(Board.getLines.SelectMany(line => line.cells), cell => cell.Object.Root == GameMaskOverlay.Instance!.Object);
    }

    [Fact]
    public void A_quick_player_isnt_held_up()
    {
        Open(First, playerLevel: 1);
        Swipe("MY");
        // Only 20 frames pass here, against 90 in the test above, so the second word comes while
        // the tutorial is still changing steps.
        Frame(20);
        Swipe("GYM");
        Frame(140);
        Assert.False(TutorialManager.IsShowing);
    }

    [Fact]
    public void After_a_break_it_goes_on_with_the_second_word_and_all_letters_work()
    {
        // The stored step leads straight to the second answer, whatever the level: BED is shown,
        // and it is accepted though BE hasn't been found.
        Preferences.SetInt(Step, 1);
        Open(Level("B|D|E", "BE|BED"), playerLevel: 2);
        Assert.Contains("BEDBED", Traced());
        Swipe("BED");
        Assert.Equal(["BED"], Board.GetCompletedWords());
    }

    [Fact]
    public void In_another_language_it_begins_anew()
    {
        // The step was reached in Spanish and the game now runs in English, so it no longer
        // counts: the hand starts with MY again and the stored language is brought up to date.
        Preferences.SetInt(Step, 1);
        Preferences.SetText("current_language_tutorial", "es");
        Open(First, playerLevel: 1);
        Assert.Contains("MYMY", Traced());
        Assert.Equal("en", Preferences.GetText("current_language_tutorial"));
    }

    [Fact]
    public void Neither_a_level_begun_nor_a_later_one_is_explained()
    {
        var begun = First;
        // Both letters of MY are marked as open and none of GYM, which makes this a level already
        // begun.
        begun.levelProgress = [begun.answers, "11", "000"];
        Open(begun, playerLevel: 1);
        Assert.False(TutorialManager.IsShowing);
        Open(First, playerLevel: 3);
        Assert.False(TutorialManager.IsShowing);
        // The same level without progress, at player level 1, does show the tutorial, so the two
        // checks above fail for the right reasons only.
        Open(First, playerLevel: 1);
        Assert.True(TutorialManager.IsShowing);
    }

    [Fact]
    public void Switched_off_it_is_only_recorded()
    {
        // Opening a later level first brings the game up without a tutorial, so that the switch
        // can be turned off before the first level opens.
        Open(First, playerLevel: 3);
        App.getGameEcon.tutorialTutorialEnabled = false;
        Open(First, playerLevel: 1);
        Assert.False(TutorialManager.IsShowing);
        Assert.True(App.Player.Properties.TutorialWasBlockedByKnob);
    }

    [Fact]
    public void Who_skips_it_goes_on_at_the_level_set_for_that()
    {
        Open(First, playerLevel: 1);
        // A null answer means that nothing is in the way, and the spot it hands out is where a
        // finger has to tap.
        Assert.Null(Elements.WhyOutOfReach("SkipTutorial", out var spot));
        Pointer.Press(Screen.ToWindow(spot));
        Frame();
        Pointer.Release(Screen.ToWindow(spot));
        Frame(120);
        Assert.Equal((3, true, false), (App.Player.level, App.Player.Properties.SkippedTutorial, TutorialManager.IsShowing));
    }

    [Fact]
    public void A_window_of_another_size_moves_hand_and_light_along()
    {
        Open(First, playerLevel: 1);
        Screen.Resize(1536, 2048);
        Frame(20);
        Assert.Contains("MYMY", Traced());
        Assert.Equal(Board.getLines[0].cells[0].Object.Size, GameMaskOverlay.Instance!.GetStandInTransformForObject(Board.getLines[0].cells[0].Object)!.Size);
    }

    [Fact]
    public void The_rules_can_be_read_from_a_level_on()
    {
        // Level 24 is the last without the button and 25 the first with it.
        Open(First, playerLevel: 24);
        Assert.Null(Elements.FindVisible("HowToPlay"));
        // Where features fill the row, the menu has them.
        Features.Forget();
        Open(First, playerLevel: 25);
        Elements.FindVisible("HowToPlay")!.Get<Button>()!.Click();
        Frame(60);
        Assert.NotNull(Elements.FindVisible("HowToPlayPopup"));
    }

    [Fact]
    public void The_offer_to_skip_ahead_is_considered_once()
    {
        Open(First, playerLevel: 9);
        Manager.ShowAdvancedPlayerPopup();
        Assert.Equal(1, Preferences.GetInt("Ftux_Skip_Prompted"));
    }
}
