/*
 * Switches the game off twelve times at random moments of a small game and starts it again, to see
 * that progress and coins were stored in time. Each round enters the next game of the list, plays
 * a few levels, notes the state and kills the game. The stored flags are compared right after the
 * restart, the coins at the start of the next round, once the lobby is back.
 */
using QMB.Minigames;

namespace Game.Tests;

/// <summary>Whoever switches off in the middle of a small game keeps the flags that were passed, and the coins as they were.</summary>
public sealed class MinigameKillTests() : VisitWorld(GameNames.Tandrel)
{
    const int Kills = 12;

    static readonly string[] games = ["Whack", "ArrowWheel", "SnakeBlock", "WordDrop", "WordBubbles", "WordQuiz"];

    readonly Random random = new(5);

    [Fact]
    public void Flags_and_coins_survive_every_kill()
    {
        // Null marks the first round, which has no earlier balance to compare and sets one
        // instead.
        decimal? coins = null;
        for (var kills = 0; kills < Kills; kills++)
        {
            Play("until Play", "wait 0.5");
            CloseAll();
            if (coins == null)
                Currency.Coins.Set(3000);
            else
                Assert.Equal(coins, Currency.Coins.Balance);
            // Twelve kills over six games visit each game twice.
            var game = games[kills % games.Length];
            Bootstrapper.Instance!.HandlePlayMinigame(App.Configuration.minigamesConfig.GetMiniGameById(game)!.deeplinkIndex);
            Play("until MinigameBar", "wait 0.5");
            PlayAWhile();
            var reached = Reached(MinigameManager.Instance!.GetCurrentPlayerData);
            coins = Currency.Coins.Balance;
            KillAndStart();
            Assert.Equal(reached, Reached(MinigamePlayerData.Load(game)));
        }
    }

    static (int, int, int) Reached(MinigamePlayerData data) => (data.rankIndex, data.checkpointLevel, data.checkpointsReached);

    void PlayAWhile()
    {
        // Between none and eight levels are won, so some kills come before the first flag.
        for (var levels = random.Next(9); levels > 0; levels--)
        {
            MinigameManager.Instance!.HandleLevelComplete();
            Play("wait 0.7");
            GoOn();
        }
        if (random.Next(3) == 0)
            Fail();
        // Stopping 1 to 39 frames later lets the kill fall into the middle of animations.
        Frame(random.Next(1, 40));
    }

    /// <summary>Buys a continue, or takes what there is and leaves.</summary>
    void Fail()
    {
        MinigameManager.Instance!.HandleLevelFailed();
        Play("wait 0.7");
        if (random.Next(2) == 0)
        {
            Play("tap UseCoins");
            return;
        }
        Play("tap NoThanks", "wait 0.7");
        if (Elements.FindVisible("Collect") != null)
            Play("tap Collect");
    }

    static void GoOn()
    {
        if (Elements.FindVisible("Continue") != null)
            Play("tap Continue", "wait 0.7");
    }
}
