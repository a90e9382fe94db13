namespace Game;

public abstract class Singleton : Component
{
    /// <summary>Called once the instance has registered: subclasses put their set-up here.</summary>
    public abstract void InitMonoSingleton();
}

/// <summary>A manager that lives in a scene. The first one registers itself, later ones destroy themselves.</summary>
public abstract class Singleton<T> : Singleton where T : Singleton<T>
{
    static T? _Instance;

    /// <summary>The world in which a search found nothing; there it isn't repeated.</summary>
    static int searchedFailed = -1;

    public static T? Instance
    {
        get
        {
            if (!_Instance.Exists() && searchedFailed != Loop.Generation)
                _Instance = Scenes.Find<T>();
            if (!_Instance.Exists())
                searchedFailed = Loop.Generation;
            return _Instance.OrNone();
        }
    }

    public override void InitMonoSingleton() { }

    protected override void OnCreated()
    {
        if (_Instance.Exists() && _Instance != this)
        {
            Log.Warning($"{Name} - Another instance of this Singleton already exists ({_Instance.Name})", _Instance);
            Object.Destroy();
            return;
        }
        _Instance = (T)this;
        InitMonoSingleton();
    }
}
