using System.Collections;
using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Net.Http.Headers;
using System.Text;
using Game;

namespace varnholt.net;

/// <summary>A call of a server on its way. Everything up to the parsed answer happens off the main thread.</summary>
public sealed class JsonRequest(JsonApiRequester requester, HttpMethod method, ServerType serverType, string path) : NetworkRequest
{
    /// <summary>Stands in an answer when the call failed on its way, rather than being refused.</summary>
    const string ErrorStatus = "error_status";

    string url = "", fault = "";

    public IDictionary? onCompleteResponse { get; private set; }

    /// <summary>0 when the call failed.</summary>
    public int responseStatusCode { get; private set; }

    /// <summary>Milliseconds.</summary>
    public double duration { get; private set; }

    public Action<string, IDictionary?>? onComplete { get; set; }
    public Action<JsonRequestStats, IDictionary?>? responseTracker { get; set; }

    public TimeSpan timeout { get; init; }
    public string? formattedJson { get; init; }

    public override bool MayStart => !requester.IsAwaitingServer;

    /// <summary>No answer came, or none that can be read: the server may have done it or not.</summary>
    public static bool IsLost([NotNullWhen(false)] IDictionary? answer) => answer == null || answer.Contains(ErrorStatus);

    public override void execute()
    {
        url = requester.AddressOf(serverType) + path;
        Task.Run(Send);
    }

    public override void fireCallback()
    {
        var (callback, tracker) = (onComplete, responseTracker);
        Cleanup();
        // Here rather than on the request's own thread, where the game may have ended meanwhile.
        if (fault.Length > 0 && requester.ReportsFailures)
            ClientErrors.Report(DFilters.dev.NA, DFilters.DEFAULT, null, fault);
        callback?.Invoke(url, onCompleteResponse);
        tracker?.Invoke(new(method.Method, url, duration, responseStatusCode, formattedJson), onCompleteResponse);
    }

    public override void Cleanup() => (onComplete, responseTracker) = (null, null);

    async Task Send()
    {
        var started = Stopwatch.GetTimestamp();
        try
        {
            onCompleteResponse = Json.Read(await Fetch()) as IDictionary;
        }
        catch (Exception failure)
        {
            Fail(failure);
        }
        duration = Stopwatch.GetElapsedTime(started).TotalMilliseconds;
        completed = true;
    }

    async Task<string> Fetch()
    {
        if (NetworkThreadingHandler.HackOffline)
            throw new HttpRequestException("there is no connection");
        using var patience = new CancellationTokenSource(timeout);
        using var request = new HttpRequestMessage(method, url);
        Add("User-Agent", requester.UserAgent);
        Add("X-User-Agent", requester.XuserAgent);
        if (serverType == ServerType.GAME_SERVER && requester.Secret != null)
            request.Headers.Authorization = new("Bearer", requester.Secret);
        if (formattedJson != null)
            request.Content = new StringContent(formattedJson, Encoding.UTF8, new MediaTypeHeaderValue("application/json", "utf-8"));
        using var answer = await requester.Client.SendAsync(request, patience.Token);
        answer.EnsureSuccessStatusCode();
        var text = Encoding.UTF8.GetString(await answer.Content.ReadAsByteArrayAsync(patience.Token));
        responseStatusCode = (int)answer.StatusCode;
        return text;

        void Add(string header, string? value)
        {
            if (value != null)
                request.Headers.TryAddWithoutValidation(header, value);
        }
    }

    void Fail(Exception failure)
    {
        var hasServer = url.Length > path.Length;
        var message = failure is OperationCanceledException ? $"no answer within {timeout.TotalSeconds} s" : failure.Message.ReplaceLineEndings(" ");
        // What stands in a query is the player's.
        if (hasServer)
            fault = $"{method} {url.Split('?')[0]}: {message}";
        onCompleteResponse = new OrderedDictionary<string, object?>
        {
            ["success"] = false,
            ["errors"] = new List<object?> { "WebException" },
            [ErrorStatus] = (int)((failure as HttpRequestException)?.StatusCode ?? 0),
            // To play without one is no fault to tell testers of.
            ["error_message"] = hasServer ? message : null,
        };
    }
}
