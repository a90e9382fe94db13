using SkiaSharp;

namespace Game;

/// <summary>One ray of light, from a narrow source at the bottom of its rectangle to the full width at the top.</summary>
public sealed class BasicRay : MeshGraphic
{
    static readonly SKColor warm = new(255, 235, 138);

    SKColor inner = warm, outer = warm.Fade(0.25f);
    float shrink = 0.5f;

    public BasicRay() => Touchable = false;

    public SKColor innerColor { get => inner; set => SetMesh(ref inner, value); }
    public SKColor outerColor { get => outer; set => SetMesh(ref outer, value); }

    /// <summary>How much narrower the source is than the rectangle: 0 for not at all, 1 for a point.</summary>
    public float shrinkSource { get => shrink; set => SetMesh(ref shrink, value); }

    protected override void FillMesh(Mesh filled)
    {
        var (low, high) = (Object.Box.Min, Object.Box.Max);
        var (middle, half) = ((low.X + high.X) / 2, (1 - shrink) * (high.X - low.X) / 2);
        // The tint counts twice, as in the ring of rays.
        var (near, far) = (Color.Times(Color.Times(inner)), Color.Times(Color.Times(outer)));
        filled.AddQuad(
            new(new(middle - half, low.Y), near, new(0, 0)), new(new(middle + half, low.Y), near, new(1, 0)),
            new(high, far, new(1, 1)), new(new(low.X, high.Y), far, new(0, 1)));
    }
}
