/*
 * Names the feats that PetInfo pairs with UnlockConditionNum, the amount needed.
 */
namespace Pets;

/// <summary>What brings a pet.</summary>
public enum PetsUnlockCondition
{
    REACH_LEVEL_X,
    EARN_X_STARS_FROM_DAILY_CHALLENGES,
    USED_X_HINTS,
    COMPLETE_ALPHABET_COLLECTION,
    EARN_MONTHLY_DAILY_CHALLENGE_REWARD,
    COLLECT_X_COINS,
}
