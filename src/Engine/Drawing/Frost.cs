using SkiaSharp;

namespace Engine;

/// <summary>What lies below the object, blurred as if seen through frosted glass: a still picture, taken when the object appears.</summary>
public sealed class Frost : Graphic
{
    const float Fineness = 1 / 8f;

    SKImage? picture;
    SKRect pictureOf;
    float strength = 22;

    /// <summary>How far colours run into each other, in points.</summary>
    public float Strength { get => strength; set => Set(ref strength, value); }

    internal override bool ShowsWhatIsBelow => true;

    protected internal override void OnDisabled() => Forget();

    protected internal override void Draw(SKCanvas canvas, SKRect bounds)
    {
        var seen = canvas.TotalMatrix.MapRect(bounds);
        if (picture == null || pictureOf != seen)
            Take(canvas, seen);
        if (picture == null)
            return;
        var paint = Ink.Fill(SKColors.White.WithAlpha(Color.Alpha));
        canvas.DrawImage(picture, bounds, new SKSamplingOptions(SKCubicResampler.Mitchell), paint);
    }

    protected internal override SKRect? Reach(SKRect bounds) => bounds;

    void Take(SKCanvas canvas, SKRect seen)
    {
        Forget();
        if (canvas.Surface is not { } surface || seen.Width < 1 || seen.Height < 1)
            return;
        using var below = surface.Snapshot();
        var size = new SKImageInfo((int)MathF.Ceiling(seen.Width * Fineness), (int)MathF.Ceiling(seen.Height * Fineness));
        // What was drawn by the graphics card can only be drawn there again.
        using var small = canvas.Context is { } card ? SKSurface.Create(card, budgeted: true, size) : SKSurface.Create(size);
        var sigma = strength * canvas.PixelsPerUnit() * Fineness;
        using var blur = SKImageFilter.CreateBlur(sigma, sigma, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { ImageFilter = blur };
        small.Canvas.DrawImage(below, seen, SKRect.Create(small.Canvas.DeviceClipBounds.Width, small.Canvas.DeviceClipBounds.Height),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
        picture = small.Snapshot();
        pictureOf = seen;
    }

    void Forget()
    {
        picture?.Dispose();
        picture = null;
    }
}
