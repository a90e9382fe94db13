namespace Pets;

/// <summary>What is the same for all players about a pet.</summary>
public sealed record PetInfo(PetName Name)
{
    public int MaxLevel { get; init; } = 10;

    public required PetsUnlockCondition UnlockCondition { get; init; }

    /// <summary>How much of the condition it takes.</summary>
    public required int UnlockConditionNum { get; init; }

    public required PetsTriggeredAbility TriggeredAbility { get; init; }

    /// <summary>Every so many extra words, or a chance in percent; otherwise it only stands in the description.</summary>
    public int TriggeredAbilityCondition { get; init; }

    /// <summary>How often in a level; 0 for any number of times.</summary>
    public int TriggerLimit { get; init; }

    public required PetsPassiveAbility PassiveAbility { get; init; }

    /// <summary>At its first level.</summary>
    public required float PassiveAbilityStartNum { get; init; }

    /// <summary>With every further level.</summary>
    public required float PassiveAbilityIncrement { get; init; }

    /// <summary>Beyond this level index the other increment holds; 0 for never.</summary>
    public int PassiveAbilityIncrementChangeLevelIndex { get; init; }

    public float PassiveAbilityNewIncrement { get; init; }

    public float PassiveAbilityAt(int levelIndex)
    {
        var (level, change) = (Math.Max(levelIndex, 0), PassiveAbilityIncrementChangeLevelIndex);
        return change != 0 && level > change
            ? PassiveAbilityStartNum + PassiveAbilityIncrement * change + PassiveAbilityNewIncrement * (level - change)
            : PassiveAbilityStartNum + PassiveAbilityIncrement * level;
    }
}
