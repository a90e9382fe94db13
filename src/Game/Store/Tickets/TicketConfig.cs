namespace Game;

public enum SubscriptionType { GOLDEN_TICKET, SILVER_TICKET }

/// <summary>What the tickets bring.</summary>
public sealed class TicketConfig
{
    public float PointMultiplier = 2;
    public int GoldenDailyCoins = 2000, SilverDailyCoins = 500, DailyGems = 5;

    public string GoldenValue = "$50", SilverValue = "$13";

    /// <summary>−1: never.</summary>
    public int SilverUnlockLevel = 40;

    /// <summary>0: the store gives no free trial.</summary>
    public int GoldenTrialDays, SilverTrialDays;
}

public partial class AppConfigs
{
    public TicketConfig ticketConfig = new();
}
