namespace Game;

/// <summary>The root under which a window family, a list or a screen places the templates of a folder.</summary>
public sealed class PrefabsFromFolder : Component
{
    const string Caller = "TemplateFromSlots.LoadStrictlyTypeNamedTemplate()";

    public string folder = "";

    /// <summary>Further folders for what is asked for by its type.</summary>
    public List<string> allowedSubFolders = [];

    public bool disableByDefault = true, instantiateAllOnAwake = true, instantiateAsChild = true;
    public FilterMode tagFilterMode;
    public List<string> tagFilter = [];

    bool initialized;

    public bool IsComplete() => initialized;

    public void Init()
    {
        if (!initialized)
            LoadAll();
        initialized = true;
    }

    /// <summary>Places every template of the folder that isn't there yet.</summary>
    public void LoadAll()
    {
        foreach (var template in GameResources.LoadAll<Template>(ThemedFolder.Current(folder)))
        {
            if (instantiateAsChild && Object.Find(template.Name) != null)
                continue;
            var created = template.Create();
            if (!PassesFilter(created))
                continue;
            if (instantiateAsChild)
                Object.Add(created);
            else
                Object.Scene?.Add(created);
        }
    }

    /// <summary>The component of the template named after its class: the one placed before, or a new one.</summary>
    public T? LoadStrictlyTypeNamedTemplate<T>(bool allowMultiple = false) where T : Component
    {
        if (!allowMultiple && Placed<T>() is { } placed)
            return placed;
        var name = typeof(T).Name;
        var template = ThemedFolder.Find(folder, name, Caller)
            ?? allowedSubFolders.Select(other => GameResources.Load<Template>($"{ThemedFolder.Current(other)}/{name}")).FirstOrDefault(found => found != null);
        if (template != null)
            return template.For<T>().Create(Object, active: !disableByDefault);
        Log.Error($"{Caller} No prefab found for type {folder}/{name}");
        return null;
    }

    /// <summary>As the generic form, for a class known only by its name; looks in no theme's folder.</summary>
    public Component? LoadStrictlyTypeNamedTemplate(string name)
    {
        if (FindStrictlyTypeNamedTemplate(name) is { } placed)
            return placed;
        if (GameResources.Load<Template>(folder.Length > 0 ? $"{folder}/{name}" : name) is { } template)
        {
            template.Create(Object, active: !disableByDefault);
            return FindStrictlyTypeNamedTemplate(name);
        }
        ClientErrors.Report($"TemplateFromSlots :: No prefab found for type {name}. Skipping LoadTemplate and hoping it exists within some other window root. "
            + $"Check for other errors relating to type {name}", DFilters.DEFAULT, this);
        return null;
    }

    public Component? FindStrictlyTypeNamedTemplate(string name) =>
        Object.GetAllBelow<Component>(includeInactive: true).FirstOrDefault(component => component != this && component.GetType().Name == name);

    protected override void OnStarted()
    {
        if (instantiateAllOnAwake)
            Init();
        initialized = true;
    }

    T? Placed<T>() where T : Component => Object.Children.Select(child => child.Get<T>()).FirstOrDefault(found => found != null);

    bool PassesFilter(SceneObject created) => tagFilterMode switch
    {
        FilterMode.Include => tagFilter.Contains(created.Tag),
        FilterMode.Exclude => !tagFilter.Contains(created.Tag),
        _ => true,
    };
}
