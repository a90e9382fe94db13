namespace Game;

/// <summary>Finds the family that serves the scene in front.</summary>
public static class WindowFamilies
{
    public static IWindowFamily? InFront => Find(forFlyouts: false);
    public static IWindowFamily? FlyoutInFront => Find(forFlyouts: true);

    static IWindowFamily? Find(bool forFlyouts) =>
        Scenes.FindAll<IWindowFamily>().Where(family => family.IsForFlyouts == forFlyouts && family.CanShowWindows).MinBy(family => family.Rank);
}
