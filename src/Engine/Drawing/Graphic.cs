using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Something visible in an object's rectangle.</summary>
public abstract partial class Graphic : Component
{
    SKColor color = SKColors.White;

    /// <summary>Tint and opacity.</summary>
    public SKColor Color
    {
        get => color;
        set => Set(ref color, value);
    }

    /// <summary>Opacity alone, 0 to 1.</summary>
    public float Alpha
    {
        get => color.Alpha / 255f;
        set => Color = color.WithAlpha((byte)MathF.Round(Math.Clamp(value, 0, 1) * 255));
    }

    /// <summary>Stops touches from reaching what lies below.</summary>
    public bool Touchable { get; set; } = true;

    /// <summary>Draws with y down and the pivot at the origin; <paramref name="bounds"/> is the object's rectangle.</summary>
    protected internal abstract void Draw(SKCanvas canvas, SKRect bounds);

    /// <summary>All that <see cref="Draw"/> may touch, shadows and the like included; null when that can't be said.</summary>
    protected internal virtual SKRect? Reach(SKRect bounds) => null;

    /// <summary>Whether a touch at this point, in the object's own coordinates, hits what is drawn.</summary>
    public virtual bool Hits(Vector2 point) => Object.Cover.Contains(point);

    /// <summary>For properties that change the picture.</summary>
    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Screen.Redraw();
    }
}
