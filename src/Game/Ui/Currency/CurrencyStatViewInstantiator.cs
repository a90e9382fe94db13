namespace Game;

/// <summary>Puts the counter of a currency on a screen.</summary>
public sealed class CurrencyStatViewInstantiator : StatViewInstantiatior
{
    public enum CurrencyType { coins, gems, golden }

    public CurrencyType currencyType;

    protected override Template? GetPrefabFromTheme() => currencyType switch
    {
        CurrencyType.coins => GameSpecificUI.currentGame.CoinCurrencyStatViewPrefab,
        CurrencyType.gems => GameSpecificUI.currentGame.GemCurrencyStatViewPrefab,
        CurrencyType.golden => GameSpecificUI.currentGame.GoldenCurrencyStatViewPrefab,
        _ => null,
    };

    protected override void OverrideStatViewPostion(SceneObject rect)
    {
        var title = App.Meta;
        switch (currencyType)
        {
            case CurrencyType.coins:
                title.SetToCreditsStatViewPos(rect);
                break;
            case CurrencyType.gems:
                title.SetToGemsStatViewPos(rect);
                break;
            case CurrencyType.golden:
                title.SetToGoldenStatViewPos(rect);
                break;
        }
    }
}
