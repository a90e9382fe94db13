using SkiaSharp;

namespace Content.Art;

/// <summary>What lies behind all clouds.</summary>
static class Sky
{
    public static void Paint(SKCanvas canvas, float horizon, params string[] colours)
    {
        using var brush = Brush.Down(0, horizon, colours);
        canvas.DrawRect(0, 0, Landscape.Width, Landscape.Height, brush);
    }

    /// <summary>A wide shine that only ever brightens.</summary>
    public static void Shine(SKCanvas canvas, float x, float y, float radius, string colour, float strength = 1)
    {
        var tone = Tone.Of(colour);
        SKColor[] fading = [tone.Ink(.9f * strength), tone.Ink(.42f * strength), tone.Ink(.16f * strength), tone.Ink(.05f * strength), tone.Ink(0)];
        using var brush = Brush.Shaded(SKShader.CreateRadialGradient(new(x, y), radius, fading, SKShaderTileMode.Clamp));
        brush.BlendMode = SKBlendMode.Screen;
        canvas.DrawCircle(x, y, radius, brush);
    }

    public static void Disc(SKCanvas canvas, float x, float y, float radius, params string[] colours)
    {
        using var brush = Brush.Down(y - radius, y + radius, colours);
        canvas.DrawCircle(x, y, radius, brush);
    }

    /// <summary>Stars, more of them and brighter towards the top.</summary>
    public static void Stars(SKCanvas canvas, int count, float bottom, int seed)
    {
        var random = new Random(seed);
        for (var star = 0; star < count; star++)
        {
            var (x, y) = (random.NextSingle() * Landscape.Width, random.NextSingle() * random.NextSingle() * bottom);
            var size = .9f + 2.2f * MathF.Pow(random.NextSingle(), 5);
            var tone = random.Next(4) switch { 0 => "#FFE9CF", 1 => "#CFE3FF", _ => "#FFFFFF" };
            using var brush = Brush.Fill(Tone.Of(tone).Ink((.25f + .75f * random.NextSingle()) * (1 - y / bottom * .8f)));
            canvas.DrawCircle(x, y, size, brush);
            if (size > 2.3f)
                Shine(canvas, x, y, size * 7, tone, .55f);
        }
    }
}
