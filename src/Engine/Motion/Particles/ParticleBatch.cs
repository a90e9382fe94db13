/*
 * Turns the particles of an effect into one DrawAtlas call. Draw chooses an atlas for the largest
 * size on screen, then fills three parallel arrays with each particle's picture, placement and
 * colour. The arrays are kept from call to call and grow through Fit, while the paint is shared by
 * all batches, so its blend mode is set before each drawing.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Draws all particles of an effect at once.</summary>
sealed class ParticleBatch
{
    static readonly SKPaint paint = new();
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    SKRect[] pictures = [];
    SKRotationScaleMatrix[] places = [];
    SKColor[] colors = [];

    public void Draw(SKCanvas canvas, ReadOnlySpan<Particle> particles, ParticleEffect effect, SKColor tint)
    {
        if (particles.IsEmpty)
            return;
        var matrix = canvas.TotalMatrix;
        // The length of the transformed x axis holds on a turned canvas too: at 90 degrees ScaleX
        // is 0 and SkewY carries the whole scale.
        var pixelsPerPoint = new Vector2(matrix.ScaleX, matrix.SkewY).Length();
        var atlas = effect.Pictures.At(effect.Size.Max * effect.SizeOverLife.Highest * pixelsPerPoint, effect.Tumble != 0);

        Fit(particles.Length);
        for (var i = 0; i < particles.Length; i++)
        {
            ref readonly var particle = ref particles[i];
            var age = particle.Age;
            // Atan2 counts from the right, but pictures point up: flying straight up gives 90 - 90
            // = 0.
            var turn = particle.Rotation + (effect.FacesAhead ? MathF.Atan2(particle.Velocity.Y, particle.Velocity.X) * 180 / MathF.PI - 90 : 0);
            // 1 is face on, 0 edge on, and below 0 the back shows.
            var tumble = MathF.Cos((particle.Seconds * effect.Tumble + particle.Phase) * MathF.Tau);
            var scale = MathF.Max(0, particle.Size * effect.SizeOverLife.At(age)) / atlas.Cell;
            // Acos turns the cosine back into a share of a quarter turn: 0.5 is 60 degrees, so
            // 0.67.
            pictures[i] = atlas.Find(particle.Picture, effect.Tumble == 0 ? 0 : MathF.Acos(MathF.Abs(tumble)) * 2 / MathF.PI);
            // Particles have y up and the canvas y down, so angle and y both change sign; the
            // cell's middle lands on the particle.
            places[i] = SKRotationScaleMatrix.Create(scale, -turn * MathF.PI / 180, particle.Position.X, -particle.Position.Y, atlas.Cell / 2f, atlas.Cell / 2f);
            colors[i] = ColorOf(particle, age, effect, tint, effect.Tumble == 0 ? 1 : tumble);
        }
        // Otherwise particles of an earlier, fuller drawing would show again.
        places.AsSpan(particles.Length).Clear();

        paint.BlendMode = effect.Glows ? SKBlendMode.Plus : SKBlendMode.SrcOver;
        canvas.DrawAtlas(atlas.Image, pictures, places, colors, SKBlendMode.Modulate, smooth, paint);
    }

    /// <summary>Skia wants arrays of one length: these grow in steps, and what is left over is drawn with no size.</summary>
    void Fit(int count)
    {
        if (places.Length >= count)
            return;
        // 100 particles get room for 128. Nothing is copied over, as Draw refills the arrays.
        var size = (int)BitOperations.RoundUpToPowerOf2((uint)count);
        (pictures, places, colors) = (new SKRect[size], new SKRotationScaleMatrix[size], new SKColor[size]);
    }

    static SKColor ColorOf(in Particle particle, float age, ParticleEffect effect, SKColor tint, float tumble)
    {
        var color = particle.Color.Times(tint);
        if (effect.ColorOverLife is { Length: > 0 } steps)
        {
            var at = age * (steps.Length - 1);
            // Of three colours, age 0.75 gives 1.5, halfway from the second to the third; at age 1
            // both indices stay on the last.
            var step = Math.Min((int)at, steps.Length - 1);
            color = color.Times(Blend<SKColor>.Mix(steps[step], steps[Math.Min(step + 1, steps.Length - 1)], at - step));
        }
        // Paper is darker on its back, and flashes when it catches the light.
        if (tumble < 0)
            color = color.Times(new SKColor(190, 190, 200));
        else if (tumble is > .75f and < .95f)
            color = Blend<SKColor>.Mix(color, SKColors.White.WithAlpha(color.Alpha), .45f);
        var alpha = effect.AlphaOverLife.At(age);
        if (effect.Twinkle != 0)
            alpha *= .6f + .4f * MathF.Sin((particle.Seconds * effect.Twinkle + particle.Phase) * MathF.Tau);
        return color.WithAlpha((byte)Math.Clamp(color.Alpha * alpha, 0, 255));
    }
}
