/*
 * Draws the progress towards a free hint as a row of arcs above the hint button. View makes one
 * child per step and OnStarted lights those already earned. Later calls to UpdateHintMeterHints
 * relight them and start or stop the trembling. Each Arc paints itself and leaves touches to what
 * lies beneath.
 */
using SkiaSharp;

namespace Game;

/// <summary>Three arcs over the hint button: one lights up with each hint, and all tremble when the next is a super hint.</summary>
public sealed class HintMeterGameplayUI : SceneInstance<HintMeterGameplayUI>
{
    /// <summary>
    /// Angles are in degrees, clockwise from the right. Three steps start at 205, 251 and 297 and
    /// end at 335, so the row is centred on 270, the top.
    /// </summary>
    const float Radius = 84, Thickness = 13, From = 205, Sweep = 38, Gap = 8, TrembleSeconds = 0.1f;

    readonly Arc[] fillImages = [.. Enumerable.Range(0, HintMeterHandler.Steps).Select(step => new Arc(From + step * (Sweep + Gap), Sweep))];

    Tween? trembling;

    public static SceneObject View()
    {
        var meter = new HintMeterGameplayUI();
        var view = new SceneObject("HintMeter") { meter };
        foreach (var arc in meter.fillImages)
            view.Add(new SceneObject("step") { arc }.Fill());
        view.Size = new(2 * Radius);
        return view;
    }

    /// <summary>
    /// Without a handler the meter starts dark.
    /// </summary>
    protected override void OnStarted() => UpdateHintMeterHints(HintMeterHandler.Instance?.progressTowardsFreeHint ?? 0);

    public void UpdateHintMeterHints(int progress)
    {
        // A progress of 2 lights the first two arcs.
        for (var i = 0; i < fillImages.Length; i++)
            fillImages[i].IsLit = i < progress;
        // The old loop must end first, or repeated calls with a full meter would pile up
        // tremblings.
        trembling?.Kill();
        trembling = progress < fillImages.Length ? null
            : new Sequence().Append(Object.ShakePosition(2, TrembleSeconds)).Join(Object.ShakeRotation(5, TrembleSeconds)).Join(Object.ShakeScale(0.05f, TrembleSeconds)).Loop().On(this);
    }

    /// <summary>A part of a ring, dark until it is lit.</summary>
    sealed class Arc(float start, float sweep) : Graphic
    {
        readonly SKPaint paint = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round };

        public bool IsLit { get; set => Set(ref field, value); }

        protected override void Draw(SKCanvas canvas, SKRect bounds)
        {
            // A stroke is centred on its path, so moving in by half the thickness keeps the ring
            // inside the bounds that Reach reports.
            bounds.Inflate(-Thickness / 2, -Thickness / 2);
            (paint.Color, paint.StrokeWidth) = (Palette.Night.Fade(0.72f * Alpha), Thickness);
            // The dark arc is drawn in both states; the gold one on top is only 0.62 as thick,
            // which leaves a dark rim.
            canvas.DrawArc(bounds, start, sweep, useCenter: false, paint);
            if (!IsLit)
                return;
            (paint.Color, paint.StrokeWidth) = (Palette.Gold.Fade(Alpha), Thickness * 0.62f);
            canvas.DrawArc(bounds, start, sweep, useCenter: false, paint);
        }

        protected override SKRect? Reach(SKRect bounds) => bounds;
        /// <summary>
        /// No point counts as a hit, so the arcs don't take taps meant for the button.
        /// </summary>
        public override bool Hits(Vector2 point) => false;
    }
}
