/*
 * The trash as a draggable piece: it destroys a piece in the tray instead of filling cells.
 * FindTarget remembers the place under it and swells that place, and release pays and empties it.
 * Both ways out, the action and the return home, must bring the place back to its normal size.
 */
using Game;

namespace Tessim;

/// <summary>The bin itself, dragged to a piece of the tray.</summary>
public sealed class PowerupTrashShapeInfo() : ShapeInfo(SHAPE_ID, BlockColorType.None, [(0, 0)], ShapeSource.PowerupButton)
{
    public const int SHAPE_ID = -102;

    const float Swell = 1.2f;

    BlockSpawnerNode? highlightedSpawnerNode;

    protected override string PictureOf((int Row, int Column) cell) => Tile.Trash;

    protected override void FindTarget(PointerEvent e)
    {
        // Measured from the middle of the bin, which floats above the finger. Empty places don't
        // count.
        var found = BlockShapeSpawner.Instance!.Slots.FirstOrDefault(slot => slot.Object.ContainsScreenPoint(Object.ScreenPosition) && slot.Shape != null);
        // Only a change of place starts the scaling, not every move.
        if (found == highlightedSpawnerNode)
            return;
        highlightedSpawnerNode?.Object.ScaleTo(1, PressSeconds);
        found?.Object.ScaleTo(Swell, PressSeconds);
        highlightedSpawnerNode = found;
    }

    /// <summary>
    /// The piece is looked at again on release, since the place may have been emptied since the
    /// last move.
    /// </summary>
    protected override bool CanResolveAction() => highlightedSpawnerNode?.Shape != null && Play.CanUsePowerup(PowerUpType.Trash, showStoreIfOOC: false);

    protected override void ResolveAction()
    {
        Play.UsePowerup(PowerUpType.Trash, freeUsage: false);
        // Can't be null here, because CanResolveAction has just required a place with a piece.
        highlightedSpawnerNode!.DestroyShape();
        highlightedSpawnerNode.Object.ScaleTo(1, PressSeconds);
    }

    public override void SnapBackAndReset()
    {
        highlightedSpawnerNode?.Object.ScaleTo(1, PressSeconds);
        // Forgotten, so that the next drag swells the same place again.
        highlightedSpawnerNode = null;
        base.SnapBackAndReset();
    }
}
