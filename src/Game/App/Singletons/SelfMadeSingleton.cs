namespace Game;

/// <summary>A manager that makes itself on first use, unless the app is quitting.</summary>
public abstract class SelfMadeSingleton<T> : Component where T : SelfMadeSingleton<T>, new()
{
    static T? _Instance;

    public static bool InstanceExists => _Instance.Exists();

    /// <summary>Absent only while quitting.</summary>
    public static T Instance
    {
        get
        {
            if (!_Instance.Exists())
                _Instance = Singletons.FindLast<T>() ?? Create();
            return _Instance!;
        }
    }

    static T? Create()
    {
        if (!Loop.IsPlaying || App.IsQuitting)
            return null;
        var instance = new T();
        Scenes.Create(typeof(T).Name + "_(self-generated)", instance);
        return instance;
    }
}
