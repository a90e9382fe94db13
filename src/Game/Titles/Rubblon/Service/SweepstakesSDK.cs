using System.Collections;
using Game;

namespace varnholt.sweepstakes;

/// <summary>
/// Client of the prize service, which decides what a scratch card wins and keeps what players have. Every request is signed. The answer comes to the callback on the main
/// thread, with the request's name and what it brings; without a name when the service wasn't reached.
/// </summary>
public sealed class SweepstakesSDK
{
    const int KeyLength = 32, TimeOut = 10;

    readonly JsonApiRequester apiRequester;
    readonly string apiKey, apiSecret, deviceId, xUserAgent;
    readonly int campaignId;
    string session = "", deviceHash = "";

    /// <param name="bearer">Proves this installation to the game server, when the service is its own.</param>
    public SweepstakesSDK(string serverUrl, string applicationVersion, string apiKey, string apiSecret, int campaignId, string? bearer = null)
    {
        if (apiKey.Length != KeyLength || apiSecret.Length != KeyLength)
            throw new ArgumentException($"It must have {KeyLength} characters", apiKey.Length != KeyLength ? nameof(apiKey) : nameof(apiSecret));
        (this.apiKey, this.apiSecret, this.campaignId) = (apiKey, apiSecret, campaignId);
        deviceId = DeviceIdPlugin.GetDeviceId();
        var platform = NativePlugins.Platform == DevicePlatform.Ios ? "iOS" : "Android";
        xUserAgent = $"GlintmoteSDK/{applicationVersion} ({platform}; 0.0)";
        apiRequester = new(serverUrl) { UserAgent = $"Halcor/{applicationVersion} GlintmoteSDK/{applicationVersion} {platform}/0.0", XuserAgent = xUserAgent, Secret = bearer };
    }

    /// <summary>A session goes on: the service takes requests.</summary>
    public bool Initialized => session.Length > 0;

    /// <summary>The last answer asked to be left alone.</summary>
    public bool Disabled { get; private set; }

    /// <summary>What cards win, and how often.</summary>
    public IReadOnlyList<Distribution> Distribution { get; private set; } = [];

    /// <summary>In dollars.</summary>
    public decimal Balance { get; private set; }
    public decimal LastBalance { get; private set; }

    /// <summary>They buy cards.</summary>
    public int Entries { get; private set; }
    public int LastEntries { get; private set; }

    public void Initialize(Action<string, IDictionary> onComplete) => Post("initialize", onComplete, new()
    {
        ["api"] = new OrderedDictionary<string, object?> { ["key"] = apiKey },
        ["campaign"] = campaignId,
        ["identifiers"] = new OrderedDictionary<string, object?>
        {
            ["android-id"] = new[] { DeviceIdPlugin.GetGoogleAdId() }, ["android-serial"] = new[] { deviceId.Replace("an-", "") }, ["openudid"] = new[] { Security.Hash(deviceId) },
        },
    });

    public void Terminate(Action<string, IDictionary> onComplete) => Post("terminate", onComplete, null);

    public void Ping(Action<string, IDictionary> onComplete) => Post("ping", onComplete, null);

    /// <param name="delivery">The request's own name: sent again under it, it counts once.</param>
    public void Perform(string name, string delivery, Action<string, IDictionary> onComplete) =>
        Post("perform", onComplete, new() { ["name"] = name, ["parameters"] = Array.Empty<string>(), ["delivery"] = delivery });

    /// <inheritdoc cref="Perform"/>
    public void Redeem(int count, string delivery, Action<string, IDictionary> onComplete) => Post("redeem", onComplete, new() { ["count"] = count, ["delivery"] = delivery });

    /// <param name="details">Who is paid and how. They aren't kept.</param>
    public void Payout(OrderedDictionary<string, object?> details, Action<string, IDictionary> onComplete) => Post("payout", onComplete, details);

    void Post(string endpoint, Action<string, IDictionary> onComplete, OrderedDictionary<string, object?>? payload)
    {
        if (!Initialized && endpoint != "initialize")
        {
            Log.Warning("[WARNING] Trying to make an API call while Sweepstakes is not initialized!");
            onComplete(endpoint, new Hashtable());
            return;
        }
        var body = new OrderedDictionary<string, object?>();
        if (payload != null)
            body["payload"] = payload;
        body["request"] = SignRequest(payload);
        apiRequester.DoPost("/v1/" + endpoint, body, (_, answer) => OnSweepstakesResponse(new(answer), onComplete), TimeOut);
    }

    OrderedDictionary<string, object?> SignRequest(OrderedDictionary<string, object?>? payload)
    {
        var (id, seed, time) = (Security.RequestId(), Security.Seed(), Security.UnixTimestamp());
        var request = new OrderedDictionary<string, object?>
        {
            ["id"] = id,
            ["device"] = deviceHash.Length > 0 ? new Dictionary<string, string> { ["hash"] = deviceHash } : new Dictionary<string, string> { ["type"] = xUserAgent },
            ["seed"] = seed,
            ["time"] = time,
            ["signature"] = Security.Sign([apiKey, apiSecret, $"{campaignId}", id, $"{time}", $"{seed}"], payload == null ? null : Json.Write(payload)),
        };
        if (Initialized)
            request["session"] = session;
        return request;
    }

    /// <summary>Nothing of an answer is logged but how it went: the rest is the player's.</summary>
    void OnSweepstakesResponse(Response response, Action<string, IDictionary> onComplete)
    {
        Disabled = !response.Enabled;
        if (Disabled && response.Endpoint.Length > 0)
        {
            Log.Warning("Sweepstakes is disabled");
            return;
        }
        Log.Info($"Sweepstakes answered '{response.Endpoint}'{(response.Error ? " with an error" : "")}");
        if (response.Endpoint == "initialize")
            Begin(response);
        else if (response.Endpoint == "terminate")
            session = "";
        (Balance, LastBalance) = (response.Balance ?? Balance, response.LastBalance ?? LastBalance);
        (Entries, LastEntries) = (response.Entries ?? Entries, response.LastEntries ?? LastEntries);
        onComplete(response.Endpoint, response.Payload);
    }

    void Begin(Response response)
    {
        if (response.Session.Length > 0)
            session = response.Session;
        if (response.DeviceHash.Length > 0)
            deviceHash = response.DeviceHash;
        if (!response.Error && response.Payload["prizes"] is IList prizes)
            Distribution = [.. prizes.Cast<object?>().Select(row => varnholt.sweepstakes.Distribution.Read(row as IDictionary))];
    }
}
