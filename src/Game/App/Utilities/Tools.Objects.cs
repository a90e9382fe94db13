/*
 * Lists an object's direct children and changes the canvases or graphics below it, hidden ones
 * included.
 */
using SkiaSharp;

namespace Game;

public static partial class Tools
{
    /// <summary>
    /// An array of its own, so the caller can loop over it while children come or go.
    /// </summary>
    public static IReadOnlyList<SceneObject> GetChildren(SceneObject parent) => parent.Children.ToArray();
    public static IReadOnlyList<SceneObject> GetActiveChildren(SceneObject parent) => parent.Children.Where(child => child.Active).ToArray();

    /// <summary>Raises or lowers every canvas of the tree in the drawing order.</summary>
    public static void ChangeSortingLayerRecursively(SceneObject root, int offsetOrder)
    {
        // The offset is added to each order, so repeated calls add up and the negative offset
        // undoes one.
        foreach (var canvas in root.GetAllBelow<Canvas>(includeInactive: true))
            canvas.Order += offsetOrder;
    }

    public static void ChangeImageColorRecursively(SceneObject root, SKColor color)
    {
        foreach (var graphic in root.GetAllBelow<Graphic>(includeInactive: true))
            graphic.Color = color;
    }
}
