using Pets;

namespace Game;

public abstract partial class Player
{
    /// <summary>Gains that aren't gifts: they aren't tracked as free coins.</summary>
    public static readonly List<string> NotFreeCreditSources = ["PurchasesHandler", "Not Tracked"];

    [SoftSaved("player_credits", true), HardSaved("credits")] protected decimal _credits;
    [SoftSaved("player_stars", true), HardSaved("stars")] protected int _stars;
    [SoftSaved("player_gems", true), HardSaved("gems")] protected int _gems;
    [SoftSaved("player_pet_food", true), HardSaved("pet_food")] protected int _food;
    [SoftSaved("player_pet_potions", true), HardSaved("pet_potion")] protected int _potions;
    [SoftSaved("player_experience", true)] protected decimal _experience;

    public decimal prevBalance { get; private set; }

    /// <summary>Called with the whole coins of every gain.</summary>
    public Action<int>? OnCreditsGained;

    /// <summary>For the debug panel: the gains of this run, on test devices.</summary>
    public readonly List<string> QAHACK_FreeCoinsTrace = [], QAHACK_NonCoinsAwardTrace = [];

    public decimal credits => _credits;
    public int gems => _gems;
    public int food => _food;
    public int potions => _potions;
    public decimal experience { get => _experience; set => _experience = value; }

    /// <summary>The golden currency. A member's club sees it at once.</summary>
    public int stars
    {
        get => _stars;
        set
        {
            _stars = value;
            LeaguesManager.ShowGoldenCurrency(value);
            SoftSave();
        }
    }

    public void SetCredits(decimal amount)
    {
        _credits = Math.Max(amount, 0);
        Tweakpages_Player.NotifyPropertyChanged("Credits");
    }

    /// <summary>Changes the coins, which never fall below 0, and reports where they came from or went.</summary>
    public void AddCredits(decimal amount, string source = "", string subSource = "", Dictionary<string, object>? externalParams = null)
    {
        prevBalance = _credits;
        SetCredits(_credits + amount);
        if (amount < 0)
        {
            Properties.CreditsPurchased += amount;
            Properties.LastCoinSpent = DateTimeCheat.UtcNow;
            Properties.Save(true);
            App.Meta.TrackCreditsSpent(amount, source, prevBalance, externalParams);
        }
        else if (amount > 0)
        {
            OnCreditsGained?.Invoke((int)Math.Min(amount, int.MaxValue));
            TrackFreeCoins(amount, source, subSource, externalParams);
        }
        else
            TrackNonCoinReward(source, subSource);
        SoftSave();
    }

    public void AddGems(int amount, string source = "")
    {
        var before = _gems;
        _gems = Sum(_gems, amount);
        if (amount < 0)
        {
            Properties.GemsSpent += amount;
            Properties.LastGemSpent = DateTimeCheat.UtcNow;
            Properties.Save(true);
            App.Meta.TrackGemsSpent(amount, source, before);
        }
        SoftSave();
    }

    public void SetPetsFood(int amount) => _food = Math.Max(amount, 0);
    public void SetPetsPotions(int amount) => _potions = Math.Max(amount, 0);

    public void AddPetsFood(int amount, string source = "", string subSource = "", Tracking_FoodSpent? FoodSpentParams = null)
    {
        AddPetGoods(ref _food, amount, "Food", "Food", source, subSource, PetsManager.Tracking_LifetimeFoodIncreased);
        if (amount < 0)
            TrackSpent(FoodSpentParams);
    }

    public void AddPetsPotions(int amount, string source = "", string subSource = "", Tracking_PotionsSpent? PotionsSpentParams = null)
    {
        AddPetGoods(ref _potions, amount, "Potions", "Potion", source, subSource, PetsManager.Tracking_LifetimePotionsIncreased);
        if (amount < 0)
            TrackSpent(PotionsSpentParams);
    }

    void AddPetGoods(ref int balance, int amount, string type, string balanceName, string source, string subSource, Action<int> countForLife)
    {
        var before = balance;
        balance = Sum(balance, amount);
        if (amount > 0)
        {
            countForLife(amount);
            TrackPetReward(type, balanceName, amount, before, balance, source, subSource);
        }
        SoftSave();
    }

    static int Sum(int balance, int amount) => (int)Math.Clamp((long)balance + amount, 0, int.MaxValue);
}
