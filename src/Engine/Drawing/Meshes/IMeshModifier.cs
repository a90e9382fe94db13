namespace Engine;

/// <summary>
/// A component that recolours the graphics on its object: it is given their vertices and changes them. Other graphics than a
/// <see cref="MeshGraphic"/> are drawn as always and then multiplied by the colours, which start as white: a quad for the rectangle, or one for
/// each letter of a text.
/// </summary>
public interface IMeshModifier
{
    void Modify(Mesh mesh);
}
