namespace Game;

/// <summary>A swarm of a currency that flies to its counter, which then counts up.</summary>
public abstract class CurrencyParticles : Component
{
    /// <summary>A large gain fills the air with these many.</summary>
    const int MostParticles = 24;

    public Particles trailParticles = null!, burstParticles = null!;

    /// <summary>What the swarm flies to.</summary>
    public SceneObject trailDestination = null!;

    /// <summary>From the destination to where the swarm really goes, in world units.</summary>
    public Vector2 offSetVector = new(0.25f, 0);

    /// <summary>Until the counter starts.</summary>
    public float statViewDelay = 0.65f;

    DelayedCall? landing;
    bool animatesStatView;

    protected abstract string GetBalanceUpdateNotificationName();

    public void SetDestination(SceneObject destination) => trailDestination.WorldPosition = destination.WorldPosition;

    public void PlayParticles(Vector2 destination, int particleCount, bool animateStatView)
    {
        trailDestination.WorldPosition = destination + offSetVector;
        trailParticles.Emit(Math.Clamp(particleCount, 0, MostParticles));
        if (particleCount > 0)
            burstParticles.Play();
        Land();
        animatesStatView = animateStatView;
        landing = After(statViewDelay, Land);
    }

    /// <summary>Counters elsewhere follow too, so they must hear of it even when the flight is cut short.</summary>
    protected override void OnDisabled() => Land();

    void Land()
    {
        if (landing == null)
            return;
        landing.Cancel();
        landing = null;
        NotificationCenter.DefaultCenter?.PostNotification(null, GetBalanceUpdateNotificationName(), CurrencyStatView.GetAnimHT(animatesStatView));
    }

    protected static SceneObject ViewOf(CurrencyParticles swarm, string icon)
    {
        var destination = new SceneObject("destination") { Size = Vector2.Zero };
        var trail = ParticleEffects.Treasure(Resources.Sprite("icons/" + icon)!, 0);
        var view = new SceneObject
        {
            swarm,
            new Canvas { Order = Depth.Rewards },
            destination,
            (swarm.burstParticles = new(ParticleEffects.StarBurst)),
            (swarm.trailParticles = new Particles(trail).FlyTo(destination, eachArrived: CoinSounds.Deposit)),
        };
        (swarm.trailDestination, swarm.offSetVector) = (destination, Vector2.Zero);
        view.Size = Vector2.Zero;
        return view;
    }
}
