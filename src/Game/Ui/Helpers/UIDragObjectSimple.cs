namespace Game;

/// <summary>Lets the finger carry an object about.</summary>
public sealed class UIDragObjectSimple : Component, IDrag
{
    public SceneObject? m_transform;

    public void OnDrag(PointerEvent e) => (m_transform ?? Object).ScreenPosition += e.Delta;
}
