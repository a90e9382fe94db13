namespace Engine;

/// <summary>Hands an event to the components of an object that handle its kind.</summary>
static class Delivery
{
    static readonly List<Component> receivers = [];

    /// <summary>The nearest object, from this one upwards, with an active handler of this kind.</summary>
    public static SceneObject? Handler<T>(SceneObject? from) where T : class
    {
        for (var at = from; at != null; at = at.Parent)
            if (Handles<T>(at))
                return at;
        return null;
    }

    /// <summary>Lets the next object above that takes drags have the one that begins. False when there is none.</summary>
    public static bool PassDrag(SceneObject from, PointerEvent e)
    {
        if (Handler<IDrag>(from.Parent) is not { } above)
            return false;
        e.Dragged = above;
        Send<IBeginDrag>(above, e, static (handler, e) => handler.OnBeginDrag(e));
        return true;
    }

    public static bool Handles<T>(SceneObject at) where T : class
    {
        foreach (var component in at.Components)
            if (component is T && component.IsActive)
                return true;
        return false;
    }

    public static void Send<T>(SceneObject? to, PointerEvent e, Action<T, PointerEvent> call) where T : class
    {
        if (!to.Exists())
            return;
        // Handlers may send events themselves and change the components: each call walks its own stretch of the list.
        var first = receivers.Count;
        foreach (var component in to.Components)
            if (component is T)
                receivers.Add(component);
        var end = receivers.Count;
        for (var i = first; i < end; i++)
        {
            if (!receivers[i].IsActive)
                continue;
            try
            {
                call((T)(object)receivers[i], e);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, receivers[i]);
            }
        }
        receivers.RemoveRange(first, receivers.Count - first);
    }
}
