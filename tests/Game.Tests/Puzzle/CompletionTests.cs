/*
 * Follows a level from its last answer through the popup to the next level, and checks what is
 * paid, stored, kept or dropped on the way. FinishLevel opens a level of two words, swipes both
 * and waits until the popup stands; tests that need an earlier moment swipe for themselves and
 * count frames. Restart and a second loading of the scene show which state outlives the
 * GameController, whose instance is replaced with the scene.
 */
using System.Runtime.CompilerServices;
using Engine;

namespace Game.Tests;

/// <summary>From the last answer to the next level.</summary>
public class CompletionTests : BoardWorld
{
    /// <summary>
    /// Four seconds at 60 frames each.
    /// </summary>
    const int PauseAndPopup = 60 * 4;

    void FinishLevel(int playerLevel)
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: playerLevel);
        Swipe("ACT");
        Swipe("CAT");
        Frame(PauseAndPopup);
    }

    [Theory]
    [InlineData(3, 4, 500, "LevelClearPopup")]
    [InlineData(5, 6, 525, "ChapterClearPopup")]
    // The book is the reward there.
    [InlineData(15, 16, 500, "ChapterClearPopup")]
    public void A_finished_level_moves_on_and_a_chapter_pays(int level, int next, int coins, string panel)
    {
        // From 500 coins, the chapter that ends with level 5 pays 25; level 15 ends one too but
        // pays no coins.
        FinishLevel(level);
        Assert.Equal((next, coins), (App.Player.level, (int)Currency.Coins.Balance));
        // A second call for the same level must neither move the player on nor pay again.
        GameController.instance!.OnComplete();
        Assert.Equal((next, coins), (App.Player.level, (int)Currency.Coins.Balance));
        Assert.NotNull(Elements.FindVisible(panel));

        Frame(180);
        Continue();
        Frame(300);
        Assert.Equal("Level " + next, TopBar.Instance!.LevelName);
        Assert.False(LevelFlow.IsOver);
    }

    [Fact]
    public void Escape_leads_home_from_there_with_all_that_was_earned()
    {
        FinishLevel(5);
        // Going back skips Continue, so level 6 and the 25 coins must have been booked before the
        // popup is left.
        PressBack();
        Assert.Equal((SceneType.Lobby, 6, 525), (App.Meta.getActiveSceneType(), App.Player.level, (int)Currency.Coins.Balance));
        Assert.Equal("525", Elements.TextOf(Elements.FindVisible("credits")!));
    }

    [Fact]
    public void Who_ends_the_game_with_the_last_word_goes_on_with_the_next_level()
    {
        OpenLobby();
        Features.Forget();
        Features.Create([new LevelHints()]);
        Open(Level("C|A|T", "ACT|CAT"));
        Swipe("ACT");
        Swipe("CAT");
        // Stops in the first frame in which the level is over, without waiting for the popup. The
        // player opened at level 20, so finding 21 after the restart means that the step was
        // stored by then.
        while (!LevelFlow.IsOver)
            Frame();
        Restart();
        Assert.Equal(21, App.Player.level);
    }

    /// <summary>Someone who taps on, four times a second, at the way on or anywhere.</summary>
    [Theory]
    [InlineData(17)]
    [InlineData(5)]
    public void A_hasty_player_soon_swipes_again(int level)
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: level);
        Swipe("ACT");
        Swipe("CAT");
        // The old controller is kept to tell when the next level's has taken its place.
        var (began, played) = (Clock.RealNow, GameController.instance);
        // The controllers are compared first, so the wheel is asked only once the new scene
        // stands. The player can swipe again as soon as one open word has a path.
        while (GameController.instance == played || !LetterWheel.instance!.OpenWords.Any(word => LetterWheel.instance.PathOf(word) != null))
        {
            // Until Continue is visible the tap goes to the zero point. Press and release take 3 +
            // 12 = 15 frames, a quarter of a second.
            Pointer.Press(Screen.ToWindow(Elements.FindVisible("Continue")?.ScreenBox.Center ?? default));
            Frame(3);
            Pointer.Release(Screen.ToWindow(Pointer.Position));
            Frame(12);
            // Also ends the loop: if the next level never comes, this fails after 2.5 seconds.
            Assert.InRange(Clock.RealNow - began, 0, 2.5);
        }
    }

    [Fact]
    public void An_interrupted_level_keeps_its_counts()
    {
        Open(Level("C|A|T", "ACT|CAT"));
        Swipe("ACT");
        GameController.instance!.ShufflesUsed++;
        GameController.instance.StruggleHintProvided = true;
        // Loads the scene again with the level that is due, so a new controller has to read the
        // counts of the old one from storage.
        Open(PlayingLevel.GetLevelForPlayerLevel(-1, false)!);
        var again = GameController.instance!;
        Assert.Equal(("|ACT|", 1, true, false), (again.WordsCompleted, again.ShufflesUsed, again.StruggleHintProvided, again.FreeHintsUsed));
        Swipe("CAT");
        Frame(PauseAndPopup);
        // A late tap doesn't count for the next level.
        again.ShufflesUsed++;
        Assert.False(Preferences.Has("level_tracking"));
    }

    [Fact]
    public void Another_level_begins_with_counts_of_its_own()
    {
        Open(Level("C|A|T", "ACT|CAT"));
        Swipe("ACT");
        // The level is raised without finishing the old one, so ACT must not be carried over; a
        // bare bar means that no word is completed.
        App.Player.level++;
        Scenes.Load("Game");
        Frame(90);
        Assert.Equal("|", GameController.instance!.WordsCompleted);
    }

    [Fact]
    public void Nothing_of_a_played_level_stays_in_memory()
    {
        // The second play replaces the scene of the first, after which nothing may hold on to its
        // components. Names are taken while the parts live, so a failure lists the path of what
        // stayed.
        var played = Play();
        Play();
        GC.Collect();
        Assert.Empty(played.Where(part => part.Reference.IsAlive).Select(part => part.Name));

        // Kept out of line so that no local or temporary of it holds a component in the test's own
        // frame during the collection.
        [MethodImpl(MethodImplOptions.NoInlining)]
        List<(string Name, WeakReference Reference)> Play()
        {
            FinishLevel(playerLevel: 20);
            return [.. Scenes.Active!.Roots.SelectMany(root => root.GetAllBelow<Component>(includeInactive: true)).Select(part => ($"{part.Object.Path} {part.GetType().Name}", new WeakReference(part)))];
        }
    }

    [Fact]
    public void Levels_with_extra_words_are_drawn_once_for_each_chapter()
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 28);
        App.Player.Properties.ChaptersPlayedWithoutHints = 3;
        // Opening the level may already have drawn, so the stored draw is deleted to get one that
        // counts the 3 chapters without hints.
        SecretPreferences.DeleteKey("xtra_word_levels");
        var drawn = GameController.GetExtraWordLevels();
        Assert.Equal(drawn.Distinct().Order(), drawn);
        Assert.Equal(4, drawn.Count);
        Assert.All(drawn, place => Assert.InRange(place, 1, 10));
        Assert.Equal(drawn, GameController.GetExtraWordLevels());
        App.Player.level = 1;
        Assert.Empty(GameController.GetExtraWordLevels());
    }
}
