/*
 * Makes a board and holds its words, each with the cells of its letters. Create reads a directive,
 * takes a random word for each item, lays its shape on the first free cell and then mixes the
 * whole board; Lesson gives fixed boards. Letters and IsAnswer are read from the answers, so paths
 * and size have to change together, as they do in Turn.
 */
using Game;

namespace QMB.Minigames.WordFill;

/// <summary>A board that the words of one theme cover.</summary>
public sealed class WordFillLevel
{
    readonly List<(string Word, Cell[] Path)> answers = [];

    public string Category { get; }
    public int Width { get; private set; }
    public int Height { get; private set; }

    /// <summary>Each with the squares of its letters in order.</summary>
    public IReadOnlyList<(string Word, Cell[] Path)> Answers => answers;

    /// <summary>
    /// Sizes other than 6, 9, 12 and 16 give 4 by 5.
    /// </summary>
    public WordFillLevel(string category, int size)
    {
        Category = category;
        (Width, Height) = size switch { 6 => (3, 2), 9 => (3, 3), 12 => (3, 4), 16 => (4, 4), _ => (4, 5) };
    }

    /// <summary>The two boards to learn it by.</summary>
    public static WordFillLevel Lesson(int level)
    {
        var lesson = new WordFillLevel(level == 0 ? "Colors" : "Birds", 6);
        // The second board reads LHE over WON, which leaves HOW to be found as an extra word.
        lesson.answers.AddRange(level == 0
            ? [("RED", [new(1, 0), new(0, 0), new(0, 1)]), ("TAN", [new(2, 0), new(2, 1), new(1, 1)])]
            : [("OWL", [new(1, 1), new(0, 1), new(0, 0)]), ("HEN", [new(1, 0), new(2, 0), new(2, 1)])]);
        return lesson;
    }

    public static WordFillLevel Create(WFLComb combination, string directive, WFCategory category, IReadOnlyDictionary<string, WFLShapeDef> shapes)
    {
        var level = new WordFillLevel(category.Name, combination.Size);
        foreach (var item in directive.Split(','))
        {
            // The item's first digit selects the words, its first two characters name the shape,
            // and each character after them is a turn. Words already on the board are left out; at
            // least one must remain, or the pick below fails.
            var free = category.Words(item[0] - '0').Except(level.answers.Select(answer => answer.Word)).ToList();
            var path = shapes[item[..2]].GenerateShape();
            foreach (var way in item[2..])
                path = Turned(path, way);
            level.AddShape(free[Random.Shared.Next(free.Count)], path);
        }
        level.Mix();
        return level;
    }

    static Cell[] Turned(Cell[] path, char way)
    {
        // Measured anew for each turn, since a quarter turn swaps the sides. The path has to begin
        // at 0 both ways.
        var (width, height) = (path.Max(cell => cell.X) + 1, path.Max(cell => cell.Y) + 1);
        return Array.ConvertAll(path, cell => cell.Turn(way, width, height));
    }

    /// <summary>The first square of its upper row comes on the board's first free one.</summary>
    void AddShape(string word, Cell[] path)
    {
        var first = Cells.First(cell => !answers.Exists(answer => answer.Path.Contains(cell)));
        // With the first free cell at (2, 0), a path of (1, 0), (0, 1), (1, 1) has its anchor at X
        // = 1 and becomes (2, 0), (1, 1), (2, 1).
        var anchor = path.Where(cell => cell.Y == 0).MinBy(cell => cell.X);
        answers.Add((word, Array.ConvertAll(path, cell => new Cell(cell.X - anchor.X + first.X, cell.Y + first.Y))));
    }

    /// <summary>Row by row.</summary>
    public IEnumerable<Cell> Cells => Enumerable.Range(0, Width * Height).Select(index => new Cell(index % Width, index / Width));

    public char this[Cell cell]
    {
        get
        {
            // The cell must belong to an answer: otherwise path is null and IndexOf throws.
            var (word, path) = answers.Find(answer => answer.Path.Contains(cell));
            return word[Array.IndexOf(path, cell)];
        }
    }

    void Mix()
    {
        if (Random.Shared.Next(2) == 0)
            Turn('h');
        if (Random.Shared.Next(2) == 0)
            Turn('v');
        // A quarter turn would change the sides of a board that is not square.
        if (Width == Height && Random.Shared.Next(2) == 0)
            Turn('r');
    }

    /// <inheritdoc cref="Cell.Turn"/>
    public void Turn(char way)
    {
        // Paths are turned by the old size, so the sides are swapped after the loop.
        for (var i = 0; i < answers.Count; i++)
            answers[i] = (answers[i].Word, Array.ConvertAll(answers[i].Path, cell => cell.Turn(way, Width, Height)));
        if (way == 'r')
            (Width, Height) = (Height, Width);
    }

    /// <summary>Whether the letters of these squares are one of the answers, and in its own place.</summary>
    public bool IsAnswer(string word, IReadOnlyCollection<Cell> path) => answers.Exists(answer => answer.Word == word && answer.Path.ToHashSet().SetEquals(path));
}
