namespace Game;

/// <summary>Tells when its object gets another size.</summary>
public sealed class DimensionChangeDetector : Component
{
    public Action? OnDimensionChange;

    protected override void OnResized() => OnDimensionChange?.Invoke();
}
