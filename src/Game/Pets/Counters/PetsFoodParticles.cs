/*
 * Builds the food particles from their prefab under the "pet-food" key and names OnPetsFoodUpdated
 * as their notification.
 */
namespace Game;

public sealed class PetsFoodParticles : CurrencyParticles
{
    [Template("Prefabs/StatViews/Anim_PetFood_Particles")]
    static SceneObject View(PetsFoodParticles swarm) => ViewOf(swarm, "pet-food");

    protected override string GetBalanceUpdateNotificationName() => "OnPetsFoodUpdated";
}
