using SkiaSharp;

namespace Engine;

/// <summary>Recolouring by <see cref="IMeshModifier"/>s on the same object.</summary>
public abstract partial class Graphic
{
    static readonly SKPaint layer = new();

    Mesh? colors;
    SKRect coloredBounds;

    /// <summary>Asks the object's mesh modifiers again: for them to call when their settings change.</summary>
    public void MeshChanged()
    {
        ForgetMesh();
        Redraw();
    }

    /// <summary>The quads that modifiers may colour.</summary>
    protected virtual void FillMesh(Mesh filled) => filled.AddBox(Object.Cover, SKColors.White);

    private protected virtual void ForgetMesh() => colors = null;

    private protected Mesh BuildMesh()
    {
        var mesh = new Mesh();
        FillMesh(mesh);
        foreach (var component in Object.Components)
            if (component is IMeshModifier modifier && component.IsActive)
                modifier.Modify(mesh);
        return mesh;
    }

    internal void DrawModified(SKCanvas canvas, SKRect bounds)
    {
        if (this is MeshGraphic)
        {
            Draw(canvas, bounds);
            return;
        }
        if (colors == null || coloredBounds != bounds)
        {
            colors = BuildMesh();
            coloredBounds = bounds;
        }
        var saved = Reach(bounds) is { } reach ? canvas.SaveLayer(reach, layer) : canvas.SaveLayer(layer);
        Draw(canvas, bounds);
        colors.Draw(canvas, SKBlendMode.Modulate);
        canvas.RestoreToCount(saved);
    }
}
