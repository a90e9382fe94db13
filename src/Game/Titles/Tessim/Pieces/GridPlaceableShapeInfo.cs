/*
 * Decides while a piece is dragged whether it is meant for the trash or for cells of the board,
 * and acts on that when it is let go. FindTarget stores the decision in isMarkedForDiscard and
 * highlightedCells; CanResolveAction and ResolveAction only read them. Subclasses say which cells
 * the piece would take and what it does there. A piece that can't act goes through
 * SnapBackAndReset, which clears both.
 */
using Game;

namespace Tessim;

/// <summary>A piece for the board. Over the trash it can be thrown away in place of it.</summary>
public abstract class GridPlaceableShapeInfo(int shapeId, BlockColorType color, IReadOnlyCollection<(int Row, int Column)> template, ShapeSource source)
    : ShapeInfo(shapeId, color, template, source)
{
    const float DiscardSeconds = 0.25f, StoreSeconds = 0.25f;

    /// <summary>The latest place found: there it falls.</summary>
    protected IReadOnlyList<GridCell> highlightedCells { get; private set; } = [];

    protected bool isMarkedForDiscard { get; private set; }

    /// <summary>The cells that it would take here; none where it can't lie.</summary>
    protected abstract IReadOnlyList<GridCell> CanPlaceAtCurrentWorldPos();

    protected override void FindTarget(PointerEvent e)
    {
        var wasMarked = isMarkedForDiscard;
        // Only pieces of the tray can be thrown away, not those from a powerup's button.
        isMarkedForDiscard = initSource == ShapeSource.Tray && TrashPlace.Instance is { } trash && trash.Takes(e.Position);
        if (isMarkedForDiscard)
        {
            StopHighlighting();
            // The drag has just put the piece above the finger, so it is drawn onto the bin again
            // at every move.
            Object.ScreenPosition = TrashPlace.Instance!.Object.ScreenPosition;
            // The shrinking and the wobble start once, on entering.
            if (wasMarked)
                return;
            Object.KillTweens();
            Object.ScaleTo(0.2f, DiscardSeconds);
            TrashPlace.Instance.Wobble();
            return;
        }
        // Back from the bin, the piece grows to the board's size again.
        if (wasMarked)
        {
            Object.KillTweens();
            Object.ScaleTo(1, LiftSeconds);
        }
        // While the board is locked no cells are found, so a piece let go then returns home.
        HighlightCellsMarkedByShape(Play.GridCellsInteractable ? CanPlaceAtCurrentWorldPos() : []);
    }

    void HighlightCellsMarkedByShape(IReadOnlyList<GridCell> targetBlocks)
    {
        // Most moves stay over the same cells; the search for full lines and the new marks are
        // spared then.
        if (targetBlocks.SequenceEqual(highlightedCells))
            return;
        highlightedCells = targetBlocks;
        Board.marks.Show(targetBlocks, Tile.ColorOf(Color).colorValue, LinesFinished(targetBlocks));
    }

    protected virtual IReadOnlyList<Line> LinesFinished(IReadOnlyList<GridCell> cells) => cells.Count > 0 ? Play.FullLines(cells) : [];

    void StopHighlighting()
    {
        highlightedCells = [];
        Board.marks.Hide();
    }

    /// <summary>
    /// Asks without opening the store. If the trash can't be paid for, SnapBackAndReset offers it.
    /// </summary>
    protected override bool CanResolveAction() => isMarkedForDiscard ? Play.CanUsePowerup(PowerUpType.Trash, showStoreIfOOC: false) : highlightedCells.Count > 0;

    protected sealed override void ResolveAction()
    {
        if (isMarkedForDiscard)
            Play.UsePowerup(PowerUpType.Trash, freeUsage: false);
        else
            Place();
        // Only now, because Place still reads the highlighted cells.
        StopHighlighting();
    }

    /// <summary>Does its work on <see cref="highlightedCells"/>.</summary>
    protected abstract void Place();

    public override void SnapBackAndReset()
    {
        StopHighlighting();
        base.SnapBackAndReset();
        // Needs the mark from the drag, so the mark is cleared after it.
        if (isMarkedForDiscard)
            Play.CanUsePowerup(PowerUpType.Trash, showStoreIfOOC: true, StoreSeconds);
        isMarkedForDiscard = false;
    }
}
