/*
 * Enters small games from the lobby through their deeplink index and plays them with scripted
 * steps and raw touches. One test wins a level and then loses a round in each game, another looks
 * at the very next frame after a press. The last one leaves the screen out and checks how Word
 * Bubbles cuts its words into pieces.
 */
using Engine;
using QMB.Minigames;
using QMB.Minigames.Bubbles;

namespace Game.Tests;

/// <summary>Every small game on the shelf, played by real touches.</summary>
public sealed class MinigamePlayTests() : VisitWorld(GameNames.Tandrel)
{
    static void Enter(string game)
    {
        Play("until Play", "wait 1");
        CloseAll();
        Bootstrapper.Instance!.HandlePlayMinigame(App.Configuration.minigamesConfig.GetMiniGameById(game)!.deeplinkIndex);
        Play("until MinigameBar", "wait 1");
    }

    [Theory]
    [InlineData("WordBubbles")]
    [InlineData("Whack")]
    [InlineData("ArrowWheel")]
    [InlineData("WordDrop")]
    [InlineData("SnakeBlock")]
    [InlineData("WordQuiz")]
    [InlineData("WordChain")]
    [InlineData("WordMemory")]
    [InlineData("WordLadder")]
    [InlineData("WordFill")]
    [InlineData("Cadrelles")]
    [InlineData("EmojiMatch")]
    [InlineData("EmojiPair")]
    public void A_level_can_be_won_and_a_round_lost(string game)
    {
        Enter(game);
        Play("solve", "wait 1");
        var won = MinigameManager.Instance!.GetCurrentPlayerLevel;
        Assert.True(won > 0);
        // Some games show a window after the first win, which would cover the board.
        if (Popups.AreShown)
            Play("tap Continue", "wait 1");
        // A beginner's level can't be lost in each of them.
        MinigameManager.Instance.QAHACK_IncrementRank();
        Play("wait 1", "fail", "until NoThanks");
        Assert.True(Popups.IsOpen<MinigamesContinue_Window>());
        // Neither the raised rank nor the lost round may take back levels that were won.
        Assert.True(MinigameManager.Instance.GetCurrentPlayerLevel >= won);
    }

    /// <summary>The picture after the next frame shows that the finger is down.</summary>
    [Theory]
    [InlineData("WordBubbles", "Bubble")]
    [InlineData("Whack", "Hole")]
    [InlineData("ArrowWheel", "TapArea")]
    public void A_touch_is_answered_at_once(string game, string touched)
    {
        Enter(game);
        var target = Elements.Tappable().First(element => element.Name.StartsWith(touched));
        // The picture has to be taken before the press, since it is what the next frame is
        // compared with.
        var (place, before) = (Elements.FindSpot(target)!.Value, Moving());
        Pointer.Press(Screen.ToWindow(place));
        Frame();
        Assert.NotEqual(before, Moving());

        // Sums up all that may answer a touch: the positions of arrows and hammers, and the number
        // of letters in the drops. Names that a game lacks add nothing, so one text serves the
        // three games.
        static string Moving() => string.Join(' ', Elements.Named("arrow").Concat(Elements.Named("hammer")).Select(thing => $"{thing.ScreenPosition}")) + Elements.Named("Drop").Sum(drop => Elements.TextOf(drop).Length);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(5)]
    [InlineData(12)]
    public void Bubbles_hold_all_pieces_of_their_words_and_no_others(int fragments)
    {
        var themes = Json.Read<Dictionary<string, string[]>>(Resources.Text("minigames/WordBubbles/themes")!)!;
        foreach (var theme in themes)
        {
            var level = WordBubblesLevel.Deal(theme.Key, theme.Value, fragments);
            Assert.Equal(fragments, level.Elements.Count);
            // Sorting the letters compares them with their counts: SHOE cut into OE and SH gives
            // E, H, O, S on both sides, while a lost or doubled letter would show.
            Assert.Equal(string.Concat(level.RequiredWords).Order(), string.Concat(level.Elements).Order());
        }
    }
}
