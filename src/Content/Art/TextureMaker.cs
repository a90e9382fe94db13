using SkiaSharp;

namespace Content.Art;

/// <summary>White pictures below textures/, to be tinted.</summary>
public sealed class TextureMaker : Maker
{
    public override void Make(Workspace workspace)
    {
        using var rays = Raster.Draw(1024, 1024, canvas => Rays(canvas, 512, 16));
        workspace.Write("textures/rays.png", rays.ToPng());
    }

    /// <summary>Beams of light around a middle, broad and narrow in turn, fading outwards.</summary>
    static void Rays(SKCanvas canvas, float radius, int count)
    {
        var light = Brush.Glow(0, 0, radius, "#D0FFFFFF", "#90FFFFFF", "#38FFFFFF", "#00FFFFFF").Blurred(2);
        canvas.Translate(radius, radius);
        for (var ray = 0; ray < count; ray++)
        {
            var half = radius * (ray % 2 == 0 ? .115f : .06f);
            using var path = SKPath.ParseSvgPathData(FormattableString.Invariant($"M0 0 L{-half} {-radius} L{half} {-radius} Z"));
            canvas.DrawPath(path, light);
            canvas.RotateDegrees(360f / count);
        }
    }
}
