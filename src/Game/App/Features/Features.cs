namespace Game;

/// <summary>The running title's features. One that fails is logged and keeps no other from being told.</summary>
public static class Features
{
    static readonly List<Feature> all = [];

    /// <summary>Absent in titles without it.</summary>
    public static T? Get<T>() where T : class
    {
        foreach (var feature in all)
            if (feature is T found)
                return found;
        return null;
    }

    /// <summary>Also those that are off.</summary>
    public static IEnumerable<T> All<T>() => all.OfType<T>();

    public static void Tell(Action<Feature> hook)
    {
        for (var i = 0; i < all.Count; i++)
            Try(all[i], hook);
    }

    /// <summary>The first answer that isn't null.</summary>
    public static T? Ask<T>(Func<Feature, T?> question)
    {
        for (var i = 0; i < all.Count; i++)
        {
            T? answer = default;
            Try(all[i], feature => answer = question(feature));
            if (answer != null)
                return answer;
        }
        return default;
    }

    /// <summary>Whether one of them says so.</summary>
    public static bool Any(Func<Feature, bool> question) => Ask<object>(feature => question(feature) ? feature : null) != null;

    /// <summary>What all of them bring, in their order.</summary>
    public static List<T> Collect<T>(Func<Feature, IEnumerable<T>> parts)
    {
        var found = new List<T>();
        Tell(feature => found.AddRange(parts(feature)));
        return found;
    }

    internal static void Create(IEnumerable<Feature> features)
    {
        var home = new SceneObject("Features");
        Scenes.Kept.Add(home);
        foreach (var feature in features)
        {
            all.Add(feature);
            feature.Load();
            home.Add(new SceneObject(feature.GetType().Name) { feature });
        }
        Tell(feature => feature.OnAppStarted());
    }

    internal static void Forget() => all.Clear();

    static void Try(Feature feature, Action<Feature> hook)
    {
        try
        {
            if (feature.Exists() && feature.IsOn)
                hook(feature);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, feature);
        }
    }
}
