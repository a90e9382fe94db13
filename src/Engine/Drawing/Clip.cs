/*
 * Limits a canvas to an object's bounds, by a plain rectangle or, with a positive radius, by a
 * smoothed rounded one.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Shows the children only inside the object's rectangle, with rounded corners if wanted.</summary>
public sealed class Clip : Component
{
    static readonly SKRoundRect rounded = new();

    float radius;

    public float Radius
    {
        get => radius;
        set
        {
            radius = value;
            Screen.Redraw();
        }
    }

    internal void Apply(SKCanvas canvas, SKRect bounds)
    {
        if (radius > 0)
        {
            // At most half the shorter side: radius 30 on 100 by 40 gives 20.
            var corner = MathF.Min(radius, MathF.Min(bounds.Width, bounds.Height) / 2);
            rounded.SetRect(bounds, corner, corner);
            canvas.ClipRoundRect(rounded, antialias: true);
        }
        else
            canvas.ClipRect(bounds);
    }
}
