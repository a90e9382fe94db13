using Game;

namespace Quizmoor;

/// <summary>Keeps the one thing in it as large as there is room for.</summary>
public sealed class FitsInside : Component
{
    const float Largest = 1.15f, Margin = 40;

    /// <summary>What it holds may grow at any time.</summary>
    protected override void OnAfterFrame()
    {
        var (room, shown) = (Object.Size - new Vector2(2 * Margin, 0), Object.Children[^1]);
        if (shown.Width > 0 && shown.Height > 0)
            shown.Scale = new(Math.Min(Largest, Math.Min(room.X / shown.Width, room.Y / shown.Height)));
    }
}

static class Placing
{
    /// <summary>Takes these shares of its parent's height.</summary>
    public static SceneObject Between(this SceneObject part, float low, float high, float top, float bottom)
    {
        part.Anchors = new(new(0, low), new(1, high));
        part.SizeDelta = new(0, -top - bottom);
        part.Position = new(0, (bottom - top) / 2);
        return part;
    }
}
