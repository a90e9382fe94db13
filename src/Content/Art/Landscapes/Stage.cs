using SkiaSharp;

namespace Content.Art;

/// <summary>Ground with things standing on it. Nearer ground and things hide those behind them.</summary>
sealed class Stage(View view, Terrain terrain, Air air)
{
    const int Strips = 20;

    readonly List<(float Distance, Action<SKCanvas> Paint)> things = [];

    public void Add(float distance, Action<SKCanvas> paint) => things.Add((distance, paint));

    /// <summary>Sets plants between two distances wherever a chance from 0 to 1 says so.</summary>
    public void Plant(Grove grove, int tries, float near, float far, float height, int seed, Func<float, float, float> chance)
    {
        var random = new Random(seed);
        for (var count = 0; count < tries; count++)
        {
            var z = near * MathF.Pow(far / near, random.NextSingle());
            var x = (random.NextSingle() - .5f) * (Landscape.Width + 300) * z / view.Zoom;
            var (tall, sort) = (height * (.55f + .6f * random.NextSingle()), random.Next());
            if (random.NextSingle() < chance(x, z))
                Add(z, canvas =>
                {
                    using var filter = air.Filter(z);
                    grove.Set(canvas, view.Left(x, z), view.Top(terrain.Height(x, z) - tall * .03f, z), view.Zoom * tall / z, new Random(sort), filter);
                });
        }
    }

    /// <summary>The spot between two distances that stands highest on the picture, for things that stand out against the sky.</summary>
    public (float Distance, float Top) Crest(float left, float near, float far)
    {
        var (distance, top) = (near, float.MaxValue);
        for (var z = near; z < far; z *= 1.003f)
        {
            var place = view.Top(terrain.Height(view.X(left, z), z), z);
            if (place < top)
                (distance, top) = (z, place);
        }
        return (distance, top);
    }

    public void Paint(SKCanvas canvas, float near, float far)
    {
        var waiting = new Queue<(float Distance, Action<SKCanvas> Paint)>(things.OrderByDescending(thing => thing.Distance));
        for (var strip = 0; strip < Strips; strip++)
        {
            var border = far * MathF.Pow(near / far, (strip + 1f) / Strips);
            terrain.Paint(canvas, border, far * MathF.Pow(near / far, (float)strip / Strips));
            while (waiting.TryPeek(out var thing) && (thing.Distance > border || strip == Strips - 1))
                waiting.Dequeue().Paint(canvas);
        }
    }
}
