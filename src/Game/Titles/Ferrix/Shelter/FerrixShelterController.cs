/*
 * Keeps how many pets of each kind live in the shelter, as one list that is stored as JSON text in
 * the preferences. The list is read when the singleton is set up, and AddPet changes and saves it
 * in one go. The static methods don't touch the list: they look a kind up in the catalogue, draw a
 * random pet by rarity and work out how many moves a pet stays. The debug helpers join both halves
 * by adding pets drawn at random.
 */
using Animals;
using System.Collections;
using Game;

namespace Ferrix;

/// <summary>The pets that the player has brought home, and those that a level may send.</summary>
public sealed class FerrixShelterController : Singleton<FerrixShelterController>
{
    const string shelterDataKey = "frx_shelter_data";

    /// <summary>Added to the moves that every pet stays, for trying things out.</summary>
    public static int HACK_PetTimerModifier { get; set; }

    /// <summary>
    /// AddPet and LoadShelterData both keep this to one record per kind, with an amount above zero.
    /// </summary>
    readonly List<PetData> petDataList = [];

    /// <summary>All there are, each at the place of its kind.</summary>
    internal static IReadOnlyList<Pellix> petCatalogue => PetCatalogue.All;

    /// <summary>One entry for each kind; the kind that came home last is the last one.</summary>
    public IReadOnlyList<PetData> PetDataList => petDataList;

    public static int ShelterCapacity => Econ.ShelterCapacity;

    static FerrixGameEcon Econ => FerrixGameEcon.Instance;

    public override void InitMonoSingleton() => LoadShelterData();

    public void AddPet(PellixType kind)
    {
        var index = petDataList.FindIndex(known => known.type == kind);
        var before = index < 0 ? 0 : petDataList[index].amount;
        if (index >= 0)
            petDataList.RemoveAt(index);
        // The record is taken out and appended, never changed in place, because the order tells
        // which kind came last: with A×2, B×1, adding A gives B×1, A×3.
        petDataList.Add(new(kind, before + 1));
        SaveShelterData();
    }

    public bool Has(PellixType kind) => AmountOf(kind) > 0;

    public int AmountOf(PellixType kind) => petDataList.Find(known => known.type == kind)?.amount ?? 0;

    /// <summary>
    /// Counts animals, not kinds: records of 2 and 1 make 3.
    /// </summary>
    public int GetPetCount() => petDataList.Sum(known => known.amount);

    public bool IsShelterFull() => GetPetCount() >= ShelterCapacity;

    /// <summary>
    /// Relies on the catalogue being ordered by the number of the kind. An unknown number is logged
    /// and gets the first entry.
    /// </summary>
    internal static Pellix GetPet(PellixType kind)
    {
        if (PellixTypes.IsKind((int)kind))
            return PetCatalogue.All[(int)kind];
        DebugConsole.Log($"Pet type {kind} not found, returning default pet", "#FFFFFF", isError: false);
        return PetCatalogue.All[0];
    }

    /// <summary>First its rarity is drawn, then one of those that are as rare.</summary>
    internal static Pellix GetRandomPet()
    {
        var rarities = new RandomSet(replacement: true, LetterGetter.Dice);
        // The position in this array is cast back to PellixRarity after the roll, so the order
        // here must follow the numbers of that enum. A negative chance counts as 0.
        foreach (var (rarity, chance) in new[] { Econ.CommonPetChance, Econ.UncommonPetChance, Econ.RarePetChance, Econ.UltraRarePetChance }.Index())
            rarities.add(rarity, Math.Max(0, chance));
        var drawn = (PellixRarity)rarities.roll();
        var pets = PetCatalogue.All.Where(pet => pet.Rarity == drawn).ToArray();
        // Needs at least one pet of the drawn rarity in the catalogue, or there is no element to
        // pick.
        return pets[LetterGetter.Dice.Next(pets.Length)];
    }

    public static int GetMovesBeforeEscape(PellixRarity rarity)
    {
        var moves = rarity switch
        {
            PellixRarity.Uncommon => Econ.UncommonMoveTime,
            PellixRarity.Rare => Econ.RareMoveTime,
            PellixRarity.UltraRare => Econ.UltraRareMoveTime,
            _ => Econ.CommonMoveTime,
        };
        // The modifier may be negative, so the result is held at 1 or more: 3 moves with a
        // modifier of -5 give 1.
        return Math.Max(1, moves + HACK_PetTimerModifier);
    }

    public void SaveShelterData()
    {
        // Kinds are stored by number, so renumbering PellixType would turn saved pets into others.
        // The list order is stored too, and with it which kind is newest.
        Preferences.SetText(shelterDataKey, Json.Write(petDataList.Select(known => new Dictionary<string, object> { ["type"] = (int)known.type, ["amount"] = known.amount }).ToList()));
        PreferenceSaver.SavePlayerPrefs();
    }

    /// <summary>What can't be read is left out.</summary>
    public void LoadShelterData()
    {
        petDataList.Clear();
        var stored = Preferences.GetText(shelterDataKey);
        var records = Json.Read(stored) as IList;
        // Having nothing stored is normal before the first save; only text that yields no list is
        // reported.
        if (stored.Length > 0 && records == null)
            Log.Error("Error: Cannot deserialize json shelter data. Initializing from scratch.");
        // The first record of a kind wins: two for the same kind with amounts 2 and 5 leave 2.
        // Unknown kinds and amounts below 1 are dropped.
        foreach (var record in records?.OfType<IDictionary>() ?? [])
            if (LooseValue.TryRead<int>(record["type"], out var kind) && PellixTypes.IsKind(kind) && !Has((PellixType)kind) && LooseValue.TryRead<int>(record["amount"], out var amount) && amount > 0)
                petDataList.Add(new((PellixType)kind, amount));
    }

    public void QAHACK_GiveRandomPet() => AddPet(GetRandomPet().Type);

    public void QAHACK_MaxOutShelter()
    {
        // Ends because each AddPet raises the count by one; it also saves each time.
        while (!IsShelterFull())
            AddPet(GetRandomPet().Type);
    }

    public void QAHACK_EmptyShelter() => petDataList.Clear();
}
