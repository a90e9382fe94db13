/*
 * Turns each line of the authored boards file into a level and writes the levels as JSON, a
 * hundred to a file. ToLevel parses a line with Board.Read and replays it with Board.Prove. A
 * board that gets stuck there throws, and since ToList gathers all levels first, nothing is
 * written then.
 */
namespace Content.Boards;

/// <summary>The levels of the title whose boards are pictures: finds the ways to each word, and proves that no order of finding them gets stuck.</summary>
public sealed class BoardMaker : Maker
{
    internal const string Folder = "titles/Ombrel", File = "boards.txt";
    const int LevelsInFile = 100, LevelsInChapter = 10, Orders = 20;

    sealed record Level(int c, int lvl, string picture, int width, int height, IEnumerable<string> grid, Dictionary<string, IEnumerable<string>> words);

    public override IEnumerable<string> Inputs => [$"{Folder}/{File}"];

    public override void Make(Workspace workspace)
    {
        var levels = System.IO.File.ReadLines(workspace.Authored($"{Folder}/{File}")).Index().AsParallel().AsOrdered().Select(line => ToLevel(line.Index, line.Item)).ToList();
        foreach (var file in levels.Chunk(LevelsInFile))
            workspace.Write($"game/Ombrel/Levels/boards-{file[0].lvl + 1:0000}.json", JsonFile.Bytes(file));
    }

    static Level ToLevel(int index, string line)
    {
        var board = Board.Read(line);
        board.Prove(Orders);
        // Whole division groups ten levels, so index 37 gives 3 and 37. Trimming turns the picture
        // "-" of the lesson boards into an empty name.
        return new(index / LevelsInChapter, index, board.Picture.Trim('-'), board.Width, board.Height,
            string.Concat(board.Rows()).Select(letter => letter.ToString()),
            board.Paths.ToDictionary(word => word.Key, word => word.Value.Select(path => string.Join('|', path.Select(tile => $"{tile.X},{tile.Y}")))));
    }
}
