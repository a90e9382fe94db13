/*
 * Draws a fixed number of bulbs along the outline of a ticket shape. At rest the lit ones are
 * counted from the end of the round, so lowering Lit puts them out from the start; while Runs is
 * set, every fourth is dark and OnFrame moves the pattern on. The places are worked out in Draw
 * and kept until the bounds change.
 */
using Game;
using SkiaSharp;

namespace Quizmoor;

/// <summary>Glass bulbs along a frame. They go out one after the other, or run round it.</summary>
public sealed class Bulbs : Graphic
{
    const float Radius = 13, Glow = 2.3f, FirstShare = 0.176f, StepSeconds = 0.12f;
    const int DarkEvery = 4;

    readonly int count;
    int lit, step;
    double nextStep;
    bool runs;
    SKPoint[] places = [];
    SKRect placed;

    public Bulbs(int count) => (this.count, lit, Touchable) = (count, count, false);

    /// <summary>So many of them, the last ones of the round.</summary>
    public int Lit { get => lit; set => Set(ref lit, value); }

    /// <summary>The dark ones wander round the frame.</summary>
    public bool Runs { get => runs; set => Set(ref runs, value); }

    protected override void OnFrame()
    {
        // One step each 0.12 seconds, so the pattern repeats after four steps, or about half a
        // second.
        if (!runs || Clock.Now < nextStep)
            return;
        nextStep = Clock.Now + StepSeconds;
        Set(ref step, (step + 1) % DarkEvery);
    }

    /// <summary>
    /// The bulbs sit on the edge itself, so their glow reaches 13 × 2.3, about 30, beyond the
    /// bounds.
    /// </summary>
    protected override SKRect? Reach(SKRect bounds) => SKRect.Inflate(bounds, Radius * Glow, Radius * Glow);

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        if (placed != bounds)
            (places, placed) = (Places(bounds), bounds);
        // With 20 bulbs and 18 lit, 0 and 1 are dark. When running, 0, 4, 8 are dark at step 0 and
        // 3, 7, 11 at step 1, so the gaps move against the order of the bulbs.
        for (var i = 0; i < places.Length; i++)
            DrawOne(canvas, places[i], runs ? (i + step) % DarkEvery != 0 : i >= count - lit);
    }

    /// <summary>From the middle of the upper edge, clockwise.</summary>
    SKPoint[] Places(SKRect bounds)
    {
        using var path = Theatre.Ticket(40)(bounds);
        using var measure = new SKPathMeasure(path);
        // Bulbs are evenly spaced by length, each in the middle of its share. FirstShare moves the
        // start along the outline, and the remainder wraps places past the end: with 20 bulbs the
        // first is at 0.025 + 0.176 = 0.201 of the length.
        return [.. Enumerable.Range(0, count).Select(i => measure.GetPosition(measure.Length * ((i + 0.5f) / count + FirstShare) % measure.Length))];
    }

    static void DrawOne(SKCanvas canvas, SKPoint at, bool isLit)
    {
        if (isLit)
        {
            using var glow = Brush.Glow(at.X, at.Y, Radius * Glow, "#B0FFD978", "#00FFC850");
            canvas.DrawCircle(at, Radius * Glow, glow);
        }
        using var glass = isLit ? Brush.Glow(at.X - Radius * 0.2f, at.Y - Radius * 0.25f, Radius * 1.15f, "#FFFFFF", "#FFF0B8", "#FFC24A")
            : Brush.Glow(at.X - Radius * 0.3f, at.Y - Radius * 0.3f, Radius * 1.3f, "#8B6478", "#4E2A48");
        canvas.DrawCircle(at, Radius, glass);
    }
}
