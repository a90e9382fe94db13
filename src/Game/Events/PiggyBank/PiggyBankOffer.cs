using System.Collections;

namespace Game;

/// <summary>What a piggy bank holds for a player: the more they have spent and the further they are, the larger it is.</summary>
/// <param name="Package">Its id in the catalogue.</param>
/// <param name="TrackedAs">The name under which analytics know it.</param>
/// <param name="Target">The golden currency that fills it.</param>
/// <param name="Amount">Of coins, or of gems in titles that sell these.</param>
public sealed record PiggyBankOffer(string Package, string TrackedAs, int Target, int Amount, int Golden)
{
    public const string Packages = "id_piggy_bank_";

    static readonly (string Package, string Key, string TrackedAs)[] segments =
        [("nonbuyer", "non", "Non-Buyer"), ("lapse1", "l1", "Lapsed1"), ("lapse2", "l2", "Lapsed2"), ("lapse3", "l3", "Lapsed3")];

    static readonly (string Key, string TrackedAs, string Target, int UsualTarget)[] bands =
        [("l", "Low", "low", 100), ("m", "Mid", "mid", 230), ("h", "High", "high", 450)];

    /// <summary>Null when the settings have nothing to sell.</summary>
    public static PiggyBankOffer? For(Player player, JsonDictionary economy)
    {
        var (spent, levels) = (economy.getJsonDictionary("spend_cents"), economy.getJsonDictionary("levels"));
        var cents = (int)MathF.Round(player.LastItemPrice * 100);
        var segment = cents <= 0 ? 0 : cents < Limit(spent, "low", 399) ? 1 : cents <= Limit(spent, "high", 899) ? 2 : 3;
        var band = player.level < Limit(levels, "low", 1125) ? 0 : player.level < Limit(levels, "high", 2000) ? 1 : 2;
        return Make(segment, band, economy.getJsonDictionary("objective_golden"));
    }

    /// <summary>What is in a bank that was paid for, when nothing else is known of it.</summary>
    public static PiggyBankOffer? Of(string package) => Array.FindIndex(segments, segment => Packages + segment.Package == package) is >= 0 and var segment ? Make(segment, 0, null) : null;

    static PiggyBankOffer? Make(int segment, int band, JsonDictionary? targets)
    {
        var (package, key, buyer) = segments[segment];
        var (size, level, target, usual) = bands[band];
        if (App.getGameEcon.GetGameplayKnobs()?.TryGetValue("pb_iap", out var table) != true || (table as IDictionary)?[key] is not IDictionary terms)
            return null;
        var (amount, golden) = (LooseValue.Read(terms["c"], 0), LooseValue.Read((terms["g"] as IDictionary)?[size], 0));
        return amount <= 0 && golden <= 0 ? null : new(Packages + package, $"{buyer} {level}", Math.Max(1, Limit(targets, target, usual)), amount, golden);
    }

    static int Limit(JsonDictionary? group, string key, int usual) => group?.getInt(key, usual) ?? usual;
}
