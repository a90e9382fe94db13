/*
 * Collects a record of each answered call of App.ApiRequester and posts the records in batches
 * through a requester of its own. TrackResponse adds a record and calls Flush, which sends the
 * oldest five as soon as more than five are held. The rest is written to the preferences on a
 * pause and read back in OnStarted. The first sync that the server answers decides whether
 * recording goes on.
 */
using System.Collections;

namespace Game;

/// <summary>Reports how the calls to the game server went, five at a time. What is not yet sent outlives a pause.</summary>
public sealed class ServerRequestTracker : Singleton<ServerRequestTracker>
{
    const string RequestEventsKey = "request_events_key", Switch = "http_tracker", Path = "/api/requests";
    const int EventsPerRequests = 5;

    /// <summary>
    /// Kept apart from the requester that is tracked: sent through that one, each report would
    /// itself become a record. Flush copies address and secret anew for each batch, so a change of
    /// server is followed.
    /// </summary>
    readonly JsonApiRequester apiRequester = new("", throwExceptionsOnRequestFailures: false);
    List<RequestEvent> requestEvents = [];
    /// <summary>
    /// Recording is on until the knobs say otherwise, so calls made before the first sync are kept
    /// too.
    /// </summary>
    bool trackerEnabled = true, isDecided;

    protected override void OnStarted()
    {
        requestEvents = Json.Read<List<RequestEvent>>(Preferences.GetText(RequestEventsKey, "[]")) ?? [];
        App.ApiRequester?.responseTracker += TrackResponse;
        NotificationCenter.DefaultCenter.AddObserver(this, "OnServerResponded");
    }

    protected override void OnPause(bool paused)
    {
        if (!paused)
            return;
        // With nothing left, the entry is deleted, or records already sent would be read again at
        // the next start.
        if (requestEvents.Count == 0)
            Preferences.Delete(RequestEventsKey);
        else
            Preferences.SetText(RequestEventsKey, Json.Write(requestEvents));
    }

    void OnServerResponded(Notification notification)
    {
        // Whoever stops observing now makes the next observer miss this.
        if (isDecided)
            return;
        // Set before the knobs are read: if they lack the switch, recording stays on and later
        // answers aren't asked.
        isDecided = true;
        if (App.Storage.getKnobs().getGameplayKnobs() is { } knobs && knobs.Contains(Switch))
            trackerEnabled = knobs.getBool(Switch);
    }

    void TrackResponse(JsonRequestStats stats, IDictionary? response)
    {
        if (trackerEnabled)
        {
            requestEvents.Add(RequestEvent.Of(stats, response));
            Flush();
        }
        // Passed on even when recording is switched off.
        if (response?["error_message"] is { } message)
            NotificationCenter.DefaultCenter.PostNotification(this, "UpdateDynamicLog", new() { ["e"] = message });
    }

    /// <summary>A batch that gets lost isn't sent again.</summary>
    void Flush()
    {
        // Five records still wait: the sixth sends the first five and stays behind alone.
        if (requestEvents.Count <= EventsPerRequests || App.ApiRequester is not { } server)
            return;
        var batch = requestEvents[..EventsPerRequests];
        // Removed before the post, so that the next call can't send the same records twice.
        requestEvents.RemoveRange(0, EventsPerRequests);
        (apiRequester.ServerURL, apiRequester.Secret) = (server.ServerURL, server.Secret);
        apiRequester.DoPost(Path, new Hashtable { ["game"] = App.Game.ToString(), ["events"] = batch.Select(Describe).ToList() }, null);
    }

    static Dictionary<string, object?> Describe(RequestEvent made) => new()
    {
        ["method"] = made.method,
        ["url"] = made.url,
        ["params"] = made.jsonParams,
        ["duration_ms"] = made.duration_ms,
        ["response_code"] = made.responseCode,
        ["success"] = made.success,
        ["device_id"] = DeviceIdPlugin.GetDeviceId(),
    };
}
