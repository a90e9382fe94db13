/*
 * Lay deals the cart numbers and those of the losing cells from one shuffled queue, so no loser
 * can match a cart. Winning cells take their numbers from the carts instead. The carts are known
 * only after Init has called Lay; until then OpenNumbers is empty.
 */
using Game;

namespace Rubblon;

/// <summary>A number that also stands on a cart wins its amount; a gem triples the card.</summary>
public sealed class RubblonModeGoldMine(Random random) : RubblonGameMode(random)
{
    const int Places = 12, Carts = 4, Numbers = 99, LeastFiller = 10, MostFiller = 100;

    int[] carts = [];

    public override RubblonGameType Type => RubblonGameType.GoldMine;
    public override IReadOnlyList<int> OpenNumbers => carts;
    public override string Rule => Localization.Localize("rvk_rule_mine", "Cart numbers pay, a gem triples");
    protected override string Missing => Localization.Localize("rvk_no_number", "No number from the carts");

    protected override CellContent[] Lay(int prize)
    {
        var numbers = new Queue<int>(Shuffled(Enumerable.Range(1, Numbers)));
        carts = [.. Enumerable.Range(0, Carts).Select(_ => numbers.Dequeue())];
        // A prize that divides by three always gets the gem: 300 becomes 100 in the cells, times
        // three.
        var isTripled = prize > 0 && prize % 3 == 0;
        var dug = isTripled ? prize / 3 : prize;
        // Each hit needs a cent, so 2 cents allow one or two hits; from 4 cents up there are two
        // to four.
        var hits = dug switch { 0 => 0, < Carts => Random.Next(1, dug + 1), _ => Random.Next(2, Carts + 1) };
        var found = Share(dug, hits).Zip(Shuffled(carts), (cents, number) => new CellContent(cents, number, Pays: true));
        return Shuffled(
        [
            .. found,
            .. isTripled ? [new CellContent(0, Sign: CellSign.Gem, Pays: true)] : Array.Empty<CellContent>(),
            .. Enumerable.Range(0, Places - hits - (isTripled ? 1 : 0)).Select(_ => new CellContent(Random.Next(LeastFiller, MostFiller + 1), numbers.Dequeue())),
        ]);
    }

    protected override string Add()
    {
        // Leaves out the gem, which pays but has no amount and would add a zero.
        var dug = Amounts(cell => cell.Sign == CellSign.None);
        return Cells.Any(cell => cell.Sign == CellSign.Gem) ? (dug.Contains('+') ? $"({dug})" : dug) + " × 3" : dug;
    }
}
