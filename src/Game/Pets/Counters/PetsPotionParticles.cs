/*
 * Builds the potion particles from their prefab under the "potion" key and names
 * OnPetsPotionsUpdated as their notification.
 */
namespace Game;

public sealed class PetsPotionParticles : CurrencyParticles
{
    [Template("Prefabs/StatViews/Anim_PetPotions_Particles")]
    static SceneObject View(PetsPotionParticles swarm) => ViewOf(swarm, "potion");

    protected override string GetBalanceUpdateNotificationName() => "OnPetsPotionsUpdated";
}
