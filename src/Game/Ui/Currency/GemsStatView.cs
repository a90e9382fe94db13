/*
 * Counts the player's gems, following both the currency listener and a notification.
 */
namespace Game;

public sealed class GemsStatView : CurrencyStatView
{
    [Template("Prefabs/StatViews/StatView_Gems")]
    static SceneObject View(GemsStatView counter) => CounterView.Of(counter, "gem");

    public override CurrencyType getMyCurrency => CurrencyType.gems;
    protected override decimal Balance => App.Player.gems;
    protected override string GetBalanceUpdateNotificationName() => nameof(GemStatViewUpdate);

    /// <summary>
    /// Found by its name, which must stay equal to the string in GemsParticles.
    /// </summary>
    void GemStatViewUpdate(Notification notification) => Follow(notification);
}
