namespace Game;

public sealed class GemsCollectAnimationInstantiator : CurrencyCollectAnimationInstantiator
{
    protected override bool ShouldCreate() => App.Meta.GemsUnlocked();
    protected override Template? GetPrefabFromTheme() => GameSpecificUI.currentGame.GemCurrencyStatViewPrefab;
    protected override Template? GetParticleSystemPrefabFromTheme() => GameSpecificUI.currentGame.GemCurrencyParticleSystem;
    protected override void OverrideStatViewPostion(SceneObject rect) => App.Meta.SetToGemsStatViewPos(rect);
}
