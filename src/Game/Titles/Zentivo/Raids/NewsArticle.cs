using System.Collections;
using Game;

namespace Zentivo;

/// <summary>What somebody did to the player's forest. The words of the message tell what it was.</summary>
public sealed record NewsArticle(NewsArticle.Sender sender, string message, DateTime time)
{
    /// <param name="deviceId">Contains "dummy" for one whom the game made up.</param>
    public sealed record Sender(string name, int avatarId, string deviceId, int userServerId)
    {
        public bool IsPlayer => deviceId.Length > 0 && !deviceId.Contains("dummy", StringComparison.Ordinal);
    }

    public bool IsBlocked => Says("tried");
    public bool IsRaid => Says("stole");
    public bool IsAttack => Says("attack");

    /// <summary>The picture beside it.</summary>
    public string Icon => IsBlocked ? "shield" : IsRaid ? "shovel" : "axe";

    public static NewsArticle From(IDictionary json)
    {
        var sender = json["sndr"] as IDictionary;
        return new(new(LooseValue.TextOf(sender?["n"]), LooseValue.Read(sender?["a"], 0), LooseValue.TextOf(sender?["device_id"]), LooseValue.Read(sender?["forest_id"], 0)),
            LooseValue.TextOf(json["msg"]), DateReader.Parse(LooseValue.TextOf(json["time"]), DateTime.MinValue).ToUniversalTime());
    }

    public Dictionary<string, object?> Encode() => new()
    {
        ["sndr"] = new Dictionary<string, object?> { ["n"] = sender.name, ["a"] = sender.avatarId, ["device_id"] = sender.deviceId, ["forest_id"] = sender.userServerId },
        ["msg"] = message,
        ["time"] = time.ToString("O"),
    };

    /// <summary>How long ago, in a few signs.</summary>
    public string Age(DateTime now) => (now - time) switch
    {
        { TotalHours: < 1 } => "<1h ago",
        { TotalDays: < 1 } age => $"{(int)age.TotalHours}h ago",
        var age => $"{(int)age.TotalDays}d ago",
    };

    bool Says(string word) => message.Contains(word, StringComparison.Ordinal);
}
