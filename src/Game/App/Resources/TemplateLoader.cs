namespace Game;

/// <summary>The templates of a feature in the current look.</summary>
public static class TemplateLoader
{
    public static Template? LoadTemplate(string featureName, string name)
    {
        const string caller = "TemplateLoader.LoadTemplate()";
        var folder = "Prefabs/" + featureName;
        var template = ThemedFolder.Find(folder, name, caller);
        if (template == null)
            Log.Error($"{caller} No prefab found for type {folder}/{name}");
        return template;
    }

    /// <summary>The template named after the component's class.</summary>
    public static Template<T>? LoadTemplate<T>(string featureName) where T : Component => LoadTemplate(featureName, typeof(T).Name)?.For<T>();
}
