/*
 * Holds the fixed data of the pets, which Pet and PetsManager combine with the player's own state.
 * PotionsReqToLevel is indexed by level index and has ten entries, matching the default MaxLevel
 * of 10 that every pet here keeps; raising a MaxLevel calls for more entries.
 */
using static Pets.PetsPassiveAbility;
using static Pets.PetsTriggeredAbility;
using static Pets.PetsUnlockCondition;

namespace Pets;

/// <summary>The pets in the order in which they are shown, and what it takes to raise them.</summary>
public static class PetsData
{
    /// <summary>
    /// No pet sets a change of increment, so passive abilities grow evenly. Persia's share goes
    /// from 0.1 at index 0 to 0.1 + 9 × 0.05 = 0.55 at index 9. A TriggerLimit left out is 0, which
    /// means no limit. The trigger condition depends on the ability: Persia's 5 means every fifth
    /// extra word, Simon's 10 means a roll below 10 out of 0 to 99.
    /// </summary>
    public static IReadOnlyList<PetInfo> PetsInfo { get; } =
    [
        new(PetName.GOLDIE)
        {
            // The discount is 5 coins at the first level and 5 + 9 × 1 = 14 at the last.
            UnlockCondition = REACH_LEVEL_X, UnlockConditionNum = 30, TriggeredAbility = USE_HINT_GIVES_ADDITIONAL_FREE_TILE, TriggeredAbilityCondition = 1,
            PassiveAbility = DECREASE_HINT_COST, PassiveAbilityStartNum = 5, PassiveAbilityIncrement = 1,
        },
        new(PetName.PERSIA)
        {
            UnlockCondition = COLLECT_X_COINS, UnlockConditionNum = 10_000, TriggeredAbility = COMPLETE_X_EXTRA_WORDS_GIVES_FREE_HINT, TriggeredAbilityCondition = 5,
            PassiveAbility = INCREASE_VIDEO_COINS_REWARDS, PassiveAbilityStartNum = 0.1f, PassiveAbilityIncrement = 0.05f,
        },
        new(PetName.COCO)
        {
            UnlockCondition = USED_X_HINTS, UnlockConditionNum = 50, TriggeredAbility = SAVES_PLAYER_STREAK, TriggerLimit = 1,
            PassiveAbility = INCREASE_GOLDEN_APPLES_FROM_STREAKS, PassiveAbilityStartNum = 0.1f, PassiveAbilityIncrement = 0.05f,
        },
        new(PetName.HUSKY)
        {
            UnlockCondition = EARN_X_STARS_FROM_DAILY_CHALLENGES, UnlockConditionNum = 100, TriggeredAbility = COLLECT_MISSED_SUNS_MOONS_DAILY_CHALLENGE,
            PassiveAbility = REDUCE_DAILY_CHALLENGE_RETRY_COST, PassiveAbilityStartNum = 0.1f, PassiveAbilityIncrement = 0.05f,
        },
        new(PetName.HAMMER)
        {
            UnlockCondition = COMPLETE_ALPHABET_COLLECTION, UnlockConditionNum = 1, TriggeredAbility = ADDITIONAL_CHANCE_AT_MOVING_OBJECTS_NORMAL_GAMEPLAY, TriggerLimit = 1,
            PassiveAbility = INCREASE_FREQUENCY_ALPHABET_TILES_APPEARING, PassiveAbilityStartNum = 10, PassiveAbilityIncrement = 5,
        },
        new(PetName.SIMON)
        {
            UnlockCondition = EARN_MONTHLY_DAILY_CHALLENGE_REWARD, UnlockConditionNum = 1, TriggeredAbility = CHANCE_FREE_HINT, TriggeredAbilityCondition = 10,
            PassiveAbility = INCREASE_COINS_REWARD_EXTRA_WORDS, PassiveAbilityStartNum = 0.1f, PassiveAbilityIncrement = 0.05f,
        },
    ];

    /// <summary>Potions to rise to each level index; the first level comes with the pet.</summary>
    public static IReadOnlyList<int> PotionsReqToLevel { get; } = [0, 150, 250, 400, 600, 900, 1300, 1800, 2500, 3500];
}
