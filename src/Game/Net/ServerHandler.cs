using System.Collections;

namespace Game;

/// <summary>Keeps the player in step with the game server: sends the record, and takes what the answer brings. It also owns the server's clock.</summary>
public partial class ServerHandler : DefaultHandler<ServerHandler>
{
    const string ONSERVERRESPONDED = "OnServerResponded", ONSERVERFAILED = "OnServerFailed";
    const string USERS = "users";
    const int TimeOut = 10, FirstYear = 2000, LastYear = 9000;

    bool inRequest;
    double _lastServerTimeUpate = Clock.RealNow;
    DateTime _serverTime = DateTimeCheat.DeviceTime();

    public bool IsSyncing => inRequest;

    /// <summary>False once the server wants to hear no more of this app: then nothing is sent to it until the next start.</summary>
    public bool AllowServerConnection { get; private set; } = true;

    /// <summary>The time at the server, whatever the device's clock says.</summary>
    public static DateTime ServerTime => Instance is { } handler
        ? handler._serverTime.AddSeconds(Clock.RealNow - handler._lastServerTimeUpate)
        : DateTimeCheat.DeviceTime();

    public static int UnixServerTime => int.CreateSaturating(JsonDictionary.TotalSeconds(ServerTime));

    /// <summary>Sends the player's record, unless a sync is under way or there is no server.</summary>
    /// <param name="immediate">Only to have the record there: the answer is ignored.</param>
    /// <param name="reset">The player starts over: the server's record goes, however far it was.</param>
    public void RequestDataFlush(bool immediate, bool reset)
    {
        if (App.ApiRequester is not { } server || inRequest || !JsonApiRequester.Reachable() || Player.uuid == DeviceIdPlugin.UNIDENTIFIABLE_ANDROID_DEVICE)
            return;
        var isNew = Player.id == Player.NoId;
        var body = new OrderedDictionary<string, object?>();
        if (immediate)
            body["no_update"] = true;
        if (reset)
            body["hard_reset"] = true;
        body["versions"] = StorageManager.EncodeInitialVersions();
        body["device"] = Player.uuid;
        if (!isNew)
            body["user"] = EncodePlayer();
        body["bucket"] = Player.playerBucket;
        body["device_properties"] = Player.GetDeviceProperties();
        body["ps_knobs"] = true;
        if (!isNew)
            body["_method"] = "PUT";

        var received = Received;
        if (received.Count > 0)
            body["received"] = received;

        inRequest = !immediate;
        Action<string, IDictionary?>? taken = immediate ? null : (url, answer) => OnRequestResponse(url, answer, received);
        if (isNew)
            server.DoPost("/api/users", body, taken, TimeOut);
        else
            server.DoPut("/api/users/" + Player.id, body, taken, TimeOut);
    }

    static Dictionary<string, object?> EncodePlayer()
    {
        var record = Player.Encode();
        record["deviceId"] = Player.uuid;
        return record;
    }

    internal void OnRequestResponse(string method, IDictionary? response, List<string> confirmed)
    {
        inRequest = false;
        if (response?.Contains("no_server_data") == true)
        {
            AllowServerConnection = false;
            Log.Warning("NO SERVER DATA ALLOWED RESPONSE RECEIVED");
        }
        if (response?["meta"] is not IDictionary meta || !meta.Contains("versions"))
        {
            NotificationCenter.DefaultCenter.PostNotification(this, ONSERVERFAILED);
            return;
        }
        if (method.Split('/') is not [_, _, _, _, USERS, ..])
            return;
        Received = [.. Received.Except(confirmed)];
        var wasNew = Player.id == Player.NoId;
        UpdatedFromServer(response, forceUpdate: false);
        NotificationCenter.DefaultCenter.PostNotification(this, ONSERVERRESPONDED, new() { ["response"] = response });
        PaidCalls.Instance?.Resume();
        // Whom the server has just met, it knows by name only.
        if (wasNew && Player.id != Player.NoId)
            RequestDataFlush(immediate: false, reset: false);
    }

    /// <summary>Whatever was asked: any answer may tell that this installation isn't the player whom it takes itself for.</summary>
    internal void Hear(string url, IDictionary? answer)
    {
        // It has moved to the account of another one, and that answer got lost.
        if (answer?["moved"] is true && new ServerRecord(answer["user"] as IDictionary).Text("id") != Player.id)
            TakePlayer(answer);
        // Another device has taken the account over, or the server has lost its players: this one introduces itself again.
        else if (answer?.Contains("unknown_user") == true && Player.id != Player.NoId)
        {
            // Others may have asked before the server had met the player. Only a sync is sure to be about this one.
            if (url.EndsWith($"/{USERS}/{Player.id}", StringComparison.Ordinal))
                Player.id = Player.NoId;
            RequestDataFlush(immediate: false, reset: false);
        }
    }

    /// <param name="forceUpdate">The server's record replaces the one kept here, however far either is.</param>
    public void UpdatedFromServer(IDictionary serverResponse, bool forceUpdate)
    {
        Player.forceUpdateFromServer = forceUpdate;
        if (serverResponse["user"] is IDictionary user)
        {
            Player.UpdateData(user);
            TakeInbox(new(user));
        }
        App.Storage.OnDataUpdate(serverResponse);
        TakeTime(new(serverResponse));
        Player.SaveState();
    }

    void TakeTime(ServerRecord answer)
    {
        var time = DateTime.MinValue;
        answer.TakeTime("srv_time", ref time);
        if (time.Year is < FirstYear or > LastYear)
            return;
        _serverTime = time;
        _lastServerTimeUpate = Clock.RealNow;
        DateTimeCheat.Server = () => ServerTime;
    }
}
