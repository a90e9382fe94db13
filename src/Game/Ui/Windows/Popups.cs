namespace Game;

/// <summary>Opens popups. One is shown at a time in each family; the others wait in line.</summary>
public static class Popups
{
    /// <summary>Shows it when all others are closed; at once if there are none. Returns the popup itself.</summary>
    public static T Open<T>(T popup) where T : Popup => Queue(popup, next: false);

    /// <summary>Shows it right after the present one, before those that wait.</summary>
    public static T OpenNext<T>(T popup) where T : Popup => Queue(popup, next: true);

    /// <summary>One of this class is on the screen or waits for its turn.</summary>
    public static bool IsOpen<T>() where T : Popup => Find<T>() != null;

    /// <inheritdoc cref="IsOpen{T}"/>
    public static T? Find<T>() where T : Popup => WindowFamilies.Loaded.SelectMany(family => family.Windows).OfType<T>().FirstOrDefault();

    /// <summary>Something other than a short notice is on the screen.</summary>
    public static bool AreShown => WindowFamilies.Loaded.Any(family => family.CurrentWindow is not (null or Flyout));

    /// <summary>Something on the screen lies between the player and the game. A tutorial, which plays along, doesn't.</summary>
    public static bool BlockGame => WindowFamilies.Loaded.Any(family => family.CurrentWindow is { Backdrop: not WindowBackgroundType.UNBLOCKED });

    /// <summary>Also those that wait, in the scene in front.</summary>
    public static void CloseAll() => WindowFamilies.InFront?.CloseAllWindows();

    static T Queue<T>(T popup, bool next) where T : Popup
    {
        if (popup.IsClosing)
            throw new InvalidOperationException($"{typeof(T).Name} has been open before: make a new one");
        if (popup.Family is { } family)
            family.Open(popup, next);
        else
            Log.Error($"{popup.GetType().Name}: No Window Manager Available!");
        return popup;
    }
}
