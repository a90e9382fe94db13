/*
 * Plays whole visits through scripted steps such as "until Play" or "tap Menu", and checks what is
 * left after the game is killed and started again. Play runs the steps in order, and KillAndStart
 * separates what was stored from what was just in memory. Other tests follow the Escape key out of
 * the game and the way past the tutorial.
 */
using Engine;

namespace Game.Tests;

public sealed class VisitTests() : VisitWorld(GameNames.Tandrel)
{
    [Fact]
    public void A_finished_level_stays_finished()
    {
        Play("until Play", "tap Play", "until Wheel", "solve", "until Continue");
        // Read after the level is solved but before the kill; the player already stands at level 2
        // here.
        var (level, coins) = (App.Player.level, Currency.Coins.Balance);
        KillAndStart();
        Play("until Play", "tap Play", "until Wheel");
        Assert.Equal((2, 2, coins), (level, App.Player.level, Currency.Coins.Balance));
        Assert.Equal("Level 2", TopBar.Instance!.LevelName);
    }

    [Fact]
    public void Coins_stay_spent()
    {
        Play("until Play");
        var coins = Currency.Coins.Balance;
        Assert.True(Currency.Coins.TryCharge(60, "Hint"));
        KillAndStart();
        Play("until Play");
        Assert.Equal(coins - 60, Currency.Coins.Balance);
    }

    [Fact]
    public void Minimising_saves_the_player()
    {
        Play("until Play");
        // Set in memory alone, so it reaches the next visit through the save that "pause" brings
        // about.
        App.Player.experience = 12;
        Play("pause");
        KillAndStart();
        Play("until Play");
        Assert.Equal((12, false), ((int)App.Player.experience, App.Player.Properties.LastSeenDateString.Length == 0));
    }

    [Fact]
    public void Back_leads_from_the_level_to_the_lobby_and_out()
    {
        Play("until Play", "tap Play", "until SkipTutorial", "tap SkipTutorial", "wait 3");
        Popups.CloseAll();
        Play("wait 1", "key Escape", "until Play");
        Assert.False(Loop.QuitRequested);
        // With the menu open, two presses of Escape don't yet end the game; the third one does.
        Play("wait 1", "tap Menu", "wait 1", "key Escape", "wait 0.5", "key Escape");
        Assert.False(Loop.QuitRequested);
        Play("wait 1", "key Escape");
        Assert.True(Loop.QuitRequested);
    }

    [Fact]
    public void Who_skips_the_tutorial_plays_a_later_level_at_once()
    {
        Play("until Play", "tap Play", "until SkipTutorial", "tap SkipTutorial", "wait 2", "until Wheel");
        Assert.Equal("Level 3", TopBar.Instance!.LevelName);
    }

    public override void Dispose()
    {
        // The requested title is static, so it is cleared for the tests that follow.
        AppLoader.RequestedTitle = null;
        base.Dispose();
    }
}
