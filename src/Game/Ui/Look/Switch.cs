/*
 * Shows on or off by the knob's place and the track's colour. View builds the objects and comes
 * first; Set then gives the state, at once or over 0.2 seconds. Both shapes let touches through,
 * so whoever holds the switch handles the tap and calls Set.
 */
using SkiaSharp;

namespace Game;

/// <summary>The track with its knob of something that is on or off. What it stands on is what is tapped.</summary>
public sealed class Switch : Component
{
    const float Width = 124, Height = 68, Inset = 7, Seconds = 0.2f;

    static readonly SKColor off = Palette.Hex("#B9C2DB");

    readonly Shape track = new() { Radius = Shape.Round, Touchable = false }, knob = new() { IsOval = true, Shadow = Look.Shade(5), Touchable = false };

    public bool IsOn { get; private set; }

    public static Switch View()
    {
        var made = new Switch();
        var knob = new SceneObject("knob") { made.knob };
        knob.Size = new(Height - 2 * Inset);
        new SceneObject("switch") { made, made.track, knob }.Size = new(Width, Height);
        return made;
    }

    public void Set(bool isOn, bool instant)
    {
        IsOn = isOn;
        // The knob's middle goes from -28 to 28 around the track's: (124 - 68) / 2.
        var (place, color) = ((isOn ? 1 : -1) * (Width - Height) / 2, isOn ? Palette.Green : off);
        if (instant)
        {
            knob.Object.X = place;
            track.Color = color;
            return;
        }
        knob.Object.MoveTo(new(place, 0), Seconds).Ease(Ease.OutBack);
        track.ColorTo(color, Seconds);
    }
}
