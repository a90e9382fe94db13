/*
 * Computes clouds pixel by pixel. Heap and Veil each describe a cloud as a function from a place
 * to cover and light, and the private Paint runs that function over an area and draws the result.
 * Light picks a colour between Shade, Body and Lit, and cover sets the opacity. Seeds fix the
 * shapes, so the same arguments give the same cloud.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Content.Art;

/// <summary>Clouds in the colours of their hour.</summary>
/// <param name="Sun">Where the light comes from: 1 is right, and up.</param>
sealed record Clouds(Vector3 Shade, Vector3 Body, Vector3 Lit, Vector2 Sun)
{
    /// <summary>
    /// Canvas units per computed pixel along each side, so 2 means a quarter of the work; the image
    /// is enlarged when drawn.
    /// </summary>
    const int Coarseness = 2;

    /// <summary>
    /// The y is negated because the canvas counts downwards. The two must not both be zero, as that
    /// has no direction to normalise.
    /// </summary>
    public Clouds(string shade, string body, string lit, float sunX, float sunY)
        : this(Tone.Of(shade), Tone.Of(body), Tone.Of(lit), Vector2.Normalize(new(sunX, -sunY))) { }

    /// <summary>A heaped cloud with a flat foot.</summary>
    public void Heap(SKCanvas canvas, float x, float foot, float width, int seed, float cover = 1)
    {
        var random = new Random(seed);
        // Each puff holds its centre in X and Y and its radius in Z, largest and highest towards
        // the middle. ToArray matters: a lazy sequence would draw new random puffs for every
        // pixel, and from several threads at once.
        var puffs = Enumerable.Range(0, 22).Select(_ =>
        {
            var side = random.NextSingle() * 2 - 1;
            var room = 1 - side * side;
            var size = width * (.045f + .075f * room + .05f * random.NextSingle());
            return new Vector3(x + side * width * .43f, foot - size * .4f - width * .2f * room * random.NextSingle(), size);
        }).ToArray();
        var sun = Vector3.Normalize(new(Sun, .45f));

        Paint(canvas, SKRect.Create(x - width * .65f, foot - width * .5f, width * 1.3f, width * .56f), (px, py) =>
        {
            // Dividing by the width gives large and small clouds the same number of ripples. The
            // noise bends the place looked up, which frays the round puffs.
            var rough = Noise.Rough(px / width * 11, py / width * 11, 5, seed);
            var (bentX, bentY) = (px + rough * width * .035f, py + Noise.Rough(px / width * 11, py / width * 11, 4, seed + 9) * width * .035f);
            var (thick, total, light) = (0f, 0f, 0f);
            foreach (var puff in puffs)
            {
                var (dx, dy) = ((bentX - puff.X) / puff.Z, (bentY - puff.Y) / puff.Z);
                // Treats the puff as a ball: positive inside, 1 at the centre, and its root is the
                // height of the surface, so (dx, dy, bulge) is the unit normal.
                var room = 1 - dx * dx - dy * dy;
                if (room <= 0)
                    continue;
                var bulge = MathF.Sqrt(room);
                // The exponent lets the foremost ball win while neighbours still blend softly.
                // With a radius of .15 of the width, a bulge of 1 weighs about 36000 and one of .5
                // about 190.
                var weight = MathF.Exp(bulge * puff.Z / width * 70);
                thick = MathF.Max(thick, room);
                total += weight;
                light += weight * Vector3.Dot(new(dx, dy, bulge), sun);
            }
            // Outside all puffs nothing is covered, and the division by total below must not be
            // reached.
            if (total == 0)
                return default;
            var fade = 1 - Tone.Step(foot - width * .02f, foot + width * .035f, py + rough * width * .05f);
            var height = (foot - py) / width;
            return (Tone.Step(.02f, .34f, thick) * fade * cover, .34f + .5f * light / total + rough * .16f + height * .5f);
        });
    }

    /// <summary>Long streaks across the sky, thickest in the middle of the area.</summary>
    public void Veil(SKCanvas canvas, SKRect area, float scale, int seed, float cover = 1, float stretch = 5, float fullness = .75f)
    {
        float Thickness(float x, float y)
        {
            var bend = Noise.At(x / scale / 3, y / scale, seed + 50) * .6f;
            var edge = 1 - MathF.Abs(y - area.MidY) / (area.Height / 2);
            // With a fullness of .75 the middle starts at +.3 and the upper and lower edges at
            // -.45, so cloud thins out towards them. Dividing x by stretch draws the noise out
            // into streaks.
            return Noise.Rough(x / scale / stretch, y / scale + bend, 6, seed) * 1.3f + edge * fullness - .45f;
        }

        Paint(canvas, area, (x, y) =>
        {
            var thick = Thickness(x, y);
            if (thick <= 0)
                return default;
            // A second look a little nearer the sun: where the cloud gets thinner that way, the
            // spot is lit. A thickness of .5 against .3 gives .66, against .7 only .22.
            var toSun = Thickness(x + Sun.X * scale * .18f, y + Sun.Y * scale * .18f);
            return (Tone.Step(0, .6f, thick) * cover, .5f + (thick - toSun) * 1.1f - MathF.Min(thick, 1) * .12f);
        });
    }

    /// <summary>
    /// Calls look from several threads at once, so it must not change shared state.
    /// </summary>
    void Paint(SKCanvas canvas, SKRect area, Func<float, float, (float Cover, float Light)> look)
    {
        var (width, height) = ((int)area.Width / Coarseness, (int)area.Height / Coarseness);
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        Parallel.For(0, height, row =>
        {
            // Each thread writes to its own row, so no lock is needed.
            var pixels = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()).Slice(row * width, width);
            for (var column = 0; column < width; column++)
            {
                // Samples the middle of each cell: column 0 looks at Left + 1.
                var (cover, light) = look(area.Left + (column + .5f) * Coarseness, area.Top + (row + .5f) * Coarseness);
                // Multiplying colour and alpha alike by cover gives the premultiplied form the
                // bitmap declares.
                pixels[column] = Pixel.Pack(new Vector4(Tone.Ramp(light, Shade, Body, Lit), 1) * cover);
            }
        });
        using var image = SKImage.FromBitmap(bitmap);
        canvas.DrawImage(image, area, new SKSamplingOptions(SKCubicResampler.Mitchell));
    }
}
