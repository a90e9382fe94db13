using System.Numerics;
using Engine;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The window itself, and the picture in it.</summary>
sealed unsafe class GameWindow : IDisposable
{
    const int PointsPerInch = 96, SmallestWidth = 180, SmallestHeight = 320;

    readonly IWindowSurface surface;
    SKSurface? canvas;

    public GameWindow(string title, WindowPlace place)
    {
        GlSurface.Prepare();
        Handle = Open(title, place, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        var gl = Handle == null ? null : GlSurface.Create(Handle, RefreshRate);
        if (gl == null)
        {
            if (Handle != null)
                SDL_DestroyWindow(Handle);
            Handle = Open(title, place, 0);
            if (Handle == null)
                throw new StartException($"No window could be opened: {SDL_GetError()}");
        }
        surface = gl ?? (IWindowSurface)new MemorySurface(Handle);
        Fit();
    }

    public SDL_Window* Handle { get; }

    /// <summary>The display holds frames back until its next refresh.</summary>
    public bool IsSynchronised => surface.IsSynchronised;

    public bool IsShown { get; private set; }

    static SDL_Window* Open(string title, WindowPlace place, SDL_WindowFlags flags)
    {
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
            return mode == null ? 60 : (int)MathF.Round(mode->refresh_rate);
        }
    }

    /// <summary>Gives the engine and Skia the window's present size.</summary>
    public void Fit()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(Handle, &width, &height);
        if (canvas != null && Screen.WindowPixels == new Vector2(width, height))
            return;
        Screen.Dpi = PointsPerInch * SDL_GetWindowDisplayScale(Handle);
        Screen.Resize(width, height);
        canvas = surface.Resize(width, height);
    }

    /// <summary>The window appears with its first picture in it.</summary>
    public void Draw()
    {
        Painter.Draw(canvas!);
        if (!IsShown)
            IsShown = SDL_ShowWindow(Handle);
        surface.Present();
    }

    public void SetIcon(SKImage icon)
    {
        using var bitmap = SKBitmap.FromImage(icon);
        using var pixels = bitmap.Copy(SKColorType.Rgba8888);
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
            SDL_GetWindowSize(Handle, &width, &height);
            return new(x, y, width, height);
        }
    }

    public void Dispose()
    {
        surface.Dispose();
        SDL_DestroyWindow(Handle);
    }
}
