using SkiaSharp;

namespace QMB.Minigames;

/// <summary>What stands still behind a game, or above it, painted for any window.</summary>
public sealed class Backdrop(Action<SKCanvas, SKRect> paint) : Graphic
{
    protected override void Draw(SKCanvas canvas, SKRect bounds) => paint(canvas, bounds);

    protected override bool IsCostly => true;

    public static SceneObject View(string name, Action<SKCanvas, SKRect> paint) => new SceneObject(name) { new Backdrop(paint) { Touchable = false } }.Fill();
}
