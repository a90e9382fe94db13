namespace Content;

/// <summary>The pet levels that are drawn by hand, a set for each half of the players, as the game keeps levels. What their signs mean stands at the top of each file.</summary>
public sealed class PetLevelMaker : Maker
{
    const string Folder = "titles/Ferrix/levels";
    const int FewestLetters = 9;

    static readonly (string Drawn, string Made)[] sets = [("A", "Chapter0"), ("B", "Chapter0_b")];

    public override IEnumerable<string> Inputs => [Folder];

    public override void Make(Workspace workspace)
    {
        foreach (var (drawn, made) in sets)
        {
            var levels = File.ReadLines(workspace.Authored($"{Folder}/{drawn}.txt")).Where(line => line.Length > 0 && char.IsDigit(line[0])).Select(Level.Read).ToList();
            foreach (var (index, level) in levels.Index())
                if (level.FindFault(index + 1) is { } fault)
                    throw new ContentException($"{Folder}/{drawn}.txt: level {level.Number} {fault}");
            workspace.Write($"game/Ferrix/Levels/{made}.json", JsonFile.Bytes(new { ch = 0, lvl = levels.Select(level => level.Stored()) }));
        }
    }

    /// <param name="Extra">Pets that come later.</param>
    sealed record Level(int Number, int Extra, Column[] Columns)
    {
        /// <summary>Number, name, later pets, and the columns from the left.</summary>
        public static Level Read(string line)
        {
            var parts = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            return new(int.Parse(parts[0]), int.Parse(parts[2]), [.. parts[3..].Select(column => new Column(column.TrimEnd('^'), column.EndsWith('^')))]);
        }

        int Pets => Columns.Count(column => column.HasPet);

        public object Stored() => new { lvl = Number, tip = Pets, spr = Extra, c = Columns.Select(column => column.Stored()) };

        public string? FindFault(int place) =>
            Number != place ? $"stands in place {place}"
            : Columns.Length is < 3 or > 6 || Columns.Any(column => column.Tiles.Length is < 2 or > 7) || Pets == 0 ? "needs 3 to 6 columns of 2 to 7 tiles, and a pet"
            : Columns.Any(column => column.Tiles[^1] == 'o') ? "has a balloon on top, which flies off at once"
            : Number > 1 && Columns.Sum(column => column.Tiles.Count(sign => sign is '.' or 'o')) < FewestLetters ? $"has fewer than {FewestLetters} free letters"
            : null;
    }

    /// <param name="Tiles">The lowest first.</param>
    sealed record Column(string Tiles, bool HasPet)
    {
        bool IsDesigned => Tiles.All(sign => char.IsLetter(sign) && sign != 'o');

        public object Stored() => new { ip = HasPet, mch = Tiles.Length, il = IsDesigned ? Tiles : null, tlcr = Flags("#"), tlsw = Flags("%@"), tlbl = Flags("o@") };

        string? Flags(string signs) => Tiles.Any(signs.Contains) ? string.Concat(Tiles.Select(sign => signs.Contains(sign) ? 'x' : '-')) : null;
    }
}
