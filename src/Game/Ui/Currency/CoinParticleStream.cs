/*
 * Plays a gain by time, with no link between single coins and the number. OnCreated makes the
 * contents from the current game's template, still inactive, and finds the number and the
 * particles in them. Play switches them on and starts the stream, then leaves the count and the
 * ending to CountByTime.
 */
namespace Game;

/// <summary>A counter with coins that stream into it, in the current look, wherever the gain was made.</summary>
public sealed class CoinParticleStream : CoinsGained
{
    public bool disableStatViewWhenComplete = true;

    SceneObject contents = null!;
    Particles coinFlyParticles = null!;

    public CoinParticleStream() => disableWhenComplete = true;

    [Template("Prefabs/StatViews/Anim_Coins")]
    static SceneObject View()
    {
        const float above = 320, coinsPerSecond = 9;
        var view = CounterView.Of(new CurrencyBalance(), "coin");
        var coins = new Particles(ParticleEffects.Treasure(Resources.Sprite("icons/coin")!, 0) with { Rate = coinsPerSecond });
        coins.FlyTo(view.Get<CurrencyBalance>()!.currencyIcon, CoinSounds.Deposit);
        view.Add(new SceneObject("coins") { coins }.At(0, -above));
        return view;
    }

    public void Play(decimal startCoins, decimal finalCoins)
    {
        Object.Active = true;
        textTween.disableAfterTween = disableStatViewWhenComplete;
        textTween.coinText.Object.Active = true;
        Begin(startCoins, finalCoins);
        contents.Active = true;
        // With the default times this is 4 * (1 - 0.5) = 2 seconds: coins set out during the first
        // two, and the number counts during the last two.
        coinFlyParticles.Effect = coinFlyParticles.Effect with { Duration = CountSeconds };
        coinFlyParticles.Play();
        CountByTime();
    }

    protected override void OnCreated()
    {
        contents = GameSpecificUI.currentGame.CoinsGainedAnimContents!.Create(Object, active: false);
        textTween = contents.GetBelow<TweenCoinsText>(includeInactive: true)!;
        coinFlyParticles = contents.GetBelow<Particles>(includeInactive: true)!;
        // Read only at creation, so a start set later doesn't move the contents.
        if (ParticleStartPos != null)
            contents.WorldPosition = ParticleStartPos.WorldPosition;
    }
}
