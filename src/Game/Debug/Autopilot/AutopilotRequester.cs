/*
 * Gathers events in a list and posts them as one JSON body, while each picture goes out on its own
 * as a multipart form. Both ways end in Send, which hangs the upload on the task of the one
 * before, so requests leave one at a time in the order they were asked for, without holding up the
 * caller. An upload that fails is logged and not tried again. Dispose sends the events still in
 * the list and then waits a limited time for the queue.
 */
using System.Globalization;
using System.Net.Http.Headers;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using Game;

namespace varnholt.Autopilot;

/// <summary>Sends the automatic player's events in batches, and its pictures one after the other. What can't be sent is dropped.</summary>
public sealed class AutopilotRequester : IDisposable
{
    /// <summary>
    /// The list is sent once it holds more than this, so the eleventh event sends the batch of
    /// eleven.
    /// </summary>
    const int cachedEvents = 10;
    static readonly TimeSpan timeOut = TimeSpan.FromSeconds(10);

    readonly AutopilotConfig config;
    readonly HttpClient client;
    /// <summary>
    /// Taken once, so every event and picture of this requester carries the same text.
    /// </summary>
    readonly string startSession = DateTimeCheat.UtcNow.ToString(CultureInfo.InvariantCulture);
    readonly List<Dictionary<string, object>> events = [];
    /// <summary>
    /// The end of the queue. Send replaces it with an unwrapped task, which is done only when the
    /// upload itself is, not when it has merely started.
    /// </summary>
    Task sending = Task.CompletedTask;

    public AutopilotRequester(AutopilotConfig config, HttpMessageHandler? handler = null)
    {
        this.config = config;
        // The callback's answer decides, so the server's key must equal PUB_KEY. A handler that is
        // passed in is used as it is, without this check.
        client = new(handler ?? new HttpClientHandler { ServerCertificateCustomValidationCallback = (_, certificate, _, _) => ValidateCertificate(certificate, config.PUB_KEY) }) { Timeout = timeOut };
    }

    /// <summary>None without an address. An unprotected one is refused: the reports name the player.</summary>
    public static AutopilotRequester? Create(AutopilotConfig config)
    {
        if (config.serverUrl.Length == 0)
            return null;
        if (config.serverUrl.StartsWith("https://", StringComparison.Ordinal))
            return new(config);
        Log.Warning("The automation server needs an address with https: nothing is sent to it");
        return null;
    }

    public void SendEvent(Dictionary<string, object> eventData, bool sendImmediately)
    {
        // Written into the caller's own dictionary, which stays in the list until the batch is
        // sent and so must not be reused for another event.
        eventData["start_time"] = startSession;
        events.Add(eventData);
        if (sendImmediately || events.Count > cachedEvents)
            SendEvents();
    }

    public void SendEvents()
    {
        // The text is made here and not in the function passed to Send, because that one runs
        // later, when the list has been cleared.
        var body = Json.Write(new Dictionary<string, object> { ["events"] = events.ToArray(), ["valid"] = config.accessValue });
        events.Clear();
        Send("events", () => new StringContent(body, Encoding.UTF8, "application/json"));
    }

    /// <summary>
    /// The form is built only when its turn comes, so the bytes must stay unchanged until then.
    /// </summary>
    public void SendScreenshot(long actionTimestamp, string uniqueTag, string game, byte[] file) => Send("screenshots", () =>
    {
        var picture = new ByteArrayContent(file) { Headers = { ContentType = new MediaTypeHeaderValue("image/png") } };
        return new MultipartFormDataContent
        {
            { new StringContent($"{actionTimestamp}"), "actionTimestamp" },
            { new StringContent(startSession), "startTime" },
            { new StringContent(uniqueTag), "uniqueTag" },
            { new StringContent(game), "game" },
            { new StringContent(config.accessValue), "valid" },
            { picture, "fileUpload", $"{actionTimestamp}.png" },
        };
    });

    /// <summary>Whether the server has the one key that it may have.</summary>
    public static bool ValidateCertificate(X509Certificate2? certificate, string publicKey) =>
        certificate != null && publicKey.Length > 0 && Convert.ToBase64String(certificate.PublicKey.ExportSubjectPublicKeyInfo()) == publicKey;

    /// <summary>One after the other, beside the game.</summary>
    void Send(string path, Func<HttpContent> content) => sending = sending.ContinueWith(async _ =>
    {
        try
        {
            using var body = content();
            using var answer = await client.PostAsync($"{config.serverUrl}/api/automated_tests/{path}", body);
            // Turns an error status into an HttpRequestException, so a refusal is logged like a
            // broken connection.
            answer.EnsureSuccessStatusCode();
        }
        catch (Exception exception) when (exception is HttpRequestException or OperationCanceledException or CryptographicException)
        {
            Log.Warning($"[AUTOPILOT]: Error on uploading {path}: {exception.Message}");
        }
    }, TaskScheduler.Default).Unwrap();

    /// <summary>Waits for what is still on its way.</summary>
    public void Dispose()
    {
        if (events.Count > 0)
            SendEvents();
        // Ten seconds for the whole queue, not for each upload in it.
        sending.Wait(timeOut);
        client.Dispose();
    }
}
