namespace Pets;

/// <summary>What a fed pet is good for all the time, the more the higher its level.</summary>
public enum PetsPassiveAbility
{
    /// <summary>By so many coins.</summary>
    DECREASE_HINT_COST,

    INCREASE_VIDEO_COINS_REWARDS,
    INCREASE_GOLDEN_APPLES_FROM_STREAKS,
    REDUCE_DAILY_CHALLENGE_RETRY_COST,

    /// <summary>In percent; all others but the first are shares.</summary>
    INCREASE_FREQUENCY_ALPHABET_TILES_APPEARING,

    INCREASE_COINS_REWARD_EXTRA_WORDS,
}
