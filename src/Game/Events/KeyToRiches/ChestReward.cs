/*
 * Draws and pays the contents of treasure chests. Draw builds three tiers of possible rewards from
 * the economy settings or the usual table, takes a number of rewards from each, fills up to nine
 * and shuffles them. Each result is a record that can show itself with Picture and hand itself out
 * with Pay. The letter rewards depend on HasLetters at the time of the draw.
 */
namespace Game;

/// <summary>What a treasure chest holds: some of a currency, or letters for the alphabet collection.</summary>
/// <param name="Currency">Null for letters.</param>
public sealed record ChestReward(Currency? Currency, int Amount, Alphabet2Manager.Rarity Rarity = default)
{
    /// <summary>
    /// The position of a key is cast to the Rarity, so the order must follow that enum.
    /// </summary>
    static readonly string[] letterKeys = ["c", "uc", "r", "sr"];

    public const int Chests = 9;

    /// <summary>From this player level on the best chest is also among those that are earned.</summary>
    const int BestFromLevel = 150;

    /// <summary>
    /// The counts add up to the nine chests. Within a tier each listed amount is one equally likely
    /// entry: the first has 3 for coins, 3 for golden and 2 for letters, so letters come up 2 times
    /// in 8.
    /// </summary>
    static readonly (int Count, int[] Coins, int[] Golden, Alphabet2Manager.Rarity Rarity, int[] Letters)[] usual =
    [
        (5, [50, 75, 100], [100, 250, 500], Alphabet2Manager.Rarity.UNCOMMON, [1, 2]),
        (3, [250, 375, 500], [1000, 1250, 1500], Alphabet2Manager.Rarity.RARE, [1, 2]),
        (1, [1000], [], Alphabet2Manager.Rarity.SUPER, [1]),
    ];

    /// <summary>Only for players who collect them.</summary>
    static bool HasLetters => Alphabet2Manager.Instance is { IsAvailable: true };

    public void Pay(string source)
    {
        if (Currency == null)
            Alphabet2Manager.Instance?.Give(Rarity, Amount, source);
        else if (Currency == Currency.Golden)
            GoldenApplesManager.AwardApple(Amount, source);
        else
            Currency.Pay(Amount, source);
    }

    public SceneObject Picture(float size) => Currency == null ? LetterGem.View(Rarity, size * 0.9f) : Look.Icon(Currency.Icon, size).Object;

    /// <summary>The contents of nine chests, from three tiers, in any order.</summary>
    public static List<ChestReward> Draw(JsonDictionary economy, int playerLevel, bool isBought, Random random)
    {
        var tiers = Enumerable.Range(0, usual.Length).Select(tier => Tier(economy, tier)).ToArray();
        // Leaves out the last tier for earned chests below the level. With the usual counts that
        // gives 5 + 3 = 8 rewards, and the loop below adds the ninth.
        var count = isBought || playerLevel >= BestFromLevel ? tiers.Length : tiers.Length - 1;
        // Tiers without rewards are skipped, since picking from an empty array would throw. The
        // clamp turns a negative count into 0 and keeps a huge one at nine.
        var drawn = tiers.Take(count).Where(tier => tier.Rewards.Length > 0)
            .SelectMany(tier => Enumerable.Range(0, Math.Clamp(tier.Count, 0, Chests)).Select(_ => tier.Rewards[random.Next(tier.Rewards.Length)])).ToList();
        // Only the two lower tiers fill gaps. If both are empty, the usual coins and golden of the
        // first step in, so the loop always has something to pick.
        var common = tiers.Take(2).Select(tier => tier.Rewards).Where(rewards => rewards.Length > 0).DefaultIfEmpty(Rewards(usual[0].Coins, usual[0].Golden)).ToArray();
        while (drawn.Count < Chests)
        {
            var tier = common[random.Next(common.Length)];
            drawn.Add(tier[random.Next(tier.Length)]);
        }
        var chests = drawn.ToArray();
        // Shuffling comes before the cut to nine. If the counts add up to more, chance decides
        // what is dropped; otherwise it would be the best tier, which is drawn last.
        random.Shuffle(chests);
        return [.. chests.Take(Chests)];
    }

    static (int Count, ChestReward[] Rewards) Tier(JsonDictionary economy, int tier)
    {
        // Tiers count from 0 here but are named t1 to t3 in the settings. Count and rewards fall
        // back separately; a tier's own rewards replace the usual ones entirely, even if they turn
        // out empty.
        var (name, (count, coins, golden, rarity, letters)) = ($"t{tier + 1}", usual[tier]);
        return (economy.getJsonDictionary("t_qty")?.getInt(name, count) ?? count,
            economy.getJsonDictionary("t_rew")?.getJsonDictionary(name) is { } own ? [.. Rewards(Amounts(own, "c"), Amounts(own, "g")), .. Letters(own)]
            : [.. Rewards(coins, golden), .. Letters(rarity, letters)]);
    }

    static ChestReward[] Rewards(int[] coins, int[] golden) =>
        [.. coins.Select(amount => new ChestReward(Currency.Coins, amount)), .. golden.Select(amount => new ChestReward(Currency.Golden, amount))];

    static IEnumerable<ChestReward> Letters(JsonDictionary tier) =>
        tier.getJsonDictionary("a_t") is { } letters ? letterKeys.SelectMany((key, rarity) => Letters((Alphabet2Manager.Rarity)rarity, Amounts(letters, key))) : [];

    static IEnumerable<ChestReward> Letters(Alphabet2Manager.Rarity rarity, int[] amounts) => HasLetters ? amounts.Select(amount => new ChestReward(null, amount, rarity)) : [];

    /// <summary>
    /// A missing list gives no amounts. Entries that can't be read become 0 and are dropped along
    /// with negative ones.
    /// </summary>
    static int[] Amounts(JsonDictionary tier, string kind) => [.. (tier.getList(kind) ?? []).Select(amount => LooseValue.Read(amount, 0)).Where(amount => amount > 0)];
}
