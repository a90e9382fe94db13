/*
 * Draws the chosen bubbles as one merged drop and reports which of them was touched. Show sets the
 * wanted number of pieces, the text and the width; OnFrame then eases count towards that number
 * and redraws, so the drop grows or shrinks instead of jumping. Draw builds the outline from discs
 * joined by waists and goes by the eased count, while Touch goes by the wanted one.
 */
using Game;
using SkiaSharp;

namespace QMB.Minigames.Bubbles;

/// <summary>What was touched, run together into one drop with a waist between the bubbles.</summary>
sealed class MeltedDrop : Graphic
{
    const float Radius = 118, Apart = 1.6f, Softness = 11;

    readonly Label text = EvenWords.Word();
    float count;
    int wanted;

    /// <summary>Told which of them is touched.</summary>
    public Action<int>? Touched;

    public SceneObject View()
    {
        var view = new SceneObject("Drop") { this, new QuickTouch(Touch), text };
        view.Size = new(0, 2 * Radius);
        return view;
    }

    public void Show(IReadOnlyList<string> pieces)
    {
        wanted = pieces.Count;
        // An empty drop starts from 0.4 of a bubble, drawn at 0.76 of the radius; an emptied one
        // vanishes at once, as count becomes 0.
        if (count == 0 || wanted == 0)
            count = MathF.Min(wanted, 0.4f);
        text.Text = string.Concat(pieces);
        Object.Width = 2 * Radius + MathF.Max(0, wanted - 1) * Radius * Apart;
        EvenWords.Fit([text], Object.Width - Radius * 0.8f, 112);
        // With nothing wanted, Clamp in Touch would get a maximum of -1 below its minimum of 0 and
        // throw.
        Touchable = wanted > 0;
        Redraw();
    }

    void Touch()
    {
        var place = (Object.FromScreen(Pointer.Position).X + Object.Width / 2) / Object.Width;
        Touched?.Invoke(Math.Clamp((int)(place * wanted), 0, wanted - 1));
    }

    protected override void OnFrame()
    {
        if (count == wanted)
            return;
        count = MathF.Abs(count - wanted) < 0.01f ? wanted : float.Lerp(count, wanted, MathF.Min(1, Clock.Delta * Softness));
        Redraw();
    }

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        if (wanted == 0)
            return;
        var (discs, step) = ((int)MathF.Ceiling(count), Radius * Apart);
        var radius = Radius * MathF.Min(1, 0.6f + count * 0.4f);
        // At a count of 1.5 there are two discs, the second only half a step (94.4) from the
        // first, and left moves by 47.2 to keep them centred.
        var left = bounds.MidX - MathF.Max(0, count - 1) * step / 2;
        var drop = Film.Disc(left, bounds.MidY, radius);
        for (var i = 1; i < discs; i++)
        {
            // The last one comes out of the one before it.
            var (from, to) = (left + (i - 1) * step, left + MathF.Min(i, count - 1) * step);
            using var disc = Film.Disc(to, bounds.MidY, radius);
            using var waist = Waist(from, to, bounds.MidY, radius);
            using var both = disc.Op(waist, SKPathOp.Union);
            var more = drop.Op(both, SKPathOp.Union);
            drop.Dispose();
            drop = more;
        }
        Film.Paint(canvas, drop, new(bounds.MidX, bounds.MidY), bounds.Width / 2);
        for (var i = 0; i < discs; i++)
            Film.DrawLight(canvas, left + MathF.Min(i, MathF.Max(0, count - 1)) * step, bounds.MidY, radius);
        drop.Dispose();
    }

    static SKPath Waist(float from, float to, float y, float radius)
    {
        // The corners lie just about on the circle, since the squares of 0.54 and 0.84 add up to
        // 0.997.
        var (aside, up, middle) = (0.54f * radius, 0.84f * radius, (from + to) / 2);
        return SKPath.ParseSvgPathData(FormattableString.Invariant(
            $"M{from + aside} {y - up}Q{middle} {y - radius * 0.54f} {to - aside} {y - up}V{y + up}Q{middle} {y + radius * 0.54f} {from + aside} {y + up}Z"));
    }

    protected override SKRect? Reach(SKRect bounds) => SKRect.Inflate(bounds, 60, 60);

    protected override bool IsCostly => true;
}
