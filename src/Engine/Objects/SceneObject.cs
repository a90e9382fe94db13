using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>
/// A named node of a scene: carries components, has a place (see <see cref="Place"/>) and children, which are drawn in order, the last on top.
/// Built detached, with a collection initialiser; its components come to life when it enters a scene.
/// </summary>
public sealed partial class SceneObject(string name = "") : IEnumerable<SceneObject>, IMortal
{
    readonly List<Component> components = [];
    readonly List<SceneObject> children = [];
    bool active = true;

    public string Name { get; set; } = name;
    public string Tag { get; set; } = "";

    public SceneObject? Parent { get; private set; }
    public Scene? Scene { get; private set; }
    public Listing<SceneObject> Children => new(children);
    public Listing<Component> Components => new(components);
    public SceneObject Root => Parent?.Root ?? this;
    public bool IsDestroyed { get; internal set; }

    /// <summary>The object's own switch. Setting it runs the hooks of its components before it returns.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
                return;
            active = value;
            UpdateActivity();
        }
    }

    /// <summary>Active together with all its parents, in a loaded scene.</summary>
    public bool IsActive { get; private set; }

    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings || !siblings.Remove(this))
                return;
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Parent?.LayoutChanged();
            Screen.Redraw();
        }
    }

    /// <summary>A component stands for the object that it is on, so that views can name their parts alone.</summary>
    [return: NotNullIfNotNull(nameof(component))]
    public static implicit operator SceneObject?(Component? component) => component?.Object;

    /// <summary>Where in the tree, for logs: "/Root/Parent/Name".</summary>
    public string Path => $"{Parent?.Path}/{Name}";

    List<SceneObject>? Siblings => Parent?.children ?? Scene?.RootList;

    /// <summary>Lets one initialiser set properties and add content: <c>new SceneObject { Width = 600, Content = { new Row(), ok, cancel } }</c>.</summary>
    public SceneObject Content => this;

    public void Add(SceneObject? child)
    {
        if (child != null)
            child.MoveTo(this);
    }

    public void Add(IEnumerable<SceneObject> many)
    {
        foreach (var child in many.ToArray())
            Add(child);
    }

    /// <summary>Attaches the component. One that has an object of its own already comes with it, as a child.</summary>
    public void Add(Component component) => Add<Component>(component);

    /// <inheritdoc cref="Add(Component)"/>
    public T Add<T>(T component) where T : Component
    {
        if (component.HasObject)
        {
            Add(component.Object);
            return component;
        }
        component.Object = this;
        components.Add(component);
        if (IsActive)
            Lifecycle.Awaken([component]);
        return component;
    }

    /// <summary>The component, added when missing.</summary>
    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add(new T());

    /// <summary>Puts the object below another parent, or at the top of its scene.</summary>
    public void MoveTo(SceneObject? parent, bool keepWorldPlace = false, int? index = null)
    {
        if (parent == null && Scene == null)
        {
            Leave();
            return;
        }
        Enter(parent, parent?.Scene ?? Scene, keepWorldPlace, index);
    }

    internal void Enter(SceneObject? parent, Scene? scene, bool keepWorldPlace = false, int? index = null)
    {
        if (IsDestroyed)
            return;
        for (var above = parent; above != null; above = above.Parent)
            if (above == this)
                throw new InvalidOperationException($"{Path} can't be put below itself");

        var corners = keepWorldPlace ? WorldPlace : default;
        Leave();
        SizeIsHeld = false;
        Parent = parent;
        SetScene(scene);
        if (Siblings is { } siblings)
            siblings.Insert(Math.Clamp(index ?? siblings.Count, 0, siblings.Count), this);
        if (keepWorldPlace)
            WorldPlace = corners;
        SurroundingsChanged();
        parent?.LayoutChanged();
        UpdateActivity();
    }

    void Leave()
    {
        Siblings?.Remove(this);
        Parent?.LayoutChanged();
        Parent = null;
        Screen.Redraw();
    }

    void SetScene(Scene? scene)
    {
        if (Scene == scene)
            return;
        Scene = scene;
        foreach (var child in children)
            child.SetScene(scene);
    }

    void UpdateActivity()
    {
        var shouldBe = active && !IsDestroyed && (Parent?.IsActive ?? Scene is { IsOpen: true });
        if (shouldBe == IsActive)
            return;

        Screen.Redraw();
        Parent?.LayoutChanged();
        var changed = new List<Component>();
        SetActivity(shouldBe, changed);
        if (shouldBe)
            Lifecycle.Awaken(changed);
        else
            Lifecycle.Retire(changed);
    }

    void SetActivity(bool value, List<Component> changed)
    {
        IsActive = value;
        if (value)
            PlaceChanged();
        changed.AddRange(components);
        foreach (var child in children)
            if (child.active && child.IsActive != value)
                child.SetActivity(value, changed);
    }

    internal void ActivateWithScene() => UpdateActivity();

    /// <summary>Marks the object and all below it as gone, runs their disabled hooks, and frees them at the end of the frame.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        var doomed = new List<Component>();
        var wasActive = IsActive;
        MarkDestroyed(doomed);
        if (wasActive)
            Lifecycle.Retire(doomed);
        var parent = Parent;
        Siblings?.Remove(this);
        parent?.LayoutChanged();
        Screen.Redraw();
        Lifecycle.Bury(doomed);
    }

    public void Destroy(float afterSeconds) => DelayedCalls.Add(null, afterSeconds, Destroy, false);

    void MarkDestroyed(List<Component> doomed)
    {
        IsDestroyed = true;
        IsActive = false;
        foreach (var component in components)
        {
            component.IsDestroyed = true;
            doomed.Add(component);
        }
        foreach (var child in children)
            child.MarkDestroyed(doomed);
    }

    internal void Remove(Component component) => components.Remove(component);

    /// <summary>Moves the object's root out of its scene, so that it survives scene changes.</summary>
    public void Keep() => Root.Enter(null, Scenes.Kept);

    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found && !component.IsDestroyed)
                return found;
        return null;
    }

    public bool Has<T>() where T : class => Get<T>() != null;

    public IEnumerable<T> GetAll<T>() where T : class => components.Where(component => !component.IsDestroyed).OfType<T>();

    /// <summary>On this object or below it, top down.</summary>
    public IEnumerable<T> GetAllBelow<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !IsActive)
            yield break;
        foreach (var component in components.ToArray())
            if (component is T found && !component.IsDestroyed)
                yield return found;
        foreach (var child in children.ToArray())
            foreach (var found in child.GetAllBelow<T>(includeInactive))
                yield return found;
    }

    public T? GetBelow<T>(bool includeInactive = false) where T : class => GetAllBelow<T>(includeInactive).FirstOrDefault();

    /// <summary>On this object or its nearest parent that has one.</summary>
    public T? GetAbove<T>() where T : class => Get<T>() ?? Parent?.GetAbove<T>();

    /// <summary>A child by name, or a deeper one by a path "Child/Grandchild".</summary>
    public SceneObject? Find(string path)
    {
        var current = this;
        foreach (var part in path.Split('/'))
        {
            current = current.children.Find(child => child.Name == part);
            if (current == null)
                return null;
        }
        return current;
    }

    public IEnumerator<SceneObject> GetEnumerator() => children.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
    public override string ToString() => Path;
}
