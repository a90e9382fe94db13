/*
 * Lays out a card of ten places whose paying notes together make the prize. Lay picks the number
 * of notes, has Share split the prize among them, turns each share into a cell with Note and fills
 * the other places with stars and dice that pay nothing. Add later writes the sum from the paying
 * cells alone.
 */
using Game;

namespace Rubblon;

/// <summary>Every note wins its amount, a burning one twice what it shows.</summary>
public sealed class RubblonModeHotCash(Random random) : RubblonGameMode(random)
{
    const int Places = 10, MostNotes = 5, FewCents = 5;

    public override RubblonGameType Type => RubblonGameType.HotCash;
    public override string Rule => Localization.Localize("rvk_rule_cash", "Each note pays, a burning one twice");
    protected override string Missing => Localization.Localize("rvk_no_note", "No note in the fire");

    protected override CellContent[] Lay(int prize)
    {
        // The upper bound of Next is exclusive: 2 to 5 cents make one or two notes, more make two
        // to five. So there are never more notes than cents to share.
        var notes = prize switch { 0 => 0, 1 => 1, <= FewCents => Random.Next(1, 3), _ => Random.Next(2, MostNotes + 1) };
        return Shuffled([.. Share(prize, notes).Select(Note), .. Enumerable.Range(0, Places - notes).Select(_ => new CellContent(0, Sign: Random.Next(2) == 1 ? CellSign.Star : CellSign.Dice))]);
    }

    /// <summary>
    /// Only an even share can burn, as the cell then shows half of it: 50 may become a burning 25,
    /// while 25 stays a plain note.
    /// </summary>
    CellContent Note(int cents) =>
        cents % 2 == 0 && Random.Next(2) == 0 ? new(cents / 2, Sign: CellSign.Burning, Pays: true) : new(cents, Sign: CellSign.Note, Pays: true);

    protected override string Add() => string.Join(" + ", Cells.Where(cell => cell.Pays).OrderBy(cell => cell.Sign).Select(cell => (cell.Sign == CellSign.Burning ? "2 × " : "") + Money(cell.Cents)));
}
