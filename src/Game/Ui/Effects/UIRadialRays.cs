using SkiaSharp;

namespace Game;

/// <summary>A ring of light rays around its pivot, over a round glow.</summary>
public sealed class UIRadialRays : MeshGraphic
{
    /// <summary>The rays begin a little way off the middle.</summary>
    const float Hole = 5;

    SKColor inner = SKColors.White, outer = SKColors.White, glow = SKColors.White.Fade(0.75f);
    int count = 16;
    float turn, glowRadius = 0.75f;

    public UIRadialRays() => Touchable = false;

    /// <summary>Of each ray, where it begins and where it ends.</summary>
    public SKColor innerColor { get => inner; set => SetMesh(ref inner, value); }
    public SKColor outerColor { get => outer; set => SetMesh(ref outer, value); }

    /// <summary>In the middle; it fades towards its rim.</summary>
    public SKColor innerGlowColor { get => glow; set => SetMesh(ref glow, value); }

    public int rayCount { get => count; set => SetMesh(ref count, value); }

    /// <summary>Degrees.</summary>
    public float rotation { get => turn; set => SetMesh(ref turn, value); }

    /// <summary>As a share of the rays' length.</summary>
    public float innerGlowRadius { get => glowRadius; set => SetMesh(ref glowRadius, value); }

    protected override void FillMesh(Mesh filled)
    {
        var size = MathF.Min(Object.Width, Object.Height);
        var (step, reach) = (360f / count, Object.Pivot.X * size);
        var (middle, rim) = (Color.Times(glow), Color.Times(glow.WithAlpha(0)));
        var before = Vector2.Zero;
        for (var i = 0; i <= count; i++)
        {
            var edge = At(-reach * glowRadius, step * i - step / 4);
            AddQuad(filled, before, edge, Vector2.Zero, Vector2.Zero, rim, middle);
            before = edge;
        }
        // The tint counts twice: once in the colours themselves, once as that of any graphic.
        var (near, far) = (Color.Times(Color.Times(inner)), Color.Times(Color.Times(outer)));
        var (from, to) = (size / 2 - Hole - reach, -reach);
        for (var i = 0; i < count; i++)
        {
            var (left, right) = (step * i - step / 4, step * i + step / 4);
            AddQuad(filled, At(to, left), At(to, right), At(from, right), At(from, left), far, near);
        }
    }

    Vector2 At(float distance, float degrees)
    {
        var (sin, cos) = MathF.SinCos((degrees + turn) * MathF.PI / 180);
        return distance * new Vector2(cos, sin);
    }

    static void AddQuad(Mesh filled, Vector2 a, Vector2 b, Vector2 c, Vector2 d, SKColor first, SKColor last) =>
        filled.AddQuad(new(a, first, new(0, 1)), new(b, first, new(1, 1)), new(c, last, new(1, 0)), new(d, last, new(0, 0)));
}
