using SkiaSharp;

namespace Engine;

/// <summary>
/// One frame, in its fixed order: scene changes and input → fixed steps → started hooks → per-frame hooks → routines and delayed calls →
/// tweens → after-frame hooks → layout → draw → end-of-frame routines → preference write → removal of destroyed objects.
/// </summary>
public static class Loop
{
    static int thread = Environment.CurrentManagedThreadId;

    /// <summary>False once the program is ending: nothing may be created any more.</summary>
    public static bool IsPlaying { get; private set; } = true;

    public static bool IsPaused { get; private set; }

    /// <summary>The caller is on the thread that runs the frames. The first frame may have run on another.</summary>
    public static bool IsOnThread => Environment.CurrentManagedThreadId == thread;

    /// <summary>Asks the program to end after this frame.</summary>
    public static bool QuitRequested { get; private set; }

    public static event Action? Quitting;

    /// <summary>Told a few times a second while the window is minimised: for what watches the clock.</summary>
    public static event Action? Resting;

    /// <param name="realSeconds">Time since the last frame.</param>
    /// <param name="draw">Called after the layout when something visible changed.</param>
    public static void Frame(double realSeconds, Action? draw = null)
    {
        thread = Environment.CurrentManagedThreadId;
        Clock.Advance(realSeconds);
        Scenes.HandleRequests();
        Keys.Dispatch();
        Pointer.Dispatch();
        while (Clock.TakeStep())
        {
            Lifecycle.FixedStep();
            Routines.FixedStep();
        }
        Lifecycle.Start();
        Lifecycle.Frame();
        Routines.Frame();
        DelayedCalls.Frame();
        Tweens.Advance();
        Lifecycle.AfterFrame();
        Layouts.Refresh();
        if (Screen.IsStale && draw != null)
            draw();
        else if (!Screen.IsStale)
            Scenes.Settle();
        Routines.EndOfFrame();
        Preferences.Flush();
        Lifecycle.RemoveDead();
    }

    /// <summary>What passes for a frame while the game is paused.</summary>
    public static void Rest()
    {
        Guard.Tell(Resting, static listener => listener());
        Preferences.Flush();
    }

    public static void Quit() => QuitRequested = true;

    /// <summary>The window was minimised or came back.</summary>
    public static void SetPaused(bool paused)
    {
        if (IsPaused == paused)
            return;
        IsPaused = paused;
        foreach (var component in Scenes.FindAll<Component>())
            if (paused)
                Guard.Run(component, static c => c.OnPause(true));
            else
                Guard.Run(component, static c => c.OnPause(false));
        Preferences.Flush();
    }

    public static void SetFocus(bool focused)
    {
        foreach (var component in Scenes.FindAll<Component>())
            if (focused)
                Guard.Run(component, static c => c.OnFocus(true));
            else
                Guard.Run(component, static c => c.OnFocus(false));
    }

    /// <summary>Quit hooks, then the last write; afterwards the program may exit.</summary>
    public static void End()
    {
        foreach (var component in Scenes.FindAll<Component>())
            Guard.Run(component, static c => c.OnQuit());
        Guard.Tell(Quitting, static listener => listener());
        IsPlaying = false;
        Preferences.Flush();
    }

    /// <summary>A new, empty world: for tests, and for starting over.</summary>
    public static void Reset()
    {
        // What the old world does as it ends makes nothing for the new one.
        IsPlaying = false;
        Scenes.Reset();
        DelayedCalls.Clear();
        Tweens.Reset();
        Mixer.Reset();
        Layouts.Reset();
        Clock.Reset();
        Pointer.Reset();
        Keys.Reset();
        Screen.Reset();
        Painter.Reset();
        Generation++;
        (IsPlaying, IsPaused, QuitRequested, Quitting, Resting) = (true, false, false, null, null);
    }

    /// <summary>Counts the resets, so that what is remembered from an earlier world can be told as stale.</summary>
    public static int Generation { get; private set; }
}
