/*
 * Turns what the automatic player does into events for the requester. Each Track method starts
 * with Tagged, which adds the time and a tag, and ends in trackEvent, which adds player, device,
 * build and a snapshot of the player's figures. Button presses wait in the requester's batch,
 * while errors and the stop event send it at once. TrackStop also disposes of the requester, so
 * nothing may be tracked after it.
 */
using Game;

namespace varnholt.Autopilot;

/// <summary>Describes player and build in each event of the automatic player, and hands it on.</summary>
public sealed class AutopilotTracker(AutopilotRequester requester)
{
    static Player Player => App.Player;

    /// <summary>None where the title names no server for it.</summary>
    public static AutopilotTracker? Create() => AutopilotRequester.Create(App.Configuration.autopilotConfig) is { } requester ? new(requester) : null;

    /// <summary>
    /// Not urgent: it stays in the batch until that is full, or until an error or the stop event
    /// takes it along.
    /// </summary>
    public void TrackButtonPressed(string route, int count) => trackEvent(Events.AUTO_BREADCRUMB, Tagged(new() { ["route"] = route, ["count"] = count }));

    public void TrackError(string text, byte[] picture)
    {
        // Tagged before either upload, so that the picture and the error event carry the same
        // timestamp and tag and can be matched.
        var error = Tagged(new() { ["error"] = text });
        // The casts unbox, so Tagged must go on storing exactly a long and a string; an int
        // timestamp would throw here.
        requester.SendScreenshot((long)error["timestamp"], (string)error["unique_tag"], App.Configuration.appConfig.gameName, picture);
        trackEvent(Events.AUTO_ERROR, error);
    }

    /// <summary>The last that is sent.</summary>
    public void TrackStop()
    {
        // Sent at once together with the presses still waiting; Dispose then waits for the
        // uploads.
        trackEvent(Events.AUTO_STOP_ACTIONS, Tagged([]));
        requester.Dispose();
    }

    static Dictionary<string, object> Tagged(Dictionary<string, object> data)
    {
        // The real time, not the one moved by the debug clock. It counts whole seconds, so events
        // may share it, and the random tag helps to tell them apart.
        data["timestamp"] = DateTimeOffset.UtcNow.ToUnixTimeSeconds();
        data["unique_tag"] = $"{Random.Shared.Next()}";
        return data;
    }

    void trackEvent(string eventName, Dictionary<string, object> data)
    {
        var config = App.Configuration.appConfig;
        // From here on, a value that the caller stored under one of these names is overwritten.
        data["player_id"] = Player.id;
        data["device_id"] = DeviceIdPlugin.GetDeviceId();
        data["game"] = config.gameName;
        data["env"] = config.Environment;
        data["branch"] = config.GitBranch;
        data["bucket"] = Player.playerBucket;
        data["platform"] = DeviceProperties.Platform;
        data["client_version"] = DeviceIdPlugin.GetClientVersion();
        data["globals"] = Globals();
        data["event_name"] = eventName;
        requester.SendEvent(data, sendImmediately: eventName is Events.AUTO_ERROR or Events.AUTO_STOP_ACTIONS);
    }

    static Dictionary<string, object> Globals()
    {
        var properties = Player.Properties;
        // Read anew for each event. Some values are sent as text: a purchase total of 5 gives
        // "True" for Purchaser, not a JSON true.
        return new()
        {
            ["Purchaser"] = $"{Player.TotalPurchase > 0}",
            ["Network Purchaser"] = $"{Player.NetworkPurchaser}",
            ["Level"] = Player.level,
            ["Coins"] = $"{Currency.Coins.Balance}",
            ["Hacker"] = Player.IsHacker,
            ["total_transactions"] = Player.NumPurchase,
            ["total_purchase"] = Player.TotalPurchase,
            ["Golden Ticket Sub Purchases"] = properties.numSubscriptionsPurchased,
            ["Silver Ticket Sub Active"] = properties.has_Active_Subscription_Silver,
            ["Silver Ticket Sub Purchases"] = properties.numSubscriptionsPurchased_Silver,
            ["Goal Extra Words"] = properties.GoalExtraWords,
            ["Goal Use Hints"] = properties.GoalUseHints,
            ["Goal Golden Currency"] = properties.GoalGoldenCurrency,
            ["Goal Daily Challenge"] = properties.GoalDailyChallenge,
            ["Goal Twitter Post"] = properties.GoalTwitterPosts,
            ["Goal Friend Inviter"] = properties.GoalFriendInvites,
            ["User IQ"] = properties.PlayerIQ,
        };
    }
}
