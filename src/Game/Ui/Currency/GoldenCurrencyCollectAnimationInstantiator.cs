/*
 * Binds the collect animation to the golden currency with the theme's counter and swarm; unlike
 * the gems' one, it adds no unlock condition.
 */
namespace Game;

public sealed class GoldenCurrencyCollectAnimationInstantiator : CurrencyCollectAnimationInstantiator
{
    protected override Template? GetTemplateFromTheme() => GameSpecificUI.currentGame.GoldenCurrencyStatViewTemplate;
    protected override Template? GetParticleSystemTemplateFromTheme() => GameSpecificUI.currentGame.GoldCurrencyParticleSystem;
    protected override void OverrideStatViewPosition(SceneObject rect) => App.Meta.SetToGoldenStatViewPos(rect);
}
