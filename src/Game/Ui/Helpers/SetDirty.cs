namespace Game;

/// <summary>Has the colours of its graphic worked out anew in every frame, for modifiers that move.</summary>
public sealed class SetDirty : Component
{
    protected override void OnFrame() => Get<Graphic>()?.MeshChanged();
}
