using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Draws a group as one picture that shows through, on a layer no larger than the group reaches.</summary>
static class Fading
{
    static readonly SKPaint paint = new();

    /// <param name="screen">From points of the picture, y down from its centre, to the canvas.</param>
    public static void Begin(SKCanvas canvas, SceneObject group, float alpha, in SKMatrix screen)
    {
        paint.Color = SKColors.White.WithAlpha((byte)(alpha * 255));
        var reach = new Box(new(float.PositiveInfinity), new(float.NegativeInfinity));
        if (!Gather(group, ref reach))
        {
            canvas.SaveLayer(paint);
            return;
        }
        var own = canvas.TotalMatrix;
        canvas.SetMatrix(screen);
        canvas.SaveLayer(reach.Width > 0 ? new SKRect(reach.Min.X, -reach.Max.Y, reach.Max.X, -reach.Min.Y) : SKRect.Empty, paint);
        canvas.SetMatrix(own);
    }

    /// <summary>False when something below draws nobody knows how far.</summary>
    static bool Gather(SceneObject at, ref Box reach)
    {
        var box = at.Box;
        var bounds = new SKRect(box.Min.X, -box.Max.Y, box.Max.X, -box.Min.Y);
        foreach (var component in at.Components)
        {
            if (component is not Graphic { IsRunning: true } graphic)
                continue;
            if (graphic.Reach(bounds) is not { } drawn)
                return false;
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
