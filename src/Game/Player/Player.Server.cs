/*
 * Exchanges the player's record with the server. Encode and GetDeviceProperties build what is
 * sent, and UpdateData takes an answer. It applies the id, support and flags first, and goes on to
 * TrustServerData only if the answer has a level and is an override, was asked for through
 * forceUpdateFromServer, or is further on by ShouldTakeServerData. TrustServerData merges field by
 * field, lets the properties and features do the same, and saves.
 */
using System.Collections;

namespace Game;

public abstract partial class Player
{
    const string FreeItemTaken = "player_got_free_item";

    /// <summary>The player's part of the record that the user sync sends.</summary>
    public Dictionary<string, object?> Encode()
    {
        var record = new Dictionary<string, object?>();
        // The title's values go in first, so the entries assigned directly below win where a key
        // is the same.
        AddHardSaves(ref record);
        Balances.AddSent(record);
        // Sent as a whole number: 12.6 becomes "13", so a fraction doesn't survive the way to the
        // server and back.
        record["experience_bind"] = _experience.ToString("0");
        record["google_ad_id"] = DeviceIdPlugin.GetGoogleAdId();
        record["client_version"] = DeviceIdPlugin.GetClientVersion();
        if (Country.Length > 0)
            record["country"] = Country;
        record["email"] = email;
        // The key's presence is what counts, not its value. TrustServerData sets it when the
        // server knows of the item.
        if (Preferences.Has(FreeItemTaken))
            record["free_item"] = 1;
        Properties.getSaver.AddHardSavesToDictionary(ref record);
        Features.Tell(feature => feature.AddSent(record));
        return record;
    }

    public Dictionary<string, object?> GetDeviceProperties()
    {
        var isTimeTraveler = DeviceProperties.timeTraveler;
        // Asking for the properties also marks the player, and the mark isn't taken back here when
        // the clock is right again.
        if (isTimeTraveler)
            (isHacker, hackerType) = (true, hacker_time_traveler);
        var device = new Dictionary<string, object?>
        {
            ["mac"] = DeviceProperties.MacAddress,
            ["model"] = DeviceProperties.DeviceModel,
            ["os"] = DeviceProperties.OSVersion,
            ["language"] = DeviceProperties.LanguageCode,
            ["platform"] = DeviceProperties.Platform,
            ["idfa"] = DeviceProperties.Idfa,
            ["timetraveler"] = isTimeTraveler,
            ["client_version"] = DeviceIdPlugin.GetClientVersion(),
            ["timezone"] = DeviceIdPlugin.GetTimeZone(),
        };
        // A dash says that notifications are switched off. Without a token, or before the plugin
        // is ready, the entry is left out.
        if (DeviceProperties.notificationToken is { Length: > 0 } token && LocalNotificationsPlugin.IsInitialized)
            device["notification_token"] = LocalNotificationsPlugin.IsNotificationEnabled ? token : "-";
        return device;
    }

    /// <summary>Takes the user record of a server's answer. The local record wins unless the server's is further on or the answer overrides it.</summary>
    public void UpdateData(IDictionary diff)
    {
        var server = new ServerRecord(diff);
        // Taken only while the player has no id, so a later answer doesn't replace it here.
        if (id == NoId)
            server.Take("id", ref id);
        server.Take("support", ref support);
        if (server.Has("hacker"))
        {
            server.Take("hacker", ref isHacker);
            hackerType = hacker_suspect;
        }
        server.Take("troll", ref isTroll);
        Properties.UpdateData(diff);

        // Without a level the answer carries no progress to compare, and only what was taken above
        // applies.
        if (!server.Has("level"))
            return;
        var isOverride = server.TryGet<bool>("override_user_data", out var wanted) && wanted;
        if (!isOverride && !forceUpdateFromServer && !ShouldTakeServerData(diff))
            return;
        // The request is used up by the first answer that is taken without an override. An
        // override gets through by itself and leaves the request standing.
        if (!isOverride)
            forceUpdateFromServer = false;
        TrustServerData(diff);
    }

    public virtual bool ShouldTakeServerData(IDictionary diff)
    {
        var server = new ServerRecord(diff);
        // Either lead is enough. For a local level of 40, a server level of 41 is taken; 40 is
        // taken only if the server's purchases are higher.
        return server.TryGet("level", out var theirLevel, 1, HighestLevel) && theirLevel > level
            || server.TryGet<float>("total_purchase", out var theirPurchases) && theirPurchases > total_purchased;
    }

    /// <summary>The server's record wins, but the golden currency and the purchases never go down and removed ads stay removed.</summary>
    public virtual void TrustServerData(IDictionary diff)
    {
        var server = new ServerRecord(diff);
        level = server.TryGet("level", out var theirLevel, 1, HighestLevel) ? theirLevel : level;
        Balances.Take(server);
        server.TakeCount("dc_stars", ref dcStars);
        // A usable value is taken, an entry that is there but unusable leaves the local
        // experience, and a missing entry sets it to 0.
        _experience = server.TryGet("experience_bind", out var theirExperience, 0, decimal.MaxValue) ? theirExperience : server.Has("experience_bind") ? _experience : 0;
        if (server.TryGet<float>("total_purchase", out var theirPurchases))
            total_purchased = Math.Max(total_purchased, theirPurchases);
        // One play is added to the server's count, as LoadFromLocal does with the stored one: 50
        // there against 30 here gives 51. A local count that is equal or higher stays.
        if (server.TryGet<int>("lifetime_plays", out var theirPlays) && theirPlays > lifetimePlays)
            lifetimePlays = OneMorePlay(theirPlays);
        if (server.Has("free_item"))
            Preferences.SetInt(FreeItemTaken, 1);
        if (server.TryGet("no_ads", out var theirAds, AdsShown, AdsRemoved))
            no_ads = Math.Max(no_ads, theirAds);
        server.Take("same_purchases", ref samePurchases);
        server.Take("challenge_data", ref _challengeData);
        if (server.Has("network_purchaser"))
            network_purchaser = server.Text("network_purchaser").ToLowerInvariant();
        server.Take("email", ref email);
        server.TakeTime("last_purchase", ref last_purchase);
        server.TakeCount("num_purchases", ref num_purchase);
        Properties.TrustServerData(diff);
        Features.Tell(feature => feature.TrustServerData(diff));
        // Saved after all the merging, so that fields, balances and properties are written as one
        // state.
        SaveState();
        NotificationCenter.DefaultCenter.PostNotificationDelayed(null, "TrustingServerData", new() { ["response"] = diff }, 3);
    }
}
