/*
 * Supplies the food collect animation with its counter and particle templates, both read from
 * GameSpecificUI.currentGame at each call.
 */
namespace Game;

public sealed class PetFoodAnimationInstantiator : CurrencyCollectAnimationInstantiator
{
    protected override Template? GetTemplateFromTheme() => GameSpecificUI.currentGame.PetsFoodStatViewTemplate;
    protected override Template? GetParticleSystemTemplateFromTheme() => GameSpecificUI.currentGame.PetsFoodCurrencyParticleSystem;
}
