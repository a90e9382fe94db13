namespace Game;

/// <summary>What a hint costs now: the one rule for showing and for charging it.</summary>
public readonly record struct HintPrice(decimal Cost, decimal PetDiscount = 0)
{
    public static HintPrice Picker => new(App.getGameEcon.HintPickerCost);

    public static HintPrice Of(GameLevel? level)
    {
        var meta = App.Meta;
        var cost = App.getGameEcon.HintCost;
        if (level is { isChallengingLevel: true } || meta.supportsDifficultySetting && DifficultySettingManager.Instance is { IsPlayingChallengingLevels: true })
            cost -= App.getGameEcon.difficultySettingHintDiscount;
        var discount = meta.supportsPets ? PetsManager.GetLevelCurveModifier(PetsPassiveAbility.DECREASE_HINT_COST) : 0;
        return new(cost - discount, discount);
    }
}
