using System.Numerics;

namespace Engine;

/// <summary>
/// The picture the game is drawn in. Layouts are authored in points, 1080 × 1920 at least: a taller phone has more height, a tablet more width.
/// Beyond these shapes the picture is centred in the window, and what fills it fills the window too. World units are tenths of the picture's height.
/// </summary>
public static class Screen
{
    public const float DesignWidth = 1080, DesignHeight = 1920;
    const float Widest = 0.78f, Tallest = 0.45f, WideFrom = 1.2f;

    /// <summary>The window in pixels.</summary>
    public static Vector2 WindowPixels { get; private set; } = new(DesignWidth, DesignHeight);

    /// <summary>The picture in pixels, and its top left corner in the window.</summary>
    public static Vector2 Pixels { get; private set; } = WindowPixels;
    public static Vector2 PixelOrigin { get; private set; }

    /// <summary>The picture in points.</summary>
    public static Vector2 Points { get; private set; } = WindowPixels;

    /// <summary>The window in points, the picture in its middle.</summary>
    public static Vector2 WindowPoints => WindowPixels / PixelsPerPoint;

    /// <summary>From 6:5 on the parts of a <see cref="Stage"/> stand side by side.</summary>
    public static bool IsWide => WindowPixels.X >= WideFrom * WindowPixels.Y;

    /// <summary>Where things may stand, around the picture's centre.</summary>
    public static Vector2 Room => IsWide ? WindowPoints : Points;

    /// <summary>The window has another shape than the picture.</summary>
    internal static bool HasMargins => WindowPixels != Pixels;

    public static float PixelsPerPoint => Pixels.Y / Points.Y;
    public static float PointsPerUnit => Points.Y / 10;

    /// <summary>The nearest length of whole pixels: what moves by such looks the same everywhere, and needs drawing only once.</summary>
    public static float WholePixels(float points) => MathF.Round(points * PixelsPerPoint) / PixelsPerPoint;

    /// <summary>Something visible changed since the last drawn frame.</summary>
    public static bool IsStale { get; internal set; } = true;

    public static event Action? Resized;

    /// <summary>Counts the changes, for those that look at the picture themselves.</summary>
    internal static long Changes { get; private set; }

    public static void Redraw()
    {
        IsStale = true;
        Changes++;
    }

    public static void Resize(float width, float height)
    {
        if (width < 1 || height < 1)
            return;
        if (WindowPixels != new Vector2(width, height))
            Pointer.Cancel();
        WindowPixels = new(width, height);
        Pixels = new(Math.Min(width, MathF.Round(height * Widest)), Math.Min(height, MathF.Round(width / Tallest)));
        PixelOrigin = Vector2.Round((WindowPixels - Pixels) / 2);
        Points = Pixels / Math.Min(Pixels.X / DesignWidth, Pixels.Y / DesignHeight);
        Redraw();
        foreach (var root in Scenes.AllRoots())
            root.SurroundingsChanged();
        Guard.Tell(Resized, static listener => listener());
    }

    /// <summary>From window pixels, y down, to points from the picture's centre, y up.</summary>
    public static Vector2 FromWindow(Vector2 pixel)
    {
        var inside = (pixel - PixelOrigin) / PixelsPerPoint - Points / 2;
        return new(inside.X, -inside.Y);
    }

    public static Vector2 ToWindow(Vector2 point) => (new Vector2(point.X, -point.Y) + Points / 2) * PixelsPerPoint + PixelOrigin;

    internal static void Reset()
    {
        Resized = null;
        Resize(DesignWidth, DesignHeight);
    }
}
