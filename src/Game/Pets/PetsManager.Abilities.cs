using Pets;
using static Pets.PetsPassiveAbility;

namespace Game;

public sealed partial class PetsManager
{
    /// <summary>From 0 to 99.</summary>
    internal Func<int> Dice = () => Random.Shared.Next(100);

    /// <summary>0 while the pet that has it is locked or hungry.</summary>
    public float GetLevelCurveModifier(PetsPassiveAbility ability) => With(ability) is { } pet && pet.IsActive() ? pet.PassiveAbility : 0;

    /// <summary>Whether the ability is used now; that is counted, also when its condition or its luck fails.</summary>
    /// <param name="extraWords">Found in the level so far.</param>
    public bool IsPetTriggeredAbilityConditionMet(PetsTriggeredAbility ability, int extraWords = 0)
    {
        if (With(ability) is not { } pet || !pet.IsActive() || !pet.CanTriggerAbility())
            return false;
        var condition = pet.Info.TriggeredAbilityCondition;
        var isMet = ability switch
        {
            PetsTriggeredAbility.COMPLETE_X_EXTRA_WORDS_GIVES_FREE_HINT => extraWords > 0 && condition > 0 && extraWords % condition == 0,
            PetsTriggeredAbility.CHANCE_FREE_HINT => Dice() < condition,
            _ => true,
        };
        pet.AbilityTriggeredCount++;
        if (isMet)
            pet.MarkTriggered();
        pet.SaveToJSON();
        return isMet;
    }

    /// <summary>What is limited for each level may be used again.</summary>
    void ResetPetStats()
    {
        foreach (var pet in AllPets.Where(pet => pet is { Unlocked: true, AbilityTriggeredCount: > 0, Info.TriggerLimit: > 0 }))
        {
            pet.AbilityTriggeredCount = 0;
            pet.SaveToJSON();
        }
    }

    public override HintDiscount? HintDiscount => GetLevelCurveModifier(DECREASE_HINT_COST) is > 0 and var coins ? new((decimal)coins, "Pet Ability: Goldie Discount") : null;

    public override VideoBonus? VideoBonus(decimal coins) =>
        Share(INCREASE_VIDEO_COINS_REWARDS, coins) is > 0 and var more ? new(more, "Pet Ability: Persia Bonus", "paw") : null;

    /// <summary>Never more than the price.</summary>
    public override decimal RetryDiscount(decimal price) => Math.Min(Math.Max(price, 0), Share(REDUCE_DAILY_CHALLENGE_RETRY_COST, price));

    public override int ExtraTileChance => (int)GetLevelCurveModifier(INCREASE_FREQUENCY_ALPHABET_TILES_APPEARING);

    public override decimal GoalBonus(ChallengeType goal) => goal == ChallengeType.ExtraWords ? (decimal)GetLevelCurveModifier(INCREASE_COINS_REWARD_EXTRA_WORDS) : 0;

    /// <summary>In whole pieces, a half to the even neighbour.</summary>
    decimal Share(PetsPassiveAbility ability, decimal amount) => Math.Round(amount * (decimal)GetLevelCurveModifier(ability));
}
