namespace Game;

/// <summary>The way from a balloon to its neighbour.</summary>
public enum SlotDirection { Right, Left, Below, Above }

/// <summary>
/// A place of the balloon grid with its letter. Only its links say who its neighbours are, and not where it is on the screen: columns that stepped
/// aside may hang between them.
/// </summary>
public sealed class CadrellesLetterSlot(int uid, string letter, int column, int row)
{
    readonly CadrellesLetterSlot?[] links = new CadrellesLetterSlot?[4];

    /// <summary>From where it hung at first, wherever it rises to.</summary>
    public int Uid { get; } = uid;
    public string Letter { get; } = letter;
    public int ColumnId { get; internal set; } = column;
    public int RowId { get; internal set; } = row;
    public bool IsGone { get; internal set; }

    public CadrellesLetterSlot? this[SlotDirection way]
    {
        get => links[(int)way] is { IsGone: false } linked ? linked : null;
        private set => links[(int)way] = value;
    }

    static SlotDirection Opposite(SlotDirection way) => (SlotDirection)((int)way ^ 1);

    /// <summary>Both sides know of it.</summary>
    internal static void Link(CadrellesLetterSlot? from, SlotDirection way, CadrellesLetterSlot? to)
    {
        from?[way] = to;
        to?[Opposite(way)] = from;
    }

    public override string ToString() => $"{Letter}{Uid}";
}
