using Game;
using SkiaSharp;

namespace Zentivo;

/// <summary>Something in a forest that is painted in its place as often as it changes.</summary>
abstract class PaperPiece : Graphic
{
    protected PaperForest Paper { get; private set; } = null!;
    protected Spot Spot { get; private set; } = null!;

    /// <summary>How far it reaches around its foot, in parts of its size: to the sides, up and down.</summary>
    protected virtual (float Aside, float Up, float Down) Room => (0.75f, 1.3f, 0.3f);

    protected abstract void Paint(SKCanvas canvas);

    public SceneObject Place(PaperForest paper, Spot spot, string name)
    {
        (Paper, Spot, Touchable) = (paper, spot, false);
        var (window, place) = (paper.Plan.Window, new SceneObject(name) { this });
        place.Size = new(spot.Size);
        place.Pivot = new(0.5f, 0);
        return place.At(spot.X - window.Width / 2, window.Height / 2 - spot.Y);
    }

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        canvas.Save();
        canvas.Translate(-Spot.X, -Spot.Y);
        Paint(canvas);
        canvas.Restore();
    }

    protected override SKRect? Reach(SKRect bounds) =>
        new(-Room.Aside * Spot.Size, -Room.Up * Spot.Size, Room.Aside * Spot.Size, Room.Down * Spot.Size);

    protected override bool IsCostly => true;
}

/// <summary>Where the next tree will grow. It glows, steps lead there from the way, and the seedling is the larger the more of its acorns the player has.</summary>
sealed class NextSpot(bool isBare) : PaperPiece
{
    const float Swiftness = 2.5f, AllButEqual = 0.01f;

    /// <summary>From 0 to 1: grows towards it.</summary>
    public required Func<float> Ripeness { get; init; }

    float ripe = -1;

    /// <summary>The steps begin at the way, wherever that is.</summary>
    protected override (float, float, float) Room => (6, 1.5f, 1);

    protected override void OnFrame()
    {
        var wanted = Ripeness();
        if (MathF.Abs(wanted - ripe) < AllButEqual)
            return;
        ripe = ripe < 0 ? wanted : ripe + (wanted - ripe) * MathF.Min(1, Swiftness * (float)Clock.Delta);
        Redraw();
    }

    protected override void Paint(SKCanvas canvas) => Paper.PaintNext(canvas, Spot, isBare ? Math.Clamp(ripe, 0, 1) : null);
}

/// <summary>Something that lies about in a forest that has grown.</summary>
sealed class Decoration(int index) : PaperPiece
{
    protected override void Paint(SKCanvas canvas) => Paper.PaintFind(canvas, index);
}

/// <summary>A place where something may be buried.</summary>
sealed class DigSpot : PaperPiece
{
    protected override void Paint(SKCanvas canvas) => Paper.PaintDig(canvas, Spot);
}
