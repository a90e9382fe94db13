/*
 * Turns one currencyType field into both the template of a counter and its place on the screen. A
 * value outside the three gives a null template and leaves the rect where it is, so a new currency
 * needs a case in both switches.
 */
namespace Game;

/// <summary>Puts the counter of a currency on a screen.</summary>
public sealed class CurrencyStatViewInstantiator : StatViewInstantiator
{
    /// <summary>
    /// Inside this class the name hides the game-wide CurrencyType, which calls its members
    /// differently, such as credits for coins.
    /// </summary>
    public enum CurrencyType { coins, gems, golden }

    public CurrencyType currencyType;

    protected override Template? GetTemplateFromTheme() => currencyType switch
    {
        CurrencyType.coins => GameSpecificUI.currentGame.CoinCurrencyStatViewTemplate,
        CurrencyType.gems => GameSpecificUI.currentGame.GemCurrencyStatViewTemplate,
        CurrencyType.golden => GameSpecificUI.currentGame.GoldenCurrencyStatViewTemplate,
        _ => null,
    };

    protected override void OverrideStatViewPosition(SceneObject rect)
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
