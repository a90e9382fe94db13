using Game;

namespace Tessim;

/// <summary>All pieces by their numbers.</summary>
public sealed class ShapeBlockList
{
    public ShapeBlockSpawn[] ShapeBlocks = [];

    public static ShapeBlockList Load() => Json.Read<ShapeBlockList>(Resources.Text("game/Tessim/ShapeBlockList") ?? "") ?? throw new InvalidOperationException("There are no pieces");

    public ShapeBlockSpawn? Find(int id) => Array.Find(ShapeBlocks, shape => shape.BlockID == id);
}

public sealed class ShapeBlockSpawn
{
    public int BlockID;

    /// <summary>Row and column of each block, as it lies in the tray.</summary>
    public int[][] shapeBlock = [];

    public IEnumerable<(int Row, int Column)> Cells => shapeBlock.Select(cell => (cell[0], cell[1]));
}
