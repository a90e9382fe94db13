/*
 * Builds the potion particles from their prefab under the "potion" key and gives
 * OnPetsPotionsUpdated as the notification name.
 */
namespace Game;

public sealed class TDLPetsPotionParticles : CurrencyParticles
{
    [Template("Prefabs/StatViews/Anim_PetPotions_Particles")]
    static SceneObject View(TDLPetsPotionParticles swarm) => ViewOf(swarm, "potion");

    protected override string GetBalanceUpdateNotifiicationName() => "OnPetsPotionsUpdated";
}
