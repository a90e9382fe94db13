/*
 * Sweeps a slanted, soft-edged band of light across its bounds from left to right, with pauses
 * between. A tween takes progress from 0 to 1, and LeftIn turns it into the band's left edge for
 * both Draw and Reach, which must agree. View clips the band to the button's corners.
 */
using SkiaSharp;

namespace Game;

/// <summary>A streak of light that passes over a button now and then.</summary>
public sealed class Gleam : Graphic
{
    const float Pause = 3.2f, Seconds = 0.75f, Width = 110, Lean = -0.45f;

    readonly SKPaint paint = new()
    {
        IsAntialias = true,
        Shader = SKShader.CreateLinearGradient(new(0, 0), new(Width, 0), [SKColors.White.Fade(0), SKColors.White.Fade(0.5f), SKColors.White.Fade(0)], SKShaderTileMode.Clamp),
    };
    float progress;

    public Gleam() => Touchable = false;

    /// <summary>Over the whole of a button with such corners.</summary>
    public static SceneObject View(float radius) => new SceneObject("gleam") { new Clip { Radius = radius }, new SceneObject("streak") { new Gleam() }.Fill() }.Fill();

    protected override void OnStarted() =>
        this.PlayNowAndThen(Pause, () =>
        {
            // A finished pass leaves 1 here, and the tween starts from the present value, so later
            // passes would stand still without this.
            progress = 0;
            return Tweens.To(() => progress, value => Set(ref progress, value), 1, Seconds).Ease(Ease.InOutSine);
        });

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        if (progress is 0 or 1)
            return;
        var saved = canvas.Save();
        canvas.Translate(LeftIn(bounds), bounds.MidY);
        // With the origin at mid-height, the top shifts right as far as the bottom shifts left.
        canvas.Skew(Lean, 0);
        canvas.DrawRect(0, -bounds.Height / 2, Width, bounds.Height, paint);
        canvas.RestoreToCount(saved);
    }

    protected override SKRect? Reach(SKRect bounds)
    {
        var (left, lean) = (LeftIn(bounds), LeanOver(bounds) / 2);
        return new(left - lean, bounds.Top, left + Width + lean, bounds.Bottom);
    }

    /// <summary>From just outside on one side to just outside on the other.</summary>
    float LeftIn(SKRect bounds) => float.Lerp(bounds.Left - Width - LeanOver(bounds), bounds.Right + LeanOver(bounds), progress);

    /// <summary>
    /// The slant's whole sideways extent: 67.5 at a height of 150, of which Reach adds 33.75 on
    /// each side.
    /// </summary>
    static float LeanOver(SKRect bounds) => -Lean * bounds.Height;
}
