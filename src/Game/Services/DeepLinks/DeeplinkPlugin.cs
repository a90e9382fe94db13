namespace Game;

/// <summary>What the device holds for the app: the link that opened it, and the data of a tapped notification.</summary>
public static class DeeplinkPlugin
{
    const string Plugin = nameof(DeeplinkPlugin);

    public static DeeplinkAction GetAction() => new(Ask("getAction"));

    /// <summary>JSON text, only ever of a notification that the app itself posted.</summary>
    public static string GetNotificationData() => Ask("getNotificationData");

    public static string GetSwipedNotification() => Ask("getSwipedNotification");

    /// <summary>What the app was installed through.</summary>
    public static string GetMoreGamesReferral() => Ask("getReferal");

    /// <summary>The device may forget the link, or with an empty identifier the notification.</summary>
    public static void NotifyActionConsumed(string identifier)
    {
        Log.Warning($"DeeplinkPlugin. Notify action [{identifier}] as consumed");
        NativePlugins.Tell(Plugin, "notifyConsumed", identifier);
    }

    public static void SendDeferredLinkToAdjust() => NativePlugins.Tell(Plugin, "sendDeferredLinkToAdjust");

    static string Ask(string method) => NativePlugins.Ask(Plugin, method, "");
}
