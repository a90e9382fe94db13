using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Says on the screen why the game can't go on. Who started it in a terminal reads it there.</summary>
static unsafe class FailureNotice
{
    static readonly TimeSpan longest = TimeSpan.FromSeconds(15);

    public static void Show(string title, string message, int exitCode)
    {
        if (!Console.IsErrorRedirected)
            return;
        // Nobody may be there to close it.
        using var patience = new Timer(_ => Environment.Exit(exitCode), null, longest, Timeout.InfiniteTimeSpan);
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, message, null);
    }
}
