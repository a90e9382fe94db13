namespace Engine;

/// <summary>What has a say in a layout: each change arranges it anew.</summary>
public abstract class LayoutPart : Component
{
    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        if (HasObject)
            Object.LayoutChanged();
    }

    protected internal override void OnEnabled() => Object.LayoutChanged();
    protected internal override void OnDisabled() => Object.LayoutChanged();
}
