/*
 * Draws a thread as a cubic curve between two points, with a ball of wool at the far end until the
 * thread is tied. Span moves the ends and Tie sets the outcome; both only change fields, which
 * Draw and Reach then read. The points have y pointing up while the canvas has it pointing down,
 * so y is negated wherever something is drawn or measured.
 */
using Game;
using SkiaSharp;

namespace QMB.Minigames.EmojiMatch;

/// <summary>A thread that sags between two points. While it is pulled, the ball hangs at its end.</summary>
sealed class Wool : Graphic
{
    public const float Loose = 110, Tight = 14;

    const float Thick = 24, Ball = 56, Depth = 10;

    static readonly (SKColor Dark, SKColor Light) red = (Palette.Hex("#E8452E"), Palette.Hex("#FFA07A")), green = (Palette.Hex("#1FA97C"), Palette.Hex("#8CF0C4")), gone = (Palette.Hex("#7E1E30"), Palette.Hex("#C4586A"));

    (SKColor Dark, SKColor Light) colors = red;
    Vector2 from, to;
    float sag = Loose;
    bool hasBall = true;

    public Wool() => Touchable = false;

    public void Span(Vector2 from, Vector2 to)
    {
        Set(ref this.from, from);
        Set(ref this.to, to);
    }

    /// <summary>It pulls tight and changes its colour.</summary>
    public void Tie(bool isRight)
    {
        // Either outcome takes the ball away, but only a right one tightens the thread; a wrong
        // one keeps its sag.
        Set(ref colors, isRight ? green : gone);
        Set(ref hasBall, false);
        if (isRight)
            Tweens.To(() => sag, value => Set(ref sag, value), Tight, 0.35f).Ease(Ease.OutBack).On(this);
    }

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(from.X, -from.Y);
        // Both control points lie lower by sag, so between level ends the middle hangs by three
        // quarters of it: 82.5 when loose, 10.5 when tight.
        builder.CubicTo(float.Lerp(from.X, to.X, 0.3f), -from.Y + sag, float.Lerp(from.X, to.X, 0.7f), -to.Y + sag, to.X, -to.Y);
        using var thread = builder.Detach();
        canvas.Translate(0, Depth);
        using (var shade = Brush.Line("#50301870", Thick))
            canvas.DrawPath(thread, shade);
        // Undoes the shift for the shadow, or thread and ball would be drawn 10 too low.
        canvas.Translate(0, -Depth);
        using var dark = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = Thick, StrokeCap = SKStrokeCap.Round, Color = colors.Dark };
        // Dashes of 10.08 with gaps of 15.84. The round caps add 6 at each end, so about 3.84 of
        // the dark thread shows between strands.
        using var strands = SKPathEffect.CreateDash([Thick * 0.42f, Thick * 0.66f], 0);
        using var light = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = Thick / 2, StrokeCap = SKStrokeCap.Round, Color = colors.Light, PathEffect = strands };
        canvas.DrawPath(thread, dark);
        canvas.DrawPath(thread, light);
        if (hasBall)
            DrawBall(canvas, to.X, -to.Y);
    }

    static void DrawBall(SKCanvas canvas, float x, float y)
    {
        using SKPaint edge = Brush.Fill("#4A2030"), body = Brush.Fill("#F2573A"), light = Brush.Line("#FFA07A", 6), dark = Brush.Line("#B8301E", 5);
        canvas.DrawCircle(x, y, Ball + 5, edge);
        canvas.DrawCircle(x, y, Ball, body);
        using var round = new SKPathBuilder();
        round.AddCircle(x, y, Ball);
        using var disc = round.Detach();
        canvas.Save();
        // The arcs are wider than the ball, so they are cut to its disc; Restore lifts the clip
        // again.
        canvas.ClipPath(disc, antialias: true);
        for (var i = -3; i < 4; i++)
            canvas.DrawArc(SKRect.Create(x - Ball * 1.5f, y + i * Ball * 0.36f - Ball, Ball * 3, Ball * 2), 200, 140, false, light);
        for (var i = 0; i < 3; i++)
            canvas.DrawArc(SKRect.Create(x - Ball * 0.2f + i * 18, y - Ball * 1.2f, Ball * 2, Ball * 2.4f), 100, 160, false, dark);
        canvas.Restore();
    }

    protected override SKRect? Reach(SKRect bounds)
    {
        // 90 on each side covers the ball with its rim (61) and the thread with its shadow. The
        // full sag is added below only, which is more than the curve ever hangs.
        var reach = Ball + Thick + Depth;
        return new(MathF.Min(from.X, to.X) - reach, MathF.Min(-from.Y, -to.Y) - reach, MathF.Max(from.X, to.X) + reach, MathF.Max(-from.Y, -to.Y) + reach + MathF.Max(0, sag));
    }
}
