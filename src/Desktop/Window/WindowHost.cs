using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The game in a window of its own.</summary>
sealed unsafe class WindowHost : Host
{
    /// <summary>Milliseconds after which a paused game looks for signals and later starts.</summary>
    const int LongestSleep = 250;

    readonly IGame game;
    readonly string? placeFile;
    readonly GameWindow window;
    readonly DisplayWatch display;
    readonly WindowInput input;
    readonly Pacer pacer = new();
    readonly DesktopNotices notices;
    readonly Action draw;
    readonly GCHandle<WindowHost> self;
    Speakers? speakers;

    /// <summary>What can wait comes after the first picture, one thing a frame.</summary>
    readonly Queue<Action> postponed;

    /// <param name="begin">Starts the game with the clock that it is to take for the time of day.</param>
    public WindowHost(IGame game, (int Width, int Height)? size, string dataFolder, Action<TimeProvider> begin)
    {
        this.game = game;
        Clipboard.Read = () => SDL_GetClipboardText() ?? "";
        Clipboard.Write = text => SDL_SetClipboardText(text);
        Browser.Open = address => SDL_OpenURL(address.AbsoluteUri);
        notices = new(game.Title);
        if (DesktopNotices.ArePossible)
            DesktopNotice.Show = notices.Show;

        var wanted = size is var (width, height) ? WindowPlace.Centred(width, height) : (WindowPlace?)null;
        placeFile = size == null ? Path.Combine(dataFolder, "window.json") : null;
        var kept = placeFile == null ? null : WindowPlace.Read(placeFile);
        var expected = wanted ?? WindowPlace.Expect(kept);
        Screen.Resize(expected.Width * expected.Density, expected.Height * expected.Density);
        // Opening a window takes as long as making the game's world: each has a thread of its own.
        var beginning = Task.Run(() =>
        {
            begin(TimeProvider.System);
            Loop.Frame(0);
        });
        try
        {
            StartVideo(game.Title);
            window = new(game.Title, wanted ?? WindowPlace.Choose(kept));
            display = new(window.Handle);
            input = new(window.Handle);
        }
        finally
        {
            // Also without a window: what has begun is not to be left in the middle.
            Task.WaitAny(beginning);
        }
        beginning.GetAwaiter().GetResult();
        window.Fit();
        pacer.Slack = window.IsSynchronised ? 0.002 : 0;
        draw = window.Draw;
        self = new(this);
        postponed = new([() => window.SetIcon(game.Icon), () => speakers = new(), Listen]);
        SDL_AddEventWatch(&WhileResized, GCHandle<WindowHost>.ToIntPtr(self));
    }

    /// <summary>Where starts of the same game that come later make themselves known.</summary>
    public required SingleInstance Later { get; init; }

    static void StartVideo(string title)
    {
        SDL_SetHint(SDL_HINT_APP_NAME, title);
        // The host answers to signals itself, and a small window is no reason to switch the desktop's effects off.
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"u8);
        SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0"u8);
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"u8);
        if (OperatingSystem.IsLinux())
        {
            // Where no driver works, GLX ends the process; EGL says so, and the game goes on without one.
            SDL_SetHint(SDL_HINT_VIDEO_FORCE_EGL, "1"u8);
            // Without a Wayland session there is no point in asking for one, and its library would complain.
            if (Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") == null)
                SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11"u8);
        }
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new StartException($"There is no display to open a window on ({SDL_GetError()}). --headless plays without one.");
    }

    protected override void Turn()
    {
        SDL_Event e;
        speakers?.SetPaused(Loop.IsPaused);
        if (Loop.IsPaused)
            SDL_WaitEventTimeout(null, LongestSleep);
        // First the sleep, then what happened meanwhile: a touch is seen in the very next picture.
        var seconds = pacer.Wait();
        while (SDL_PollEvent(&e))
            Handle(e);
        input.OfferKeyboard();
        while (Later.TryTake(out var link))
        {
            ComeToFront();
            if (link.Length > 0)
                game.Open(link);
        }
        while (notices.TryTake(out var then))
        {
            ComeToFront();
            then();
        }
        Frame(seconds, window.IsCovered ? null : draw);
        if (window.IsShown && postponed.TryDequeue(out var next))
            next();
    }

    void Listen() => Later.Listen();

    void ComeToFront()
    {
        SDL_RestoreWindow(window.Handle);
        SDL_RaiseWindow(window.Handle);
    }

    void Handle(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                Loop.Quit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                window.Fit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                window.Expose();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                Loop.SetPaused(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
            case SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                Loop.SetPaused(false);
                break;
            default:
                input.Handle(e);
                break;
        }
    }

    /// <summary>
    /// Some systems keep the program inside its event poll for as long as the window's edge is dragged: the game goes on from there.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool WhileResized(nint host, SDL_Event* e)
    {
        if (e->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && e->window.data1 == 1 && GCHandle<WindowHost>.FromIntPtr(host).Target is { } shown)
        {
            shown.window.Fit();
            shown.Frame(shown.pacer.Wait(), shown.draw);
        }
        return true;
    }

    public override void Dispose()
    {
        if (placeFile != null)
            window.Place?.Keep(placeFile);
        display.Dispose();
        speakers?.Dispose();
        window.Dispose();
        SDL_Quit();
        self.Dispose();
        base.Dispose();
    }
}
