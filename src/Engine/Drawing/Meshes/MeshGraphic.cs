/*
 * Turns quads from a subclass into a picture and shows that until something changes. Draw and
 * Reach both go through Build, which makes the mesh anew for other bounds or another colour;
 * Render then paints it once into a surface of its own.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A graphic made of coloured quads. They are drawn once, finely, and shown as a picture until something changes.</summary>
public abstract class MeshGraphic : Graphic
{
    const float Fineness = 2, MostPixels = 2048;

    Mesh mesh = new();
    Sprite? texture;
    SKImage? picture;
    SKRect extent;
    float pictureScale;
    (SKRect, SKColor) builtFor;

    public Sprite? Texture
    {
        get => texture;
        set => SetMesh(ref texture, value);
    }

    /// <summary>For properties that change the quads.</summary>
    protected void SetMesh<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        MeshChanged();
    }

    /// <summary>Adds the quads, in the object's own coordinates and with <see cref="Graphic.Color"/> worked in.</summary>
    protected abstract override void FillMesh(Mesh filled);

    /// <summary>
    /// Clearing builtFor makes the next Build start over, and the picture has to go with it, as it
    /// shows the old quads.
    /// </summary>
    private protected override void ForgetMesh()
    {
        picture?.Dispose();
        picture = null;
        builtFor = default;
    }

    protected internal override void Draw(SKCanvas canvas, SKRect bounds)
    {
        Build(bounds);
        if (extent.IsEmpty)
            return;
        // An extent of 100 at one pixel per unit gets scale 2, so 200 pixels; one of 4000 is held
        // to 0.512, so 2048.
        var scale = MathF.Min(canvas.PixelsPerUnit() * Fineness, MostPixels / MathF.Max(extent.Width, extent.Height));
        // Growing by up to half keeps the old picture, which saves rendering at each step of a
        // zoom; shrinking keeps it too.
        if (picture == null || scale > pictureScale * 1.5f)
            (picture, pictureScale) = (Render(scale), scale);
        canvas.DrawImage(picture, extent, new SKSamplingOptions(SKFilterMode.Linear), Ink.Fill(SKColors.White));
    }

    protected internal override SKRect? Reach(SKRect bounds)
    {
        Build(bounds);
        return extent;
    }

    void Build(SKRect bounds)
    {
        // A new Color only asks for a redraw, not for a new mesh, so it is compared here.
        if (builtFor == (bounds, Color))
            return;
        ForgetMesh();
        builtFor = (bounds, Color);
        mesh = BuildMesh();
        extent = mesh.Extent;
    }

    SKImage Render(float scale)
    {
        picture?.Dispose();
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(extent.Width * scale), (int)MathF.Ceiling(extent.Height * scale)));
        // Sizes are rounded up to whole pixels, so the scale is taken from the real surface to let
        // the extent fill it exactly.
        surface.Canvas.Scale(surface.Canvas.DeviceClipBounds.Width / extent.Width, surface.Canvas.DeviceClipBounds.Height / extent.Height);
        surface.Canvas.Translate(-extent.Left, -extent.Top);
        mesh.Draw(surface.Canvas, SKBlendMode.SrcOver, texture?.Image);
        return surface.Snapshot();
    }
}
