namespace Game;

/// <summary>What the daily bonus pays to players with at least so many coins.</summary>
public class DailyBonusTier
{
    public string threshold = "";
    public List<object> rewards = [];
}
