namespace Engine;

/// <summary>Leads softly back to rest what would otherwise jump there.</summary>
sealed class SettleTween(SceneObject target, Jolt from, float seconds) : JoltTween(target, seconds)
{
    protected override Jolt At(float progress) => from * (1 - Ease.OutQuad.At(progress));
}
