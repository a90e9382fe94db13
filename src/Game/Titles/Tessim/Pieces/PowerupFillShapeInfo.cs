/*
 * A one-cell piece that is placed like an ordinary one but counts as the use of a powerup, free if
 * it came from the tray.
 */
namespace Tessim;

/// <summary>A single tile that counts as every colour.</summary>
public sealed class PowerupFillShapeInfo(ShapeSource source) : FillShapeInfo(SHAPE_ID, BlockColorType.ColorRainbow, [(0, 0)], source)
{
    public const int SHAPE_ID = -101;

    /// <summary>
    /// A single cell looks the same in every turn, so a tap neither turns it nor reports a turn.
    /// </summary>
    public override void OnClicked() { }

    /// <summary>
    /// Unlike other pieces it is refused by the trash and goes home.
    /// </summary>
    protected override bool CanResolveAction() =>
        !isMarkedForDiscard && highlightedCells.Count > 0 && (initSource == ShapeSource.Tray || Play.CanUsePowerup(PowerUpType.Fill, showStoreIfOOC: false));

    protected override void Place()
    {
        base.Place();
        Play.UsePowerup(PowerUpType.Fill, freeUsage: initSource == ShapeSource.Tray);
    }
}
