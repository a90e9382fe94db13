using Engine;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The game in a window of its own.</summary>
public sealed unsafe class WindowHost : Host
{
    const int PointsPerInch = 96;

    readonly IGame game;
    readonly string? placeFile;
    readonly SDL_Window* window;
    readonly IWindowSurface surface;
    readonly WindowInput input;
    readonly Pacer pacer = new();
    readonly Action draw;
    SKSurface canvas;
    Speakers? speakers;
    bool hasDrawn;

    public WindowHost(IGame game, (int Width, int Height)? size, string dataFolder)
    {
        this.game = game;
        Start(game.Title);

        placeFile = size == null ? Path.Combine(dataFolder, "window.json") : null;
        var place = WindowPlace.Find(Path.Combine(dataFolder, "window.json"), size);
        window = Open(game.Title, place, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        var gl = window == null ? null : GlSurface.Create(window, RefreshRate);
        if (gl == null)
        {
            if (window != null)
                SDL_DestroyWindow(window);
            window = Open(game.Title, place, 0);
            if (window == null)
                throw new StartException($"No window could be opened: {SDL_GetError()}");
        }
        surface = gl ?? (IWindowSurface)new MemorySurface(window);
        pacer.Slack = surface.IsSynchronised ? 0.002 : 0;
        input = new(window);
        canvas = Fit();
        draw = Draw;
        Clipboard.Read = () => SDL_GetClipboardText() ?? "";
        Clipboard.Write = text => SDL_SetClipboardText(text);
    }

    static void Start(string title)
    {
        SDL_SetHint(SDL_HINT_APP_NAME, title);
        // The host answers to signals itself, and a small window is no reason to switch the desktop's effects off.
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"u8);
        SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0"u8);
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"u8);
        // Without a Wayland session there is no point in asking for one, and its library would complain.
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") == null)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new StartException($"There is no display to open a window on ({SDL_GetError()}). --headless plays without one.");
        GlSurface.Prepare();
    }

    static SDL_Window* Open(string title, WindowPlace place, SDL_WindowFlags flags)
    {
        flags |= SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        var window = SDL_CreateWindow(title, place.Width, place.Height, flags);
        if (window == null)
            return null;
        SDL_SetWindowMinimumSize(window, 180, 320);
        SDL_SetWindowPosition(window, place.X, place.Y);
        return window;
    }

    int RefreshRate
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
            return mode == null ? 60 : (int)MathF.Round(mode->refresh_rate);
        }
    }

    protected override void Turn()
    {
        SDL_Event e;
        if (Loop.IsPaused && Script == null)
            SDL_WaitEvent(null);
        while (SDL_PollEvent(&e))
            Handle(e);
        input.OfferKeyboard();
        Frame(pacer.Wait(), draw);
    }

    void Handle(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                Loop.Quit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
            case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_SCALE_CHANGED:
                canvas = Fit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                Screen.Redraw();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                SetPaused(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
            case SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                SetPaused(false);
                break;
            default:
                input.Handle(e);
                break;
        }
    }

    void SetPaused(bool paused)
    {
        Loop.SetPaused(paused);
        speakers?.SetPaused(paused);
    }

    SKSurface Fit()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        Screen.Dpi = PointsPerInch * SDL_GetWindowDisplayScale(window);
        Screen.Resize(width, height);
        return surface.Resize(width, height);
    }

    void Draw()
    {
        Painter.Draw(canvas);
        surface.Present();
        if (hasDrawn)
            return;
        // The window appears with its first picture in it; what can wait comes after.
        hasDrawn = true;
        SDL_ShowWindow(window);
        surface.Present();
        SetIcon();
        speakers = new();
    }

    void SetIcon()
    {
        if (game.Icon is not { } icon)
            return;
        using var bitmap = SKBitmap.FromImage(icon);
        using var pixels = bitmap.Copy(SKColorType.Rgba8888);
        var picture = SDL_CreateSurfaceFrom(pixels.Width, pixels.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(window, picture);
        SDL_DestroySurface(picture);
    }

    public override void Dispose()
    {
        if (placeFile != null && (SDL_GetWindowFlags(window) & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED)) == 0)
        {
            int x, y, width, height;
            SDL_GetWindowPosition(window, &x, &y);
            SDL_GetWindowSize(window, &width, &height);
            new WindowPlace(x, y, width, height).Keep(placeFile);
        }
        speakers?.Dispose();
        surface.Dispose();
        SDL_DestroyWindow(window);
        SDL_Quit();
        base.Dispose();
    }
}
