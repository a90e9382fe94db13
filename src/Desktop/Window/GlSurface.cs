using System.Runtime.InteropServices;
using Engine;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Draws on the window's OpenGL context.</summary>
sealed unsafe class GlSurface : IWindowSurface
{
    const uint Rgba8 = 0x8058, VendorName = 0x1F00, RendererName = 0x1F01;
    const int StencilBits = 8;

    /// <summary>Milliseconds that what wasn't drawn again stays on the graphics card.</summary>
    const long Kept = 2000;

    readonly SDL_Window* window;
    readonly SDL_GLContextState* gl;
    readonly GRContext context;
    GRBackendRenderTarget? target;
    SKSurface? surface;

    GlSurface(SDL_Window* window, SDL_GLContextState* gl, GRContext context)
    {
        this.window = window;
        this.gl = gl;
        this.context = context;
    }

    public bool IsSynchronised { get; private init; }
    public bool KeepsPicture => false;

    /// <summary>Without a graphics card, OpenGL is only imitated: slowly, and by all cores.</summary>
    public static bool IsWorthwhile => !OperatingSystem.IsLinux()
        || File.Exists("/dev/nvidiactl") || File.Exists("/dev/dxg") || Directory.Exists("/dev/dri") && Directory.EnumerateFiles("/dev/dri", "renderD*").Any();

    public static void Prepare()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, StencilBits);
    }

    /// <summary>Null where the machine has no usable OpenGL.</summary>
    public static GlSurface? Create(SDL_Window* window, int refreshRate)
    {
        var gl = SDL_GL_CreateContext(window);
        if (gl == null)
            return null;
        if (GRGlInterface.CreateOpenGl(Find) is { } api && GRContext.CreateGl(api) is { } context)
        {
            (GraphicsCard.Name, GraphicsCard.Vendor) = (Ask(RendererName), Ask(VendorName));
            // At 120 Hz every second refresh, and so on; other displays can't show 60 frames evenly, and only the clock counts.
            var interval = refreshRate % 60 is < 2 or > 58 ? Math.Max(1, (refreshRate + 2) / 60) : 0;
            return new(window, gl, context) { IsSynchronised = SDL_GL_SetSwapInterval(interval) && interval > 0 };
        }
        SDL_GL_DestroyContext(gl);
        return null;
    }

    /// <summary>GLX answers for EGL's functions too, but with ones that can't be called: Skia does without them.</summary>
    static nint Find(string name) => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name);

    static string Ask(uint name) => Marshal.PtrToStringUTF8(((delegate* unmanaged<uint, nint>)Find("glGetString"))(name)) ?? "";

    public SKSurface Resize(int width, int height)
    {
        surface?.Dispose();
        target?.Dispose();
        target = new(width, height, 0, StencilBits, new GRGlFramebufferInfo(0, Rgba8));
        return surface = SKSurface.Create(context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }

    public void Present(ReadOnlySpan<SKRectI> changed)
    {
        context.Flush();
        // Shadows of moving things are kept for each size that they had.
        context.PurgeUnusedResources(Kept);
        SDL_GL_SwapWindow(window);
    }

    public void Dispose()
    {
        surface?.Dispose();
        target?.Dispose();
        context.Dispose();
        SDL_GL_DestroyContext(gl);
    }
}
