using Game;

namespace varnholt.plugins;

/// <summary>The way to the people who help players.</summary>
public static class HelpshiftPlugin
{
    const string Plugin = nameof(HelpshiftPlugin);

    /// <param name="prefillText">What the player's message begins with.</param>
    public static void ShowSupport(string prefillText = "") => NativePlugins.Tell(Plugin, "showConversation", prefillText);

    public static void ShowFAQs() => NativePlugins.Tell(Plugin, "showFAQs");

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

    static string[] Tags() =>
    [
        .. App.Player.TotalPurchase > 0 ? ["purchaser"] : Array.Empty<string>(),
        .. new[] { ("reward_watcher", "watcher"), ("halcor_crashed", "halcor_crashed") }.Where(tag => Preferences.GetInt(tag.Item1, 0) > 0).Select(tag => tag.Item2),
    ];
}
