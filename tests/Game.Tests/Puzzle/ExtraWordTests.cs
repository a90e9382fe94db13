namespace Game.Tests;

public sealed class ExtraWordTests : BoardWorld
{
    void Open()
    {
        Open(Level("C|A|T|S", "ACT|CAT", "AT|CATS|SAT|TACS"));
        App.Player.SaveState();
    }

    static List<string> Found => ExtraWord.Instance!.extraWordsFound;

    [Fact]
    public void Each_counts_once_and_is_remembered_with_its_level()
    {
        Open();
        foreach (var word in "AT SAT SAT CATS".Split(' '))
            Board.CheckAnswer(word);
        Assert.Equal(["SAT", "CATS"], Found);
        Assert.Equal((2, 2, 2), (Prefs.extraProgress, Prefs.totalExtraAdded, GameController.instance!.ExtraWordsFound));
        Restart();
        Assert.Equal(["SAT", "CATS"], Found);
        Board.CheckAnswer("SAT");
        Assert.Equal(2, Prefs.extraProgress);

        // Another level under the same number has words of its own.
        Open(Level("D|O|G", "DOG|GOD", "GOO|SAT"));
        Assert.Equal(["SAT"], Found);
    }

    [Fact]
    public void At_the_levels_end_each_earns_golden_currency()
    {
        Open();
        Board.CheckAnswer("SAT");
        Board.CheckAnswer("CATS");
        Restart();
        Swipe("ACT");
        Swipe("CAT");
        Frame(200);
        Assert.Equal(2 + 1, Currency.Golden.Count);
        Assert.Equal(2, App.Player.Properties.LifetimeGoldenFromExtraWords);
    }

    [Theory]
    [InlineData(12, 10, true, 2, 15)]
    [InlineData(18, 18, true, 0, 20)]
    [InlineData(9, 10, false, 9, 10)]
    public void A_full_jar_pays_and_the_next_one_is_larger(int words, int target, bool pays, int wordsLeft, int nextTarget)
    {
        Open();
        (App.getGameEcon.ExtraWordsIncrement, App.getGameEcon.ExtraWordsMaxReq) = (5, 20);
        (Prefs.extraProgress, Prefs.extraTarget) = (words, target);
        var coins = Currency.Coins.Balance;
        Assert.Equal(pays, ExtraWord.Instance!.CollectJar());
        Assert.Equal((wordsLeft, nextTarget, pays ? App.getGameEcon.ExtraWordsReward : 0), (Prefs.extraProgress, Prefs.extraTarget, Currency.Coins.Balance - coins));
    }
}
