using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Draws into memory and copies the picture into the window, for machines without OpenGL.</summary>
sealed unsafe class MemorySurface(SDL_Window* window) : IWindowSurface
{
    readonly SDL_Renderer* renderer = SDL_CreateRenderer(window, (byte*)null);
    SDL_Texture* texture;
    SKBitmap? bitmap;
    SKSurface? surface;

    public bool IsSynchronised => false;

    public SKSurface Resize(int width, int height)
    {
        Free();
        texture = SDL_CreateTexture(renderer, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, SDL_TextureAccess.SDL_TEXTUREACCESS_STREAMING, width, height);
        bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        return surface = SKSurface.Create(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes);
    }

    public void Present()
    {
        SDL_UpdateTexture(texture, null, bitmap!.GetPixels(), bitmap.RowBytes);
        SDL_RenderTexture(renderer, texture, null, null);
        SDL_RenderPresent(renderer);
    }

    public void Dispose()
    {
        Free();
        SDL_DestroyRenderer(renderer);
    }

    void Free()
    {
        if (surface == null)
            return;
        surface.Dispose();
        bitmap!.Dispose();
        SDL_DestroyTexture(texture);
    }
}
