/*
 * Lists pictures whose shape lies in their opacity, so that a tint can give them any colour; the
 * confetti adds a little grey for shading. Each entry joins a path, a size and a painter that
 * counts in the picture's pixels. The painters are independent of each other, apart from the
 * shading that the confetti shares. Where a painter moves or turns the canvas, it relies on
 * getting a fresh one.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>White pictures below textures/, to be tinted: lights, rings, puffs and confetti.</summary>
static class Effects
{
    public static IReadOnlyList<Texture> All { get; } =
    [
        new("textures/glow", 256, canvas => Fading(canvas, 128, 1, .62f, .34f, .16f, .06f, .015f, 0)),
        new("textures/halo", 256, canvas => Fading(canvas, 128, 0, 0, .08f, .34f, .7f, .34f, .08f, 0)),
        new("textures/disc", 128, canvas => canvas.DrawCircle(64, 64, 58, Brush.Fill(SKColors.White).Blurred(1.6f))),
        new("textures/ring", 256, canvas => canvas.DrawCircle(128, 128, 112, Brush.Line(SKColors.White, 14).Blurred(1.2f))),
        new("textures/puff", 256, Puff),
        new("textures/sparkle", 128, Glint),
        new("textures/star", 128, canvas =>
        {
            // Enlarges a box of 100 units to the 128 pixels; the line around the star then adds 7
            // units on each side.
            canvas.Scale(1.28f);
            using var star = Star.Path(38);
            canvas.DrawPath(star, Brush.Fill(SKColors.White));
            canvas.DrawPath(star, Brush.Line(SKColors.White, 14));
        }),
        new("textures/rays", 1024, canvas => Rays(canvas, 512, 16)),
        new("textures/beam", 128, 512, Beam),
        new("textures/sheen", 256, 128, canvas => canvas.DrawRect(0, 0, 256, 128, Brush.Along(new(0, 0), new(256, 0), "#00FFFFFF", "#38FFFFFF", "#C8FFFFFF", "#38FFFFFF", "#00FFFFFF"))),
        new("textures/trail", 256, 64, Trail),
        new("textures/confetti-strip", 64, canvas => canvas.DrawRoundRect(21, 4, 22, 56, 4, 4, Shaded(4, 60))),
        new("textures/confetti-square", 64, canvas => canvas.DrawRoundRect(12, 12, 40, 40, 6, 6, Shaded(12, 52))),
        new("textures/confetti-dot", 64, canvas => canvas.DrawCircle(32, 32, 20, Shaded(12, 52))),
        new("textures/confetti-triangle", 64, canvas => Outline(canvas, "M32 10 L54 50 L10 50 Z", 6)),
        new("textures/confetti-curl", 64, canvas => canvas.DrawPath(SKPath.ParseSvgPathData("M14 52 C2 40 34 40 26 28 C18 16 48 20 48 8"), Shaded(8, 54).Stroked(9))),
    ];

    /// <summary>A round light whose strength goes through the given steps from its middle to its rim.</summary>
    static void Fading(SKCanvas canvas, float radius, params float[] strengths)
    {
        // Strengths must lie between 0 and 1, as they are scaled to a byte and cut off: .62 gives
        // 158. They are spread evenly over the radius, so the fifth of the halo's eight, its peak
        // of .7, lies 4/7 of the way out, at about 73 of 128 pixels.
        var colours = Array.ConvertAll(strengths, strength => SKColors.White.WithAlpha((byte)(strength * 255)));
        canvas.DrawCircle(radius, radius, radius, Brush.Shaded(SKShader.CreateRadialGradient(new(radius, radius), radius, colours, SKShaderTileMode.Clamp)));
    }

    static void Glint(SKCanvas canvas)
    {
        // The glow lies below the sparkle and the blurred dot above it, which softens the point
        // where the beams meet.
        canvas.DrawCircle(64, 64, 40, Brush.Glow(64, 64, 40, "#90FFFFFF", "#30FFFFFF", "#00FFFFFF"));
        Sparkle.Paint(canvas, 64, 64, 62);
        canvas.DrawCircle(64, 64, 9, Brush.Fill(SKColors.White).Blurred(3));
    }

    static void Puff(SKCanvas canvas)
    {
        // The fixed seed gives the same puff on every run.
        var random = new Random(3);
        for (var ball = 0; ball < 26; ball++)
        {
            // The place is drawn before the size, and swapping them would change the puff. With
            // places inside a unit circle the balls reach at most 62 + 54 = 116 of the 128 pixels,
            // so none is cut off.
            var (place, size) = (random.InCircle() * 62, random.Between(28, 54));
            canvas.DrawCircle(128 + place.X, 128 + place.Y, size, Brush.Glow(128 + place.X, 128 + place.Y, size, "#58FFFFFF", "#40FFFFFF", "#00FFFFFF"));
        }
    }

    /// <summary>Beams of light around a middle, broad and narrow in turn, fading outwards.</summary>
    static void Rays(SKCanvas canvas, float radius, int count)
    {
        // The glow is centred on (0, 0) and follows the canvas, so the origin must be moved to the
        // middle before drawing.
        var light = Brush.Glow(0, 0, radius, "#D0FFFFFF", "#90FFFFFF", "#38FFFFFF", "#00FFFFFF").Blurred(2);
        canvas.Translate(radius, radius);
        for (var ray = 0; ray < count; ray++)
        {
            // At a radius of 512 the half widths are about 59 and 31. The count should be even, or
            // two broad beams would meet where the circle closes.
            var half = radius * (ray % 2 == 0 ? .115f : .06f);
            // Invariant keeps the decimal point; a culture that writes a comma would break the
            // path data.
            using var path = SKPath.ParseSvgPathData(FormattableString.Invariant($"M0 0 L{-half} {-radius} L{half} {-radius} Z"));
            canvas.DrawPath(path, light);
            // The turn adds up from beam to beam: 16 beams stand 22.5 degrees apart.
            canvas.RotateDegrees(360f / count);
        }
    }

    static void Beam(SKCanvas canvas)
    {
        using var path = SKPath.ParseSvgPathData("M56 0 L72 0 L118 512 L10 512 Z");
        // The light is gone at 500, before the shape ends at 512, so the lower edge doesn't show.
        canvas.DrawPath(path, Brush.Down(0, 500, "#E0FFFFFF", "#60FFFFFF", "#00FFFFFF").Blurred(7));
    }

    static void Trail(SKCanvas canvas)
    {
        // The arc's ends are 44 apart, twice its radius of 22, so it is a half circle that rounds
        // the head off at x = 246, just inside the picture's 256.
        using var path = SKPath.ParseSvgPathData("M6 32 Q150 20 224 10 A22 22 0 0 1 224 54 Q150 44 6 32 Z");
        canvas.DrawPath(path, Brush.Along(new(0, 0), new(250, 0), "#00FFFFFF", "#50FFFFFF", "#FFFFFFFF").Blurred(3));
    }

    static void Outline(SKCanvas canvas, string data, float round)
    {
        using var path = SKPath.ParseSvgPathData(data);
        canvas.DrawPath(path, Shaded(10, 54));
        // The line repeats the fill's shading and is centred on the edge, so it adds half of its
        // width around the shape: 3 pixels for the triangle.
        canvas.DrawPath(path, Shaded(10, 54).Stroked(round));
    }

    /// <summary>Slightly darker below, so that tinted paper shows its fold.</summary>
    static SKPaint Shaded(float top, float bottom) => Brush.Down(top, bottom, "#FFFFFF", "#FFFFFF", "#D4D4D4");
}
