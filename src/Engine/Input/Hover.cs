namespace Engine;

/// <summary>Tells objects that the pointer came over them or left.</summary>
sealed class Hover
{
    /// <summary>From the object that was hit up to the root.</summary>
    List<SceneObject> inside = [], now = [];

    public void MoveTo(SceneObject? target, PointerEvent e)
    {
        now.Clear();
        for (var at = target; at != null; at = at.Parent)
            if (Delivery.Handles<IPointerEnter>(at) || Delivery.Handles<IPointerExit>(at))
                now.Add(at);

        foreach (var left in inside)
            if (!now.Contains(left))
                Delivery.Send<IPointerExit>(left, e, static (handler, e) => handler.OnPointerExit(e));
        foreach (var entered in now)
            if (!inside.Contains(entered))
                Delivery.Send<IPointerEnter>(entered, e, static (handler, e) => handler.OnPointerEnter(e));
        (inside, now) = (now, inside);
    }

    public void Clear()
    {
        inside.Clear();
        now.Clear();
    }
}
