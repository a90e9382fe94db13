using System.Collections;
using Pets;

namespace Game;

public sealed partial class PetsManager
{
    /// <summary>The unlocked pets' level indexes by name, as the server keeps them.</summary>
    [HardSaved("pets")] public string SerializedPets => Json.Write(UnlockedPets.ToDictionary(pet => $"{pet.Info.Name}", pet => (object)pet.LevelIndex));

    /// <summary>Brings back what another device had. Nothing is ever locked by it.</summary>
    public override void TrustServerData(IDictionary user)
    {
        if (LooseValue.TextOf(user["pets"]) is not { Length: > 0 } text || Json.Read(text) is not IDictionary pets)
            return;
        timer.MarkDailyBonusFoodCollected();
        foreach (DictionaryEntry entry in pets)
            if (AllPets.FirstOrDefault(pet => $"{pet.Info.Name}" == entry.Key as string) is { } pet && LooseValue.TryRead<int>(entry.Value, out var level))
            {
                UnlockPet(pet);
                pet.LevelIndex = Math.Clamp(level, 0, pet.Info.MaxLevel - 1);
                pet.SaveToJSON();
            }
    }
}
