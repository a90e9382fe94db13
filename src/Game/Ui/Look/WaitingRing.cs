/*
 * Draws eight dots anew each frame, their brightness following the clock while their places stay.
 */
using SkiaSharp;

namespace Game;

/// <summary>Dots that run round in a circle while something is under way.</summary>
public sealed class WaitingRing : Graphic
{
    const int Dots = 8;
    const float TurnsPerSecond = 1.1f, DotShare = 0.11f, Faintest = 0.15f;

    readonly SKPaint paint = new() { IsAntialias = true };

    public WaitingRing() => Touchable = false;

    protected override void OnFrame() => Redraw();

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        var dot = MathF.Min(bounds.Width, bounds.Height) * DotShare;
        // Less one dot's radius, so the dots stay within the bounds: a side of 100 gives dots of
        // 11 on a ring of 39.
        var radius = MathF.Min(bounds.Width, bounds.Height) / 2 - dot;
        var turned = (float)(Clock.RealNow * TurnsPerSecond % 1);
        for (var i = 0; i < Dots; i++)
        {
            var place = i / (float)Dots;
            var (sin, cos) = MathF.SinCos(place * MathF.Tau);
            // Brightest just behind the turning point, fading further back. Adding 1 keeps the
            // remainder from going negative: place 0.25 at turn 0.5 gives 0.75, so an alpha of
            // 0.79.
            paint.Color = Color.Fade(Alpha * float.Lerp(Faintest, 1, (place - turned + 1) % 1));
            canvas.DrawCircle(bounds.MidX + sin * radius, bounds.MidY - cos * radius, dot, paint);
        }
    }

    protected override SKRect? Reach(SKRect bounds) => bounds;
}
