namespace Rubblon;

public enum CellSign { None, Star, Dice, Note, Burning, Cross, Gem }

/// <summary>What lies under the foil of a cell.</summary>
/// <param name="Cents">0 where it shows no amount, but for a bonus.</param>
/// <param name="Number">Null where it has none.</param>
/// <param name="Pays">It is part of the prize.</param>
public sealed record CellContent(int Cents, int? Number = null, CellSign Sign = CellSign.None, bool Pays = false);
