namespace Game;

/// <summary>Finds the family that serves the scene in front, and tells which popups there are.</summary>
public static class WindowFamilies
{
    /// <summary>The folder of all popups, each named after its component.</summary>
    public const string Folder = "ui";

    public static bool Has<T>() where T : Component => WGResources.Has<Template>($"{Folder}/{typeof(T).Name}");

    public static IWindowFamily? InFront => Find(forFlyouts: false);
    public static IWindowFamily? FlyoutInFront => Find(forFlyouts: true);

    static IWindowFamily? Find(bool forFlyouts) =>
        Scenes.FindAll<IWindowFamily>().Where(family => family.IsForFlyouts == forFlyouts && family.CanShowWindows).MinBy(family => family.Rank);
}
