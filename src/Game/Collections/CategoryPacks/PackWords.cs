namespace Game;

/// <summary>The words of each pack: a table with a column for each, headed by the pack's id. Its second row says what the column is.</summary>
public static class PackWords
{
    const int HeaderRows = 2;

    public static Dictionary<int, List<string>> Read(string table)
    {
        var rows = table.Replace("\r", "").Split('\n').Select(row => row.Split(',')).ToList();
        var packs = new Dictionary<int, List<string>>();
        for (var column = 1; column < rows[0].Length; column++)
            if (int.TryParse(rows[0][column], out var id))
                packs[id] = [.. rows.Skip(HeaderRows).Select(row => row.ElementAtOrDefault(column)?.Trim().ToUpperInvariant() ?? "").Where(word => word.Length > 0)];
        return packs;
    }
}
