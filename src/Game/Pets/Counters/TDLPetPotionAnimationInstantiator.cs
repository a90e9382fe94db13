/*
 * Supplies the potion collect animation with its counter prefab and particle system, both read
 * from GameSpecificUI.currentGame at each call.
 */
namespace Game;

public sealed class TDLPetPotionAnimationInstantiator : CurrencyCollectAnimationInstantiator
{
    protected override Template? GetPrefabFromTheme() => GameSpecificUI.currentGame.PetsPotionsStatViewPrefab;
    protected override Template? GetParticleSystemPrefabFromTheme() => GameSpecificUI.currentGame.PetsPotionsCurrencyParticleSystem;
}
