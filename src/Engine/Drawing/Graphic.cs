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

    /// <summary>It takes its picture from what was drawn before it, wherever that lies.</summary>
    internal virtual bool ShowsWhatIsBelow => false;

    /// <summary>It fills its whole rectangle, and nothing shows through.</summary>
    internal virtual bool IsSolid => false;

    /// <summary>Its latest place in the window, for pictures that are drawn in parts.</summary>
    internal Footprint? Footprint { get; set; }

    /// <summary>Its pixels are worth keeping while it stands still.</summary>
    protected internal virtual bool IsCostly => false;

    internal StillPicture? Still { get; set; }

    /// <summary>Counts the changes of its picture.</summary>
    internal int Changes { get; private set; }

    /// <summary>What it touches, in parts where that is much less than its whole <see cref="Reach"/>.</summary>
    protected internal virtual void AddParts(SKRect bounds, List<SKRect> parts) => parts.Add(Reach(bounds) ?? anywhere);

    static readonly SKRect anywhere = new(-1e5f, -1e5f, 1e5f, 1e5f);

    /// <summary>Whether a touch at this point, in the object's own coordinates, hits what is drawn.</summary>
    public virtual bool Hits(Vector2 point) => Object.Cover.Contains(point);

    /// <summary>For properties that change the picture.</summary>
    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Redraw();
    }

    /// <summary>Its picture changes with the next frame.</summary>
    protected void Redraw()
    {
        Changes++;
        Screen.Redraw();
    }
}
