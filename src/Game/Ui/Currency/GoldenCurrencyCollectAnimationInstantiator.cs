namespace Game;

public sealed class GoldenCurrencyCollectAnimationInstantiator : CurrencyCollectAnimationInstantiator
{
    protected override Template? GetPrefabFromTheme() => GameSpecificUI.currentGame.GoldenCurrencyStatViewPrefab;
    protected override Template? GetParticleSystemPrefabFromTheme() => GameSpecificUI.currentGame.GoldCurrencyParticleSystem;
    protected override void OverrideStatViewPostion(SceneObject rect) => App.Meta.SetToGoldenStatViewPos(rect);
}
