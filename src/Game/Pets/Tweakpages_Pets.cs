/*
 * Lets a tester change pets by hand. The Pet option picks the one that Chosen finds, and level,
 * potions and hunger are written to it through Change, which saves the pet and renews the scene.
 * Progress goes through the manager instead, by unlock condition, and some commands act on all
 * pets at once.
 */
using Pets;

namespace Game;

public sealed class Tweakpages_Pets : FeaturePage<Tweakpages_Pets, PetsManager>
{
    [Option(Group = "Pets")] public PetName Pet { get; set; }

    /// <summary>
    /// Looked up on each use, so a change of the option counts at once. It throws NotNow for a pet
    /// that the title doesn't have.
    /// </summary>
    Pet Chosen => Feature.AllPets.FirstOrDefault(pet => pet.Info.Name == Pet) ?? throw NotNow($"there is no {Pet} in this title");

    /// <summary>0 while it is locked.</summary>
    public int PetLevel { get => Chosen.LevelIndex + 1; set => Change(pet => pet.LevelIndex = Math.Clamp(value, 1, pet.Info.MaxLevel) - 1); }

    /// <summary>Since its last level.</summary>
    public int PotionsTaken { get => Chosen.PersistentPotionsProgressTowardsNextLevel; set => Change(pet => pet.PersistentPotionsProgressTowardsNextLevel = Math.Max(0, value)); }

    /// <summary>In UTC.</summary>
    public DateTime PetHungryAt { get => Chosen.IsActive() ? Chosen.LastFedUtcTime + PetsManager.FedDuration : default; set => Change(pet => pet.LastFedUtcTime = value - PetsManager.FedDuration); }

    /// <summary>Towards its unlocking. Level and stars count as they are.</summary>
    public int PetProgress
    {
        get => Chosen.PersistentProgressTowardsUnlock;
        // The manager takes a step and not a total, so the difference is passed: going from 12 to
        // 20 hands over 8.
        set => Feature.CheckAndProgressTowardsUnlock(Chosen.Info.UnlockCondition, value - PetProgress);
    }

    void Change(Action<Pet> change)
    {
        // Checked before the change runs, so a locked pet keeps its values and nothing is saved.
        if (!Chosen.Unlocked)
            throw NotNow($"{Pet} is locked");
        change(Chosen);
        Chosen.SaveToJSON();
        RenewScene();
    }

    /// <summary>Fed meals last minutes in place of hours.</summary>
    public bool UseMinutes { get => PetsManager.QHACK_UseMinutes; set => PetsManager.QHACK_UseMinutes = value; }

    public void ShowPet() => PetsScreenUI.Open(Chosen);

    public void UnlockPet()
    {
        // Marked as fed first, so that UnlockPet already finds the new feeding time.
        Chosen.MarkFed();
        Feature.UnlockPet(Chosen);
    }

    public void UnlockAllPets()
    {
        foreach (var pet in Feature.AllPets)
        {
            pet.MarkFed();
            Feature.UnlockPet(pet);
        }
    }

    public void StarvePets()
    {
        foreach (var pet in Feature.UnlockedPets)
            pet.Starve();
    }

    public void ResetPets() => Feature.Forget();

    public void PetsInfo() => ShowText("Pets Info", () => string.Join("\n\n", Feature.AllPets.Select(pet =>
        $"{pet.Info.Name} - Unlock Condition {pet.Info.UnlockCondition}, Progress {pet.PersistentProgressTowardsUnlock}/{pet.Info.UnlockConditionNum} - Active: {pet.IsActive()} - Triggered: {pet.AbilityTriggeredCount}")));
}
