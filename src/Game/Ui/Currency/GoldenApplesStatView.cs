namespace Game;

/// <summary>The golden currency, whatever the title calls it.</summary>
public class GoldenApplesStatView : CurrencyStatView
{
    [Template("Prefabs/StatViews/StatView_GoldCurrency")]
    static SceneObject View(GoldenApplesStatView counter) => CounterView.Of(counter, GoldenCurrencyName.Icon);

    public override CurrencyType getMyCurrency => CurrencyType.goldenCurrency;
    protected override decimal Balance => App.Player.stars;
    protected override string GetBalanceUpdateNotifiicationName() => nameof(OnStarsUpdated);

    void OnStarsUpdated(Notification notification) => Follow(notification);
}
