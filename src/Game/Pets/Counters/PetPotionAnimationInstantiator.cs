/*
 * Supplies the potion collect animation with its counter and particle templates, both read from
 * GameSpecificUI.currentGame at each call.
 */
namespace Game;

public sealed class PetPotionAnimationInstantiator : CurrencyCollectAnimationInstantiator
{
    protected override Template? GetTemplateFromTheme() => GameSpecificUI.currentGame.PetsPotionsStatViewTemplate;
    protected override Template? GetParticleSystemTemplateFromTheme() => GameSpecificUI.currentGame.PetsPotionsCurrencyParticleSystem;
}
