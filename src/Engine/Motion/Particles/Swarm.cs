/*
 * Keeps the particles in flight in the first Count places of an array that grows but is never
 * shrunk. Particles calls Add for births and Move once a step; Move closes the gaps left by the
 * ended. Live looks straight into the array, so a span taken before Add may point to the old array
 * once it has grown.
 */
using System.Numerics;

namespace Engine;

/// <summary>The particles of an effect in flight.</summary>
sealed class Swarm
{
    /// <summary>Steps between neighbours that cover a range evenly, however many there will be: no clumps and no gaps.</summary>
    const float PlaceStep = 0.6180340f, WayStep = 0.7548777f;

    Particle[] particles = [];
    float placeShare = Random.Shared.NextSingle(), wayShare;

    public int Count { get; private set; }
    public Span<Particle> Live => particles.AsSpan(0, Count);

    public void Clear() => Count = 0;

    /// <param name="late">Seconds since its birth.</param>
    /// <param name="back">How far the source has moved on since then, on the screen.</param>
    public void Add(ParticleEffect effect, SceneObject source, float late = 0, Vector2 back = default)
    {
        if (Count == particles.Length)
            Array.Resize(ref particles, Math.Max(16, Count * 2));
        placeShare = (placeShare + PlaceStep) % 1;
        wayShare = (wayShare + WayStep) % 1;
        var birth = effect.From.Pick(source.Cover, placeShare);
        // A particle born exactly at the centre has no outward direction and takes one from
        // Direction instead.
        var angle = effect.Outward && birth != Vector2.Zero ? MathF.Atan2(birth.Y, birth.X) : effect.Direction.At(wayShare) * MathF.PI / 180;
        var (sin, cos) = MathF.SinCos(angle);
        var velocity = new Vector2(cos, sin) * effect.Speed.Pick();
        var (size, turn) = (1f, 0f);
        // Detached particles live in screen coordinates, so the object's scale, turn and place are
        // applied once, at birth, and later moves of the object leave them alone.
        if (effect.Detached)
        {
            var toScreen = source.ToScreen;
            size = new Vector2(toScreen.M11, toScreen.M12).Length();
            turn = MathF.Atan2(toScreen.M12, toScreen.M11) * 180 / MathF.PI;
            birth = Vector2.Transform(birth, toScreen) + back;
            velocity = Vector2.TransformNormal(velocity, toScreen);
        }
        var lifetime = effect.Lifetime.Pick();
        particles[Count++] = new()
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

    /// <summary>Moves all on and tells how many came to their end.</summary>
    public int Move(ParticleEffect effect, float step, Attraction? pull, Vector2 goal)
    {
        // Exponential, so that two half steps slow a particle as much as one whole step.
        var slowing = MathF.Exp(-effect.Drag * step);
        var (count, kept) = (Count, 0);
        for (var i = 0; i < count; i++)
        {
            ref var particle = ref particles[i];
            // Read before Remaining shrinks, because the pull needs the age before and after this
            // step.
            var age = particle.Age;
            particle.Remaining -= step;
            if (particle.Remaining <= 0)
                continue;
            particle.Velocity = particle.Velocity * slowing + effect.Gravity * step;
            if (effect.Wander != 0)
                particle.Velocity = Vector2.TransformNormal(particle.Velocity, Matrix3x2.CreateRotation(Wave(particle, 0.7f) * effect.Wander * step * MathF.PI / 180));
            particle.Position += particle.Velocity * step;
            if (effect.Sway != 0)
                particle.Position.X += Wave(particle, effect.SwayRate) * effect.Sway * step;
            particle.Rotation += particle.Spin * step;
            if (pull != null)
                particle.Position = pull.Draw(particle.Position, goal, age, particle.Age);
            // Survivors move down over the ended ones and keep their order; kept never passes i,
            // so nothing unread is overwritten. If 2 of 5 end, Count becomes 3 and 2 is returned.
            particles[kept++] = particle;
        }
        Count = kept;
        return count - kept;
    }

    /// <summary>
    /// Swings between -1 and 1, rate times a second; the random Phase keeps neighbours out of step.
    /// </summary>
    static float Wave(in Particle particle, float rate) => MathF.Sin((particle.Seconds * rate + particle.Phase) * MathF.Tau);
}
