/*
 * Holds one instance for each T. Instance reuses the live one, else searches the scenes, else has
 * Create build it from a template; it is null when no template is found.
 */
namespace Game;

/// <summary>A manager that is made from its template on first use: the title's own, else the shared one.</summary>
public abstract class TemplateSingleton<T> : Component where T : TemplateSingleton<T>
{
    static T? _Instance;

    public static T? Instance
    {
        get
        {
            if (!_Instance.Exists())
                _Instance = Scenes.Find<T>() ?? Create();
            return _Instance.OrNone();
        }
    }

    static T? Create()
    {
        var (name, title) = (typeof(T).Name, App.Configuration.appConfig.gamePathName);
        // In order of preference: for class Shop and title abc, game/abc/Shop, game/abc/Shop_abc,
        // then Prefabs/Shop.
        string[] paths = [$"game/{title}/{name}", $"game/{title}/{name}_{title}", $"Prefabs/{name}"];
        if (paths.Select(Templates.Find).FirstOrDefault(template => template != null) is not { } found)
        {
            Log.Error($"Could not find {paths[^1]} in resources.");
            return null;
        }
        var created = found.Create();
        created.Name = name + " Singleton (self-instantiated)";
        (Scenes.Active ?? Scenes.Kept).Add(created);
        return created.Get<T>();
    }
}
