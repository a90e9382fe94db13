/*
 * Lays out nine stones, three of which carry the prize if there is one. Lay builds the cells, and
 * Add writes the prize three times with equals signs between.
 */
using Game;

namespace Rubblon;

/// <summary>Three equal amounts win that amount.</summary>
public sealed class RubblonModePathToRiches(Random random) : RubblonGameMode(random)
{
    const int Stones = 9, Equal = 3;

    public override RubblonGameType Type => RubblonGameType.PathToRiches;
    public override string Rule => Localization.Localize("rvk_rule_path", "Three equal stones pay that amount");
    protected override string Missing => Localization.Localize("rvk_no_triple", "No amount three times");

    /// <summary>
    /// Each of the three paying cells holds the whole prize, not a third of it, so their cents must
    /// not be added up. The six fillers are told the prize as taken; a blank card has nine fillers
    /// and no paying cell.
    /// </summary>
    protected override CellContent[] Lay(int prize) => prize == 0 ? [.. Fillers(Stones)]
        : Shuffled([.. Enumerable.Repeat(new CellContent(prize, Pays: true), Equal), .. Fillers(Stones - Equal, taken: prize)]);

    protected override string Add() => string.Join(" = ", Enumerable.Repeat(Money(Prize), Equal));
}
