using System.Reflection;

namespace Engine;

/// <summary>The registered templates and scenes: see <see cref="TemplateAttribute"/> and <see cref="SceneAttribute"/>.</summary>
public static class Templates
{
    static readonly HashSet<Assembly> added = [];
    static readonly List<Task<List<MarkedMethod>>> unread = [];
    static readonly Dictionary<string, Template> templates = [];
    static readonly Dictionary<string, Action<Scene>> scenes = [];

    /// <summary>Everything registered, in ordinal order of the paths.</summary>
    public static IEnumerable<Template> All => Read(templates).Values.OrderBy(template => template.Path, StringComparer.Ordinal);

    public static IEnumerable<string> SceneNames => Read(scenes).Keys.Order(StringComparer.Ordinal);

    /// <summary>Makes an assembly's templates and scenes known. They are looked up on another thread; only who asks for the first one waits for it.</summary>
    public static void AddFrom(Assembly assembly)
    {
        if (added.Add(assembly))
            unread.Add(Task.Run(() => MarkedMethods.Read(assembly)));
    }

    public static Template? Find(string path) => Read(templates).GetValueOrDefault(path);

    public static Action<Scene>? FindScene(string name) => Read(scenes).GetValueOrDefault(name);

    /// <summary>The templates directly in a folder, in ordinal order.</summary>
    public static IEnumerable<Template> In(string folder) =>
        All.Where(template => template.Path.Length == folder.Length + 1 + template.Name.Length && template.Path.StartsWith(folder + "/", StringComparison.Ordinal));

    /// <summary>The component of a new object, or none when there is no such template.</summary>
    public static T? Create<T>(string path, SceneObject? parent = null, bool active = true) where T : Component
    {
        if (Find(path) is { } template)
            return template.For<T>().Create(parent, active);
        Log.Warning($"There is no template '{path}'");
        return null;
    }

    static T Read<T>(T registered)
    {
        foreach (var reading in unread)
            foreach (var marked in reading.GetAwaiter().GetResult())
                if (marked.IsScene)
                    AddScene(marked.Name, marked.View);
                else
                    AddTemplate(marked.Name, marked.View);
        unread.Clear();
        return registered;
    }

    static void AddTemplate(string path, View view)
    {
        if (!templates.TryAdd(path, new(path, view.Build)))
            Log.Error($"There are two templates '{path}'");
    }

    static void AddScene(string name, View view)
    {
        if (!scenes.TryAdd(name, view.Fill))
            Log.Error($"There are two scenes '{name}'");
    }
}
