/*
 * Fills in the coin currency for its base class, taking both templates from the current game's
 * look and the counter's position from App.Meta.
 */
namespace Game;

public sealed class CoinCurrencyCollectAnimationInstantiator : CurrencyCollectAnimationInstantiator
{
    protected override Template? GetTemplateFromTheme() => GameSpecificUI.currentGame.CoinCurrencyStatViewTemplate;
    protected override Template? GetParticleSystemTemplateFromTheme() => GameSpecificUI.currentGame.CoinCurrencyParticleSystem;
    protected override void OverrideStatViewPosition(SceneObject rect) => App.Meta.SetToCreditsStatViewPos(rect);
}
