namespace Engine;

/// <summary>
/// Loads and unloads scenes, at the start of the frame after the request. A replacing load runs: old scenes disabled and destroyed →
/// <see cref="Unloaded"/> → created hooks of the new scene → <see cref="ActiveChanged"/> → <see cref="Loaded"/> → started hooks.
/// </summary>
public static class Scenes
{
    static readonly List<Scene> open = [];

    /// <summary>Scenes in the order in which they became active: when the last one is unloaded, the one before takes over.</summary>
    static readonly List<Scene> activated = [];

    static readonly Queue<SceneLoad> requests = [];

    /// <summary>Real seconds since start at which the latest scene opened, and how often the collector is still to be asked to put it aside.</summary>
    static (double At, int Turns) opened;

    /// <summary>Gives the function that fills a scene of this name, or null when there is none.</summary>
    public static Func<string, Action<Scene>?> Source { get; set; } = _ => null;

    /// <summary>Objects that survive scene changes.</summary>
    public static Scene Kept { get; private set; } = NewKept();

    public static Listing<Scene> Open => new(open);
    public static Scene? Active => activated.LastOrDefault();

    /// <summary>The scene and whether it was added to those that are open.</summary>
    public static event Action<Scene, bool>? Loaded;
    public static event Action<Scene>? Unloaded;
    public static event Action<Scene?, Scene>? ActiveChanged;

    /// <param name="fill">Fills the scene in place of what the <see cref="Source"/> gives.</param>
    public static SceneLoad Load(string name, bool additive = false, Action<Scene>? fill = null) => Request(new SceneLoad { Name = name, IsAdditive = additive, Fill = fill });

    public static SceneLoad Unload(string name) => Request(new SceneLoad { Name = name, IsUnload = true });

    public static bool IsLoaded(string name) => Get(name) != null;

    public static Scene? Get(string name) => open.FindLast(scene => scene.Name == name);

    public static void SetActive(Scene scene)
    {
        if (Active == scene || !scene.IsOpen)
            return;
        var before = Active;
        activated.Remove(scene);
        activated.Add(scene);
        Guard.Tell(ActiveChanged, listener => listener(before, scene));
    }

    /// <summary>A new top-level object in the active scene.</summary>
    public static SceneObject Create(string name, params ReadOnlySpan<Component> components)
    {
        var created = new SceneObject(name);
        foreach (var component in components)
            created.Add(component);
        (Active ?? Kept).Add(created);
        return created;
    }

    /// <summary>The first loaded component of this type.</summary>
    public static T? Find<T>(bool includeInactive = false) where T : class => FindAll<T>(includeInactive).FirstOrDefault();

    public static IEnumerable<T> FindAll<T>(bool includeInactive = false) where T : class =>
        AllRoots().SelectMany(root => root.GetAllBelow<T>(includeInactive));

    public static SceneObject? FindTagged(string tag) => AllObjects().FirstOrDefault(found => found.Tag == tag && found.IsActive);

    public static IEnumerable<SceneObject> AllObjects()
    {
        var waiting = new Stack<SceneObject>(AllRoots().Reverse());
        while (waiting.TryPop(out var next))
        {
            yield return next;
            for (var i = next.Children.Count - 1; i >= 0; i--)
                waiting.Push(next.Children[i]);
        }
    }

    internal static IEnumerable<SceneObject> AllRoots() => open.Append(Kept).SelectMany(scene => scene.RootList).ToArray();

    static SceneLoad Request(SceneLoad request)
    {
        requests.Enqueue(request);
        return request;
    }

    internal static void HandleRequests()
    {
        for (var left = requests.Count; left > 0; left--)
        {
            var request = requests.Dequeue();
            if (request.IsUnload)
                HandleUnload(request);
            else
                HandleLoad(request);
            request.IsDone = true;
        }
    }

    static void HandleLoad(SceneLoad request)
    {
        if ((request.Fill ?? Source(request.Name)) is not { } fill)
        {
            Log.Error($"There is no scene '{request.Name}'");
            return;
        }

        var previous = Active;
        var replaces = !request.IsAdditive && open.Count > 0;
        if (!request.IsAdditive)
        {
            Clock.SceneLoaded();
            foreach (var old in open.ToArray())
                Close(old);
        }

        var scene = request.Scene = new Scene(request.Name);
        Guard.Run(scene, fill);
        open.Add(scene);
        if (!request.IsAdditive)
            activated.Add(scene);
        scene.Open();
        if (!request.IsAdditive)
            Guard.Tell(ActiveChanged, listener => listener(previous, scene));
        Guard.Tell(Loaded, listener => listener(scene, request.IsAdditive));
        opened = (Clock.RealNow, Turns: 2);
        if (replaces)
            ReleaseClosed();
    }

    /// <summary>The collector sees only small objects there, not the texts, paths and shaders behind them, and would let many scenes gather.</summary>
    static void ReleaseClosed() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);

    /// <summary>
    /// What a scene has made as it opened stays for long. The collector takes more than a frame to put that aside, in two steps, so it is asked to while
    /// nothing on the screen moves, before it chooses a moment itself.
    /// </summary>
    internal static void Settle()
    {
        const double opening = 1;
        if (opened.Turns == 0 || Clock.RealNow - opened.At < opening || Pointer.IsPressed)
            return;
        opened.Turns--;
        GC.Collect(1, GCCollectionMode.Forced, blocking: true);
    }

    static void HandleUnload(SceneLoad request)
    {
        if (Get(request.Name) is not { } scene)
        {
            Log.Warning($"Scene '{request.Name}' isn't loaded");
            return;
        }
        if (open.Count == 1)
        {
            Log.Warning($"'{request.Name}' is the last scene and stays");
            return;
        }
        var wasActive = Active == scene;
        Close(scene);
        if (wasActive && (Active ?? open[^1]) is var next)
        {
            activated.Remove(next);
            activated.Add(next);
            Guard.Tell(ActiveChanged, listener => listener(scene, next));
        }
    }

    static void Close(Scene scene)
    {
        scene.Close();
        open.Remove(scene);
        activated.Remove(scene);
        Lifecycle.RemoveDead();
        Guard.Tell(Unloaded, listener => listener(scene));
    }

    static Scene NewKept() => new("Kept") { IsOpen = true };

    internal static void Reset()
    {
        foreach (var scene in open.ToArray())
            scene.Close();
        // The last hooks may create objects that are to be kept.
        do
        {
            Kept.Close();
            Lifecycle.RemoveDead();
        }
        while (Kept.RootList.Count > 0);
        open.Clear();
        activated.Clear();
        requests.Clear();
        opened = default;
        (Kept, Loaded, Unloaded, ActiveChanged) = (NewKept(), null, null, null);
    }
}
