namespace Game;

/// <summary>What a video brings: by how often the player has bought, and with what features add.</summary>
public sealed record VideoCoins(decimal Base, IReadOnlyList<VideoBonus> Bonuses)
{
    public decimal Total => Base + Bonuses.Sum(bonus => bonus.Amount);

    static GameEcon Econ => App.getGameEcon;

    static decimal Usual => App.Player.NumPurchase switch
    {
        0 => Econ.nonPurchaserVidReward,
        1 => Econ.oneTimePurchaserVidReward,
        _ => Econ.repeatPurchaserVidReward,
    };

    public static VideoCoins Now => Of(Usual);

    /// <summary>After the daily bonus.</summary>
    public static VideoCoins AfterDailyBonus => Of(Math.Max(Usual, Econ.videoAdRewardBonusCollect));

    /// <param name="until">Shows the gain later.</param>
    public void Pay(string source, Component until)
    {
        var details = new Dictionary<string, object> { ["Base Reward"] = Base };
        foreach (var bonus in Bonuses)
            details[bonus.TrackedAs] = bonus.Amount;
        Currency.Coins.Pay(Total, source, details: details);
        Currency.Coins.HoldBack(Total, until);
    }

    static VideoCoins Of(decimal coins) => new(coins, Features.Collect(feature => feature.VideoBonus(coins) is { Amount: > 0 } bonus ? [bonus] : Array.Empty<VideoBonus>()));
}
