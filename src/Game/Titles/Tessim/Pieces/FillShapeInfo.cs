using Game;

namespace Tessim;

/// <summary>An ordinary piece: a tap turns it, and it fills the cells that it falls into.</summary>
public class FillShapeInfo(int shapeId, BlockColorType color, IReadOnlyCollection<(int Row, int Column)> template, ShapeSource source = ShapeSource.Tray)
    : GridPlaceableShapeInfo(shapeId, color, template, source)
{
    /// <summary>So many cells away from where it is held it still falls into place.</summary>
    const float Generosity = 0.7f;

    public override void OnClicked()
    {
        RotateShape();
        Play.NotifyShapeRotated(this);
    }

    /// <summary>The nearest place where it fits.</summary>
    protected override IReadOnlyList<GridCell> CanPlaceAtCurrentWorldPos()
    {
        var first = Cells[0];
        var at = Board.PlaceOf(ScreenPositionOf(first)) - new Vector2(first.Row, first.Column);
        var (row, column) = ((int)MathF.Round(at.X), (int)MathF.Round(at.Y));
        return (from near in neighbours
                let place = new Vector2(row + near.Row, column + near.Column)
                let distance = Vector2.Distance(place, at)
                where distance < Generosity || near == default
                orderby distance
                select Play.CheckShapeCanPlace(row + near.Row, column + near.Column, Cells)).FirstOrDefault(cells => cells != null) ?? [];
    }

    static readonly (int Row, int Column)[] neighbours = [(0, 0), (-1, 0), (1, 0), (0, -1), (0, 1)];

    protected override void Place()
    {
        foreach (var (index, cell) in highlightedCells.Index())
            cell.AddBlockColorFill(Color).Land(ScreenPositionOf(index));
        AudioController.Sounds?.PlayGameSpecificSound("TileLand", 0);
    }
}
