/*
 * Draws the pictures that ParticleSheet renders into its atlases, each a method that fits its list
 * of drawing actions. The origin is the centre of a square of ParticleSheet.Side units, 100, with
 * Y pointing down, so a picture has 50 units to each side. ParticleSheet calls a shape again for
 * every tilt and cell size, so it must draw the same each time. FindReach draws all shapes of a
 * sheet on one canvas without saving it in between, so a shape must also leave the canvas
 * transform as it found it.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Drawn pictures for particles, white so that each takes its own colour.</summary>
public static class ParticleShapes
{
    /// <summary>A light without an edge.</summary>
    public static void Glow(SKCanvas canvas) => Fill(canvas, (0, 255), (.25f, 150), (.55f, 45), (1, 0));

    /// <summary>A cloud of dust.</summary>
    public static void Puff(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(170), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
        // The circles are drawn one by one so that their opacity adds up where they overlap: one
        // layer covers two thirds, two cover about 89%. That makes the middle denser than the rim.
        foreach (var (x, y, radius) in new[] { (-14, 8, 20), (12, 10, 22), (-2, -10, 22), (16, -6, 14), (-18, -6, 13) })
            canvas.DrawCircle(x, y, radius, paint);
    }

    /// <summary>A sparkle with four long rays.</summary>
    public static void Sparkle(SKCanvas canvas)
    {
        // The halo comes first, under the rays, and ends at 0.6 of the radius, about 29 units,
        // while the rays reach 48.
        Fill(canvas, (0, 130), (.3f, 40), (.6f, 0));
        using var rays = Rays(4, 48, 6);
        using var paint = White();
        canvas.DrawPath(rays, paint);
    }

    /// <summary>A star with round tips and a darker rim, as on a reward.</summary>
    public static void Star(SKCanvas canvas)
    {
        // The strokes widen the star by half their width, so its tips at 38 reach 48 with the rim
        // and 43 with the white. A larger outer radius would soon leave the square.
        using var star = Rays(5, 38, 19);
        using var paint = White();
        (paint.Style, paint.StrokeJoin) = (SKPaintStyle.StrokeAndFill, SKStrokeJoin.Round);
        (paint.StrokeWidth, paint.Color) = (20, new(0xE8, 0xA8, 0x78));
        // The dark, wider star must be drawn first; the white one then covers all but a rim 5
        // units wide.
        canvas.DrawPath(star, paint);
        (paint.StrokeWidth, paint.Color) = (10, SKColors.White);
        canvas.DrawPath(star, paint);
    }

    public static void Disc(SKCanvas canvas)
    {
        using var paint = White();
        canvas.DrawCircle(0, 0, 34, paint);
    }

    /// <summary>A thin ring that a shock wave is made of.</summary>
    public static void Ring(SKCanvas canvas) => Fill(canvas, (.7f, 0), (.88f, 230), (.92f, 230), (1, 0));

    /// <summary>A scrap of paper.</summary>
    public static void Paper(SKCanvas canvas)
    {
        using var paint = White();
        canvas.DrawRoundRect(SKRect.Create(-22, -34, 44, 68), 4, 4, paint);
    }

    /// <summary>A curled paper streamer.</summary>
    public static void Streamer(SKCanvas canvas)
    {
        using var curl = new SKPathBuilder();
        curl.MoveTo(-8, -42);
        curl.CubicTo(26, -30, -30, -12, 4, 0);
        // Starts in nearly the direction in which the first curve arrives at (4, 0), so the join
        // shows no kink.
        curl.CubicTo(32, 10, -24, 28, 8, 42);
        using var path = curl.Detach();
        using var paint = White();
        (paint.Style, paint.StrokeWidth, paint.StrokeCap) = (SKPaintStyle.Stroke, 10, SKStrokeCap.Round);
        canvas.DrawPath(path, paint);
    }

    /// <summary>A blossom's petal with a notch at its end.</summary>
    public static void Petal(SKCanvas canvas)
    {
        using var outline = new SKPathBuilder();
        outline.MoveTo(0, 44);
        outline.CubicTo(-36, 18, -34, -34, -10, -42);
        // These two curves dip from the humps at -42 to -32 and form the notch.
        outline.QuadTo(-2, -44, 0, -32);
        outline.QuadTo(2, -44, 10, -42);
        outline.CubicTo(34, -34, 36, 18, 0, 44);
        using var petal = outline.Detach();
        Shaded(canvas, petal, new(255, 255, 255), new(255, 205, 220));
        Vein(canvas, new(0, 40), new(0, -12), 30);
    }

    public static void Leaf(SKCanvas canvas)
    {
        using var outline = new SKPathBuilder();
        outline.MoveTo(0, -46);
        outline.CubicTo(34, -20, 30, 20, 0, 36);
        outline.CubicTo(-30, 20, -34, -20, 0, -46);
        using var leaf = outline.Detach();
        Shaded(canvas, leaf, new(255, 255, 255), new(215, 205, 190));
        // Begins at 48, below the blade's end at 36, so that its lowest 12 units stand out as the
        // stalk.
        Vein(canvas, new(0, 48), new(0, -36), 70);
        for (var y = -16; y <= 16; y += 16)
        {
            Vein(canvas, new(0, y + 8), new(16, y - 6), 45);
            Vein(canvas, new(0, y + 8), new(-16, y - 6), 45);
        }
    }

    /// <summary>A snow crystal.</summary>
    public static void Flake(SKCanvas canvas)
    {
        using var paint = White();
        (paint.Style, paint.StrokeWidth, paint.StrokeCap) = (SKPaintStyle.Stroke, 6, SKStrokeCap.Round);
        // Six turns of 60 degrees make a full circle, which brings the canvas back to its first
        // orientation.
        for (var arm = 0; arm < 6; arm++)
        {
            canvas.DrawLine(0, 0, 0, -42, paint);
            canvas.DrawLine(0, -24, 12, -36, paint);
            canvas.DrawLine(0, -24, -12, -36, paint);
            canvas.RotateDegrees(60);
        }
    }

    /// <summary>A drop that runs down a pane, with its wet trail.</summary>
    public static void Drop(SKCanvas canvas)
    {
        using var paint = White();
        paint.Shader = SKShader.CreateLinearGradient(new(0, -46), new(0, 30), [SKColors.White.WithAlpha(0), SKColors.White.WithAlpha(110)], SKShaderTileMode.Clamp);
        canvas.DrawRoundRect(SKRect.Create(-4, -46, 8, 76), 4, 4, paint);
        paint.Shader.Dispose();
        // Without its shader the paint is plain white again, so the drop itself is solid and only
        // the trail fades.
        paint.Shader = null;
        canvas.DrawOval(0, 32, 9, 12, paint);
    }

    /// <summary>
    /// Each call makes a new paint, which the caller may alter and must dispose.
    /// </summary>
    static SKPaint White() => new() { IsAntialias = true, Color = SKColors.White };

    /// <summary>A circle that changes its opacity from the centre to the edge.</summary>
    static void Fill(SKCanvas canvas, params (float At, byte Alpha)[] stops)
    {
        using var paint = White();
        // Stops must ascend from centre to edge. Clamping extends the first one inwards, which
        // keeps Ring hollow up to 0.7 of the radius.
        paint.Shader = SKShader.CreateRadialGradient(default, ParticleSheet.Side / 2 - 1,
            [.. stops.Select(stop => SKColors.White.WithAlpha(stop.Alpha))], [.. stops.Select(stop => stop.At)], SKShaderTileMode.Clamp);
        canvas.DrawCircle(0, 0, ParticleSheet.Side / 2 - 1, paint);
        paint.Shader.Dispose();
    }

    static void Shaded(SKCanvas canvas, SKPath path, SKColor light, SKColor dark)
    {
        using var paint = White();
        paint.Shader = SKShader.CreateLinearGradient(new(-30, -30), new(30, 40), [light, dark], SKShaderTileMode.Clamp);
        canvas.DrawPath(path, paint);
        paint.Shader.Dispose();
    }

    static void Vein(SKCanvas canvas, SKPoint from, SKPoint to, byte strength)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.Black.WithAlpha(strength), Style = SKPaintStyle.Stroke, StrokeWidth = 3, StrokeCap = SKStrokeCap.Round };
        canvas.DrawLine(from, to, paint);
    }

    /// <summary>A star, its first ray upwards.</summary>
    static SKPath Rays(int count, float outer, float inner)
    {
        using var star = new SKPathBuilder();
        for (var i = 0; i < count * 2; i++)
        {
            // For 5 rays the corners lie 36 degrees apart, outer and inner in turn; the negated
            // cosine puts the first at the top.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / count);
            var radius = i % 2 == 0 ? outer : inner;
            if (i == 0)
                star.MoveTo(sin * radius, -cos * radius);
            else
                star.LineTo(sin * radius, -cos * radius);
        }
        star.Close();
        return star.Detach();
    }
}
