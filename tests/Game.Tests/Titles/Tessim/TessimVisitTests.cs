/*
 * Makes sure that a Tessim visit survives being killed, and that what has ended stays ended. The
 * tests note the visible state, restart with KillAndStart, which waits for the Play button, and
 * compare. Values and strings are noted rather than objects, since the game builds its objects
 * anew. Two further tests cover the lives: how they grow back with time, and how the next level
 * waits without one.
 */
using Game.Tests;
using Game;

namespace Tessim.Tests;

public sealed class TessimVisitTests : TessimWorld
{
    /// <summary>Board, pieces and their turns, goals, lives and coins come back as the player saw them.</summary>
    [Fact]
    public void A_game_that_was_killed_goes_on()
    {
        Open(12);
        Play("drag Piece2 to Board", "tap Piece1", "wait 0.3", "drag Piece3 to Trash", "wait 0.3");
        var (level, tray, coins) = (Level.ToString(), Tray.Shapes.Select(shape => (shape.ShapeId, shape.Color, shape.rotationHeading)).ToArray(), Currency.Coins.Balance);
        KillAndStart();
        Play("tap Play", "until Piece1", "wait 1");
        Assert.Equal((level, coins), (Level.ToString(), Currency.Coins.Balance));
        Assert.Equal(tray, Tray.Shapes.Select(shape => (shape.ShapeId, shape.Color, shape.rotationHeading)));
        // Piece3 went to the trash before the kill, so the free use must still count as spent.
        Assert.False(Player.IsFreePowerupAvailable(PowerUpType.Trash));
    }

    /// <summary>In the middle of a drag, of a line that breaks, or of a level's end.</summary>
    [Fact]
    public void A_game_that_is_killed_at_any_moment_comes_back_as_it_was_seen()
    {
        const int kills = 8;
        var random = new Random(1);
        Open(12);
        for (var kill = 0; kill < kills; kill++)
        {
            // Up to 599 frames, just under ten seconds of play at 60 a second. The seed is fixed,
            // so each run kills the game at the same random counts.
            Play(frames: random.Next(600));
            var seen = Seen();
            KillAndStart();
            Popups.CloseAll();
            Play("wait 0.5", "tap Play", "until Board", "wait 0.5");
            // If the board was already won or over, the text seen stops after the coins, while the
            // reopened game adds the board of its next level. The beginning must therefore match,
            // not the whole.
            Assert.StartsWith(seen, Seen());
        }
    }

    /// <summary>Nothing of a board that is won.</summary>
    static string Seen() => $"level {App.Player.level}, {Player.livesBalance} lives, {Currency.Coins.Balance} coins, "
        + (GamePlay.Instance is { IsOver: false, CurrentLevel.levelId: var id } && id == App.Player.level
            ? $"{Level}, {string.Join(' ', Tray.Shapes.Select(shape => (shape.ShapeId, shape.Color, shape.rotationHeading)))}" : "");

    [Fact]
    public void A_won_level_stays_won_and_the_chapter_pays_once()
    {
        // Level 10 is the last of chapter 1, so winning it also pays the chapter's reward. The
        // second check, after the restart, would show a reward paid again.
        Open(10);
        var coins = Currency.Coins.Balance;
        Board.GameOver(true);
        Frame();
        var paid = coins + App.getGameEcon.ChapterClearedReward;
        Assert.Equal((11, paid, false), (App.Player.level, Currency.Coins.Balance, GameProgressManager.HasSavedGame(GameMode.Challenge)));
        KillAndStart();
        Assert.Equal((11, paid), (App.Player.level, Currency.Coins.Balance));
    }

    [Fact]
    public void A_quiet_game_that_ended_does_not_come_back()
    {
        Open(12, GameMode.Zen);
        Play("drag Piece1 to Board", "wait 0.5");
        Assert.True(GameProgressManager.HasSavedGame(GameMode.Zen) && Player.zenModeScoreCurrent > 0);
        Board.GameOver(false);
        // The pause and resume come while the end is on show; they must not bring a saved game
        // back.
        Play("until PlayAgain", "pause", "resume");
        Assert.False(GameProgressManager.HasSavedGame(GameMode.Zen));
        Play("tap PlayAgain", "wait 1");
        Assert.Equal((0, GameMode.Zen), (Player.zenModeScoreCurrent, Board.CurrentGameMode));
    }

    /// <summary>
    /// A life takes 15 minutes: 14 minutes bring none, 25 bring one, and 44 bring two, from 3 to 5.
    /// In the first case 5 - 1 = 4 grows back to 5.
    /// </summary>
    [Theory]
    [InlineData(5, 1, 15, 5)]
    [InlineData(3, 0, 14, 3)]
    [InlineData(3, 0, 44, 5)]
    [InlineData(0, 0, 25, 1)]
    public void Lives_grow_back(int lives, int lost, int minutes, int then)
    {
        var clock = new MovableClock();
        // The clock is replaced before UtcNow is read, so that the time of the last life and the
        // later refresh are measured on the same clock.
        DateTimeCheat.Device = clock;
        (Player.livesBalance, Player.lastLifeTopupTime) = (lives, DateTimeCheat.UtcNow.AddHours(lost == 0 ? 0 : -9));
        if (lost > 0)
            Player.DebitLife(lost);
        clock.Time += TimeSpan.FromMinutes(minutes);
        Player.RefreshPlayerLives();
        Assert.Equal(then, Player.livesBalance);
    }

    [Fact]
    public void Without_a_life_the_next_level_waits()
    {
        (Player.livesBalance, Player.lastLifeTopupTime) = (0, DateTimeCheat.UtcNow);
        Play("tap Play", "until BuyLives", "tap BuyLives", "wait 4");
        Assert.Equal(5, Player.livesBalance);
        Play("tap Play", "until Piece1");
    }
}
