namespace Game;

/// <summary>The three ways in which a word makes room for itself. Each refuses a place where another required word would come about by chance.</summary>
public sealed partial class CadrellesGridGenerator
{
    /// <summary>Runs at least as long as this are compared with the required words.</summary>
    const int ShortestChance = 4;

    /// <summary>Across: every column under the word moves down by one row.</summary>
    bool PushDown(Place place, string text, Tile[] tiles)
    {
        var row = place.Line;
        var starts = Starts(place, text, start =>
        {
            for (var i = 0; i < text.Length; i++)
            {
                string above = Over(place.Cells[start + i], row), below = Under(place.Cells[start + i], row);
                if (above.Length + 1 + below.Length > height || Spells(above + text[i] + below, above.Length, above.Length, ShortestChance, text))
                    return false;
            }
            var left = Left(place.Cells[start], row);
            return !Spells(left + text + Right(place.Cells[start] + text.Length, row), left.Length + text.Length - 1, left.Length, text.Length + 1, text);
        });
        if (starts.Count == 0)
            return false;

        var chosen = Draw(starts, start => (int)Math.Round(columnWeights[place.Cells[start]] * 100));
        for (var i = 0; i < text.Length; i++)
        {
            Lower(place.Cells[chosen + i], row, 1);
            Set(place.Cells[chosen + i], row, tiles[i]);
        }
        return Settle(place, chosen, text);
    }

    /// <summary>Upright, with the rest of its column moving down.</summary>
    bool PushColumnDown(Place place, string text, Tile[] tiles)
    {
        var column = place.Line;
        var hanging = Under(column, 0);
        if (hanging.Length + text.Length > height)
            return false;
        var starts = Starts(place, text, start =>
        {
            var top = place.Cells[start];
            if (top > hanging.Length)
                return false;
            var whole = hanging.Insert(top, text);
            for (var row = top; row < whole.Length; row++)
            {
                var left = Left(column, row);
                if (Spells(left + whole[row] + Right(column + 1, row), left.Length, left.Length, ShortestChance, text))
                    return false;
            }
            return !Spells(whole, top + text.Length - 1, top, text.Length + 1, text);
        });
        if (starts.Count == 0)
            return false;

        var chosen = DrawHigh(place, text, starts);
        shifts.Add(0);
        Lower(column, place.Cells[chosen], text.Length);
        for (var i = 0; i < text.Length; i++)
            Set(column, place.Cells[chosen + i], tiles[i]);
        return Settle(place, chosen, text);
    }

    /// <summary>Upright, with the lower parts of the columns beside it stepping aside.</summary>
    bool PushAside(Place place, string text, Tile[] tiles)
    {
        var column = place.Line;
        var starts = Starts(place, text, start =>
        {
            if (Gap(column, place.Cells[start]) < 0)
                return false;
            for (var i = 0; i < text.Length; i++)
            {
                string left = Left(column, place.Cells[start + i]), right = Right(column, place.Cells[start + i]);
                if (left.Length + 1 + right.Length > width || Spells(left + text[i] + right, left.Length, left.Length, ShortestChance, text))
                    return false;
            }
            return true;
        });
        if (starts.Count == 0)
            return false;

        var chosen = DrawHigh(place, text, starts);
        var top = place.Cells[chosen];
        var gap = Gap(column, top);
        shifts.Add(gap - column);
        var way = Math.Sign(column - gap);
        for (var to = gap; to != column; to += way)
            for (var row = top; row < height; row++)
                Set(to, row, grid[to + way, row]);
        for (var row = top; row < height; row++)
            grid[column, row] = null;
        for (var i = 0; i < text.Length; i++)
            Set(column, place.Cells[chosen + i], tiles[i]);
        return Settle(place, chosen, text);
    }

    int DrawHigh(Place place, string text, List<int> starts) => Draw(starts, start => place.Cells.Count - start - text.Length + 1);

    /// <summary>The nearest column that ends just above this row, to the right if there is one: what steps aside goes there and hangs from something. −1 without one, or when the row has nothing to step aside.</summary>
    int Gap(int column, int row)
    {
        if (grid[column, row] == null)
            return -1;
        var right = column + Right(column, row).Length;
        var left = column - 1 - Left(column, row).Length;
        var gap = right < width ? right : left;
        return gap >= 0 && (row == 0 || grid[gap, row - 1] != null) ? gap : -1;
    }

    static bool Settle(Place place, int start, string text)
    {
        (place.Start, place.End) = (place.Cells[start], place.Cells[start + text.Length - 1]);
        return true;
    }

    void Set(int column, int row, Tile? tile)
    {
        grid[column, row] = tile;
        if (tile != null)
            (tile.Column, tile.Row) = (column, row);
    }

    void Lower(int column, int from, int by)
    {
        for (var row = height - 1; row >= from + by; row--)
            Set(column, row, grid[column, row - by]);
    }
}
