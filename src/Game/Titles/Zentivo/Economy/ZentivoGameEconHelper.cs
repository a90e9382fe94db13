using Game;

namespace Zentivo;

/// <summary>Answers questions about the <see cref="ZentivoGameEcon"/>, and lays out new forests.</summary>
public static class ZentivoGameEconHelper
{
    const int RaidParts = 6, FirstWithRanges = 2, UsualTrees = 20;

    static ZentivoGameEcon Econ => ZentivoGameEcon.Instance;

    /// <summary>Empty when there is none of this number.</summary>
    public static ZentivoForestData GetForestEconData(int forestId) => Econ.Forests.Find(forest => forest.level == forestId);

    public static List<ZentivoRewardData> GetMysteryRewards(int acornSmall, int acornMedium, int acornLarge, int coinSmall, int coinMedium) =>
    [
        new(ZentivoRewardType.Raid, 1),
        new(ZentivoRewardType.Attack, 1),
        new(ZentivoRewardType.Shield, 1),
        .. Enumerable.Repeat(new ZentivoRewardData(ZentivoRewardType.Acorn, acornSmall), 5),
        .. Enumerable.Repeat(new ZentivoRewardData(ZentivoRewardType.Acorn, acornMedium), 3),
        new(ZentivoRewardType.Acorn, acornLarge),
        new(ZentivoRewardType.Coin, coinSmall),
        new(ZentivoRewardType.Coin, coinSmall),
        new(ZentivoRewardType.Coin, coinMedium),
    ];

    /// <summary>That of the nearest smaller forest where one has none.</summary>
    public static (int x, int y) GetRaidEligibleAcornsMinMax(int forestLevel) =>
        Econ.RaidEligibleAcornsMinMax is var ranges && ranges.TryGetValue(forestLevel, out var range)
            ? range
            : ranges[ranges.Keys.LastOrDefault(forest => forest <= forestLevel && forest >= FirstWithRanges, FirstWithRanges)];

    public static int GetRandomRaidEligibleAcorns(int forestLevel)
    {
        var (least, most) = GetRaidEligibleAcornsMinMax(forestLevel);
        return least + RaidParts * Random.Shared.Next(Math.Max(0, (most - least) / RaidParts) + 1);
    }

    /// <summary>What lies in the places to dig: nothing, one part, one part, and four.</summary>
    public static List<int> GeneratePickerOptionsFromEligibleAcorns(int eligibleAcorns)
    {
        var part = eligibleAcorns / RaidParts;
        List<int> options = [0, part, part, 4 * part];
        options.Shuffle();
        return options;
    }

    /// <param name="growthPercent">From 0 to 1, for who doesn't say how many trees have grown.</param>
    public static Map CreateMap(int forestLevel, int growthLevel, float growthPercent)
    {
        var trees = GetForestEconData(forestLevel) is { stages: > 0 } forest ? forest.stages : UsualTrees;
        if (growthLevel < 1 && growthPercent > 0)
            growthLevel = (int)MathF.Floor(Math.Clamp(growthPercent, 0, 1) * trees);
        return Map.Of(trees, growthLevel);
    }

    public static Map CreateStartingMap() => CreateMap(1, 0, 0);

    /// <summary>Of a game that counted forests from 0 and kept only how many trees had grown.</summary>
    public static Map MapDataV1ToV2Migration(int oldForestId, int oldForestGrowth) => Map.Of(Econ.Forests[Math.Clamp(oldForestId, 0, Econ.Forests.Count - 1)].stages, oldForestGrowth);
}
