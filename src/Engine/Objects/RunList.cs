namespace Engine;

/// <summary>A list that may change while it is walked: removed entries leave a hole until the walk ends, new ones wait for the next walk.</summary>
sealed class RunList<T> where T : class
{
    readonly List<T?> items = [];
    bool walking, hasHoles;

    public int Count => items.Count;

    public void Add(T item) => items.Add(item);

    public void Remove(T item)
    {
        var index = items.IndexOf(item);
        if (index < 0)
            return;
        if (walking)
        {
            items[index] = null;
            hasHoles = true;
        }
        else
            items.RemoveAt(index);
    }

    public void Clear()
    {
        for (var i = 0; i < items.Count; i++)
            items[i] = null;
        hasHoles = true;
        if (!walking)
            Compact();
    }

    public void ForEach(Action<T> action)
    {
        var outermost = !walking;
        walking = true;
        var count = items.Count;
        for (var i = 0; i < count; i++)
            if (items[i] is { } item)
                action(item);
        if (!outermost)
            return;
        walking = false;
        Compact();
    }

    void Compact()
    {
        if (!hasHoles)
            return;
        items.RemoveAll(item => item == null);
        hasHoles = false;
    }
}
