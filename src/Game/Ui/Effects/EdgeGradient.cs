using SkiaSharp;

namespace Game;

public enum GradientDirection { Vertical = 0, Horizontal = 1 }

/// <summary>Colours what is drawn from its lowest point to its highest, or from left to right, in place of the colours it had.</summary>
public sealed class EdgeGradient : Component, IMeshModifier
{
    public GradientDirection GradientType;

    /// <summary>Moves the end colour this far towards the start.</summary>
    public float Offset;
    public SKColor StartColor = SKColors.White, EndColor = SKColors.Black;

    public void Modify(Mesh mesh)
    {
        if (mesh.Vertices.Count == 0)
            return;
        var (lowest, highest) = (mesh.Vertices.Min(Along), mesh.Vertices.Max(Along));
        for (var i = 0; i < mesh.Vertices.Count; i++)
        {
            var share = UIGradientUtils.InverseLerp(lowest, highest, Along(mesh.Vertices[i])) - Offset;
            mesh.Vertices[i] = mesh.Vertices[i] with { Color = EndColor.Toward(StartColor, Math.Clamp(share, 0, 1)) };
        }
    }

    float Along(Vertex vertex) => GradientType == GradientDirection.Vertical ? vertex.Position.Y : vertex.Position.X;
}
