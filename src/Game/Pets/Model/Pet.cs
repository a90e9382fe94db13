/*
 * Holds the player's state for one pet and works out hunger, ability limits and level bounds from
 * it and the fixed PetInfo. The Mark methods change memory only and need a SaveToJSON afterwards,
 * whereas Starve saves by itself. Write and Read must use the same keys, or a value is lost on the
 * next load.
 */
using Game;

namespace Pets;

/// <summary>One of the player's pets. Whoever changes it saves it.</summary>
public sealed class Pet(PetInfo info) : PetsRecord($"tdlpet_{info.Name}")
{
    public PetInfo Info => info;

    /// <summary>−1 while it is locked; players see one more.</summary>
    public int LevelIndex = -1;

    public bool Unlocked;
    public DateTime UnlockedTime, LastFedUtcTime, LastTriggeredUtcTime;

    /// <summary>Potions it has had since its last level.</summary>
    public int PersistentPotionsProgressTowardsNextLevel;

    public int PersistentProgressTowardsUnlock;
    public int AbilityTriggeredCount;

    /// <summary>Negative for a hungry one.</summary>
    public TimeSpan GetTimeCountdownToNextFeed() => KeptTime.Last(LastFedUtcTime) + PetsManager.FedDuration - DateTimeCheat.UtcNow;

    /// <summary>
    /// With a second left the pet is still active; at exactly zero it is hungry.
    /// </summary>
    public bool IsActive() => Unlocked && GetTimeCountdownToNextFeed() > TimeSpan.Zero;
    /// <summary>
    /// A locked pet is neither active nor hungry.
    /// </summary>
    public bool IsHungry => Unlocked && !IsActive();
    public PetStatus GetStatus() => !Unlocked ? PetStatus.LOCKED : IsActive() ? PetStatus.ACTIVE : PetStatus.INACTIVE;

    public bool IsUnlockConditionMet() => PersistentProgressTowardsUnlock >= info.UnlockConditionNum;
    /// <summary>
    /// A limit of 1 allows the use at count 0 and refuses it at count 1, until
    /// PetsManager.ResetPetStats sets the count back.
    /// </summary>
    public bool CanTriggerAbility() => info.TriggerLimit == 0 || AbilityTriggeredCount < info.TriggerLimit;
    /// <summary>
    /// Indexes start at 0, so with a MaxLevel of 10 the last one is 9.
    /// </summary>
    public bool IsMaxLevel() => LevelIndex >= info.MaxLevel - 1;

    public float PassiveAbility => info.PassiveAbilityAt(LevelIndex);

    /// <summary>
    /// Sets the level back to the first one whatever it was, and doesn't feed the pet: that takes
    /// MarkFed.
    /// </summary>
    public void MarkUnlocked() => (LevelIndex, Unlocked, UnlockedTime) = (0, true, DateTimeCheat.UtcNow);
    public void MarkFed() => LastFedUtcTime = DateTimeCheat.UtcNow;

    /// <summary>Hungry at once.</summary>
    public void Starve()
    {
        LastFedUtcTime = default;
        SaveToJSON();
    }

    public void MarkTriggered() => LastTriggeredUtcTime = DateTimeCheat.UtcNow;

    protected override Dictionary<string, object> Write() => new()
    {
        ["level"] = LevelIndex,
        ["unlocked"] = Unlocked,
        ["unlocked_time"] = Text(UnlockedTime),
        ["lastFed"] = Text(LastFedUtcTime),
        ["lastTriggered"] = Text(LastTriggeredUtcTime),
        ["potions_progress"] = PersistentPotionsProgressTowardsNextLevel,
        ["unlock_progress"] = PersistentProgressTowardsUnlock,
        ["ability_triggered_count"] = AbilityTriggeredCount,
    };

    protected override void Read(JsonDictionary stored)
    {
        // Has to be read before the level, which depends on it.
        Unlocked = stored.Contains("unlocked") ? stored.getBool("unlocked") : Unlocked;
        // Keeps the level in step with the lock. For an unlocked pet with ten levels, a stored 12
        // becomes 9 and a stored -1 becomes 0; a locked pet gets -1 whatever was stored.
        LevelIndex = Unlocked ? Math.Clamp(stored.getInt("level", LevelIndex), 0, info.MaxLevel - 1) : -1;
        UnlockedTime = Date(stored, "unlocked_time", UnlockedTime);
        LastFedUtcTime = Date(stored, "lastFed", LastFedUtcTime);
        LastTriggeredUtcTime = Date(stored, "lastTriggered", LastTriggeredUtcTime);
        PersistentPotionsProgressTowardsNextLevel = Count(stored, "potions_progress", PersistentPotionsProgressTowardsNextLevel);
        PersistentProgressTowardsUnlock = Count(stored, "unlock_progress", PersistentProgressTowardsUnlock);
        AbilityTriggeredCount = Count(stored, "ability_triggered_count", AbilityTriggeredCount);
    }
}
