using Engine;

namespace Game.Tests;

public sealed class HintTests : BoardWorld
{
    readonly List<string> log = [];

    void Open(Func<decimal> coins)
    {
        Open(Level("G|A|R|D|E|N", "AGE|GEAR|READ"));
        Currency.Coins.Set(coins());
        Board.addOnHintedUsedAction((word, index, free, picked) => log.Add($"hint {word} {index} {free} {picked}"));
        Board.addOnHintUsedAtLocation(_ => log.Add("place"));
        Board.addOnCheckHintRefundAction(cost => log.Add($"refund {cost}"));
        Board.addOnValidWordSubmittedAction((word, _) => log.Add($"valid {word}"));
        Board.addOnWordFoundAction(word => log.Add($"found {word}"));
    }

    static decimal Price => App.getGameEcon.HintCost;
    static decimal PickerPrice => App.getGameEcon.HintPickerCost;

    [Fact]
    public void A_hint_opens_the_next_letter_of_the_shortest_row_and_the_last_one_completes_it()
    {
        Open(() => 3 * Price);
        for (var i = 0; i < 3; i++)
            Board.HintClick(false);
        Assert.Equal(0, Currency.Coins.Balance);
        Assert.Equal($"hint AGE 0 False False, place, refund {Price}, hint AGE 1 False False, place, refund {Price}, "
            + $"hint AGE 2 False False, place, refund {Price}, valid AGE, found AGE", string.Join(", ", log));
        Assert.Equal(3, GameController.instance!.HintsUsed);
    }

    [Fact]
    public void Without_the_coins_nothing_is_shown_or_told()
    {
        Open(() => Price - 1);
        Board.HintClick(false);
        // The store that opens instead may not be there yet.
        Errors.Clear();
        Assert.Equal(Price - 1, Currency.Coins.Balance);
        Assert.Empty(log);
        Assert.Equal(3, Row("AGE").HiddenCellsCount());
    }

    [Fact]
    public void A_picked_cell_has_its_own_price_and_no_refund()
    {
        Open(() => PickerPrice);
        var row = Row("READ");
        Board.HintClick(false, row, row.cells[2], isPickerHint: true);
        Assert.Equal(["hint READ 2 False True", "place"], log);
        Assert.Equal(0, Currency.Coins.Balance);
        Assert.Equal("0010", string.Concat(row.cells.Select(cell => cell.isShown ? 1 : 0)));
    }

    [Fact]
    public void A_cell_that_is_open_already_costs_nothing()
    {
        Open(() => PickerPrice);
        var row = Row("READ");
        row.ShowHintGetCell(null);
        Board.HintClick(false, row, row.cells[0], isPickerHint: true);
        Assert.Equal(PickerPrice, Currency.Coins.Balance);
        Assert.Empty(log);
    }

    [Fact]
    public void While_the_demonstration_is_up_only_its_free_hint_works()
    {
        Open(() => Price);
        Board.OnHintDemoEnable();
        Board.HintClick(false);
        Assert.Empty(log);
        Board.HintClick(true);
        Assert.Equal(["hint AGE 0 True False", "place"], log);
        Board.OnHintDemoDisable();
        Frame();
        Board.HintClick(false);
        Assert.Equal(0, Currency.Coins.Balance);
    }

    [Fact]
    public void A_gift_goes_to_the_row_that_is_nearest_to_its_end()
    {
        Open(() => 0);
        Row("READ").ShowHintGetCell(null);
        Board.HintReward();
        Assert.Equal(2, Row("READ").numLettersFound);
        Assert.Empty(log);
    }

    [Fact]
    public void The_last_letter_by_a_free_hint_ends_the_level()
    {
        Open(() => 0);
        Board.CheckAnswer("AGE");
        Board.CheckAnswer("GEAR");
        var row = Row("READ");
        foreach (var cell in row.cells)
            Board.DoFreeHint(row, cell);
        Frame(120);
        Assert.True(LevelFlow.IsOver);
    }
}
