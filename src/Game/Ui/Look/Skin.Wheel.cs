using SkiaSharp;

namespace Game;

/// <summary>The letter wheel of a title.</summary>
public partial class Skin
{
    /// <summary>Its disc, which has the letters on a ring of 0.66 of its radius, the first one on top.</summary>
    public virtual Shape Wheel(int letters) => new()
    {
        IsOval = true,
        Fill = new(Palette.Hex("#F4F7FF").Fade(0.93f), Palette.Hex("#DFE6F6").Fade(0.93f)),
        Outline = new(10, SKColors.White.Fade(0.9f)),
        Shadow = Look.Shade(24),
    };

    /// <summary>What each letter lies on; none where it lies on the disc itself.</summary>
    public virtual Shape? WheelLetter() => null;

    /// <summary>Lights up behind a letter that the finger has taken, in the accent's colour.</summary>
    public virtual Shape Picked() => new() { IsOval = true, Gloss = 0.3f, Lip = new(9, new(0xD4, 0xB4, 0xA0)), Shadow = Look.Shade(9) };

    /// <summary>Of a letter that the finger has taken.</summary>
    public SKColor PickedInk { get; init; } = SKColors.White;

    /// <summary>The line through the letters.</summary>
    public virtual Polyline Line() => new() { Width = LineWidth };
    public float LineWidth { get; init; } = 34;
    public SKColor LineColor { get => field == default ? Accent : field; init; }

    /// <summary>What the finger draws the line with. It points to the right.</summary>
    public virtual SceneObject? Needle() => null;
}
