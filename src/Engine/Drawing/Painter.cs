using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Draws all loaded scenes into a Skia canvas.</summary>
public static class Painter
{
    /// <summary>Off, every graphic is drawn anew in every frame: for comparisons.</summary>
    public static bool KeepsPixels { get; set; } = true;

    static readonly Layers layers = new();
    static SKMatrix screen;

    /// <summary>Unless it is asked to look, Skia takes the processor for a very old one, and is half as fast with gradients and pictures.</summary>
    static Painter() => SKGraphics.Init();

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
    public static void Draw(SKSurface surface) => Draw(surface, null);

    /// <param name="damage">Where the canvas lets something through; everywhere without it.</param>
    internal static void Draw(SKSurface surface, Damage? damage)
    {
        Draw(surface.Canvas, damage);
        if (!IsCaptureWanted)
            return;
        using var shot = surface.Snapshot();
        using var image = shot.ToRasterImage(true);
        for (var left = captures.Count; left > 0; left--)
            Guard.Run(captures.Dequeue(), taken => taken(image));
    }

    public static void Draw(SKCanvas canvas) => Draw(canvas, null);

    static void Draw(SKCanvas canvas, Damage? damage)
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
            DrawTree(canvas, layer.Root, layer.Alpha, damage, isLayerRoot: true);
            canvas.RestoreToCount(saved);
        }
        canvas.RestoreToCount(all);
        Screen.IsStale = false;
    }

    static void DrawTree(SKCanvas canvas, SceneObject drawn, float alpha, Damage? damage, bool isLayerRoot)
    {
        if (damage?.Touches(drawn) == false)
            return;
        var look = new ObjectLook(drawn);
        if (look.Canvas is { Visible: false } || look.Alpha * alpha <= 0)
            return;
        if (look.Canvas != null && !isLayerRoot)
        {
            layers.Add(drawn, look.Canvas.Order, alpha);
            return;
        }

        var saved = canvas.Save();
        canvas.Concat(ToSkia(drawn.DrawnInParent));
        var layerAlpha = isLayerRoot ? look.Alpha * alpha : look.Alpha;
        if (layerAlpha < 1 || look.Saturation < 1)
        {
            Fading.Begin(canvas, drawn, layerAlpha, look.Saturation, screen);
            // The group's own picture begins empty.
            damage = null;
        }

        var box = drawn.Cover;
        var bounds = new SKRect(box.Min.X, -box.Max.Y, box.Max.X, -box.Min.Y);
        foreach (var component in drawn.Components)
            if (component is Graphic { IsRunning: true } graphic && (damage == null || graphic.Footprint?.Touches(damage) == true))
                Draw(graphic, canvas, bounds, look.IsModified);
        look.Clip?.Apply(canvas, bounds);
        for (var i = 0; i < drawn.Children.Count; i++)
            if (drawn.Children[i] is { IsActive: true } child)
                DrawTree(canvas, child, alpha * look.Alpha, damage, isLayerRoot: false);
        canvas.RestoreToCount(saved);
    }

    /// <summary>One that fails is switched off, so that the rest of the picture is still drawn in every frame.</summary>
    static void Draw(Graphic graphic, SKCanvas canvas, SKRect bounds, bool isModified)
    {
        try
        {
            if (isModified)
                graphic.DrawModified(canvas, bounds);
            else if (graphic.IsCostly && KeepsPixels && canvas.Context == null)
                (graphic.Still ??= new()).Draw(graphic, canvas, bounds);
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
