using SkiaSharp;

namespace Content.Art.Titles;

/// <summary>A picture behind a title's screens, for tall windows and for wide ones.</summary>
/// <param name="Name">Of its resources.</param>
/// <param name="Paint">
/// Told the room to fill, in points. In a tall one the phone's screen lies from 0, 0 to 1080, 1920, in a wide one that of a window of 16:9 from 0, 0 to 1920, 1080; what is beyond shows
/// in windows of other shapes.
/// </param>
/// <param name="Veil">The colour of what lies over it behind letters, as dark as it takes; one with an opacity, such as "#A0102040", stays as it is.</param>
/// <param name="Dark">Whether the picture calls for light letters.</param>
/// <param name="Drift">What moves in front of it: one of the game's effects, such as "Petals".</param>
public sealed record Ground(string Name, Action<SKCanvas, SKRect> Paint, string Veil, bool Dark = true, string Drift = "")
{
    internal static readonly SKRect Tall = Around(1080, 1920, 1920f * Landscape.Width / Landscape.Height), Wide = Around(1920, 1080, 2520);

    /// <summary>
    /// For a picture with something in its middle: puts 0, 0 where that stands, above the lobby's large button, or in a wide window in the left half and a quarter smaller. Gives back
    /// the room as seen from there.
    /// </summary>
    public static SKRect Stand(SKCanvas canvas, SKRect room)
    {
        var (x, y, scale) = Foot(room);
        canvas.Translate(x, y);
        canvas.Scale(scale);
        return new((room.Left - x) / scale, (room.Top - y) / scale, (room.Right - x) / scale, (room.Bottom - y) / scale);
    }

    /// <summary>That place in the room, and the size of things there.</summary>
    public static (float X, float Y, float Scale) Foot(SKRect room) => room.Width > room.Height ? (538, 853, .75f) : (540, 1187, 1);

    static SKRect Around(float width, float height, float whole) => SKRect.Create((width - whole) / 2, 0, whole, height);
}
