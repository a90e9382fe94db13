/*
 * Supplies the food collect animation with its counter prefab and particle system, both read from
 * GameSpecificUI.currentGame at each call.
 */
namespace Game;

public sealed class TDLPetFoodAnimationInstantiator : CurrencyCollectAnimationInstantiator
{
    protected override Template? GetPrefabFromTheme() => GameSpecificUI.currentGame.PetsFoodStatViewPrefab;
    protected override Template? GetParticleSystemPrefabFromTheme() => GameSpecificUI.currentGame.PetsFoodCurrencyParticleSystem;
}
