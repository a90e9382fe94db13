namespace Game;

/// <summary>A counter of its own into which a gain flies as a swarm. Paying it out is the caller's business.</summary>
public abstract class CurrencyCollectAnimationInstantiator : StatViewInstantiator
{
    /// <summary>Hides the counter when it is done.</summary>
    public bool disableOnComplete;

    /// <summary>Where the swarm sets out; the middle of the screen when absent.</summary>
    public SceneObject? particlesStartPos;

    public float delayBeforeAnimationConclusion = 0.25f;

    /// <summary>Called when the counter has come to rest, also when there was nothing to show or it was cut short.</summary>
    public Action? OnCompleteCallback;

    CurrencyParticles? flyingParticles;
    DelayedCall? conclusion;
    Vector2? middle;
    bool isPlaying;

    protected CurrencyCollectAnimationInstantiator() => interactableByDefault = false;

    public CurrencyParticles? GetParticles => flyingParticles;

    protected abstract Template? GetParticleSystemTemplateFromTheme();

    protected override void SetupAnimatedElements()
    {
        StatView?.OnAnimateComplete = ConcludeAnimation;
        flyingParticles = GetParticleSystemTemplateFromTheme()?.For<CurrencyParticles>().Create(particlesStartPos ?? Object);
        MoveToMiddle();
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
        if (flyingParticles.Object.Position == middle)
            MoveToMiddle();
        statViewObject.Active = true;
        StatView.HaltPunch();
        statViewTextTween?.Set(fromValue);
        StatView.SetTargetBalance(toValue);
        flyingParticles.PlayParticles(StatView.AppleIcon.WorldPosition, int.CreateSaturating(toValue - fromValue), animateStatView: true);
    }

    protected override void OnDisabled() => Finish();

    /// <summary>It is set up while its popup may still be on its way in, and others may have moved it since.</summary>
    void MoveToMiddle()
    {
        if (particlesStartPos != null || flyingParticles == null)
            return;
        flyingParticles.Object.WorldPosition = Vector2.Zero;
        middle = flyingParticles.Object.Position;
    }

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
        if (disableOnComplete && !isPlaying && statViewObject.Exists())
            statViewObject.Active = false;
    }
}
