namespace Game;

/// <summary>What a running event adds to a chapter's coins, for those who take part in it.</summary>
public sealed record ChapterBonus(string TrackedAs, decimal Reward, bool IsEarned)
{
    public static ChapterBonus? OfParty =>
        VIPPartyEventHandler.Instance is { } party && !party.IsEventExpired() && party.GetEventInfo() is var info ? new("VIP Party Bonus", info.reward, info.isVIP) : null;

    public static ChapterBonus? OfGala =>
        GoldenGalaHandler.Instance is { } gala ? new("Golden Gala Bonus", gala.ChapterCoinReward, gala.IsSubscriptionActive) : null;

    public decimal Paid => IsEarned ? Reward : 0;
}
