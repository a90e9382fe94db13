/*
 * Reads the source once, checks its boards and then writes three kinds of JSON from it: layouts,
 * pieces and chapters. Levels refer to layouts by their place in a section, counted from 1, with 0
 * for no jellies or stones, so reordering drawings in the source changes the numbers in the levels
 * too.
 */
namespace Content.Blocks;

/// <summary>The block game's pieces, boards and chapters below game/Tessim, from blocks.txt.</summary>
public sealed class BlockLevelMaker : Maker
{
    const string Source = "titles/Tessim/blocks.txt", Target = "game/Tessim";
    const int LevelsPerChapter = 10;

    /// <summary>
    /// The order gives each collection its type, from 1 for boards to 4 for loops, and each name
    /// must be a section of the source.
    /// </summary>
    static readonly string[] collections = ["boards", "jellies", "stones", "loops"];

    public override IEnumerable<string> Inputs => [Source];

    public override void Make(Workspace workspace)
    {
        var source = new BlockSource(workspace.Authored(Source));
        // Stops at the first wrong drawing, before anything is written. Pieces are left out, as
        // they may have any size.
        foreach (var drawing in collections.SelectMany(source.Of).Where(drawing => !drawing.IsSquare))
            throw new ContentException($"{drawing.Name} isn't {BlockDrawing.Side} by {BlockDrawing.Side}");

        workspace.Write($"{Target}/GridLayoutDefinitions.json", JsonFile.Bytes(new
        {
            layoutDefinitions = collections.Select((collection, index) => new
            {
                collectionType = index + 1,
                layouts = source.Of(collection).Select(drawing => new
                {
                    columnCount = BlockDrawing.Side,
                    gridData = drawing.Grid,
                    extraGridData = collection == "loops" ? drawing.Loops().Select(step => new { cellId = step.Cell, loopNextCell = step.Next }) : null,
                }),
            }),
        }));
        // The name of a piece must be a whole number, since it becomes the BlockID; int.Parse
        // throws otherwise.
        workspace.Write($"{Target}/ShapeBlockList.json", JsonFile.Bytes(new
        {
            ShapeBlocks = source.Of("pieces").Select(piece => new { BlockID = int.Parse(piece.Name), shapeBlock = piece.Cells.Select(cell => new[] { cell.Row, cell.Column }) }),
        }));
        // Chapters follow the order in the source, not the level numbers: 25 levels give chapters
        // of 10, 10 and 5.
        foreach (var (index, levels) in source.Levels.Chunk(LevelsPerChapter).Index())
            workspace.Write($"{Target}/Levels/Chapter{index + 1}.json", JsonFile.Bytes(new
            {
                cid = index + 1,
                levels = levels.Select(level => new
                {
                    lid = level.Number,
                    goals = level.Goals.Select(goal => new { g = goal.Kind, v = goal.Amount }),
                    nlyid = level.Board,
                    jlyid = level.Jellies,
                    slyid = level.Stones,
                }),
            }));
    }
}
