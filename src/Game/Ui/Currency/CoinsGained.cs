namespace Game;

/// <summary>A coin counter that appears for one gain, counts it in, and leaves.</summary>
public abstract class CoinsGained : Component
{
    public TweenCoinsText textTween = null!;

    /// <summary>Where the coins come from; here when absent.</summary>
    public SceneObject? ParticleStartPos;

    public float totalTime = 4;

    /// <summary>When the count begins and ends, as shares of the total time. It never goes on beyond that.</summary>
    public float firstCoinPercent = 0.5f, lastCoinPercent = 1.5f;

    public bool disableWhenComplete;

    /// <summary>Otherwise a timed count goes on unseen.</summary>
    public bool stopOnDisable = true;

    /// <summary>Always called once for each play, also when it is cut short.</summary>
    public Action? OnClosedCallback;

    DelayedCall? counting, closing;

    protected bool IsPlaying { get; private set; }
    protected decimal startCoins { get; private set; }
    protected decimal finalCoins { get; private set; }
    protected float CountSeconds => MathF.Max(0, totalTime * (MathF.Min(lastCoinPercent, 1) - firstCoinPercent));

    public void Set(decimal value) => textTween.Set(value);

    protected void Begin(decimal startCoins, decimal finalCoins)
    {
        Forget();
        (this.startCoins, this.finalCoins, IsPlaying) = (startCoins, finalCoins, true);
        Set(startCoins);
        Object.Active = true;
    }

    protected void CountByTime()
    {
        counting = After(firstCoinPercent * totalTime, () => textTween.Tween(startCoins, finalCoins, CountSeconds));
        closing = After(totalTime, Conclude);
    }

    protected void Conclude()
    {
        if (!IsPlaying)
            return;
        IsPlaying = false;
        Forget();
        Set(finalCoins);
        OnClosedCallback?.Invoke();
        if (disableWhenComplete && !IsPlaying)
            Object.Active = false;
    }

    protected override void OnDisabled()
    {
        if (stopOnDisable || closing is not { IsPending: true })
            Conclude();
    }

    void Forget()
    {
        counting?.Cancel();
        closing?.Cancel();
    }
}
