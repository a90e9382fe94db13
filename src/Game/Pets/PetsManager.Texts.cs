/*
 * Chooses which pet to show and puts a pet's state into words. The button in a level asks for the
 * surfacing pet, the details screen for neighbours, progress and descriptions, and the tracking
 * for the status. Nothing here changes or saves a pet, so the methods can be called on every
 * refresh. The descriptions pick a localized template by enum value and fill in the pet's numbers;
 * a value without an arm of its own gets the text of the last arm, so a new ability or goal needs
 * its own arm here.
 */
using Pets;
using static Pets.PetsTriggeredAbility;
using static Pets.PetsUnlockCondition;

namespace Game;

public sealed partial class PetsManager
{
    /// <summary>The pet that stands for all in a level: the one that last did something, otherwise the one fed last; before there is any, the first to come.</summary>
    public Pet? GetSurfacingPet()
    {
        // Stays null if that pet isn't among this title's pets, so callers have to cope with null.
        if (!HasPets)
            return AllPets.FirstOrDefault(pet => pet.Info.Name == PetName.GOLDIE);
        // A pet that is no longer active drops out here, even if it was the last to help.
        var active = AllPets.Where(pet => pet.IsActive()).ToList();
        // The default time stands for a pet that hasn't triggered yet.
        var triggered = active.Where(pet => pet.LastTriggeredUtcTime != default).ToList();
        // With no active pet the choice widens to the unlocked ones, and the check at the top
        // makes sure that there is at least one.
        return triggered.Count > 0 ? triggered.MaxBy(pet => pet.LastTriggeredUtcTime)
            : (active.Count > 0 ? active : [.. UnlockedPets]).MaxBy(pet => pet.LastFedUtcTime);
    }

    /// <summary>The next hungry one on that side, otherwise the neighbour; null at the end.</summary>
    /// <param name="step">1 to the right, −1 to the left.</param>
    public Pet? NextFrom(Pet pet, int step)
    {
        // The left side is reversed so that the nearest comes first: with A, B, C, D and C as the
        // pet, it gives B, then A. Without that, a step to the left would jump to the first pet.
        var side = step > 0 ? AllPets.SkipWhile(other => other != pet).Skip(1) : AllPets.TakeWhile(other => other != pet).Reverse();
        return side.FirstOrDefault(other => other.IsHungry) ?? side.FirstOrDefault();
    }

    /// <summary>
    /// A pet that this title leaves out isn't in the list and is told as "none", so that the
    /// tracking can ask for any name.
    /// </summary>
    public string GetPetStatus(PetName name) => AllPets.FirstOrDefault(pet => pet.Info.Name == name)?.GetStatus().ToString() ?? "none";

    /// <summary>How far it is on the way to the next level, in a number from 0 to 1 and in words.</summary>
    public static (float Share, string Text) GetPotionsProgress(Pet pet)
    {
        // Locked is tested before the top level, so a locked pet is never shown as complete.
        if (!pet.Unlocked)
            return (0, Localization.Localize("locked_upper", "LOCKED"));
        // Has to come before the division: at the top there is no next level, and PotionsToRise
        // would only repeat the last requirement.
        if (pet.IsMaxLevel())
            return (1, Localization.Localize("max_level_upper", "MAX LEVEL"));
        // PotionsToRise gives the whole price of the next level, not what is still missing.
        var (had, needed) = (pet.PersistentPotionsProgressTowardsNextLevel, PotionsToRise(pet));
        // The cast comes before the division, otherwise whole numbers would give 0 until the level
        // is full. With 3 of 12 potions it gives 0.25 and "3/12".
        return ((float)had / needed, $"{had}/{needed}");
    }

    /// <summary>
    /// Three hours, five minutes and nine seconds give "3:05:09"; parts of a second are dropped,
    /// and a time already past shows as zero.
    /// </summary>
    public static string GetFormattedTimeText(TimeSpan left) => left.Ticks < 0 ? "0:00:00" : $"{left.Hours}:{left.Minutes:00}:{left.Seconds:00}";

    /// <summary>Other titles call their golden currency otherwise.</summary>
    static bool HasApples => Currency.Golden.Icon == "golden-apple";

    /// <summary>
    /// The arm with the HasApples condition has to stand before the plain one for the same ability,
    /// or it would never be reached. Templates without a placeholder simply ignore the number.
    /// </summary>
    public static string GetTriggeredAbilityDescriptionText(Pet pet) => string.Format(pet.Info.TriggeredAbility switch
    {
        USE_HINT_GIVES_ADDITIONAL_FREE_TILE => Localization.Localize("tdlpets_ta_hint_grant_random_letter_desc", "+{0} random letter when using a Hint."),
        COMPLETE_X_EXTRA_WORDS_GIVES_FREE_HINT => Localization.Localize("tdlpets_ta_extra_words_grant_free_hint_desc", "For every {0} Extra Words found in a Level, get a free Hint."),
        COLLECT_MISSED_SUNS_MOONS_DAILY_CHALLENGE => Localization.Localize("tdlpets_ta_save_sun_moon_desc", "If you miss a Sun or Moon during the Daily Challenge, instead collect it!"),
        SAVES_PLAYER_STREAK when !HasApples => Localization.Localize("pets_ta_save_streak_desc", "Saves your word streak once each level."),
        SAVES_PLAYER_STREAK => Localization.Localize("tdlpets_ta_save_streak_desc", "Saves your Golden Apple streak once each level."),
        ADDITIONAL_CHANCE_AT_MOVING_OBJECTS_NORMAL_GAMEPLAY => Localization.Localize("tdlpets_ta_additional_chance_moving_object_desc", "Gives additional chance to collect Alphabet Tile or Puzzle Piece."),
        _ => Localization.Localize("tdlpets_ta_free_hint_chance_desc", "Anytime you use a hint, {0}% chance it is free."),
    }, pet.Info.TriggeredAbilityCondition);

    /// <summary>Shares are told in percent.</summary>
    public static string GetPassiveAbilityDescriptionText(Pet pet)
    {
        // Values below 1 are taken as shares and the others as plain amounts: 0.25 is shown as 25,
        // while a hint reduction of 5 coins stays 5.
        var value = pet.PassiveAbility;
        // The currency name is passed to all templates, but only the streak text for titles
        // without apples uses it, as {1}.
        return string.Format(pet.Info.PassiveAbility switch
        {
            PetsPassiveAbility.DECREASE_HINT_COST => Localization.Localize("tdlpets_pa_hint_price_reduction_desc", "Hint cost reduced by {0} coins."),
            PetsPassiveAbility.INCREASE_VIDEO_COINS_REWARDS => Localization.Localize("tdlpets_pa_incentivized_video_desc", "Increase Coins earned from watching videos by {0}%"),
            PetsPassiveAbility.REDUCE_DAILY_CHALLENGE_RETRY_COST => Localization.Localize("tdlpets_pa_reduce_retry_cost_desc", "Reduce Daily Challenge retry cost by {0}%"),
            PetsPassiveAbility.INCREASE_GOLDEN_APPLES_FROM_STREAKS when !HasApples => Localization.Localize("pets_pa_streak_golden_desc", "Earn {0}% more {1} from streaks."),
            PetsPassiveAbility.INCREASE_GOLDEN_APPLES_FROM_STREAKS => Localization.Localize("tdlpets_pa_streak_golden_apples_desc", "Earn {0}% more Golden Apples from streaks."),
            PetsPassiveAbility.INCREASE_FREQUENCY_ALPHABET_TILES_APPEARING => Localization.Localize("tdlpets_pa_alphabet_tile_spawn_chance_desc", "Increase chance of Alphabet Tiles appearing by {0}%"),
            _ => Localization.Localize("tdlpets_pa_more_coins_extra_words_desc", "{0}% more Coins earned from finding Extra Words"),
        }, MathF.Round(value < 1 ? value * 100 : value), App.Meta.GetGoldenCurrencyName());
    }

    public static string GetUnlockConditionDescriptionText(Pet pet)
    {
        var (condition, goal) = (pet.Info.UnlockCondition, pet.Info.UnlockConditionNum);
        // Level and stars are read from the player at this moment, as the unlock check does, so
        // the text can't lag behind a saved count. The other goals have only the pet's own
        // counter.
        var progress = condition switch
        {
            REACH_LEVEL_X => App.Player.level,
            EARN_X_STARS_FROM_DAILY_CHALLENGES => App.Player.dcStars,
            _ => pet.PersistentProgressTowardsUnlock,
        };
        // {0} is the goal and {1} the progress: goal 20 at level 12 reads "Complete Level 20
        // (12/20)".
        return string.Format(condition switch
        {
            REACH_LEVEL_X => Localization.Localize("tdlpets_unlock_reach_level_desc", "Complete Level {0} ({1}/{0})"),
            EARN_X_STARS_FROM_DAILY_CHALLENGES => Localization.Localize("tdlpets_unlock_earn_dc_stars_desc", "Earn {0} Daily Challenge Stars ({1}/{0})"),
            USED_X_HINTS => Localization.Localize("tdlpets_unlock_use_hints_desc", "Spend coins on {0} Hints ({1}/{0})"),
            COMPLETE_ALPHABET_COLLECTION => Localization.Localize("tdlpets_unlock_alphabet_desc", "Complete the Alphabet Collection"),
            COLLECT_X_COINS => Localization.Localize("tdlpets_unlock_collect_coins_desc", "Collect {0} Coins ({1}/{0})"),
            _ => Localization.Localize("tdlpets_unlock_dc_reward_desc", "Earn a Daily Challenge Monthly Reward"),
        }, LocalNumbers.Show(goal), LocalNumbers.Show(progress));
    }
}
