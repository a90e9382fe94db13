namespace Game;

/// <summary>A queue of popups that serves one kind of scene.</summary>
public interface IWindowFamily
{
    /// <summary>Where several families are loaded, the lowest is in front.</summary>
    int Rank { get; }

    bool CanShowWindows { get; }

    bool IsForPopups { get; }

    /// <summary>For short notices over the game.</summary>
    bool IsForFlyouts { get; }

    T? ShowPopup<T>(bool showNext) where T : Component;
}
