using System.Numerics;

namespace Tessim;

/// <summary>A board's cells as bits, for looking ahead: a whole game is played in a few thousandths of a second.</summary>
sealed class Field
{
    readonly GridLayout layout;

    /// <summary>The cells that there are.</summary>
    public UInt128 Cells { get; }

    /// <summary>Those of each row, then of each column.</summary>
    public UInt128[] Lines { get; }

    public int Rows => layout.rowCount;
    public int Columns => layout.columnCount;

    public Field(GridLayout layout)
    {
        this.layout = layout;
        Cells = Where(cell => layout.gridData[cell] != 0);
        Lines =
        [
            .. Enumerable.Range(0, Rows).Select(row => Where(cell => cell / Columns == row) & Cells),
            .. Enumerable.Range(0, Columns).Select(column => Where(cell => cell % Columns == column) & Cells),
        ];
        (notFirst, notLast) = (Where(cell => cell % Columns > 0), Where(cell => cell % Columns < Columns - 1));
    }

    readonly UInt128 notFirst, notLast;

    public UInt128 Where(Predicate<int> isWanted)
    {
        var bits = UInt128.Zero;
        for (var cell = 0; cell < layout.gridData.Length; cell++)
            if (isWanted(cell))
                bits |= UInt128.One << cell;
        return bits;
    }

    public static int Count(UInt128 bits) => BitOperations.PopCount((ulong)bits) + BitOperations.PopCount((ulong)(bits >> 64));

    /// <summary>Of these cells, those without a neighbour among them on each side.</summary>
    public (UInt128 Left, UInt128 Right, UInt128 Up, UInt128 Down) Edges(UInt128 cells) =>
        (cells & ~((cells & notLast) << 1), cells & ~((cells & notFirst) >> 1), cells & ~(cells << Columns), cells & ~(cells >> Columns));

    /// <summary>Everywhere that the piece fits on the empty board. Turns that look alike count once.</summary>
    public Place[] Places(IReadOnlyCollection<(int Row, int Column)> shape)
    {
        var (places, seen) = (new List<Place>(), new HashSet<UInt128>());
        for (var turn = 0; turn < PieceShape.Turns; turn++)
        {
            var cells = PieceShape.Turned(shape, turn).ToArray();
            var (height, width) = (cells.Max(cell => cell.Row) + 1, cells.Max(cell => cell.Column) + 1);
            var bits = cells.Aggregate(UInt128.Zero, (bits, cell) => bits | UInt128.One << cell.Row * Columns + cell.Column);
            if (!seen.Add(bits))
                continue;
            for (var row = 0; row <= Rows - height; row++)
                for (var column = 0; column <= Columns - width; column++)
                    if (bits << row * Columns + column is var place && (place & ~Cells) == 0)
                        places.Add(new(turn, row, column, place));
        }
        return [.. places];
    }
}

/// <summary>Where a piece lies: its upper left corner, in one of its turns.</summary>
readonly record struct Place(int Turn, int Row, int Column, UInt128 Cells);
