/*
 * Sends the forest calls to the server and takes over what the answers say. Questions go through
 * DoRequest, whose Take filters the answer, runs the caller's callback and then updates the
 * player's forest, news and economy. Raid results and attacks go through Tell and PaidCalls
 * instead, and bring nothing back here. The first good answer that contains the player's forest
 * gives the forest number that many of the calls need, so InitialRequest has to come before them.
 * Calls whose conditions aren't met return silently, without any callback.
 */
using System.Collections;
using Game;

namespace Zentivo;

/// <summary>
/// The calls of the server that keeps all forests. Nobody waits for an answer. What the player did to others must arrive; of the rest nothing is asked for again:
/// the next occasion asks anew. What an answer says of the player's own forest and of the economy is taken over after its caller has been told.
/// </summary>
public sealed class RaidAttackServerController(RaidAttackDataController data)
{
    const string api_ns = "/api/words/forests", Begun = "PP_Raids_InitCall", Separator = "|";
    const int REQUEST_TIMEOUT = 15, KeptLines = 500;

    /// <summary>
    /// The debug log, oldest line first; Trace keeps it to KeptLines.
    /// </summary>
    readonly Queue<string> serverLogs = [];

    static ZentivoPlayer player => ZentivoPlayer.Instance;

    static bool HasId => player.id.Trim().Length > 0;
    /// <summary>
    /// The number comes with the server's first answer, so calls that only need a player ask for
    /// HasId instead.
    /// </summary>
    static bool HasForest => HasId && player.forestServerId >= 1;

    /// <summary>The server has told of the player's forest once.</summary>
    public static bool IsInitialResponseSuccess => Preferences.Has(ServerAddress.KeyHere(Begun));

    public string GetServerLogs() => string.Concat(serverLogs.Select(line => line + "\n"));

    public void InitialRequest(Action<IDictionary> callback)
    {
        // Asks only for the player's id, since it is this answer that brings the forest number.
        // The callback runs before that number is stored.
        if (HasId)
            DoRequest("POST", "/", new() { ["map"] = player.forestMapData.Encode() }, callback);
    }

    public void GetForestProfile(Action<IDictionary> callback)
    {
        if (HasForest)
            DoRequest("GET", $"/{player.forestServerId}", new(), callback);
    }

    /// <summary>
    /// Sends only what is given, so a call with just shields leaves level, map and acorns out of
    /// the request; an empty fbid counts as not given.
    /// </summary>
    public void SetForestProfile(int? level = null, Map? map = null, int? acorns = null, int? shields = null, string fbid = "")
    {
        if (!HasForest)
            return;
        var fields = new Hashtable();
        Add("level", level);
        Add("map", map?.Encode());
        Add("acorns", acorns);
        Add("shields", shields);
        Add("fbid", fbid.Length > 0 ? fbid : null);
        DoRequest("PUT", $"/{player.forestServerId}", fields, null);

        void Add(string name, object? value)
        {
            if (value != null)
                fields[name] = value;
        }
    }

    public void GetRaidOpponentPool(Action<IDictionary> callback)
    {
        // The acorns sent are the upper end of the range that can be raided at the player's
        // current level.
        if (HasForest)
            DoRequest("GET", "/raid/pool", new()
            {
                ["forest_id"] = player.forestServerId, ["acorns"] = ZentivoGameEconHelper.GetRaidEligibleAcornsMinMax(player.currentForestID).y, ["base_level"] = player.currentForestID,
            }, callback);
    }

    public void GetAttackOpponentPool(Action<IDictionary> callback)
    {
        if (HasForest)
            DoRequest("GET", "/attack/pool", new() { ["forest_id"] = player.forestServerId, ["base_level"] = player.currentForestID }, callback);
    }

    /// <param name="failed">No answer came: the server may know of the raid or not.</param>
    public void InitializeRaid(int opponentId, Action<IDictionary> callback, Action failed)
    {
        // The callback gets a good answer and failed runs for a lost one; an answer that refuses
        // runs neither.
        if (HasForest)
            DoRequest("POST", "/raid/", new() { ["receiver_forest_id"] = opponentId }, callback, failed);
    }

    /// <param name="raidId">"0" when the server's number for it got lost.</param>
    public void ConcludeRaid(string raidId, int opponentId, IReadOnlyCollection<int> chosenRewardIndexes)
    {
        // The id is empty until the server has answered, and then nothing is sent;
        // RaidAttackManager calls again once it has an id. Picks go in the order they were dug, so
        // 2 and then 0 become "2|0".
        if (HasForest && raidId.Length > 0 && chosenRewardIndexes.Count > 0)
            Tell("PUT", "/raid/" + raidId, new() { ["receiver_forest_id"] = opponentId, ["selected_option_indexes"] = string.Join(Separator, chosenRewardIndexes) });
    }

    /// <param name="autoSuccess">How it went, in a forest of the game's own.</param>
    public void ResolveAttack(int opponentId, int treeId, bool? autoSuccess)
    {
        if (!HasId)
            return;
        var fields = new Hashtable { ["tree_id"] = treeId };
        // Left out when null, so the server can tell "not given" from false.
        if (autoSuccess is { } success)
            fields["auto_success"] = success;
        Tell("POST", $"/attack/{opponentId}", fields);
    }

    public void GetRevengeOpponentPool(Action<IDictionary> callback)
    {
        if (HasId)
            DoRequest("GET", $"/{player.forestServerId}/revenges/", new(), callback);
    }

    public void GetFriendsOpponentPool(IReadOnlyCollection<string> fbidList, Action<IDictionary> callback)
    {
        if (HasId && fbidList.Count > 0)
            DoRequest("GET", "/attack/friends/", new() { ["fbids"] = fbidList.ToList() }, callback);
    }

    /// <summary>For the debug panel: the forest on the server begins anew.</summary>
    public void ResetForest()
    {
        if (HasForest)
            DoRequest("PUT", $"/{player.forestServerId}/reset", new(), null);
    }

    /// <summary>Repeated until the server has heard it.</summary>
    void Tell(string verb, string path, Hashtable fields)
    {
        // Traced before the player's id is added, which keeps the id out of the log.
        Trace(verb, path, fields);
        fields["user_id"] = player.id;
        PaidCalls.Instance?.Send(api_ns + path, fields, isPut: verb == "PUT");
    }

    void Trace(string verb, string path, Hashtable fields)
    {
        // A copy, because what is removed or masked for the log must still go out with the
        // request.
        var shown = new Hashtable(fields);
        shown.Remove("map");
        if (shown.ContainsKey("fbid") || shown.ContainsKey("fbids"))
            (shown["fbid"], shown["fbids"]) = ("…", "…");
        Trace($"<color=#ffef00><b>[{verb}] {path}</b></color> Params: {Json.Write(shown)}");
    }

    void DoRequest(string verb, string path, Hashtable fields, Action<IDictionary>? callback, Action? failed = null)
    {
        // Without a requester neither the callback nor failed is run, so callers can't count on
        // hearing back.
        if (App.ApiRequester is not { } requester)
            return;
        Trace(verb, path, fields);
        // Written into the caller's table, so each call has to bring a new one.
        fields["user_id"] = player.id;
        switch (verb)
        {
            case "GET":
                requester.DoGet(api_ns + path, Take, getParams: fields, timeout: REQUEST_TIMEOUT);
                break;
            case "PUT":
                requester.DoPut(api_ns + path, fields, Take, REQUEST_TIMEOUT);
                break;
            default:
                requester.DoPost(api_ns + path, fields, Take, REQUEST_TIMEOUT);
                break;
        }

        void Take(string url, IDictionary? answer)
        {
            if (!PreProcessFilter(path, answer))
            {
                // Only a lost answer counts as failed; one in which the server says no is just
                // logged.
                if (JsonRequest.IsLost(answer))
                    failed?.Invoke();
                return;
            }
            // The callback comes first, so during the initial request it still finds
            // IsInitialResponseSuccess false. RaidAttackManager therefore puts off refreshing its
            // pools with After.
            callback?.Invoke(answer!);
            TryPostUpdate(answer!);
        }
    }

    bool PreProcessFilter(string path, IDictionary? answer)
    {
        // An answer without "success" passes; only a missing answer or an explicit false is turned
        // down.
        var isGood = answer != null && answer["success"] is not false;
        Trace($"    <color=#{(isGood ? "00ee00" : "ee0000")}><b>[reply] {path}</b></color> {(isGood ? "success" : Json.Write(answer))}");
        return isGood;
    }

    void TryPostUpdate(IDictionary answer)
    {
        if (answer["myself"] is IDictionary myself)
            ProcessMyselfData(UserForestProfile.From(myself));
        if (answer["econ"] is IDictionary econ)
            ZentivoGameEcon.Instance.ParseServerJsonKnobs(econ);
    }

    /// <summary>The first answer brings back the forest of somebody who plays on another device; one that has grown further here stays.</summary>
    void ProcessMyselfData(UserForestProfile profile)
    {
        // Runs for one answer only, as the key set here is what IsInitialResponseSuccess looks
        // for. Later answers change nothing of the forest and bring only news.
        if (!IsInitialResponseSuccess)
        {
            Preferences.SetInt(ServerAddress.KeyHere(Begun), 10);
            // Taken even when the forest itself isn't adopted, because later calls address the
            // server's forest by this number.
            player.forestServerId = profile.serverId;
            if (!player.UpgradePlayer && IsFurther(profile))
                Adopt(profile);
            player.ForestVersion = 1;
            player.SaveState();
            NotificationCenter.DefaultCenter.PostNotification(null, "OnPlayerDataUpdated");
        }
        // Done for the first answer too, after any adoption.
        data.ProcessNewsArticles(profile.news);
    }

    /// <summary>
    /// Compared in order: level, then growth, then acorns. Level 5 on the server beats level 4 here
    /// whatever the rest, acorns decide only between equal level and growth, and a full tie keeps
    /// the forest here.
    /// </summary>
    static bool IsFurther(UserForestProfile profile) =>
        (profile.level, profile.map?.CurrentForestGrowth(true) ?? 0, profile.acorns).CompareTo((player.currentForestID, player.forestMapData.CurrentForestGrowth(true), player.acorns)) > 0;

    /// <summary>
    /// Overwrites the player's progress with the server's; the caller saves it afterwards.
    /// </summary>
    void Adopt(UserForestProfile profile)
    {
        data.myself = profile;
        player.currentForestID = player.currentChestID = profile.level;
        // A map without trees isn't taken, so the one here stays although the level changes.
        if (profile.map?.Trees.Any() == true)
            player.forestMapData = profile.map;
        (player.acorns, player.shields) = (profile.acorns, profile.shields);
        (player.raidsSent, player.raidsReceived, player.attacksSent, player.attacksReceived) = (profile.raidsSent, profile.raidsReceived, profile.attacksSent, profile.attacksReceived);
    }

    void Trace(string line)
    {
        // With 500 lines kept, the 501st pushes out the oldest.
        serverLogs.Enqueue(line);
        if (serverLogs.Count > KeptLines)
            serverLogs.Dequeue();
    }
}
