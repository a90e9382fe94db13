using Game;

namespace varnholt.plugins;

/// <summary>What leaves the game for another program. Texts and picture may be empty.</summary>
public static class SharePlugin
{
    const string Plugin = nameof(SharePlugin);
    const int LongestTweet = 280;

    /// <param name="imgPath">A picture among the app's own files.</param>
    public static void Share(string text, string url, string subject, string emailBody, string imgPath) =>
        NativePlugins.Tell(Plugin, "shareContent", text, ForFriends(url), subject, emailBody, imgPath);

    public static void SendEmail(string subject, string emailBody, string url, string imgPath) =>
        NativePlugins.Tell(Plugin, "sendEmail", subject, emailBody, ForFriends(url), imgPath);

    public static void SendSMS(string text, string url) => NativePlugins.Tell(Plugin, "sendSMS", text, ForFriends(url));
    public static void CopyToClipBoard(string text, string label) => NativePlugins.Tell(Plugin, "copyToClipboard", text, label);

    public static void ShareTwitter(string message, string url)
    {
        if (message.Length > LongestTweet)
            Log.Warning($"The length of your passed Tweet text should not exceed {LongestTweet} ");
        OpenURL($"https://twitter.com/intent/tweet?text={Uri.EscapeDataString(message)}{(ForFriends(url) is { Length: > 0 } page ? "&url=" + Uri.EscapeDataString(page) : "")}");
    }

    /// <summary>Nothing where others would find no page: the address of a server that runs for this player alone, or none at all.</summary>
    static string ForFriends(string url) => Uri.TryCreate(url, UriKind.Absolute, out var page) && page.Scheme.StartsWith("http") && !(page.IsLoopback && ServerAddress.Mailbox != null) ? url : "";

    /// <summary>Shows a page in the player's browser. Addresses also come from links and from the server: anything but a page is refused.</summary>
    public static void OpenURL(string url)
    {
        if (Uri.TryCreate(url, UriKind.Absolute, out var address) && (address.Scheme == Uri.UriSchemeHttp || address.Scheme == Uri.UriSchemeHttps))
            Browser.Open(address);
        else
            Log.Warning($"Not the address of a page: {url}");
    }
}
