using Game;

namespace QMB.Minigames.WordFill;

/// <summary>A square of a board or a shape, counted from the upper left.</summary>
public readonly record struct Cell(int X, int Y)
{
    public bool IsBeside(Cell other) => Math.Abs(X - other.X) + Math.Abs(Y - other.Y) == 1;

    /// <param name="way">'h' mirrors left to right, 'v' top to bottom, 'r' is a quarter turn to the right.</param>
    /// <param name="width">Of what is turned.</param>
    /// <param name="height">Likewise.</param>
    public Cell Turn(char way, int width, int height) => way switch
    {
        'h' => this with { X = width - 1 - X },
        'v' => this with { Y = height - 1 - Y },
        'r' => new(height - 1 - Y, X),
        _ => this,
    };
}

/// <summary>How a word can lie: "4b|-4.-3.12" has its letters' numbers row by row, one or more ways for the same squares.</summary>
public sealed class WFLShapeDef
{
    readonly List<Cell[]> ways;

    /// <summary>Two characters; the first one is the word's length.</summary>
    public string Id { get; }

    public WFLShapeDef(string data)
    {
        var fields = data.Split('|');
        Id = fields[0];
        ways = [.. fields.Skip(1).Select(way => Read(way.Split('.')))];
    }

    static Cell[] Read(string[] rows) =>
        [.. rows.SelectMany((row, y) => row.Select((mark, x) => (Mark: mark, Cell: new Cell(x, y)))).Where(square => square.Mark != '-').OrderBy(square => square.Mark).Select(square => square.Cell)];

    /// <summary>The squares of a word's letters in order, forwards or backwards.</summary>
    public Cell[] GenerateShape()
    {
        var way = ways[Random.Shared.Next(ways.Count)];
        return Random.Shared.Next(2) == 0 ? way : [.. way.Reverse()];
    }
}

/// <summary>Shapes that cover a board: "3+6|3a,6c|3b,6b" has the lengths of its words, and then each way to lay them.</summary>
public sealed class WFLComb
{
    readonly int[] lengths;

    /// <summary>In each of them a shape begins on the first free square. After its id may follow how it is turned.</summary>
    public IReadOnlyList<string> BuildDirectives { get; }

    /// <summary>Letters on the board.</summary>
    public int Size => lengths.Sum();

    public WFLComb(string data)
    {
        var fields = data.Split('|');
        lengths = [.. fields[0].Split('+').Select(int.Parse)];
        BuildDirectives = fields[1..];
    }

    public bool CanSupport(WFCategory category) => lengths.CountBy(length => length).All(need => category.Words(need.Key).Count >= need.Value);
}

/// <summary>A theme's words by their length.</summary>
public sealed class WFCategory(string name, Dictionary<string, string> words)
{
    public string Name => name;
    public IReadOnlyList<string> Words(int length) => words.GetValueOrDefault($"{length}")?.Split('-') ?? [];
}
