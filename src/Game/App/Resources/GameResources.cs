namespace Game;

/// <summary>The running title's resources, by their path below the title's folder. What a title lacks comes from the same path of those that all titles share.</summary>
public static class GameResources
{
    public const string genericResourcesPath = "game/WordGame/Generic/";

    static readonly Dictionary<Type, Func<string, object?>> loaders = new()
    {
        [typeof(Template)] = Templates.Find,
        [typeof(Sprite)] = Resources.Sprite,
        [typeof(SoundClip)] = Resources.Sound,
        [typeof(string)] = Resources.Text,
    };

    public static string gameResourcesPath => $"game/{App.Configuration.appConfig.gamePathName}/";

    /// <typeparam name="T"><see cref="Template"/>, <see cref="Sprite"/>, <see cref="SoundClip"/>, or string for a text.</typeparam>
    public static T? Load<T>(string fileName) where T : class
    {
        var path = gameResourcesPath + fileName;
        var found = Find<T>(path) ?? Find<T>(fileName);
        if (found == null)
            Log.Warning($"WordGameResources: Could not load {path}");
        return found;
    }

    public static bool Has<T>(string fileName) where T : class => (Find<T>(gameResourcesPath + fileName) ?? Find<T>(fileName)) != null;

    /// <summary>Everything of this kind in a folder, in ordinal order of the names.</summary>
    public static T[] LoadAll<T>(string folder) where T : class =>
        [.. new[] { gameResourcesPath + folder, folder }.SelectMany(Names<T>).Distinct().Order(StringComparer.Ordinal)
            .Select(name => Find<T>($"{gameResourcesPath}{folder}/{name}") ?? Find<T>($"{folder}/{name}")).OfType<T>()];

    static IEnumerable<string> Names<T>(string folder) =>
        typeof(T) == typeof(Template) ? Templates.In(folder).Select(template => template.Name)
        : Resources.List(folder).Select(path => path[(folder.Length + 1)..]);

    static T? Find<T>(string path) where T : class => (T?)loaders[typeof(T)](path);
}
