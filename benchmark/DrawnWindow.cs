using Engine;
using SkiaSharp;

namespace Benchmark;

/// <summary>A window that nobody sees. The game is drawn in it as in any other, in its present size.</summary>
sealed class DrawnWindow : IDisposable
{
    readonly SKSurface surface = SKSurface.Create(new SKImageInfo((int)Screen.WindowPixels.X, (int)Screen.WindowPixels.Y, SKColorType.Bgra8888, SKAlphaType.Opaque));

    public DrawnWindow() => Picture = new(surface);

    public KeptPicture Picture { get; }

    /// <summary>Milliseconds from the input to the finished picture.</summary>
    public double Frame() => Work.Time(() => Loop.Frame(1 / 60.0, () => Picture.Draw()));

    public void Dispose() => surface.Dispose();
}
