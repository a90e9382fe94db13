using SkiaSharp;

namespace Desktop;

/// <summary>What Skia draws on, and how that gets into the window.</summary>
interface IWindowSurface : IDisposable
{
    /// <summary>Held back by the display's own refresh.</summary>
    bool IsSynchronised { get; }

    SKSurface Resize(int width, int height);

    /// <summary>What was drawn stays for the next frame.</summary>
    bool KeepsPicture { get; }

    /// <param name="changed">The areas that may look different now, in pixels.</param>
    void Present(ReadOnlySpan<SKRectI> changed);
}
