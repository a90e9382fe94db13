namespace Engine;

/// <summary>A component that can be the selected one, such as a text field that takes the keyboard.</summary>
public interface ISelectable
{
    void OnSelected();

    /// <summary>Comes before the press that moved the selection away.</summary>
    void OnDeselected();
}

/// <summary>The selected object: at most one, and none after a press elsewhere.</summary>
public static class Selection
{
    static SceneObject? current;

    public static SceneObject? Current
    {
        get => current.OrNone();
        set
        {
            var before = Current;
            if (before == value)
                return;
            current = value;
            Notify(before, static selectable => selectable.OnDeselected());
            if (Current == value)
                Notify(value, static selectable => selectable.OnSelected());
        }
    }

    internal static void Press(SceneObject? target) => Current = Delivery.Handler<ISelectable>(target);

    static void Notify(SceneObject? subject, Action<ISelectable> action)
    {
        if (subject.Exists())
            foreach (var selectable in subject.GetAll<ISelectable>().ToArray())
                Guard.Run(selectable, action);
    }
}
