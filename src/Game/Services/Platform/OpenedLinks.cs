namespace Game;

/// <summary>The links that the program was opened with, and the notification that was tapped, until the app is done with them.</summary>
public sealed class OpenedLinks : INativePlugin
{
    /// <summary>The part of a link that tells which other game the player comes from.</summary>
    const string Referrer = "referrer";

    readonly List<(string Identifier, DeeplinkUri Link)> waiting = [];
    int opened;
    string notificationData = "", referral = "";

    public static OpenedLinks Instance { get; private set; } = new();

    /// <summary>Starts another title from this one.</summary>
    public static string To(GameNames title, string referrer) => $"{title.ToString().ToLowerInvariant()}://?{Referrer}={Uri.EscapeDataString(referrer)}{FamilySettings.Told}";

    /// <summary>Before the app runs it finds the link at its start; then it looks at once.</summary>
    public void Open(string text)
    {
        var link = new DeeplinkUri(text);
        waiting.Add(($"link {++opened}", link));
        FamilySettings.TakeOver(link);
        referral = Uri.UnescapeDataString(link.Parameters.GetValueOrDefault(Referrer, ""));
        DeeplinkComponent.Instance?.PerformAction();
    }

    /// <summary>For the stand-in that shows the app's notifications: gives back the data that the app had posted.</summary>
    public void NotificationTapped(string extraData)
    {
        notificationData = extraData;
        DeeplinkComponent.Instance?.PerformAction();
    }

    public object? Call(string method, params object?[] arguments)
    {
        switch (method)
        {
            case "getAction":
                return waiting.Count == 0 ? "" : Envelope(waiting[0].Identifier, waiting[0].Link);
            case "getNotificationData":
                return notificationData;
            case "notifyConsumed" when arguments is [""]:
                notificationData = "";
                return null;
            case "notifyConsumed":
                // The next one that was opened meanwhile has its turn.
                if (waiting.RemoveAll(link => link.Identifier == (string?)arguments[0]) > 0 && waiting.Count > 0)
                    DeeplinkComponent.Instance?.PerformAction();
                return null;
            case "getReferal":
                // Only the session that it began came of it.
                (var told, referral) = (referral, "");
                return told;
            // A program isn't installed through a store's link, and its notifications can't be swiped away.
            case "getSwipedNotification" or "sendDeferredLinkToAdjust":
                return null;
            default:
                throw new MissingMethodException(nameof(OpenedLinks), method);
        }
    }

    internal static void Forget() => Instance = new();

    static string Envelope(string identifier, DeeplinkUri link) =>
        Json.Write(new Dictionary<string, object> { ["identifier"] = identifier, ["action"] = link.Action, ["parameters"] = link.Parameters });
}
