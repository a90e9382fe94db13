using System.Collections;

namespace Game;

/// <summary>What a challenge costs, asks for and brings, as the server sends it.</summary>
public sealed class DailyChallengeEconomy
{
    public const int MostStars = 3;

    readonly Dictionary<int, (int Least, int Most)> answers = [];
    readonly List<(int MostStars, List<(int Letters, float Chance)> Chances)> tiers = [];

    /// <summary>For another try at the challenge that is on.</summary>
    public int RetryCost { get; private init; }

    /// <summary>For one whose time is over.</summary>
    public int MissedCost { get; private init; }

    /// <summary>For the animal of the month.</summary>
    public int RequiredMonthlyStars { get; private init; }

    public int MinRequiredLength { get; private init; }
    public int CoinReward { get; private init; }

    /// <summary>Golden currency for each number of stars, from none on.</summary>
    public IReadOnlyList<int> GoldenRewards { get; private init; } = [];

    /// <summary>Percent of the answers that must be more than reached, for each star.</summary>
    public IReadOnlyList<int> StarThresholds { get; private init; } = [];

    /// <summary>Null when no challenge can be played by it.</summary>
    public static DailyChallengeEconomy? Read(object? sent)
    {
        if (sent is not IDictionary economy || economy["challenge_definition"] is not IDictionary definition)
            return null;
        var costs = economy["retry_costs"] as IDictionary;
        var read = new DailyChallengeEconomy
        {
            RetryCost = Count(costs?["current_day"]),
            MissedCost = Count(costs?["missed_days"]),
            RequiredMonthlyStars = Math.Max(1, Count(economy["required_monthly_stars"])),
            MinRequiredLength = Count(definition["min_req_length"]),
            CoinReward = Count(definition["coin_rew"]),
            GoldenRewards = KnobLists.Integers(definition["golden_rewards"]) ?? [],
            StarThresholds = KnobLists.Integers(definition["s_thr"]) ?? [],
        };
        foreach (DictionaryEntry entry in definition["letters_word_count"] as IDictionary ?? new Hashtable())
            if (KnobLists.Integers(entry.Value) is [> 0 and var least, var most] && most >= least)
                read.answers[Count(entry.Key)] = (least, most);
        foreach (var tier in (economy["star_tiers"] as IList ?? Array.Empty<object>()).OfType<IDictionary>())
            read.tiers.Add((Count(tier["max"]), [.. Chances(tier["prob"] as IDictionary).Where(chance => read.answers.ContainsKey(chance.Letters))]));
        return read.StarThresholds.Count == MostStars && read.tiers.Count > 0 && read.tiers.TrueForAll(tier => tier.Chances.Count > 0) ? read : null;
    }

    /// <summary>A solved share that only just reaches a threshold is not enough.</summary>
    public int StarsFor(int points, int allAnswers) => StarThresholds.Count(percent => points * 100 > percent * allAnswers);

    public int GoldenFor(int stars) => stars < GoldenRewards.Count ? GoldenRewards[stars] : 0;

    /// <summary>How many letters the wheel has, and the bounds of the number of answers: the more stars in a lifetime, the longer the words.</summary>
    /// <param name="draw">From 0 to 1.</param>
    public (int Letters, int LeastAnswers, int MostAnswers) DrawLevel(int lifetimeStars, float draw)
    {
        var chances = ChancesFor(lifetimeStars);
        var letters = chances[^1].Letters;
        foreach (var (count, chance) in chances)
            if ((draw -= chance) < 0)
            {
                letters = count;
                break;
            }
        return (letters, answers[letters].Least, answers[letters].Most);
    }

    List<(int Letters, float Chance)> ChancesFor(int lifetimeStars) => (tiers.FindIndex(tier => tier.MostStars >= lifetimeStars) is >= 0 and var found ? tiers[found] : tiers[^1]).Chances;

    /// <summary>For the debug panel: the levels that this player may get.</summary>
    public string Describe(int lifetimeStars) => string.Join('\n', ChancesFor(lifetimeStars).Select(level =>
        $"{level.Chance:0%}: {level.Letters} letters, {answers[level.Letters].Least} to {answers[level.Letters].Most} words"));

    static IEnumerable<(int Letters, float Chance)> Chances(IDictionary? chances)
    {
        foreach (DictionaryEntry entry in chances ?? new Hashtable())
            yield return (Count(entry.Key), LooseValue.Read(entry.Value, 0f));
    }

    static int Count(object? value) => Math.Max(0, LooseValue.Read(value, 0));
}
