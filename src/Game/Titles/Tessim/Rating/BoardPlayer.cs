using Game;

namespace Tessim;

/// <summary>Plays the game on the screen as a good player would, and says each move as a script's steps.</summary>
static class BoardPlayer
{
    static GamePlay Play => GamePlay.Instance!;
    static BlockShapeSpawner Tray => BlockShapeSpawner.Instance!;

    /// <summary>The board waits for the player. A lesson does too.</summary>
    public static bool IsExpected => GamePlay.Instance is { IsOver: false, CurrentLevel: not null } && !Popups.BlockGame && Tray.Shapes.Any() && !Tray.IsBusy
        && (TutorialSteps.Current is TutorialId.SHAPE_ROTATE or TutorialId.POWERUP_BOMB or TutorialId.POWERUP_FILL or TutorialId.POWERUP_TRASH || !Dimmer.IsShown && !Popups.AreShown);

    /// <summary>None when nothing can be done.</summary>
    public static IReadOnlyList<string> NextMove(bool wins = true) => TutorialSteps.Current switch
    {
        TutorialId.SHAPE_ROTATE => [$"tap {NameOf(Tray.Shapes.First())}"],
        TutorialId.POWERUP_BOMB => ["drag Bomb to Board"],
        TutorialId.POWERUP_FILL => ["drag Rainbow to Board"],
        TutorialId.POWERUP_TRASH => [$"drag {NameOf(Tray.Shapes.First())} to Trash"],
        _ => Choose(wins) is { } move ? StepsFor(move) : wins ? GetOn() : GiveUp(),
    };

    public static Strategist.Move? Choose(bool wins = true) => Choose([.. Tray.Slots.Select(slot => slot.Shape.OrNone())], wins: wins);

    public static IReadOnlyList<string> StepsFor(Strategist.Move move)
    {
        var (slot, place) = (Tray.Slots[move.Piece], move.Place);
        var turns = (place.Turn - slot.Shape!.rotationHeading + PieceShape.Turns) % PieceShape.Turns;
        var way = PointerFor(slot.Shape, place) - slot.Object.ScreenPosition;
        return [.. Enumerable.Repeat($"tap {slot.Name}", turns), FormattableString.Invariant($"drag {slot.Name} by {way.X:0},{way.Y:0}")];
    }

    /// <param name="turn">The only one that counts.</param>
    static Strategist.Move? Choose(ShapeInfo?[] tray, int? turn = null, bool wins = true)
    {
        var level = Play.CurrentLevel!;
        var field = new Field(level.gridLayout);
        var (strategist, now, pieces) = (new Strategist(field, level.goals ?? []), Position.Of(level, field), tray.Select(PieceOf).ToArray());
        return wins ? strategist.Choose(now, pieces) : strategist.ChooseWorst(now, pieces);

        Strategist.Piece? PieceOf(ShapeInfo? shape) => shape is not FillShapeInfo ? null
            : turn is { } only ? new([.. field.Places([.. shape.CellsInTurn(only)]).Where(place => place.Turn == 0)], shape.Color)
            : new(field.Places([.. shape.CellsInTurn(0)]), shape.Color);
    }

    /// <summary>Where to let go of a piece as it lies now, or of a helper.</summary>
    public static Vector2? PlaceFor(ShapeInfo shape)
    {
        if (shape is PowerupBombShapeInfo)
        {
            var target = Play.cellGrid.Where(cell => cell.isOn).MaxBy(cell => Play.Around(cell.rowId, cell.columnId, PowerupBombShapeInfo.Radius).Count(near => near.isFilled || near.hasDot));
            return target!.Object.ScreenPosition - ShapeInfo.AboveFinger(1);
        }
        return Choose([shape], shape.rotationHeading) is { Place: var place } ? PointerFor(shape, place with { Turn = shape.rotationHeading }) : null;
    }

    /// <summary>Nothing fits: what helps, the cheapest first, and else the end.</summary>
    static IReadOnlyList<string> GetOn()
    {
        if (Tray.Shapes.FirstOrDefault(shape => shape is PowerupBombShapeInfo) is { } bomb)
            return [$"drag {NameOf(bomb)} to Board"];
        return Play.CurrentGameMode == GameMode.Challenge && GamePlay.IsFree(PowerUpType.Trash) ? [$"drag {NameOf(Tray.Shapes.First())} to Trash"] : GiveUp();
    }

    /// <summary>A quiet game ends by itself.</summary>
    static IReadOnlyList<string> GiveUp() => Play.CurrentGameMode == GameMode.Challenge ? ["tap NoMoreSpace"] : [];

    static string NameOf(ShapeInfo shape) => Tray.Slots.First(slot => slot.Shape == shape).Name;

    /// <summary>Where the finger must be for the piece to lie there.</summary>
    static Vector2 PointerFor(ShapeInfo shape, Place place)
    {
        var cells = shape.CellsInTurn(place.Turn).ToArray();
        var (rows, columns) = (cells.Max(cell => cell.Row) + 1, cells.Max(cell => cell.Column) + 1);
        return GameBoardGenerator.Instance!.ScreenPositionOf(place.Row + (rows - 1) / 2f, place.Column + (columns - 1) / 2f) - ShapeInfo.AboveFinger(rows);
    }
}
