namespace Engine;

/// <summary>Makes objects of one kind. Components hold templates of what they create while they live.</summary>
public class Template(string path, Func<SceneObject> build)
{
    public string Path { get; } = path;

    /// <summary>The path's last part, which the created objects bear.</summary>
    public string Name { get; } = path[(path.LastIndexOf('/') + 1)..];

    /// <param name="parent">None leaves the object detached, to be added to a scene.</param>
    /// <param name="active">An object created inactive comes to life when it is first activated.</param>
    public SceneObject Create(SceneObject? parent = null, bool active = true)
    {
        var created = build();
        created.Name = Name;
        if (!active)
            created.Active = false;
        parent?.Add(created);
        return created;
    }

    /// <summary>The same template for those that want its component.</summary>
    public Template<T> For<T>() where T : Component => new(this);

    public override string ToString() => Path;
}

/// <summary>A template whose objects carry a T, or a subclass of it.</summary>
public sealed class Template<T>(Template template) where T : Component
{
    /// <summary>A template that isn't registered, for a part of a single screen.</summary>
    public Template(Func<SceneObject> build) : this(new Template(typeof(T).Name, build)) { }

    public string Path => template.Path;
    public string Name => template.Name;

    public T Create(SceneObject? parent = null, bool active = true)
    {
        var created = template.Create(active: active);
        var component = created.GetBelow<T>(includeInactive: true) ?? throw new InvalidOperationException($"{template} has no {typeof(T).Name}");
        parent?.Add(created);
        return component;
    }
}
