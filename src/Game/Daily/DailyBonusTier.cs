using System.Collections;

namespace Game;

/// <summary>What the daily bonus pays to players with at least so many coins.</summary>
public class DailyBonusTier
{
    public string threshold = "";
    public List<int> rewards = [];

    public static DailyBonusTier FromServer(IDictionary served) =>
        new() { threshold = LooseValue.TextOf(served["cb"]), rewards = KnobLists.Integers(served["cr"]) ?? [] };
}
