/*
 * Adds up earned stars against a ladder of goals, each with its own gems. Tier is worked out from
 * the stars, while Progress keeps the tier that was last collected; a prize is ready when the
 * first is ahead of the second. Stars are never taken away on collecting, so the climb goes on
 * until the last goal concludes the event.
 */
using Game;
using SkiaSharp;

namespace Quizmoor;

/// <summary>Every star counts on the way up a ladder of prizes.</summary>
public sealed class QuizmoorStarChampionshipEventHandler : QuizEvent
{
    const string Stars = "stars", Collected = "tier";

    static readonly (int Goal, int Gems)[] usualTiers = [(2000, 10), (6000, 30), (13000, 50), (25000, 75)];

    public override string Type => "StarChampionship";
    public override string Icon => "trophy";
    public override SKColor Color => Palette.Hex("#E09A20");
    public override string Title => Localization.Localize("star_championship_upper", "STAR CHAMPIONSHIP");
    public override string TrackedAs => "Star Championship Event";
    protected override string RewardSource => "QZT Star Championship Reward";
    public override string Explanation => Localization.Localize("star_championship_explanation", "Earn Stars by completing levels to earn big rewards!");

    (int Goal, int Gems)[] Tiers
    {
        get
        {
            // Entries without a positive goal and prize are dropped, and the rest are sorted,
            // since Tier is used as an index into them. If none is left, the usual ladder applies.
            var served = (Run?.Data.getList("economy") ?? []).Select(tier => new JsonDictionary(tier as System.Collections.IDictionary))
                .Select(tier => (Goal: tier.getInt("req", 0), Gems: tier.getInt("rew", 0))).Where(tier => tier is { Goal: > 0, Gems: > 0 }).OrderBy(tier => tier.Goal).ToArray();
            return served.Length > 0 ? served : usualTiers;
        }
    }

    /// <summary>How many goals were reached.</summary>
    int Tier => Tiers.Count(tier => tier.Goal <= Done);

    public override int Done => Progress[Stars];
    /// <summary>
    /// With the usual ladder and 7000 stars, Tier is 2: the goal is 6000 while that prize waits,
    /// and 13000 once it is collected. The clamp keeps the last goal when all are reached.
    /// </summary>
    public override int Goal => Tiers[Math.Clamp(IsReady ? Tier - 1 : Tier, 0, Tiers.Length - 1)].Goal;
    /// <summary>
    /// Whole percent, rounded down and held at 100: 7000 of 13000 gives 53%.
    /// </summary>
    public override string LevelText => $"{100 * Math.Min(Done, Goal) / Goal}%";
    public override bool IsReady => Tier > Progress[Collected] && !IsCollected;

    /// <summary>Of the highest goal that was reached, or else of the next one.</summary>
    public override EventReward Reward => new(Gems: Tiers[Math.Clamp(IsReady ? Tier - 1 : Tier, 0, Tiers.Length - 1)].Gems);

    public override void OnGoldenEarned(int amount)
    {
        if (!IsRunning || IsCollected || amount <= 0)
            return;
        Progress[Stars] += amount;
        Succeed();
    }

    protected override void OnCollected()
    {
        // From here IsReady is false until the stars reach another goal.
        Progress[Collected] = Tier;
        if (Tier >= Tiers.Length)
            Conclude();
    }

    public override void Win() => Progress[Stars] = Goal;
}
