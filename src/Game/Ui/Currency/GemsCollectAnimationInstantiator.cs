/*
 * Binds the collect animation to gems, with the theme's counter and swarm, and lets it be created
 * only where the title has gems unlocked.
 */
namespace Game;

public sealed class GemsCollectAnimationInstantiator : CurrencyCollectAnimationInstantiator
{
    protected override bool ShouldCreate() => App.Meta.GemsUnlocked();
    protected override Template? GetTemplateFromTheme() => GameSpecificUI.currentGame.GemCurrencyStatViewTemplate;
    protected override Template? GetParticleSystemTemplateFromTheme() => GameSpecificUI.currentGame.GemCurrencyParticleSystem;
    protected override void OverrideStatViewPosition(SceneObject rect) => App.Meta.SetToGemsStatViewPos(rect);
}
