namespace Engine;

/// <summary>A set of object trees that live and die together.</summary>
public sealed class Scene(string name)
{
    internal List<SceneObject> RootList { get; } = [];

    public string Name { get; } = name;
    public Listing<SceneObject> Roots => new(RootList);

    /// <summary>From its objects' created hooks until it is unloaded.</summary>
    public bool IsOpen { get; internal set; }

    /// <summary>Covered by another scene: nothing of it is drawn or touchable but canvases that <see cref="Canvas.IsAwake">stay awake</see>. Its objects stay active.</summary>
    public bool IsResting
    {
        get => isResting;
        set
        {
            isResting = value;
            Screen.Redraw();
        }
    }

    bool isResting;

    public T Add<T>(T component) where T : Component
    {
        Add(new SceneObject(typeof(T).Name) { component });
        return component;
    }

    public void Add(SceneObject root) => root.Enter(null, this);

    internal void Open()
    {
        IsOpen = true;
        foreach (var root in RootList.ToArray())
            root.ActivateWithScene();
    }

    /// <summary>Also takes along what its objects create as they go.</summary>
    internal void Close()
    {
        while (RootList.Count > 0)
            RootList[0].Destroy();
        IsOpen = false;
    }

    public override string ToString() => Name;
}
