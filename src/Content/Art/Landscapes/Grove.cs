using SkiaSharp;

namespace Content.Art;

/// <summary>Some plants of one kind, painted once and then set many times, each a little different.</summary>
sealed class Grove : IDisposable
{
    const int Pixels = 480;
    const float Span = 1.2f;

    readonly SKImage[] plants;

    /// <param name="paint">Paints one plant, one unit tall and at most as wide, that stands on the origin.</param>
    public Grove(int kinds, int seed, Action<SKCanvas, Random> paint) =>
        plants = Enumerable.Range(0, kinds).AsParallel().AsOrdered().Select(kind =>
        {
            using var surface = SKSurface.Create(new SKImageInfo((int)(Pixels * Span), (int)(Pixels * Span)));
            surface.Canvas.Translate(Pixels * Span / 2, Pixels * 1.1f);
            surface.Canvas.Scale(Pixels);
            paint(surface.Canvas, new Random(seed + kind));
            return surface.Snapshot();
        }).ToArray();

    public void Set(SKCanvas canvas, float x, float y, float height, Random random, SKColorFilter? air)
    {
        var plant = plants[random.Next(plants.Length)];
        using var paint = new SKPaint { ColorFilter = air };
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(random.Next(2) == 0 ? -height : height, height);
        canvas.DrawImage(plant, SKRect.Create(-Span / 2, -1.1f, Span, Span), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
        canvas.Restore();
    }

    public void Dispose()
    {
        foreach (var plant in plants)
            plant.Dispose();
    }
}
