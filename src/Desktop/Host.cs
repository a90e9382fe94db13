/*
 * Calls Turn until the engine asks to quit or SIGINT or SIGTERM sets wasStopped, then ends the
 * engine even when a turn has thrown.
 */
using System.Runtime.InteropServices;
using Engine;

namespace Desktop;

/// <summary>Runs the engine's frames, and the script between them, until the game ends.</summary>
public abstract class Host : IDisposable
{
    readonly PosixSignalRegistration[] signals;
    /// <summary>
    /// Volatile, since signal handlers run on another thread than the loop.
    /// </summary>
    volatile bool wasStopped;

    protected Host()
    {
        signals = [PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop), PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop)];

        void Stop(PosixSignalContext signal)
        {
            // Without this the process would end at once, before Run reaches Loop.End.
            signal.Cancel = true;
            wasStopped = true;
        }
    }

    public Script? Script { get; set; }

    public void Run()
    {
        try
        {
            while (!Loop.QuitRequested && !wasStopped)
                Turn();
        }
        finally
        {
            Loop.End();
        }
    }

    /// <summary>Waits for the next frame and runs it.</summary>
    protected abstract void Turn();

    protected void Frame(double seconds, Action? draw)
    {
        // Comes before the pause check, so a script goes on while the engine rests.
        Script?.Frame(seconds);
        if (Loop.IsPaused)
            Loop.Rest();
        else
            Loop.Frame(seconds, draw);
    }

    public virtual void Dispose()
    {
        foreach (var signal in signals)
            signal.Dispose();
        GC.SuppressFinalize(this);
    }
}
