using System.Numerics;

namespace Engine;

/// <summary>An object with something touchable drawn at a point, and the order of the canvas it is drawn in.</summary>
public readonly record struct Hit(SceneObject Object, int Order);

/// <summary>Finds what lies at a point, in the painter's order.</summary>
public static class Hits
{
    static readonly Layers layers = new();
    static readonly List<Hit> found = [];

    /// <summary>All hits at a point of the picture (points from its centre, y up), front-most first.</summary>
    public static IReadOnlyList<Hit> At(Vector2 point)
    {
        Find(point);
        found.Reverse();
        return found.ToArray();
    }

    public static SceneObject? Front(Vector2 point)
    {
        Find(point);
        return found.Count > 0 ? found[^1].Object : null;
    }

    static void Find(Vector2 point)
    {
        found.Clear();
        if (!Box.Around(Vector2.Zero, Screen.WindowPoints).Contains(point))
            return;
        layers.Begin();
        while (layers.TakeNext(out var layer))
            Collect(layer.Root, point, layer.Order, IsOpenAbove(layer.Root), isLayerRoot: true);
    }

    static void Collect(SceneObject at, Vector2 point, int order, bool isOpen, bool isLayerRoot)
    {
        Clip? clip = null;
        Graphic? hit = null;
        foreach (var component in at.Components)
        {
            if (!component.Enabled || component.IsDestroyed)
                continue;
            switch (component)
            {
                case Canvas { Visible: false }:
                    return;
                case Canvas own when !isLayerRoot:
                    layers.Add(at, own.Order, 1);
                    return;
                case OpacityGroup { BlocksTouches: false }:
                    isOpen = false;
                    break;
                case Clip mask:
                    clip = mask;
                    break;
                case Graphic { Touchable: true } graphic when hit == null && isOpen && graphic.Hits(at.FromScreen(point)):
                    hit = graphic;
                    break;
            }
        }
        // An opacity group closes its object wherever it stands among the components.
        if (hit != null && isOpen)
            found.Add(new(at, order));
        // What is clipped away can't be hit, but canvases below it are drawn whole.
        isOpen &= clip == null || at.ContainsScreenPoint(point);
        for (var i = 0; i < at.Children.Count; i++)
            if (at.Children[i] is { IsActive: true } child)
                Collect(child, point, order, isOpen, isLayerRoot: false);
    }

    static bool IsOpenAbove(SceneObject root)
    {
        for (var above = root.Parent; above != null; above = above.Parent)
            foreach (var component in above.Components)
                if (component is OpacityGroup { BlocksTouches: false, IsActive: true })
                    return false;
        return true;
    }
}
