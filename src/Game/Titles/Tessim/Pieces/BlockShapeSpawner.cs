/*
 * Keeps the places of the tray filled and judges whether their pieces still fit on the board. Init
 * comes first: it readies the pools and the chances for the current mode and level, then restores
 * saved pieces or deals new ones. FillShapeContainer deals only into a wholly empty tray, Keep
 * copies the tray into the level, and CheckSoon plans the check that marks each piece and tells
 * GamePlay whether any can be placed. GamePlay and its current level must exist before any of this
 * runs.
 */
using Game;

namespace Tessim;

/// <summary>The tray: deals three pieces when all are used, and finds out whether the game can go on.</summary>
public sealed class BlockShapeSpawner : Singleton<BlockShapeSpawner>
{
    /// <summary>
    /// Chances are counted in hundredths of a percent, so AllChances is 100 %.
    /// </summary>
    const int MostTries = 100, NoPowerup = 0, Bomb = 1, Rainbow = 2, AllChances = 10_000;
    const float CheckAfter = 0.2f, RenewAfter = 0.1f;

    /// <summary>
    /// Both pools ask for their contents only when they refill, so a new mode or a change in the
    /// level's removed colours isn't seen before that.
    /// </summary>
    readonly PiecePool<int> shapes = new(() => MorvaneGameEcon.Instance.GetAllowedShapeIdsForMode(Play.CurrentGameMode));
    readonly PiecePool<BlockColorType> colors = new(() => BlockColor.STANDARD_REGULAR_COLORS.Except(Play.CurrentLevel!.colorsRemoved));
    RandomSet powerups = new(replacement: true);
    DelayedCall? check;

    public IReadOnlyList<BlockSpawnerNode> Slots { get; } = [.. Enumerable.Range(0, Level.Slots).Select(BlockSpawnerNode.View)];

    /// <summary>
    /// Skips the empty places, so there may be fewer pieces than slots, or none.
    /// </summary>
    public IEnumerable<ShapeInfo> Shapes => Slots.Select(slot => slot.Shape.OrNone()).OfType<ShapeInfo>();

    /// <summary>It isn't known yet whether the pieces fit.</summary>
    public bool IsBusy => check is { IsPending: true };

    static GamePlay Play => GamePlay.Instance!;
    static MorvaneGameEcon Econ => MorvaneGameEcon.Instance;

    /// <summary>
    /// Starts the tray for the current level. Null for the saved pieces means a fresh deal.
    /// </summary>
    public void Init(List<ShapeInfoData>? shapesData)
    {
        DestroyShapes();
        // Refilled by hand because the pools may still hold the shapes and colours of another mode
        // or level.
        shapes.Refill();
        colors.Refill();
        var level = Play.CurrentLevel!.levelId;
        var (bomb, rainbow) = (Chance(Econ.bombBlockAPChance, Econ.powerupBombTutorialLevel), Chance(Econ.rainbowBlockAPChance, Econ.powerupFillTutorialLevel));
        powerups = new(replacement: true);
        // With 0.5 % each and both levels reached, bomb and rainbow get 50 each and 9,900 remain
        // for ordinary pieces. Knobs that add up to more than 100 % would make the rest negative,
        // hence the lower bound of 0.
        powerups.add(NoPowerup, Math.Max(0, AllChances - bomb - rainbow));
        powerups.add(Bomb, bomb);
        powerups.add(Rainbow, rainbow);
        // One saved id that the shape list doesn't know spoils the whole tray, and all of it is
        // dealt anew. Negative ids are left out of the test, since empty places and powerups
        // aren't in that list.
        if (shapesData == null || shapesData.Any(data => data.shapeId >= 0 && Econ.shapeBlockList.Find(data.shapeId) == null))
        {
            FillShapeContainer();
            GameProgressManager.SaveGame();
            return;
        }
        // A place saved as empty gives no shape and stays empty.
        foreach (var (slot, data) in Slots.Zip(shapesData))
            if (CreateShapeWithID(data.shapeId, data.shapeColor) is { } shape)
                slot.Take(shape, data.turn);
        // Deals only if every saved place was empty; otherwise it just stores the restored pieces
        // and plans the check.
        FillShapeContainer();

        // Turns percent into hundredths and cuts off the rest: 0.5 becomes 50, and anything below
        // 0.01 becomes 0.
        int Chance(float percent, int fromLevel) => level >= fromLevel ? (int)(percent * 100) : 0;
    }

    /// <summary>Deals when the tray is empty, and writes what is in it into the level.</summary>
    public void FillShapeContainer()
    {
        // A piece that was placed is destroyed, but its slot still refers to it. Without the sweep
        // the tray would never look empty.
        foreach (var slot in Slots)
            slot.Sweep();
        // All ids are chosen before the first piece is laid. A colour is drawn for powerups too,
        // though they don't show it.
        if (Slots.All(slot => slot.Shape == null))
            foreach (var (slot, id) in Slots.Zip(GetRandomShapeIds(Econ.IsEasyMode(), Slots.Count)))
                slot.Take(CreateShapeWithID(id, colors.Draw())!);
        Keep();
        CheckSoon();
    }

    /// <summary>
    /// Writes empty places as well, so that a used piece doesn't come back from the saved level.
    /// </summary>
    public void Keep()
    {
        foreach (var slot in Slots)
            if (slot.Shape is { } shape)
                Play.CurrentLevel!.SetUsableShapeData(slot.SpawnerId, shape.ShapeId, shape.Color, shape.rotationHeading);
            else
                Play.CurrentLevel!.SetUsableShapeData(slot.SpawnerId, ShapeInfo.NULL_SHAPE_ID, BlockColorType.None);
    }

    /// <param name="isEasyMode">Only pieces that fit, and one beside the other.</param>
    List<int> GetRandomShapeIds(bool isEasyMode, int quantity)
    {
        var free = Play.cellGrid.Where(cell => cell.CanBeFilled).ToHashSet();
        // Cells that easy mode has reserved for the pieces drawn so far, and the ids of those
        // pieces.
        var (kept, drawn) = (new List<GridCell>(), new List<int>());
        // Powerups are dealt only outside easy mode, and only while the board has a free cell with
        // no free neighbour.
        var hasPowerups = !isEasyMode && free.Any(IsHole);
        // Once the reserved cells are as many as the free ones, no further piece could fit, so
        // shape 0 is dealt without a search. On a full board that holds from the first piece on,
        // as 0 equals 0.
        while (drawn.Count < quantity)
            drawn.Add((hasPowerups ? powerups.roll() : NoPowerup) switch
            {
                Rainbow => PowerupFillShapeInfo.SHAPE_ID,
                Bomb => PowerupBombShapeInfo.SHAPE_ID,
                _ => free.Count == kept.Count ? 0 : DrawShape(),
            });
        // The reservation lasts only for this deal; left in place it would lock the cells for the
        // player.
        foreach (var cell in kept)
            cell.isInteractable = true;
        return drawn;

        int DrawShape()
        {
            for (var attempt = 1; ; attempt++)
            {
                var id = shapes.Draw();
                // After 99 pieces that didn't fit, the 100th is dealt unchecked. This switches off
                // the parameter itself, so the remaining pieces of this deal are unchecked too,
                // and the loop always ends.
                isEasyMode &= attempt < MostTries;
                if (!isEasyMode)
                    return id;
                // Only the unturned shape is tried, so an easy piece fits just as it is dealt.
                if (Play.CanPlaceShape([.. Econ.shapeBlockList.Find(id)!.Cells]) is not { } cells)
                    continue;
                // Reserves the cells, so that the next piece has to find room beside this one.
                foreach (var cell in cells)
                    cell.isInteractable = false;
                kept.AddRange(cells);
                return id;
            }
        }

        // Looks at the four direct neighbours; one that doesn't exist counts as blocked, so a
        // corner cell needs only two filled ones.
        bool IsHole(GridCell cell) => new[] { (-1, 0), (1, 0), (0, -1), (0, 1) }.All(way => Play.CellAt(cell.rowId + way.Item1, cell.columnId + way.Item2) is not { CanBeFilled: true });
    }

    /// <summary>
    /// Gives null only for the id of an empty place. A colour that isn't a standard one becomes
    /// Color1. Any other id must be in the shape list, so callers test it first.
    /// </summary>
    static ShapeInfo? CreateShapeWithID(int id, BlockColorType color) => id switch
    {
        ShapeInfo.NULL_SHAPE_ID => null,
        PowerupBombShapeInfo.SHAPE_ID => new PowerupBombShapeInfo(ShapeSource.Tray),
        PowerupFillShapeInfo.SHAPE_ID => new PowerupFillShapeInfo(ShapeSource.Tray),
        _ => new FillShapeInfo(id, BlockColor.STANDARD_REGULAR_COLORS.Contains(color) ? color : BlockColorType.Color1, [.. Econ.shapeBlockList.Find(id)!.Cells]),
    };

    /// <summary>For testers: another piece in this place.</summary>
    public void Deal(int slot, int shapeId)
    {
        if (shapeId is not (PowerupFillShapeInfo.SHAPE_ID or PowerupBombShapeInfo.SHAPE_ID) && Econ.shapeBlockList.Find(shapeId) == null)
            return;
        // Take only replaces the reference, so the old piece has to be destroyed here.
        Slots[slot].DestroyShape();
        Slots[slot].Take(CreateShapeWithID(shapeId, colors.Draw())!);
        Keep();
        CheckSoon();
    }

    void CheckSoon()
    {
        // A newer request replaces the waiting one: after several changes in a row there is one
        // check, 0.2 seconds after the last.
        check?.Cancel();
        check = After(CheckAfter, CheckIfAvailableShapesArePlaceable, realTime: true);
    }

    /// <summary>Pieces that fit nowhere fade; those that fit when turned show that.</summary>
    public void CheckIfAvailableShapesArePlaceable()
    {
        // The last piece was used in this very frame: the next ones are dealt at its end.
        if (!Shapes.Any())
            return;
        var canFit = false;
        foreach (var slot in Slots)
        {
            if (slot.Shape.OrNone() is not { } shape)
            {
                slot.ToggleRotationIcon(false);
                continue;
            }
            // Tries the present turn first and then goes on clockwise: from 3 the order is 3, 0,
            // 1, 2. So a piece that already fits needs no turn, and otherwise the fewest taps are
            // found. The cast to int? makes "none" null, which would otherwise look like turn 0.
            var turn = Enumerable.Range(0, PieceShape.Turns).Select(step => (shape.rotationHeading + step) % PieceShape.Turns).Cast<int?>().FirstOrDefault(turn => Fits(shape, turn!.Value));
            shape.SetPlaceableStatus(turn == shape.rotationHeading, turn ?? -1);
            var needsTurn = turn != null && turn != shape.rotationHeading;
            if (needsTurn)
                MorvanePlayer.Instance.rotationPrompted[Play.CurrentGameMode] = true;
            slot.ToggleRotationIcon(needsTurn);
            canFit |= turn != null;
        }
        Play.TellShapesChecked(canFit);

        // A bomb counts as fitting whatever the board looks like, so a tray that holds one can
        // always go on.
        static bool Fits(ShapeInfo shape, int turn) => shape switch
        {
            PowerupBombShapeInfo => turn == 0,
            _ => Play.CanPlaceShape([.. shape.CellsInTurn(turn)]) != null,
        };
    }

    /// <summary>
    /// Both answers rest on the latest check. New pieces count as placeable until then, and an
    /// empty tray gives true here and null below.
    /// </summary>
    public bool IsAllPiecesUnplaceable() => Shapes.All(shape => !shape.Placeable && !shape.PlaceableWithRotation);
    public ShapeInfo? AnyUnplaceablePieces() => Shapes.FirstOrDefault(shape => !shape.Placeable && !shape.PlaceableWithRotation);

    public void DestroyShapes()
    {
        foreach (var slot in Slots)
            slot.DestroyShape();
    }

    public void RegenerateNewShapes()
    {
        // The tray must be empty before the delayed call, or FillShapeContainer would deal
        // nothing.
        DestroyShapes();
        After(RenewAfter, () =>
        {
            FillShapeContainer();
            GameProgressManager.SaveGame();
        }, realTime: true);
    }
}
