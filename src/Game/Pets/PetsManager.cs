using Pets;

namespace Game;

/// <summary>
/// The player's pets. Each comes with a goal of its own, is active for some hours after it was fed, and grows with potions. What they do in a level is in
/// <see cref="PetsManager_Gameplay"/>.
/// </summary>
public sealed partial class PetsManager : Feature
{
    readonly PetsTimer timer = new();

    /// <summary>For tries: pets are hungry after minutes in place of hours.</summary>
    public static bool QHACK_UseMinutes;

    public static PetsManager? Instance => Features.Get<PetsManager>();

    public static TimeSpan FedDuration => QHACK_UseMinutes ? TimeSpan.FromMinutes(PetsEcon.FedDurationHours) : TimeSpan.FromHours(PetsEcon.FedDurationHours);

    /// <summary>In the order in which they are shown. A title has only those whose goal it has.</summary>
    public IReadOnlyList<Pet> AllPets { get; private set; } = [];

    public override bool IsOn => App.Meta.supportsPets;

    public override bool HasPets => AllPets.Any(pet => pet.Unlocked);

    public static bool IsFeatureUnlocked() => Instance?.HasPets == true;

    public IEnumerable<Pet> UnlockedPets => AllPets.Where(pet => pet.Unlocked);
    public IEnumerable<Pet> HungryPets => AllPets.Where(pet => pet.IsHungry);

    public Pet? With(PetsUnlockCondition condition) => AllPets.FirstOrDefault(pet => pet.Info.UnlockCondition == condition);
    public Pet? With(PetsTriggeredAbility ability) => AllPets.FirstOrDefault(pet => pet.Info.TriggeredAbility == ability);
    public Pet? With(PetsPassiveAbility ability) => AllPets.FirstOrDefault(pet => pet.Info.PassiveAbility == ability);

    public override void OnAppStarted() => Restore();

    public override void OnNewPlayer()
    {
        Forget();
        Restore();
    }

    /// <summary>All are locked again.</summary>
    public void Forget()
    {
        foreach (var record in AllPets.Append<PetsRecord>(timer).Append(LevelTracking).Append(LifetimeTracking))
            record.Delete();
        unlockedPetsToShow.Clear();
        Restore();
    }

    void Restore()
    {
        AllPets = [.. PetsData.PetsInfo.Where(info => info.UnlockCondition != PetsUnlockCondition.COMPLETE_ALPHABET_COLLECTION || App.Meta.supportsAlphabet).Select(info => new Pet(info))];
        (LevelTracking, LifetimeTracking) = (new(), new());
        foreach (var record in AllPets.Append<PetsRecord>(timer).Append(LevelTracking).Append(LifetimeTracking))
            record.LoadFromJSON();
    }
}
