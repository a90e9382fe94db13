namespace Game;

/// <summary>What a hint costs now: the one rule for showing and for charging it.</summary>
public readonly record struct HintPrice(decimal Cost, IReadOnlyList<HintDiscount> Discounts)
{
    /// <summary>Whose free hint is next.</summary>
    public static Feature? Giver => Features.Ask(feature => feature.GivesFreeHint ? feature : null);

    public static HintPrice Picker => new(App.getGameEcon.HintPickerCost, []);

    public static HintPrice Of(GameLevel? level)
    {
        var cost = App.getGameEcon.HintCost;
        if (level is { isChallengingLevel: true } || Features.Any(feature => feature.PlaysHarderLevels))
            cost -= App.getGameEcon.difficultySettingHintDiscount;
        var discounts = Features.Collect(feature => feature.HintDiscount is { Amount: > 0 } discount ? [discount] : Array.Empty<HintDiscount>());
        return new(Math.Max(0, cost - discounts.Sum(discount => discount.Amount)), discounts);
    }
}
