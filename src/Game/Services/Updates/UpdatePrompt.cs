using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Game;

/// <summary>Asks players of an older version to update, as the server says: once for each version that it names, or always while that is forced.</summary>
public sealed partial class UpdatePrompt : Feature
{
    const string Handled = "device_version_code";

    /// <summary>The first scene has no room for popups: there it waits for the player's arrival.</summary>
    public override void OnServerSync()
    {
        if (WindowManager.Instance != null)
            Ask(Settings);
    }

    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.Update, StartKind.Due, _ => Ask(Settings))];

    static JsonDictionary? Settings => App.Storage.getKnobs()?.getUpdatePromptConfiguration();

    /// <param name="settings">The version may have the word "force" or "skip" beside it.</param>
    public static void Ask(JsonDictionary? settings)
    {
        var version = settings?.getString("android_version_code", "") ?? "";
        var isForced = version.Contains("force");
        // Older settings have asked for it.
        if (!isForced && Popups.Find<UpdatePromptPopup>() is { MustUpdate: true } outdated)
            outdated.Close();
        if (version.Length == 0)
            return;
        var (hash, stats) = (Hash(version), App.Player.PLAYER_STATS);
        var isFirst = !stats.TryGetValue(Handled, out var handled);
        if (!isFirst && handled == hash)
            return;
        if (isFirst || !isForced)
        {
            stats[Handled] = hash;
            App.Player.SaveState();
        }
        // Without an address the player couldn't follow it.
        var url = settings!.getString("android_url", "");
        if (!isFirst && !version.Contains("skip") && url.Length > 0 && IsNewer(version, DeviceIdPlugin.GetClientVersion())
            && !Popups.IsOpen<UpdatePromptPopup>())
            Popups.Open(new UpdatePromptPopup { Url = url, MustUpdate = isForced });
    }

    /// <summary>Part by part, as far as the client's own version goes: 2.15 comes after 2.9, and 2.0.1 is no news for 2.0.</summary>
    public static bool IsNewer(string version, string client)
    {
        var (asked, own) = (Parts(version), Parts(client));
        for (var i = 0; i < own.Length; i++)
            if (asked.ElementAtOrDefault(i) is var part && part != own[i])
                return part > own[i];
        return false;
    }

    static int[] Parts(string version) => [.. Number.Match(version).Value.Split('.').Select(part => int.TryParse(part, out var number) ? number : 0)];

    static int Hash(string text) => BitConverter.ToInt32(SHA256.HashData(Encoding.UTF8.GetBytes(text)));

    [GeneratedRegex(@"[0-9]+(\.[0-9]+)*")]
    private static partial Regex Number { get; }
}
