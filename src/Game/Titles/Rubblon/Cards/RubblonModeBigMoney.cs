using Game;

namespace Rubblon;

/// <summary>Three equal amounts win; each cross makes them worth twice as much again, and the bonus adds its own.</summary>
public sealed class RubblonModeBigMoney(Random random) : RubblonGameMode(random)
{
    const int Places = 9, Equal = 3, MostCrosses = 3;

    public override RubblonGameType Type => RubblonGameType.BigMoney;
    public override bool HasBonus => true;
    public override string Rule => Localization.Localize("rvk_rule_money", "Three equal pay, 2 × per cross");
    protected override string Missing => Localization.Localize("rvk_no_triple", "No amount three times");

    protected override CellContent[] Lay(int prize)
    {
        if (prize == 0)
            return [.. Fillers(Places), new(0)];
        var rest = prize - CalculateBonus(prize);
        // A triple of nothing would show less than the card pays.
        var crosses = Math.Min(Random.Next(MostCrosses + 1), rest / 2);
        var triple = rest / Factor(crosses);
        // With what the division leaves.
        var bonus = prize - triple * Factor(crosses);
        return
        [
            .. Shuffled(
            [
                .. Enumerable.Repeat(new CellContent(triple, Pays: true), Equal),
                .. Enumerable.Repeat(new CellContent(0, Sign: CellSign.Cross, Pays: true), crosses),
                .. Fillers(Places - Equal - crosses, taken: triple),
            ]),
            new(bonus, Pays: bonus > 0),
        ];
    }

    static int Factor(int crosses) => crosses == 0 ? 1 : 2 * crosses;

    /// <summary>Every other time, between a quarter and three.</summary>
    int CalculateBonus(int prize)
    {
        var quarter = prize / 4;
        return quarter == 0 || Random.Next(2) == 1 ? 0 : Random.Next(quarter, 3 * quarter);
    }

    protected override string Add()
    {
        var (crosses, bonus) = (Cells.Count(cell => cell.Sign == CellSign.Cross), Cells[^1].Cents);
        var triple = Cells.First(cell => cell.Pays && cell.Sign == CellSign.None).Cents;
        return Money(triple) + (crosses > 0 ? $" × {Factor(crosses)}" : "") + (bonus > 0 ? $" + {Money(bonus)}" : "");
    }
}
