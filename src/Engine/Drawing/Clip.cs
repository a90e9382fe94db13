using SkiaSharp;

namespace Engine;

/// <summary>Shows the children only inside the object's rectangle, with rounded corners if wanted.</summary>
public sealed class Clip : Component
{
    public float Radius { get; set; }

    internal void Apply(SKCanvas canvas, SKRect bounds)
    {
        if (Radius > 0)
            canvas.ClipRoundRect(new SKRoundRect(bounds, Radius), antialias: true);
        else
            canvas.ClipRect(bounds);
    }
}
