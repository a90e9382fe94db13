using Game;

namespace Tessim;

/// <summary>The bin goes to a piece of the tray, or a piece comes to it.</summary>
public sealed class TessimTrashShapeButton() : TessimPowerupShapeButton(PowerUpType.Trash)
{
    protected override bool IsUnlockedIn(Level level) => true;

    protected override void OnModeEntered() => Dimmer.Show([.. BlockShapeSpawner.Instance!.Slots.Select(slot => slot.Object), Object]);
}
