/*
 * A bomb that is aimed by its middle at one cell of the board and clears it with its neighbours,
 * filled or not. The cells found while dragging are the ones cleared on release. One dealt in the
 * tray is free; one from the button has to be affordable and is paid for when it goes off.
 */
using Game;

namespace Tessim;

/// <summary>Clears the cell under it and all around.</summary>
public sealed class PowerupBombShapeInfo(ShapeSource source) : GridPlaceableShapeInfo(SHAPE_ID, BlockColorType.None, [(0, 0)], source)
{
    /// <summary>
    /// Negative, so that it can't be taken for an id of the shape list.
    /// </summary>
    public const int SHAPE_ID = -100;

    public const int Radius = 1;

    protected override string PictureOf((int Row, int Column) cell) => Tile.Bomb;

    protected override IReadOnlyList<GridCell> CanPlaceAtCurrentWorldPos()
    {
        var at = Board.PlaceOf(Object.ScreenPosition);
        var (row, column) = ((int)MathF.Round(at.X), (int)MathF.Round(at.Y));
        // The middle must be over a cell that is on; near the edge, fewer than nine cells may be
        // found.
        if (Play.CellAt(row, column) is not { isOn: true })
            return [];
        return [.. Play.Around(row, column, Radius)];
    }

    /// <summary>
    /// It fills nothing, so no line can be announced.
    /// </summary>
    protected override IReadOnlyList<Line> LinesFinished(IReadOnlyList<GridCell> cells) => [];

    /// <summary>
    /// The base has already checked the price of the trash, so a discarded bomb isn't asked for its
    /// own.
    /// </summary>
    protected override bool CanResolveAction() =>
        base.CanResolveAction() && (isMarkedForDiscard || initSource == ShapeSource.Tray || Play.CanUsePowerup(PowerUpType.Bomb, showStoreIfOOC: false));

    protected override void Place()
    {
        // Progress is counted before the cells are cleared, while they still hold their contents.
        Play.UpdateGoalProgress([.. highlightedCells]);
        foreach (var cell in highlightedCells)
            cell.ClearCell(0);
        Board.Explode(Object.ScreenPosition);
        Play.UsePowerup(PowerUpType.Bomb, freeUsage: initSource == ShapeSource.Tray);
    }
}
