using SkiaSharp;

namespace Engine;

/// <summary>Catches touches in the object's rectangle without drawing anything.</summary>
public sealed class TouchArea : Graphic
{
    protected internal override void Draw(SKCanvas canvas, SKRect bounds) { }

    protected internal override SKRect? Reach(SKRect bounds) => bounds;
}
