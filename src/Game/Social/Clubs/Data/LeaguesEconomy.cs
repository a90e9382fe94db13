using System.Collections;

namespace Game;

/// <summary>What a club costs and what it brings. The server's values take the place of these.</summary>
public static class LeaguesEconomy
{
    public static decimal CostToCreate { get; private set; } = 120;

    /// <summary>Level n is the entry before n.</summary>
    public static GuildLevel[] GuildLevels { get; private set; } =
    [
        new(10, 0), new(15, 1000), new(20, 1250), new(25, 1500), new(30, 2000), new(35, 2500), new(40, 3000), new(45, 4000), new(50, 5000), new(55, 7500),
        new(60, 10000), new(65, 12500), new(70, 15000), new(75, 17500), new(80, 20000), new(85, 22500), new(90, 25000), new(95, 27500), new(97, 30000), new(100, 35000),
    ];

    /// <summary>Coins that a member can give at once.</summary>
    public static decimal[] SupportOptions { get; private set; } = [50, 150, 250];

    public static TimeSpan AllowedDonationInterval { get; private set; } = TimeSpan.FromDays(1);

    /// <summary>Golden currency that a club can ask of who joins. The first entry asks for none.</summary>
    public static int[] RequirementOptions { get; private set; } = [0, 500, 1000, 2500, 5000, 10000, 25000];

    public static decimal MultiplierCostScale = 100;
    public static decimal[] MultiplierOptions { get; private set; } = [0.1m, 0.2m, 0.5m, 1.0m];

    static IDictionary? seasonRewards;

    /// <summary>The largest multiplier that a club can have.</summary>
    const decimal MaxMultiplier = 999;

    public static GuildLevel GetNextLevel(int level) => GuildLevels[Math.Clamp(level, 0, GuildLevels.Length - 1)];

    /// <summary>The more a club has, the dearer a further step.</summary>
    public static decimal CalculateMultiplierCost(decimal increase, decimal multiplier) => decimal.Ceiling(increase * multiplier * multiplier * MultiplierCostScale);

    public static bool CanRaise(decimal multiplier, decimal increase) => multiplier + increase <= MaxMultiplier;

    /// <summary>Coins for each member of a club at this place of its group, from 1.</summary>
    public static decimal GetSeasonReward(int tier, int rank)
    {
        var place = rank switch { <= 2 => "1_2", <= 5 => "3_5", <= 11 => "6_11", _ => "12" };
        return LooseValue.Read<decimal>((seasonRewards?[GuildTiers.KeyOf(tier)] as IDictionary)?[place], 0);
    }

    internal static void Take(IDictionary economy)
    {
        CostToCreate = LooseValue.Read(economy["cost_of_club"], CostToCreate);
        seasonRewards = economy["season_rewards"] as IDictionary ?? seasonRewards;
        RequirementOptions = ReadAll(Definition("requirement_opts"), RequirementOptions);
        SupportOptions = ReadAll(Definition("contribution_opts"), SupportOptions);
        UpdateMultiplierOptions(Definition("multiplier_opts"));
        if ((economy["contribution_opts"] as IDictionary)?["cooldown_min"] is { } minutes && LooseValue.TryRead<int>(minutes, out var wait))
            AllowedDonationInterval = TimeSpan.FromMinutes(wait);
        if (Definition("club_members_coins") is { Count: > 0 } levels)
            GuildLevels = [.. levels.OfType<IDictionary>().Select(level => new GuildLevel(LooseValue.Read(level["max_members"], 0), LooseValue.Read(level["coin_support"], 0))).OrderBy(level => level.MaximumMembers)];

        IList? Definition(string name) => (economy[name] as IDictionary)?["definition"] as IList;
    }

    /// <summary>All options or none: one that isn't above zero leaves the old ones in place.</summary>
    public static void UpdateMultiplierOptions(object? list)
    {
        if (ReadAll<decimal>(list as IList, []) is var options && options.All(option => option > 0) && list is IList given && given.Count == options.Length)
            MultiplierOptions = options;
    }

    static T[] ReadAll<T>(IList? list, T[] otherwise) where T : IParsable<T>
    {
        if (list == null)
            return otherwise;
        var values = new T[list.Count];
        for (var i = 0; i < values.Length; i++)
            if (!LooseValue.TryRead(list[i], out values[i]))
                return otherwise;
        return values;
    }
}

/// <param name="RequiredCoinSupport">Coins that lead to it from the level before.</param>
public readonly record struct GuildLevel(int MaximumMembers, int RequiredCoinSupport);
