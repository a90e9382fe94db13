using Game;

namespace Ferrix;

/// <summary>Makes the cushions as large as the highest stack and the number of stacks allow, and sets all of them in their places.</summary>
public sealed class FerrixGameUIResizer : Singleton<FerrixGameUIResizer>
{
    /// <summary>What a pet needs above the highest stack, in tiles.</summary>
    const float PetRoom = 1.1f;

    /// <summary>Between columns, and between rows, where the ears of one cushion lie on the next.</summary>
    static readonly Vector2 tilePadding = new(6, -3);

    public static readonly Vector2 MaxTileSize = new(186, 160);

    Vector2? currentTileSize;

    public Vector2 CurrentTileSize => currentTileSize ?? MaxTileSize;

    static FerrixGameUIController? Board => FerrixGameUIController.Instance;

    protected override void OnResized()
    {
        if (Board?.currentData != null)
            Recalculate();
    }

    /// <summary>At once, whatever moves.</summary>
    public void Recalculate()
    {
        if (Board is not { currentData: { } level } board)
            return;
        var count = Math.Max(1, board.currentColumns.Count);
        var tallest = Math.Max(level.colData.Select(column => Math.Max(column.maxHeight, column.Height)).DefaultIfEmpty(0).Max(), 1);
        var room = new Vector2(Object.Width / count - tilePadding.X, Object.Height / (tallest + PetRoom) - tilePadding.Y);
        var size = MaxTileSize * MathF.Min(1, MathF.Min(room.X / MaxTileSize.X, room.Y / MaxTileSize.Y));
        currentTileSize = size;
        foreach (var (index, column) in board.currentColumns.Index())
        {
            column.Object.At((index - (count - 1) / 2f) * (size.X + tilePadding.X), 0, Anchors.Bottom);
            column.PixelsPerTile = size.Y + tilePadding.Y;
            foreach (var (row, tile) in column.myTiles.Index())
            {
                tile.SetDimension(size);
                tile.Put(column.HeightOf(row));
            }
        }
    }
}
