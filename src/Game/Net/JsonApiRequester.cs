using System.Collections;
using System.Net;
using Game;

namespace varnholt.net;

/// <summary>
/// Client for the JSON calls of one server. A call returns at once; its answer comes to the callback later, on the main thread, as a map. A call that
/// failed on its way brings a map with "success": false and "error_status"; an answer that is no JSON object brings null.
/// </summary>
/// <param name="throwExceptionsOnRequestFailures">Calls that fail are reported as client errors.</param>
public class JsonApiRequester(string ServerURL, string? adminServerURL = null, bool throwExceptionsOnRequestFailures = true)
{
    const int LargestAnswer = 16 << 20;

    static string lookedUp = "";
    static Task<bool>? lookUp;
    static double lookedUpAt;

    /// <summary>Made by the first request, on its thread.</summary>
    readonly Lazy<HttpClient> client = new(() => new(new SocketsHttpHandler { CookieContainer = new CookieContainer() })
    {
        Timeout = Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = LargestAnswer,
    });

    /// <summary>Scheme, host and port; a request's path follows directly. Empty while there is no server: then every call fails.</summary>
    public string ServerURL { get; set; } = ServerURL;

    public string? UserAgent { get; set; }
    public string? XuserAgent { get; set; }

    /// <summary>What proves to the game server that a call comes from this installation.</summary>
    public string? Secret { get; set; }

    /// <summary>The server is still being looked for: calls wait for it.</summary>
    public bool IsAwaitingServer { get; set; }

    internal HttpClient Client => client.Value;
    internal bool ReportsFailures => throwExceptionsOnRequestFailures;

    /// <summary>Told of every request made from now on, after its callback.</summary>
    public Action<JsonRequestStats, IDictionary?>? responseTracker;

    public void DoGet(string path, Action<string, IDictionary?>? onCompleteFunction, bool destroy = false, IDictionary? getParams = null, int timeout = 10) =>
        DoRequest(HttpMethod.Get, WithQuery(path, getParams), null, onCompleteFunction, timeout, destroy);

    public void DoPost(string path, object? postBody, Action<string, IDictionary?>? onCompleteFunction, int timeout = 10, bool destroy = false, ServerType serverType = ServerType.GAME_SERVER) =>
        DoRequest(HttpMethod.Post, path, postBody, onCompleteFunction, timeout, destroy, serverType);

    public void DoPut(string path, object? postBody, Action<string, IDictionary?>? onCompleteFunction, int timeout = 10, bool destroy = false) =>
        DoRequest(HttpMethod.Put, path, postBody, onCompleteFunction, timeout, destroy);

    public void DoDelete(string path, Action<string, IDictionary?>? onCompleteFunction, int timeout = 10, bool destroy = false, IDictionary? deleteParams = null) =>
        DoRequest(HttpMethod.Delete, WithQuery(path, deleteParams), null, onCompleteFunction, timeout, destroy);

    /// <param name="timeout">Seconds.</param>
    /// <param name="destroy">The answer is dropped when another scene has come by then.</param>
    void DoRequest(HttpMethod method, string path, object? body, Action<string, IDictionary?>? onComplete, int timeout, bool destroy, ServerType serverType = ServerType.GAME_SERVER)
    {
        if (ServerHandler.Instance is { AllowServerConnection: false })
            return;
        if (AddressOf(serverType) == null)
        {
            Log.Warning("Trying to make an admin API call but admin URL is null");
            return;
        }
        NetworkThreadingHandler.Run(path, new JsonRequest(this, method, serverType, path)
        {
            formattedJson = method == HttpMethod.Post || method == HttpMethod.Put ? Json.Write(body ?? new Hashtable()) : null,
            onComplete = onComplete,
            responseTracker = responseTracker,
            timeout = TimeSpan.FromSeconds(timeout),
            destroy = destroy,
        });
    }

    internal string? AddressOf(ServerType serverType) => serverType == ServerType.ADMIN_SERVER ? adminServerURL : ServerURL;

    /// <summary>
    /// Whether the game server's name can be found. The look-up runs beside the game: until it has an answer the last one counts, and at first hope.
    /// </summary>
    public static bool Reachable()
    {
        const double AnswerHolds = 5;
        if (NetworkThreadingHandler.HackOffline || App.ApiRequester?.ServerURL is not { Length: > 0 } address || !Uri.TryCreate(address, UriKind.Absolute, out var server))
            return false;
        if (server.HostNameType is UriHostNameType.IPv4 or UriHostNameType.IPv6)
            return true;
        var before = lookUp is { IsCompleted: true } && lookedUp == server.Host ? lookUp.Result : true;
        if (lookUp is null or { IsCompleted: true } && (lookedUp != server.Host || Clock.RealNow - lookedUpAt > AnswerHolds))
            (lookedUp, lookedUpAt, lookUp) = (server.Host, Clock.RealNow, Task.Run(() => CanFind(server.Host)));
        return before;
    }

    static async Task<bool> CanFind(string host)
    {
        try
        {
            return (await Dns.GetHostAddressesAsync(host)).Length > 0;
        }
        catch (Exception exception) when (exception is System.Net.Sockets.SocketException or ArgumentException)
        {
            return false;
        }
    }

    static string WithQuery(string path, IDictionary? parameters) => parameters == null ? path : $"{path}?{ToGetParams(parameters)}".Replace("%20", "+");

    /// <summary>The query for these values; lists go as JSON.</summary>
    public static string ToGetParams(IDictionary? parameters)
    {
        var pairs = new List<string>();
        foreach (DictionaryEntry entry in parameters ?? new Hashtable())
            pairs.Add(Escape(LooseValue.TextOf(entry.Key)) + "=" + Escape(entry.Value is IList ? Json.Write(entry.Value) : LooseValue.TextOf(entry.Value)));
        return string.Join("&", pairs);
    }

    /// <summary>A value can't end its own pair and begin another.</summary>
    static string Escape(string text) => Uri.EscapeDataString(text);

    /// <summary>The values of a query without its "?". Of a name that comes twice, the first counts.</summary>
    public static Dictionary<string, string> GetHashFromQuery(string query)
    {
        var values = new Dictionary<string, string>();
        foreach (var piece in query.Split('&'))
            if (piece.Split('=', 2) is [{ Length: > 0 } name, var value])
                values.TryAdd(name, value);
        return values;
    }
}
