using System.Collections;
using Game;
using varnholt.storage;

namespace QMB.Minigames;

/// <summary>The server's ladders and prices for the small games. Play goes on with the last ones while new ones are asked for.</summary>
public static class MinigamesKnobsManager
{
    const string Stored = "mg_knbs", Call = "/api/mini/knobs";
    const int TimeOut = 10;

    static bool requestingEconData;

    /// <summary>Told the settings of all games whenever new ones have come.</summary>
    public static Action<JsonDictionary>? OnKnobsReceived { get; set; }

    public static JsonDictionary GetKnobs()
    {
        RequestEconData();
        return Read(Json.Read(Preferences.GetText(Stored, "{}")) as IDictionary);
    }

    /// <summary>One at a time.</summary>
    static void RequestEconData()
    {
        if (requestingEconData || App.ApiRequester is not { } server)
            return;
        requestingEconData = true;
        server.DoGet(Call, OnEconDataRequestComplete, getParams: new Dictionary<string, object> { ["p"] = "a", ["bucket"] = App.Player.playerBucket }, timeout: TimeOut);
    }

    internal static void OnEconDataRequestComplete(string call, IDictionary? response)
    {
        requestingEconData = false;
        if (!bool.TryParse($"{response?["success"]}", out var succeeded) || !succeeded)
            return;
        Preferences.SetText(Stored, Json.Write(response));
        PreferenceSaver.SavePlayerPrefs();
        OnKnobsReceived?.Invoke(Read(response));
    }

    internal static void Forget() => (requestingEconData, OnKnobsReceived) = (false, null);

    static JsonDictionary Read(IDictionary? answer) => new((answer?["data"] as IDictionary)?["knobs"] as IDictionary);
}
