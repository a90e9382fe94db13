namespace Game;

/// <summary>
/// Finds the view that fills a scene: the running title's own, registered as "game/Title/Name", before the one that titles share,
/// and a look's own, "Name_Look", before the default one.
/// </summary>
public static class TitleScenes
{
    public static Action<Scene>? Find(string name)
    {
        var own = $"game/{App.Game}/";
        var plain = WithoutTheme(name);
        return Templates.FindScene(own + name) ?? Templates.FindScene(own + plain) ?? Templates.FindScene(name) ?? Templates.FindScene(plain);
    }

    public static string WithoutTheme(string sceneName)
    {
        var end = sceneName.LastIndexOf('_');
        return end >= 0 && Enum.TryParse<Themes>(sceneName[(end + 1)..], out _) ? sceneName[..end] : sceneName;
    }
}
