using System.Collections;
using System.Text.RegularExpressions;

namespace Game;

/// <summary>A call of the game server as it is reported.</summary>
/// <param name="jsonParams">What was sent, without what is the player's own secret.</param>
public sealed partial record RequestEvent(string method, string url, string jsonParams, int duration_ms, int responseCode, bool success)
{
    public static RequestEvent Of(JsonRequestStats stats, IDictionary? response)
    {
        var isInQuery = stats.method is "GET" or "DELETE";
        var parts = stats.url.Split('?', 2);
        var parameters = isInQuery ? Json.Write(JsonApiRequester.GetHashFromQuery(parts.ElementAtOrDefault(1) ?? "")) : stats.jsonParams ?? "";
        return new(stats.method, isInQuery ? parts[0] : stats.url, Secrets().Replace(parameters, "$1\"-\""), (int)Math.Round(stats.duration), stats.responseCode, response?["success"] is true);
    }

    [GeneratedRegex("""("(?:email|code|link_code|fb_access_token|access_token|apple_user_id|notification_token|mac|idfa)":)"(?:[^"\\]|\\.)*"?""")]
    private static partial Regex Secrets();
}
