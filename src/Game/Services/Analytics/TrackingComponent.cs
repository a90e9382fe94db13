namespace Game;

/// <summary>Follows the player's sessions.</summary>
public abstract class TrackingComponent(string gameName, string gameObjectName) : AppComponent(gameName, gameObjectName)
{
    static AppPauseIntent currentIntent;

    /// <summary>Set just before a feature sends the player out of the app, so that the pause isn't taken for leaving the game.</summary>
    public static AppPauseIntent CurrentIntent
    {
        get => currentIntent;
        set => currentIntent = LastIntent = value;
    }

    /// <summary>The reason of the last trip out of the app; stays until the next one.</summary>
    public static AppPauseIntent LastIntent { get; private set; }

    public static void TrackSession(bool sessionEnded, bool quitButton)
    {
        if (sessionEnded)
            currentIntent = AppPauseIntent.None;
    }

    public static void TrackLogin(string fromDeeplink, string notificationType) => App.GetComponent<DeeplinkComponent>()?.Flush();
}
