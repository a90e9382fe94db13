using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Plays a <see cref="ParticleEffect"/> at its object. Playing, stopping and clearing take all particles on and below the object along.</summary>
public sealed class Particles : Graphic
{
    const float WarmingStep = 1 / 20f;

    /// <summary>Steps between neighbours that cover a range evenly, however many there will be: no clumps and no gaps.</summary>
    const float PlaceStep = 0.6180340f, WayStep = 0.7548777f;

    readonly ParticleBatch batch = new();
    ParticleEffect effect;
    Particle[] particles = [];
    int count;
    float seconds, due, placeShare = Random.Shared.NextSingle(), wayShare;
    Vector2 origin;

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
    public bool IsAlive => IsPlaying || count > 0;

    /// <summary>The particles in flight, to be read and changed in place.</summary>
    public Span<Particle> Live => particles.AsSpan(0, count);

    public void Play() => ForAll(static p => p.Begin());

    /// <summary>No new particles; those in flight live on.</summary>
    public void Stop() => ForAll(static p => p.IsPlaying = false);

    public void StopAndClear() => ForAll(static p => p.Clear());

    /// <summary>Adds particles at once, whether it plays or not.</summary>
    public void Emit(int number)
    {
        origin = Origin;
        for (var i = 0; i < number; i++)
            Add(0, 0);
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
        if (!IsAlive)
            return;
        Advance(effect.RealTime ? Clock.RealDelta : Clock.Delta);
        Screen.Redraw();
        if (IsAlive)
            return;
        Guard.Run(this, static p => p.Attraction?.AllArrived?.Invoke());
        if (EndsObject && !Object.GetAllBelow<Particles>().Any(static p => p.IsAlive))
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

    public override bool Hits(Vector2 point) => false;

    void ForAll(Action<Particles> action)
    {
        if (!HasObject)
            return;
        foreach (var component in Object.GetAllBelow<Particles>(includeInactive: true))
            action(component);
        Screen.Redraw();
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

    void Clear() => (IsPlaying, count) = (false, 0);

    void Advance(float step)
    {
        Move(step);
        if (IsPlaying)
            GiveBirth(step);
    }

    void GiveBirth(float step)
    {
        due += effect.Rate * step;
        for (var (i, born) = (0, (int)due); i < born; i++)
            Add(step * (1 - (i + 1f) / (born + 1)), (i + 1f) / (born + 1));
        due -= (int)due;
        origin = Origin;

        seconds += step;
        if (seconds < effect.Duration)
            return;
        IsPlaying = effect.Loop;
        seconds = 0;
        if (effect.Loop)
            Emit(effect.Burst);
    }

    /// <param name="late">Seconds since its birth.</param>
    /// <param name="way">How much of its way the object had covered in this frame by then.</param>
    void Add(float late, float way)
    {
        if (count == particles.Length)
            Array.Resize(ref particles, Math.Max(16, count * 2));
        placeShare = (placeShare + PlaceStep) % 1;
        wayShare = (wayShare + WayStep) % 1;
        var birth = effect.From.Pick(Object.Box, placeShare);
        var angle = effect.Outward && birth != Vector2.Zero ? MathF.Atan2(birth.Y, birth.X) : effect.Direction.At(wayShare) * MathF.PI / 180;
        var (sin, cos) = MathF.SinCos(angle);
        var velocity = new Vector2(cos, sin) * effect.Speed.Pick();
        var (size, turn) = (1f, 0f);
        if (effect.Detached)
        {
            var toScreen = Object.ToScreen;
            size = new Vector2(toScreen.M11, toScreen.M12).Length();
            turn = MathF.Atan2(toScreen.M12, toScreen.M11) * 180 / MathF.PI;
            birth = Vector2.Transform(birth, toScreen) + (origin - Origin) * (1 - way);
            velocity = Vector2.TransformNormal(velocity, toScreen);
        }
        var lifetime = effect.Lifetime.Pick();
        particles[count++] = new()
        {
            Position = birth + velocity * late,
            Velocity = velocity,
            Lifetime = lifetime,
            Remaining = lifetime - late,
            Size = effect.Size.Pick() * size,
            Rotation = effect.Rotation.Pick() + turn,
            Spin = effect.Spin.Pick(),
            Color = effect.Colors[Random.Shared.Next(effect.Colors.Length)],
            Phase = Random.Shared.NextSingle(),
            Picture = Random.Shared.Next(effect.Pictures.Count),
        };
    }

    /// <summary>Where a detached effect would leave a particle now.</summary>
    Vector2 Origin => Object.ToScreen.Translation;

    void Move(float step)
    {
        var goal = Attraction is { Goal: var target } && target.Exists() ? ToOwn(target.ScreenPosition) : default;
        var slowing = MathF.Exp(-effect.Drag * step);
        var (kept, ended) = (0, 0);
        for (var i = 0; i < count; i++)
        {
            ref var particle = ref particles[i];
            var age = particle.Age;
            particle.Remaining -= step;
            if (particle.Remaining <= 0)
            {
                ended++;
                continue;
            }
            particle.Velocity = particle.Velocity * slowing + effect.Gravity * step;
            if (effect.Wander != 0)
                particle.Velocity = Vector2.TransformNormal(particle.Velocity, Matrix3x2.CreateRotation(Wave(particle, 0.7f) * effect.Wander * step * MathF.PI / 180));
            particle.Position += particle.Velocity * step;
            if (effect.Sway != 0)
                particle.Position.X += Wave(particle, effect.SwayRate) * effect.Sway * step;
            particle.Rotation += particle.Spin * step;
            if (Attraction != null)
                particle.Position = Attraction.Draw(particle.Position, goal, age, particle.Age);
            particles[kept++] = particle;
        }
        count = kept;
        for (; ended > 0 && Attraction?.Arrived is { } arrived; ended--)
            Guard.Run(arrived, static call => call());
    }

    static float Wave(in Particle particle, float rate) => MathF.Sin((particle.Seconds * rate + particle.Phase) * MathF.Tau);

    /// <summary>A point of the screen in the coordinates of the particles.</summary>
    public Vector2 ToOwn(Vector2 screenPoint) => effect.Detached ? screenPoint : Object.FromScreen(screenPoint);
}
