using Game;

namespace varnholt.plugins;

/// <summary>The way to the people who help players.</summary>
public static class HelpshiftPlugin
{
    const string Plugin = nameof(HelpshiftPlugin), VideoWatcher = "reward_watcher", HasCrashed = "halcor_crashed";

    /// <param name="prefillText">What the player's message begins with.</param>
    public static void ShowSupport(string prefillText = "") => NativePlugins.Tell(Plugin, "showConversation", prefillText);

    public static void ShowFAQs() => NativePlugins.Tell(Plugin, "showFAQs");

    /// <summary>The player has watched a video for a reward.</summary>
    public static void MarkVideoWatcher() => Preferences.SetInt(VideoWatcher, 1);

    /// <summary>What goes with each message, so that the player needn't be asked for it.</summary>
    public static Dictionary<string, object> Metadata()
    {
        var player = App.Player;
        var metadata = new Dictionary<string, object>
        {
            ["supportId"] = player.support,
            ["deviceId"] = player.uuid,
            ["gameVersion"] = DeviceIdPlugin.GetClientVersion(),
            ["osVersion"] = DeviceProperties.Platform,
            ["deviceType"] = DeviceProperties.DeviceModel,
            ["currencies"] = string.Join(", ", Currency.All.Where(currency => currency.Balance != 0).Select(currency => $"{currency.Name} {currency.Balance}")),
            ["level"] = $"{App.Meta.PlayerLevel}",
            ["isHacker"] = player.IsHacker,
            ["hs-tags"] = Tags(),
        };
        if (player.IsHacker)
            metadata["hackerTag"] = player.HackerType;
        return metadata;
    }

    static string[] Tags() => [.. new[]
    {
        (Tag: "purchaser", Applies: App.Player.TotalPurchase > 0),
        (Tag: "watcher", Applies: Preferences.GetInt(VideoWatcher) > 0),
        (Tag: HasCrashed, Applies: Preferences.GetInt(HasCrashed) > 0),
    }.Where(mark => mark.Applies).Select(mark => mark.Tag)];
}
