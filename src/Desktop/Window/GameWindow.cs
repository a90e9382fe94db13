/*
 * Opens a hidden window, with a graphics card's surface if possible and one in memory otherwise,
 * and draws the engine's picture into it. The canvas follows the window's size in pixels:
 * MakeCanvas renews it, and Fit also tells the engine. Draw paints, shows the window the first
 * time and presents the parts that changed. Expose makes the next Draw present the whole picture.
 */
using System.Numerics;
using Engine;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The window itself, and the picture in it.</summary>
sealed unsafe class GameWindow : IDisposable
{
    const int SmallestWidth = 180, SmallestHeight = 320;

    readonly IWindowSurface surface;
    SKSurface? canvas;
    KeptPicture? kept;
    /// <summary>
    /// Pixels of the present canvas, which can be more than the window's own units on a dense
    /// display.
    /// </summary>
    Vector2 size;
    bool isExposed;

    public GameWindow(string title, WindowPlace place)
    {
        surface = (GlSurface.IsWorthwhile ? OpenWithCard(title, place) : null) ?? OpenInMemory(title, place);
        MakeCanvas();
    }

    public SDL_Window* Handle { get; private set; }

    /// <summary>The display holds frames back until its next refresh.</summary>
    public bool IsSynchronised => surface.IsSynchronised;

    public bool IsShown { get; private set; }

    /// <summary>Nobody would see a new picture, as far as the system tells.</summary>
    public bool IsCovered => IsShown && !Painter.IsCaptureWanted && (SDL_GetWindowFlags(Handle) & SDL_WindowFlags.SDL_WINDOW_OCCLUDED) != 0;

    IWindowSurface? OpenWithCard(string title, WindowPlace place)
    {
        GlSurface.Prepare();
        Handle = Open(title, place, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        var card = Handle == null ? null : GlSurface.Create(Handle, RefreshRate);
        // OpenInMemory opens another window and overwrites Handle, so this one would be left
        // without an owner.
        if (card == null && Handle != null)
            SDL_DestroyWindow(Handle);
        return card;
    }

    MemorySurface OpenInMemory(string title, WindowPlace place)
    {
        MemorySurface.Prepare();
        Handle = Open(title, place, 0);
        return Handle != null ? new(Handle) : throw new StartException($"No window could be opened: {SDL_GetError()}");
    }

    static SDL_Window* Open(string title, WindowPlace place, SDL_WindowFlags flags)
    {
        // Hidden until Draw has a first picture, so no empty window appears.
        flags |= SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        var window = SDL_CreateWindow(title, place.Width, place.Height, flags);
        if (window == null)
            return null;
        SDL_SetWindowMinimumSize(window, SmallestWidth, SmallestHeight);
        SDL_SetWindowPosition(window, place.X, place.Y);
        return window;
    }

    int RefreshRate
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(Handle));
            // Rounded to whole frames: 59.94 becomes 60, which also serves when SDL knows no mode.
            return mode == null ? 60 : (int)MathF.Round(mode->refresh_rate);
        }
    }

    /// <summary>Gives the engine and Skia the window's present size.</summary>
    public void Fit()
    {
        MakeCanvas();
        // Compared with the engine's size, not the canvas's: the constructor makes a canvas
        // without telling the engine, so a first Fit may have to resize although the canvas stays.
        if (Screen.WindowPixels != size)
            Screen.Resize(size.X, size.Y);
    }

    void MakeCanvas()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(Handle, &width, &height);
        // An unchanged size keeps the canvas, and with it the kept picture.
        if (canvas != null && size == new Vector2(width, height))
            return;
        size = new(width, height);
        canvas = surface.Resize(width, height);
        // Renewed with the canvas, because it was made for the old one. Null where the surface
        // doesn't keep its picture, and Draw then paints everything.
        kept = surface.KeepsPicture ? new(canvas) : null;
    }

    /// <summary>The system has lost what the window showed.</summary>
    public void Expose()
    {
        isExposed = true;
        Screen.Redraw();
    }

    /// <summary>The window appears with its first picture in it.</summary>
    public void Draw()
    {
        // The whole picture, unless the kept one can name smaller parts below.
        ReadOnlySpan<SKRectI> changed = [new(0, 0, (int)Screen.WindowPixels.X, (int)Screen.WindowPixels.Y)];
        // The pattern with var matches whatever it gets; it stands first so that kept.Draw runs in
        // any case. The checks behind it decide just whether its parts suffice: a window not yet
        // shown, or exposed, needs everything.
        if (kept == null)
            Painter.Draw(canvas!);
        else if (kept.Draw() is var parts && IsShown && !isExposed)
            changed = parts;
        isExposed = false;
        // If showing fails, IsShown stays false and the next Draw tries again.
        if (!IsShown)
            IsShown = SDL_ShowWindow(Handle);
        surface.Present(changed);
    }

    public void SetIcon(SKImage? icon)
    {
        if (icon == null)
            return;
        using var bitmap = SKBitmap.FromImage(icon);
        using var pixels = bitmap.Copy(SKColorType.Rgba8888);
        // SDL uses these pixels without copying them, so the bitmap must outlive the surface.
        // Skia's Rgba8888 and SDL's ABGR8888 name the same byte order on little-endian machines.
        var picture = SDL_CreateSurfaceFrom(pixels.Width, pixels.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(Handle, picture);
        SDL_DestroySurface(picture);
    }

    /// <summary>None while it is minimised or fills the display: that is no place to come back to.</summary>
    public WindowPlace? Place
    {
        get
        {
            if ((SDL_GetWindowFlags(Handle) & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED)) != 0)
                return null;
            int x, y, width, height;
            SDL_GetWindowPosition(Handle, &x, &y);
            // In window units, as Open takes them, not in pixels; the density goes along
            // separately.
            SDL_GetWindowSize(Handle, &width, &height);
            return new(x, y, width, height, SDL_GetWindowPixelDensity(Handle));
        }
    }

    public void Dispose()
    {
        // The surface was built on the window, so it goes first.
        surface.Dispose();
        SDL_DestroyWindow(Handle);
    }
}
