using System.Text.Json;

namespace Server;

/// <summary>What a club costs and what it brings. Games get the same file.</summary>
static class ClubEconomy
{
    public const int LowestTier = 15;

    static readonly string[] tiers =
    [
        "Master I", "Diamond I", "Platinum I", "Gold I", "Gold II", "Gold III", "Silver I", "Silver II", "Silver III",
        "Bronze I", "Bronze II", "Bronze III", "Bronze IV", "Bronze V", "Bronze VI",
    ];

    public static readonly JsonElement All = Rules.Read<JsonElement>("Clubs/economy.json");

    static readonly (int Members, long Coins)[] levels =
        [.. List("club_members_coins").Select(level => (level.GetProperty("max_members").GetInt32(), level.GetProperty("coin_support").GetInt64())).Order()];

    public static readonly long[] Gifts = [.. List("contribution_opts").Select(gift => gift.GetInt64())];
    public static readonly decimal[] Steps = [.. List("multiplier_opts").Select(step => step.GetDecimal())];
    public static readonly int[] Requirements = [.. List("requirement_opts").Select(requirement => requirement.GetInt32())];
    public static readonly TimeSpan BetweenGifts = TimeSpan.FromMinutes(int.Parse(All.GetProperty("contribution_opts").GetProperty("cooldown_min").GetString()!));

    public static int FirstMembers => levels[0].Members;

    /// <summary>The level that a club has reached with all that was given to it, and the members for whom it then has room.</summary>
    public static (int Level, int Members) LevelFor(long coins)
    {
        var level = 0;
        for (long needed = 0; level < levels.Length && (needed += levels[level].Coins) <= coins;)
            level++;
        return (level, levels[level - 1].Members);
    }

    /// <summary>Coins for each member of a club that ends a season at this place of its group.</summary>
    public static int Reward(int tier, int rank)
    {
        var place = rank switch { <= 2 => "1_2", <= 5 => "3_5", <= 11 => "6_11", _ => "12" };
        return int.Parse(All.GetProperty("season_rewards").GetProperty(tiers[tier - 1]).GetProperty(place).GetString()!);
    }

    static IEnumerable<JsonElement> List(string name) => All.GetProperty(name).GetProperty("definition").EnumerateArray();
}
