using SkiaSharp;

namespace Game;

/// <summary>Multiplies the graphics on its object by colours that depend on the place. After a change of its settings it wants a <see cref="Refresh"/>.</summary>
public abstract class MeshGradient : Component, IMeshModifier
{
    /// <summary>The colour of a vertex, by its index and its place on the object.</summary>
    protected abstract Func<int, Vector2, SKColor> Colors();

    public void Modify(Mesh mesh)
    {
        var color = Colors();
        for (var i = 0; i < mesh.Vertices.Count; i++)
        {
            var vertex = mesh.Vertices[i];
            mesh.Vertices[i] = vertex with { Color = vertex.Color.Times(color(i, vertex.Position)) };
        }
    }

    public void Refresh()
    {
        foreach (var graphic in Object.GetAll<Graphic>())
            graphic.MeshChanged();
    }

    protected override void OnEnabled() => Refresh();
    protected override void OnDisabled() => Refresh();
}
