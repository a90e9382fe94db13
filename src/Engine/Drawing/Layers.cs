namespace Engine;

/// <summary>A canvas with all below it, or a top-level object outside any canvas.</summary>
readonly record struct Layer(SceneObject Root, int Order, int Sequence, float Alpha);

/// <summary>
/// The layers of all open scenes in drawing order. Canvases inside others are added by whoever walks their parents, and take their place
/// among what is still to come.
/// </summary>
sealed class Layers
{
    readonly List<Layer> layers = [];
    int next;

    public void Begin()
    {
        layers.Clear();
        next = 0;
        foreach (var scene in Scenes.Open)
            Add(scene);
        Add(Scenes.Kept);
    }

    public void Add(SceneObject root, int order, float alpha) => layers.Add(new(root, order, layers.Count, alpha));

    public bool TakeNext(out Layer layer)
    {
        if (next == layers.Count)
        {
            layer = default;
            return false;
        }
        Sort();
        layer = layers[next++];
        return true;
    }

    void Add(Scene scene)
    {
        foreach (var root in scene.RootList)
            if (root.IsActive && Shows(root))
                Add(root, root.Get<Canvas>()?.Order ?? 0, 1);
    }

    /// <summary>Unless its scene is resting.</summary>
    public static bool Shows(SceneObject root) => root.Scene is not { IsResting: true } || root.Get<Canvas>() is { IsAwake: true };

    void Sort()
    {
        // Insertion sort: the list is short, nearly sorted, and nothing may be allocated here.
        for (var i = next + 1; i < layers.Count; i++)
        {
            var layer = layers[i];
            var j = i - 1;
            for (; j >= next && IsAbove(layers[j], layer); j--)
                layers[j + 1] = layers[j];
            layers[j + 1] = layer;
        }
    }

    static bool IsAbove(Layer a, Layer b) => a.Order != b.Order ? a.Order > b.Order : a.Sequence > b.Sequence;
}
