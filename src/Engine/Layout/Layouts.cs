namespace Engine;

/// <summary>Sizes objects by their content and arranges the children of layout groups once a frame, just before the draw.</summary>
public static class Layouts
{
    /// <summary>Resized hooks may change sizes again; after this many rounds the rest waits for the next frame.</summary>
    const int MostRounds = 8;

    static readonly List<SceneObject> stale = [];
    static readonly RunList<Component> watchers = new();
    static readonly Action<Component> tellWhenResized = TellWhenResized;

    internal static bool SizesChanged;

    internal static void MarkStale(SceneObject changed)
    {
        if (changed.LayoutIsStale || !changed.IsActive)
            return;
        changed.LayoutIsStale = true;
        stale.Add(changed);
    }

    /// <summary>Does at once what the next layout would do, for code that needs sizes and places now. Works for inactive objects too.</summary>
    public static void RebuildNow(SceneObject changed)
    {
        ArrangeTree(Top(changed), isPlacedByGroup: false);
        Arrange();
    }

    internal static void Refresh()
    {
        for (var round = 0; round < MostRounds && (stale.Count > 0 || SizesChanged); round++)
        {
            Arrange();
            SizesChanged = false;
            watchers.ForEach(tellWhenResized);
        }
    }

    static void Arrange()
    {
        for (var i = 0; i < stale.Count; i++)
        {
            var next = stale[i];
            next.LayoutIsStale = false;
            if (!next.IsActive)
                continue;
            var top = Top(next);
            if (top == next)
                ArrangeObject(top);
            else
                MarkStale(top);
        }
        stale.Clear();
    }

    /// <summary>The object whose place no layout group decides, and on which this one's size may depend.</summary>
    static SceneObject Top(SceneObject changed)
    {
        while (LayoutGroup.Of(changed.Parent)?.Arranges(changed) == true)
            changed = changed.Parent!;
        return changed;
    }

    static void ArrangeTree(SceneObject subject, bool isPlacedByGroup)
    {
        if (!isPlacedByGroup)
            ArrangeObject(subject);
        var group = LayoutGroup.Of(subject);
        foreach (var child in subject.Children)
            ArrangeTree(child, group?.Arranges(child) == true);
    }

    /// <summary>Widths first: the height of a wrapped text depends on them.</summary>
    static void ArrangeObject(SceneObject top)
    {
        var group = LayoutGroup.Of(top);
        for (var axis = 0; axis < 2; axis++)
        {
            if (!top.SizeIsHeld && top.Fits(axis) && !top.Anchors.Stretches(axis) && Extent.OfContent(top, axis) != null)
                top.Fit(axis, Extent.Of(top, axis).Wanted);
            group?.Arrange(axis);
        }
    }

    internal static void Watch(Component watcher)
    {
        watcher.SeenSize ??= watcher.Object.Size;
        watchers.Add(watcher);
        SizesChanged = true;
    }

    internal static void Unwatch(Component watcher) => watchers.Remove(watcher);

    static void TellWhenResized(Component watcher)
    {
        var size = watcher.Object.Size;
        if (watcher.SeenSize == size)
            return;
        watcher.SeenSize = size;
        Guard.Run(watcher, static resized => resized.OnResized());
    }

    internal static void Reset()
    {
        foreach (var left in stale)
            left.LayoutIsStale = false;
        stale.Clear();
        watchers.Clear();
    }
}
