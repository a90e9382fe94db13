namespace Game;

/// <summary>Coins stream from anywhere into the counter, which grows with each that arrives.</summary>
public sealed class CoinStream : CoinsGained
{
    /// <summary>A larger gain comes in larger coins.</summary>
    const int MostParticles = 40;

    /// <summary>What the coins fly to; here when absent.</summary>
    public SceneObject? target;

    /// <summary>Counts evenly over the total time, rather than coin by coin.</summary>
    public bool useTweenCounter;

    /// <summary>Seconds in which the coins set out.</summary>
    public float burstsTime = 1;

    Particles? coinFlyParticles;
    int landed, expected;

    [Template("Prefabs/CoinParticles/coin_fly_explosion")]
    static SceneObject Coins() => new() { new Canvas { Order = Depth.Rewards }, new Particles(ParticleEffects.Treasure(Resources.Sprite("icons/coin")!, 0)) };

    [Template("Prefabs/StatViews/CoinsGained")]
    static SceneObject View(CoinStream gained)
    {
        var view = CounterView.Of(new CurrencyBalance(), "coin");
        view.Add(gained);
        (gained.textTween, gained.target) = (view.Get<TweenCoinsText>()!, view.Get<CurrencyBalance>()!.currencyIcon);
        return view;
    }

    public void Play(decimal startCoins, decimal finalCoins, SceneObject? particleStart = null)
    {
        Begin(startCoins, finalCoins);
        (landed, expected) = (0, Math.Min(int.CreateSaturating(Math.Abs(finalCoins - startCoins)), MostParticles));
        if (useTweenCounter)
            CountByTime();
        else if (expected == 0)
        {
            Conclude();
            return;
        }
        var coins = coinFlyParticles ??= TemplateLoader.LoadTemplate("CoinParticles", "coin_fly_explosion")!.For<Particles>().Create(Object);
        coins.Object.WorldPosition = (particleStart ?? ParticleStartPos ?? Object).WorldPosition;
        coins.Effect = coins.Effect with { Rate = (expected + 0.5f) / burstsTime, Duration = burstsTime };
        coins.FlyTo(target ?? Object, eachArrived: Receive, allArrived: useTweenCounter ? null : Conclude);
        coins.Play();
    }

    void Receive()
    {
        CoinSounds.Deposit();
        if (!useTweenCounter)
            Set(startCoins + (finalCoins - startCoins) * Math.Min(++landed, expected) / expected);
    }
}
