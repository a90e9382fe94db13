namespace Game;

/// <summary>Where a feature takes part in the player's goals. What it counts for them it tells <see cref="ChallengeController.Gain"/>.</summary>
public partial class Feature
{
    /// <summary>Where a goal is worked on that belongs to this feature. Such a goal is there only with its feature.</summary>
    public virtual GoalPath? PathTo(ChallengeType goal) => null;

    /// <summary>Its share on top of the coins for a goal: 0.5 for half as much again.</summary>
    public virtual decimal GoalBonus(ChallengeType goal) => 0;
}

/// <param name="Open">Leads there; null when there is nothing to do at the moment.</param>
public sealed record GoalPath(Action? Open);
