using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>
/// Ends the program when its display is gone. The graphics driver may keep the main thread busy for ever then, with a game that nobody can see.
/// </summary>
sealed unsafe partial class DisplayWatch : IDisposable
{
    /// <summary>Milliseconds that the main thread has to end by itself.</summary>
    const int Grace = 2000;

    volatile bool isOver;

    /// <summary>Only X11 leaves its clients in that state.</summary>
    public DisplayWatch(SDL_Window* window)
    {
        var display = SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0);
        if (display == 0)
            return;
        var connection = XConnectionNumber(display);
        new Thread(() => Watch(connection)) { IsBackground = true, Name = "Display" }.Start();
    }

    void Watch(int connection)
    {
        var end = new Poll { Descriptor = connection };
        while (!isOver && end.Found == 0)
            poll(&end, 1, -1);
        if (isOver)
            return;
        Console.Error.WriteLine("The display is gone, and the game ends. What was played is saved.");
        Thread.Sleep(Grace);
        _exit(3);
    }

    public void Dispose() => isOver = true;

    /// <summary>Without a wish it only tells of the connection's end.</summary>
    struct Poll
    {
        public int Descriptor;
        public short Wished, Found;
    }

    [LibraryImport("libX11.so.6")]
    private static partial int XConnectionNumber(nint display);

    [LibraryImport("libc")]
    private static partial int poll(Poll* polls, nuint count, int milliseconds);

    [LibraryImport("libc")]
    private static partial void _exit(int code);
}
