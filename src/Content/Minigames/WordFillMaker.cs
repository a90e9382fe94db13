/*
 * Checks the authored boards against the authored shapes, then writes both as JSON. Make collects
 * the names of the shapes, groups the boards by size and passes each combination to Check, which
 * throws at the first that doesn't add up, before either file is written.
 */
namespace Content.Minigames;

/// <summary>How words lie on the boards of Word Fill: shapes, and the boards that these cover without a gap.</summary>
public sealed class WordFillMaker : Maker
{
    const string Shapes = "minigames/wordfill-shapes.txt", Boards = "minigames/wordfill-boards.txt", Target = "minigames/WordFill";

    public override IEnumerable<string> Inputs => [Shapes, Boards];

    public override void Make(Workspace workspace)
    {
        var shapes = Lines(workspace, Shapes);
        // A shape's name is what stands before its first "|"; boards refer to shapes by it.
        var known = shapes.Select(shape => shape[..shape.IndexOf('|')]).ToHashSet();
        // Parts at the first space only: "9 3+6|3a,6c" has the key "9", and lines of the same size
        // gather under it.
        var boards = Lines(workspace, Boards).Select(line => line.Split(' ', 2)).ToLookup(line => line[0], line => line[1]);
        foreach (var board in boards)
            foreach (var combination in board)
                Check(int.Parse(board.Key), combination.Split('|'), known);
        workspace.Write($"{Target}/shape_def.json", JsonFile.Bytes(shapes));
        workspace.Write($"{Target}/word_fill_configurations.json", JsonFile.Bytes(boards.ToDictionary(board => board.Key)));
    }

    /// <summary>"3+6|3a,6c|6c,3a": each way has shapes of these lengths, which together are as large as the board.</summary>
    static void Check(int size, string[] combination, HashSet<string> known)
    {
        // Sorted, so that a way may list its shapes in any order: both "3a,6c" and "6c,3a" give 3
        // and 6, which fill a board of 9.
        var lengths = combination[0].Split('+').Select(int.Parse).Order().ToList();
        if (lengths.Sum() != size)
            throw new ContentException($"{Boards}: {combination[0]} doesn't fill {size} letters");
        // An item's first character is its length, so one digit is all there is room for, and its
        // first two are the name looked up among the shapes.
        foreach (var way in combination.Skip(1))
            if (way.Split(',') is var items && (!items.Select(item => item[0] - '0').Order().SequenceEqual(lengths) || !items.All(item => known.Contains(item[..2]))))
                throw new ContentException($"{Boards}: {way} isn't made of {combination[0]}");
    }

    static List<string> Lines(Workspace workspace, string file) => [.. File.ReadLines(workspace.Authored(file)).Where(line => line.Length > 0 && !line.StartsWith('#'))];
}
