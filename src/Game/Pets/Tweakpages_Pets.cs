using Pets;

namespace Game;

public sealed class Tweakpages_Pets : FeaturePage<Tweakpages_Pets, PetsManager>
{
    [Option(Group = "Pets")] public PetName Pet { get; set; }

    Pet Chosen => Feature.AllPets.FirstOrDefault(pet => pet.Info.Name == Pet) ?? throw NotNow($"there is no {Pet} in this title");

    /// <summary>Fed meals last minutes in place of hours.</summary>
    public bool UseMinutes { get => PetsManager.QHACK_UseMinutes; set => PetsManager.QHACK_UseMinutes = value; }

    public void ShowPet() => PetsScreenUI.Open(Chosen);

    public void UnlockPet()
    {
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
}
