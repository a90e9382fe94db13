using System.Collections;

namespace Game;

/// <summary>
/// The running title's prices, rewards, unlock levels and tuning. Its values come from the title's record, then from the knobs.
/// In a value that is a player level, −1 switches the feature off.
/// </summary>
public partial class GameEcon
{
    const float SmallPackPrice = 0.99f;

    string? _titleFormat;

    public GameEcon() : this(App.Configuration.econConfig) { }

    /// <summary>Levels between two offers of the limited-time bundles.</summary>
    public virtual int ltb_interval => 8;

    public string titleFormat => _titleFormat ??= App.Meta.GetTitleFormat();

    public decimal HintCost => _HintCost;
    public decimal HintPickerCost => _HintPickerCost;
    public decimal HintMEGACost => _HintMEGACost;
    public decimal HintCostUnaltered => _HintCost;
    public decimal HintPickerCostUnaltered => _HintPickerCost;
    public decimal HintMEGACostUnaltered => _HintMEGACost;
    public decimal HintCostDiscounted => _HintCost * hintDiscountAmount;
    public decimal HintPickerCostDiscounted => _HintPickerCost * hintDiscountAmount;
    public decimal HintMEGACostDiscounted => _HintMEGACost * hintDiscountAmount;
    decimal hintDiscountAmount => hintDiscountSizePercent / 100m;

    public decimal ChapterClearedReward =>
        (decimal)Math.Min((float)(PlayMode.Current.ChapterReward ?? InitialChapterClearedReward) * ChapterClearedRewardMultiplier, int.MaxValue);

    public int maxBonusGameWheelAwardCoins =>
        (Features.Any(feature => feature.HasPets) ? bonusGameWheelAwardCoins : bonusGameWheelAwardCoins_NoPets)[^1];

    public int maxBonusGameWheelAwardGoldenCurrency =>
        (Features.Any(feature => feature.HasPets) ? bonusGameWheelAwardGoldenCurrency : bonusGameWheelAwardGoldenCurrency_NoPets)[^1];

    /// <summary>What the smallest packs hold, against which bigger ones are shown to be better value.</summary>
    public decimal base099CoinPackSize => PackSize(Currency.Coins);
    public decimal base099GemPackSize => PackSize(Currency.Gems);

    public int ExtraWordsTarget
    {
        get
        {
            if (Prefs.extraTarget == 0)
                Prefs.extraTarget = InitialExtraWordsReq;
            return Prefs.extraTarget;
        }
    }

    public static bool IsEnabledAndLevelMet(int playerLevel, int knobValue) => knobValue != -1 && playerLevel >= knobValue;
    public static bool IsEnabledAndLevelNotExceeded(int playerLevel, int knobValue) => knobValue != -1 && knobValue >= playerLevel;

    public IDictionary<string, object?>? GetGameplayKnobs() => knobsConfigjs.getData() as IDictionary<string, object?>;
    public IDictionary? GetMinigamesUnlockKnobs() => minigameUnlockLevels;

    public virtual void ReadFromKnobs()
    {
        var knobs = App.Storage.getKnobs();
        knobsConfigjs = knobs.getWordGameplayKnobs() ?? knobsConfigjs;
        if (knobsConfigjs.getData().Count < 2)
        {
            Log.Warning("App.getGameEcon.ReadFromKnobs: Knobs Not Found! This should never be the case!");
            return;
        }
        foreach (var table in WordGameplayKnobs)
            table.Read(this, knobsConfigjs.getData());
        Features.Tell(feature => feature.ReadKnobs(knobsConfigjs));
        otherKnobsConfigjs = knobs.getGameplayKnobs() ?? otherKnobsConfigjs;
        GameplayKnobs.Read(this, otherKnobsConfigjs.getData());
    }

    static decimal PackSize(Currency currency) =>
        PackagesManager.GetPackages(currency).FirstOrDefault(pack => pack.SalePrice == SmallPackPrice)?.Amount(currency.Name) ?? 0;

    /// <summary>Tiers once read stay for the life of the process; later knobs only add further ones.</summary>
    void AddDailyBonusTiers(object value)
    {
        if (value is not IList tiers)
            return;
        for (var i = 0; i < tiers.Count; i++)
            if (tiers[i] is IDictionary served && !dailyBonusTiers.ContainsKey(i))
                dailyBonusTiers.Add(i, DailyBonusTier.FromServer(served));
    }
}
