using SkiaSharp;

namespace Game;

/// <summary>The shapes that the shared parts are cut from. One with another outline has a <see cref="Shape.Form"/>, one with more on it a <see cref="Shape.Finish"/>.</summary>
public partial class Skin
{
    /// <summary>The paper that popups and the lobby's signs are written on.</summary>
    public virtual Shape Card(float radius) => new()
    {
        Fill = PanelFace,
        Radius = radius,
        Lip = new(14, Palette.Hex("#E0C79E")),
        Shadow = new(26, 34, Deep.Fade(0.55f)),
    };

    /// <summary>A tinted field on a card.</summary>
    public virtual Shape Field(float radius) => new() { Fill = Sand, Radius = radius };

    /// <summary>The dark left page of a wide card, for light text.</summary>
    public virtual Shape Page() => new() { Fill = new(Calm.Face.Colors[^1], Calm.Edge, Night), Radius = 34 };

    /// <summary>A dark plate for light text over the ground.</summary>
    public virtual Shape Plate(float alpha) => new() { Fill = Night.Fade(alpha), Radius = Shape.Round, Outline = new(3, SKColors.White.Fade(0.26f)), Shadow = Look.Shade(6) };

    /// <summary>Makes a large button, or paints it anew in another tone.</summary>
    public virtual void PaintPush(Shape push, Tone tone, float height) =>
        (push.Fill, push.Lip, push.Gloss, push.Radius, push.Shadow) = (tone.Face, new(height * 0.085f, tone.Edge), tone.IsBright ? 0.36f : 0, MathF.Min(height / 2, 56), Look.Shade(18));

    /// <summary>A round button, quiet for most and red for the cross that closes.</summary>
    public virtual Shape Knob(float radius, Tone tone) => new() { Fill = tone.Face, IsOval = true, Lip = new(radius * 0.13f, tone.Edge), Shadow = Look.Shade(radius * 0.18f) };

    /// <summary>The track of a progress bar, and what fills it.</summary>
    public virtual Shape BarTrack() => new() { Fill = Night.Fade(0.66f), Radius = Shape.Round };
    public virtual Shape BarFill() => new() { Fill = BarFace, Radius = Shape.Round, Gloss = 0.3f };

    /// <summary>A tile with a letter on it.</summary>
    public virtual Shape Tile(float size) => new()
    {
        Fill = TileFace,
        Radius = size * 0.2f,
        Lip = new(size * 0.06f, SandEdge),
        Shadow = new(size * 0.07f, size * 0.065f, Deep.Fade(0.33f)),
    };

    /// <summary>An empty place that holds a coin; like all others where none is given.</summary>
    public Gradient? Treasure { get; init; }

    /// <summary>An empty place of the board.</summary>
    public virtual Shape Cell(float size) => new()
    {
        Fill = Landscapes.HasDarkSky(Background.Current) ? Palette.Hex("#6480C2").Fade(0.95f) : Palette.Hex("#1C2B66").Fade(0.93f),
        Radius = size * 0.2f,
        Outline = new(size * 0.032f, SKColors.White.Fade(0.68f)),
    };
}
