/*
 * Moves locked pets towards their goals and hands them over once these are met. Events and checks
 * come in through CheckAndProgressTowardsUnlock, which saves the progress or else feeds, unlocks
 * and queues the pet. The queue is then emptied popup by popup.
 */
using Pets;
using static Pets.PetsUnlockCondition;

namespace Game;

public sealed partial class PetsManager
{
    /// <summary>Those that the player hasn't met yet.</summary>
    readonly Queue<Pet> unlockedPetsToShow = [];

    /// <summary>Counts towards the goal of a locked pet. The player's level and stars are taken as they are.</summary>
    public void CheckAndProgressTowardsUnlock(PetsUnlockCondition condition, int progress = 1)
    {
        // An unlocked pet is left alone, so repeated calls neither unlock nor announce it twice.
        if (With(condition) is not { Unlocked: false } pet)
            return;
        // Level and stars replace the old value and ignore the progress argument. Other goals add
        // up in long and stop at int.MaxValue, where an int sum would turn negative.
        pet.PersistentProgressTowardsUnlock = condition switch
        {
            REACH_LEVEL_X => App.Player.level,
            EARN_X_STARS_FROM_DAILY_CHALLENGES => App.Player.dcStars,
            _ => (int)Math.Min((long)pet.PersistentProgressTowardsUnlock + progress, int.MaxValue),
        };
        if (!pet.IsUnlockConditionMet())
        {
            pet.SaveToJSON();
            return;
        }
        // Fed before it is unlocked, since UnlockPet saves the pet and sets the reminder by its
        // feeding time.
        pet.MarkFed();
        UnlockPet(pet);
        unlockedPetsToShow.Enqueue(pet);
        ShowPetUnlockedPopup();
    }

    public void CheckNonAccumulativePetsUnlockCondition()
    {
        CheckAndProgressTowardsUnlock(REACH_LEVEL_X);
        CheckAndProgressTowardsUnlock(EARN_X_STARS_FROM_DAILY_CHALLENGES);
    }

    /// <summary>
    /// Also called for pets that come from the server, which therefore get no popup and no free
    /// meal.
    /// </summary>
    public void UnlockPet(Pet pet)
    {
        pet.MarkUnlocked();
        pet.SaveToJSON();
        RemindWhenHungry(pet);
        App.Tracker.track(Events.NEW_PET_UNLOCKED, new() { ["Pet Unlocked"] = $"{pet.Info.Name}" });
    }

    /// <summary>One after another: each introduces the next when it is closed.</summary>
    public void ShowPetUnlockedPopup()
    {
        // While a popup is open the pet just waits in the queue; closing that popup calls this
        // again.
        if (!Popups.IsOpen<PetUnlockedPopup>() && unlockedPetsToShow.TryDequeue(out var pet))
            Popups.Open(new PetUnlockedPopup { Pet = pet, Closed = ShowPetUnlockedPopup });
    }

    public override void OnDailyStarsEarned() => CheckNonAccumulativePetsUnlockCondition();
    public override void OnMonthlyRewardEarned() => CheckAndProgressTowardsUnlock(EARN_MONTHLY_DAILY_CHALLENGE_REWARD);

    /// <summary>The pet that waits for it.</summary>
    public override AlphabetPrize? AlphabetPrize => With(COMPLETE_ALPHABET_COLLECTION) is { Unlocked: false } pet
        ? new(Localization.Localize("alphabet_brings_pet", "Complete the words to win a new pet!"), height => PetView.Of(pet, height).Object, () => CheckAndProgressTowardsUnlock(COMPLETE_ALPHABET_COLLECTION)) : null;
}
