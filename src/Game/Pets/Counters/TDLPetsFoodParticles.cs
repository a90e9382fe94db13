/*
 * Builds the food particles from their prefab under the "pet-food" key and gives OnPetsFoodUpdated
 * as the notification name.
 */
namespace Game;

public sealed class TDLPetsFoodParticles : CurrencyParticles
{
    [Template("Prefabs/StatViews/Anim_PetFood_Particles")]
    static SceneObject View(TDLPetsFoodParticles swarm) => ViewOf(swarm, "pet-food");

    protected override string GetBalanceUpdateNotifiicationName() => "OnPetsFoodUpdated";
}
