namespace Engine;

/// <summary>Leads softly back to rest what would otherwise jump there.</summary>
sealed class SettleTween(SceneObject target, Jolt from, float seconds, Ease ease) : JoltTween(target, seconds)
{
    protected override Jolt At(float progress) => from * (1 - ease.At(progress));
}
