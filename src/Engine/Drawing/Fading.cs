/*
 * Opens a canvas layer through which a whole group is faded or greyed at once, instead of graphic
 * by graphic. Begin has Gather walk the group's active objects and unite the reach of their
 * running graphics in screen points, which bounds the layer. The caller draws the group afterwards
 * and must restore the canvas to blend it in. The paint and the filters are shared by all calls.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Draws a group as one picture that shows through or has lost its colours, on a layer no larger than the group reaches.</summary>
static class Fading
{
    static readonly SKPaint paint = new();
    static readonly Dictionary<float, SKColorFilter> greying = [];

    /// <param name="screen">From points of the picture, y down from its centre, to the canvas.</param>
    public static void Begin(SKCanvas canvas, SceneObject group, float alpha, float saturation, in SKMatrix screen)
    {
        paint.ColorFilter = saturation < 1 ? Greying(saturation) : null;
        paint.Color = SKColors.White.WithAlpha((byte)(alpha * 255));
        // Starts inside out, so that the first point sets both corners; if none comes, the width
        // isn't positive and the layer is empty.
        var reach = new Box(new(float.PositiveInfinity), new(float.NegativeInfinity));
        if (!Gather(group, ref reach))
        {
            canvas.SaveLayer(paint);
            return;
        }
        var own = canvas.TotalMatrix;
        // The bounds are in points of the picture, so its matrix applies while the layer opens;
        // then the group's own returns.
        canvas.SetMatrix(screen);
        canvas.SaveLayer(reach.Width > 0 ? new SKRect(reach.Min.X, -reach.Max.Y, reach.Max.X, -reach.Min.Y) : SKRect.Empty, paint);
        canvas.SetMatrix(own);
    }

    static SKColorFilter Greying(float saturation)
    {
        // Rounding limits how many filters are kept: 0.333 and 0.334 share one.
        saturation = MathF.Round(saturation, 2);
        if (greying.TryGetValue(saturation, out var filter))
            return filter;
        // Each row adds up to 1, so greys stay as they are: at 0.5 the first is .6063, .3576,
        // .0361.
        var (red, green, blue) = (.2126f * (1 - saturation), .7152f * (1 - saturation), .0722f * (1 - saturation));
        return greying[saturation] = SKColorFilter.CreateColorMatrix(
        [
            red + saturation, green, blue, 0, 0,
            red, green + saturation, blue, 0, 0,
            red, green, blue + saturation, 0, 0,
            0, 0, 0, 1, 0,
        ]);
    }

    /// <summary>False when something below draws nobody knows how far.</summary>
    static bool Gather(SceneObject at, ref Box reach)
    {
        var box = at.Cover;
        // Boxes have y up and Skia has y down, so top and bottom swap with their signs.
        var bounds = new SKRect(box.Min.X, -box.Max.Y, box.Max.X, -box.Min.Y);
        foreach (var component in at.Components)
        {
            if (component is not Graphic { IsRunning: true } graphic)
                continue;
            if (graphic.Reach(bounds) is not { } drawn)
                return false;
            // All four corners count, since a turned object's extremes may lie at any of them.
            Include(ref reach, at, drawn.Left, drawn.Top);
            Include(ref reach, at, drawn.Right, drawn.Top);
            Include(ref reach, at, drawn.Left, drawn.Bottom);
            Include(ref reach, at, drawn.Right, drawn.Bottom);
        }
        for (var i = 0; i < at.Children.Count; i++)
            if (at.Children[i] is { IsActive: true } child && !Gather(child, ref reach))
                return false;
        return true;
    }

    static void Include(ref Box reach, SceneObject at, float x, float y)
    {
        var point = Vector2.Transform(new(x, -y), at.ToScreen);
        reach = new(Vector2.Min(reach.Min, point), Vector2.Max(reach.Max, point));
    }
}
