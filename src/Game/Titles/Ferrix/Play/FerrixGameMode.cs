using Animals;
using Game;

namespace Ferrix;

/// <summary>The level that is played: its record, which the board changes, and its pets that wait, are home or have escaped. It is kept after every turn.</summary>
public class FerrixGameMode
{
    public const string EVENT_FREE_POWERUP_FTUX = "Free Powerup Tutorial";

    const int Patience = 2;

    int lostTries;

    /// <summary>Lost several times in a row, it becomes kinder.</summary>
    public bool IsStubborn => lostTries >= Patience;

    /// <summary>As it was handed out, for another try.</summary>
    public FerrixLevelData? BackupLevelData { get; private set; }

    public FerrixLevelData? currentLeveldata { get; private set; }

    readonly List<PellixType> petsCapturedList = [], petsEscapedList = [], petsSpawnList = [], backUpPetSpawnList = [];

    /// <summary>Those at home, in the order in which they came.</summary>
    public IReadOnlyList<PellixType> PetsCapturedList => petsCapturedList;

    public IReadOnlyList<PellixType> PetsEscapedList => petsEscapedList;

    /// <summary>Those that are still to come, the next one first.</summary>
    public IReadOnlyList<PellixType> PetsSpawnList => petsSpawnList;

    public int PetsCaptured => petsCapturedList.Count;

    /// <summary>Which mode the saved level belongs to.</summary>
    protected virtual string StoredName => "ferrix.frxgamemode";

    public virtual string PrefKeyPetsCaptured => "frxptc_" + StoredName;
    public virtual string PrefKeyPetsEscaped => "frxpte_" + StoredName;
    public virtual string PrefKeyPetsSpawn => "frxpts_" + StoredName;
    public virtual string PrefKeyLevelData => "frxlvd_" + StoredName;
    public virtual string PrefKeyPetsSpawnB => "frxptsb_" + StoredName;
    public virtual string PrefKeyLevelDataB => "frxlvdb_" + StoredName;

    protected static FerrixGameUIController? uiController => FerrixGameUIController.Instance;
    protected static FerrixPlayer Player => FerrixPlayer.Instance!;
    static FerrixGameEcon Econ => FerrixGameEcon.Instance;

    /// <summary>Goes on with the level that was left, or takes the one that is due.</summary>
    public virtual void StartLevel()
    {
        Load();
        if (currentLeveldata?.level == App.Meta.PlayerLevel)
            return;
        Begin(FerrixDataParser.Instance.GetLevelData(App.Meta.PlayerLevel));
    }

    /// <summary>Won: nothing is left of it.</summary>
    public virtual void EndLevel()
    {
        lostTries = 0;
        Player.ForgetLevelPowerups();
        foreach (var key in new[] { PrefKeyPetsCaptured, PrefKeyPetsEscaped, PrefKeyPetsSpawn, PrefKeyLevelData })
            Preferences.Delete(key);
    }

    public virtual void NextLevel() { }

    /// <summary>Letters that were drawn by chance are drawn anew, and other pets come.</summary>
    public virtual void RestartLevel()
    {
        LevelFlow.Leave();
        Player.ForgetLevelPowerups();
        lostTries++;
        if (BackupLevelData != null)
        {
            currentLeveldata = new(BackupLevelData);
            currentLeveldata.InitializeLetterData(FerrixGameUIController.UseEasyLetters);
        }
        petsCapturedList.Clear();
        petsEscapedList.Clear();
        FillSpawnList();
        SaveGame();
    }

    public virtual void SaveGame()
    {
        if (currentLeveldata == null || BackupLevelData == null)
            return;
        Preferences.SetText(PrefKeyLevelData, currentLeveldata.ToJSON());
        Preferences.SetText(PrefKeyLevelDataB, BackupLevelData.ToJSON());
        foreach (var (key, pets) in Lists)
            Preferences.SetText(key, Json.Write(pets.Select(pet => pet.ToString()).ToList()));
        App.Player.SaveState();
    }

    /// <summary>A level that was made elsewhere, such as by the level editor.</summary>
    public void Begin(FerrixLevelData level)
    {
        currentLeveldata = level;
        BackupLevelData = new(level);
        petsCapturedList.Clear();
        petsEscapedList.Clear();
        FillSpawnList();
    }

    /// <summary>Draws all pets of the level. Those that stand there from the beginning come out of this queue too.</summary>
    public void FillSpawnList()
    {
        petsSpawnList.Clear();
        petsSpawnList.AddRange(Enumerable.Range(0, currentLeveldata?.petsRequired ?? 0).Select(_ => FerrixShelterController.GetRandomPet().Type));
        backUpPetSpawnList.Clear();
        backUpPetSpawnList.AddRange(petsSpawnList);
    }

    public void AddPetCaptured(PellixType kind) => petsCapturedList.Add(kind);
    public void AddPetEscaped(PellixType kind) => petsEscapedList.Add(kind);

    internal Pellix? GetNextPet()
    {
        if (petsSpawnList.Count == 0)
            return null;
        var next = petsSpawnList[0];
        petsSpawnList.RemoveAt(0);
        return FerrixShelterController.GetPet(next);
    }

    /// <summary>The escaped pets come again, the last one first.</summary>
    /// <returns>False when there are too few coins for it.</returns>
    public bool BringBackPets()
    {
        if (petsEscapedList.Count == 0 || !Currency.Coins.TryCharge(Econ.BringBackPetCost, "Balloon Pet Return"))
            return false;
        foreach (var escaped in petsEscapedList)
            petsSpawnList.Insert(0, escaped);
        petsEscapedList.Clear();
        uiController?.ResumePlay();
        return true;
    }

    /// <summary>Who has no word left gets new letters for nothing, once in each try.</summary>
    public decimal RefreshPrice => Player.powerupUsageShuffleCurrentLevel == 0 && !FerrixRules.HasWord(currentLeveldata!) ? 0 : Econ.PowerupCostRefresh;

    /// <summary>New letters.</summary>
    public void OnRefreshHintClicked()
    {
        var price = RefreshPrice;
        if (uiController is not { } board || !CanPay(price, TrackerPurchasePoints.Shuffle_OOC))
            return;
        Player.powerupUsageShuffleCurrentLevel++;
        Player.powerupUsageShuffle++;
        Player.powerupUsageLifetime++;
        Pay(price, "Shuffle Powerup");
        board.StartRoutine(board.RefreshHint());
    }

    /// <returns>Whether there is a word; without one nothing is charged.</returns>
    public bool OnHintClicked(int[] playerSelectedCharCount, out string? hintedWord)
    {
        hintedWord = null;
        if (!CanPay(Econ.PowerupCostWordHint))
            return false;
        hintedWord = FerrixWordList.Instance?.TryWordHint(playerSelectedCharCount, GetCharCount(includeSpiderWebTiles: false));
        if (hintedWord == null)
            return false;
        Player.powerupUsageHintCurrentLevel++;
        Player.powerupUsageHint++;
        Player.powerupUsageLifetime++;
        Pay(Econ.PowerupCostWordHint, "Hint Powerup");
        return true;
    }

    public void OnAddColumnClicked()
    {
        if (uiController is not { } board || !CanPay(Econ.PowerupCostAddColumn, TrackerPurchasePoints.New_Columns_OOC) || !board.DoAddColumnHint())
            return;
        Pay(Econ.PowerupCostAddColumn, "New Column Powerup");
    }

    /// <summary>How often each letter can be chosen. Crates hide theirs.</summary>
    public int[] GetCharCount(bool includeSpiderWebTiles) => FerrixRules.LettersOf(currentLeveldata!, includeSpiderWebTiles);

    /// <summary>Who can't is led to the store.</summary>
    public static bool CanPay(decimal price, TrackerPurchasePoints? point = null)
    {
        if (Currency.Coins.Balance >= price)
            return true;
        Features.Any(feature => feature.OfferCoins(point ?? PurchaseProxy.CurrentPurchasePoint));
        return false;
    }

    static void Pay(decimal price, string source)
    {
        if (price > 0)
            Currency.Coins.TryCharge(price, source);
        else
            App.Player.TrackNonCoinReward(EVENT_FREE_POWERUP_FTUX, "", EVENT_FREE_POWERUP_FTUX);
        NotificationCenter.DefaultCenter.PostNotification(null, "OnHintUsed");
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.UseHint);
    }

    /// <summary>A damaged level counts as none.</summary>
    void Load()
    {
        if (FerrixLevelData.FromJSON(Preferences.GetText(PrefKeyLevelData)) is not { } level)
            return;
        currentLeveldata = level;
        BackupLevelData = FerrixLevelData.FromJSON(Preferences.GetText(PrefKeyLevelDataB)) ?? new(level);
        foreach (var (key, pets) in Lists)
        {
            pets.Clear();
            pets.AddRange(PreferenceTexts.GetStringArray(key).Where(name => Enum.TryParse<PellixType>(name, out var kind) && PellixTypes.IsKind((int)kind)).Select(Enum.Parse<PellixType>));
        }
    }

    (string Key, List<PellixType> Pets)[] Lists =>
        [(PrefKeyPetsCaptured, petsCapturedList), (PrefKeyPetsEscaped, petsEscapedList), (PrefKeyPetsSpawn, petsSpawnList), (PrefKeyPetsSpawnB, backUpPetSpawnList)];
}
