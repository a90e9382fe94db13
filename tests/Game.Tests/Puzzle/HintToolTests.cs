using Engine;

namespace Game.Tests;

/// <summary>The hint buttons, who gives free hints, and the demonstrations.</summary>
public sealed class HintToolTests : BoardWorld
{
    static readonly string[] words = ["AGE", "GEAR", "READ", "GRADE"];

    static int Letters => Board.getLines.Sum(row => row.numLettersFound);
    static string Price => Elements.TextOf(HintButton.instance!.Object);

    void Open(int playerLevel, float usualSeconds = -1)
    {
        var level = Level("G|A|R|D|E|N", string.Join('|', words));
        level.avgCompletionTime = usualSeconds;
        Open(level, playerLevel: playerLevel);
    }

    static void Press(string name)
    {
        Elements.FindVisible(name)!.Get<Button>()!.Click();
        Frame();
    }

    [Fact]
    public void Hints_are_free_until_the_trial_ends()
    {
        Open(playerLevel: 9);
        Assert.Equal("FREE", Price);
        Press("Hint");
        Assert.Equal((1, 1, 500), (Letters, GameController.instance!.TrialHintsUsed, Currency.Coins.Balance));
        Open(playerLevel: 10);
        Assert.Equal("100", Price);
        Press("Hint");
        Press("Hint");
        Assert.Equal(400, Currency.Coins.Balance);
        Frame(31);
        Press("Hint");
        Assert.Equal(300, Currency.Coins.Balance);
    }

    [Fact]
    public void Every_fourth_hint_brings_another_letter()
    {
        Open(playerLevel: 9);
        for (var hint = 1; hint <= 4; hint++)
        {
            Frame(31);
            Press("Hint");
            Assert.Equal((hint, hint % 4), (Letters, HintMeterHandler.Instance!.progressTowardsFreeHint));
        }
        Frame(12);
        Assert.Equal((5, 0), (Letters, HintMeterHandler.Instance!.freeHintsRemaining));
    }

    [Fact]
    public void A_super_hint_that_comes_too_late_opens_the_next_level()
    {
        Open(playerLevel: 9);
        HintMeterHandler.Instance!.progressTowardsFreeHint = 3;
        foreach (var word in words[..^1])
            Board.CheckAnswer(word);
        for (var left = words[^1].Length - 1; left > 0; left--)
            Row(words[^1]).ShowHintGetCell(null);
        Press("Hint");
        Frame(30);
        Assert.Equal(1, HintMeterHandler.Instance.freeHintsRemaining);
        Open(playerLevel: 10);
        Frame(60);
        Assert.Equal((1, 0), (Letters, HintMeterHandler.Instance.freeHintsRemaining));
    }

    [Fact]
    public void Who_needs_far_longer_than_others_is_offered_a_hint()
    {
        Open(playerLevel: 29, usualSeconds: 3);
        var patience = App.getGameEcon.spHintConstant * 3 * words.Length;
        Frame((int)(60 * (patience - 2)));
        Assert.Equal("100", Price);
        Frame(60 * 4);
        Assert.Equal("FREE", Price);
        Press("Hint");
        Assert.Equal((500, 1, "100"), (Currency.Coins.Balance, GameController.instance!.StruggleHintsUsed, Price));
    }

    [Fact]
    public void A_chosen_letter_is_paid_when_it_is_shown()
    {
        Open(playerLevel: 29);
        Press("PickHint");
        var row = Row("READ");
        row.cells[1].Get<Button>()!.Click();
        row.cells[2].Get<Button>()!.Click();
        Press("CancelPick");
        Assert.True(HintPickerController.IsPickingHint);
        row.cells[3].Get<Button>()!.Click();
        Assert.Equal(500, Currency.Coins.Balance);
        Press("ConfirmPick");
        Assert.Equal((300, "0001", false), (Currency.Coins.Balance, string.Concat(row.cells.Select(cell => cell.isShown ? 1 : 0)), HintPickerController.IsPickingHint));
        Assert.True(row.cells[1].Get<Button>()!.Interactable);
    }

    [Theory]
    [InlineData("Hint")]
    [InlineData("PickHint")]
    public void Without_the_coins_there_is_a_way_on(string button)
    {
        Open(playerLevel: 29);
        Currency.Coins.Set(99);
        Press(button);
        Frame(30);
        Assert.Equal((0, 99, true, false), (Letters, Currency.Coins.Balance, FeatureScreens.Current is GameStoreUI, HintPickerController.IsPickingHint));
    }

    [Theory]
    [InlineData(5, "Hint")]
    [InlineData(24, "PickHint")]
    public void The_first_of_each_kind_is_shown_and_free(int playerLevel, string button)
    {
        Open(playerLevel: playerLevel);
        if (button == "Hint")
            App.Player.Properties.LifetimeHints = 0;
        App.Player.Properties.LifetimeHintPickers = 0;
        Currency.Coins.Set(0);
        new StartChain().Run(new() { IsInLevel = true });
        Frame(30);
        Assert.True(Popups.Find<HintDemoPopup>() is { Object.IsActive: true });
        Press(button);
        if (button == "PickHint")
        {
            Row("READ").cells[0].Get<Button>()!.Click();
            Press("ConfirmPick");
        }
        Frame(30);
        Assert.Equal((1, 0, false), (Letters, Currency.Coins.Balance, Popups.IsOpen<HintDemoPopup>()));
    }

    [Fact]
    public void Who_plays_on_without_a_hint_is_not_taught_again()
    {
        Open(playerLevel: 5);
        App.Player.Properties.LifetimeHints = 0;
        new StartChain().Run(new() { IsInLevel = true });
        Frame(30);
        Assert.True(Popups.IsOpen<HintDemoPopup>());
        Popups.Find<HintDemoPopup>()!.Close();
        Frame(30);
        new StartChain().Run(new() { IsInLevel = true });
        Frame(30);
        Assert.False(Popups.IsOpen<HintDemoPopup>());
    }

    [Fact]
    public void A_mega_hint_is_paid_once_and_shows_several_letters_in_the_same_moment()
    {
        Open(playerLevel: 29);
        var mega = Board.Object.Add(new MegaHintController());
        Currency.Coins.Set(App.getGameEcon.HintMEGACost + 7);
        mega.OnMegaHintPressed(freeHint: false);
        Assert.Equal((mega.numMegaHints, 7), (Letters, Currency.Coins.Balance));
        Frame(120);
        mega.OnMegaHintPressed(freeHint: false);
        Assert.Equal((mega.numMegaHints, 7), (Letters, Currency.Coins.Balance));
    }

    [Fact]
    public void A_mega_hint_takes_what_is_left_and_never_starts_for_nothing()
    {
        Open(playerLevel: 29);
        var mega = Board.Object.Add(new MegaHintController());
        foreach (var word in words[..^1])
            Board.CheckAnswer(word);
        Row(words[^1]).ShowHintGetCell(null);
        mega.OnMegaHintPressed(freeHint: true);
        Frame(400);
        Assert.True(LevelFlow.IsOver);
        var coins = Currency.Coins.Balance;
        mega.OnMegaHintPressed(freeHint: false);
        Assert.Equal(coins, Currency.Coins.Balance);
    }
}
