namespace Game;

public sealed class CoinCurrencyCollectAnimationInstantiator : CurrencyCollectAnimationInstantiator
{
    protected override Template? GetPrefabFromTheme() => GameSpecificUI.currentGame.CoinCurrencyStatViewPrefab;
    protected override Template? GetParticleSystemPrefabFromTheme() => GameSpecificUI.currentGame.CoinCurrencyParticleSystem;
    protected override void OverrideStatViewPostion(SceneObject rect) => App.Meta.SetToCreditsStatViewPos(rect);
}
