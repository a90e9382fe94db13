/*
 * Flies the golden currency's icon, then posts OnStarsUpdated, the name that GoldenApplesStatView
 * observes.
 */
namespace Game;

public sealed class GoldenApplesParticles : CurrencyParticles
{
    [Template("Prefabs/StatViews/Anim_GoldCurrency_Particles")]
    static SceneObject View(GoldenApplesParticles swarm) => ViewOf(swarm, GoldenCurrencyName.Icon);

    protected override string GetBalanceUpdateNotificationName() => "OnStarsUpdated";
}
