/*
 * Draws flickering bolts along the four sides of the board and passes playing time on to the
 * handler. View builds the object and fills the list of bolts, which Flicker then reshapes from
 * OnFrame. The handler owns the countdown; this component tells it how much time passed, and when
 * to store it.
 */
using SkiaSharp;

namespace Game;

/// <summary>Bolts flicker around the board while a level's time runs. It stands still when the player can't play.</summary>
public sealed class LightningStorm(LightningLevelsEventHandler levels) : Component
{
    const int BoltsASide = 3, Points = 10, FramesBetween = 5;
    const float Jitter = 13, Thickness = 5, LongestStep = 0.25f;
    const byte Faintest = 70;

    /// <summary>Clear of the buttons above the board.</summary>
    static readonly Vector2 inside = new(1, 10 / 11f);

    static readonly SKColor color = new(140, 220, 255);

    readonly List<Polyline> bolts = [];
    bool isAway;
    int frames;

    public static SceneObject View(LightningStorm storm)
    {
        var area = GameArea.Board(new("Lightning") { storm });
        for (var i = 0; i < 4 * BoltsASide; i++)
        {
            var bolt = new Polyline { Width = Thickness };
            storm.bolts.Add(bolt);
            area.Add(new SceneObject("bolt") { bolt });
        }
        return area;
    }

    protected override void OnFrame()
    {
        if (Popups.BlockGame || isAway || Object.Scene is { IsResting: true })
            return;
        // Counts playable frames only: the first one draws, then every fifth.
        if (frames++ % FramesBetween == 0)
            Flicker();
        // A frame that hangs for 2 seconds costs the player just 0.25.
        levels.Pass(MathF.Min(Clock.Delta, LongestStep));
    }

    void Flicker()
    {
        var half = Object.Size / 2 * inside;
        Vector2[] corners = [new(-half.X, -half.Y), new(-half.X, half.Y), half, new(half.X, -half.Y)];
        for (var i = 0; i < bolts.Count; i++)
        {
            // Three bolts share a side: 0 to 2 take the first, and 9 to 11 the last, where % 4
            // leads back to the first corner.
            var (from, to) = (corners[i / BoltsASide], corners[(i / BoltsASide + 1) % 4]);
            var aside = Vector2.Normalize(new(to.Y - from.Y, from.X - to.X));
            var points = new Vector2[Points];
            for (var at = 0; at < Points; at++)
                points[at] = Vector2.Lerp(from, to, at / (Points - 1f)) + (at is 0 or Points - 1 ? Vector2.Zero : aside * Jitter * (2 * Random.Shared.NextSingle() - 1));
            bolts[i].SetPoints(points);
            bolts[i].Color = color.WithAlpha((byte)Random.Shared.Next(Faintest, 256));
        }
    }

    protected override void OnPause(bool paused)
    {
        isAway = paused;
        if (paused)
            levels.KeepTime();
    }

    protected override void OnQuit() => levels.KeepTime();
    protected override void OnDestroyed() => levels.KeepTime();
}
