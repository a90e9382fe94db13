/*
 * Reads its balance from the player's credits and hands coin notifications on to Follow.
 */
namespace Game;

/// <summary>The player's coins.</summary>
public class CoinCurrencyStatView : CurrencyStatView
{
    [Template("Prefabs/StatViews/StatView_Coins_Particles")]
    static SceneObject View(CoinCurrencyStatView counter) => CounterView.Of(counter, "coin");

    protected override decimal Balance => App.Player.credits;
    /// <summary>
    /// Taken from the method's name, so renaming that renames the notification, which
    /// CoinCurrencyParticles spells out as text.
    /// </summary>
    protected override string GetBalanceUpdateNotificationName() => nameof(CoinsStatViewUpdate);
    protected override void OnTouchAreaClicked() => Log.Warning("Nothing happens when the coin counter is tapped", this);

    void CoinsStatViewUpdate(Notification notification) => Follow(notification);
}
