namespace Game;

/// <summary>Knows the families of the loaded scenes, and which of them serves the scene in front.</summary>
public static class WindowFamilies
{
    static readonly List<IWindowFamily> loaded = [];

    public static IEnumerable<IWindowFamily> Loaded => loaded.Where(family => family.Exists());

    public static IWindowFamily? InFront => Find(family => family.IsForPopups);
    public static IWindowFamily? FlyoutInFront => Find(family => family.IsForFlyouts);

    internal static void Add(IWindowFamily family)
    {
        loaded.RemoveAll(known => !known.Exists());
        loaded.Add(family);
    }

    static IWindowFamily? Find(Func<IWindowFamily, bool> serves) => Loaded.Where(family => serves(family) && family.CanShowWindows).MinBy(family => (family.IsResting, family.Rank));
}
