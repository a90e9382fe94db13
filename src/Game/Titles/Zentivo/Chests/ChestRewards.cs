/*
 * Draws a chest's kind by weight and its contents from the current forest's table.
 * GetRandomRewardForChest passes the drawn list to Grant before returning it, so the caller has
 * only to show it and must not pay it again. Raids and attacks are only counted as due, and
 * VisitsDue turns those counts back into rewards.
 */
using Game;

namespace Zentivo;

/// <summary>Draws what is in a chest, and gives it to the player in the same frame. What the player sees of it comes later.</summary>
static class ChestRewards
{
    const string Source = "Forest Chest";

    public static ZentivoWordChestType DrawType()
    {
        var types = new RandomSet();
        foreach (var (type, weight) in ZentivoGameEcon.Instance.WordChestWeight)
            types.add((int)type, weight);
        return (ZentivoWordChestType)types.roll();
    }

    public static List<ZentivoRewardData> GetRandomRewardForChest(ZentivoWordChestType chestType)
    {
        var (econ, player) = (ZentivoGameEcon.Instance, ZentivoPlayer.Instance);
        // Takes the last table that begins at or before the player's forest. With keys 1, 5 and
        // 10, forest 7 uses table 5, and a forest below the first key uses the first. The keys
        // must be in rising order. Shields are left out when the player is full.
        var bag = econ.MysteryRewards[econ.MysteryRewards.Keys.LastOrDefault(forest => forest <= player.currentForestID, econ.MysteryRewards.Keys.First())]
            .Where(reward => reward.rewardType != ZentivoRewardType.Shield || player.shields < ZentivoGameEcon.MaxShields).ToList();
        // ToList has made a new list, so shuffling leaves the economy's table in its order.
        bag.Shuffle();
        // An entry is drawn at most once, and a bag with too few entries gives a shorter list.
        var drawn = bag.Take(econ.WordChestRewardAmount[chestType]).ToList();
        Grant(player, drawn);
        return drawn;
    }

    /// <summary>Those that a chest held when the game ended before they were begun.</summary>
    public static List<ZentivoRewardData> VisitsDue =>
    [
        .. Enumerable.Repeat(new ZentivoRewardData(ZentivoRewardType.Raid, 1), ZentivoPlayer.Instance.raidsDue),
        .. Enumerable.Repeat(new ZentivoRewardData(ZentivoRewardType.Attack, 1), ZentivoPlayer.Instance.attacksDue),
    ];

    /// <summary>Raids and attacks are played out when they are shown.</summary>
    static void Grant(ZentivoPlayer player, List<ZentivoRewardData> rewards)
    {
        if (Sum(ZentivoRewardType.Acorn) is > 0 and var acorns)
        {
            player.starsLevelBalance += (int)acorns;
            player.TrackNonCoinReward(Source, "", "Golden Currency", acorns.ToString());
        }
        if (Sum(ZentivoRewardType.Coin) is > 0 and var coins)
            Currency.Coins.Pay(coins, Source);
        if (Sum(ZentivoRewardType.Shield) is > 0 and var shields)
        {
            // The filter only ensures room for one shield. If two are drawn and one fits, one is
            // paid.
            Currency.Shields.Pay(Math.Min(shields, ZentivoGameEcon.MaxShields - player.shields), Source);
            RaidAttackManager.Instance?.SetShields(player.shields);
            player.TrackNonCoinReward(Source, "", "Shield", shields.ToString());
        }
        // Added, not set, since earlier visits may still be waiting.
        player.raidsDue += (int)Sum(ZentivoRewardType.Raid);
        player.attacksDue += (int)Sum(ZentivoRewardType.Attack);
        // One save after all the rewards, before anything is shown.
        player.SaveState();

        decimal Sum(ZentivoRewardType type) => rewards.Where(reward => reward.rewardType == type).Sum(reward => reward.amount);
    }
}
