using SkiaSharp;

namespace Content.Art.Titles;

/// <summary>A picture behind a title's screens, for tall windows and for wide ones.</summary>
/// <param name="Name">Of its resources.</param>
/// <param name="Paint">
/// Told the room to fill, in points. In a tall one the phone's screen lies from 0, 0 to 1080, 1920, in a wide one that of a window of 16:9 from 0, 0 to 1920, 1080; what is beyond shows
/// in windows of other shapes.
/// </param>
/// <param name="Veil">Lies over it behind letters: a colour with its opacity, such as "#A0102040".</param>
/// <param name="Dark">Whether the picture calls for light letters.</param>
/// <param name="Drift">What moves in front of it: one of the game's effects, such as "Petals".</param>
public sealed record Ground(string Name, Action<SKCanvas, SKRect> Paint, string Veil, bool Dark = true, string Drift = "")
{
    internal const string WideEnding = "-wide";

    internal static readonly SKRect Tall = Around(1080, 1920, 1920f * Landscape.Width / Landscape.Height), Wide = Around(1920, 1080, 2520);

    internal object Record => new { Dark, Drift, Veil };

    static SKRect Around(float width, float height, float whole) => SKRect.Create((width - whole) / 2, 0, whole, height);
}
