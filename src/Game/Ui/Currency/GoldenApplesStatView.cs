/*
 * Counts the player's stars and explains them in a popup when tapped. GoldenWordStreakStatView
 * inherits this but counts another value, on another notification.
 */
namespace Game;

/// <summary>The golden currency, whatever the title calls it.</summary>
public class GoldenApplesStatView : CurrencyStatView
{
    [Template("Prefabs/StatViews/StatView_GoldCurrency")]
    static SceneObject View(GoldenApplesStatView counter)
    {
        var view = CounterView.Of(counter, GoldenCurrencyName.Icon);
        // Must be set before OnCreated, which hooks up OnTouchAreaClicked only if there is a touch
        // area.
        counter.touchArea = view.Add(new CounterButton());
        view.Add(new ButtonSound());
        return view;
    }

    public override CurrencyType getMyCurrency => CurrencyType.goldenCurrency;
    protected override decimal Balance => App.Player.stars;
    protected override string GetBalanceUpdateNotificationName() => nameof(OnStarsUpdated);
    protected override void OnTouchAreaClicked() => Popups.Open(new GoldenApplesInfoPopup());

    void OnStarsUpdated(Notification notification) => Follow(notification);
}
