namespace Game;

/// <summary>A queue of popups that serves one kind of scene.</summary>
public interface IWindowFamily : IMortal
{
    /// <summary>Where several families are loaded, the lowest is in front.</summary>
    int Rank { get; }

    bool CanShowWindows { get; }

    /// <summary>Its scene is covered by another: popups wait until it is seen again.</summary>
    bool IsResting { get; }

    bool IsForPopups { get; }

    /// <summary>For short notices over the game.</summary>
    bool IsForFlyouts { get; }

    Popup? CurrentWindow { get; }

    /// <summary>The one on the screen, then those that wait.</summary>
    IReadOnlyList<Popup> Windows { get; }

    void Open(Popup popup, bool showNext);
    void OnWindowClosed(Popup popup);
    void CloseAllWindows();

    /// <summary>Its scene is seen again: shows what has waited.</summary>
    void Wake();
}
