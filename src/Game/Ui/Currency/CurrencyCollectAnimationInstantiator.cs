namespace Game;

/// <summary>A counter of its own into which a gain flies as a swarm. Paying it out is the caller's business.</summary>
public abstract class CurrencyCollectAnimationInstantiator : StatViewInstantiatior
{
    /// <summary>Hides the counter when it is done.</summary>
    public bool disableOnComplete;

    /// <summary>Where the swarm sets out; the middle of the screen when absent.</summary>
    public SceneObject? particlesStartPos;

    public float delayBeforeAnimationConclusion = 0.25f;

    /// <summary>Always called once for each play: when the counter has come to rest, or at once when it can't be seen to.</summary>
    public Action? OnCompleteCallback;

    CurrencyParticles? flyingParticles;
    DelayedCall? conclusion;
    bool isPlaying;

    protected CurrencyCollectAnimationInstantiator() => interactableByDefault = false;

    public CurrencyParticles? GetParticles => flyingParticles;

    protected abstract Template? GetParticleSystemPrefabFromTheme();

    protected override void SetupAnimatedElements()
    {
        StatView?.OnAnimateComplete = ConcludeAnimation;
        flyingParticles = GetParticleSystemPrefabFromTheme()?.For<CurrencyParticles>().Create(particlesStartPos ?? Object);
        if (particlesStartPos == null)
            flyingParticles?.Object.WorldPosition = Vector2.Zero;
    }

    /// <param name="delayBeforeComplete">Below 0 for the usual one.</param>
    public void Play(int fromValue, decimal toValue, float textTickTime = -1, float delayBeforeComplete = -1)
    {
        if (delayBeforeComplete >= 0)
            delayBeforeAnimationConclusion = delayBeforeComplete;
        conclusion?.Cancel();
        isPlaying = true;
        if (StatView == null || statViewObject == null || flyingParticles == null)
        {
            Log.Error("CurrencyCollectAnimationInstantiator attempting to play but stat view has not been created.", this);
            Finish();
            return;
        }
        statViewObject.Active = true;
        StatView.HaltPunch();
        statViewTextTween?.Set(fromValue);
        StatView.SetTargetBalance(toValue);
        flyingParticles.PlayParticles(StatView.AppleIcon.WorldPosition, int.CreateSaturating(toValue - fromValue), animateStatView: true);
    }

    protected override void OnDisabled() => Finish();

    void ConcludeAnimation()
    {
        if (isPlaying)
            conclusion = After(delayBeforeAnimationConclusion, Finish, realTime: true);
    }

    void Finish()
    {
        if (!isPlaying)
            return;
        isPlaying = false;
        conclusion?.Cancel();
        OnCompleteCallback?.Invoke();
        if (disableOnComplete && statViewObject.Exists())
            statViewObject.Active = false;
    }
}
