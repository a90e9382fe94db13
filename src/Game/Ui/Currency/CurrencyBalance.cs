namespace Game;

/// <summary>A coin counter that follows nothing: it shows what others tell it, such as coins in flight.</summary>
public sealed class CurrencyBalance : CoinCurrencyStatView
{
    [Template("Prefabs/StatViews/StatView_Coins")]
    static SceneObject View(CurrencyBalance counter)
    {
        var view = CounterView.Of(counter, "coin");
        counter.currencyIcon.Name = GridCoinCollectAnimationInstantiator.FlyToPoint;
        return view;
    }

    protected override void OnCreated() => Enabled = false;
}
