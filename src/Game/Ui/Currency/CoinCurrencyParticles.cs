/*
 * Builds its swarm through ViewOf with the coin icon and names the coins' balance notification.
 */
namespace Game;

public sealed class CoinCurrencyParticles : CurrencyParticles
{
    [Template("Prefabs/StatViews/Anim_Coins_Particles")]
    static SceneObject View(CoinCurrencyParticles swarm) => ViewOf(swarm, "coin");

    protected override string GetBalanceUpdateNotificationName() => "CoinsStatViewUpdate";
}
