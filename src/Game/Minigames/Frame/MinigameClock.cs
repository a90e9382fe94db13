using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames;

/// <summary>Beside the hearts: a bar that runs out while the game does.</summary>
public sealed class MinigameClock : Component
{
    const float Height = 48, Late = 0.25f;

    readonly Shape fill = new() { Radius = Shape.Round, Touchable = false };
    readonly Image watch = Icon("stopwatch", 92);
    Func<bool> isRunning = () => false;
    Action expired = () => { };
    float seconds;

    /// <summary>For trying things out: 0 stops all clocks.</summary>
    public static float TimerSpeed { get; set; } = 1;

    public float Left { get; private set; }

    /// <summary>For trying it out: it stands still.</summary>
    public bool IsHeld { get; set; }

    /// <summary>The level has an end.</summary>
    public bool IsCounting => float.IsFinite(seconds);

    /// <param name="isRunning">Asked in every frame: only then time passes.</param>
    public static SceneObject View(out MinigameClock clock, SKColor color, Func<bool> isRunning, Action expired)
    {
        clock = new() { isRunning = isRunning, expired = expired };
        clock.fill.Fill = color;
        var track = new SceneObject("track")
        {
            new Shape { Fill = MinigameSkin.Instance.Ink.Fade(0.28f), Radius = Shape.Round, Touchable = false },
            new SceneObject("room") { new SceneObject("fill") { clock.fill }.Fill() }.Fill(6, 6, 6, 6),
        };
        return new SceneObject("Clock") { clock, track.Fill(), clock.watch.Object.At(0, 4, Anchors.Left) };
    }

    /// <param name="seconds">None: the clock stands still.</param>
    public void Start(float? seconds)
    {
        this.seconds = seconds ?? float.PositiveInfinity;
        Left = this.seconds;
        Show();
    }

    /// <summary>Never more than there was at first.</summary>
    public void Add(float gained)
    {
        Left = MathF.Min(Left + gained, seconds);
        Show();
    }

    protected override void OnFrame()
    {
        if (IsHeld || !IsCounting || Left <= 0 || !isRunning())
            return;
        Left = MathF.Max(0, Left - Clock.Delta * TimerSpeed);
        Show();
        if (Left == 0)
            expired();
    }

    void Show()
    {
        var share = IsCounting ? Left / seconds : 1;
        fill.Object.Anchors = new(Vector2.Zero, new(share, 1));
        fill.Object.Active = share > 0;
        // The last quarter ticks.
        watch.Object.Rotation = share < Late ? 9 * MathF.Sin(Left * MathF.Tau * 2) : 0;
    }
}
