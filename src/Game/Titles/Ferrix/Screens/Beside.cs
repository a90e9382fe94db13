using Game;

namespace Ferrix;

/// <summary>What stands above or below the house in a tall window, and to its right in a wide one.</summary>
static class Beside
{
    /// <param name="part">Of a fixed size.</param>
    /// <param name="y">From that side of a tall window.</param>
    /// <param name="wideY">From the middle of a wide one.</param>
    public static SceneObject View(SceneObject part, Anchors side, float y, float wideY)
    {
        var place = new SceneObject("Beside") { Fitting.View(part) };
        return place.Arrange(isWide =>
        {
            place.At(0, y, side).Size = part.Size;
            if (!isWide)
                return;
            Stage.PutRight(place);
            (place.Anchors, place.Y, place.Height) = (new(new(0.5f, 0.5f), new(1, 0.5f)), wideY, part.Height);
        });
    }
}
