using SkiaSharp;
using Game;

namespace Ombrel;

/// <summary>The street behind the mist, seen only where the pane was wiped: at cleared tiles, and at the end all over. Fills the screen.</summary>
public sealed class Glass : Graphic
{
    const float SoftEdge = 9, WipeWidth = 0.42f, WipeSeconds = 1.5f, DryFrom = 0.7f;

    /// <summary>The last wipe in shares of the screen, from the upper left down.</summary>
    static readonly Vector2[] way = [new(-0.1f, 0.12f), new(0.6f, 0.08f), new(1.05f, 0.2f), new(0.5f, 0.42f), new(-0.05f, 0.5f), new(0.5f, 0.66f), new(1.05f, 0.74f), new(0.5f, 0.92f), new(-0.2f, 0.98f)];

    /// <summary>How much wider than the clear trace, and how clear. A blurred edge would cost more than a frame has.</summary>
    static readonly (float Width, byte Alpha)[] edges = [(26, 60), (13, 110), (0, 255)];

    readonly SceneObject rain = new("Rain") { new Particles(ParticleEffects.Rain) { PlaysByItself = true } };
    readonly SKPaint paint = new() { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, SoftEdge) };
    readonly SKPaint wipe = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
    readonly List<(SceneObject Thing, float Size)> spots = [];
    SKRect shadedFor;
    float wiped;

    public Glass() => Touchable = false;

    /// <summary>The same street that stands there when the level is done.</summary>
    public static Sprite Street => Resources.Sprite($"game/Ombrel/street{(Screen.WindowPixels.X > Screen.WindowPixels.Y ? "-wide" : "")}")!;

    public static SceneObject View(Glass glass) => new SceneObject("Glass") { glass, glass.rain.Fill() }.Fill();

    /// <summary>One sees through behind this thing from now on.</summary>
    public void ClearBehind(SceneObject thing, float size)
    {
        spots.Add((thing, size));
        Redraw();
    }

    /// <summary>The rain stops, and a hand goes over the whole pane.</summary>
    public void Wipe()
    {
        rain.FadeTo(0, WipeSeconds);
        Tweens.To(() => wiped, value => Set(ref wiped, value), 1, WipeSeconds).Ease(Ease.InOutSine).On(this);
    }

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        Shade(bounds);
        foreach (var spot in Spots)
            canvas.DrawRoundRect(spot, spot.Width / 4, spot.Width / 4, paint);
        if (wiped == 0)
            return;
        var width = MathF.Max(bounds.Width, bounds.Height * 0.56f) * WipeWidth;
        var route = new Route(way);
        using var trace = new SKPathBuilder();
        for (var share = 0f; share <= wiped; share += 0.02f)
        {
            var at = route.At(share);
            var point = new SKPoint(bounds.Left + at.X * bounds.Width, bounds.Top + at.Y * bounds.Height);
            if (share == 0)
                trace.MoveTo(point);
            else
                trace.LineTo(point);
        }
        using var path = trace.Detach();
        foreach (var edge in edges)
        {
            (wipe.StrokeWidth, wipe.Color) = (width + edge.Width, SKColors.White.WithAlpha(edge.Alpha));
            canvas.DrawPath(path, wipe);
        }
        // What the hand has missed dries by itself.
        if (wiped > DryFrom)
        {
            wipe.Color = SKColors.White.WithAlpha((byte)(255 * (wiped - DryFrom) / (1 - DryFrom)));
            canvas.DrawPaint(wipe);
        }
    }

    protected override bool IsCostly => wiped == 0;

    protected override SKRect? Reach(SKRect bounds) =>
        wiped > 0 ? bounds : Spots.Select(static spot => SKRect.Inflate(spot, SoftEdge * 3, SoftEdge * 3)).DefaultIfEmpty().Aggregate(SKRect.Union);

    IEnumerable<SKRect> Spots
    {
        get
        {
            foreach (var (thing, size) in spots)
                if (thing.Exists())
                {
                    var (middle, half) = (Object.FromScreen(thing.ScreenPosition), size * thing.ScreenScale / Object.ScreenScale / 2);
                    yield return SKRect.Create(middle.X - half, -middle.Y - half, 2 * half, 2 * half);
                }
        }
    }

    void Shade(SKRect bounds)
    {
        if (shadedFor == bounds)
            return;
        shadedFor = bounds;
        var image = Street.Image;
        var scale = MathF.Max(bounds.Width / image.Width, bounds.Height / image.Height);
        paint.Shader?.Dispose();
        paint.Shader = wipe.Shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear),
            SKMatrix.CreateScaleTranslation(scale, scale, bounds.MidX - image.Width * scale / 2, bounds.MidY - image.Height * scale / 2));
    }
}
