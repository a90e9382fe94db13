using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Content.Art;

/// <summary>Ground that rises and falls, seen in perspective and painted in strips, the farthest first.</summary>
sealed class Terrain
{
    /// <summary>The colour of ground below the level of the sea that stays open, for the water that is painted there.</summary>
    public static readonly Vector3 Open = new(float.NaN);

    const int Across = 2;
    const int Columns = Landscape.Width * Across;
    const float Stride = 1.006f;

    /// <summary>How many steps a strip runs on below the next one, so that no seam shows on slopes.</summary>
    const int Overlap = 3;

    readonly View view;
    readonly float near;
    readonly int steps;
    readonly float[] distances;
    readonly Func<float, float, float> height;
    readonly float[] tops;
    readonly Vector3[] colours;

    /// <summary>Tints the ground by its height: the layers of rock that show in cliffs.</summary>
    public Func<float, Vector3>? Layers { get; init; }

    public Terrain(View view, float near, float far, Vector3 sun, Func<float, float, float> height, Func<Ground, Vector3> colour)
    {
        (this.view, this.near, this.height) = (view, near, height);
        steps = Step(far) + 2;
        tops = new float[Columns * steps];
        colours = new Vector3[Columns * steps];
        sun = Vector3.Normalize(sun);

        distances = Enumerable.Range(0, steps).Select(step => near * MathF.Pow(Stride, step)).ToArray();
        var heights = new float[Columns * steps];
        Parallel.For(0, Columns, column =>
        {
            for (var step = 0; step < steps; step++)
                heights[column * steps + step] = height(X(column, distances[step]), distances[step]);
        });
        Parallel.For(0, Columns, column =>
        {
            var (before, after) = (Math.Max(column - 1, 0) * steps, Math.Min(column + 1, Columns - 1) * steps);
            for (var step = 0; step < steps; step++)
            {
                var (place, z) = (column * steps + step, distances[step]);
                var (closer, farther) = (Math.Max(step - 1, 0), Math.Min(step + 1, steps - 1));
                var normal = Vector3.Normalize(new(
                    (heights[before + step] - heights[after + step]) * view.Zoom * Across / (z * 2),
                    1,
                    (heights[column * steps + closer] - heights[column * steps + farther]) / (distances[farther] - distances[closer])));
                colours[place] = colour(new(X(column, z), z, heights[place], normal.Y, Vector3.Dot(normal, sun)));
                tops[place] = view.Top(heights[place], z);
            }
        });
    }

    public float Height(float x, float z) => height(x, z);

    /// <summary>Paints the ground between two distances.</summary>
    public void Paint(SKCanvas canvas, float from, float to)
    {
        var (first, last) = (Math.Clamp(Step(from) - Overlap, 0, steps - 1), Math.Clamp(Step(to), 0, steps - 1));
        var (top, bottom) = Extent(first, last);
        if (top >= bottom)
            return;

        var rows = bottom - top;
        using var strip = new SKBitmap(new SKImageInfo(Landscape.Width, rows, SKColorType.Rgba8888, SKAlphaType.Premul));
        Parallel.For(0, Landscape.Width, () => new Vector4[rows * Across], (x, _, pixels) =>
        {
            Array.Clear(pixels);
            for (var part = 0; part < Across; part++)
                PaintColumn(pixels.AsSpan(part * rows, rows), top, x * Across + part, first, last);
            var target = MemoryMarshal.Cast<byte, uint>(strip.GetPixelSpan());
            for (var y = 0; y < rows; y++)
                target[y * Landscape.Width + x] = Pixel.Pack((pixels[y] + pixels[y + rows]) / Across);
            return pixels;
        }, _ => { });
        canvas.DrawBitmap(strip, 0, top, SKSamplingOptions.Default);
    }

    (int Top, int Bottom) Extent(int first, int last)
    {
        var (top, bottom) = (float.MaxValue, float.MinValue);
        for (var column = 0; column < Columns; column += Across)
        {
            foreach (var place in tops.AsSpan(column * steps + first, last - first + 1))
                (top, bottom) = (Math.Min(top, place), Math.Max(bottom, place));
        }
        return ((int)Math.Clamp(top - 2, 0, Landscape.Height), (int)Math.Clamp(bottom + 2, 0, Landscape.Height));
    }

    void PaintColumn(Span<Vector4> pixels, int offset, int column, int first, int last)
    {
        for (var step = last; step > first; step--)
        {
            var place = column * steps + step;
            var (top, bottom) = (tops[place] - offset, tops[place - 1] - offset);
            var (upper, lower) = (colours[place], colours[place - 1]);
            if (bottom <= top || (IsOpen(upper) && IsOpen(lower)))
                continue;
            if (IsOpen(upper) || IsOpen(lower))
            {
                var (far, close) = (view.Height(tops[place], distances[step]), view.Height(tops[place - 1], distances[step - 1]));
                var shore = top + (bottom - top) * Math.Clamp(far / (far - close), 0, 1);
                (top, bottom, upper, lower) = IsOpen(upper) ? (shore, bottom, lower, lower) : (top, shore, upper, upper);
            }

            // The first pixel is covered in part; all that lies below is about to be covered by nearer ground.
            for (var y = Math.Max((int)MathF.Floor(top), 0); y < Math.Min(bottom, pixels.Length); y++)
            {
                var colour = Vector3.Lerp(upper, lower, Math.Clamp((y + .5f - top) / (bottom - top), 0, 1));
                if (Layers is not null)
                    colour *= Layers(view.Height(y + .5f + offset, distances[step]));
                pixels[y] = Vector4.Lerp(pixels[y], new(colour, 1), Math.Clamp(y + 1 - top, 0, 1));
            }
        }
    }

    static bool IsOpen(Vector3 colour) => float.IsNaN(colour.X);

    int Step(float distance) => (int)MathF.Round(MathF.Log(distance / near) / MathF.Log(Stride));

    float X(int column, float z) => view.X((column + .5f) / Across, z);
}
