/*
 * Plays Ferrix as a player would and checks that levels follow each other, that a stuck board is
 * helped and that the layout fits the window. The tests set the player's level and RemovedAds once
 * the app has started and before they enter the level. PlayToEnd and NextMove choose the words,
 * and each new level brings a new board, which Next waits for.
 */
using Engine;
using Ferrix;
using Xunit.Abstractions;

namespace Game.Tests;

public sealed class FerrixPlayTests(ITestOutputHelper output) : FerrixWorld
{
    /// <summary>How many levels are played in a row: a few, or as many as FERRIX_LEVELS says, from FERRIX_FROM on.</summary>
    static readonly int levels = Setting("FERRIX_LEVELS", 4), first = Setting("FERRIX_FROM", 1);

    static int Setting(string name, int otherwise) => int.TryParse(Environment.GetEnvironmentVariable(name), out var value) ? value : otherwise;

    static void Next(FerrixGameUIController last)
    {
        // The finished board can still be there and would meet the other conditions, so it must be
        // a different one.
        WaitFor(() => FerrixGameUIController.Instance is { isPlaying: true, initilizing: false } next && next != last);
        Begin();
    }

    [Fact]
    public void Levels_follow_each_other()
    {
        WaitFor(() => App.HasAppStarted);
        (App.Player.level, App.Player.RemovedAds) = (first, true);
        Enter();
        // With the defaults, levels 1 to 4 are played and the loop ends at level 5.
        while (App.Player.level < first + levels)
        {
            var (board, number, before) = (Board, App.Player.level, FerrixShelterController.Instance!.GetPetCount());
            if (PlayToEnd() is FerrixGameOverPopup stopped)
            {
                output.WriteLine($"level {number} was lost: {stopped.Condition}");
                // Lives are filled up before the retry, so that a row of lost levels can't run out
                // of them.
                FerrixPlayer.Instance!.QAHACK_MaxLives();
                Play("tap RetryLevel");
                Next(board);
                // A lost level leaves the number as it was, so the loop plays it again without the
                // checks for a win.
                continue;
            }
            Assert.Equal(number + 1, App.Player.level);
            Assert.True(FerrixShelterController.Instance.GetPetCount() > before);
            Play("until Continue", "tap Continue");
            // After levels 10, 20 and so on, a reward must be taken before the next board comes.
            if (number % 10 == 0)
                Play("until Reward2", "tap Reward2", "until CollectReward", "tap CollectReward");
            Next(board);
        }
    }

    [Fact]
    public void Who_has_no_word_left_gets_new_letters_for_nothing_once()
    {
        WaitFor(() => App.HasAppStarted);
        (App.Player.level, App.Player.RemovedAds) = (40, true);
        // Counts all lessons as done, so that none gets in the way of the taps.
        FerrixPlayer.Instance!.tutorialCompleted = int.MaxValue;
        Enter();
        // Saved before the kill, so the new game finds itself stuck as soon as it loads the board.
        Stick();
        KillAndStart();
        Enter();
        var coins = Currency.Coins.Balance;
        Play("until OfferShuffle", "wait 0.5", "tap OfferShuffle", "wait 2");
        Assert.True(FerrixRules.HasWord(Board.currentData!));
        Assert.Equal(coins, Currency.Coins.Balance);
        Stick();
        // The free help is used up: stuck again, the player is asked the full price.
        Assert.Equal(FerrixGameEcon.Instance.PowerupCostRefresh, Level.RefreshPrice);

        static void Stick()
        {
            var level = Board.currentData!;
            // With nothing but q on the board, no word can be spelled.
            foreach (var (column, row) in level.Places())
                level.colData[column].ModifyTileLetter(row, 'q');
            Level.SaveGame();
        }
    }

    [Fact]
    public void The_board_follows_the_window()
    {
        WaitFor(() => App.HasAppStarted);
        (App.Player.level, App.Player.RemovedAds) = (30, true);
        FerrixPlayer.Instance!.tutorialCompleted = int.MaxValue;
        Enter();
        // The last line of the move is left out, so the word stays in its place and can be
        // measured.
        Play([.. NextMove().SkipLast(1)]);
        foreach (var (width, height) in new[] { (1280, 720), (540, 960), (960, 720) })
        {
            Screen.Resize(width, height);
            Play("wait 0.5");
            var view = Board.View;
            Assert.Equal(Screen.IsWide, Elements.IsVisible(view.House.Object));
            // Compares the right edge of the last letter with the left edge of the button. Max
            // throws if there are no letters, so an empty word can't pass.
            Assert.True(Elements.Named("WordLetter").Max(letter => letter.ScreenBox.Max.X) < view.Submit.Object.ScreenBox.Min.X, $"the word runs into its button at {width}x{height}");
        }
    }
}
