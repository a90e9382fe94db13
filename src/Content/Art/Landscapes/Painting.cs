using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Content.Art;

/// <summary>The sheet that a landscape is painted on.</summary>
sealed class Painting : IDisposable
{
    readonly SKBitmap bitmap = new(new SKImageInfo(Landscape.Width, Landscape.Height, SKColorType.Rgba8888, SKAlphaType.Premul));

    public Painting() => Canvas = new SKCanvas(bitmap);

    public SKCanvas Canvas { get; }

    public SKImage Copy() => SKImage.FromBitmap(bitmap);

    /// <summary>Lets every pixel of some rows be worked over, from its place and the colour it has.</summary>
    public void Rework(int top, int bottom, Func<int, int, Vector4, Vector4> change) => Parallel.For(Math.Max(top, 0), Math.Min(bottom, Landscape.Height), y =>
    {
        var row = Pixels.Slice(y * Landscape.Width, Landscape.Width);
        for (var x = 0; x < row.Length; x++)
            row[x] = Pixel.Pack(change(x, y, Pixel.Unpack(row[x])));
    });

    /// <summary>Still water that mirrors what was painted above its far shore.</summary>
    /// <param name="shore">Where the water begins, in pixels from the top.</param>
    /// <param name="deep">The water's own colour, seen more and more towards the viewer.</param>
    /// <param name="waves">How far the ripples bend the mirrored picture.</param>
    public void Mirror(float shore, string deep, float clearness = .75f, float waves = 1, int seed = 1)
    {
        var above = Pixels[..((int)shore * Landscape.Width)].ToArray();
        var (own, rows) = (new Vector4(Tone.Of(deep), 1), Landscape.Height - shore);
        Rework((int)shore, Landscape.Height, (x, y, _) =>
        {
            var depth = (y - shore) / rows;
            var size = 3 + 90 * depth;
            var ripple = Noise.Rough(x / size / 5, (y - shore) / size * (1.6f - depth), 3, seed);
            var source = shore - 1 - (y - shore) * .94f + ripple * waves * (4 + 70 * depth);
            var (u, v) = ((int)(x + ripple * waves * 14 * depth), (int)source);
            v = v < 0 ? -v : v;
            var mirrored = Pixel.Unpack(above[Math.Clamp(v, 0, (int)shore - 1) * Landscape.Width + Math.Clamp(u, 0, Landscape.Width - 1)]);
            var glint = Tone.Step(.34f, .6f, ripple) * .1f * waves;
            return Vector4.Lerp(own, mirrored, clearness * (1 - .55f * depth)) + new Vector4(glint, glint, glint, 0);
        });
    }

    /// <summary>Darkens the rims a little and adds a grain too fine to see, which keeps wide gradients free of bands.</summary>
    public void Finish(float rim = .22f) => Rework(0, Landscape.Height, (x, y, colour) =>
    {
        var (dx, dy) = (x * 2f / Landscape.Width - 1, y * 2f / Landscape.Height - 1);
        var shade = 1 - rim * Tone.Step(.75f, 1.9f, dx * dx * .7f + dy * dy);
        var grain = (Noise.Pick(x, y, 1) + Noise.Pick(x, y, 2) - 1) * .011f;
        return new Vector4(colour.X * shade + grain, colour.Y * shade + grain, colour.Z * shade + grain, 1);
    });

    Span<uint> Pixels => MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());

    public void Dispose()
    {
        Canvas.Dispose();
        bitmap.Dispose();
    }
}
