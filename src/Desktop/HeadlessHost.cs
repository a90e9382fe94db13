using Engine;
using SkiaSharp;

namespace Desktop;

/// <summary>The game without a window: on a clock that doesn't wait, drawn only when someone wants the picture.</summary>
public sealed class HeadlessHost : Host
{
    const double FrameSeconds = 1 / 60.0;

    readonly IGame game;
    readonly SKSurface surface;
    readonly Action draw;
    readonly PlayedClock clock;

    /// <param name="time">The time of day at the first frame.</param>
    /// <param name="begin">Starts the game with the clock that it is to take for the time of day.</param>
    public HeadlessHost(IGame game, (int Width, int Height) size, DateTimeOffset time, Action<TimeProvider> begin)
    {
        this.game = game;
        clock = new(time);
        surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        draw = () =>
        {
            if (Painter.IsCaptureWanted)
                Painter.Draw(surface);
        };
        Screen.Resize(size.Width, size.Height);
        begin(clock);
    }

    protected override void Turn()
    {
        if (Script is { IsOver: true })
            Loop.Quit();
        // Servers take real time, and so do threads, which the script may be waiting for: the clock doesn't race away from their answers.
        if (!Loop.IsPaused && game.AwaitsAnswer)
            Thread.Sleep(TimeSpan.FromSeconds(FrameSeconds));
        else if (Script is null or { IsWaiting: true })
            Thread.Sleep(1);
        clock.Advance(FrameSeconds);
        Frame(FrameSeconds, draw);
    }

    public override void Dispose()
    {
        surface.Dispose();
        base.Dispose();
    }

    sealed class PlayedClock(DateTimeOffset now) : TimeProvider
    {
        public void Advance(double seconds) => now = now.AddSeconds(seconds);
        public override DateTimeOffset GetUtcNow() => now;
    }
}
