using System.Collections;
using Game;

namespace Zentivo;

/// <summary>The forests with their costs, and what chests, raids and attacks bring.</summary>
public sealed class ZentivoGameEcon : GameEcon
{
    const int LastWithRanges = 15;

    public new int InitialPlayerGoldenCurrency = 10;

    /// <summary>In percent, for forests of the game's own.</summary>
    public float attackSuccessRate = 50;

    public static ZentivoGameEcon Instance => App.GetGameSpecificEcon<ZentivoGameEcon>();

    /// <summary>The player's level from which there is a forest.</summary>
    public int ZentivoUnlockLevel { get; private set; } = 5;

    /// <summary>These open with a forest of this number.</summary>
    public int WordStreakUnlockLevel { get; private set; } = 2;
    public int RewardWordChestUnlockLevel { get; private set; } = 2;
    public int MysteryChestUnlockLevel { get; private set; } = 4;

    public Dictionary<ZentivoWordChestType, int> WordChestWeight { get; } = Each(50, 30, 20);
    public Dictionary<ZentivoWordChestType, int> WordChestRequiredWords { get; } = Each(15, 20, 25);
    public Dictionary<ZentivoWordChestType, int> WordChestRewardAmount { get; } = Each(3, 5, 7);

    public List<ZentivoForestData> Forests { get; } = ForestTable.Forests;
    public List<ZentivoForestChestData> ForestChests { get; } = ForestTable.Chests;

    /// <summary>What a chest draws from, by the player's forest.</summary>
    public SortedDictionary<int, List<ZentivoRewardData>> MysteryRewards { get; } = [];

    /// <summary>The least and the most acorns that a raid can take, by the other's forest.</summary>
    public SortedDictionary<int, (int x, int y)> RaidEligibleAcornsMinMax { get; } = [];

    /// <summary>What a blocked attack brings and a successful one, by the player's forest.</summary>
    public SortedDictionary<int, (int x, int y)> AttackRewardAcorns { get; } = [];

    public static int MaxShields => 3;

    public ZentivoGameEcon()
    {
        foreach (var forest in ForestChests.Select(chest => chest.forestLevel))
        {
            var acorns = 3 * forest - 1;
            MysteryRewards[forest] = ZentivoGameEconHelper.GetMysteryRewards(acorns, 2 * acorns, 5 * acorns, 1, 5);
            if (forest > LastWithRanges)
                continue;
            RaidEligibleAcornsMinMax[forest] = (18 * forest - 6, 72 * forest - 24);
            AttackRewardAcorns[forest] = (9 * forest - 3, 60 * forest - 20);
        }
    }

    public override void ReadFromKnobs()
    {
        base.ReadFromKnobs();
        if (GetGameplayKnobs()?.TryGetValue("raa", out var rates) == true && rates is IDictionary found && found["asr"] is { } rate)
            attackSuccessRate = LooseValue.Read(rate, 0f);
    }

    /// <summary>What a server that keeps the forests says in place of the built-in values.</summary>
    public void ParseServerJsonKnobs(IDictionary jsonDict)
    {
        MysteryChestUnlockLevel = Number("mystery_chest_forest_level_unlock", MysteryChestUnlockLevel);
        WordStreakUnlockLevel = Number("word_streak_forest_level_unlock", WordStreakUnlockLevel);
        RewardWordChestUnlockLevel = Number("reward_chest_forest_level_unlock", RewardWordChestUnlockLevel);
        foreach (var (index, forest) in (jsonDict["forests"] as IList ?? Array.Empty<object>()).OfType<IDictionary>().Index())
        {
            Take(forest["raid_min_max"], RaidEligibleAcornsMinMax, index + 1);
            Take(forest["attack_rewards"], AttackRewardAcorns, index + 1);
        }

        int Number(string name, int otherwise) => jsonDict.Contains(name) ? LooseValue.Read(jsonDict[name], 0) : otherwise;

        static void Take(object? pair, SortedDictionary<int, (int, int)> table, int forest)
        {
            if (pair is IList { Count: > 1 } values)
                table[forest] = (LooseValue.Read(values[0], 0), LooseValue.Read(values[1], 0));
        }
    }

    static Dictionary<ZentivoWordChestType, int> Each(int bronze, int silver, int gold) =>
        new() { [ZentivoWordChestType.Bronze] = bronze, [ZentivoWordChestType.Silver] = silver, [ZentivoWordChestType.Gold] = gold };
}
