namespace Game;

/// <summary>Finds the family that serves the scene in front, and tells which popups there are.</summary>
public static class WindowFamilies
{
    /// <summary>The folder of all popups, each named after its component.</summary>
    public const string Folder = "ui";

    public static bool Has<T>() where T : Component => GameResources.Has<Template>($"{Folder}/{typeof(T).Name}");

    public static IWindowFamily? InFront => Find(family => family.IsForPopups);
    public static IWindowFamily? FlyoutInFront => Find(family => family.IsForFlyouts);

    static IWindowFamily? Find(Func<IWindowFamily, bool> serves) =>
        Scenes.FindAll<IWindowFamily>().Where(family => serves(family) && family.CanShowWindows).MinBy(family => family.Rank);
}
