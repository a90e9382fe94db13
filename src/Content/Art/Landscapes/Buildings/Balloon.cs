/*
 * Paints ropes, envelope and basket in that order, so that the basket covers the lower ends of the
 * ropes. The envelope's stripes and its shading are drawn larger than the shape and cut to it by a
 * clip, which is lifted before the basket.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>A hot-air balloon, one unit tall, its basket on the origin.</summary>
static class Balloon
{
    const int Gores = 9;

    public static void Paint(SKCanvas canvas, float sun, params string[] stripes)
    {
        using var envelope = SKPath.ParseSvgPathData("M-.06 -.2 C-.12 -.32 -.36 -.46 -.36 -.68 C-.36 -.88 -.2 -1 0 -1 C.2 -1 .36 -.88 .36 -.68 C.36 -.46 .12 -.32 .06 -.2 Z");
        using var rope = Brush.Line("#6A4A3C", .005f);
        foreach (var side in new[] { -1, 1 })
            canvas.DrawLine(side * .055f, -.2f, side * .04f, -.07f, rope);

        canvas.Save();
        canvas.ClipPath(envelope, antialias: true);
        // Ovals go from widest to narrowest, each leaving a band of the one before at both sides.
        // The sine narrows the bands towards the rim, as on a round body: the half widths are
        // .372, .35, .285, .186 and .065. The colour index counts 4 to 0 and wraps around the
        // given stripes, of which there must be at least one.
        for (var gore = Gores; gore > 0; gore -= 2)
        {
            var half = .372f * MathF.Sin(MathF.PI / 2 * gore / Gores);
            using var brush = Brush.Fill(stripes[gore / 2 % stripes.Length]);
            canvas.DrawOval(0, -.64f, half, .6f, brush);
        }
        using (var round = Brush.Shaded(SKShader.CreateRadialGradient(new(sun * .16f, -.78f), .56f, [SKColor.Parse("#70FFF6DC"), SKColor.Parse("#00FFFFFF"), SKColor.Parse("#70201848")], SKShaderTileMode.Clamp)))
            canvas.DrawRect(-.4f, -1, .8f, .84f, round);
        canvas.Restore();

        using var basket = Brush.Along(new(-.05f, 0), new(.05f, 0), "#8A5632", "#C98A52", "#7A4A2C");
        canvas.DrawRoundRect(-.048f, -.075f, .096f, .075f, .012f, .012f, basket);
        canvas.Shape("#5A3826", "M-.054 -.08 H.054 V-.066 H-.054 Z");
    }
}
