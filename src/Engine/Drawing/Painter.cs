using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Draws all loaded scenes into a Skia canvas.</summary>
public static class Painter
{
    static readonly Layers layers = new();
    static SKMatrix screen;

    /// <summary>Where a scene draws nothing.</summary>
    public static SKColor Background { get; set; } = new(0x0B, 0x14, 0x38);

    static readonly Queue<Action<SKImage>> captures = [];

    /// <summary>Hands over the window's picture once the next frame is drawn. It is gone after the call.</summary>
    public static void Capture(Action<SKImage> taken)
    {
        captures.Enqueue(taken);
        Screen.Redraw();
    }

    public static bool IsCaptureWanted => captures.Count > 0;

    internal static void Reset() => captures.Clear();

    /// <summary>Draws a frame and serves those who asked for its picture.</summary>
    public static void Draw(SKSurface surface)
    {
        Draw(surface.Canvas);
        if (!IsCaptureWanted)
            return;
        using var shot = surface.Snapshot();
        using var image = shot.ToRasterImage(true);
        for (var left = captures.Count; left > 0; left--)
            Guard.Run(captures.Dequeue(), taken => taken(image));
    }

    public static void Draw(SKCanvas canvas)
    {
        canvas.Clear(Background);
        var all = canvas.Save();
        canvas.Translate(Screen.PixelOrigin.X, Screen.PixelOrigin.Y);
        canvas.Scale(Screen.PixelsPerPoint);
        canvas.Translate(Screen.Points.X / 2, Screen.Points.Y / 2);

        screen = canvas.TotalMatrix;
        layers.Begin();
        while (layers.TakeNext(out var layer))
        {
            var saved = canvas.Save();
            if (layer.Root.Parent is { } parent)
                canvas.Concat(ToSkia(parent.ToScreen));
            DrawTree(canvas, layer.Root, layer.Alpha, isLayerRoot: true);
            canvas.RestoreToCount(saved);
        }
        canvas.RestoreToCount(all);
        Screen.IsStale = false;
    }

    static void DrawTree(SKCanvas canvas, SceneObject drawn, float alpha, bool isLayerRoot)
    {
        Clip? clip = null;
        var (group, saturation) = (1f, 1f);
        var isModified = false;
        foreach (var component in drawn.Components)
        {
            if (!component.Enabled || component.IsDestroyed)
                continue;
            switch (component)
            {
                case Canvas { Visible: false }:
                    return;
                case Canvas own when !isLayerRoot:
                    layers.Add(drawn, own.Order, alpha);
                    return;
                case OpacityGroup opacity:
                    group *= opacity.Alpha;
                    saturation *= opacity.Saturation;
                    break;
                case Clip mask:
                    clip = mask;
                    break;
                case IMeshModifier:
                    isModified = true;
                    break;
            }
        }
        if (group * alpha <= 0)
            return;

        var saved = canvas.Save();
        canvas.Concat(ToSkia(drawn.DrawnInParent));
        var layerAlpha = isLayerRoot ? group * alpha : group;
        if (layerAlpha < 1 || saturation < 1)
            Fading.Begin(canvas, drawn, layerAlpha, saturation, screen);

        var box = drawn.Cover;
        var bounds = new SKRect(box.Min.X, -box.Max.Y, box.Max.X, -box.Min.Y);
        foreach (var component in drawn.Components)
            if (component is Graphic { IsRunning: true } graphic)
                Draw(graphic, canvas, bounds, isModified);
        clip?.Apply(canvas, bounds);
        for (var i = 0; i < drawn.Children.Count; i++)
            if (drawn.Children[i] is { IsActive: true } child)
                DrawTree(canvas, child, alpha * group, isLayerRoot: false);
        canvas.RestoreToCount(saved);
    }

    /// <summary>One that fails is switched off, so that the rest of the picture is still drawn in every frame.</summary>
    static void Draw(Graphic graphic, SKCanvas canvas, SKRect bounds, bool isModified)
    {
        try
        {
            if (isModified)
                graphic.DrawModified(canvas, bounds);
            else
                graphic.Draw(canvas, bounds);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, graphic);
            graphic.Enabled = false;
        }
    }

    /// <summary>The same transform with y down on both sides.</summary>
    internal static SKMatrix ToSkia(Matrix3x2 up) => new(up.M11, -up.M21, up.M31, -up.M12, up.M22, -up.M32, 0, 0, 1);
}
