/*
 * Lay takes the prize apart in turn: perhaps a 666, perhaps a bonus, and what is left goes to the
 * sixes. Teeth that pay nothing fill the card up to ten, and the bonus follows as the eleventh
 * cell. Add writes the same parts out as a sum.
 */
using Game;

namespace Rubblon;

/// <summary>A six wins its amount, a 666 six times that, and the bonus its own.</summary>
public sealed class RubblonModeDevilDollars(Random random) : RubblonGameMode(random)
{
    const int Teeth = 10, MostSixes = 4, Six = 6, Beast = 666, HighestNumber = 8, MostFiller = 99;

    public override RubblonGameType Type => RubblonGameType.DevilDollars;
    public override bool HasBonus => true;
    public override string Rule => Localization.Localize("rvk_rule_devil", "Each 6 pays, a 666 six times");
    protected override string Missing => Localization.Localize("rvk_no_six", "No six, no bonus");

    protected override CellContent[] Lay(int prize)
    {
        var (rest, teeth) = (prize, new List<CellContent>());
        if (rest >= Six && Random.Next(3) > 0)
        {
            teeth.Add(new(Random.Next(1, rest / Six + 1), Beast, Pays: true));
            rest -= Six * teeth[0].Cents;
        }
        // With 100 cents and a 666 of 10, 40 are left; a bonus of 25 leaves 15 for the sixes, and
        // 60 + 25 + 15 is 100 again.
        var bonus = rest == 0 || Random.Next(4) == 0 ? 0 : rest < 3 ? rest : Random.Next(rest / 2, rest);
        rest -= bonus;
        // No more sixes than cents, since Share gives each at least one.
        teeth.AddRange(Share(rest, Math.Min(MostSixes, rest)).Select(cents => new CellContent(cents, Six, Pays: true)));
        var numbers = Enumerable.Range(0, HighestNumber + 1).Where(number => number != Six).ToArray();
        while (teeth.Count < Teeth)
            teeth.Add(new(Random.Next(1, MostFiller + 1), numbers[Random.Next(numbers.Length)]));
        return [.. Shuffled(teeth), new(bonus, Pays: bonus > 0)];
    }

    protected override string Add()
    {
        // Puts the 666 first, then the sixes; the bonus has no number, counts as 0 and comes last.
        var parts = Cells.Where(cell => cell.Pays).OrderByDescending(cell => cell.Number ?? 0).Select(cell => (cell.Number == Beast ? "6 × " : "") + Money(cell.Cents));
        return string.Join(" + ", parts);
    }
}
