/*
 * Flies gem icons, then posts GemStatViewUpdate, the name that GemsStatView observes.
 */
namespace Game;

public sealed class GemsParticles : CurrencyParticles
{
    [Template("Prefabs/StatViews/Anim_Gems_Particles")]
    static SceneObject View(GemsParticles swarm) => ViewOf(swarm, "gem");

    protected override string GetBalanceUpdateNotificationName() => "GemStatViewUpdate";
}
