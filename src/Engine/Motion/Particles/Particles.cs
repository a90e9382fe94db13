using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Plays a <see cref="ParticleEffect"/> at its object. Playing, stopping and clearing take all particles on and below the object along.</summary>
public sealed class Particles : Graphic
{
    const float WarmingStep = 1 / 20f;

    readonly Swarm swarm = new();
    readonly ParticleBatch batch = new();
    ParticleEffect effect;
    float seconds, due, waited;
    Vector2 origin;
    bool hasBegun;

    public Particles(ParticleEffect effect)
    {
        this.effect = effect;
        Touchable = false;
    }

    /// <summary>May change while it plays: <c>particles.Effect = particles.Effect with { Burst = 12 }</c>.</summary>
    public ParticleEffect Effect
    {
        get => effect;
        set => Set(ref effect, value);
    }

    /// <summary>Starts by itself whenever the object appears.</summary>
    public bool PlaysByItself { get; set; }

    /// <summary>Destroys the object when everything on and below it has ended.</summary>
    public bool EndsObject { get; set; }

    public Attraction? Attraction { get; set; }

    /// <summary>New particles are coming.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Playing, or with particles still in flight.</summary>
    public bool IsAlive => IsPlaying || swarm.Count > 0;

    /// <summary>The particles in flight, to be read and changed in place.</summary>
    public Span<Particle> Live => swarm.Live;

    public void Play() => ForAll(static p => p.Begin());

    /// <summary>No new particles; those in flight live on.</summary>
    public void Stop() => ForAll(static p => p.IsPlaying = false);

    public void StopAndClear() => ForAll(static p => p.Clear());

    /// <summary>Adds particles at once, whether it plays or not.</summary>
    public void Emit(int number)
    {
        hasBegun = true;
        origin = Origin;
        for (var i = 0; i < number; i++)
            swarm.Add(effect, Object);
        Redraw();
    }

    /// <summary>Lets the particles fly to a goal, where they end.</summary>
    public Particles FlyTo(SceneObject goal, Action? eachArrived = null, Action? allArrived = null)
    {
        Attraction = new(goal) { Arrived = eachArrived, AllArrived = allArrived };
        return this;
    }

    protected internal override void OnEnabled()
    {
        if (PlaysByItself)
            Begin();
    }

    protected internal override void OnDisabled()
    {
        Clear();
        if (EndsObject)
            Object.Destroy();
    }

    protected internal override void OnFrame()
    {
        var step = waited + (effect.RealTime ? Clock.RealDelta : Clock.Delta);
        waited = 0;
        if (effect.IsSlow && Attraction == null && !Clock.IsSlowTurn)
            waited = step;
        else if (IsAlive && step > 0)
        {
            Advance(step);
            Redraw();
            if (!IsAlive)
                Guard.Run(this, static p => p.Attraction?.AllArrived?.Invoke());
        }
        if (EndsObject && hasBegun && !IsAlive && !Object.GetAllBelow<Particles>().Any(static p => p.IsAlive))
            Object.Destroy();
    }

    protected internal override void Draw(SKCanvas canvas, SKRect bounds)
    {
        if (effect.Detached)
        {
            if (!Matrix3x2.Invert(Object.ToScreen, out var fromScreen))
                return;
            canvas.Save();
            canvas.Concat(Painter.ToSkia(fromScreen));
        }
        batch.Draw(canvas, Live, effect, Color);
        if (effect.Detached)
            canvas.Restore();
    }

    protected internal override SKRect? Reach(SKRect bounds)
    {
        if (effect.Detached)
            return null;
        var reach = SKRect.Empty;
        foreach (var particle in Live)
        {
            var (at, radius) = (particle.Position, RadiusOf(particle));
            reach.Union(new(at.X - radius, -at.Y - radius, at.X + radius, -at.Y + radius));
        }
        return reach;
    }

    protected internal override void AddParts(SKRect bounds, List<SKRect> parts)
    {
        var scale = effect.Detached ? Object.ScreenScale : 1;
        foreach (var particle in Live)
        {
            var (at, radius) = (effect.Detached ? Object.FromScreen(particle.Position) : particle.Position, RadiusOf(particle) / scale);
            parts.Add(new(at.X - radius, -at.Y - radius, at.X + radius, -at.Y + radius));
        }
    }

    float RadiusOf(in Particle particle) => particle.Size * effect.SizeOverLife.Highest * effect.Pictures.Reach;

    public override bool Hits(Vector2 point) => false;

    void ForAll(Action<Particles> action)
    {
        if (!HasObject)
            return;
        foreach (var component in Object.GetAllBelow<Particles>(includeInactive: true))
            action(component);
    }

    void Begin()
    {
        (IsPlaying, seconds, due) = (true, 0, 0);
        Emit(effect.Burst);
        if (!effect.Prewarmed)
            return;
        for (var warmed = 0f; warmed < effect.Lifetime.Max; warmed += WarmingStep)
            Advance(WarmingStep);
    }

    void Clear()
    {
        IsPlaying = false;
        swarm.Clear();
        Redraw();
    }

    void Advance(float step)
    {
        var pull = Attraction is { Goal.IsDestroyed: false } ? Attraction : null;
        var ended = swarm.Move(effect, step, pull, pull == null ? default : ToOwn(pull.Goal.ScreenPosition));
        for (; ended > 0 && Attraction?.Arrived is { } arrived; ended--)
            Guard.Run(arrived, static call => call());
        if (IsPlaying)
            GiveBirth(step);
    }

    void GiveBirth(float step)
    {
        due += effect.Rate * step;
        var (born, way) = ((int)due, origin - Origin);
        for (var i = 1; i <= born; i++)
        {
            // Spread over the frame, so that a fast trail has no gaps.
            var late = 1 - i / (born + 1f);
            swarm.Add(effect, Object, step * late, way * late);
        }
        due -= born;
        origin = Origin;

        seconds += step;
        if (seconds < effect.Duration)
            return;
        IsPlaying = effect.Loop;
        seconds = 0;
        if (effect.Loop)
            Emit(effect.Burst);
    }

    /// <summary>Where the object is on the screen, for those that stay behind.</summary>
    Vector2 Origin => Object.ToScreen.Translation;

    /// <summary>A point of the screen in the coordinates of the particles.</summary>
    public Vector2 ToOwn(Vector2 screenPoint) => effect.Detached ? screenPoint : Object.FromScreen(screenPoint);
}
