using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Draws into memory and copies what has changed into the window, for machines without a graphics card.</summary>
sealed unsafe class MemorySurface(SDL_Window* window) : IWindowSurface
{
    SDL_Surface* pixels;
    SKSurface? surface;

    public bool IsSynchronised => false;
    public bool KeepsPicture => true;

    /// <summary>SDL would otherwise show its copy by OpenGL, which such machines only imitate.</summary>
    public static void Prepare() => SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);

    public SKSurface Resize(int width, int height)
    {
        Dispose();
        pixels = SDL_CreateSurface(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
        return surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque), pixels->pixels, pixels->pitch);
    }

    public void Present(ReadOnlySpan<SKRectI> changed)
    {
        // The window owns it, and has a new one after each change of its size.
        var shown = SDL_GetWindowSurface(window);
        if (shown == null || changed.IsEmpty)
            return;
        var areas = stackalloc SDL_Rect[changed.Length];
        for (var i = 0; i < changed.Length; i++)
        {
            areas[i] = new() { x = changed[i].Left, y = changed[i].Top, w = changed[i].Width, h = changed[i].Height };
            var target = areas[i];
            SDL_BlitSurface(pixels, &areas[i], shown, &target);
        }
        SDL_UpdateWindowSurfaceRects(window, areas, changed.Length);
    }

    public void Dispose()
    {
        surface?.Dispose();
        SDL_DestroySurface(pixels);
        surface = null;
        pixels = null;
    }
}
