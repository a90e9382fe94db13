using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Benchmark;

/// <summary>The least program that shows a Skia picture in an SDL window: what the start of the game is measured against.</summary>
static unsafe class BareWindow
{
    public static int Run()
    {
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            return 1;
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        var window = SDL_CreateWindow("bare", 540, 960, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        var gl = SDL_GL_CreateContext(window);
        using var context = GRContext.CreateGl(GRGlInterface.Create());
        using var target = new GRBackendRenderTarget(540, 960, 0, 8, new GRGlFramebufferInfo(0, 0x8058));
        using var surface = SKSurface.Create(context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        surface.Canvas.Clear(SKColors.Orange);
        context.Flush();
        SDL_GL_SwapWindow(window);
        Console.WriteLine("shown");
        SDL_GL_DestroyContext(gl);
        SDL_Quit();
        return 0;
    }
}
